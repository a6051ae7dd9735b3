import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { MLB, NHL } from '@/rules'

export type ProjectedScores = Readonly<Record<string, number | undefined>>

/** Where few goals or runs fall, a tenth counts. */
const LEAGUES_WITH_TENTHS: readonly unknown[] = [MLB, NHL]

const isScore = ({ stat, val }: StatisticRow) =>
  stat?.replace('home', '').replace('road', '') === 'score' && val !== '-'

/** By participant; what the service writes unreadably is not a number. */
export function getProjectedScores(rows: readonly StatisticRow[], lid: Maybe<number>): ProjectedScores {
  const decimals = LEAGUES_WITH_TENTHS.includes(lid) ? 1 : 0
  const scores: Record<string, number> = {}
  for (const row of rows) {
    if (isScore(row)) scores[row.partid ?? ''] = Number(parseFloat(row.val ?? '').toFixed(decimals))
  }
  return scores
}

export const hasPredictions = (scores: ProjectedScores): boolean => {
  const values = Object.values(scores)
  return values.length > 0 && values.every(Boolean)
}

/** Nothing unless both sides have a score. */
export const getTotal = (top: Maybe<number>, bottom: Maybe<number>): number | undefined =>
  top && bottom ? Math.round((top + bottom) * 10) / 10 : undefined
