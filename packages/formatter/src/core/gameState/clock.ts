import type { Maybe } from '../../wire'
import { getOrdinal } from '../numbers'

type ClockPart = Maybe<string | number>

export interface RunningClock {
  currentPeriod: string | number
  time: string
  isOvertime: boolean
}

/** "" without minutes. */
export const getClockText = (minutes: ClockPart, seconds: ClockPart): string =>
  minutes == null || minutes === '' ? '' : `${minutes}:${seconds ?? '00'}`

/** Only the exact texts count: an absent clock is no clock at 0:00. */
export const isClockAtZero = (minutes: unknown, seconds: unknown): boolean => minutes === '00' && seconds === '00'

/** The first overtime has no number, the following ones are numbered from 2. */
export const getOvertimeNumber = (overtime: number): number | '' => (overtime > 1 ? overtime : '')

export const getPeriodText = (period: ClockPart, regularPeriods: number): string | number => {
  const overtime = Number(period) - regularPeriods
  return overtime > 0 ? getOvertimeNumber(overtime) : getOrdinal(period)
}
