import { getOrdinal } from '../../core/numbers'
import { getOvertimeNumber } from '../../core/gameState/clock'

/** "2nd half" and "OVERTIME 2"; the first overtime has no number, but keeps the blank before it. */
export function getPeriodTitle(period: string | number, regulationPeriods: number, word: string): string {
  const overtime = Number(period) - regulationPeriods
  return overtime > 0 ? `OVERTIME ${getOvertimeNumber(overtime)}` : `${getOrdinal(period)} ${word}`
}
