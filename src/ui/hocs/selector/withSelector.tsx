/*
 * Builds pickers from a button and a row component. The button's `onOpen` makes the sheet from
 * `useSheet` visible, and a pressed row goes through `choose`, which either closes the sheet and
 * then reports the item, or hands both over to `onPressClosure`. The choice itself is not stored
 * here: the caller keeps it and answers through `getSelected`. Props that the sheet does not use
 * itself go on to the button.
 */
import { LinearGradient } from 'expo-linear-gradient'
import omit from 'lodash/omit'
import type { ComponentType } from 'react'
import { Animated, FlatList, Modal, Pressable, StyleSheet } from 'react-native'

import { opacityColor, palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { getHeightDefault, getItemLayout, toFirstRow, toLabel, toSheetHeight, type SelectorOption } from './options'
import { useSheet } from './useSheet'

export type SelectorButtonProps = {
  onOpen: () => void
  /** True until the sheet has slid away. */
  visible: boolean
  /** The sheet's position, 0 hidden to 1 shown. */
  animation: Animated.Value
}

export type SelectorRowProps = {
  index: number
  label: string
  onPress: () => void
  isSelected: boolean
}

type SelectorProps<Item> = {
  title?: string
  data: readonly Item[]
  /**
   * Without it the row's index is the key, which suits lists whose order stays the same.
   */
  getKey?: (item: Item, index: number) => string
  /** The sheet's height in points; worked out from the options when absent. */
  height?: number
  /** Called once the sheet has closed. */
  onPress?: (item: Item) => void
  getLabel?: (item: Item) => string
  /**
   * Asked for each row as it is drawn, so more than one row may be marked as chosen.
   */
  getSelected: (item: Item, index: number) => boolean
  /** Takes over what happens on a choice. */
  onPressClosure?: (close: () => Promise<void>, item: Item) => void
  /**
   * A wish, not a promise: `toFirstRow` limits it so that the sheet stays filled. If ten rows fit,
   * 12 options allow index 2 at most.
   */
  initialScrollIndex?: number
  /**
   * In design points and without the heading, which `toSheetHeight` adds before scaling. `height`,
   * by contrast, is taken as it is, though both are capped.
   */
  getHeight?: (data: readonly Item[]) => number
}

const COLORS = [palette.alabaster, palette.silver, palette.alabaster] as const
const LOCATIONS = [0, 0.51, 1] as const

function Separator() {
  return <LinearGradient colors={COLORS} locations={LOCATIONS} start={LEFT} end={RIGHT} style={styles.separator} />
}

/**
 * Read when a separator renders, by which time the module has been evaluated, so standing below
 * `Separator` does no harm.
 */
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/** Makes a picker of a button and a row: the button opens a sheet of rows from the bottom of the screen. */
export function withSelector<ButtonProps extends SelectorButtonProps, RowProps extends SelectorRowProps>(
  Button: ComponentType<ButtonProps>,
  Option: ComponentType<RowProps>,
) {
  return function SelectorSheet<Item extends object>({
    title,
    data,
    getKey,
    height,
    onPress,
    getLabel,
    getSelected,
    onPressClosure,
    initialScrollIndex = 0,
    getHeight = getHeightDefault,
    ...buttonProps
  }: SelectorProps<Item> & Omit<ButtonProps, keyof SelectorButtonProps | keyof SelectorProps<Item>>) {
    // Each picker on the screen has its own sheet state, so opening one leaves the others closed.
    const { visible, position, open, close, dismiss, isClosing } = useSheet()

    const choose = async (item: Item) => {
      // The sheet still shows its rows while it slides away; only the first choice counts.
      if (isClosing()) return
      // `onPress` is skipped on this path, and the sheet stays open until the closure calls
      // `close`.
      if (onPressClosure) return onPressClosure(close, item)
      // Waits for the slide and the hiding, so whatever `onPress` changes does not happen under a
      // moving sheet.
      await close()
      onPress?.(item)
    }

    const renderItem = ({ item, index }: { item: Item; index: number }) => {
      // Spread after the item's own fields, so an item with a field such as `label` or `index`
      // cannot replace these four.
      const row: SelectorRowProps = {
        index,
        label: typeof getLabel === 'function' ? getLabel(item) : toLabel(item as SelectorOption),
        onPress: () => void choose(item),
        isSelected: getSelected(item, index),
      }
      // React keeps the name `key` to itself.
      return <Option {...(omit(item, 'key') as unknown as RowProps)} {...row} />
    }

    // Three options by default give 3 * 50 + 72 = 222 design points, scaled and then capped. A
    // `height` of 0 counts as absent.
    const sheetHeight = toSheetHeight(height, getHeight(data))
    // At 0 the sheet is moved down by its full height, just below the screen's edge; at 1 it rests
    // in place. The distance must be the drawn height, or part of it would show or the slide would
    // start too low.
    const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [sheetHeight, 0] })

    // A system request to close calls `close` even while the sheet opens, whereas a press on the
    // backdrop goes through `dismiss`, which ignores it until the opening slide has ended.
    return (
      <>
        <Button {...(buttonProps as unknown as ButtonProps)} onOpen={open} visible={visible} animation={position} />
        <Modal transparent statusBarTranslucent visible={visible} onRequestClose={() => void close()}>
          <Pressable style={styles.backdrop} onPress={dismiss} accessibilityLabel="close" />
          <Animated.View style={[styles.sheet, { height: sheetHeight, transform: [{ translateY }] }]}>
            <Text size={16} bold align="center">
              {title}
            </Text>
            <FlatList
              data={data}
              style={[styles.list, data.length > 1 && styles.spacedList]}
              renderItem={renderItem}
              keyExtractor={getKey ?? ((_, index) => String(index))}
              getItemLayout={getItemLayout}
              initialScrollIndex={toFirstRow(initialScrollIndex, data.length, sheetHeight)}
              ItemSeparatorComponent={Separator}
              scrollEnabled={data.length > 1}
              bounces={false}
              showsVerticalScrollIndicator={false}
            />
          </Animated.View>
        </Modal>
      </>
    )
  }
}

/**
 * The separator's height is a plain 1 because `ITEM_HEIGHT` adds an unscaled 1 to the row.
 * Changing one without the other would shift the list's offsets.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: opacityColor('black', 0.8) },
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    paddingVertical: fs(16),
    backgroundColor: palette.white,
    borderTopLeftRadius: fs(16),
    borderTopRightRadius: fs(16),
  },
  list: { flex: 1, width: '100%' },
  spacedList: { marginTop: fs(10) },
  separator: { width: '75%', height: 1, alignSelf: 'center' },
})
