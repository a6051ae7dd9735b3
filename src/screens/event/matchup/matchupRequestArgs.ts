import type { Maybe } from 'corvane-data-formatter/wire'
import { DEFAULT_SPREAD_MTID, GAME, HOCKEY_MONEY_MTID, isHockey, SPREAD_BY_SPORT } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import { getPrevSeid } from '@/state/hooks'
import type { Season } from '@/state/slices/seasonsReducer'
import { getMarketIds } from '../statistics/requestAtsStatistics'
import type { MatchupEvent } from './matchupEvent'

type Screen = { event: MatchupEvent; offSeason: Maybe<number> }
type Store = { league: Maybe<LeagueConfig>; seasons: Maybe<Readonly<Record<string, Season>>> }

export type MatchupArgs = ReturnType<typeof getComplexArgs>

/** The market type of the league's spread, in the group in which its odds open. */
function findSpreadMtid(league: Maybe<LeagueConfig>, spid: Maybe<number>): number {
  const group = Object.values(league?.marketGroups ?? {}).find(({ marketTypes }) =>
    Object.values(marketTypes ?? {}).some(({ isDefault }) => isDefault),
  )
  const spread = group?.marketTypes[SPREAD_BY_SPORT[spid ?? ''] ?? SPREAD_BY_SPORT.default]
  return Number(spread?.mtid) || DEFAULT_SPREAD_MTID
}

export function getComplexArgs({ event, offSeason }: Screen, { league, seasons }: Store) {
  const { eid, dt, lid, spid, seid, top, bottom } = event
  return {
    eid,
    dt,
    lid,
    spid,
    seid,
    topPartId: top.partid,
    bottomPartId: bottom.partid,
    tmid: [top, bottom].flatMap(({ tmid }) => tmid || []),
    offSeason,
    spreadMtid: findSpreadMtid(league, spid),
    marketIds: getMarketIds(league?.marketGroups?.[GAME]),
    previousSeid: getPrevSeid(seid, seasons),
  }
}

/** The markets by which past games are told. In hockey the money line alone says who won a shootout. */
const getIdentities = ({ spid, spreadMtid }: MatchupArgs) =>
  (isHockey(spid) ? [spreadMtid, HOCKEY_MONEY_MTID] : [spreadMtid]).map(String)

export const getHeadToHeadArgs = (args: MatchupArgs) => ({
  limitDate: args.dt,
  topPartId: args.topPartId,
  bottomPartId: args.bottomPartId,
  identities: getIdentities(args),
})

export const getRecentResultsArgs = (args: MatchupArgs) => ({
  topPartId: args.topPartId,
  bottomPartId: args.bottomPartId,
  seid: [args.previousSeid, args.seid].filter(Boolean),
  identities: getIdentities(args),
})

export const getATSStandingArgs = ({ eid, tmid, offSeason, marketIds }: MatchupArgs) => ({
  eid,
  tmid,
  seid: offSeason,
  marketIds,
})

export const getTeamStatisticsArgs = ({ lid, spid, tmid, offSeason }: MatchupArgs) => ({
  lid: lid ?? 0,
  spid: spid ?? 0,
  tmids: tmid,
  seid: offSeason ?? undefined,
  shouldUseNewStats: true,
})

export const getUpcomingScheduleArgs = ({ lid, seid, dt, topPartId, bottomPartId }: MatchupArgs) => ({
  lid,
  seid,
  startDate: dt,
  topPartId,
  bottomPartId,
})
