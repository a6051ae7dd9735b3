import isEmpty from 'lodash/isEmpty'
import type { CancelToken } from '@/platform/http'
import { cleanStandings, getATSLastEvents, getATSNextEvents, getATSTeams } from '@/state/actions'
import type { AppDispatch, RootState } from '@/state/store'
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
 * Fills the standings slice: the teams, and then the next game and the last results of each. Another try asks only for
 * what is missing.
 */
export const loadStandings =
  (args: StandingsLoadArgs, isRetry: boolean, cancelToken: CancelToken) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const { lid, seid, upcomingSeid, defaultMarket, marketGroup, timezone } = args
    const marketType = { mtid: Number(args.marketType.mtid), name: args.marketType.name ?? '' }
    if (!isRetry) dispatch(cleanStandings)
    const held = getState().standingsScreen
    const teams = held.teams.length ? held.teams : await dispatch(getATSTeams({ lid, seid, marketType }, cancelToken))
    if (!teams.length) return

    const partids = teams.map(({ partid }) => partid)
    const next = { lid, seid: upcomingSeid, startDate: Date.now(), defaultMarket, timezone, participantIds: partids }
    await Promise.all([
      isEmpty(held.nextEventsByPartid) && dispatch(getATSNextEvents(next, cancelToken)),
      isEmpty(held.lastResults) &&
        hasResults(marketType as MarketType, marketGroup) &&
        dispatch(getATSLastEvents({ lid, seid, marketType, teamIds: partids }, cancelToken)),
    ])
  }
