import type { CancelToken } from '@/platform/http'
import { AM_FOOTBALL, BASKETBALL } from '@/rules'
import {
  getBasketballRankingTeams,
  getFootballRankingsTeams,
  getNextEventByPARTID,
  getRankingTeams,
} from '@/state/actions'
import type { AppDispatch } from '@/state/store'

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

/** Fills the rankings slice: the teams, and then the next game of each. What is held stays until the new comes. */
export const loadRankings =
  (args: RankingsLoadArgs, cancelToken: CancelToken) =>
  async (dispatch: AppDispatch): Promise<void> => {
    const teams = await dispatch(getTeams(args, cancelToken))
    if (teams.length) await dispatch(getNextEventByPARTID({ ...args, teams }, cancelToken))
  }
