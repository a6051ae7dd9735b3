/*
 * Turns numbers into display texts and checks or strips typed stakes. The helpers share no state
 * and accept null or undefined, though they differ in what they make of them: an empty text, zero
 * or NaN. Grouping by commas works on text, after the decimals have been fixed.
 */
import type { Maybe } from 'corvane-data-formatter/wire'

export const ORDINAL_SUFFIXES = ['th', 'st', 'nd', 'rd'] as const

type NumberInput = Maybe<number | string>

/**
 * The suffix is looked up by the distance from 20 first, then by the last two digits: 21 gives
 * index 1, "st"; 11 gives -9 and then 11, neither of which exists, so it falls to "th".
 */
export function getOrdinal(value?: NumberInput): string {
  if (value === null || value === undefined || Number.isNaN(value)) return ''
  const rest = Number(value) % 100
  return `${value}${ORDINAL_SUFFIXES[(rest - 20) % 10] ?? ORDINAL_SUFFIXES[rest] ?? 'th'}`
}

/**
 * Text that is no number compares false with zero and so gets "-".
 */
export function getSymbol(value: NumberInput = 0): '+' | '-' | '' {
  const number = Number(value)
  if (number === 0) return ''
  return number > 0 ? '+' : '-'
}

/** The epsilon lifts values that are stored just below a half, such as 1.005. */
const roundTo = (value: number, digits: number): number => {
  const factor = 10 ** digits
  return Math.round((value + Number.EPSILON) * factor) / factor
}

export const toFixed = (value?: Maybe<number>, digits = 1): number | null =>
  Number.isNaN(value) ? null : roundTo(value === null ? 0 : Number(value), digits)

export const roundTwoDecimal = (value?: NumberInput): number => roundTo(Number(value), 2)

export const getPercentage = (part?: NumberInput, whole?: NumberInput): number =>
  Number(part) && Number(whole) ? (Number(part) / Number(whole)) * 100 : 0

export function numberWithCommasAndDecimal(value?: NumberInput, keepDecimals = false): string {
  // The lookahead needs the decimal point, so commas land in the whole part alone.
  const text = Number(value)
    .toFixed(2)
    .replace(/\d(?=(\d{3})+\.)/g, '$&,')
  return keepDecimals ? text : removeTrailingZeros(text)
}

export const numberWithCommas = (text?: NumberInput): string => String(text ?? '').replace(/\B(?=(\d{3})+(?!\d))/g, ',')

export function getMoneyFormat(value?: NumberInput, withCents = false): string {
  // A negative amount that rounds to zero would otherwise read "-0" or "-0.00".
  const text = (Number(value) || 0).toFixed(withCents ? 2 : 0).replace(/^-(?=[0.]+$)/, '')
  const [whole, cents] = text.split('.')
  return cents === undefined ? numberWithCommas(whole) : `${numberWithCommas(whole)}.${cents}`
}

/** Rotation numbers are known by their last three digits. */
export const formatRotation = (value?: NumberInput): string =>
  String(value ?? '')
    .slice(-3)
    .padStart(3, '0')

const STAKE_LIMIT = 100_000

/** Whether a stake entry may stand; an empty one may. */
export function isValidNumber(text?: Maybe<string>): boolean {
  // An empty entry must pass here, since Number('') is 0 and would be refused below.
  if (!text) return true
  const number = Number(text)
  return number !== 0 && number < STAKE_LIMIT && !text.includes('-')
}

/** Stakes are whole amounts, so points go like commas do. */
export const getCleanNumber = (text?: Maybe<string>): string => (text ?? '').replace('$', '').replace(/[,.]/g, '')

export const removeTrailingZeros = (text?: Maybe<string>): string => (text ?? '').replace(/\.00$/, '')

export const isNaNArray = (...values: unknown[]): boolean =>
  values.some((value) => value === null || value === undefined || Number.isNaN(value) || value === 'NaN')
