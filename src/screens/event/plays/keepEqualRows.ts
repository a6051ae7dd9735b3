import isEqual from 'lodash/isEqual'

/**
 * The rows, where those that say the same as before are still the same objects. Each batch builds all rows of a game
 * anew, and only the changed ones must draw.
 */
export function keepEqualRows<Row extends { key: string }>(held: readonly Row[], rows: readonly Row[]): readonly Row[] {
  const heldByKey = new Map(held.map((row) => [row.key, row]))
  let isSame = held.length === rows.length
  const kept = rows.map((row, place) => {
    const before = heldByKey.get(row.key)
    const next = before && isEqual(before, row) ? before : row
    if (next !== held[place]) isSame = false
    return next
  })
  return isSame ? held : kept
}
