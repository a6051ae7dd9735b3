/** Runs over the items with at most `limit` runs at a time; results in the order of the items. */
export async function mapAtMost<Item, Value>(
  limit: number,
  items: readonly Item[],
  run: (item: Item) => Promise<Value>,
): Promise<Value[]> {
  const values: Value[] = new Array(items.length)
  let next = 0
  let hasFailed = false
  async function work() {
    while (next < items.length && !hasFailed) {
      const index = next++
      try {
        values[index] = await run(items[index])
      } catch (error) {
        hasFailed = true
        throw error
      }
    }
  }
  await Promise.all(Array.from({ length: Math.min(Math.max(limit, 1), items.length) }, work))
  return values
}
