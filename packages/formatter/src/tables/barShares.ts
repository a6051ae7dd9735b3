import { getPercentage, isNaNArray } from '../core/numbers'
import type { StoredValue } from './statistics'

/** How much of a bar each side fills, in percent and not rounded. */
export interface BarShares {
  left: number
  right: number
}

export type BarShareFunction = (left: StoredValue, right: StoredValue, isLowerAdvantage?: boolean) => BarShares

export const getHalfPercentage = (): BarShares => ({ left: 50, right: 50 })

/** Keeps a side without anything visible beside one that has it all, and lets two empty sides share the bar. */
export function validateBarPercentage(own: number, other: number): number {
  if (!own && !other) return 50
  if (!own && other === 100) return 10
  if (own === 100 && !other) return 90
  return own
}

export const getPercentageValues: BarShareFunction = (left, right, isLowerAdvantage = false) => {
  if (isNaNArray(left, right)) return getHalfPercentage()
  const sum = Number(left) + Number(right)
  const leftShare = getPercentage(Number(isLowerAdvantage ? right : left), sum)
  const rightShare = getPercentage(Number(isLowerAdvantage ? left : right), sum)
  return { left: validateBarPercentage(leftShare, rightShare), right: validateBarPercentage(rightShare, leftShare) }
}

/** Meant for values of different sign; two fractions whose product is below 1 pass as well. */
export function shouldShiftBarValue(value: number, other: number): boolean {
  const product = value * other
  return product < 1 && product !== 0 && Math.abs(value) > Math.abs(other)
}

/** Sizes without signs, in which the distance between a positive and a negative value still shows. */
export function shiftBarValues(first: number, second: number): [number, number] {
  const sum = Math.abs(first) + Math.abs(second)
  return [
    shouldShiftBarValue(first, second) ? sum : Math.abs(first),
    shouldShiftBarValue(second, first) ? sum : Math.abs(second),
  ]
}

/** The bar of nearly every row; unlike `getPercentageValues` it copes with negative values. */
export const getPercentageBar: BarShareFunction = (left, right, isLowerAdvantage) => {
  if (isNaNArray(left, right)) return getHalfPercentage()
  const [first, second] = shiftBarValues(Number(left), Number(right))
  const isSumNegative = Number(left) < -Number(right)
  return isSumNegative
    ? getPercentageValues(second, first, isLowerAdvantage)
    : getPercentageValues(first, second, isLowerAdvantage)
}

export { getHalfPercentage as evenBarShares, validateBarPercentage as clampBarShare }
