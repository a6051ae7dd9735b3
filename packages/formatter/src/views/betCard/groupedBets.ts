/*
 * Splits a user's bets into pending and settled ones and computes the sums shown beside them. One
 * pass files each bet under its day in the given zone and adds up the money of the pending bets.
 * Settled days are then gathered into months, each with its own record and profit, and the overall
 * totals are built from those month results rather than from the bets again. Pending days are
 * sorted, while settled months and days keep the order in which the bets arrived.
 */
import { formatDateInZone } from '../../core/dates'
import type { Maybe } from '../../wire'
import { dayKeyInZone, endOfDayInZone, startOfDayInZone } from '../../zonedDates'
import {
  addTallies,
  EMPTY_TALLY,
  formatShare,
  formatTally,
  getResults,
  readAmount,
  toCents,
  type GradedBet,
} from './betResults'

/** Bets by day, "YYYY-MM-DD". */
type BetsByDay<Bet> = Record<string, Bet[]>

export interface SettledMonth<Bet> {
  bets: BetsByDay<Bet>
  /** "2-1", with pushes "2-1-1". */
  record: string
  risked: number
  profit: string
  roi: string
}

export interface GroupedBetItems<Bet> {
  /** The first day first. */
  pending: BetsByDay<Bet>
  /** By month, "MMM YYYY". */
  settled: Record<string, SettledMonth<Bet>>
  /** The money still at risk. */
  pendingWin: number
  /** What the pending bets may win. */
  pendingProfit: number
  totalRecord: string
  totalRisked: number
  totalProfit: string
  totalRoi: string
  winPercentage: string
}

interface DatedBet extends GradedBet {
  dt?: number
  toWinAmount?: Maybe<number>
}

type Totals = Pick<GroupedBetItems<never>, 'totalRecord' | 'totalRisked' | 'totalProfit' | 'totalRoi' | 'winPercentage'>

const NOTHING_SETTLED: Totals = {
  totalRecord: '0-0-0',
  totalRisked: 0,
  totalProfit: '0',
  totalRoi: '0.00',
  winPercentage: '0.00',
}

const MONTH_FORMAT = 'MMM YYYY'

/**
 * Day keys such as "2024-06-09" sort correctly as plain text, and objects keep such keys in
 * insertion order.
 */
const sortKeys = <Value>(record: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(
    Object.keys(record)
      .sort()
      .map((key) => [key, record[key]]),
  )

function groupDaysByMonth<Bet>(days: BetsByDay<Bet>, timezone: string): Record<string, BetsByDay<Bet>> {
  const months: Record<string, BetsByDay<Bet>> = {}
  for (const day of Object.keys(days)) {
    // "2024-06-12" is cut to "2024-06"; `??=` opens the month at its first day.
    const month = (months[day.slice(0, 'YYYY-MM'.length)] ??= {})
    month[day] = days[day]
  }
  // The short month key is turned into its display name only after grouping, so each month is
  // formatted once and not for each day.
  const getName = (month: string) => formatDateInZone(`${month}-01`, timezone, MONTH_FORMAT)
  return Object.fromEntries(Object.keys(months).map((month) => [getName(month), months[month]]))
}

function summarizeMonths<Bet extends DatedBet>(
  months: Record<string, BetsByDay<Bet>>,
): { settled: Record<string, SettledMonth<Bet>> } & Totals {
  const settled: Record<string, SettledMonth<Bet>> = {}
  let tally = EMPTY_TALLY
  let totalRisked = 0
  let totalProfit = 0
  for (const month of Object.keys(months)) {
    const results = getResults(Object.values(months[month]).flat())
    // Whole amounts lose their cents here, "12.00" becoming "12", while "12.50" stays as it is.
    settled[month] = {
      bets: months[month],
      record: formatTally(results.tally),
      risked: results.risked,
      profit: toCents(results.profit).replace(/\.00$/, ''),
      roi: formatShare(results.profit, results.risked),
    }
    tally = addTallies(tally, results.tally)
    totalRisked += results.risked
    // The total must agree with the months as they are printed.
    totalProfit = Number(toCents(totalProfit + Number(toCents(results.profit))))
  }
  // With no settled month the fixed texts are returned, so no share of a zero stake has to be
  // worked out.
  if (Object.keys(settled).length === 0) return { settled, ...NOTHING_SETTLED }
  // Pushes don't count towards the win percentage: a tally of 2 wins, 1 loss and 1 push gives 2 of
  // 3.
  return {
    settled,
    totalRecord: formatTally(tally),
    totalRisked,
    totalProfit: toCents(totalProfit),
    totalRoi: formatShare(totalProfit, totalRisked),
    winPercentage: formatShare(tally.WIN, tally.WIN + tally.LOSS),
  }
}

/** Bets come in the order of their time, so neighbours share a day and its conversion to the zone. */
function makeDayReader(timezone: string): (time?: number) => string {
  // The inverted range makes the first time fall outside it, which forces the first conversion.
  // Bets out of order would still get their right day, only with more conversions.
  let day = { start: Infinity, end: -Infinity, key: '' }
  // A bet without a time is filed under the current day.
  return (time = Date.now()) => {
    if (time < day.start || time > day.end) {
      day = {
        start: startOfDayInZone(time, timezone),
        end: endOfDayInZone(time, timezone),
        key: dayKeyInZone(time, timezone),
      }
    }
    return day.key
  }
}

/** Files the bets by day, settled days by month, and adds everything up. */
export function groupBets<Bet extends DatedBet>(
  bets: readonly Bet[],
  timezone: string,
  isPending: (bet: Bet) => boolean,
): GroupedBetItems<Bet> {
  // The reader remembers the last day of one zone, so every call needs its own.
  const readDay = makeDayReader(timezone)
  const pending: BetsByDay<Bet> = {}
  const settledDays: BetsByDay<Bet> = {}
  let pendingWin = 0
  let pendingProfit = 0
  for (const bet of bets) {
    const isOpen = isPending(bet)
    const days = isOpen ? pending : settledDays
    const day = (days[readDay(bet.dt)] ??= [])
    day.push(bet)
    // Settled bets stop here, because their money is added up by month in summarizeMonths.
    if (!isOpen) continue
    pendingWin += readAmount(bet.stake)
    pendingProfit += readAmount(bet.toWinAmount)
  }
  return {
    pending: sortKeys(pending),
    pendingWin,
    pendingProfit,
    ...summarizeMonths(groupDaysByMonth(settledDays, timezone)),
  }
}
