/** Keys that also tell equal rows apart: two games on one day against one team happen, and players of one name. */
export function toRowKeys<Row>(rows: readonly Row[], toKey: (row: Row) => string): string[] {
  const counts = new Map<string, number>()
  return rows.map((row) => {
    const key = toKey(row)
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    return count ? `${key} #${count}` : key
  })
}
