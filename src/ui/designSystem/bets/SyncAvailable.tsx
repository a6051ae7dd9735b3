/*
 * Draws a round white badge with a mark inside, or nothing for a book without an id.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../../palette'
import { Synchronizable, Synchronized } from '../../pictures/marks'
import { fs } from '../../responsiveSize'
import { softShadow } from '../softShadow'
import type { Book } from './LineButton'

type SyncAvailableProps = { book: Book; size?: number; style?: StyleProp<ViewStyle> }

/**
 * A radius of half the size makes the box a circle: 25 gives 12.5, before `fs` scales both.
 */
export const toSync = (size: number): ViewStyle => ({
  width: fs(size),
  height: fs(size),
  borderRadius: fs(size / 2),
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: palette.white,
  ...softShadow,
})

/** Whether a sportsbook's bets are read into the bet card. */
export function SyncAvailable({ book, size = 25, style }: SyncAvailableProps) {
  // A null, missing or zero `sbid` leaves no badge, not even an empty circle.
  if (!book.sbid) return null
  const Mark = book.sbid % 2 === 0 ? Synchronized : Synchronizable
  return (
    <View style={[style, toSync(size)]}>
      <Mark width={size - 8} height={size - 8} />
    </View>
  )
}
