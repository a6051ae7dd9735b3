/*
 * Words the clock of sports played in quarters, either as a running period and time or as the text
 * for a quarter that has ended. Overtime is recognised and numbered against the same count of
 * regulation quarters.
 */
import type { Maybe } from '../../wire'
import { NCAAF } from '../constants/leagueIds'
import { REGULATION_QUARTERS } from '../football/live'
import { getClockText, getPeriodText, isClockAtZero } from './clock'
import { isOvertimeQuarter } from './football'
import type { PeriodClock } from './hockey'

/** Leagues whose overtime has no clock. */
const UNTIMED_OVERTIME_LIDS: readonly Maybe<number>[] = [NCAAF]

export type QuarterClock =
  | { period: string | number; time: string; isOvertime: boolean; endOfQuarter?: undefined }
  | {
      /**
       * Its presence tells the two forms apart, as the other fields are then undefined.
       */
      endOfQuarter: { long: string; short: string }
      period?: undefined
      time?: undefined
      isOvertime?: undefined
    }

function getEndOfQuarterTexts(period: PeriodClock['period'], periodText: string | number) {
  // The short form has no space before the number: "End of OT" for the first overtime and "End of
  // OT2" for the second.
  if (isOvertimeQuarter(period)) return { long: `End of Overtime ${periodText}`, short: `End of OT${periodText}` }
  if (Number(period) === 2) return { long: 'HALFTIME', short: 'HALFTIME' }
  return { long: `End of ${periodText} quarter`, short: `End of ${periodText}` }
}

export function getQuarterClockText({
  period,
  minutes,
  seconds,
  lid,
}: PeriodClock & { lid?: Maybe<number> }): QuarterClock {
  const isOvertime = isOvertimeQuarter(period)
  const periodText = getPeriodText(period, REGULATION_QUARTERS)
  // Must come before the zero test, or a clock of "00" and "00" in an untimed overtime would be
  // reported as its end.
  if (isOvertime && UNTIMED_OVERTIME_LIDS.includes(lid)) return { period: periodText, time: '', isOvertime }
  if (!isClockAtZero(minutes, seconds)) return { period: periodText, time: getClockText(minutes, seconds), isOvertime }
  return { endOfQuarter: getEndOfQuarterTexts(period, periodText) }
}
