/*
 * Holds the colours and styles that straight bets and parlays share for their result and their
 * focus.
 */
import { StyleSheet, type ViewStyle } from 'react-native'
import { LOSS, WIN } from '@/rules/bets'
import { material, palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

/**
 * A missing or empty grade gives black, as for a bet still open. A grade that is neither a win nor
 * a loss gives grey.
 */
export function getProfitColor(grade?: string | null): ColorName {
  if (!grade) return 'black'
  if (grade === WIN) return 'jungleGreen'
  return grade === LOSS ? 'alizarinCrimson' : 'dustyGray'
}

/** The line between the legs of a parlay. */
export const toDashed = (focused: boolean): ViewStyle => ({
  borderWidth: 1,
  borderStyle: 'dashed',
  borderColor: focused ? palette.mercury : palette.sail,
})

export const raised = StyleSheet.create({
  /** The bet whose actions show. */
  card: {
    marginHorizontal: fs(4),
    paddingHorizontal: fs(4),
    borderRadius: fs(8),
    backgroundColor: palette.white,
    ...material.shadow,
  },
}).card
