/** Holds the newest record of each row, by the record that the list itself was given. */
export function createRowStore<Item>() {
  let places: ReadonlyMap<Item, number> = new Map()
  let items: readonly Item[] = []
  const watchers = new Set<() => void>()

  return {
    read(held: Item): Item {
      const place = places.get(held)
      return place === undefined ? held : items[place]
    },
    watch(tell: () => void) {
      watchers.add(tell)
      return () => void watchers.delete(tell)
    },
    write(newPlaces: ReadonlyMap<Item, number>, newItems: readonly Item[]) {
      places = newPlaces
      items = newItems
      watchers.forEach((tell) => tell())
    },
  }
}

export type RowStore<Item> = ReturnType<typeof createRowStore<Item>>

/** Whether both lists show the same rows in the same order, whatever has changed inside the rows. */
export function hasSameRows<Item>(
  held: readonly Item[],
  items: readonly Item[],
  toIdentity: (item: Item, index: number) => unknown,
): boolean {
  return (
    held === items ||
    (held.length === items.length &&
      items.every((item, index) => item === held[index] || toIdentity(item, index) === toIdentity(held[index], index)))
  )
}
