import type { CustomBet } from 'corvane-data-formatter'
import { fs } from '@/ui/responsiveSize'

/** Space at the sides of the rows. */
export const PADDING_HORIZONTAL = fs(16)
export const PADDING_VERTICAL = fs(24)

/** How long a month takes to open or close, in milliseconds. */
export const UNFOLDING = 500

// All heights are known before anything is drawn, so that the list can leave out what is not in sight and a month can
// unfold without measuring.
export const HEIGHTS = {
  balance: fs(115),
  pending: fs(38),
  settled: fs(40),
  total: fs(76),
  noPendingBets: fs(76),
  noSettledBets: fs(30),
  month: fs(54),
  monthHeader: fs(50),
  dayHeader: fs(30),
  dayPadding: fs(8),
  bet: fs(70),
  separator: 1,
  parlayHeader: fs(40),
  parlayMargin: fs(4),
  parlayPadding: fs(8),
}

type BetsByDay = Readonly<Record<string, readonly CustomBet[]>>

export const isParlay = ({ betItems }: CustomBet): boolean => betItems.length > 1

export function getBetHeight(bet: CustomBet): number {
  const frame = isParlay(bet) ? HEIGHTS.parlayHeader + 2 * HEIGHTS.parlayMargin + HEIGHTS.parlayPadding : 0
  return frame + bet.betItems.length * (HEIGHTS.bet + HEIGHTS.separator)
}

/** Of one day. */
export const getBetsHeight = (bets: readonly CustomBet[]): number =>
  bets.reduce((height, bet) => height + getBetHeight(bet), HEIGHTS.dayHeader + 2 * HEIGHTS.dayPadding)

/** Of all days of a month. */
export const getHeight = (bets: BetsByDay): number =>
  Object.values(bets).reduce((height, day) => height + getBetsHeight(day), 0)
