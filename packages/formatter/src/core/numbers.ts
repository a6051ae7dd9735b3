import type { Maybe } from '../wire'

type NumberLike = Maybe<number | string>

/** "+" or "-" for a value that is written without its sign; "" for zero. */
export function getSymbol(value: NumberLike = 0): string {
  const number = Number(value)
  if (number === 0) return ''
  return number > 0 ? '+' : '-'
}

export const getSignText = getSymbol

export const withPlusSign = (value: NumberLike): string => (Number(value) > 0 ? `+${value}` : String(value ?? ''))

const ORDINAL_SUFFIXES = ['th', 'st', 'nd', 'rd']

export function getOrdinal(value: NumberLike): string {
  if (value == null || value === '' || Number.isNaN(value)) return ''
  const rest = Number(value) % 100
  return `${value}${ORDINAL_SUFFIXES[(rest - 20) % 10] ?? ORDINAL_SUFFIXES[rest] ?? 'th'}`
}

const QUARTER_SIGNS: Readonly<Record<number, string>> = { 0.25: '¼', 0.5: '½', 0.75: '¾' }
const QUARTER_VALUES: Readonly<Record<string, number>> = { '¼': 0.25, '½': 0.5, '¾': 0.75 }

/** 2.25 as "2¼", -0.5 as "½", 3 as "3": the sign is always dropped, callers put it in front. */
export function convertDecimalToFraction(value: NumberLike): string {
  const size = Math.abs(Number(value))
  const whole = Math.floor(size)
  // Quarters are exact in binary, so the difference finds them without a text being taken apart.
  const quarter = size === whole ? undefined : QUARTER_SIGNS[size - whole]
  if (quarter === undefined) return String(size)
  return whole === 0 ? quarter : `${whole}${quarter}`
}

/** Reads what `convertDecimalToFraction` writes, with or without a sign in front. */
export function convertFractionToDecimal(text: NumberLike): number {
  const written = String(text ?? '')
  const quarter = QUARTER_VALUES[written.slice(-1)]
  if (quarter === undefined) return Number(text ?? NaN)
  const head = written.slice(0, -1)
  const whole = head === '' || head === '+' || head === '-' ? 0 : Number(head)
  return head.startsWith('-') ? whole - quarter : whole + quarter
}

/** Rounds halves up; the epsilon lifts values that are stored just below a half, such as 1.005. */
export function toFixed(value?: NumberLike, decimals = 1): number | null {
  if (Number.isNaN(value)) return null
  const scale = 10 ** decimals
  return Math.round((Number(value) + Number.EPSILON) * scale) / scale
}

/** Whether any value is missing: absent, not a number, or the text "NaN". */
export const isNaNArray = (...values: unknown[]): boolean =>
  values.some((value) => value == null || value === 'NaN' || Number.isNaN(value))

export function getPercentage(part: NumberLike, whole: NumberLike): number {
  if (!part || !whole) return 0
  return (Number(part) / Number(whole)) * 100
}

/** 74 inches as 6’2”. */
export const getInchesToFeet = (inches: number): string => `${Math.floor(inches / 12)}’${inches % 12}”`
