/*
 * Tells whether a live event stands at the end of a period and how that period is called. The rule
 * is chosen by league first and by sport second, and it receives the statistics as a map by key.
 * Rules fill in `periodText` even while the clock is running, so a caller has to check
 * `isEndOfPeriod` before showing it.
 */
import type { Maybe } from '../../wire'
import { NCAAB } from '../constants/leagueIds'
import { AM_FOOTBALL, BASKETBALL, FOOTBALL, HOCKEY } from '../constants/sportIds'
import { SOCCER_PERIOD_END_TEXT } from '../eventStatus'
import { REGULATION_QUARTERS, type StatMap } from '../football/live'
import { isClockAtZero } from '../gameState/clock'
import { getOrdinal } from '../numbers'
import { BASKETBALL_PLAY_OVERTIME_HALF, HOCKEY_PLAY_OVERTIME_PERIOD, HOCKEY_PLAY_SHOOTOUT_PERIOD } from '../playLabels'
import { getStatValuesByKey, type StatRows } from '../statRows'

export interface EndOfPeriodInfo {
  isEndOfPeriod: boolean
  isHalftime: boolean
  periodText: string
  /** Hockey only. */
  isShootout?: boolean
}

type EndOfPeriodRule = (stats: StatMap) => EndOfPeriodInfo

/**
 * Quarter '5' lies one past regulation and reads "OT 1". A quarter that is not a number gives NaN,
 * which is not above 0, and so goes to getOrdinal.
 */
const getQuarterEnd: EndOfPeriodRule = ({ quarter, minutes, seconds }) => {
  const isEndOfPeriod = isClockAtZero(minutes, seconds)
  const isHalftime = isEndOfPeriod && quarter === '2'
  const overtime = Number(quarter) - REGULATION_QUARTERS
  const periodText = overtime > 0 ? `OT ${overtime}` : getOrdinal(quarter)
  return { isEndOfPeriod, isHalftime, periodText: isHalftime ? 'HALFTIME' : periodText }
}

/**
 * Half '1' at zero is halftime, '2' reads "2nd HALF" and '3' reads "OT"; further overtimes get the
 * same text without a number.
 */
const getHalfEnd: EndOfPeriodRule = ({ half, minutes, seconds }) => {
  const isEndOfPeriod = isClockAtZero(minutes, seconds)
  const isHalftime = isEndOfPeriod && Number(half) === 1
  const periodText = Number(half) >= BASKETBALL_PLAY_OVERTIME_HALF ? 'OT' : `${getOrdinal(half)} HALF`
  return { isEndOfPeriod, isHalftime, periodText: isHalftime ? 'HALFTIME' : periodText }
}

/** An empty text reads as 0, an absent value is no clock. */
const isZero = (value: Maybe<string>): boolean => value != null && Number(value) === 0

/**
 * The shootout has to be tested first: its number also lies above the first overtime period and
 * would read "OT".
 */
const getHockeyPeriodText = (period: Maybe<string>): string => {
  if (Number(period) === HOCKEY_PLAY_SHOOTOUT_PERIOD) return 'Shootout'
  return Number(period) >= HOCKEY_PLAY_OVERTIME_PERIOD ? 'OT' : getOrdinal(period)
}

/**
 * Both clock values must be present, so a shootout without a clock is no end of period, though
 * `isShootout` is still set.
 */
const getHockeyEnd: EndOfPeriodRule = ({ period, minutes, seconds }) => ({
  isEndOfPeriod: isZero(minutes) && isZero(seconds),
  isHalftime: false,
  periodText: getHockeyPeriodText(period),
  isShootout: Number(period) === HOCKEY_PLAY_SHOOTOUT_PERIOD,
})

/** Every soccer text stands alone, as halftime does in other sports. */
const getSoccerEnd: EndOfPeriodRule = ({ match_status: matchStatus }) => {
  // An unknown or absent status takes the default text, and getting that very text is what marks
  // the period as still running.
  const periodText = SOCCER_PERIOD_END_TEXT[matchStatus ?? ''] ?? SOCCER_PERIOD_END_TEXT.default
  return { isEndOfPeriod: periodText !== SOCCER_PERIOD_END_TEXT.default, isHalftime: true, periodText }
}

type RulesById = Readonly<Record<number, EndOfPeriodRule | undefined>>

/**
 * College basketball plays halves but shares its sport id with leagues that play quarters, so the
 * league table must be asked before the sport table.
 */
const END_OF_PERIOD_BY_LID: RulesById = { [NCAAB]: getHalfEnd }
const END_OF_PERIOD_BY_SPID: RulesById = {
  [AM_FOOTBALL]: getQuarterEnd,
  [BASKETBALL]: getQuarterEnd,
  [HOCKEY]: getHockeyEnd,
  [FOOTBALL]: getSoccerEnd,
}

/** An empty record for a sport without a rule. */
export function getEndOfPeriodBySpidOrLid(
  statistics: StatRows,
  spid?: Maybe<number>,
  lid?: Maybe<number>,
): Partial<EndOfPeriodInfo> {
  // An absent id is looked up as -1, which is meant to match no rule.
  const leagueRule = statistics ? END_OF_PERIOD_BY_LID[lid ?? -1] : undefined
  const getEnd = leagueRule ?? END_OF_PERIOD_BY_SPID[spid ?? -1]
  return getEnd ? getEnd(getStatValuesByKey(statistics)) : {}
}
