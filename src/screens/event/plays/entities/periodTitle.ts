/*
 * Names a period by its league: an ordinal with the league's unit up to its regular length, and
 * overtime counted from one after that.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { getOrdinal, HOCKEY_SHOOTOUT_PERIOD, NBA, NCAAB, NHL } from '@/rules'

const PERIODS_BY_LID: Readonly<Record<number, { label: string; maxPeriod: number } | undefined>> = {
  [NBA]: { label: 'quarter', maxPeriod: 4 },
  [NHL]: { label: 'period', maxPeriod: 3 },
  [NCAAB]: { label: 'half', maxPeriod: 2 },
}

/** The title over a period's plays: "2nd half", "2OT period", "1st overtime". */
export function getPeriodTitle(lid: Maybe<number>, period: number): string {
  // A missing or unknown league is told in quarters, like the NBA.
  const { label, maxPeriod } = PERIODS_BY_LID[Number(lid)] ?? PERIODS_BY_LID[NBA]!
  if (period <= maxPeriod) return `${getOrdinal(period)} ${label}`
  const overtime = period - maxPeriod
  if (lid !== NHL) return `${getOrdinal(overtime)} overtime`
  // Must come before the count: period 20 would otherwise read "17OT period".
  if (period === HOCKEY_SHOOTOUT_PERIOD) return `SO ${label}`
  return `${overtime > 1 ? overtime : ''}OT ${label}`
}
