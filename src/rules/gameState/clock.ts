import type { Maybe } from 'corvane-data-formatter/wire'

/** The clock at the end of a period. */
export const isClockAtZero = (minutes: unknown, seconds: unknown): boolean => minutes === '00' && seconds === '00'

export const joinClock = (minutes: Maybe<string>, seconds: Maybe<string>): string =>
  minutes && seconds ? `${minutes}:${seconds}` : ''

/** A number that grows with the time of a clock text: 12:05 gives 1205. No clock gives 0. */
export const getClockValue = (clock: unknown): number => {
  const [minutes, seconds] = String(clock ?? '').split(':')
  return (Number(minutes) || 0) * 100 + (Number(seconds) || 0)
}

/** A period number as rows and callers give it; NaN when there is none. */
export const readPeriod = (period: unknown): number =>
  period === null || period === undefined || period === '' ? NaN : Number(period)
