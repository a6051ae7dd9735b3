import type { Maybe } from '../wire'

const HAS_SURROGATES = /[\ud800-\udfff]/

/** Counts characters, not code units, so that no character is cut in half. */
export function firstLetters(text: Maybe<string>, count: number): string {
  if (!text) return ''
  return HAS_SURROGATES.test(text) ? Array.from(text).slice(0, count).join('') : text.slice(0, count)
}

/** "A." for Alex; "" without a name. */
export const getInitial = (firstName: Maybe<string>): string => (firstName ? `${firstLetters(firstName, 1)}.` : '')

/** "A. Rivers"; a first name that stands alone stays whole. */
export const joinInitialAndName = (
  firstName: Maybe<string>,
  lastName: Maybe<string>,
  shownLastName = lastName,
): string => `${firstName && lastName ? getInitial(firstName) : (firstName ?? '')} ${shownLastName ?? ''}`
