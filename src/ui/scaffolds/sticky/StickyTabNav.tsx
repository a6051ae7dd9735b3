import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'

import { TabPager, type PagerControls } from '../pager/TabPager'
import type { StickyTabItem, StickyTabsHandle, TabDefinition, TabScrollRef } from '../types'
import { useAnimatedSwitch } from '../useAnimatedSwitch'
import { Header } from './Header'
import { ScrollContext } from './ScrollContext'
import { useContextTabs } from './useContextTabs'
import { useHeaderHeight } from './useHeaderHeight'

type StickyTabNavProps<Item extends StickyTabItem = StickyTabItem> = {
  ref?: Ref<StickyTabsHandle>
  /** The active tab; its `id` names a page of `allTabs`. */
  tab: Item
  /** The strip's entries, in order. */
  tabs?: Item[]
  /** Called when an entry is pressed. The page changes once the new `tab` is passed. */
  setTab?: (tab: Item) => void
  /** Every page that can be shown; read once. */
  allTabs: TabDefinition[]
  initialTab?: string
  /** One of `useStickyScroll` for each page. */
  allTabsRefs: TabScrollRef[]
  /** Turns the strip and its menu button on, and is drawn beside them. */
  menu?: ReactNode
  onOpenMenu?: () => void
  /** Keeps the top header on the screen. Without a menu it always stays. */
  stickyTop?: boolean
  topHeader?: ReactNode
  bottomHeader?: ReactNode
  /** Estimates until the layers are measured. */
  topHeaderHeight?: number
  bottomHeaderHeight?: number
}

/** Opens the page of the active tab whenever that changes. */
function FollowTab({ id, open }: { id: string; open: PagerControls['open'] }) {
  const followed = useRef(id)
  useEffect(() => {
    if (followed.current === id) return undefined
    // The strip is drawn first: the way to another page concerns every navigator above it.
    const timer = setTimeout(() => {
      followed.current = id
      open(id)
    }, 0)
    return () => clearTimeout(timer)
  }, [id, open])
  return null
}

/** Tab pages under up to three header layers that leave with the scrolled page until the strip sticks. */
export function StickyTabNav<Item extends StickyTabItem>(props: StickyTabNavProps<Item>) {
  const { ref, tab, tabs = [], setTab, allTabs, initialTab, allTabsRefs, menu, onOpenMenu, ...layers } = props
  const { headerArgs, contentContainerStyle, ...onLayouts } = useHeaderHeight({ menu, ...layers })
  const { position, refByKey, scrollByKey, scrollToTop } = useAnimatedSwitch(tab.id, allTabsRefs)
  const pages = useContextTabs(allTabs)

  useImperativeHandle(ref, () => ({ position, headerArgs, scrollToTop }))

  return (
    <ScrollContext.Provider value={{ refByKey, position, headerArgs, scrollByKey, scrollToTop, contentContainerStyle }}>
      <TabPager
        pages={pages}
        initialTab={initialTab}
        backBehavior="none"
        renderHeader={({ routes, open }) => (
          <>
            <FollowTab id={tab.id} open={open} />
            <Header
              tab={tab}
              tabs={tabs}
              setTab={setTab as (item: StickyTabItem) => void}
              menu={menu}
              onOpenMenu={onOpenMenu}
              topHeader={layers.topHeader}
              bottomHeader={layers.bottomHeader}
              routes={routes}
              position={position}
              headerArgs={headerArgs}
              {...onLayouts}
            />
          </>
        )}
      />
    </ScrollContext.Provider>
  )
}
