/*
 * Loads the events behind the matchup sections: past meetings, each side's recent games and the
 * games to come. Each loader builds its query arguments from the same `MatchupArgs`, asks once
 * through `askOdds` with the caller's cancel token, passes the events through `readEvents` and
 * formats them as rows in the given timezone. Errors are not caught here, so they reach the
 * caller.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { CFL, FIGHTING, FOOTBALL, TENNIS, UFL, WNBA } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { headToHeadEvents, toRecentResultsEvents, upcomingEvents } from '@/services/queries'
import { readEvents } from '@/services/readEvents'
import {
  getHeadToHeadArgs,
  getRecentResultsArgs,
  getUpcomingScheduleArgs,
  type MatchupArgs,
} from './matchupRequestArgs'
import { getResultsFormat, NOTHING, type MatchupResultRow } from './resultRows'
import { getUpcomingScheduleFormat, type UpcomingScheduleRow } from './scheduleRows'

type Events = Maybe<Maybe<EventRecord>[]>

/** Where all meetings count, whatever part of the season they belong to. */
const SPORTS_WITHOUT_PHASES: readonly unknown[] = [TENNIS, FOOTBALL, FIGHTING]
/**
 * `includes` compares strictly, so an id matches only when it has the same type as the constant.
 */
const LEAGUES_WITHOUT_PHASES: readonly unknown[] = [CFL, UFL, WNBA]

/**
 * A single missing label, be it the score, the spread or the total, is enough to leave the meeting
 * out.
 */
const isSettled = ({ score, ats, overUnder }: MatchupResultRow) =>
  [score, ats, overUnder].every(({ label }) => label !== NOTHING)

/** The last meetings of both sides, those that lack a result left out. */
export async function getHeadToHead(args: MatchupArgs, timezone: string, cancelToken: CancelToken) {
  const hasPhases = !SPORTS_WITHOUT_PHASES.includes(args.spid) && !LEAGUES_WITHOUT_PHASES.includes(args.lid)
  const answer = await askOdds<{ headToHeadEvents: Events }>(
    headToHeadEvents(hasPhases),
    getHeadToHeadArgs(args),
    cancelToken,
  )
  // The filter runs on the rows already received, so fewer meetings can come back than the service
  // sent.
  return getResultsFormat({ events: readEvents(answer.headToHeadEvents), timezone }).filter(isSettled)
}

export type RecentResultsState = {
  /** By participant, newest first. */
  data: Readonly<Record<string, readonly MatchupResultRow[]>>
  /**
   * True when the service had at least one game beyond the page.
   */
  haveMoreResults: Readonly<Record<string, boolean>>
}

export const NO_RESULTS: RecentResultsState = { data: {}, haveMoreResults: {} }

/** Of the top and of the bottom side. */
export type LimitDates = readonly [top: Maybe<number>, bottom: Maybe<number>]

type Side = Maybe<{ eventsByParticipant?: Events }[]>

/** Both sides' last games before the given times. One more is asked for, to know of the next page. */
export async function getRecentResults(
  args: MatchupArgs,
  { limitDates: [topDate, bottomDate], size }: { limitDates: LimitDates; size: number },
  timezone: string,
  cancelToken: CancelToken,
): Promise<RecentResultsState> {
  // One request serves both sides, each with its own limit date; a missing date is sent as 0.
  const { homeParticipant, awayParticipant } = await askOdds<{ homeParticipant: Side; awayParticipant: Side }>(
    toRecentResultsEvents(topDate ?? 0, bottomDate ?? 0),
    { ...getRecentResultsArgs(args), limit: size + 1 },
    cancelToken,
  )
  // Only the first entry of a side is read, and a side without one gives an empty page.
  const toPage = (partid: Maybe<number>, side: Side) => {
    const events = readEvents(side?.[0]?.eventsByParticipant)
    return { id: String(partid), rows: getResultsFormat({ partid, events, timezone }) }
  }
  // `homeParticipant` is paired with the top side and `awayParticipant` with the bottom one,
  // matching the order of the two dates in the query.
  const pages = [toPage(args.topPartId, homeParticipant), toPage(args.bottomPartId, awayParticipant)]
  // With a `size` of 5 six games are asked for. Six rows give five to show and a next page; five
  // rows give all five and no next page.
  return {
    data: Object.fromEntries(pages.map(({ id, rows }) => [id, rows.slice(0, size)])),
    haveMoreResults: Object.fromEntries(pages.map(({ id, rows }) => [id, rows.length > size])),
  }
}

export type UpcomingScheduleData = { topEvents?: UpcomingScheduleRow[]; bottomEvents?: UpcomingScheduleRow[] }

export async function getUpcomingSchedule(
  args: MatchupArgs,
  timezone: string,
  cancelToken: CancelToken,
): Promise<UpcomingScheduleData> {
  type Answer = { topEvents: Events; bottomEvents: Events }
  const { topEvents, bottomEvents } = await askOdds<Answer>(upcomingEvents, getUpcomingScheduleArgs(args), cancelToken)
  // The two lists differ only in the participant for whom the rows are formatted.
  const toRows = (events: Events, partid: Maybe<number>) =>
    getUpcomingScheduleFormat({ events: readEvents(events), partid, timezone })
  return { topEvents: toRows(topEvents, args.topPartId), bottomEvents: toRows(bottomEvents, args.bottomPartId) }
}
