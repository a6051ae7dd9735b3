import isEqual from 'lodash/isEqual'
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getFormattedPlays, playByPlayNormalizeMapper, type FormattedPlays, type PlayEntity } from './getFormattedPlays'

export const NO_PLAYS: FormattedPlays = { ids: [], entities: {} }

/**
 * Folds rows into held plays. A withdrawn play is kept beside the shown ones as inactive: forgotten, it would come
 * back with its next row. Plays that didn't change keep their identity, so that their rows don't draw again.
 */
export function mergePlayByPlay(
  lid: Maybe<number>,
  spid: Maybe<number>,
  held: Maybe<FormattedPlays>,
  rows: Maybe<readonly StatisticRow[]>,
): FormattedPlays {
  const before = held?.entities ?? {}
  const { ids, entities } = getFormattedPlays(lid, spid, before, rows)
  const merged: Record<string, PlayEntity> = {}
  for (const [id, play] of playByPlayNormalizeMapper(before, rows)) {
    const next = entities[id] ?? play
    merged[id] = isEqual(before[id], next) ? before[id] : next
  }
  return { ids, entities: merged }
}
