import type { CancelToken } from '@/platform/http'
import { getATSLastEvents, getATSNextEvents, getATSTeams } from '@/state/actions'
import type { AppDispatch } from '@/state/store'
import type { MarketGroup, MarketType } from '../types'

const FULL_GAME = 1

/** The service tells of a game's own total how it ended, but not of the totals of its periods. */
export const hasResults = ({ name }: MarketType, { mtgid }: MarketGroup): boolean =>
  name !== 'Total' || mtgid === FULL_GAME

export type StandingsLoadArgs = {
  lid: number
  marketType: MarketType
  marketGroup: MarketGroup
  defaultMarket?: MarketType
  /** The season of the records. */
  seid: number
  /** The season of the next games. */
  upcomingSeid: number
  timezone: string
}

/**
 * Fills the standings slice: the teams, and then the next game and the last results of each. What is held stays
 * until the new comes.
 */
export const loadStandings =
  (args: StandingsLoadArgs, cancelToken: CancelToken) =>
  async (dispatch: AppDispatch): Promise<void> => {
    const { lid, seid, upcomingSeid, defaultMarket, marketGroup, timezone } = args
    const marketType = { mtid: Number(args.marketType.mtid), name: args.marketType.name ?? '' }
    const teams = await dispatch(getATSTeams({ lid, seid, marketType }, cancelToken))
    if (!teams.length) return

    const partids = teams.map(({ partid }) => partid)
    const next = { lid, seid: upcomingSeid, startDate: Date.now(), defaultMarket, timezone, participantIds: partids }
    await Promise.all([
      dispatch(getATSNextEvents(next, cancelToken)),
      hasResults(marketType as MarketType, marketGroup) &&
        dispatch(getATSLastEvents({ lid, seid, marketType, teamIds: partids }, cancelToken)),
    ])
  }
