/*
 * Tells whether an event has reached overtime, by comparing its current period with the first
 * overtime period of its league or sport.
 */
import type { Maybe, ScoreRecord } from 'corvane-data-formatter/wire'
import { STARTING_OT_BY_LID, STARTING_OT_BY_SPID } from '../periods'
import { getPeriodsByScore } from './periodTexts'

/** Without a period number the last period that has a score counts. */
export function isEventInOvertime(
  lid: Maybe<number>,
  spid: Maybe<number>,
  period?: Maybe<number>,
  scores: Maybe<readonly ScoreRecord[]> = [],
): boolean {
  // The league's own start goes before the sport's. If neither is known, the answer is false.
  const firstOvertime = STARTING_OT_BY_LID[lid as number] ?? STARTING_OT_BY_SPID[spid as number]
  // A period of 0 counts as missing too. With scores for periods 1, 2 and 4 the current one is 4.
  const current = period || getPeriodsByScore(scores)?.at(-1)
  return firstOvertime !== undefined && current !== undefined && current >= firstOvertime
}
