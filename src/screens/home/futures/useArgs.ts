import { useListArgs } from '../leagueTabKit/useListArgs'
import type { LeagueListItem, LeagueMetadata, MarketType } from '../types'

type OwnArgs = {
  league: LeagueListItem | undefined
  marketTypes: readonly MarketType[]
  /** Absent where the leagues have no futures. */
  marketType: MarketType | undefined
}

function toOwnArgs({ leagues, marketGroups }: LeagueMetadata): OwnArgs {
  const configured = Object.values(marketGroups.futures?.marketTypes ?? {})
  const marketTypes = configured.map(({ nam, ...type }) => ({ ...type, name: nam }))
  return { league: leagues[0], marketTypes, marketType: marketTypes[0] }
}

type ArgsInput = {
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list before the user's choice loads. */
  onCleanFutures: () => void
}

/** Which league's futures the tab shows, and in which market. */
export function useArgs({ metadata, scrollToTop, onCleanFutures }: ArgsInput) {
  const { args, setOwn } = useListArgs({
    metadata,
    scrollToTop,
    onClean: onCleanFutures,
    toOwn: () => toOwnArgs(metadata),
  })
  return {
    args,
    setLeague: (league: LeagueListItem) => setOwn({ league }),
    setMarketType: (marketType: MarketType) => setOwn({ marketType }),
  }
}
