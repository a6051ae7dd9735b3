/*
 * Converts prices between decimal, American and the other odds formats. For display, a decimal
 * price and an optional American one go through getOddText; for input, convertToDecimal reads a
 * typed price back into decimal. The two directions treat unknown formats differently: display
 * falls back to decimal, reading to American.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import {
  AMERICAN_ODD_FORMAT,
  DECIMAL_ODD_FORMAT,
  FRACTION_ODD_FORMAT,
  HONG_KONG_ODD_FORMAT,
  INDONESIAN_ODD_FORMAT,
  ITALIAN_ODD_FORMAT,
  MALAYSIAN_ODD_FORMAT,
  ODD_TYPE_SP,
  PERCENTAGE_ODD_FORMAT,
  WINNINGS_ODD_FORMAT,
} from './formats'

type NumberInput = Maybe<number | string>

/**
 * Missing and unreadable values count as 0, so the arithmetic below doesn't have to handle NaN
 * input.
 */
const toNumber = (value: NumberInput): number => Number(value) || 0

export function convertDecimalToAmerican(decimal?: NumberInput): number {
  const price = toNumber(decimal)
  // A decimal price of 1 wins nothing, and the formula below would divide by zero.
  if (price === 1) return 100
  return Math.round(price >= 2 ? (price - 1) * 100 : -100 / (price - 1))
}

export function convertAmericanToDecimal(american?: NumberInput): number {
  const price = toNumber(american)
  return Number((price >= 0 ? price / 100 + 1 : -100 / price + 1).toFixed(2))
}

/** What one unit staked wins. */
const getProfit = (american: number): number => (american > 0 ? american / 100 : 100 / Math.abs(american))

/**
 * A positive price is amount over 100, a negative one 100 over amount: 150 gives 3/2, -110 gives
 * 10/11.
 */
function getFractionText(american: number): string {
  let amount = Math.abs(american)
  let stake = 100
  // Whole numbers only, so that the fraction can be reduced.
  for (let i = 0; i < 4 && !Number.isInteger(amount); i++) {
    amount *= 10
    stake *= 10
  }
  amount = Math.round(amount)
  let divisor = amount
  // Euclid's algorithm: it ends with the greatest common divisor, which is 50 for 150 and 100.
  for (let rest = stake; rest;) [divisor, rest] = [rest, divisor % rest]
  return american > 0 ? `${amount / divisor}/${stake / divisor}` : `${stake / divisor}/${amount / divisor}`
}

const withPlus = (value: number, text: string): string => (value > 0 ? `+${text}` : text)

interface OddInput {
  decimal?: NumberInput
  american?: NumberInput
  numerator?: NumberInput
  denominator?: NumberInput
  oddsFormat?: Maybe<string>
  winningStake?: NumberInput
}

/** One price in the user's odds format; a format that is not known reads as decimal. */
export function getOddText({ decimal, american, numerator, denominator, oddsFormat, winningStake }: OddInput): string {
  if (decimal === ODD_TYPE_SP.VALUE) return ODD_TYPE_SP.LABEL
  if (numerator && denominator && oddsFormat === FRACTION_ODD_FORMAT) return `${numerator}/${denominator}`

  const price = toNumber(decimal)
  // An American price of 0 counts as missing and is derived from the decimal price.
  const ap = toNumber(american) || convertDecimalToAmerican(price)
  switch (oddsFormat) {
    case AMERICAN_ODD_FORMAT: {
      // Rounding the size and not the signed value sends halves away from zero: -110.5 becomes
      // -111, where Math.round alone gives -110.
      const whole = Math.sign(ap) * Math.round(Math.abs(ap))
      return withPlus(whole, String(whole))
    }
    case FRACTION_ODD_FORMAT:
      return getFractionText(ap)
    case HONG_KONG_ODD_FORMAT:
      return getProfit(ap).toFixed(2)
    case INDONESIAN_ODD_FORMAT:
      return withPlus(ap, (ap / 100).toFixed(2))
    case MALAYSIAN_ODD_FORMAT:
      // Above even money the Malaysian price turns negative: 2.5 gives -0.67, while 1.91 gives
      // 0.91.
      return (price <= 2 ? price - 1 : 1 / (1 - price)).toFixed(2)
    case ITALIAN_ODD_FORMAT:
      return (getProfit(ap) * 100).toFixed(2)
    case PERCENTAGE_ODD_FORMAT:
      return `${(price ? 100 / price : 0).toFixed(2)}%`
    case WINNINGS_ODD_FORMAT:
      return (getProfit(ap) * toNumber(winningStake)).toFixed(0)
    default:
      return price.toFixed(2)
  }
}

interface PriceInput {
  price?: NumberInput
  oddsFormat?: Maybe<string>
  winningStake?: NumberInput
}

function readPrice(price: number, oddsFormat: Maybe<string>, winningStake: number): number {
  switch (oddsFormat) {
    case DECIMAL_ODD_FORMAT:
      return price
    case PERCENTAGE_ODD_FORMAT:
      return 100 / price
    case WINNINGS_ODD_FORMAT:
      // Here the price is the amount won, so 91 on a stake of 100 is 1.91.
      return price / winningStake + 1
    case HONG_KONG_ODD_FORMAT:
      return price + 1
    case INDONESIAN_ODD_FORMAT:
      return price >= 0 ? price + 1 : 1 - 1 / price
    case MALAYSIAN_ODD_FORMAT:
      return price > 0 ? price + 1 : 1 - 1 / price
    default:
      // Formats without a case, American among them, are read this way: 150 gives 2.5 and -200
      // gives 1.5.
      return price > 0 ? 1 + price / 100 : 1 - 100 / price
  }
}

/** The decimal price of a price typed in any format; 0 when it makes none. */
export function convertToDecimal({ price, oddsFormat, winningStake }: PriceInput): number {
  // A zero price or a zero stake can divide to Infinity or NaN, which the check below turns into
  // 0.
  const decimal = readPrice(toNumber(price), oddsFormat, toNumber(winningStake))
  return Number.isFinite(decimal) ? decimal : 0
}
