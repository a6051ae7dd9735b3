import type { CancelToken } from '@/platform/http'
import { LINE_KINDS, type LineSet } from '@/rules'
import { askOddsInChunks } from '@/services/requests/askOdds'
import { readAnswered } from '@/services/requests/graphqlClient'

const FAILURE = 'Lines query failed or responded with errors'

/**
 * Asks for the lines of all chunks of events at once and joins the answers; one failed chunk fails them all, and so does
 * one without the `prices` that the list shows.
 */
export async function requestLinesOfChunks(
  chunks: readonly (readonly number[])[],
  template: string,
  variables: object,
  prices: readonly (keyof LineSet)[],
  cancelToken?: CancelToken,
): Promise<LineSet> {
  type Answer = { [Kind in keyof LineSet]: LineSet[Kind] | null }
  const answers = await askOddsInChunks<Answer>(template, variables, chunks, FAILURE, cancelToken, (answer) =>
    prices.forEach((kind) => readAnswered(answer, kind, cancelToken)),
  )
  const joined = LINE_KINDS.map((kind) => [kind, answers.flatMap((answer) => (answer[kind] ?? []) as unknown[])])
  return Object.fromEntries(joined) as LineSet
}
