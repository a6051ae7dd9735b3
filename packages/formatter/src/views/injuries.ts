/*
 * Builds the rows, groups and filter choices of the injury lists from the service's records.
 * Records are sorted first, then turned into reports, then grouped by team id, so each group keeps
 * the sorted order. The season view adds sorted teams and the positions found in their groups.
 * Exported builders check their arguments before running, while the grouping code calls the plain
 * report builder directly and so skips the check for each record.
 */
import orderBy from 'lodash/orderBy'
import sortBy from 'lodash/sortBy'
import { groupByPath, indexByKey } from '../core/collections'
import { BRIEF_DISPLAY_DATE } from '../core/constants/dateFormats'
import { LEAGUES_WITH_HEADSHOTS } from '../core/constants/leagueIds'
import { formatDateInZone, getDateInZone, getThumbnailUrl } from '../core/dates'
import { INJURY_STATUS_PRIORITY } from '../core/injuryStatus'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments, text } from '../core/schema'
import type { Maybe } from '../wire'
import { formatInZone, type TimeInput } from '../zonedDates'
import { getInjuryStatusView, isHighestInjuryPriority } from './injuryStatus'

type DateValue = Maybe<number | string>

export interface InjuryRecord {
  pid?: Maybe<number>
  tmid?: Maybe<number>
  teamName?: Maybe<string>
  stt?: Maybe<string>
  prio?: Maybe<number>
  det?: Maybe<string>
  hl?: Maybe<string>
  retdt?: DateValue
  newsdate?: DateValue
  teamRosterPlayer?: Maybe<{
    player?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string>; hsurl?: Maybe<string> }>
    teamRoster?: Maybe<{
      pnum?: Maybe<number | string>
      ppid?: Maybe<number>
      ppnam?: Maybe<string>
      ppsn?: Maybe<string>
    }>
  }>
}

/**
 * Fields typed `string | null` are null when their source is empty; the `Maybe` fields pass on
 * whatever the record holds, including undefined.
 */
export interface InjuryReport extends Pick<InjuryRecord, 'pid' | 'tmid' | 'teamName'> {
  ppid: Maybe<number>
  playerName: Maybe<string>
  playerLastName: Maybe<string>
  playerNumber: Maybe<number | string>
  positionName: Maybe<string>
  positionShortName: Maybe<string>
  playerImage: string | null
  playerStatus: string
  statusColor: string
  isHighestPriority: boolean
  injuryDetail: Maybe<string>
  injuryNote: Maybe<string>
  returnDate: string | null
  shortReturnDate: string | null
  isoReturnDate: string | null
  /** The age of the news, such as "3 hours ago". */
  relativeTime: string | null
  isoRelativeTime: string | null
}

const LONG_DATE_FORMAT = 'MMMM D, YYYY'
const ISO_FORMAT = 'YYYY-MM-DD H:mm'
/**
 * A return date is a calendar day. Written in the viewer's zone, 2023-10-05T00:00:00Z would read
 * October 4 in US/Eastern.
 */
const UTC = 'UTC'

/** A text without an offset is the device's own time, wherever it is shown. */
const toInstant = (date: TimeInput): number => (typeof date === 'number' ? date : getDateInZone(date).valueOf())

/**
 * Any falsy date counts as absent, so a timestamp of 0 gives null just as an empty text does.
 */
const formatDate = (date: DateValue, pattern: string, zone: string): string | null =>
  date ? formatInZone(toInstant(date), pattern, zone) : null

/**
 * The service can send the word "undefined" as text, in any letter case. A detail that is really
 * missing passes through unchanged.
 */
const getDetail = (detail: Maybe<string>): Maybe<string> =>
  detail?.toLowerCase() === 'undefined' ? 'Not Specified' : detail

function buildInjuryReport(lid: number, timezone: string, injury: InjuryRecord): InjuryReport {
  const { pid, tmid, teamName, stt, det, hl, retdt, newsdate, teamRosterPlayer } = injury
  // The empty fallback objects let a record without roster data give undefined fields instead of
  // throwing.
  const { fn, lnam, hsurl } = teamRosterPlayer?.player ?? {}
  const { pnum, ppid, ppnam, ppsn } = teamRosterPlayer?.teamRoster ?? {}
  const status = getInjuryStatusView(stt)
  return {
    pid,
    tmid,
    teamName,
    ppid,
    playerName: fn,
    playerLastName: lnam,
    playerNumber: pnum,
    positionName: ppnam,
    positionShortName: ppsn,
    playerImage: LEAGUES_WITH_HEADSHOTS.includes(lid) && hsurl ? getThumbnailUrl(hsurl) : null,
    playerStatus: status.text,
    statusColor: status.color,
    isHighestPriority: isHighestInjuryPriority(injury),
    injuryDetail: getDetail(det),
    injuryNote: hl,
    returnDate: formatDate(retdt, LONG_DATE_FORMAT, UTC),
    shortReturnDate: formatDate(retdt, BRIEF_DISPLAY_DATE, UTC),
    isoReturnDate: formatDate(retdt, ISO_FORMAT, UTC),
    relativeTime: newsdate ? getDateInZone(newsdate).fromNow() : null,
    isoRelativeTime: formatDate(newsdate, ISO_FORMAT, timezone),
  }
}

/** One row of the injury lists, from the league's id, a time zone and the service's record. */
export const getInjuryReport = validateArguments(
  list([number().required(), text().required(), record({}, { notEmpty: true }).required()], { min: 3 }),
)(buildInjuryReport)

export interface InjuredTeam {
  tmid?: Maybe<number>
  nam?: Maybe<string>
}

interface LeagueInjuries {
  lid: number
  timezone: string
  injuries: readonly InjuryRecord[]
}

/**
 * Without `teamsByID`, or for a team it doesn't hold, the reports have an undefined `teamName`.
 */
export interface InjuriesArguments extends LeagueInjuries {
  teamsByID?: Readonly<Record<string, InjuredTeam>>
}

export type InjuriesByTeam = Record<string, InjuryReport[]>

/**
 * A status that the table doesn't list takes the `default` priority. Lower numbers sort first.
 */
const getStatusPriority = ({ stt }: InjuryRecord): number =>
  INJURY_STATUS_PRIORITY[stt ?? ''] ?? INJURY_STATUS_PRIORITY.default

/**
 * Undated news counts as time 0 and so falls behind all news dated after 1970 in the descending
 * order. Priority and last name break ties: two players with the same date and status come out as
 * Abel, then Zed. `orderBy` returns a new array, so the given one keeps its order.
 */
const sortInjuries = (injuries: readonly InjuryRecord[]): InjuryRecord[] =>
  orderBy(
    injuries,
    [({ newsdate }) => (newsdate ? toInstant(newsdate) : 0), getStatusPriority, 'teamRosterPlayer.player.lnam'],
    ['desc', 'asc', 'asc'],
  )

/**
 * Sorting has to come before the mapping, because a report no longer holds the raw `newsdate` and
 * `stt` that the order is based on. The team name from `teamsByID` replaces any name the record
 * brought along.
 */
function groupInjuries({ lid, timezone, injuries, teamsByID }: InjuriesArguments): InjuriesByTeam {
  const reports = sortInjuries(injuries).map((injury) =>
    buildInjuryReport(lid, timezone, { ...injury, teamName: teamsByID?.[injury.tmid ?? '']?.nam }),
  )
  return groupByPath(reports, ['tmid'])
}

/**
 * Shared by both league-wide builders, so that they accept the same basic arguments.
 */
const leagueFields = {
  lid: number().required(),
  timezone: text().required(),
  injuries: list([record()]).required(),
}

/** The reports by team id, the latest news first. */
export const getInjuriesInfo = validateArguments(recordArguments({ ...leagueFields, teamsByID: record() }))(
  groupInjuries,
)

export interface PositionOption {
  ppid: number
  name: string
  shortName: string
}

/**
 * `injuriesByTeam` can hold teams that `teamOptions` doesn't, since it is keyed by the team ids of
 * the injuries themselves.
 */
export interface SeasonInjuries<Team extends InjuredTeam = InjuredTeam> {
  teamOptions: { tmid: Maybe<number>; name: Maybe<string> }[]
  injuriesByTeam: InjuriesByTeam
  /** As they were given, by name. */
  teams: Team[]
  positionOptions: PositionOption[]
}

/**
 * Keyed by `ppid`, so two quarterbacks with id 7 give one option, and the later report's names
 * win. A position that lacks its id, name or short name is left out, because a filter choice needs
 * all three.
 */
function getPositionOptions(reports: readonly InjuryReport[]): PositionOption[] {
  const options = new Map<number, PositionOption>()
  for (const { ppid, positionName: name, positionShortName: shortName } of reports) {
    if (ppid && name && shortName) options.set(ppid, { ppid, name, shortName })
  }
  return sortBy([...options.values()], ['name', 'shortName', 'ppid'])
}

/** The injuries of a season with the choices of the filters above them. */
export const getSeasonInjuries = validateArguments(
  recordArguments({ ...leagueFields, teams: list([record()]).required() }),
)(<Team extends InjuredTeam>(given: LeagueInjuries & { teams: readonly Team[] }): SeasonInjuries<Team> => {
  const { teams: givenTeams, ...league } = given
  // `sortBy` copies, so the caller's array stays as it was. The id settles the order of teams with
  // the same name.
  const teams = sortBy(givenTeams, ['nam', 'tmid'])
  const injuriesByTeam = groupInjuries({ ...league, teamsByID: indexByKey(teams, 'tmid') })
  // Positions are gathered from the groups of the given teams alone. An injury of an unlisted team
  // stays in `injuriesByTeam` but adds no position choice.
  return {
    teamOptions: teams.map(({ tmid, nam }) => ({ tmid, name: nam })),
    injuriesByTeam,
    teams,
    positionOptions: getPositionOptions(teams.flatMap(({ tmid }) => injuriesByTeam[tmid ?? ''] ?? [])),
  }
})

export interface InjuryNewsItem {
  not?: Maybe<string>
  date?: DateValue
  anly?: Maybe<string>
  hl?: Maybe<string>
}

/**
 * An absent `date` stays as it came, null or undefined, whereas a missing headline becomes an
 * empty `title`.
 */
export interface InjuryDetail {
  note: Maybe<string>
  detail: Maybe<string>
  title: string
  date: DateValue
}

/** One item of a player's injury news. */
export const getInjuryDetail = validateArguments(
  list([text().required(), record({}, { notEmpty: true }).required()], { min: 1 }),
)((timezone: string, { not, date, anly, hl }: InjuryNewsItem): InjuryDetail => ({
  note: not,
  detail: anly,
  title: hl?.toUpperCase() ?? '',
  date: date ? formatDateInZone(date, timezone, BRIEF_DISPLAY_DATE) : date,
}))
