/*
 * Loads the team figures of a game, or its projections while it is still scheduled, with the
 * sequence numbers for the live updates that follow. toTeamStatisticsVariables picks the statistic
 * group by status, and requestTeamStatistics sends the query and unpacks the single event.
 */
import type { EventRecord, Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import {
  GAME_PROJECTION_STATISTICS_GROUP_BY_LID,
  getTeamStatisticsGroup,
  isScheduled,
  LEAGUES_WITH_SEASON_CALENDAR,
  MONEY_MTID_FOR_WLP,
  type LeagueId,
} from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { formatMaxSequencesQuery, FROM_FIRST_STATISTIC, type MaxSequences } from '@/services/maxSequences'
import { teamStatisticsQuery } from '@/services/queries'
import { readEvents, type EventsAnswer } from '@/services/readEvents'

type Game = Pick<EventRecord, 'eid' | 'es' | 'lid' | 'spid'>

/** Before its start a game has projections, which the leagues that play by week keep by week. */
export function toTeamStatisticsVariables(game: Game, eventGroupIdty: Maybe<string>) {
  const { eid, lid } = game
  // Once past scheduled, a game is asked for by its statistic group alone, without identities.
  if (!isScheduled(game.es)) return { eid, statisticGroup: [getTeamStatisticsGroup(lid, game.spid)] }
  const isByWeek = LEAGUES_WITH_SEASON_CALENDAR.includes(lid as LeagueId)
  // In a league that plays by week, the week 'w5' gives the money market and 'w5'; without a known
  // week the money market stands alone. A league without a projection group sends [null].
  return {
    eid,
    statisticGroup: [GAME_PROJECTION_STATISTICS_GROUP_BY_LID[lid ?? ''] ?? null],
    identities: isByWeek && eventGroupIdty ? [MONEY_MTID_FOR_WLP, eventGroupIdty] : [MONEY_MTID_FOR_WLP],
  }
}

export type TeamStatistics = { statisticsByGroups: StatisticRow[]; maxSequences: MaxSequences }

export async function requestTeamStatistics(
  game: Game,
  eventGroupIdty: Maybe<string>,
  cancelToken: CancelToken,
): Promise<TeamStatistics> {
  const variables = toTeamStatisticsVariables(game, eventGroupIdty)
  const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(teamStatisticsQuery, variables, cancelToken)
  if (!eventsV2?.events) throw new Error(`The answer holds no statistics of event ${game.eid}`)
  // One eid was asked for, so the first event is the game. No event gives an empty list, whereas a
  // missing events list has thrown above.
  return {
    statisticsByGroups: readEvents(eventsV2.events)[0]?.statisticsByGroups ?? [],
    maxSequences: { ...FROM_FIRST_STATISTIC, ...formatMaxSequencesQuery(eventsV2.maxSequences) },
  }
}
