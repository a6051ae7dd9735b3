import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { getTeamMatchupStatistics } from '@/services/eventData'
import { useLatestLoad, useLoad, useShownSelector } from '@/state/hooks'
import { getMarketIds, requestAtsStatistics } from '../statistics/requestAtsStatistics'
import { GAME_GROUP } from './atsStructure'
import {
  getHeadToHead,
  getRecentResults,
  getUpcomingSchedule,
  NO_RESULTS,
  type RecentResultsState,
  type UpcomingScheduleData,
} from './loaders'
import type { MatchupEvent } from './matchupEvent'
import { getATSStandingArgs, getComplexArgs, getTeamStatisticsArgs } from './matchupRequestArgs'
import type { MatchupResultRow } from './resultRows'

const FIRST_PAGE = 10
const NEXT_PAGE = 5

const NO_MEETINGS: MatchupResultRow[] = []
const NO_SCHEDULE: UpcomingScheduleData = {}
const NO_STATISTICS: StatisticRow[] = []
/** By the name of the group of markets. One that hasn't come has no entry. */
export type AtsStatistics = Readonly<Record<string, readonly StatisticRow[] | undefined>>
const NO_RECORDS: AtsStatistics = {}

/** All that the tab compares. It is asked for once: live rows change nothing of it. */
export function useMatchupData(event: MatchupEvent, offSeason: Maybe<number>) {
  const league = useShownSelector(({ types }) => types.data[event.lid ?? ''])
  const seasons = useShownSelector((state) => state.seasons.seasonsByLeague[event.lid ?? ''])
  const timezone = useShownSelector(({ settings }) => settings.timezone)
  const args = getComplexArgs({ event, offSeason }, { league, seasons })

  const headToHead = useLoad('getHeadToHead', NO_MEETINGS, (cancelToken) => getHeadToHead(args, timezone, cancelToken))
  const recentResults = useLoad('getRecentResults', NO_RESULTS, (cancelToken) =>
    getRecentResults(args, { limitDates: [event.dt, event.dt], size: FIRST_PAGE }, timezone, cancelToken),
  )
  const atsStatistics = useLoad('getAtsStatistics', NO_RECORDS, async (cancelToken) => {
    const rows = await requestAtsStatistics(getATSStandingArgs(args), cancelToken)
    return (held) => ({ ...held, [GAME_GROUP.name]: rows })
  })
  const teamMatchup = useLoad('getTeamStatistics', NO_STATISTICS, (cancelToken) =>
    getTeamMatchupStatistics(getTeamStatisticsArgs(args), cancelToken),
  )
  const upcomingSchedule = useLoad('getUpcomingSchedule', NO_SCHEDULE, (cancelToken) =>
    getUpcomingSchedule(args, timezone, cancelToken),
  )

  const periodLoads = useLatestLoad()
  /** Records of another part of the game, once. */
  const getAtsStatistics = (name: string) => {
    if (atsStatistics.data[name]) return
    const query = { ...getATSStandingArgs(args), marketIds: getMarketIds(league?.marketGroups?.[name]) }
    void periodLoads.runUntilLoaded((cancelToken) => requestAtsStatistics(query, cancelToken), {
      onLoaded: (rows) => atsStatistics.change((held) => ({ ...held, [name]: rows })),
    })
  }

  const pageLoads = useLatestLoad()
  const [isLoadingMore, setLoadingMore] = useState(false)
  const getMoreResults = () => {
    const getLastDate = (partid: Maybe<number>) => recentResults.data.data[String(partid)]?.at(-1)?.dt
    const limitDates = [getLastDate(args.topPartId), getLastDate(args.bottomPartId)] as const
    setLoadingMore(true)
    void pageLoads.runUntilLoaded(
      (cancelToken) => getRecentResults(args, { limitDates, size: NEXT_PAGE }, timezone, cancelToken),
      {
        onLoaded: (join) => {
          recentResults.change(join)
          setLoadingMore(false)
        },
      },
    )
  }

  return {
    headToHead,
    recentResults: { ...recentResults, isLoadingMore },
    atsStatistics: atsStatistics.data,
    teamMatchup: teamMatchup.data,
    upcomingSchedule,
    // The other two fill their sections when they come.
    loadingMatchup: headToHead.waiting || teamMatchup.waiting || upcomingSchedule.waiting,
    getAtsStatistics,
    getMoreResults,
  }
}

export type { RecentResultsState }
