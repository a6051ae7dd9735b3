import type { Maybe } from 'corvane-data-formatter/wire'
import { isSpreadMarketFormat, isTotalsMarketFormat, OVER_PARTID } from '../markets'

const QUARTERS: Readonly<Record<number, string | undefined>> = { 0.25: '¼', 0.5: '½', 0.75: '¾' }
const QUARTER_VALUES: Readonly<Record<string, number | undefined>> = { '¼': 0.25, '½': 0.5, '¾': 0.75 }

/** The value without its sign: 2½ for 2.5 and for -2.5; a number unless it ends in exact quarters. */
export function convertDecimalToFraction(value?: Maybe<number | string>): string | number {
  const size = Math.abs(Number(value))
  const whole = Math.floor(size)
  const quarter = QUARTERS[size - whole]
  return quarter ? `${whole || ''}${quarter}` : size
}

/** The signed value of a text such as "-2½": a text for quarters, else a number. */
export function convertFractionToDecimal(value?: Maybe<number | string>): string | number {
  const text = String(value ?? '')
  const quarter = QUARTER_VALUES[text.slice(-1)]
  if (quarter === undefined) return Number(text)
  const head = text.slice(0, -1)
  // The head of "-½" is a bare sign.
  const whole = head === '-' || head === '+' ? 0 : Number(head)
  return String(head.startsWith('-') ? whole - quarter : whole + quarter)
}

/** The handicap or total of a price cell; "" for markets that have none. */
export function getSpreadValue(
  adj?: Maybe<number | string>,
  marketFormat?: Maybe<string>,
  partid?: unknown,
  skipOU?: Maybe<boolean>,
): string {
  const value = convertDecimalToFraction(adj) || ''
  if (isSpreadMarketFormat(marketFormat)) return value ? `${Number(adj) > 0 ? '+' : '-'}${value}` : 'PK'
  if (!isTotalsMarketFormat(marketFormat) || !value) return ''
  if (skipOU) return String(value)
  return `${partid === OVER_PARTID ? 'o' : 'u'}${value}`
}
