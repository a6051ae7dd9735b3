// A figure a person can compare: the median of several runs, beside what it stands against.

export interface Figure {
  name: string
  value: number
  unit: string
  /** What the figure is compared with, in words. */
  beside?: string
}

export const median = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]

function medianTime(run: () => unknown, runs = 15): number {
  run()
  const times: number[] = []
  for (let i = 0; i < runs; i++) {
    const start = performance.now()
    run()
    times.push(performance.now() - start)
  }
  return median(times)
}

/** Times work beside JSON.parse of the records that it works on. */
export function besideParse(name: string, records: unknown, run: () => unknown): Figure {
  const text = JSON.stringify(records)
  const parse = medianTime(() => JSON.parse(text))
  return { name, value: medianTime(run), unit: 'ms', beside: `JSON.parse of the same records ${parse.toFixed(2)} ms` }
}
