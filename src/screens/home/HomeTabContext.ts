import { createContext } from 'react'
import type { LeagueMetadata } from './types'

/** What the home screen gives every home tab. */
type HomeTab = {
  /** The key of the shown tab. */
  tab: string
  /** The keys of the tabs that the shown menu entry has. */
  tabs: readonly string[]
  metadata: LeagueMetadata
  /** Makes the press handler of a league's title, which opens that league on the same tab. */
  onFindLeague: (lid: number) => (() => void) | undefined
  /** Shows another tab of the same entry. */
  onOpenTab: (key: string) => void
}

export const HomeTabContext = createContext<HomeTab>({
  tab: '',
  tabs: [],
  metadata: {} as LeagueMetadata,
  onFindLeague: () => undefined,
  onOpenTab: () => {},
})

/** Whether the league menu lies over the tabs. Apart, so that opening it draws none of them anew. */
export const MenuOpenContext = createContext(false)
