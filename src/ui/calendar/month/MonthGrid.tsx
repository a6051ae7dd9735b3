/*
 * Draws a month as rows of cells by walking the node tree from getStructure: a week becomes a row,
 * a weekday title a plain cell and a date a pressable one. Day texts such as "2024-10-12" serve as
 * keys, as the lookup for enabled days and as the value that a press reports.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatInZone } from '@/platform/zonedDates'
import { Touchable } from '@/ui/controls/Touchable'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, DATE_ELEMENT, MONTH_CONTAINER } from '@/ui/testIds'
import { Text } from '@/ui/text'

import { getStructure, isDaysOutMonth, type StructureNode } from './days'

/** What the month hands to each of its dates. */
type DateProps = {
  month: number
  /**
   * Keyed by day text; a day without an entry can't be chosen.
   */
  enabledDays: Record<string, boolean>
  selectedDate?: string
  onPress: (day: string) => void
}

/**
 * "sunday" is written as SUN.
 */
const Day = ({ id }: { id: string }) => (
  <View style={styles.cell}>
    <Text bold>{id.slice(0, 3).toUpperCase()}</Text>
  </View>
)

function toColor(isOutside: boolean, isEnabled: boolean): ColorName {
  if (isOutside) return 'silver'
  return isEnabled ? 'black' : 'dustyGray'
}

/**
 * The chosen day is swapped for a flag, because the day itself would change the props of every
 * cell. The memo also relies on enabledDays and onPress keeping their identity between drawings.
 */
type DateCellProps = Omit<DateProps, 'selectedDate'> & { id: string; isSelected: boolean }

/** A choice redraws the two cells that it concerns. */
const Date = memo(function Date({ id, month, enabledDays, isSelected, onPress }: DateCellProps) {
  // Whole weeks reach past the month: the grid of October 2024 starts with September 29. Such a
  // cell keeps its place in the row but is blank and disabled.
  const isOutside = isDaysOutMonth(id, month)
  const isEnabled = Boolean(enabledDays[id])
  const isChosen = isSelected && !isOutside
  return (
    <Touchable
      testID={concatIds(DATE_ELEMENT, id)}
      aria-selected={isChosen}
      disabled={isOutside || !isEnabled}
      style={styles.cell}
      onPress={() => onPress(id)}
    >
      {isChosen && <View style={styles.mark} />}
      <Text size={14} bold={isChosen} color={toColor(isOutside, isEnabled)}>
        {isOutside ? '' : formatInZone(id, 'D')}
      </Text>
    </Touchable>
  )
})

/**
 * Calls itself for the children of a week, so the titles and the dates go through the same path.
 */
function drawNode(node: StructureNode, date: DateProps) {
  if (node.component === 'Week')
    return (
      <View key={node.id} style={styles.week}>
        {node.children.map((child) => drawNode(child, date))}
      </View>
    )
  const { id } = node
  if (node.component === 'Day') return <Day key={id} id={id} />
  // Taken out here so that it doesn't reach the memoized cell with the other props.
  const { selectedDate, ...others } = date
  return <Date key={id} id={id} isSelected={id === selectedDate} {...others} />
}

export function MonthGrid(date: DateProps) {
  const structure = getStructure(date.month)
  return (
    <View testID={MONTH_CONTAINER} accessibilityLabel={MONTH_CONTAINER} style={styles.grid}>
      {structure.map((node) => drawNode(node, date))}
    </View>
  )
}

/**
 * Equal flex gives the seven cells of a row the same width. The mark is out of the flow and drawn
 * before the number, so it lies under it and moves nothing.
 */
const styles = StyleSheet.create({
  grid: { flex: 1, paddingTop: fs(10), paddingBottom: fs(20), paddingHorizontal: fs(8) },
  week: { flex: 1, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: {
    position: 'absolute',
    width: fs(35),
    height: fs(35),
    borderRadius: fs(17.5),
    backgroundColor: palette.inchWorm,
  },
})
