import type { Maybe } from 'corvane-data-formatter/wire'
import { DECIMAL } from './betConstants'
import { getLinesForFilteredBets } from './betGrades'

type Amount = Maybe<number | string>

/** The price that pays the stake back and nothing more. */
export const FIXED_LINE = 1

/** What a stake wins at these decimal prices together. */
export function calcToWinValue(prices: readonly Amount[], stake: Amount): number {
  const payout = prices.reduce<number>((product, price) => product * Number(price), FIXED_LINE)
  return (payout - FIXED_LINE) * Number(stake)
}

/** What a stake wins at an American price; several are added up and count as one. */
export function computeToWinValue(prices: readonly Amount[], stake: number): number {
  const price = prices.reduce<number>((sum, each) => sum + Number(each), 0)
  if (price === 0) return 0
  return price > 0 ? (stake * price) / 100 : (stake * 100) / -price
}

/** "21.75". Half a cent counts as one, also where the machine holds it as a little less. */
export function formatAmount(amount: number): string {
  const cents = Math.round(Number((amount * 100).toFixed(6)))
  return (cents / 100 || 0).toFixed(DECIMAL)
}

interface PricedLeg {
  grade?: Maybe<string>
  ap?: Maybe<number>
  pri: Amount
  /** Set where the decimal price was typed or offered. */
  isDecimalPrice?: Maybe<boolean>
}

/**
 * Of the two stored prices one is the other, rounded: $100 win $90.91 at -110, and not $91.00 at 1.91; but $95.00 at 1.95,
 * and not $95.24 at -105.
 */
const toExactPrice = ({ ap, pri, isDecimalPrice }: PricedLeg): Amount =>
  Number(ap) && !isDecimalPrice ? FIXED_LINE + computeToWinValue([ap], 1) : pri

/** What a bet stores of what it wins: pushed legs don't count, and a lost bet wins nothing. */
export function getToWinText(legs: readonly PricedLeg[], stake: Amount): string {
  const priced = legs.map((leg) => ({ grade: leg.grade, pri: toExactPrice(leg) }))
  return formatAmount(calcToWinValue(getLinesForFilteredBets(priced), stake))
}

/**
 * The legs of one bet with what it wins by their results. What is stored may be from before a leg was pushed, or from a
 * phone that didn't know of another one's change.
 */
export function payAsGraded<Leg extends PricedLeg & { stake: Amount; toWinAmount?: number }>(
  legs: readonly Leg[],
): readonly Leg[] {
  return legs.map((leg) => ({ ...leg, toWinAmount: Number(getToWinText(legs, leg.stake)) }))
}
