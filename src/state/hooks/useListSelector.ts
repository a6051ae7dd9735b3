import type { StyleProp, ViewStyle } from 'react-native'

interface ListSelector<Item> {
  style?: StyleProp<ViewStyle>
  items: readonly Item[]
  current: Item
  keyExtractor?: (item: Item) => string
  /** Without it the items are the names. */
  nameExtractor?: (item: Item) => string
  onPress: (item: Item) => void
}

/** The buttons of a row in which one choice is selected. */
export function useListSelector<Item>({
  style,
  items,
  current,
  keyExtractor,
  nameExtractor = String,
  onPress,
}: ListSelector<Item>) {
  const selected = nameExtractor(current)
  return items.map((item) => {
    const name = nameExtractor(item)
    return { key: keyExtractor?.(item), name, style, isSelected: name === selected, onPress: () => onPress(item) }
  })
}
