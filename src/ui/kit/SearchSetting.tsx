/*
 * Shows a two-level list of choices with a search field above it. The typed text is the only
 * state; on each render the list is filtered anew from the caller's items, so changes to them
 * appear at once. Selection and press actions come with the items, and both levels are drawn by
 * the same row component.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, TextInput, View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons/Icon'
import { material, opacityColor, palette } from '../palette'
import { fs } from '../responsiveSize'
import { FONT_LATO, Text } from '../text'

type Choice = { name?: string; isSelected?: boolean; onPress?: () => void }
/**
 * The key tells sub-items of one item apart in the list. Top-level items have none and are keyed
 * by name, or by position when nameless, so their names should differ from one another.
 */
type SubItem = Choice & { key: string }
type SearchItem = Choice & { children?: readonly SubItem[] }

/** Items whose own name holds the text, or that have a sub-item whose name does; each with those sub-items only. */
export function filterItems(items: readonly SearchItem[], text: string): SearchItem[] {
  // Both sides are lowercased, so "brui" finds "Bruins".
  const wanted = text.toLowerCase()
  // An entry without a name never matches. An empty text is contained in each string, so it lets
  // all named entries through.
  const matches = ({ name }: Choice) => Boolean(name && name.toLowerCase().includes(wanted))
  // Sub-items are narrowed first, because the second step keeps an item if any are left. Each item
  // is copied, so the caller's list stays unchanged. A match on the item's own name doesn't bring
  // its sub-items along: "NB" keeps NBA but drops Lakers. Children come out as an array even where
  // the item had none.
  return items
    .map((item) => ({ ...item, children: item.children?.filter(matches) ?? [] }))
    .filter((item) => matches(item) || item.children.length > 0)
}

type SearchSettingProps = {
  itemList: readonly SearchItem[]
  listStyle?: StyleProp<ViewStyle>
  /**
   * Used for items and sub-items alike, and applied after the selected style, so a background
   * given here hides the one that marks a selection.
   */
  itemStyle?: StyleProp<ViewStyle>
}

/** A short list of choices under a field that narrows it. */
export function SearchSetting({ itemList, listStyle, itemStyle }: SearchSettingProps) {
  // Lives as long as the component is mounted. The clear button sets it back to empty, which shows
  // the whole list again.
  const [text, setText] = useState('')
  return (
    <View style={styles.card}>
      <View style={styles.bar}>
        <Icon name="icon-search" size={16} />
        <TextInput
          value={text}
          onChangeText={setText}
          autoCorrect={false}
          autoCapitalize="none"
          accessibilityLabel="search"
          style={styles.input}
        />
        <Touchable onPress={() => setText('')} accessibilityLabel="clear">
          <Icon name="icon-close" size={18} />
        </Touchable>
      </View>
      <ScrollView nestedScrollEnabled style={[styles.list, listStyle]}>
        {filterItems(itemList, text).map(({ children, ...item }, index) => (
          <View key={`searchSettingItem ${item.name || index}`}>
            <Row {...item} style={itemStyle} />
            {children && children.length > 0 && (
              <View style={styles.children}>
                {children.map(({ key, ...child }) => (
                  <Row key={key} {...child} style={itemStyle} />
                ))}
              </View>
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Selection shows in both the background and the text colour, and reaches assistive technology
 * through aria-selected. A choice without an action can still be pressed, to no effect.
 */
function Row({ name, isSelected, onPress, style }: Choice & { style?: StyleProp<ViewStyle> }) {
  return (
    <Touchable
      aria-selected={isSelected}
      style={[styles.row, isSelected && styles.selected, style]}
      onPress={() => onPress?.()}
    >
      <Text size={13} color={isSelected ? 'azureRadiance' : 'black'}>
        {name}
      </Text>
    </Touchable>
  )
}

/**
 * The list has a fixed height and flexGrow 0, since a ScrollView would otherwise grow to fill its
 * parent; the card therefore keeps its size while the search narrows the rows. A height in
 * listStyle replaces it.
 */
const styles = StyleSheet.create({
  card: { marginBottom: fs(20), borderRadius: fs(16), backgroundColor: palette.white, ...material.shadow },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: fs(48),
    marginHorizontal: fs(15),
    borderBottomWidth: fs(1),
    borderBottomColor: opacityColor('black', 0.24),
  },
  input: {
    flex: 1,
    height: fs(30),
    marginHorizontal: fs(15),
    paddingVertical: 0,
    borderWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: FONT_LATO.regular,
    fontSize: fs(14),
    color: palette.black,
  },
  list: { height: fs(144), marginVertical: fs(15), flexGrow: 0 },
  row: { marginHorizontal: fs(15), paddingVertical: fs(10), paddingHorizontal: fs(8), borderRadius: fs(4) },
  selected: { backgroundColor: palette.linkWater },
  children: { paddingLeft: 25 },
})
