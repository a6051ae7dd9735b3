/*
 * Lays out items one below another, each with a bullet or its number in front; the number comes
 * from the item's place, starting at 1.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { fs } from '../responsiveSize'
import { Text } from '../text'

type ListProps = {
  /**
   * Places serve as keys, so an item that keeps state would lose track of it if the items changed
   * order.
   */
  items: ReactNode[]
  /** Every type but "bullet" numbers the items. */
  type?: string
  size?: number
  listStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

export function List({ items, type = 'bullet', size, listStyle, itemStyle }: ListProps) {
  return (
    <View style={listStyle}>
      {items.map((item, index) => (
        <View key={index} style={[styles.item, itemStyle]}>
          <Text size={size} style={styles.pointer}>
            {type === 'bullet' ? '•' : `${index + 1}.`}
          </Text>
          <Text size={size} style={styles.text}>
            {item}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * The pointer's fixed width makes the texts start at the same edge, whether "9." or "10." stands
 * before them.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: fs(4) },
  pointer: { width: fs(23), marginRight: fs(10) },
  text: { flex: 1 },
})
