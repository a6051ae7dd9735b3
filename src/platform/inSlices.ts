const LONGEST_SLICE = 8

/** Lets touches and drawing that wait go first. */
export const nextTask = () => new Promise<void>((resolve) => setTimeout(resolve, 0))

/** Works through a long list without holding up touches and animations: a pause follows each few milliseconds. */
export async function inSlices<Item>(items: Iterable<Item>, work: (item: Item) => void): Promise<void> {
  let end = performance.now() + LONGEST_SLICE
  for (const item of items) {
    if (performance.now() > end) {
      await nextTask()
      end = performance.now() + LONGEST_SLICE
    }
    work(item)
  }
}
