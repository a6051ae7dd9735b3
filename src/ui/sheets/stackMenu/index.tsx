import { memo } from 'react'
import { FlatList } from 'react-native'

import { fs, hp } from '../../responsiveSize'
import { usePath } from './usePath'
import { Page } from './Page'
import { PAGE_WIDTH } from './pagedListStyles'
import type { MenuChoice, MenuEntry, MenuPage } from './types'
import { usePagination } from './usePagination'

export { Header } from './Header'
export { Page } from './Page'
export { Row as Item } from './Row'
export type { MenuChoice, MenuEntry } from './types'

/** On short phones enough of the screen stays free to press for closing. */
export const DEFAULT_HEIGHT = Math.min(fs(600), hp(75))

type StackMenuSheetProps = {
  /** The entry whose options are the current tabs. */
  selected: MenuEntry
  /** The current tab. */
  subSelected?: MenuEntry
  menu?: readonly MenuEntry[]
  setSelected?: (choice: MenuChoice) => void
  backLabel?: string
  aheadLabel?: string
  /** Starts with the whole menu, not with the current tabs. */
  openFromMenu?: boolean
  height?: number
}

export const getItemLayout = (_pages: unknown, index: number) => ({
  index,
  length: PAGE_WIDTH,
  offset: PAGE_WIDTH * index,
})

const doNothing = () => {}

/** A menu as a row of pages that moves sideways, one level at a time. */
export const StackMenuSheet = memo(function StackMenuSheet({
  selected,
  subSelected = selected.options?.[0],
  menu = [selected],
  setSelected = doNothing,
  backLabel,
  aheadLabel,
  openFromMenu = false,
  height = DEFAULT_HEIGHT,
}: StackMenuSheetProps) {
  const skipSelected = openFromMenu && menu.length > 1
  const path = usePath({ menu, selected, subSelected, skipSelected })
  const { ref, stack, toActions } = usePagination({
    menu,
    selected,
    setSelected,
    skipSelected,
  })

  return (
    <FlatList<MenuPage>
      ref={ref}
      data={stack}
      horizontal
      pagingEnabled
      bounces={false}
      scrollEnabled={false}
      removeClippedSubviews
      initialNumToRender={1}
      maxToRenderPerBatch={1}
      showsHorizontalScrollIndicator={false}
      getItemLayout={getItemLayout}
      keyExtractor={(_page, index) => `Page #${index}`}
      style={{ width: '100%', height, flexGrow: 0 }}
      renderItem={({ item, index }) => (
        <Page
          // A page that takes another's place starts at its own row.
          key={item.id}
          menu={menu}
          data={item}
          height={height}
          {...toActions(index)}
          backLabel={index > 0 ? backLabel : undefined}
          aheadLabel={index === 0 && !skipSelected ? aheadLabel : undefined}
          selectedIndex={path[index]}
        />
      )}
    />
  )
})
