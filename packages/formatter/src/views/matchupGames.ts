/*
 * Prepares the game tables of a matchup: recent results per team, past meetings of the two teams,
 * and upcoming games. Each exported function checks its arguments against a schema, fills in the
 * time zone, and hands the events to the shared row builders. What is added here is the
 * arrangement of those rows, such as dropping incomplete meetings, marking home winners and keying
 * upcoming games by participant.
 */
import { FALLBACK_TIMEZONE } from '../core/constants/dateFormats'
import {
  getHeadToHeadRows,
  getTeamGameLogRows,
  getUpcomingEventRows,
  type HeadToHeadRow,
  type TeamGameLogRow,
  type UpcomingEventRow,
} from '../core/gameLogs'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments, text } from '../core/schema'
import type { EventRecord, Maybe } from '../wire'

type Events = readonly EventRecord[]

/**
 * Shared by the schemas below, so the tables of one page fall back to the same zone and agree on
 * the calendar day of a late game.
 */
const timezone = text().default(FALLBACK_TIMEZONE)

export interface RecentResultsArguments {
  homePartid: number
  awayPartid: number
  timezone?: string
  /**
   * Either list may be absent; the result is still a pair, so callers can destructure it by
   * position.
   */
  recentResults: { homeEvents?: Events; awayEvents?: Events }
}

/** The home team's rows, then the away team's. */
export const getRecentResults = validateArguments(
  recordArguments({
    homePartid: number().required(),
    awayPartid: number().required(),
    timezone,
    recentResults: record({ homeEvents: list(), awayEvents: list() }).required(),
  }),
)(
  ({
    homePartid,
    awayPartid,
    timezone: zone,
    recentResults: { homeEvents, awayEvents },
  }: RecentResultsArguments): [TeamGameLogRow[], TeamGameLogRow[]] => [
    getTeamGameLogRows(homeEvents, homePartid, zone),
    getTeamGameLogRows(awayEvents, awayPartid, zone),
  ],
)

export const getRecentResultsSingleTeam = validateArguments(
  recordArguments({ partid: number().required(), timezone, recentResults: list() }),
)(
  ({
    partid,
    timezone: zone,
    recentResults,
  }: {
    partid: number
    timezone?: string
    recentResults?: Events
  }): TeamGameLogRow[] => getTeamGameLogRows(recentResults, partid, zone),
)

/**
 * The winner becomes partial but is no longer optional: isHome can be read without a null check,
 * even when the row named no winner.
 */
type WithWinner<Mark extends { winner?: object }> = Omit<Mark, 'winner'> & {
  winner: Partial<NonNullable<Mark['winner']>> & { isHome: boolean }
}

export interface HeadToHeadTableRow {
  matchup: Pick<HeadToHeadRow, 'date' | 'matchupName' | 'matchupShortName' | 'eid'>
  score: WithWinner<HeadToHeadRow['score']>
  ats: WithWinner<HeadToHeadRow['ats']>
  overUnder: HeadToHeadRow['overUnder']
}

const MISSING = '-'

/**
 * One missing value is enough to exclude the meeting. A game with a score and a spread but "-" for
 * its total is dropped.
 */
const isSettled = ({ ats, score, overUnder }: HeadToHeadRow): boolean =>
  [ats, score, overUnder].every(({ value }) => value !== MISSING)

/** The past meetings of two teams that had a result, a spread and a total. */
export const getHeadToHeadDataTable = validateArguments(
  recordArguments({ homePartid: number().required(), timezone, events: list().required() }),
)(({
  homePartid,
  timezone: zone,
  events,
}: {
  homePartid: number
  timezone?: string
  events: Events
}): HeadToHeadTableRow[] => {
  // Spreading an undefined winner adds nothing, which leaves just isHome as false. A draw carries
  // partid 0, so it isn't credited to the home team either.
  const withSide = <Mark extends HeadToHeadRow['ats']>(mark: Mark) => ({
    ...mark,
    winner: { ...mark.winner, isHome: mark.winner?.partid === homePartid },
  })
  // Filtering comes before the mapping because the check needs the complete row, with the values
  // as the row builder wrote them.
  return getHeadToHeadRows({ events, timezone: zone })
    .filter(isSettled)
    .map(({ date, matchupName, matchupShortName, eid, score, ats, overUnder }) => ({
      matchup: { date, matchupName, matchupShortName, eid },
      score: withSide(score),
      ats: withSide(ats),
      overUnder,
    }))
})

export interface UpcomingEventsArguments {
  spid: number
  timezone?: string
  /** Under "upcomingEvents" and the participant's id, as the query names them. */
  upcomingEvents: Readonly<Record<string, Maybe<Events>>>
}

const KEY_PREFIX = 'upcomingEvents'

/** The next games by participant id; a game that a row can't show is null. */
export const getUpcomingEvents = validateArguments(
  recordArguments({
    spid: number().required(),
    timezone,
    upcomingEvents: record({}, { notEmpty: true }).required(),
  }),
)(({ spid, timezone: zone, upcomingEvents }: UpcomingEventsArguments): Record<number, (UpcomingEventRow | null)[]> =>
  Object.fromEntries(
    Object.entries(upcomingEvents).map(([key, events]) => {
      // "upcomingEvents12" becomes 12. That number is both the key in the result and the side from
      // which the rows are told.
      const partid = Number(key.replace(KEY_PREFIX, ''))
      return [partid, getUpcomingEventRows(events, partid, spid, zone)]
    }),
  ),
)
