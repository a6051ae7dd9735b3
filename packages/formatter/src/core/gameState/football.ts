/*
 * Words the American football situation and places the ball on a field graphic of ten slots.
 * getFootballGameState works on a ready stat map, whereas getFootBallPositionField takes raw rows
 * and builds the map itself.
 */
import type { Maybe, ParticipantRecord } from '../../wire'
import { getDownAndDistance, getFootballQuarterLabel, REGULATION_QUARTERS, type StatMap } from '../football/live'
import { getStatValuesByKey, type StatRows, type StatValue } from '../statRows'
import { getClockText } from './clock'

export interface FootballGameState {
  quarter: string
  time: string
  downs: string
  /** The side of the field and the yard line, such as "KC 35". */
  fieldPosition: string
  alias: StatValue
  yardline: StatValue
  teamSide: StatValue
  isOvertime: boolean
}

/**
 * An absent period becomes 0 or NaN and so isn't overtime.
 */
export const isOvertimeQuarter = (period: Maybe<string | number>): boolean => Number(period) > REGULATION_QUARTERS

export function getFootballGameState(stats: StatMap, lid?: Maybe<number>): FootballGameState {
  // Overtime is judged from this raw quarter, because the label is a text that varies with the
  // league.
  const { quarter, alias, alias_side: aliasSide, yardline } = stats
  return {
    quarter: quarter ? getFootballQuarterLabel(quarter, lid) : '',
    time: getClockText(stats.minutes, stats.seconds),
    downs: getDownAndDistance(stats),
    fieldPosition: yardline && aliasSide ? `${aliasSide} ${yardline}` : '',
    alias,
    yardline,
    teamSide: stats.team_side,
    isOvertime: isOvertimeQuarter(quarter),
  }
}

export interface FootballFieldPosition {
  rowDirection: 'left' | 'right'
  /** One of the ten slots of the field graphic, or -1. */
  fieldPosition: number
}

const FIELD_SLOTS = 10

function getFieldSlot(yardline: StatValue): number {
  if (!yardline) return -1
  const yards = Number(yardline)
  // Midfield is counted as yard 49, which keeps it in slot 4 instead of opening slot 5. Yard 35
  // gives 3.5, cut to slot 3.
  const slot = Math.trunc((yards === 50 ? 49 : yards) / FIELD_SLOTS)
  // Text that isn't a number fails both comparisons and ends as -1 too.
  return slot >= 0 && slot < FIELD_SLOTS ? slot : -1
}

export function getFootBallPositionField(
  statistics: StatRows,
  participants: Maybe<readonly ParticipantRecord[]>,
): FootballFieldPosition {
  const { alias, yardline, team_side: teamSide } = getStatValuesByKey(statistics)
  const homeAbbreviation = participants?.find(({ ih }) => ih)?.source?.abbr ?? ''
  // Yard lines count up from each goal line, so the home half is mirrored: yard 35 is slot 3 on
  // the away side and 9 - 3 = 6 on the home side. The slot is tested first because mirroring -1
  // would give 10, outside the field.
  const slot = getFieldSlot(yardline)
  return {
    rowDirection: teamSide === 'home' ? 'left' : 'right',
    fieldPosition: slot >= 0 && alias === homeAbbreviation ? FIELD_SLOTS - 1 - slot : slot,
  }
}
