import isEmpty from 'lodash/isEmpty'
import type { CancelToken } from '@/platform/http'
import { AM_FOOTBALL, BASKETBALL } from '@/rules'
import {
  cleanRankings,
  getBasketballRankingTeams,
  getFootballRankingsTeams,
  getNextEventByPARTID,
  getRankingTeams,
} from '@/state/actions'
import type { AppDispatch, RootState } from '@/state/store'

export type RankingsLoadArgs = {
  lid: number
  spid?: number
  seid: number
  date: number
  timezone: string
  /** The number of the week; other sports are ranked by day. */
  idty: string
  /** Layout of the league's default market. */
  format?: string
}

function getTeams({ lid, spid, seid, date, timezone, idty }: RankingsLoadArgs, cancelToken: CancelToken) {
  if (spid === AM_FOOTBALL) return getFootballRankingsTeams({ lid, seid, idty: [idty] }, cancelToken)
  if (spid === BASKETBALL) return getBasketballRankingTeams({ lid, seid, date, timezone }, cancelToken)
  return getRankingTeams({ seid, date, timezone }, cancelToken)
}

/** Fills the rankings slice: the teams, and then the next game of each. Another try asks only for what is missing. */
export const loadRankings =
  (args: RankingsLoadArgs, isRetry: boolean, cancelToken: CancelToken) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (!isRetry) dispatch(cleanRankings)
    const held = getState().rankingsScreen
    const teams = held.teams.length ? held.teams : await dispatch(getTeams(args, cancelToken))
    if (teams.length && isEmpty(held.nextEventsByPartid)) {
      await dispatch(getNextEventByPARTID({ ...args, teams }, cancelToken))
    }
  }
