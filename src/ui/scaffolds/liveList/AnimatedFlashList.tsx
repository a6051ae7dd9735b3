import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list'
import {
  memo,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ComponentType,
  type ReactNode,
  type Ref,
} from 'react'
import Animated from 'react-native-reanimated'

import { Cell } from './Cell'
import { createRowStore, hasSameRows, type RowStore } from './rowStore'

type AnimatedFlashListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }

// Measured: the list lays all its rows out anew whenever it is drawn.
const List = memo(Animated.createAnimatedComponent(FlashList as ComponentType<FlashListProps<unknown>>)) as <Item>(
  props: AnimatedFlashListProps<Item>,
) => ReactNode

type RowProps<Item> = {
  store: RowStore<Item>
  info: ListRenderItemInfo<Item>
  renderItem: NonNullable<FlashListProps<Item>['renderItem']>
}

function Row<Item>({ store, info, renderItem }: RowProps<Item>) {
  const item = useSyncExternalStore(store.watch, () => store.read(info.item))
  return renderItem({ ...info, item })
}

const NO_ITEMS: never[] = []

const toPlaces = <Item,>(items: readonly Item[]) => new Map(items.map((item, place) => [item, place]))

/**
 * The long list of a page. It takes the scaffold's scroll handler, which runs on the UI thread, and a record that
 * changes draws its own row alone: the list itself hears of new data only when rows come, go or move, which
 * `keyExtractor` tells.
 */
export function AnimatedFlashList<Item>({ data, renderItem, ...others }: AnimatedFlashListProps<Item>) {
  const { keyExtractor, getItemType } = others
  const items = data ?? NO_ITEMS
  const toIdentity = (item: Item, index: number) =>
    keyExtractor ? `${keyExtractor(item, index)} ${getItemType?.(item, index) ?? ''}` : item

  const [store] = useState(createRowStore<Item>)
  const [held, setHeld] = useState(() => ({ items, places: toPlaces(items) }))
  if (!hasSameRows(held.items, items, toIdentity)) setHeld({ items, places: toPlaces(items) })

  useLayoutEffect(() => store.write(held.places, items), [store, held, items])

  const renderRow = (info: ListRenderItemInfo<Item>) =>
    renderItem ? <Row store={store} info={info} renderItem={renderItem} /> : null

  return <List CellRendererComponent={Cell} {...others} data={held.items} renderItem={renderRow} />
}
