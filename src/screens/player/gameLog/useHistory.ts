/*
 * Finds out for which seasons and markets a player's game log can be opened. The hook takes the
 * time zone and sportsbooks from the store, gets the league's seasons first and then asks for
 * markets in those that `listAskedSeasons` picks from them.
 */
import { useDispatch, useSelector } from 'react-redux'
import { getPlayerMarkets, type SeasonMarkets } from '@/services/eventData/details'
import type { SingleMarketConfig } from '@/services/routing/types'
import { getSeasons } from '@/state/actions'
import { useLoad } from '@/state/hooks'
import type { AppDispatch, RootState } from '@/state/store'
import { listAskedSeasons, type Seasons } from './options'

type History = { seasons: Seasons; seasonMarkets: SeasonMarkets[] }
type HistoryQuery = { pid: number; lid: number; paid: number[]; mtids: number[]; seids: number[] }

/**
 * Shared by all users of the hook, so it mustn't be changed in place.
 */
const NO_HISTORY: History = { seasons: {}, seasonMarkets: [] }

/** Where nobody can tell in which markets the player has results, all of them are offered. */
export async function loadSeasonMarkets(query: HistoryQuery): Promise<SeasonMarkets[]> {
  // A failed request and an answer of null end alike: seasons 1 and 2 with market 586 give both
  // seasons [586]. An empty list is an answer and stays empty.
  const seasonMarkets = await getPlayerMarkets(query).catch(() => null)
  return seasonMarkets ?? query.seids.map((seid) => ({ seid, mtids: query.mtids }))
}

type Player = { pid: number; lid: number | null | undefined; markets: readonly SingleMarketConfig[] }

/** The seasons and markets in which the player has results. */
export function useHistory({ pid, lid, markets }: Player) {
  const dispatch = useDispatch<AppDispatch>()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const books = useSelector(({ sportsbooks }: RootState) => sportsbooks.sportsbooks)
  return useLoad('getPlayerMarkets', NO_HISTORY, async (cancelToken) => {
    if (!lid || !markets.length) return NO_HISTORY
    const seasons = (await dispatch(getSeasons({ lids: [lid], timezone }, cancelToken)))[lid]
    // Thrown, as an empty history would look like a player without results.
    if (!seasons) throw new Error(`The seasons of league ${lid} didn't come`)
    const mtids = markets.map(({ mtid }) => mtid)
    const query = { pid, lid, mtids, paid: books.map(({ paid }) => paid), seids: listAskedSeasons(lid, seasons) }
    return { seasons, seasonMarkets: await loadSeasonMarkets(query) }
  })
}
