/*
 * Turns the statistic rows of an American football event into its live state: period and clock,
 * down and distance, field position, last scoring play, and the picture beside a side. The rows
 * are first gathered into one statistic object. A shared core then reads that object, and two
 * builders shape the core's result, one as separate fields and one as a single text. When the
 * quarter can't be read as a period the core is an empty text, and both builders return their own
 * empty result.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { findStatisticList, findStatistics, isStatistic, type StatisticRows } from '../statRows'
import {
  AMERICAN_FOOTBALL_STATISTICS,
  CUSTOM_ICONS,
  DEFAULT_CHANCES,
  RED_ZONE_YARDS_LIMIT,
  SCORE_TYPE_DISPLAY_NAMES,
} from './americanFootballConstants'
import { isClockAtZero, readPeriod } from './clock'
import { getNBAandAmericanFootballTime, getPeriodText, type PeriodAndTime } from './periodTexts'
import type { SidePicture } from './sidePictures'
import type { EventStateRecord, EventStatistic, StateInput } from './types'

const findTimeouts = findStatistics('used_timeouts')
const findScoreChanges = findStatistics('score_change_type')

/** The last score type, and the empty values that are newer than it. */
function readScoreChanges(rows: StatisticRow[]): Record<string, Maybe<string>> {
  const scoreTypes: Record<string, Maybe<string>> = {}
  // Goes from the highest sequence down and stops at the first row that has a type. With an empty
  // value for side 2 at sequence 7 and "touchdown" for side 1 at 5, both are kept and older rows
  // are ignored. A row without a sequence counts as 0. The sort reorders the given array itself.
  for (const row of rows.sort((a, b) => (b.sequence ?? 0) - (a.sequence ?? 0))) {
    scoreTypes[String(row.partid)] = row.val
    if (row.val) break
  }
  return scoreTypes
}

export const buildFootballStatistic = (rows: Maybe<StatisticRows>): EventStatistic => ({
  ...findStatisticList(AMERICAN_FOOTBALL_STATISTICS, rows),
  timeouts: Object.fromEntries((findTimeouts(rows) || []).map((row) => [String(row.partid), row.val])),
  scoreChangeType: readScoreChanges(findScoreChanges(rows) || []),
})

/**
 * The quarter has to be a string: the comparison is strict, so the number 2 would not count as
 * halftime.
 */
export const isHalftime = (quarter: unknown, minutes: unknown, seconds: unknown): boolean =>
  quarter === '2' && isClockAtZero(minutes, seconds)
export const isEndOf4Qtr = (quarter: unknown, minutes: unknown, seconds: unknown): boolean =>
  quarter === '4' && isClockAtZero(minutes, seconds)
export const isFourQuarterEnd = isEndOf4Qtr
/** Nobody has the ball while the game stands at halftime or at its end. */
export const endOfQtrWithoutInfo = (quarter: unknown, minutes: unknown, seconds: unknown): boolean =>
  isHalftime(quarter, minutes, seconds) || isEndOf4Qtr(quarter, minutes, seconds)
export const isEndQuarterWithoutInfo = endOfQtrWithoutInfo

/**
 * Down 3 with yfd 7 gives "3rd & 7", or "3rd & Goal" when yfg is 7 as well. A down without an
 * entry or a missing yfd gives an empty text.
 */
function getDownText({ down, yfd, yfg }: EventStatistic): string {
  const chance = DEFAULT_CHANCES[down ?? '']
  if (!chance || !yfd) return ''
  return `${chance} & ${yfg && Number(yfg) === Number(yfd) ? 'Goal' : yfd}`
}

interface AmericanFootballCore extends PeriodAndTime {
  yard: string
  gameState: string
}

export function buildAmericanFootBallCore({ lid, statistic }: StateInput): AmericanFootballCore | '' {
  const { quarter, minutes, seconds, scoreChangeType, alias, yardline } = statistic ?? {}
  if (Number.isNaN(readPeriod(quarter))) return ''

  // readScoreChanges stops at the first type it meets, so at most one value is non-empty and the
  // order of the sides doesn't matter.
  const scoreType = Object.values(scoreChangeType ?? {}).find(Boolean)
  // A score type, or a clock at zero in the second or fourth quarter, hides the down. The yard
  // line goes with it, since it is filled only beside a down text, and the score's name takes the
  // place of the down.
  const isQuiet = Boolean(scoreType) || isEndQuarterWithoutInfo(quarter, minutes, seconds)
  const downText = isQuiet ? '' : getDownText(statistic ?? {})
  return {
    ...getNBAandAmericanFootballTime({ period: quarter, minutes, seconds, lid }),
    gameState: isQuiet ? (SCORE_TYPE_DISPLAY_NAMES[scoreType ?? ''] ?? '') : downText,
    yard: downText && alias && yardline ? `${alias} ${yardline}` : '',
  }
}

export function buildAmericanFootBallEventState(input: StateInput): EventStateRecord {
  const core = buildAmericanFootBallCore(input)
  if (!core) return {}
  const { endOfQuarter, period, isOvertime, time, yard, gameState } = core
  // The quarter's label takes the place of the period, and the time is emptied so that a clock at
  // zero doesn't stand beside it.
  if (endOfQuarter) return { yard, gameState, period: endOfQuarter.short, time: '' }
  return { yard, gameState, period: isOvertime ? getPeriodText(period, true) : period, time }
}

/** The live state as one text. At a quarter's end the play stands above the label, otherwise below it. */
export function buildAmericanFootBallState(input: StateInput): string {
  const core = buildAmericanFootBallCore(input)
  if (!core) return ''
  const { endOfQuarter, period, isOvertime, time, yard, gameState } = core
  const periodLine = endOfQuarter ? endOfQuarter.short : `${getPeriodText(period, isOvertime)} ${time}`
  // Returning here keeps a state without a play from gaining a blank second line.
  if (!yard && !gameState) return periodLine
  const playLine = `${gameState} ${yard}`
  return endOfQuarter ? `${playLine}\n${periodLine}` : `${periodLine}\n${playLine}`
}

export interface CustomIconInput {
  hideRedZone?: boolean
  scoreType?: Maybe<string>
  yfg?: Maybe<string>
  hasPossession?: boolean
}

export function buildAmericanFootballCustomIcon({
  hideRedZone,
  scoreType,
  yfg,
  hasPossession,
}: CustomIconInput): SidePicture | '' {
  const scorePicture = CUSTOM_ICONS[(scoreType ?? '').toLowerCase()] ?? ''
  // A score type outranks the red zone even when it has no picture, in which case the result is an
  // empty text.
  if (hideRedZone || scoreType) return scorePicture
  // The typeof test matters for null: Number(null) is 0, which would place a side without a
  // distance inside the red zone.
  const isInRedZone = typeof yfg === 'string' && Number(yfg) <= RED_ZONE_YARDS_LIMIT
  return hasPossession && isInRedZone ? CUSTOM_ICONS.redzone : ''
}

export const hasFootballPosession = isStatistic('team_side')
