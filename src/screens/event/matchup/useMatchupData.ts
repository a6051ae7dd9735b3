/*
 * Gathers what a matchup tab compares for one event: meetings, recent results, team statistics,
 * schedules and ATS records. League, seasons and time zone come from the store, getComplexArgs
 * joins them with the event into one set of arguments, and the loads all build their requests from
 * that set. The ATS records are one object keyed by group name: the first load fills the game's
 * entry, and loadPeriod sets one entry at a time later on.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { keepEqualParts } from '@/rules'
import { getTeamMatchupStatistics } from '@/services/eventData'
import { useLatestLoads, useLoad, useShownSelector } from '@/state/hooks'
import { useGameLoad, useRefreshAfterGap } from '../eventScreenContexts'
import { getMarketIds, requestAtsStatistics } from '../statistics/requestAtsStatistics'
import { GAME_GROUP } from './atsStructure'
import { getHeadToHead, getUpcomingSchedule, type UpcomingScheduleData } from './loaders'
import type { MatchupEvent } from './matchupEvent'
import { getATSStandingArgs, getComplexArgs, getTeamStatisticsArgs } from './matchupRequestArgs'
import type { MatchupResultRow } from './resultRows'
import { useRecentResults } from './useRecentResults'

/**
 * These starting values live outside the hook, so each render hands over the same object instead
 * of a new empty one.
 */
const NO_MEETINGS: MatchupResultRow[] = []
const NO_SCHEDULE: UpcomingScheduleData = {}
const NO_STATISTICS: StatisticRow[] = []
/** By the name of the group of markets. One that hasn't come has no entry. */
export type AtsStatistics = Readonly<Record<string, readonly StatisticRow[] | undefined>>
const NO_RECORDS: AtsStatistics = {}

/** All that the tab compares. Live rows change nothing of it: it is asked for once, and after a long gap again. */
export function useMatchupData(event: MatchupEvent, offSeason: Maybe<number>) {
  const league = useShownSelector(({ types }) => types.data[event.lid ?? ''])
  const seasons = useShownSelector((state) => state.seasons.seasonsByLeague[event.lid ?? ''])
  const timezone = useShownSelector(({ settings }) => settings.timezone)
  const args = getComplexArgs({ event, offSeason }, { league, seasons })

  const headToHead = useGameLoad('getHeadToHead', NO_MEETINGS, (cancelToken) =>
    getHeadToHead(args, timezone, cancelToken),
  )
  const recentResults = useRecentResults(args, timezone)
  const teamMatchup = useGameLoad('getTeamStatistics', NO_STATISTICS, (cancelToken) =>
    getTeamMatchupStatistics(getTeamStatisticsArgs(args), cancelToken),
  )
  const upcomingSchedule = useGameLoad('getUpcomingSchedule', NO_SCHEDULE, (cancelToken) =>
    getUpcomingSchedule(args, timezone, cancelToken),
  )

  const atsStatistics = useLoad('getAtsStatistics', NO_RECORDS, async (cancelToken) => {
    const rows = await requestAtsStatistics(getATSStandingArgs(args), cancelToken)
    // Merged into what is held, so that periods which came while this request ran keep their
    // entries.
    return (held) => ({ ...held, [GAME_GROUP.name]: rows })
  })
  const periodLoads = useLatestLoads<string>()
  const loadPeriod = (name: string) => {
    const query = { ...getATSStandingArgs(args), marketIds: getMarketIds(league?.marketGroups?.[name]) }
    void periodLoads(name).runUntilLoaded((cancelToken) => requestAtsStatistics(query, cancelToken), {
      // Works from the held value, not from the data of the render that began the load: two
      // periods asked for together both stay, whichever comes last.
      onLoaded: (rows) => atsStatistics.change((held) => keepEqualParts(held, { ...held, [name]: rows })),
    })
  }
  /** Records of another part of the game, once. */
  const getAtsStatistics = (name: string) => {
    // An empty list is truthy, so a period that came back without rows counts as held and isn't
    // asked for again.
    if (!atsStatistics.data[name]) loadPeriod(name)
  }
  // Only names that already have an entry are loaded again, the game's own among them. Until the
  // new rows come, the old ones stay.
  useRefreshAfterGap(() => Object.keys(atsStatistics.data).forEach(loadPeriod))

  return {
    headToHead,
    recentResults,
    atsStatistics: atsStatistics.data,
    teamMatchup: teamMatchup.data,
    upcomingSchedule,
    // The other two fill their sections when they come.
    loadingMatchup: headToHead.waiting || teamMatchup.waiting || upcomingSchedule.waiting,
    getAtsStatistics,
  }
}
