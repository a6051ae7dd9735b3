import type { CancelToken } from '@/platform/http'
import { LINE_KINDS, type LineSet } from '@/rules'
import { askOddsInChunks, type Reading } from '@/services/requests/askOdds'

const FAILURE = 'Lines query failed or responded with errors'

type Lines = { [Kind in keyof LineSet]: LineSet[Kind] }

/** Asks for the lines of all chunks of events at once and joins the answers. `reading`: what the list does without. */
export async function requestLinesOfChunks(
  chunks: readonly (readonly number[])[],
  template: string,
  variables: object,
  reading: Reading<Lines>,
  cancelToken: CancelToken,
): Promise<LineSet> {
  const answers = await askOddsInChunks<Lines>(template, variables, chunks, FAILURE, cancelToken, reading)
  const joined = LINE_KINDS.map((kind) => [kind, answers.flatMap((answer) => (answer[kind] ?? []) as unknown[])])
  return Object.fromEntries(joined) as LineSet
}
