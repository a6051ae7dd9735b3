import type { SubTabName } from '@/state/homeTabs'
import type { ListArgs } from '../leagueTabKit/listArgs'
import { useListArgs } from '../leagueTabKit/useListArgs'
import type { LeagueMetadata, MarketType } from '../types'
import { getMarketTypes } from './marketTypes'

type OwnArgs = {
  marketTypes: readonly MarketType[]
  /** Absent where the league has no markets of this kind. */
  marketType?: MarketType
}

export type PropsArgs = ListArgs<OwnArgs>

type ArgsInput = {
  subTab: SubTabName
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list before the user's choice loads. */
  onCleanEvents: () => void
}

/** What a props or futures tab shows: the day or week of the menu entry, and the market. */
export function useArgs({ subTab, metadata, scrollToTop, onCleanEvents }: ArgsInput) {
  const { args, setOwn } = useListArgs<OwnArgs>({
    metadata,
    scrollToTop,
    onClean: onCleanEvents,
    toOwn: () => {
      const marketTypes = getMarketTypes(subTab, metadata.marketPages)
      return { marketTypes, marketType: marketTypes[0] }
    },
  })
  return { args, setMarketType: (marketType: MarketType) => setOwn({ marketType }) }
}
