import type { CancelToken } from '@/platform/http'
import { LINE_KINDS, type LineSet } from '@/rules'
import { askOddsInChunks, type Reading } from '@/services/requests/askOdds'

const FAILURE = 'Lines query failed or responded with errors'

/** Asks for the lines of all chunks of events at once and joins the answers. */
export async function requestLinesOfChunks(
  chunks: readonly (readonly number[])[],
  template: string,
  variables: object,
  reading: Reading<LineSet>,
  cancelToken: CancelToken,
): Promise<LineSet> {
  const answers = await askOddsInChunks<LineSet>(template, variables, chunks, FAILURE, cancelToken, reading)
  const joined = LINE_KINDS.map((kind) => [kind, answers.flatMap((answer) => (answer[kind] ?? []) as unknown[])])
  return Object.fromEntries(joined) as LineSet
}
