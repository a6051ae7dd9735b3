import { getCleanNumber } from '@/rules'

/** The stake after an entry. Stakes are whole amounts here: an entry that makes none changes nothing. */
export function toRisk(text: string, held: string): string {
  if (text === '') return ''
  if (text.includes('.')) return held
  const digits = getCleanNumber(text)
  return /^\d+$/.test(digits) && Number(digits) > 0 ? digits : held
}
