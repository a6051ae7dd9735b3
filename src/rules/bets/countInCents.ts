import type { CustomBet, GroupedCustomBetItems } from 'corvane-data-formatter'
import { removeTrailingZeros } from '../numberTexts'
import { DECIMAL, LOSS, PUSH } from './betConstants'
import { gradeBetCardBet } from './betGrades'
import { formatAmount } from './toWin'

export const share = (part: number, whole: number): string =>
  whole === 0 ? '0.00' : formatAmount((part / whole) * 100)

function getProfit({ betItems, stake, toWinAmount }: CustomBet): number {
  const grade = gradeBetCardBet(betItems)
  if (grade === PUSH) return 0
  // A stake may have fractions of a cent; its row rounds them like this.
  return grade === LOSS ? -Number((Number(stake) || 0).toFixed(DECIMAL)) : Number(formatAmount(Number(toWinAmount)))
}

/**
 * The card with each settled month's profit as the sum of what its bets say, which are paid in whole cents. The formatter
 * adds up fractions of cents: its months differ from their rows, and its total from one time zone to the next.
 */
export function countInCents(card: GroupedCustomBetItems): GroupedCustomBetItems {
  const settled = Object.entries(card.settled).map(([name, month]) => {
    const profits = Object.values(month.bets).flat().map(getProfit)
    const profit = formatAmount(profits.reduce((sum, each) => sum + each, 0))
    return [name, { ...month, profit: removeTrailingZeros(profit), roi: share(Number(profit), month.risked) }]
  })
  return { ...card, settled: Object.fromEntries(settled) as GroupedCustomBetItems['settled'] }
}
