import { memo, useContext, useRef } from 'react'
import { FlatList, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

import { fs } from '../../responsiveSize'
import { Header } from './Header'
import { pagedListStyles } from './pagedListStyles'
import { getItemLayout, Row } from './Row'
import type { MenuEntry, MenuPage } from './types'

type PageProps = {
  menu: readonly MenuEntry[]
  data: MenuPage
  onPress: (page: MenuPage, option: MenuEntry) => void
  backLabel?: string
  aheadLabel?: string
  onPressBack?: () => void
  onPressAhead?: (page: MenuPage) => void
  selectedIndex?: number
  /** Without it a page grows with its options, and the last of them can't be reached. */
  height: number
}

const Separator = () => <View style={pagedListStyles.separator} />
const noOptions: readonly MenuEntry[] = []

/** One level of the menu: its header and its options. */
export const Page = memo(function Page({ data, onPress, selectedIndex = -1, height, ...others }: PageProps) {
  const { options = noOptions, fromSelected = false } = data
  const { backLabel, aheadLabel, onPressAhead } = others
  const bottomInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0
  const list = useRef<FlatList<MenuEntry>>(null)
  const chosen = fromSelected && options[selectedIndex] ? selectedIndex : 0
  // In the middle, so that rows above it aren't missed; and at once, so that none moves under a finger.
  const showChosen = () => {
    if (chosen > 0) list.current?.scrollToIndex({ index: chosen, animated: false, viewPosition: 0.5 })
  }

  return (
    <View style={[pagedListStyles.page, { height }]}>
      {(backLabel || aheadLabel || data.label) && <Header data={data} {...others} />}
      <FlatList
        ref={list}
        data={options}
        onLayout={showChosen}
        bounces={false}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={getItemLayout}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={[pagedListStyles.list, bottomInset > 0 && { paddingBottom: fs(12) + bottomInset }]}
        renderItem={({ item, index }) => (
          <Row
            {...item}
            onPressAhead={onPressAhead}
            onPress={() => onPress(data, item)}
            isSelected={fromSelected && index === selectedIndex}
          />
        )}
      />
    </View>
  )
})
