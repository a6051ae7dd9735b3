import { convertAmericanToDecimal, convertDecimalToAmerican, DECIMAL_ODD_FORMAT } from '@/rules'

/** A price in both of the stored forms. */
export interface Price {
  ap: number
  pri: number
  /** Which of the two was typed; the other one is rounded. */
  isDecimalPrice?: boolean
}

/** The price of an entry in the user's odds format; nothing while the entry makes none. */
export function readPrice(text: string, oddsFormat: string): Price | undefined {
  const value = Number(text)
  if (oddsFormat === DECIMAL_ODD_FORMAT) {
    const isPrice = /^[1-9]\d*\.\d{2,3}$/.test(text) && value > 1
    return isPrice ? { pri: value, ap: convertDecimalToAmerican(value), isDecimalPrice: true } : undefined
  }
  const isPrice = /^[+-]\d{3,6}$/.test(text) && Math.abs(value) >= 100
  return isPrice ? { ap: value, pri: convertAmericanToDecimal(value), isDecimalPrice: false } : undefined
}
