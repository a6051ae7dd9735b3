/*
 * Loads what a standings table shows in three separate loads: the ranked rows, the next game of
 * each team and its latest results. `getATSTeams` asks, filters, sorts, cuts and only then
 * formats, since the formatting depends on the final order. The other two take team ids from the
 * caller and return maps keyed by `partid`, to be matched with the rows. The market type runs
 * through the rows and results: totals have statistics, a sort order and a query of their own.
 * Each load goes through `runLoad`, so a failure resolves to an empty value.
 */
import type { EventRecord, Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { formatInZone } from '@/platform/zonedDates'
import {
  findStatisticList,
  getEventFormat,
  HIDDEN_TEAMS,
  isCollegeFootball,
  LEAGUES_WITH_CONFERENCE_DIVISION,
  MONTH_ABB_DAY,
  normalizeOverWlp,
} from '@/rules'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { formatMaxSequencesQuery, type MaxSequencesResponse } from '@/services/maxSequences'
import { teamNextEventQuery } from '@/services/queries/events'
import { atsStandingsQuery, lastResultsOverUnderQuery, lastResultsQuery } from '@/services/queries/teams'
import { readEvents, readRows } from '@/services/readEvents'
import * as types from '../actionTypes/standingsActionTypes'
import { getDefaultDivision } from '../collegeDivisions'
import {
  ATS_EVENT_STATS,
  ATS_PARTICIPANT_STATS,
  OVER_UNDER_MAPPED_VALUES,
  WLP_MAPPED_VALUES,
} from '../results/wlpConstants'
import type { NextEvents, NextEventSummary } from '../slices/nextEvents'
import type { StandingTeamRow } from '../slices/standingsScreenReducer'
import { MAX_TEAMS_COLLEGE } from '../standings/atsStatKeys'
import {
  getATSStats,
  getATSTotalStats,
  getRank,
  sortTeamsByRank,
  sortTeamsByTotal,
  sumRegAndPstTotalStats,
  type TeamWithSeason,
} from '../standings/standingsUtils'
import { askOdds } from '@/services/requests/askOdds'
import { runLoad } from './runLoad'

interface StandingsArguments {
  lid: number
  marketType: { mtid: number; name: string }
  /** The current season. */
  seid: number
}

type Rows = Maybe<readonly StatisticRow[]>

/**
 * Goes by the market's name, not its `mtid`, so the exact text "Total" decides on the query, the
 * sort order and the columns.
 */
const isTotals = ({ name }: StandingsArguments['marketType']): boolean => name === 'Total'
const isCollege = (lid: number): boolean => LEAGUES_WITH_CONFERENCE_DIVISION.includes(lid)
/**
 * Missing or unreadable text counts as 0, which keeps NaN out of the sums and records.
 */
const toNumber = (value: Maybe<string>): number => Number(value) || 0

/** A sum that comes out a hair below nothing is still nothing. */
const _fixedDecimal = (value: Maybe<string>): string =>
  toNumber(value)
    .toFixed(2)
    .replace(/^-0\.00$/, '0.00')

/**
 * Pushes appear only when there are some: 5, 3, 0 gives "5-3" and 5, 3, 1 gives "5-3-1".
 */
const toRecordText = (first: number, second: number, pushes: number): string =>
  `${first}-${second}${pushes > 0 ? `-${pushes}` : ''}`

/**
 * The values are text, so each is made a number before adding: "8" and "2" would otherwise join to
 * "82". With wins 8 and 2, losses 5 and 1 and no pushes, the record reads "10-6".
 */
function _formatWinLosePush(rows: Rows): string {
  const { winReg, winPst, loseReg, losePst, pushReg, pushPst } = getATSStats(rows, 'ats')
  return toRecordText(
    toNumber(winReg) + toNumber(winPst),
    toNumber(loseReg) + toNumber(losePst),
    toNumber(pushReg) + toNumber(pushPst),
  )
}

function _formatTotalCount(rows: Rows): string {
  const { countOver, countUnder, countPush } = sumRegAndPstTotalStats(getATSTotalStats(rows, 'ats'))
  return toRecordText(countOver, countUnder, countPush)
}

/** Units on the money line, action points elsewhere. */
function _formatPoints(rows: Rows, { name }: StandingsArguments['marketType']): string {
  // A total has two figures, over first, such as "1.50/-2.00"; other markets have one. Missing
  // values show as "0.00", and -0.001, which rounds to "-0.00", does too.
  const { units, diff, actionPointsOver, actionPointsUnder } = getATSStats(rows, 'points')
  if (name === 'Total') return `${_fixedDecimal(actionPointsOver)}/${_fixedDecimal(actionPointsUnder)}`
  return _fixedDecimal(name === 'Money' ? units : diff)
}

function _formatStandingTeams(
  teams: readonly TeamWithSeason[],
  { lid, marketType }: StandingsArguments,
): StandingTeamRow[] {
  // Read up front and in list order, because `toRanking` compares a team with the one above it.
  // The teams must therefore arrive sorted. For college football, ranks 4, 4, 6 are shown as 4, 5,
  // 6; other leagues keep the shared 4. The first team has no neighbour above and keeps its rank.
  const ranks = teams.map(({ statisticsBySeason }) => getRank(statisticsBySeason) ?? '')
  // Two college football teams never share a place.
  const toRanking = (place: number) =>
    isCollegeFootball(lid) && ranks[place] === ranks[place - 1] ? String(Number(ranks[place]) + 1) : ranks[place]

  // `ranking` is false for totals, which have no rank to show; a missing rank in other markets is
  // an empty text instead.
  return teams.map(({ tmid, partid, nam, imageurl, statisticsBySeason: rows }, place) => ({
    tmid,
    partid,
    teamName: nam,
    teamLogo: imageurl,
    ranking: isTotals(marketType) ? false : toRanking(place),
    ats: isTotals(marketType) ? _formatTotalCount(rows) : _formatWinLosePush(rows),
    points: _formatPoints(rows, marketType),
  }))
}

/** College ranks count within the division, records on the market: each has an identity of its own. */
const keepCollegeRows = (team: TeamWithSeason): TeamWithSeason => ({
  ...team,
  statisticsBySeason: team.statisticsBySeason?.filter(
    ({ stat, idty }) => (stat === 'rank') === Number.isNaN(Number(idty ?? NaN)),
  ),
})

function buildTeamsVariables({ lid, seid, marketType }: StandingsArguments) {
  const mtid = String(marketType.mtid)
  const shared = {
    seid: Number(seid),
    statisticGroup: [isTotals(marketType) ? 'atsStandingsTotalTX' : 'atsStandingsTX'],
  }
  // Without divisions the market's identity alone is enough, for ranks and records alike.
  if (!isCollege(lid)) return { ...shared, idty: [mtid] }
  const { id, group } = getDefaultDivision(lid)
  // Both identities are needed. For `mtid` 3 and group X they are "3" and "3_X": `keepCollegeRows`
  // takes records from the first, which reads as a number, and ranks from the second, which does
  // not.
  return { ...shared, istmlhrchy: true, divids: [id], idty: [mtid, `${mtid}_${group}`] }
}

export const getATSTeams =
  (standings: StandingsArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<StandingTeamRow[]> => {
    const { lid, marketType } = standings
    const load = {
      start: { type: types.GET_STANDINGS_TEAMS },
      failure: { type: types.GET_STANDINGS_TEAMS_FAILURE },
      report: [standings, 'getATSTeams', 'atsStandingsQuery'],
    } as const
    return runLoad<StandingTeamRow[]>(dispatch, load, cancelToken, [], async () => {
      type Answer = { teams: Maybe<TeamWithSeason>[] }
      const answer = await askOdds<Answer>(atsStandingsQuery, buildTeamsVariables(standings), cancelToken)
      // Null rows are dropped here, so that the filters, sorts and formatters below can read the
      // fields of each row directly.
      const teams = readRows(answer.teams).map((team) => ({
        ...team,
        statisticsBySeason: readRows(team.statisticsBySeason),
      }))
      // Has to come before the sort: a college team can carry rows under two identities, and the
      // rank must be the one within the division.
      const asked = isCollege(lid) ? teams.map(keepCollegeRows) : teams
      const sorted = isTotals(marketType) ? sortTeamsByTotal(asked) : sortTeamsByRank(asked)
      // The cut comes before hidden teams are taken out, so a hidden team among the first ones
      // makes a college list shorter than the maximum. Other leagues are not cut, as a slice to
      // undefined runs to the end.
      const listed = sorted
        .slice(0, isCollege(lid) ? MAX_TEAMS_COLLEGE : undefined)
        .filter(({ tmid }) => !HIDDEN_TEAMS.includes(tmid))
      const payload = _formatStandingTeams(listed, standings)
      dispatch({ type: types.GET_STANDINGS_TEAMS_SUCCESS, payload })
      return payload
    })
  }

/**
 * The opponent is the first participant with another `partid`. If it has no name, the description
 * is empty rather than a date with nothing after "vs".
 */
function _formatNextEvent(event: EventRecord, partid: number, timezone?: string): NextEventSummary {
  const { dt, lid, eid, spid, seid } = event
  const opponent = event.participants?.find((participant) => participant.partid !== partid)
  const name = opponent?.source?.nam
  const description = name ? `${formatInZone(dt ?? NaN, MONTH_ABB_DAY, timezone)} vs ${name}` : ''
  return { dt, lid, eid, spid, seid, contraryPartid: opponent?.partid, description }
}

interface StandingsNextEvents {
  lid: number
  /** The upcoming season. */
  seid: number
  startDate: number
  participantIds: readonly Maybe<number>[]
  defaultMarket?: Maybe<{ format?: string }>
  /** In which the day of a game is written; without it, the phone's. */
  timezone?: string
}

export const getATSNextEvents =
  (next: StandingsNextEvents, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<Partial<NextEvents>> => {
    // The market and the timezone only shape the result, so they are split off and the rest is
    // sent as the query's variables. The failure report still gets all of `next`.
    const { defaultMarket, timezone, ...variables } = next
    const load = {
      start: { type: types.GET_STANDING_EVENTS },
      failure: { type: types.GET_STANDING_EVENTS_FAILURE },
      report: [next, 'getATSNextEvents', 'teamNextEventQuery'],
    } as const
    return runLoad<Partial<NextEvents>>(dispatch, load, cancelToken, {}, async () => {
      type Upcoming = Maybe<{ partid: number; events?: Maybe<EventRecord[]> }>
      type Answer = { upcomingEventsNew: Upcoming[]; maxSequences: MaxSequencesResponse }
      const { upcomingEventsNew, maxSequences } = await askOdds<Answer>(teamNextEventQuery, variables, cancelToken, {
        shows: ['maxSequences'],
      })
      const events: EventRecord[] = []
      const nextEventsByPartid: Record<string, NextEventSummary> = {}
      for (const { partid, events: upcoming } of readRows(upcomingEventsNew)) {
        // Only the first readable event of a team counts. A team without one, or whose event has
        // no `eid`, gets no entry in either collection, so readers of the map must expect missing
        // keys.
        const [event] = readEvents(upcoming)
        if (!event?.eid) continue
        events.push(event)
        nextEventsByPartid[partid] = _formatNextEvent(event, partid, timezone)
      }
      const marketFormat = defaultMarket?.format
      const payload: NextEvents = {
        nextMaxSequences: formatMaxSequencesQuery(maxSequences),
        nextEventsByPartid,
        nextEvents: getEventFormat({ events, isTotals: false, isMergedMarket: false, marketFormat }),
      }
      dispatch({ type: types.GET_STANDING_EVENTS_SUCCESS, payload })
      return payload
    })
  }

interface ParticipantResults {
  partid: number
  /** Newest first. */
  eventsByParticipant?: Maybe<EventRecord[]>
}

/**
 * Turns the service's newest-first events into letters with the oldest first. Events whose result
 * has no letter are dropped before the reversal, so the list can be shorter than the number of
 * games: newest first a, none, b becomes b, a.
 */
function _formatTeamLastResults({ partid, eventsByParticipant }: ParticipantResults, ofTotals: boolean): string[] {
  const letters = readEvents(eventsByParticipant).map(({ participants, eventStatisticsByGroup }) => {
    if (ofTotals) {
      // Over and under belong to the game as a whole, so they come from the event's statistics and
      // `partid` plays no part.
      const { overWpl, underWpl } = findStatisticList(ATS_EVENT_STATS, eventStatisticsByGroup)
      return OVER_UNDER_MAPPED_VALUES[normalizeOverWlp(overWpl, underWpl) ?? '']
    }
    // Win or loss depends on the side, so it is read from this team's own rows. An event that does
    // not list the team gives no result of its own.
    const own = participants?.find((participant) => participant.partid === partid)
    return WLP_MAPPED_VALUES[findStatisticList(ATS_PARTICIPANT_STATS, readRows(own?.statisticsByGroups)).wlp ?? '']
  })
  return letters.filter((letter) => letter !== undefined).reverse()
}

type LastResults = Record<string, string[]>

export const getATSLastEvents =
  (standings: StandingsArguments & { teamIds: readonly Maybe<number>[] }, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<LastResults> => {
    const { seid, marketType, teamIds } = standings
    // `limitDate` is the moment of the call, so repeated calls send different variables even for
    // the same teams.
    const variables = { seid, partid: teamIds, limitDate: Date.now(), identities: [String(marketType.mtid)] }
    // The two templates answer under the same root, `eventsInfoByParticipant`, so the code below
    // serves both. The failure report uses one name for either.
    const template = isTotals(marketType) ? lastResultsOverUnderQuery : lastResultsQuery
    const load = {
      start: { type: types.GET_STANDING_RESULTS },
      failure: { type: types.GET_STANDING_RESULTS_FAILURE },
      report: [standings, 'getATSLastEvents', 'lastResultsQueryByMarket'],
    } as const
    return runLoad<LastResults>(dispatch, load, cancelToken, {}, async () => {
      type Answer = { eventsInfoByParticipant: Maybe<ParticipantResults>[] }
      const { eventsInfoByParticipant } = await askOdds<Answer>(template, variables, cancelToken)
      // Teams the service leaves out have no key here, while a team whose games give no letters
      // has an empty list.
      const payload = Object.fromEntries(
        readRows(eventsInfoByParticipant).map((row) => [row.partid, _formatTeamLastResults(row, isTotals(marketType))]),
      )
      dispatch({ type: types.GET_STANDING_RESULTS_SUCCESS, payload })
      return payload
    })
  }

/**
 * The batch is passed on as it came; merging it into the rows is left to the reducer.
 */
export const updateStandings = (batch: LiveUpdateBatch) => (dispatch: Dispatch) =>
  dispatch({ type: types.UPDATE_STANDINGS, payload: batch })

/**
 * Already a thunk, so it is dispatched as it is, while `updateStandings` has to be called with a
 * batch first.
 */
export const cleanStandings = (dispatch: Dispatch) => dispatch({ type: types.CLEAN_STANDINGS })
