import type { LineRecord, Maybe } from '../wire'

/** An entity of a market with its lines; a single line may stand without a list. */
export interface WithLines {
  lines?: Maybe<readonly LineRecord[] | LineRecord>
}

export const readLines = (entity?: Maybe<WithLines>): readonly LineRecord[] => {
  const lines = entity?.lines
  if (!lines) return []
  return Array.isArray(lines) ? (lines as readonly LineRecord[]) : [lines as LineRecord]
}
