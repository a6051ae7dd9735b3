import type { Maybe } from 'corvane-data-formatter/wire'
import { LOSS, PUSH, WIN } from './betConstants'

export type BetGrade = typeof WIN | typeof LOSS | typeof PUSH

interface Leg {
  grade?: Maybe<string>
}

/** Legs without a grade count as won: what a bet pays once nothing more goes wrong. */
export function gradeBetCardBet(legs: readonly Leg[]): BetGrade {
  if (legs.some(({ grade }) => grade === LOSS)) return LOSS
  return legs.every(({ grade }) => grade === PUSH) ? PUSH : WIN
}

export const countByGrade = ({ grade }: Leg): string => grade || 'EMPTY'

/** As `gradeBetCardBet`, but "" while a leg is still open. */
export function calculateGrade(legs: readonly Leg[]): BetGrade | '' {
  const grade = gradeBetCardBet(legs)
  return grade === WIN && legs.some((leg) => countByGrade(leg) === 'EMPTY') ? '' : grade
}

/** The decimal prices that a bet is paid on. */
export function getLinesForFilteredBets<Price>(legs: readonly (Leg & { pri: Price })[]): Price[] {
  if (gradeBetCardBet(legs) === LOSS) return []
  return legs.filter(({ grade }) => grade !== PUSH).map(({ pri }) => pri)
}
