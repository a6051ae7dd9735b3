import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'

import type { MenuChoice, MenuEntry, MenuPage } from './types'

type Pagination = {
  menu: readonly MenuEntry[]
  selected: MenuEntry
  setSelected: (choice: MenuChoice) => void
  skipSelected: boolean
}

/** The pages opened so far and the moves between them. */
export function usePagination({ menu, selected, setSelected, skipSelected }: Pagination) {
  const ref = useRef<FlatList<MenuPage>>(null)
  const [index, setIndex] = useState(0)
  const [stack, setStack] = useState<readonly MenuPage[]>(() => [
    skipSelected ? { options: menu, fromSelected: true } : { ...selected, fromSelected: true },
  ])

  const isMoved = useRef(false)
  useEffect(() => {
    if (isMoved.current) ref.current?.scrollToIndex({ index, animated: true })
    isMoved.current = true
  }, [index])

  return {
    ref,
    stack,
    /** A page that still slides away no longer counts: a second press would open what the first one did. */
    toActions: (place: number) => ({
      onPress: (page: MenuPage, option: MenuEntry) => {
        if (place === index) setSelected({ selected: page, subSelected: option })
      },
      onPressAhead: (page: MenuPage) => {
        if (place !== index) return
        setStack([...stack.slice(0, index + 1), page])
        setIndex(index + 1)
      },
      onPressBack: () => {
        if (place === index) setIndex(Math.max(0, index - 1))
      },
    }),
  }
}
