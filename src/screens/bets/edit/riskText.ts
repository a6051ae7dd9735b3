import type { Maybe } from 'corvane-data-formatter/wire'
import { getCleanNumber, isValidNumber, numberWithCommas } from '@/rules'

/** The stored stake as it is: whole or with cents, of any size. */
export const toRiskText = (stake: Maybe<number | string>): string => (Number(stake) ? String(stake) : '')

/** The amount after an entry. Stakes are typed in whole dollars; one that was stored with cents may keep them. */
export function cleanRisk(entry: string, held: string): string {
  const amount = entry.replace(/[$,]/g, '')
  if (held.includes('.') && amount.includes('.')) return /^\d{0,5}\.\d{0,2}$/.test(amount) ? amount : held
  const digits = getCleanNumber(entry).replace(/^[0\s]/, '')
  return /^\d+$/.test(digits) && isValidNumber(digits) ? digits : ''
}

/** "$1,250" */
export function showRisk(risk: string): string {
  const [whole, ...cents] = risk.split('.')
  return `$${[numberWithCommas(whole), ...cents].join('.')}`
}
