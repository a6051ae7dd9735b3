import merge from 'lodash/merge'
import { toPromiseAll } from './promises'

export interface PipelineResult {
  result: Record<string, unknown>
  error: Record<string, unknown>
}

/** Reads what earlier stages gathered; rejects with a record of flags, as steps made by `tryCatch` do. */
export type Step = (gathered: PipelineResult) => unknown

/**
 * Runs the stages one after the other, the steps of a stage side by side. A failed step leaves its flags under `error`
 * and the rest still runs, unless it rejects with a fatal key.
 */
export async function loaderPipeline(
  stages: readonly (readonly Step[])[],
  fatalKeys: readonly string[] = [],
): Promise<PipelineResult> {
  if (!stages.length) throw new Error('A pipeline needs a stage')
  const gathered: PipelineResult = { result: {}, error: {} }
  for (const stage of stages) {
    const outcomes = await toPromiseAll(stage, gathered, fatalKeys)
    for (const outcome of outcomes) merge(gathered, outcome)
  }
  return gathered
}

/** Makes stages out of step factories that take the same arguments. */
export const mapClosures =
  <Args extends unknown[]>(...args: Args) =>
  (...factories: ((...args: Args) => Step)[]): Step[] =>
    factories.map((toStep) => toStep(...args))
