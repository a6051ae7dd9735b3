/*
 * Loads the depth chart of an NFL game in at most two requests and arranges it for lookup. The
 * first answer brings the teams' rosters and statistics, and the rosters become entries, one for
 * each player and position, sorted by rank. Entries and statistics together decide whose own
 * figures the second request asks for, so it can't run alongside the first. The rows of both
 * answers are then merged and indexed.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import sortBy from 'lodash/sortBy'
import uniqBy from 'lodash/uniqBy'
import type { CancelToken } from '@/platform/http'
import { multipleGroupBy, NFL, uniqByKeys } from '@/rules'
import type { RosterPlayer } from '@/services/eventData'
import { askOdds } from '@/services/requests/askOdds'
import { chartStatsQuery, depthChartsQuery } from '@/services/queries'
import { readRows } from '@/services/readEvents'
import { improveImageDimensions } from '@/ui/kit/imageUrl'
import {
  DEPTH_CHART_COLUMNS,
  DEPTH_CHART_GROUPS,
  DEPTH_CHART_ROLES,
  DEPTH_CHART_SYNONYMS,
  hasColumn,
  type DepthChartRole,
  type DepthChartStatistics,
} from './depthChartTables'

type RosterRow = {
  pid: number
  pnum?: Maybe<string | number>
  ppsn?: Maybe<string>
  depthChart?: Maybe<Maybe<{ val?: Maybe<string>; position?: Maybe<{ sn?: Maybe<string> }> }>[]>
  player?: Maybe<RosterPlayer & { playerTeamRosters?: Maybe<Maybe<{ tmrid?: Maybe<number> }>[]> }>
}
type ChartedTeam = { tmid: number; roster?: Maybe<Maybe<RosterRow>[]> }

/** A player at one position of the chart. */
export type DepthChartEntry = {
  /** 1 is the first choice; 0 where the chart is the last season's roster. */
  order: number
  /**
   * The chart's own name, such as 'Safety', not the service's code 'FS'.
   */
  position: string
  roleName: DepthChartRole
  pid: number
  tmid: number
  /** The player in the roster of the season whose statistics are shown. */
  tmrid: Maybe<number>
  name: Maybe<string>
  lastName: Maybe<string>
  number: string | number
  headshot: string
}

export type DepthChartData = {
  /** By team, role and position. */
  players: Record<string, Maybe<Record<string, Maybe<Record<string, Maybe<DepthChartEntry[]>>>>>>
  statistics: DepthChartStatistics
  /** By team and player. */
  teams: Record<string, Maybe<Record<string, Maybe<DepthChartEntry[]>>>>
}

/**
 * The same object goes to each caller without a chart, so it must not be modified.
 */
export const NO_DEPTH_CHART: DepthChartData = { players: {}, statistics: {}, teams: {} }

function toEntries({ tmid, roster }: ChartedTeam, isPreviousSeason: boolean): DepthChartEntry[] {
  return readRows(roster).flatMap(({ pid, pnum, ppsn, depthChart, player }) => {
    // For the previous season the roster position becomes a single place of rank 0, and depthChart
    // is ignored. Otherwise a player may hold several places.
    const places = isPreviousSeason
      ? [{ val: '0', position: { sn: ppsn } }]
      : readRows(depthChart).filter(({ position }) => position)
    const entries = places.flatMap(({ val, position: given }): DepthChartEntry[] => {
      const position = DEPTH_CHART_SYNONYMS[given?.sn ?? '']
      // An unknown or missing code drops this place but not the player, who may still stand at
      // another.
      if (!position) return []
      return [
        {
          order: Number(val),
          position,
          roleName: DEPTH_CHART_ROLES[position],
          pid,
          tmid,
          tmrid: readRows(player?.playerTeamRosters)[0]?.tmrid,
          name: player?.fn,
          lastName: player?.lnam,
          number: pnum ?? 0,
          headshot: improveImageDimensions(player?.hsurl),
        },
      ]
    })
    // Several codes can mean one position. The first listed stays whatever its rank: FS at 2
    // followed by SS at 1 gives Safety at 2.
    return uniqBy(entries, 'position')
  })
}

/**
 * The sort is stable, so equal ranks keep the order of teams and rosters. With the zeros of a
 * previous season that is the whole order.
 */
export const buildEntries = (teams: readonly ChartedTeam[], isPreviousSeason: boolean): DepthChartEntry[] =>
  sortBy(
    teams.flatMap((team) => toEntries(team, isPreviousSeason)),
    'order',
  )

const STATISTIC_KEYS = ['pid', 'idty', 'stat']
const indexStatistics = (rows: readonly StatisticRow[]) =>
  multipleGroupBy<DepthChartStatistics, StatisticRow>(rows, STATISTIC_KEYS, true)

/** The players whose own figures are worth asking for: a position without columns has none. */
export function getRostersToAsk(entries: readonly DepthChartEntry[], teamRows: readonly StatisticRow[]): number[] {
  const statistics = indexStatistics(teamRows)
  // Without team rows there is no telling who has figures, so everybody is asked for. Otherwise
  // one complete column at the entry's own position is enough.
  const asked = entries.filter(
    (entry) =>
      teamRows.length === 0 ||
      DEPTH_CHART_COLUMNS[DEPTH_CHART_GROUPS[entry.position]].some((column) => hasColumn(entry, statistics, column)),
  )
  // A player at two positions has two entries, and the Set asks for them once. Entries without a
  // tmrid are left out.
  return [...new Set(asked.flatMap(({ tmrid }) => tmrid ?? []))]
}

type DepthChartQuery = {
  lid: number
  tmid: number[]
  seid: Maybe<number>
  /** The season whose statistics are shown. */
  offSeason: Maybe<number>
  isPreviousSeason: boolean
}

type Rows = Maybe<StatisticRow>[]

/** Only the NFL has charts. */
export async function getDepthChart(
  { lid, tmid, seid, offSeason, isPreviousSeason }: DepthChartQuery,
  cancelToken: CancelToken,
): Promise<DepthChartData> {
  if (lid !== NFL) return NO_DEPTH_CHART
  type Answer = { teams: Maybe<ChartedTeam>[]; teamStatistics: Rows }
  const answer = await askOdds<Answer>(depthChartsQuery, { tmid, seid, offSeason }, cancelToken, {
    shows: ['teamStatistics'],
  })
  const teams = readRows(answer.teams)
  // A chart needs both teams; with fewer the second request isn't made either.
  if (teams.length < 2) return NO_DEPTH_CHART

  const entries = buildEntries(teams, isPreviousSeason)
  let rows = readRows(answer.teamStatistics)
  const tmrids = getRostersToAsk(entries, rows)
  if (tmrids.length > 0) {
    const season = isPreviousSeason ? offSeason : seid
    const figures = await askOdds<{ statisticsByGroups: Rows }>(chartStatsQuery, { seid: season, tmrids }, cancelToken)
    // A statistic can be in both answers, so the rows are reduced by the same keys that
    // indexStatistics uses.
    rows = uniqByKeys([...rows, ...readRows(figures.statisticsByGroups)], STATISTIC_KEYS)
  }
  // Without the third argument the groups are lists: several players can share a position, and one
  // player can hold several.
  return {
    players: multipleGroupBy(entries, ['tmid', 'roleName', 'position']),
    statistics: indexStatistics(rows),
    teams: multipleGroupBy(entries, ['tmid', 'pid']),
  }
}
