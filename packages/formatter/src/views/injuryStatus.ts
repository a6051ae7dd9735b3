import { INJURY_STATUS } from '../core/injuryStatus'
import type { Maybe } from '../wire'

export interface InjuryStatusView {
  text: string
  /** A colour of the palette. */
  color: string
}

const UNLISTED_COLOR = 'red'

/** A code that the table doesn't know stands for itself. */
export function getInjuryStatusView(code: Maybe<string>): InjuryStatusView {
  const { text, color = UNLISTED_COLOR } = INJURY_STATUS[code ?? ''] ?? {}
  return { text: text || code || '', color }
}

const HIGHEST_PRIORITY = 1

export const isHighestInjuryPriority = (injury: Maybe<{ prio?: Maybe<number> }>): boolean =>
  injury?.prio === HIGHEST_PRIORITY
