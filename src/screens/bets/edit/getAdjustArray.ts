import type { Maybe } from 'corvane-data-formatter/wire'
import { getSpreadValue, isTotalsMarketFormat } from '@/rules'

/** One point that a leg can be moved to. */
interface PointOption {
  key: number
  adj: number
  /** "+2½", "o47" */
  name: string
  index: number
}

const STEP = 0.5
const REACH = 50

/** The points around a leg's own. A total is never 0 or less. */
export function getAdjustArray(point: Maybe<number>, partid: number, marketFormat: string): PointOption[] {
  const middle = Number(point)
  const first = isTotalsMarketFormat(marketFormat) ? Math.max(middle - REACH, STEP) : middle - REACH
  const count = Math.ceil((middle + REACH - first) / STEP)
  return Array.from({ length: count }, (_, index) => {
    const adj = first + index * STEP
    return { key: adj, adj, name: getSpreadValue(adj, marketFormat, partid, false), index }
  })
}
