import { isAndroid } from '@/platform/build'

import { sha256 } from './sha256'

const NO_NAME = 'TX'
const NEITHER_LETTER_NOR_BREAK = /[^A-Za-z \-]/g
const FIRST_LETTERS = /(?<![A-Za-z])[A-Za-z]/g
const BUCKET_SIZE = 214748365
const HOME_OFFSET = 31
const AWAY_OFFSET = 5
const DEGREES = 5.625
const ZERO_WIDTH_SPACE = '\u200B'

/** One or two letters that stand for a team without a logo. */
export function getInitials(name?: string | null): string {
  const letters = (name ?? '').replace(NEITHER_LETTER_NOR_BREAK, '').match(FIRST_LETTERS)
  return letters ? letters.slice(0, 2).join('') : NO_NAME
}

/** A badge's colour. The home side's hues and the away side's never meet. */
export function stringToHslColor(text: string, isHome?: boolean | null): string {
  const bytes = Array.from({ length: text.length }, (_, index) => text.charCodeAt(index) & 0xff)
  const bucket = Math.floor(parseInt(sha256(bytes).slice(0, 8), 16) / BUCKET_SIZE)
  const hue = Math.round((bucket + (isHome ? HOME_OFFSET : AWAY_OFFSET)) * DEGREES)
  return `hsl(${hue}, 81%, 53%)`
}

/** Android breaks a long label only where a blank of some kind stands. */
export const buildStringWithSoftHyphen = (text: string): string =>
  isAndroid ? text.split('-').join(`-${ZERO_WIDTH_SPACE}`) : text

export function stringToObject(text?: string | null, fallback: unknown = []): unknown {
  if (!text) return fallback
  try {
    return JSON.parse(text)
  } catch {
    return fallback
  }
}

export function toFirstCharUpperCase(value: unknown): string {
  if (typeof value !== 'string') return ''
  const [first = '', ...others] = value
  return first.toUpperCase() + others.join('').toLowerCase()
}

export const isEmptyString = (value: unknown): value is '' => value === ''
