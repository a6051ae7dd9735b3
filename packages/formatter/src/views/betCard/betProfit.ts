import type { Maybe } from '../../wire'
import { readAmount } from './betResults'

/** "1,250.50" */
const formatAmount = (amount: number): string => amount.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',')

interface BetMoney {
  grade: Maybe<string>
  isPending: boolean
  stake: Maybe<string | number>
  toWinAmount: Maybe<number>
}

/** What a bet brought or cost: the stake until it is settled, nothing for a push or a cancelled one. */
export function formatBetProfit({ grade, isPending, stake, toWinAmount }: BetMoney): string {
  const isLost = grade === 'LOSS'
  const winnings = !grade || grade === 'WIN' ? readAmount(toWinAmount) : 0
  const text = `${isLost ? '-' : ''}$${formatAmount(isPending || isLost ? readAmount(stake) : winnings)}`
  return isPending ? text.replace(/\.00$/, '') : text
}
