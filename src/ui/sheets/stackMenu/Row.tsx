/*
 * Draws one entry of a menu page and decides what a press on it does. An entry with options is
 * handed to onPressAhead as the next page; one without calls onPress, which the page has bound to
 * the entry. The fixed row length is shared with the list, so that it can work out positions
 * without measuring.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { Icon } from '../../icons/Icon'
import { RemoteImage } from '../../kit/RemoteImage'
import { opacityColor, palette } from '../../palette'
import { CheckCircle } from '../../pictures/marks'
import { fs } from '../../responsiveSize'
import { concatIds, OPTION } from '../../testIds'
import { Text } from '../../text'
import type { MenuEntry, MenuPage } from './types'

const ROW_HEIGHT = fs(50)
/**
 * The added fs(2) matches the separator's height in pagedListStyles. Change both together, or
 * jumps land further off with each row.
 */
const ROW_LENGTH = ROW_HEIGHT + fs(2)

/** Rows and the gap under each have a fixed height, so that a page can jump to any of them. */
export const getItemLayout = (_data: unknown, index: number) => ({
  index,
  length: ROW_LENGTH,
  offset: ROW_LENGTH * index,
})

type RowProps = MenuEntry & {
  isSelected?: boolean
  onPress?: () => void
  onPressAhead?: (page: MenuPage) => void
}

/** One option of a menu page: it opens the page of its own options, or is chosen. */
export const Row = memo(function Row({ isSelected = false, onPress, onPressAhead, ...option }: RowProps) {
  // What is left in option is the entry itself, and it becomes the next page. That page inherits
  // isSelected as fromSelected, so a page opened from an unmarked row marks none of its own.
  const { image, label, options } = option
  // An empty list of options counts as none: such an entry is chosen and doesn't open an empty
  // page.
  const leadsAhead = Boolean(options?.length)
  // A marked row that leads ahead keeps its chevron and shows no check, so there the colour and
  // the background alone mark it.
  const color = isSelected ? 'azureRadiance' : 'black'
  return (
    <Touchable
      style={isSelected ? styles.selected : styles.row}
      onPress={() => (leadsAhead ? onPressAhead?.({ ...option, fromSelected: isSelected }) : onPress?.())}
      testID={concatIds(OPTION, label)}
    >
      <View style={styles.label}>
        {image ? <RemoteImage uri={image} style={styles.image} /> : null}
        <Text bold size={16} color={color} numberOfLines={1} style={styles.text}>
          {label}
        </Text>
      </View>
      {leadsAhead ? (
        <Icon name="icon-chevron-right" size={16} color="azureRadiance" />
      ) : (
        isSelected && <CheckCircle width={16} height={16} />
      )}
    </Touchable>
  )
})

const row = {
  height: ROW_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: fs(12),
  borderRadius: fs(4),
  backgroundColor: palette.white,
} as const

const styles = StyleSheet.create({
  row,
  selected: { ...row, backgroundColor: opacityColor('azureRadiance', 0.1) },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: fs(8) },
  text: { flexShrink: 1 },
  image: { width: fs(30), height: fs(30) },
})
