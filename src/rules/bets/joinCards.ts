/*
 * Adds up the cards of single months into one. Pending bets and their sums come from each month,
 * while record, risk and profit come only from months with settled bets. The rates are worked out
 * anew from the sums, since percentages of months can't be added.
 */
import type { GroupedCustomBetItems } from 'corvane-data-formatter'
import { share } from './countInCents'
import { formatAmount } from './toWin'

/** One bet card of the cards of single months, the first month first. */
export function joinCards(months: readonly GroupedCustomBetItems[]): GroupedCustomBetItems {
  const card: GroupedCustomBetItems = {
    pending: {},
    settled: {},
    pendingWin: 0,
    pendingProfit: 0,
    totalRecord: '0-0-0',
    totalRisked: 0,
    totalProfit: '0',
    totalRoi: '0.00',
    winPercentage: '0.00',
  }
  for (const { pending, pendingWin, pendingProfit } of months) {
    Object.assign(card.pending, pending)
    card.pendingWin += pendingWin
    card.pendingProfit += pendingProfit
  }

  // `filter` makes a new list, so reversing it below leaves the caller's months in order. The last
  // month is then entered first.
  const settled = months.filter((month) => Object.keys(month.settled).length > 0)
  if (settled.length === 0) return card
  const record = [0, 0, 0]
  let profit = 0
  for (const month of settled.reverse()) {
    Object.assign(card.settled, month.settled)
    card.totalRisked += month.totalRisked
    for (const each of Object.values(month.settled)) profit += Number(each.profit)
    month.totalRecord.split('-').forEach((count, place) => (record[place] += Number(count)))
  }
  const [won, lost, pushed] = record
  // Pushes are named only when there are some: 3, 2 and 0 give "3-2". They don't count for the win
  // percentage, here 60.00.
  card.totalRecord = `${won}-${lost}${pushed ? `-${pushed}` : ''}`
  card.totalProfit = formatAmount(profit)
  card.totalRoi = share(Number(card.totalProfit), card.totalRisked)
  card.winPercentage = share(won, won + lost)
  return card
}
