import type { MenuEntry } from './types'

/** Pages carry copies of their entries, so the same entry need not be the same record. */
const isSameEntry = (one?: MenuEntry, other?: MenuEntry): boolean =>
  one === other || (one?.id !== undefined && one.id === other?.id && one.label === other.label)

/** The positions that lead through the menu to an entry, its own last; empty when the menu lacks it. */
function findWay(menu: readonly MenuEntry[], entry: MenuEntry): number[] {
  const position = menu.findIndex((candidate) => isSameEntry(candidate, entry))
  if (position >= 0) return [position]
  for (const [index, { options = [] }] of menu.entries()) {
    const way = findWay(options, entry)
    if (way.length > 0) return [index, ...way]
  }
  return []
}

type Choice = {
  menu: readonly MenuEntry[]
  selected: MenuEntry
  subSelected?: MenuEntry
  /** The first page is the whole menu, not the current entry. */
  skipSelected: boolean
}

/** For each page of the stack, from the first, the row on the way to the current choice; −1 marks none. */
export function usePath({ menu, selected, subSelected, skipSelected }: Choice): number[] {
  const tab = selected.options?.findIndex((option) => isSameEntry(option, subSelected)) ?? -1
  const fromMenu = [...findWay(menu, selected), tab]
  return skipSelected ? fromMenu : [tab, ...fromMenu]
}
