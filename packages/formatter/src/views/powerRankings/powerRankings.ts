/*
 * Builds the power rankings table, columns and rows, and re-sorts finished rows on request.
 * Building filters the teams, joins each to an event and merges the statistics of both into one
 * list per team. The merged entries are ranked as a whole before the list is cut to length, and
 * the cells of a row are then read from its merged list. A finished row keeps that list with its
 * position added as one more statistic. Re-sorting by rank depends on that added statistic, so it
 * needs rows made here, not raw teams.
 */
import sortBy from 'lodash/sortBy'
import { LEAGUES_BY_SPREAD } from '../../core/constants/leagueIds'
import {
  CHANGE_VALUE_STAT,
  DASH,
  DATES,
  DOWN,
  LID_WITHOUT_PK_VALUE,
  PK,
  POWER_LINE_STAT_GROUP,
  POWER_RANKINGS_STATS_KEY,
  RANK_STAT,
  TEMPORAL_RANK_STAT,
  UP,
} from '../../core/constants/powerRankings'
import { formatStart } from '../../core/dates'
import { findEventByPartid } from '../../core/eventStatus'
import { withPlusSign } from '../../core/numbers'
import { validateArguments } from '../../core/validation'
import { flag, list, number, record, recordArguments, text } from '../../core/schema'
import type { EventRecord, Maybe, ParticipantSource, StatisticRow } from '../../wire'
import { readStatNumber, sortByStatistic } from './statistics'

interface TeamNames {
  nam?: Maybe<string>
  abbr?: Maybe<string>
  nn?: Maybe<string>
}

export interface PowerRankedTeam extends TeamNames {
  partid: number
  tmid?: Maybe<number>
  /** Teams without a division are left out. */
  divid?: Maybe<number>
  slg?: Maybe<string>
  imageurl: string
  statisticsByGroups: readonly StatisticRow[]
}

export interface RankChange {
  icon: typeof UP | typeof DOWN | ''
  value: number | typeof DASH
}

export interface PowerRankingsNextEvent extends Partial<Pick<EventRecord, 'eid' | 'slg'>> {
  description: string
  date?: string
  status?: EventRecord['es']
}

export interface PowerRankingsTeamCell extends Pick<PowerRankedTeam, 'slg' | 'tmid' | 'imageurl'> {
  name: string
  /** How many places the team stands from its next opponent. */
  diff: string
  nextEvent: PowerRankingsNextEvent
}

/**
 * Either a real figure or a mark to show in its place. Code that calculates with it must test for
 * a number first, as the percentage edge does.
 */
type LineValue = number | typeof PK | typeof DASH

export interface PowerRankingsRow {
  nam: Maybe<string>
  team: PowerRankingsTeamCell
  changevalue: RankChange
  modalline: LineValue
  powerline: LineValue
  edge: string
  /**
   * The merged statistics of team and event, plus the position, so that a row can be sorted again
   * without the teams it came from.
   */
  statisticsByGroups: StatisticRow[]
}

export interface PowerRankingsColumn {
  label: string
  key: string
  sortable?: true
}

export interface PowerRankingsTable {
  columns: PowerRankingsColumn[]
  rows: PowerRankingsRow[]
}

export interface PowerRankingsArguments {
  leagueId: number
  timezone: string
  isMobile?: boolean
  powerRankings: readonly PowerRankedTeam[]
  nextEvents: readonly EventRecord[]
  configuration?: {
    /** Team ids to leave out. */
    bannedTeams?: readonly number[]
    /** How many rows to keep; all without it. */
    maxLength?: number
    /** Shows the edge as a difference of implied probabilities. */
    usePercentageEdge?: boolean
  }
}

interface RankedEntry extends Omit<PowerRankedTeam, 'statisticsByGroups'> {
  /**
   * Holds the team's own rows followed by those the event has for it, cut down to group, value and
   * statistic.
   */
  statisticsByGroups: StatisticRow[]
  event: EventRecord | undefined
  opponent: (ParticipantSource & { partid?: Maybe<number> }) | undefined
}

/**
 * The comparison with this is strict, so it has to stay a string: a row whose idty were the number
 * 0 would not match.
 */
const GAME_IDENTITY = '0'

const AVG_LINE_STAT = { grp: POWER_LINE_STAT_GROUP, stat: POWER_RANKINGS_STATS_KEY.AVG_LINE }
const POWER_LINE_STAT = { grp: POWER_LINE_STAT_GROUP, stat: POWER_RANKINGS_STATS_KEY.POWER_LINE }
const EDGE_STAT = { grp: POWER_LINE_STAT_GROUP, stat: POWER_RANKINGS_STATS_KEY.EDGE }

function getEventRows(event: EventRecord | undefined, { partid, tmid }: PowerRankedTeam): StatisticRow[] {
  // An event's row may name the team by either id. The null check matters for a team without a
  // tmid: without it, a row that lacks a partid would equal the missing tmid and be taken as the
  // team's.
  const isOfTeam = (row: StatisticRow) => row.partid === partid || (row.partid != null && row.partid === tmid)
  return (event?.statisticsByGroups ?? []).filter((row) => isOfTeam(row) && row.idty === GAME_IDENTITY)
}

function collectRankedTeams({ powerRankings, nextEvents, configuration }: PowerRankingsArguments): RankedEntry[] {
  const bannedTeams = new Set<Maybe<number>>(configuration?.bannedTeams)
  // The lookup by partid runs over events ordered by dt, so its result doesn't depend on the order
  // in which the caller passed them.
  const events = sortBy(nextEvents, 'dt')
  const entries = new Map<number, RankedEntry>()
  for (const team of powerRankings) {
    const { partid, tmid, divid, statisticsByGroups } = team
    // Bans go by tmid, while duplicates go by partid. Of two entries with the same partid the
    // first is kept and the later one is ignored.
    if (bannedTeams.has(tmid) || !divid || entries.has(partid)) continue
    const event = findEventByPartid(events, partid)
    const opponent = event?.participants?.find((participant) => participant.partid !== partid)
    const rows = [...statisticsByGroups, ...getEventRows(event, team)]
    entries.set(partid, {
      ...team,
      statisticsByGroups: rows.map(({ grp, val, stat }) => ({ grp, val, stat })),
      event,
      opponent: opponent && { ...opponent.source, partid: opponent.partid },
    })
  }
  // The ranking that follows is a stable sort, so this fixes the order of teams that tie on both
  // statistic and name: the lower partid goes first.
  return sortBy([...entries.values()], 'partid')
}

function getChange(rows: readonly StatisticRow[]): RankChange {
  // Zero and missing both count as no change and give an empty icon with a dash. The direction
  // lives only in the icon, so a change of -3 becomes DOWN with the value 3.
  const change = readStatNumber(CHANGE_VALUE_STAT, rows)
  return change ? { icon: change > 0 ? UP : DOWN, value: Math.abs(change) } : { icon: '', value: DASH }
}

function getAverageLine(rows: readonly StatisticRow[], lid: number): LineValue {
  const line = readStatNumber(AVG_LINE_STAT, rows)
  // A line of zero is a real value only in the leagues listed by spread, where it reads PK.
  // Elsewhere it is shown like a missing line, as a dash.
  if (line === 0) return LEAGUES_BY_SPREAD.includes(lid) ? PK : DASH
  return line ?? DASH
}

const getPowerLine = (rows: readonly StatisticRow[], lid: number): LineValue =>
  readStatNumber(POWER_LINE_STAT, rows) || (LID_WITHOUT_PK_VALUE.includes(lid) ? DASH : PK)

/** In percent, from an American price. */
const getImpliedProbability = (line: number): number =>
  line < 0 ? (100 * line) / (line - 100) : (100 * 100) / (line + 100)

/** A line that is no number has no probability to compare. */
function getPercentageEdge(averageLine: LineValue, powerLine: LineValue): string {
  // With a power line of -150 and an average line of -110, the probabilities are 100 * -150 / -250
  // = 60 and 100 * -110 / -210 = 52.38, so the edge reads "7.6%". A negative edge keeps its minus
  // sign, and a positive one gets no plus sign.
  if (typeof averageLine !== 'number' || typeof powerLine !== 'number') return DASH
  const edge = getImpliedProbability(powerLine) - getImpliedProbability(averageLine)
  return edge === 0 ? DASH : `${edge.toFixed(1)}%`
}

function getPointsEdge(rows: readonly StatisticRow[]): string {
  // This edge is taken ready-made from the statistics, unlike the percentage edge, which is
  // calculated from the two lines. Zero and missing both give a dash.
  const edge = readStatNumber(EDGE_STAT, rows)
  return edge ? withPlusSign(edge) : DASH
}

const getTeamDisplayName = ({ nam, abbr, nn }: TeamNames): string => nam || `${abbr ?? ''} ${nn ?? ''}`

function toNextEvent(event: Maybe<EventRecord>, opponent: Maybe<TeamNames>, timezone: string): PowerRankingsNextEvent {
  // Without an event only the description is filled, so readers of the other fields must expect
  // them to be absent.
  if (!event) return { description: 'N/A' }
  const { eid, dt, es, slg } = event
  return {
    eid,
    date: formatStart(dt, timezone, DATES.YYYYMMDD),
    description: `${formatStart(dt, timezone, DATES.MMMDD)} vs ${getTeamDisplayName(opponent ?? {})}`.trim(),
    status: es,
    slg,
  }
}

function buildRows(args: PowerRankingsArguments): PowerRankingsRow[] {
  const { leagueId, timezone, configuration } = args
  const entries = sortByStatistic(collectRankedTeams(args), RANK_STAT)
  // Indexes are taken from the full ranking, before the rows are cut to length. An opponent that
  // falls outside the kept rows therefore still counts for the difference in places.
  const indexByPartid = new Map<Maybe<number>, number>(entries.map(({ partid }, index) => [partid, index]))

  // A maxLength of 0 becomes undefined here and keeps all rows; passed on as 0, it would give an
  // empty table.
  return entries.slice(0, configuration?.maxLength || undefined).map((entry, index) => {
    const { nam, slg, tmid, imageurl, event, opponent, statisticsByGroups: rows } = entry
    const position = index + 1
    // Stays undefined when there is no opponent or when the opponent was left out of the ranking.
    // The difference is then empty, and the opponent's name comes from the event instead of the
    // ranked entry. For a team at index 4 whose opponent is at index 1, the difference is 4 - 1 =
    // 3: a positive figure means that the opponent ranks higher.
    const opponentIndex = indexByPartid.get(opponent?.partid)
    const modalline = getAverageLine(rows, leagueId)
    const powerline = getPowerLine(rows, leagueId)
    return {
      nam,
      team: {
        slg,
        tmid,
        imageurl,
        name: `${position}. ${getTeamDisplayName(entry)}`,
        diff: opponentIndex === undefined ? '' : withPlusSign(index - opponentIndex),
        nextEvent: toNextEvent(event, entries[opponentIndex ?? -1] ?? opponent, timezone),
      },
      changevalue: getChange(rows),
      modalline,
      powerline,
      edge: configuration?.usePercentageEdge ? getPercentageEdge(modalline, powerline) : getPointsEdge(rows),
      statisticsByGroups: [...rows, { ...TEMPORAL_RANK_STAT, val: String(position) }],
    }
  })
}

/**
 * The two sortable columns carry the keys that sortPowerRankings tells apart. A further sortable
 * column needs its own selector there, or it would be sorted by power line.
 */
const getColumns = (isMobile: boolean): PowerRankingsColumn[] => [
  { label: isMobile ? 'Team Ranking' : 'TEAM RANKING', key: POWER_RANKINGS_STATS_KEY.RANK, sortable: true },
  { label: isMobile ? 'Change' : 'CHANGE', key: POWER_RANKINGS_STATS_KEY.CHANGE_VALUE },
  { label: 'AVG. LINE', key: POWER_RANKINGS_STATS_KEY.AVG_LINE },
  { label: 'POWER LINE', key: POWER_RANKINGS_STATS_KEY.POWER_LINE, sortable: true },
  { label: isMobile ? 'Edge' : 'BETTING EDGE', key: POWER_RANKINGS_STATS_KEY.EDGE },
]

const statisticRows = list([record({ stat: text().required(), grp: text().required() })])
const optionalName = text().emptyAsAbsent()

/** A league's teams by weekly power ranking, each with the prospects of its next game. */
export const getPowerRankingsTable = validateArguments(
  recordArguments({
    leagueId: number().required(),
    timezone: text().required(),
    isMobile: flag().default(false),
    powerRankings: list([
      record({
        partid: number().required(),
        imageurl: text().required(),
        nam: optionalName,
        abbr: optionalName,
        nn: optionalName,
        statisticsByGroups: statisticRows.required(),
      }),
    ]).required(),
    nextEvents: list([
      record({
        eid: number().required(),
        dt: number().required(),
        participants: list([record({ partid: number().required(), source: record({ tmid: number().required() }) })]),
        statisticsByGroups: statisticRows.allow(null).default([]),
      }),
    ]).required(),
    configuration: record({ bannedTeams: list([number()]).default([]), maxLength: number() }),
  }),
)((args: PowerRankingsArguments): PowerRankingsTable => ({
  columns: getColumns(args.isMobile ?? false),
  rows: buildRows(args),
}))

export interface SortPowerRankingsArguments {
  /** "rank", else the power line counts. */
  key: string
  powerRankings: PowerRankingsRow[]
  desc?: boolean
}

/** Sorts the very list it is given. */
export const sortPowerRankings = validateArguments(
  recordArguments({
    key: text().required(),
    desc: flag().default(false),
    powerRankings: list([record({ statisticsByGroups: statisticRows.required() })]).required(),
  }),
)(({ key, powerRankings, desc }: SortPowerRankingsArguments): PowerRankingsRow[] => {
  // The rank is read from the position that buildRows added to the row, not from the statistic by
  // which the teams were first ranked.
  const selector = key === POWER_RANKINGS_STATS_KEY.RANK ? TEMPORAL_RANK_STAT : POWER_LINE_STAT
  // The sort returns a new array of the same length, and assigning it over the received one
  // replaces every index in place. Callers that hold the array see the new order.
  return Object.assign(powerRankings, sortByStatistic(powerRankings, selector, desc))
})
