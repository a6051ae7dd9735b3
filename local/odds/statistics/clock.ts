import { regularPeriods } from '../season/course'
import { AMERICAN_FOOTBALL, BASKETBALL, HOCKEY, NBA, NCAAB, type League } from '../season/leagues'
import { twoDigits } from './rows'

export function periodMinutes(league: League, period: number): number {
  if (league.spid === BASKETBALL) {
    if (period > regularPeriods(league)) return 5
    return league.lid === NCAAB ? 20 : league.lid === NBA ? 12 : 10
  }
  if (league.spid === HOCKEY) return period > 3 ? 5 : 20
  if (league.spid === AMERICAN_FOOTBALL) return period > 4 ? 10 : 15
  return 45
}

/** The clock runs down to zero. */
export function clockAt(league: League, period: number, at: number): [minutes: string, seconds: string] {
  const seconds = Math.round(periodMinutes(league, period) * 60 * (1 - at))
  return [twoDigits(seconds / 60), twoDigits(seconds % 60)]
}

export function durationText(league: League, period: number, share: number): string {
  const seconds = Math.round(periodMinutes(league, period) * 60 * share)
  return `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`
}
