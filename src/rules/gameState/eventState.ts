/*
 * Routes an event to the rules of its sport in two steps: rows become a statistic, and the
 * statistic with the league becomes a live label. The caller keeps the statistic in between and
 * hands it to the second step. Both steps look their builder up by sport id, so a sport needs an
 * entry in each map to have figures and a label.
 */
import type { EventRecord, Maybe, ParticipantRecord, ScoreRecord } from 'corvane-data-formatter/wire'
import { isInterrupted, isLive } from '../eventStatus'
import { EVENT_SCHEMA_STATS_GROUP } from '../periods'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, HOCKEY, TENNIS } from '../sports'
import { buildAmericanFootBallEventState, buildFootballStatistic } from './americanFootball'
import { buildBaseballEventState, buildBaseballStatistic } from './baseball'
import { buildBasketballEventState, buildBasketballStatistic } from './basketball'
import { buildHockeyEventState, buildHockeyStatistic } from './hockey'
import { buildSoccerStatistic } from './soccer'
import { buildTennisEventState, buildTennisStatistic } from './tennis'
import type { EventState, EventStatistic, StateInput, StatisticBuilder } from './types'

/**
 * Every builder is called with rows, participants, scores and event, in that order, and may ignore
 * the later ones, as basketball does.
 */
const STATISTIC_BUILDER_BY_SPID: Readonly<Record<number, StatisticBuilder>> = {
  [TENNIS]: buildTennisStatistic,
  [FOOTBALL]: buildSoccerStatistic,
  [AM_FOOTBALL]: buildFootballStatistic,
  [BASEBALL]: buildBaseballStatistic,
  [BASKETBALL]: buildBasketballStatistic,
  [HOCKEY]: buildHockeyStatistic,
}

const STATE_BUILDER_BY_SPID: Readonly<Record<number, (input: StateInput) => EventState>> = {
  [TENNIS]: buildTennisEventState,
  [HOCKEY]: buildHockeyEventState,
  [BASEBALL]: buildBaseballEventState,
  [BASKETBALL]: buildBasketballEventState,
  [AM_FOOTBALL]: buildAmericanFootBallEventState,
  // Soccer has no separate label; its whole statistic serves as one.
  [FOOTBALL]: ({ statistic }) => statistic ?? {},
}

interface EventStatisticInput {
  participants?: Maybe<readonly ParticipantRecord[]>
  scores?: Maybe<readonly ScoreRecord[]>
  event: Maybe<Partial<EventRecord>>
}

export function buildEventStatistic({ participants, scores, event }: EventStatisticInput): EventStatistic {
  const rows = event?.statisticsByGroups
  // Only missing rows stop here. An empty list still goes to the builder, so the result then
  // carries the sport id.
  if (!rows) return {}
  // For a sport without a builder the spread adds nothing and only spid is left.
  return { spid: event.spid, ...STATISTIC_BUILDER_BY_SPID[event.spid as number]?.(rows, participants, scores, event) }
}

/** An interrupted event keeps its live label. */
export function buildEventState(event: Maybe<Partial<EventRecord>>, statistic: Maybe<EventStatistic>): EventState {
  // An empty text means the event has no live label now; undefined, from the line below, means its
  // sport has no builder.
  if (!isLive(event?.es) && !isInterrupted(event?.es)) return ''
  return STATE_BUILDER_BY_SPID[event?.spid as number]?.({ lid: event?.lid, statistic })
}

/**
 * A sport without groups of its own gets the default ones.
 */
export const getScoreboardStatsGroup = (spid: Maybe<number>): string[] =>
  EVENT_SCHEMA_STATS_GROUP[spid as number] ?? EVENT_SCHEMA_STATS_GROUP.default
