import type { Maybe } from '../../wire'

export type BetGrade = 'WIN' | 'LOSS' | 'PUSH'

interface Leg {
  grade?: Maybe<string>
  ap?: Maybe<number>
}

/** What the results need of a bet, be it one of the user's own or one of a linked account. */
export interface GradedBet {
  betItems: readonly Leg[]
  stake?: Maybe<string | number>
}

/** Wins, losses and pushes. */
type Tally = Readonly<Record<BetGrade, number>>

export const EMPTY_TALLY: Tally = { WIN: 0, LOSS: 0, PUSH: 0 }

export const addTallies = (a: Tally, b: Tally): Tally => ({
  WIN: a.WIN + b.WIN,
  LOSS: a.LOSS + b.LOSS,
  PUSH: a.PUSH + b.PUSH,
})

/** "2-1", with pushes "2-1-1". */
export const formatTally = ({ WIN, LOSS, PUSH }: Tally): string => `${WIN}-${LOSS}${PUSH > 0 ? `-${PUSH}` : ''}`

export const readAmount = (amount: Maybe<string | number>): number => Number(amount) || 0

/** The text of a sum that rounds to nothing has no minus. */
export const toCents = (amount: number): string => amount.toFixed(2).replace(/^-0\.00$/, '0.00')

export const formatShare = (part: number, whole: number): string =>
  whole === 0 ? '0.00' : toCents((part / whole) * 100)

export function americanToDecimalPrice(price: Maybe<number>): number {
  const american = Number(price) || 0
  return american >= 0 ? american / 100 + 1 : 100 / -american + 1
}

/** A leg that was cancelled has no grade and counts like a pushed one. */
function getBetGrade({ betItems }: GradedBet): BetGrade {
  if (betItems.some(({ grade }) => grade === 'LOSS')) return 'LOSS'
  return betItems.some(({ grade }) => grade === 'WIN') ? 'WIN' : 'PUSH'
}

/** A parlay pays the prices of its won legs multiplied. */
function getWinnings({ betItems, stake }: GradedBet): number {
  const price = betItems.reduce((product, { grade, ap }) => {
    return grade === 'WIN' ? product * americanToDecimalPrice(ap) : product
  }, 1)
  return readAmount(stake) * (price - 1)
}

interface BetResults {
  tally: Tally
  /** The stakes of the bets that were won or lost. */
  risked: number
  profit: number
}

export function getResults(bets: readonly GradedBet[]): BetResults {
  const tally = { ...EMPTY_TALLY }
  let risked = 0
  let profit = 0
  for (const bet of bets) {
    const grade = getBetGrade(bet)
    tally[grade]++
    if (grade === 'PUSH') continue
    risked += readAmount(bet.stake)
    profit += grade === 'WIN' ? getWinnings(bet) : -readAmount(bet.stake)
  }
  return { tally, risked, profit }
}
