/*
 * Builds a league's standings table for one market type and can sort a table of totals again.
 * Teams are first reduced to those with the needed statistics, given their figures and ordered;
 * hiding, cutting and numbering follow. The market type selects the columns' keys, and the rows
 * are written and later sorted under those same keys. Arguments pass validation before either
 * exported function runs.
 */
import sortBy from 'lodash/sortBy'
import {
  ATS_OVER_STAT,
  ATS_RANK_STAT,
  ATS_UNDER_STAT,
  AWAY_KEY,
  HOME_KEY,
  MARKET_TYPE_LABELS,
  OVER_UNDER_KEY,
  POINTS_LABEL_BY_MARKET_TYPE,
} from '../../core/constants/atsStats'
import { MONTH_ABB_DAY, QUERY_DATE_FORMAT } from '../../core/constants/dateFormats'
import { formatStart } from '../../core/dates'
import { findEventByPartid } from '../../core/eventStatus'
import { getLastResultMarks, type LastResultMark } from '../../core/gameLogs'
import { withPlusSign } from '../../core/numbers'
import { isCollegeBasketball, isCollegeFootball } from '../../core/sports'
import { getStatRowValue } from '../../core/statRows'
import { validateArguments } from '../../core/validation'
import { flag, list, number, record, recordArguments, text } from '../../core/schema'
import type { EventRecord, Maybe, StatisticRow } from '../../wire'
import { getTeamFigures, type PointsData, type RecordCell, type StandingsCell, type TeamFigures } from './figures'
import { sortByTotals } from './sortByTotals'

export interface StandingsTeam {
  partid?: Maybe<number>
  tmid?: Maybe<number>
  nam?: Maybe<string>
  sn?: Maybe<string>
  slg?: Maybe<string>
  imageurl?: Maybe<string>
  statisticsBySeason?: Maybe<StatisticRow[]>
}

export interface AtsNextEvent extends Pick<EventRecord, 'eid' | 'slg'> {
  /** "Oct 5 vs Owls" */
  description: string
  /**
   * Formatted for queries, such as 20231005.
   */
  date: string
  status: EventRecord['es']
}

export interface AtsTeamCell extends Pick<StandingsTeam, 'slg' | 'tmid' | 'imageurl'> {
  /**
   * Carries the position within the rows shown, as in "1. Team 3".
   */
  name: string
  /** How many places the team stands from its next opponent. */
  diff: string
  /** The latest last. */
  lastResultsStats: string[]
  nextEvent: AtsNextEvent | null
}

/** The record stands under "ats", "su" or "overUnder", the points under "diff", "units" or "apOverUnder". */
export interface AtsStandingsRow {
  team: AtsTeamCell
  ats?: RecordCell
  su?: RecordCell
  overUnder?: RecordCell
  diff?: StandingsCell<PointsData>
  units?: StandingsCell<PointsData>
  apOverUnder?: StandingsCell<PointsData>
  home: RecordCell
  away: RecordCell
}

/**
 * The key names the field of AtsStandingsRow that the column shows.
 */
export interface AtsStandingsColumn {
  label: string
  key: string
  sortable: boolean
}

export interface AtsStandingsTable {
  columns: AtsStandingsColumn[]
  rows: AtsStandingsRow[]
}

export interface AtsStandingsArguments {
  lid: number
  teams: readonly StandingsTeam[]
  /** "spread", "money" or "total". */
  marketType: string
  timezone: string
  /** How many rows to keep; all without it. */
  offset?: number
  /**
   * Must come together with sortDesc; validation rejects one without the other.
   */
  sortKey?: string
  /** Orders a table of totals by unders. */
  sortDesc?: boolean
  /**
   * Hidden teams lose their row but still count as opponents when distances are worked out.
   */
  hideTmIds?: readonly number[]
  lastResults?: readonly { partid?: Maybe<number>; eventsByParticipant?: Maybe<readonly EventRecord[]> }[]
  upcomingEvents?: readonly EventRecord[]
}

/**
 * A rank of 0 means that the team has none.
 */
interface RankedTeam {
  team: StandingsTeam
  figures: TeamFigures
  rank: number
}

const TOTAL = 'total'

/**
 * A market type that is not listed here uses the wlp field of a result mark.
 */
const LAST_RESULT_FIELD_BY_MARKET_TYPE: Readonly<Record<string, keyof LastResultMark | undefined>> = {
  [TOTAL]: 'overUnder',
}

/**
 * An unknown market type gets the default column. Columns, rows and sorting all go through these
 * two lookups, which keeps their keys the same.
 */
const getRecordColumn = (marketType: string) => MARKET_TYPE_LABELS[marketType] ?? MARKET_TYPE_LABELS.default
const getPointsColumn = (marketType: string) =>
  POINTS_LABEL_BY_MARKET_TYPE[marketType] ?? POINTS_LABEL_BY_MARKET_TYPE.default

const readRank = getStatRowValue(ATS_RANK_STAT)
const readOvers = getStatRowValue(ATS_OVER_STAT)
const readUnders = getStatRowValue(ATS_UNDER_STAT)

/** College ranks count under a named identity, college results under the number of a market type. */
const isCollegeRow = ({ stat, idty }: StatisticRow): boolean =>
  (stat === ATS_RANK_STAT.stat) === Number.isNaN(Number(idty))

/**
 * In the two college sports a rank row stays only if its identity is not a number, and other rows
 * only if it is: a rank under 'AP' is kept, one under '0' is dropped, and wins under '0' are kept.
 * Other leagues keep all rows.
 */
function getLeagueRows({ statisticsBySeason }: StandingsTeam, lid: number): StatisticRow[] {
  const rows = statisticsBySeason ?? []
  return isCollegeBasketball(lid) || isCollegeFootball(lid) ? rows.filter(isCollegeRow) : rows
}

/** Of college football teams with one rank, those after the first stand one lower. */
const separateEqualRanks = (teams: readonly RankedTeam[]): RankedTeam[] =>
  teams.map((team, position) =>
    team.rank && team.rank === teams[position - 1]?.rank ? { ...team, rank: team.rank + 1 } : team,
  )

function rankTeams({ teams, lid, marketType, sortDesc = false }: AtsStandingsArguments): RankedTeam[] {
  const isTotal = marketType === TOTAL
  // A team without a rank row, or for totals without overs and unders, is left out altogether. A
  // stored '0' is a non-empty text and so still lists the team.
  const listed = teams.flatMap((team) => {
    const rows = getLeagueRows(team, lid)
    const isListed = isTotal ? readOvers(rows) || readUnders(rows) : readRank(rows)
    return isListed ? { team, figures: getTeamFigures(marketType, rows), rank: Number(readRank(rows) || 0) } : []
  })
  // Outside totals a missing rank sorts as Infinity and so comes last. The sort is stable, so
  // teams with equal ranks keep the order in which they were given.
  const sorted = isTotal
    ? sortByTotals(listed, ({ figures }) => figures, OVER_UNDER_KEY, sortDesc)
    : sortBy(listed, ({ rank }) => rank || Infinity)
  // Needs the sorted order, since each team is compared with the one before it. The comparison
  // uses the ranks as they were, so 7, 7 becomes 7, 8, and 7, 7, 7 becomes 7, 8, 8.
  return isCollegeFootball(lid) ? separateEqualRanks(sorted) : sorted
}

function toNextEvent(event: EventRecord | undefined, partid: Maybe<number>, timezone: string): AtsNextEvent | null {
  if (!event) return null
  // The opponent is the first participant with another partid. If it is at home the text says
  // "at", otherwise "vs".
  const opponent = event.participants?.find((participant) => participant.partid !== partid)
  // Without any name this is empty, and the trim below removes the space left behind.
  const name = opponent?.source?.nam || opponent?.source?.sn || ''
  const day = formatStart(event.dt, timezone, MONTH_ABB_DAY)
  return {
    description: `${day} ${opponent?.ih ? 'at' : 'vs'} ${name}`.trim(),
    eid: event.eid,
    date: formatStart(event.dt, timezone, QUERY_DATE_FORMAT),
    status: event.es,
    slg: event.slg,
  }
}

function buildRows(args: AtsStandingsArguments): AtsStandingsRow[] {
  const { marketType, timezone, offset, hideTmIds = [], lastResults = [], upcomingEvents } = args
  const ranked = rankTeams(args)
  // Made from all ranked teams before any are hidden or cut off, so that a distance to a team
  // without a row can still be given.
  const rankByPartid = new Map(ranked.map(({ team, rank }) => [team.partid, rank]))
  const eventsByPartid = new Map(lastResults.map((result) => [result.partid, result.eventsByParticipant]))
  // Puts the earliest game first for the lookup of each team. sortBy returns a new list, so the
  // caller's stays as it was, and gives an empty one when there are no events.
  const nextEvents = sortBy(upcomingEvents, 'dt')
  const resultField = LAST_RESULT_FIELD_BY_MARKET_TYPE[marketType] ?? 'wlp'

  // Rank 1 against rank 4 gives -3, the other way round +3, and equal ranks 0. If either side has
  // no rank the text is empty.
  const getDiff = (event: EventRecord | undefined, { team, rank }: RankedTeam): string => {
    const opponent = event?.participants?.find(({ partid }) => partid !== team.partid)
    const opponentRank = rankByPartid.get(opponent?.partid)
    return rank && opponentRank ? withPlusSign(rank - opponentRank) : ''
  }

  // The order of steps matters: hidden teams must go before the cut so that the offset counts
  // visible rows, and positions are numbered last. An offset of 0 keeps all rows, and a team
  // without a tmid cannot be hidden.
  return ranked
    .filter(({ team }) => team.tmid == null || !hideTmIds.includes(team.tmid))
    .slice(0, offset || undefined)
    .map((entry, position) => {
      const { team, figures } = entry
      const { partid, tmid, nam, sn, slg, imageurl } = team
      const nextEvent = findEventByPartid(nextEvents, partid)
      // Marks without the wanted field are skipped below. The reversal puts the latest last and
      // works on the new list from flatMap, not on the marks.
      const marks = getLastResultMarks(eventsByPartid.get(partid), partid)
      return {
        team: {
          slg,
          tmid,
          imageurl,
          name: `${position + 1}. ${nam || sn || ''}`,
          diff: getDiff(nextEvent, entry),
          lastResultsStats: marks.flatMap((mark) => mark[resultField] ?? []).reverse(),
          nextEvent: toNextEvent(nextEvent, partid, timezone),
        },
        [getRecordColumn(marketType).key]: figures.record,
        [getPointsColumn(marketType).key]: figures.points,
        home: figures.home,
        away: figures.away,
      }
    })
}

/**
 * Only a table of totals can be sorted by its columns. Each column is copied, so the shared label
 * constants never receive the sortable flag.
 */
function getColumns(marketType: string): AtsStandingsColumn[] {
  const isTotal = marketType === TOTAL
  return [
    { label: isTotal ? 'TEAM' : 'TEAM RANK', key: 'team' },
    getRecordColumn(marketType),
    getPointsColumn(marketType),
    { label: 'AWAY', key: AWAY_KEY },
    { label: 'HOME', key: HOME_KEY },
  ].map((column) => ({ ...column, sortable: isTotal }))
}

/**
 * Both exported functions refuse an empty list of teams.
 */
const someRecords = list([record()], { min: 1 }).required()

/** A league's standings for the market type: against the spread, straight up or over/under. */
export const getAtsStandingsTable = validateArguments(
  recordArguments(
    {
      lid: number().required(),
      timezone: text().required(),
      marketType: text().required(),
      teams: someRecords,
      offset: number(),
      sortDesc: flag(),
      sortKey: text(),
      hideTmIds: list([number()]).default([]),
      lastResults: list([record()]),
      upcomingEvents: list([record()]),
    },
    { together: ['sortKey', 'sortDesc'] },
  ),
)((args: AtsStandingsArguments): AtsStandingsTable => ({
  columns: getColumns(args.marketType),
  rows: buildRows(args),
}))

export interface SortTeamsArguments {
  teams: AtsStandingsRow[]
  sortKey: string
  sortDesc: boolean
  marketType: string
}

/** Sorts the very list it is given, which holds the rows of a table of totals. */
export const sortTeamsByColumn = validateArguments(
  recordArguments({
    teams: someRecords,
    sortKey: text().required(),
    sortDesc: flag().required(),
    marketType: text().required(),
  }),
)(({ teams, sortKey, sortDesc, marketType }: SortTeamsArguments): AtsStandingsRow[] => {
  // The market type must be the one the rows were built with; under another, the record and points
  // may not be found.
  const recordKey = getRecordColumn(marketType).key as 'ats' | 'su' | 'overUnder'
  const pointsKey = getPointsColumn(marketType).key as 'diff' | 'units' | 'apOverUnder'
  // Gives a finished row the record and points names that sortByTotals also reads from a team's
  // figures, beside its home and away cells.
  const getFigures = (row: AtsStandingsRow) => ({ ...row, record: row[recordKey], points: row[pointsKey] })
  const sorted = sortByTotals(teams, getFigures, sortKey, sortDesc)
  // Writes the sorted rows back by position, so the caller's list changes and is also what is
  // returned. The numbers within the team names are not renewed: a row named "1. Team 3" keeps
  // that name wherever it lands.
  return Object.assign(teams, sorted)
})
