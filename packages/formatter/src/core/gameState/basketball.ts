/*
 * Reads the basketball period and clock out of a stat map and collects personal fouls per
 * participant. The period comes from a different stat, with a different regular length, for
 * college leagues, and anything beyond that length is worded as overtime.
 */
import type { Maybe, ParticipantRecord } from '../../wire'
import type { StatMap } from '../football/live'
import { getOrdinal } from '../numbers'
import { isCollegeBasketball } from '../sports'
import { findStatRow, type StatRows, type StatValue } from '../statRows'
import { getOvertimeNumber } from './clock'

export interface BasketballGameState {
  isOvertime: boolean
  quarter: string
  minutes: string
  seconds: string
}

/** College basketball is played in halves. */
export function getBasketballGameState(stats: StatMap, lid?: Maybe<number>): BasketballGameState {
  // The stat and its limit must change together. A college half of "4" is 4 - 2 = 2, hence "OT 2",
  // while a quarter of "5" is 5 - 4 = 1 and gives "OT " with no number. An absent period yields
  // NaN, which isn't above 0 and so isn't overtime.
  const [period, regularPeriods] = isCollegeBasketball(lid) ? [stats.half, 2] : [stats.quarter, 4]
  const overtime = Number(period) - regularPeriods
  const isOvertime = overtime > 0
  return {
    isOvertime,
    quarter: isOvertime ? `OT ${getOvertimeNumber(overtime)}` : getOrdinal(period),
    minutes: stats.minutes || '',
    seconds: stats.seconds || '',
  }
}

/** Personal fouls by participant. */
export function getBasketballFouls(
  rows: StatRows,
  participants: Maybe<readonly ParticipantRecord[]>,
): Record<number, StatValue> {
  const fouls: Record<number, StatValue> = {}
  for (const { partid } of participants ?? []) {
    // The id becomes the record's key, so participants without one are skipped; an id of 0 is
    // kept.
    if (partid == null) continue
    const row = findStatRow({ stat: 'personal_fouls', grp: 'participant-game-boxscore', partid })(rows)
    // A participant without a row still gets a key, with undefined as its value.
    fouls[partid] = row ? row.val : undefined
  }
  return fouls
}
