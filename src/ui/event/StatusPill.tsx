/*
 * Shows an event's status as a small label on a coloured ground, with the words supplied by the
 * caller. It draws nothing when the status is missing, scheduled or not among the known ones.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { COLOR_BY_EVENT_STATUS_ON_BLACK, isScheduled, KNOWN_STATUS } from '@/rules'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { EVENT_STATUS } from '@/ui/testIds'
import { Text } from '@/ui/text'

type StatusPillProps = {
  status: Maybe<string>
  displayState: string | undefined
  style?: ComponentProps<typeof Animated.View>['style']
}

/** "LIVE", "FINAL" and the like on the status's colour. A game that is only announced has none. */
export function StatusPill({ status, displayState, style }: StatusPillProps) {
  if (!status || isScheduled(status) || !KNOWN_STATUS.includes(status)) return null
  // A known status without a colour of its own gets black.
  const backgroundColor = palette[COLOR_BY_EVENT_STATUS_ON_BLACK[status] ?? 'black']
  // The passed style comes last, so the header's animated height, padding and radii win over the
  // sheet's. The sheet's height and radii equal the header's values at offset 0.
  return (
    <Animated.View style={[styles.pill, { backgroundColor }, style]}>
      <Text size={14} color="white" spacing={1} numberOfLines={1} testID={EVENT_STATUS}>
        {displayState}
      </Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pill: {
    minWidth: fs(50),
    height: fs(38),
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: fs(8),
    borderBottomLeftRadius: fs(8),
    borderBottomRightRadius: fs(8),
  },
})
