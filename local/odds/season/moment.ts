import { HOUR } from './calendar'
import { regularPeriods, type Course, type Score } from './course'
import { BASEBALL, FIGHTING, TENNIS, type League } from './leagues'
import type { Game } from './schedule'

export type Status = 'scheduled' | 'in-progress' | 'complete' | 'postponed' | 'canceled' | 'delayed' | 'suspended'

export interface Moment {
  status: Status
  /** 0 before the start. */
  period: number
  /** Place in the period, from 0 to 1. */
  at: number
  /** Between two periods; the clock then stands at the end of the one before. */
  isBreak: boolean
  /** Share of the regular game still to play. */
  left: number
  scores: Score[]
}

const MINUTE = 60_000
const DELAY = 1.25 * HOUR
/** Lengths, a period being 1. */
const HALFTIME = 0.45
const BREAK = 0.12

const isBefore = (score: Score, period: number, at: number): boolean =>
  score.period < period || (score.period === period && score.at <= at)

/** Where a game stands at a time. */
export function momentOf(game: Game, course: Course, now: number): Moment {
  const { league, fate } = game
  const notPlayed: Moment = { status: 'scheduled', period: 0, at: 0, isBreak: false, left: 1, scores: [] }
  if (fate === 'postponed' || fate === 'canceled') return { ...notPlayed, status: fate }
  const kickoff = fate === 'delayed' ? game.kickoff + DELAY : game.kickoff
  if (now < game.kickoff) return notPlayed
  if (now < kickoff) return { ...notPlayed, status: 'delayed' }
  const regular = regularPeriods(league)
  const segments = segmentsOf(league, course, regular)
  const regularLength = sumOf(segments.filter(({ period }) => period <= regular))
  let place = ((now - kickoff) / (league.minutes * MINUTE)) * regularLength
  for (const { period, length, until, isBreak } of segments) {
    if (place < length) {
      const at = isBreak ? 1 : (place / length) * until
      const left = Math.max(0, 1 - (period - 1 + at) / regular)
      const scores = course.scores.filter((score) => isBefore(score, period, at))
      const status = fate === 'suspended' && period > 1 ? 'suspended' : 'in-progress'
      return { status, period, at, isBreak, left, scores }
    }
    place -= length
  }
  const last = course.periods[course.periods.length - 1]
  return { status: 'complete', period: last, at: course.end, isBreak: false, left: 0, scores: course.scores }
}

/** When the last second is played. */
export function endOf(game: Game, course: Pick<Course, 'periods' | 'end'>): number {
  const { league, fate, kickoff } = game
  if (fate === 'postponed' || fate === 'canceled') return Infinity
  const segments = segmentsOf(league, course, regularPeriods(league))
  const length = sumOf(segments) / sumOf(segments.filter(({ period }) => period <= regularPeriods(league)))
  return kickoff + (fate === 'delayed' ? DELAY : 0) + length * league.minutes * MINUTE
}

const sumOf = (segments: readonly Segment[]): number => segments.reduce((sum, { length }) => sum + length, 0)

interface Segment {
  period: number
  length: number
  /** Place in the period at its end. */
  until: number
  isBreak: boolean
}

function segmentsOf(league: League, { periods, end }: Pick<Course, 'periods' | 'end'>, regular: number): Segment[] {
  const hasBreaks = ![BASEBALL, TENNIS, FIGHTING].includes(league.spid)
  const segments: Segment[] = []
  periods.forEach((period, index) => {
    const isLast = index === periods.length - 1
    const until = isLast ? end : 1
    segments.push({ period, length: until * (period > regular ? 0.5 : 1), until, isBreak: false })
    if (!hasBreaks || isLast) return
    segments.push({ period, length: period === regular / 2 ? HALFTIME : BREAK, until, isBreak: true })
  })
  return segments
}
