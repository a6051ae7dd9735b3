import isEqual from 'lodash/isEqual'
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getFormattedPlays, playByPlayNormalizeMapper, type FormattedPlays, type PlayEntity } from './getFormattedPlays'

export interface HeldPlays extends FormattedPlays {
  /** By play and statistic, the sequence of the row that set it: rows can arrive late. */
  sequences?: Readonly<Record<string, Readonly<Record<string, number>>>>
}

export const NO_PLAYS: HeldPlays = { ids: [], entities: {} }

/** The rows without those that are older than what is held of the same statistic. A withdrawal counts however late. */
function dropStaleRows(held: NonNullable<HeldPlays['sequences']>, rows: readonly StatisticRow[]) {
  const sequences = { ...held }
  const copied = new Set<string>()
  const fresh = rows.filter((row) => {
    if (!row?.idty || !row.stat || typeof row.sequence !== 'number') return true
    const { idty, stat, sequence } = row
    if (sequences[idty]?.[stat] > sequence) return row.act === false
    if (!copied.has(idty)) {
      sequences[idty] = { ...sequences[idty] }
      copied.add(idty)
    }
    ;(sequences[idty] as Record<string, number>)[stat] = sequence
    return true
  })
  return { sequences, fresh }
}

/**
 * Folds rows into held plays. A withdrawn play is kept beside the shown ones as inactive: forgotten, it would come
 * back with its next row. Plays that didn't change keep their identity, so that their rows don't draw again.
 */
export function mergePlayByPlay(
  lid: Maybe<number>,
  spid: Maybe<number>,
  held: Maybe<HeldPlays>,
  rows: Maybe<readonly StatisticRow[]>,
): HeldPlays {
  const before = held?.entities ?? {}
  const { sequences, fresh } = dropStaleRows(held?.sequences ?? {}, rows ?? [])
  const { ids, entities } = getFormattedPlays(lid, spid, before, fresh)
  const merged: Record<string, PlayEntity> = {}
  for (const [id, play] of playByPlayNormalizeMapper(before, fresh)) {
    const next = entities[id] ?? play
    merged[id] = isEqual(before[id], next) ? before[id] : next
  }
  return { ids, entities: merged, sequences }
}
