/*
 * Draws one week of a season as a pressable row: its name on the left and, only when both dates
 * are known, the range on the right. The row keeps no state of its own. The parent list tells it
 * whether it is selected and what a press does, and builds its scroll offsets from the height
 * exported here.
 */
import upperCase from 'lodash/upperCase'
import { StyleSheet } from 'react-native'

import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, EVENT_GROUP_ITEM } from '@/ui/testIds'
import { Text } from '@/ui/text'

import type { WeekEntry } from './getSeasonEntries'

type EventGroupItemProps = { week: WeekEntry; isSelected: boolean; onPress: () => void }

/**
 * The list multiplies this by a row's index to find the row, so the style must keep exactly this
 * height.
 */
export const ITEM_HEIGHT = fs(32)

// A finger that slides off a row is scrolling.
const NO_RETENTION = { top: 0, left: 0, right: 0, bottom: 0 }

export function EventGroupItem({ week, isSelected, onPress }: EventGroupItemProps) {
  const { nam, startDate, endDate } = week
  return (
    <Touchable
      testID={concatIds(EVENT_GROUP_ITEM, nam)}
      aria-selected={isSelected}
      pressRetentionOffset={NO_RETENTION}
      style={[styles.row, isSelected && styles.selected]}
      onPress={onPress}
    >
      <Text size={14} bold={isSelected}>
        {upperCase(nam)}
      </Text>
      {startDate !== '' && endDate !== '' && (
        <Text size={14} color="gray">
          {`${upperCase(startDate)} - ${upperCase(endDate)}`}
        </Text>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(16),
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: palette.seaShell },
})
