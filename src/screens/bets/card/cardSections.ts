/*
 * Turns the grouped bets into the data the card draws: balance figures, and sections made of a
 * header and typed rows. The pending section has a row for each day and a closing total, the
 * settled one a row for each month. A section without bets becomes a header that says so, unless
 * both are empty. Nothing here renders or keeps state.
 */
import type { CustomBet, GroupedCustomBetItems, SettledCustomMonth } from 'corvane-data-formatter'
import { getMoneyFormat, removeTrailingZeros } from '@/rules'
import type { ColorName } from '@/ui/palette'

export const BETS = 'BETS'
export const TOTAL = 'TOTAL'
export const PENDING = 'PENDING'
export const SETTLED = 'SETTLED'
export const COLLAPSIBLE = 'COLLAPSIBLE'
export const NO_PENDING_BETS = 'NO_PENDING_BETS'
export const NO_SETTLED_BETS = 'NO_SETTLED_BETS'

/**
 * `type` tells the variants apart, so a switch on it narrows the row to its own fields.
 */
export type BetCardListRow = { key: string } & (
  | { type: typeof BETS; day: string; isPending: true; bets: CustomBet[] }
  | { type: typeof TOTAL; totalWin: number; totalProfit: number }
  | ({ type: typeof COLLAPSIBLE; month: string } & SettledCustomMonth)
)

export type HeaderType = typeof PENDING | typeof SETTLED | typeof NO_PENDING_BETS | typeof NO_SETTLED_BETS

export interface BetCardSection {
  label: { type: HeaderType; value: string }
  data: BetCardListRow[]
}

/** One balance card. */
export interface BalanceFigure {
  value: string
  subValue: string
  color: ColorName
}

type Card = Partial<GroupedCustomBetItems>

const toColor = (value: number): ColorName => (value < 0 ? 'alizarinCrimson' : 'black')

export function getBalance(card: Card, pendingBets: number): Record<'roi' | 'record' | 'profit', BalanceFigure> {
  // The defaults replace undefined fields, so an empty card still yields complete figures.
  const { totalRoi = '0.00', totalRecord = '0-0', totalProfit = '0', totalRisked = 0, winPercentage = '0.00' } = card
  const profit = Number(totalProfit)
  // The sign is put before the dollar and the amount formatted without it: "-12.50" becomes
  // "-$12.50". A total of exactly "0" skips the formatting and reads "$0".
  return {
    roi: { value: `${totalRoi}%`, subValue: `${winPercentage}% win`, color: toColor(Number(totalRoi)) },
    record: { value: totalRecord, subValue: `${pendingBets} open bets`, color: 'black' },
    profit: {
      value: `${profit < 0 ? '-' : ''}$${totalProfit === '0' ? '0' : getMoneyFormat(Math.abs(profit), true)}`,
      subValue: `$${removeTrailingZeros(getMoneyFormat(totalRisked, true))} risked`,
      color: toColor(profit),
    },
  }
}

function getPendingSection({ pending = {}, pendingWin = 0, pendingProfit = 0 }: Card): BetCardSection {
  // Counts bets, not days, so days with empty lists still lead to the header without bets.
  const count = Object.values(pending).flat().length
  if (count === 0) return { label: { type: NO_PENDING_BETS, value: 'No pending bets to show' }, data: [] }
  const days = Object.entries(pending).map(([day, bets]): BetCardListRow => {
    return { type: BETS, key: `${PENDING} ${day}`, day, isPending: true, bets }
  })
  // The keys carry the section's name because BetCard puts the rows of both sections into one flat
  // list. The totals come from the card and are not added up here.
  return {
    label: { type: PENDING, value: `${count} PENDING BET${count > 1 ? 'S' : ''} TO BE GRADED` },
    data: [...days, { type: TOTAL, key: `${PENDING} ${TOTAL}`, totalWin: pendingWin, totalProfit: pendingProfit }],
  }
}

function getSettledSection({ settled = {} }: Card): BetCardSection {
  const months = Object.entries(settled)
  // Here the months are counted, not the bets within them.
  if (months.length === 0) return { label: { type: NO_SETTLED_BETS, value: 'No settled bets to show' }, data: [] }
  return {
    label: { type: SETTLED, value: 'SETTLED BETS' },
    data: months.map(([month, summary]) => ({ type: COLLAPSIBLE, key: `${SETTLED} ${month}`, month, ...summary })),
  }
}

/** Empty for a card without any bet. */
export function getSections(card: Card): BetCardSection[] {
  // Both sections are built first, so that a card with one kind of bet can still say that the
  // other is lacking.
  const sections = [getPendingSection(card), getSettledSection(card)]
  return sections.some(({ data }) => data.length > 0) ? sections : []
}
