/*
 * Loads ranked teams and the next game of each, and passes live changes and resets on to the
 * slice. The three team loaders differ only in query, variables, row format and limit; `loadTeams`
 * does the shared work of asking, formatting, sorting, cutting and dispatching. The next games are
 * a second load, which takes its teams from the caller, so it can run only once a team list is
 * known. Both kinds run through `runLoad`, so a failure resolves to an empty list or an empty
 * object.
 */
import type { EventRecord, Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import { MAX_TEAMS_NCAAB } from '@/platform/featureFlags'
import type { CancelToken } from '@/platform/http'
import { dayKeyInZone, formatInZone } from '@/platform/zonedDates'
import { getEventFormat, isCollegeBasketball, isCollegeFootball } from '@/rules'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { formatMaxSequencesQuery, type MaxSequencesResponse } from '@/services/maxSequences'
import {
  footballRankingsQuery,
  getBasketballRankingsQuery,
  nextEventsByParticipant,
  rankingsQuery,
} from '@/services/queries/teams'
import { readEvents, readRows } from '@/services/readEvents'
import * as types from '../actionTypes/rankingsActionTypes'
import type { NextEvents, NextEventSummary } from '../slices/nextEvents'
import type { RankingTeamRow } from '../slices/rankingsScreenReducer'
import { MAX_TEAMS_COLLEGE } from '../standings/atsStatKeys'
import { askOdds } from '@/services/requests/askOdds'
import { runLoad } from './runLoad'

interface ServiceTeam {
  tmid: number
  partid?: Maybe<number>
  nam?: Maybe<string>
  imageurl?: Maybe<string>
  statisticsByGroups?: Maybe<StatisticRow[]>
}

const RANKING_STAT_NAMES = {
  DEFAULT: ['changevalue', 'edge'],
  ALL: ['edge', 'rank', 'modalline', 'changevalue', 'powerline'],
}

/** The first value of each named statistic. The service writes some missing values as the text "undefined". */
function getStatistics(rows: Maybe<readonly StatisticRow[]>, names: readonly string[]) {
  // A stored null still counts as present. With rows edge "undefined" and then edge "2", the
  // result is null, because the second row finds the key taken. A name without a row stays absent.
  const values: Record<string, Maybe<string>> = {}
  for (const { stat, val } of rows ?? [])
    if (stat && names.includes(stat) && !(stat in values)) values[stat] = val === 'undefined' ? null : val
  return values
}

/**
 * Missing, empty and non-numeric text all give 0, so a change or edge that is not known looks the
 * same as none.
 */
const toNumber = (value: Maybe<string>): number => Number(value) || 0

const toTeam = ({ tmid, partid, nam, imageurl, statisticsByGroups }: ServiceTeam): RankingTeamRow => {
  const { rank, changevalue } = getStatistics(statisticsByGroups, RANKING_STAT_NAMES.ALL)
  return { tmid, partid, name: nam, logo: imageurl, ranking: rank, change: toNumber(changevalue) }
}

/**
 * The rank is taken straight from the rows because the DEFAULT names do not include it. Its text
 * is therefore not cleaned as in `getStatistics`: "undefined" stays as it is, and `toPlace` then
 * puts that team last.
 */
const toFootballTeam = ({ tmid, partid, nam, imageurl, statisticsByGroups }: ServiceTeam): RankingTeamRow => {
  const { changevalue, edge } = getStatistics(statisticsByGroups, RANKING_STAT_NAMES.DEFAULT)
  return {
    tmid,
    partid: partid ?? [],
    name: nam,
    logo: imageurl,
    ranking: statisticsByGroups?.find(({ stat }) => stat === 'rank')?.val,
    change: toNumber(changevalue),
    edge: toNumber(edge),
  }
}

/**
 * A rank that is missing, zero or not a number becomes Infinity, which sorts the team behind all
 * ranked ones.
 */
const toPlace = ({ ranking }: RankingTeamRow): number => (ranking && Number(ranking)) || Infinity

interface TeamsRequest {
  functionName: string
  queryName: string
  template: string
  variables: object
  format?: (team: ServiceTeam) => RankingTeamRow
  /**
   * When undefined, the default in `loadTeams` makes it Infinity, and the slice then keeps the
   * whole list.
   */
  limit?: number
}

function loadTeams(
  dispatch: Dispatch,
  { functionName, queryName, template, variables, format = toTeam, limit = Infinity }: TeamsRequest,
  cancelToken: CancelToken,
): Promise<RankingTeamRow[]> {
  const load = {
    start: { type: types.GET_RANKING_TEAMS },
    failure: { type: types.GET_RANKING_TEAMS_FAILURE },
    report: [variables, functionName, queryName],
  } as const
  return runLoad<RankingTeamRow[]>(dispatch, load, cancelToken, [], async () => {
    const { teams } = await askOdds<{ teams: Maybe<ServiceTeam>[] }>(template, variables, cancelToken)
    // The comparator tests for equality first because Infinity minus Infinity is NaN, which would
    // leave two unranked teams without a proper order. Places 3, Infinity, 1 come out as 1, 3,
    // Infinity. The cut has to follow the sort, so that it drops the last places and not whichever
    // rows were served last.
    const payload = readRows(teams)
      .map((team) => format({ ...team, statisticsByGroups: readRows(team.statisticsByGroups) }))
      .sort((a, b) => (toPlace(a) === toPlace(b) ? 0 : toPlace(a) - toPlace(b)))
      .slice(0, limit)
    dispatch({ type: types.GET_RANKING_TEAMS_SUCCESS, payload })
    return payload
  })
}

interface RankingDay {
  seid: number
  /** Milliseconds. */
  date: number
  timezone: string
}

/** Rankings of a day go by that day's midnight in UTC. */
const toDateIdty = ({ date, timezone }: RankingDay): string => String(Date.parse(dayKeyInZone(date, timezone)))

/**
 * The time of day does not reach the service: two moments with the same day key send equal
 * variables.
 */
export const getRankingTeams = (day: RankingDay, cancelToken: CancelToken) => (dispatch: Dispatch) =>
  loadTeams(
    dispatch,
    {
      functionName: 'getRankingTeams',
      queryName: 'rankingsQuery',
      template: rankingsQuery,
      variables: { seid: day.seid, dateIdty: toDateIdty(day) },
    },
    cancelToken,
  )

/**
 * `lid` is split off because it only chooses the query and the limit; it is not among the
 * variables. Leagues other than college basketball keep all their teams.
 */
export const getBasketballRankingTeams =
  ({ lid, ...day }: RankingDay & { lid: number }, cancelToken: CancelToken) =>
  (dispatch: Dispatch) =>
    loadTeams(
      dispatch,
      {
        functionName: 'getBasketballRankingTeams',
        queryName: 'getBasketballRankingsQuery',
        template: getBasketballRankingsQuery(isCollegeBasketball(lid)),
        variables: { seid: day.seid, dateIdty: toDateIdty(day) },
        limit: isCollegeBasketball(lid) ? MAX_TEAMS_NCAAB : undefined,
      },
      cancelToken,
    )

interface RankingWeek {
  lid: number
  seid: number
  /** One text: the ranking identity of the week. */
  idty: readonly string[]
}

/**
 * The whole week object serves as the query variables, so a field added to `RankingWeek` is sent
 * as well. The format of its own adds `edge` to the rows.
 */
export const getFootballRankingsTeams = (week: RankingWeek, cancelToken: CancelToken) => (dispatch: Dispatch) =>
  loadTeams(
    dispatch,
    {
      functionName: 'getFootballRankingsTeams',
      queryName: 'footballRankingsQuery',
      template: footballRankingsQuery,
      variables: week,
      format: toFootballTeam,
      limit: isCollegeFootball(week.lid) ? MAX_TEAMS_COLLEGE : undefined,
    },
    cancelToken,
  )

/**
 * Gives one entry for each side of the game. Participants 10 and 20 yield key "10" with
 * `contraryPartid` 20 and key "20" with `contraryPartid` 10. The event must have two participants,
 * which the caller's filter on length ensures.
 */
function summarize(event: EventRecord, timezone: string): Record<string, NextEventSummary> {
  const { dt, eid, lid, spid, seid } = event
  const [first, second] = event.participants!
  const toSummary = (own: typeof first, opponent: typeof first): NextEventSummary => {
    // The event's rows cover both teams, so they are narrowed to one side before the first value
    // of each name is taken. A side without rows gets no `avgLine` and an edge of 0.
    const rows = event.statisticsByGroups?.filter(({ partid }) => partid === own.partid)
    const { modalline, edge } = getStatistics(rows, RANKING_STAT_NAMES.ALL)
    return {
      dt,
      eid,
      lid,
      spid,
      seid,
      avgLine: modalline,
      contraryPartid: opponent.partid,
      edge: toNumber(edge),
      description: `${formatInZone(dt ?? NaN, 'MMM DD', timezone)} vs ${opponent.source?.nam ?? ''}`,
    }
  }
  return { [String(first.partid)]: toSummary(first, second), [String(second.partid)]: toSummary(second, first) }
}

interface NextEventsArguments extends RankingDay {
  /** Layout of the tab's market type. */
  format?: Maybe<string>
  teams: readonly Pick<RankingTeamRow, 'tmid' | 'partid'>[]
}

/** The next game of each ranked team. */
export const getNextEventByPARTID =
  ({ seid, format, teams, timezone, date }: NextEventsArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<Partial<NextEvents>> => {
    // `tmid` goes first, and `partid` steps in only when it is missing or zero. `startDate` is the
    // raw moment in milliseconds, not the day text that the rankings use.
    const variables = { seid, partids: teams.map(({ tmid, partid }) => Number(tmid || partid)), startDate: date }
    const load = {
      start: { type: types.GET_RANKING_EVENTS },
      failure: { type: types.GET_RANKING_EVENTS_FAILURE },
      report: [variables, 'getNextEventByPARTID', 'nextEventsByParticipant'],
    } as const
    return runLoad<Partial<NextEvents>>(dispatch, load, cancelToken, {}, async () => {
      type Answer = { nextEventsByParticipant: Maybe<EventRecord>[]; maxSequences: MaxSequencesResponse }
      const answer = await askOdds<Answer>(nextEventsByParticipant, variables, cancelToken, { shows: ['maxSequences'] })
      // `summarize` reads both participants without a check, so events with any other number must
      // go here.
      const events = readEvents(answer.nextEventsByParticipant).filter(({ participants }) => participants?.length === 2)
      // Keyed by `partid`. If team 10 plays 20 and later 30, its entry stays the game against 20,
      // while 30 still gets the later game as its own. Both events remain in `events` and so reach
      // `getEventFormat`.
      const nextEventsByPartid: Record<string, NextEventSummary> = {}
      // The service lists the earliest game first, and that one counts.
      for (const event of events)
        for (const [partid, summary] of Object.entries(summarize(event, timezone)))
          nextEventsByPartid[partid] ??= summary

      const payload: NextEvents = {
        nextEvents: getEventFormat({ events, isTotals: false, marketFormat: format, isMergedMarket: false }),
        nextMaxSequences: formatMaxSequencesQuery(answer.maxSequences),
        nextEventsByPartid,
      }
      dispatch({ type: types.GET_RANKING_EVENTS_SUCCESS, payload })
      return payload
    })
  }

export const updateRankings = (batch: LiveUpdateBatch) => (dispatch: Dispatch) =>
  dispatch({ type: types.UPDATE_RANKINGS, payload: batch })

/**
 * This is the thunk itself, so it is dispatched without being called first, unlike
 * `updateRankings`.
 */
export const cleanRankings = (dispatch: Dispatch) => dispatch({ type: types.CLEAN_RANKINGS })
