/*
 * Turns a game's status into a coloured badge with a fixed text. One table maps the status
 * constants to text and kind, and the kind picks the background colour, so several statuses can
 * share a look.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { COMPLETE, DELAYED, IN_PROGRESS, OT_COMPLETE, POSTPONED, SO_COMPLETE, SUSPENDED } from '@/rules'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

const COLORS = { final: palette.red, live: palette.apple, default: palette.dodgerBlue }

type Kind = keyof typeof COLORS

/**
 * Shared by the three ways a game can be complete, so they can't drift apart in text or colour.
 */
const FINAL = { text: 'FINAL GAME', kind: 'final' } as const

const LABELS: Readonly<Record<string, { text: string; kind: Kind } | undefined>> = {
  [COMPLETE]: FINAL,
  [OT_COMPLETE]: FINAL,
  [SO_COMPLETE]: FINAL,
  [IN_PROGRESS]: { text: 'LIVE GAME', kind: 'live' },
  [DELAYED]: { text: 'DELAYED GAME', kind: 'default' },
  [POSTPONED]: { text: 'POSTPONED GAME', kind: 'default' },
  [SUSPENDED]: { text: 'SUSPENDED GAME', kind: 'default' },
}

/**
 * The caller's style stands last and can replace even the kind's colour.
 */
export const toWrapper = (kind: Kind, style?: StyleProp<ViewStyle>): StyleProp<ViewStyle> => [
  styles.badge,
  { backgroundColor: COLORS[kind] },
  style,
]

type EventStatusLabelProps = { es?: string | null; wrapperStyle?: StyleProp<ViewStyle> }

/** A badge for a game that runs, is over or doesn't go as planned. */
export function EventStatusLabel({ es, wrapperStyle }: EventStatusLabelProps) {
  // A missing status is looked up as '', which has no entry here.
  const label = LABELS[es ?? '']
  // Statuses outside the table draw nothing at all, not an empty badge, so the parent gets no
  // extra space from this component.
  if (!label) return null
  return (
    <View style={toWrapper(label.kind, wrapperStyle)}>
      <Text bolder size={14} lineHeight={16} color="white">
        {label.text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: fs(24),
    paddingHorizontal: fs(20),
    borderRadius: fs(4),
  },
})
