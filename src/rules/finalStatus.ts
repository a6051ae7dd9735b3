/*
 * Refines the service's "complete" into a plain, an overtime or a shootout ending by looking at
 * the event's periods, and passes other statuses through unchanged. The shootout check comes
 * first, so a hockey game with a shootout is reported as such even if it counts as overtime too.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { COMPLETE, OT_COMPLETE, SO_COMPLETE } from './eventStatus'
import { hasHockeyShootouts } from './gameState/hockey'
import { isEventInOvertime } from './gameState/overtime'
import { isHockey } from './sports'
import { findStatisticList } from './statRows'

type StatusEvent = Pick<Partial<EventRecord>, 'es' | 'lid' | 'spid' | 'scores' | 'statisticsByGroups'>

const PERIOD_STATISTICS = { quarter: { stat: 'quarter' }, period: { stat: 'period' }, half: { stat: 'half' } }

/** The service says "complete" of every finished game; its periods tell an overtime or a shootout. */
export function getEventStatus(event?: Maybe<StatusEvent>): Maybe<string> {
  const { es, lid, spid, scores, statisticsByGroups } = event ?? {}
  if (es !== COMPLETE) return es
  if (isHockey(spid) && hasHockeyShootouts(scores)) return SO_COMPLETE
  const { quarter, period, half } = findStatisticList(PERIOD_STATISTICS, statisticsByGroups)
  // The first non-empty statistic of the three gives the period. With all three undefined, Number
  // gives NaN, and the scores passed along are what is left to tell an overtime.
  return isEventInOvertime(lid, spid, Number(quarter || period || half), scores) ? OT_COMPLETE : COMPLETE
}
