/*
 * Shows the sticky tabs in two frames, with and without a pinned top header, over one page that
 * changes constantly and five that stand still. `Demo` picks the frame, and `Screen` holds the
 * active tab and a scroll record for each page. A press on the strip first scrolls the current
 * page to its top and then sets the tab, which makes the scaffold open the new page. The live page
 * uses its list's ref to find which rows to change.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Switch } from '../controls/Switch'
import { Logo } from '../images/logos'
import { palette } from '../palette'
import { fs, hp } from '../responsiveSize'
import { Text } from '../text'
import {
  AnimatedFlashList,
  StickyTabNav,
  useStickyScroll,
  type ScrollableSlot,
  type StickyTabItem,
  type StickyTabsHandle,
  type TabScreenProps,
} from './scrollKit'

export const title = 'Sticky tabs'

const ROWS = 2_000
const CHANGED_ROWS = 10
const CHANGE_INTERVAL = 100

type PriceRow = { id: number; price: number; changes: number }

/** Each batch changes ten rows of those on the screen, and every other row keeps its identity. */
function useLivePrices(list: ScrollableSlot) {
  // Prices start between 100 and 159 and repeat after 60 rows: row 61 has 101 again.
  const [rows, setRows] = useState(() =>
    Array.from({ length: ROWS }, (_, id): PriceRow => ({ id, price: 100 + (id % 60), changes: 0 })),
  )
  useEffect(() => {
    const timer = setInterval(() => {
      const shown = list.current as FlashListRef<PriceRow> | null
      // Until the list is mounted the ref is null and the batch starts at row 0. `Math.max` keeps
      // a negative index from reaching `held[at]`.
      const first = Math.max(0, shown?.computeVisibleIndices().startIndex ?? 0)
      setRows((held) => {
        // The copy gives the list a new array to notice, while untouched rows remain the same
        // objects.
        const changed = held.slice()
        // The upper bound stops the batch at the last row: starting at 1995, it changes five rows
        // instead of ten.
        for (let at = first; at < Math.min(ROWS, first + CHANGED_ROWS); at++) {
          const { id, price, changes } = held[at]
          // The remainder keeps prices between 100 and 159: 100 becomes 147, since 107 % 60 is 47,
          // and 147 becomes 134.
          changed[at] = { id, price: 100 + ((price + 7) % 60), changes: changes + 1 }
        }
        return changed
      })
    }, CHANGE_INTERVAL)
    // Without this the interval would go on setting state after the page is gone.
    return () => clearInterval(timer)
  }, [list])
  return rows
}

function Price({ row }: { row: PriceRow }) {
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Text bold size={14}>
          Team {row.id + 1}
        </Text>
        <Text size={12} color="boulder">
          {row.changes} changes
        </Text>
      </View>
      <View style={styles.price}>
        <Text bold size={14} color="blueRibbon">
          -{row.price}
        </Text>
      </View>
    </View>
  )
}

/**
 * Made once outside the pages, so the batches, ten a second, don't hand the list a new function
 * each time.
 */
const renderRow = ({ item }: { item: PriceRow }) => <Price row={item} />
const toKey = (row: PriceRow) => String(row.id)

/**
 * `ref` serves twice: the list fills it, and `useLivePrices` reads the visible rows from it.
 */
function OddsPage({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  return (
    <AnimatedFlashList
      ref={ref}
      testID="prices"
      data={useLivePrices(ref)}
      renderItem={renderRow}
      keyExtractor={toKey}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
    />
  )
}

const NOTES = Array.from({ length: 60 }, (_, place) => ({ id: place, price: 110 + place, changes: 0 }))

function QuietPage({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  return (
    <AnimatedFlashList
      ref={ref}
      data={NOTES}
      renderItem={renderRow}
      keyExtractor={toKey}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
    />
  )
}

/**
 * `key` and `name` must be the same text, as pages find their scroll records by route name.
 * `page('picks')` gets the label PICKS and the quiet list.
 */
const page = (key: string, component = QuietPage) => ({ key, name: key, label: key.toUpperCase(), component })
const PAGES = [
  page('odds', OddsPage),
  page('picks'),
  page('props'),
  page('futures'),
  page('standings'),
  page('weather'),
]
/**
 * Taking `id` from the page's `name` is what lets the strip match its items to routes.
 */
const TABS: StickyTabItem[] = PAGES.map(({ name, label }) => ({ id: name, label }))

const BottomHeader = () => (
  <View style={styles.bottomHeader}>
    <Logo width={fs(132)} height={fs(38)} />
  </View>
)

const TopHeader = () => (
  <View style={styles.topHeader}>
    <Text bold size={16} color="white">
      NYJ @ BUF
    </Text>
  </View>
)

const FRAMES = [
  { id: 'home', label: 'Home' },
  { id: 'game', label: 'Game' },
]

function Demo() {
  const [frame, setFrame] = useState('home')
  // The `key` mounts a new `Screen` for the other frame, so the active tab, the measured heights
  // and the scroll offsets start afresh.
  return (
    <>
      <Switch
        data={FRAMES}
        isSelected={({ id }) => id === frame}
        onPress={({ id }) =>
          () =>
            setFrame(id)
          }
      />
      <Screen key={frame} withTop={frame === 'game'} />
    </>
  )
}

/** `withTop` shows the game screen's frame, else the home screen's. */
function Screen({ withTop }: { withTop: boolean }) {
  // The first tab has to agree with `initialTab` below: the scaffold opens a page when the tab
  // changes, not for the tab it starts with.
  const [tab, setTab] = useState(TABS[0])
  // Gives `setTab` access to `scrollToTop`, which acts on the page still active. The tab changes
  // after its promise resolves.
  const scaffold = useRef<StickyTabsHandle>(null)
  // Written out one by one because hooks need the same calls in the same order on every render.
  // The keys must equal the names in `PAGES`, or a page would get neither ref nor scroll handler.
  const refs = [
    useStickyScroll('odds'),
    useStickyScroll('picks'),
    useStickyScroll('props'),
    useStickyScroll('futures'),
    useStickyScroll('standings'),
    useStickyScroll('weather'),
  ]
  // Even an empty `View` as `menu` turns the strip on; without a menu the top header would count
  // as pinned whatever `stickyTop` says.
  return (
    <View style={styles.phone}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <StickyTabNav
            ref={scaffold}
            tab={tab}
            tabs={TABS}
            setTab={(next) => scaffold.current?.scrollToTop().then(() => setTab(next))}
            allTabs={PAGES}
            initialTab="odds"
            allTabsRefs={refs}
            menu={<View />}
            onOpenMenu={() => {}}
            stickyTop={withTop}
            topHeader={withTop ? <TopHeader /> : undefined}
            bottomHeader={<BottomHeader />}
          />
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  )
}

export const render = () => <Demo />

const styles = StyleSheet.create({
  phone: { height: hp(80), marginTop: fs(16), marginHorizontal: fs(-16), backgroundColor: palette.white },
  topHeader: { height: fs(48), alignItems: 'center', justifyContent: 'center' },
  bottomHeader: { height: fs(72), alignItems: 'center', justifyContent: 'center' },
  row: {
    height: fs(56),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(16),
    borderBottomWidth: 1,
    borderColor: palette.mercury,
  },
  names: { gap: fs(2) },
  price: {
    width: fs(84),
    height: fs(28),
    borderRadius: fs(14),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.linkWater,
  },
})
