import difference from 'lodash/difference'
import { isCancel, isConnectionLost, noteAnswer, noteFailure, noteGap, type CancelToken } from '@/platform/http'
import { services } from './clients'
import type { QueryVariables } from './fillTemplate'
import { isRefused } from './graphqlClient'
import { ODDS_V2 } from './serviceNames'

/** What a caller makes of an answer. */
export interface Reading<Data> {
  /** The root fields that the caller can't do without; all but `shows` where none are named. */
  needs?: readonly (keyof Data & string)[]
  /** Those that it shows as well: without them the answer counts, but whoever made the token loads again. */
  shows?: readonly (keyof Data & string)[]
  /** Milliseconds until the request counts as failed. */
  timeout?: number
}

/**
 * The answer's data. It rejects when the answer lacks what the caller needs: the service says 200 also when it failed, with
 * errors and null, or nothing, in place of the fields. Null without an error is an answer: there is none.
 */
export async function askOdds<Data extends object>(
  template: string,
  variables: QueryVariables,
  cancelToken: CancelToken | undefined,
  { needs, shows = [], timeout }: Reading<Data> = {},
): Promise<{ [Root in keyof Data]?: Data[Root] | null }> {
  const options = { cancelToken, timeout }
  const { data: body } = await services.oddsv2.graphiqlGet<Data>(ODDS_V2, template, variables, options)
  const findRefused = (roots: readonly string[]) => roots.find((root) => isRefused(body, root))
  const counting = needs ?? difference(Object.keys(body?.data ?? {}), shows)
  const refused = findRefused(counting)
  const isEmpty = counting.length === 0 && Boolean(body?.errors?.length)
  if (!body?.data || body.error || refused || isEmpty) {
    noteFailure(cancelToken)
    throw new Error(`The odds service answered without "${refused ?? 'data'}"`)
  }
  noteAnswer(cancelToken)
  if (findRefused(shows)) noteGap(cancelToken)
  return body.data
}

/** Asks about all chunks of events side by side. One that fails, fails them all, with the message `failure`. */
export async function askOddsInChunks<Data extends object>(
  template: string,
  variables: QueryVariables,
  chunks: readonly (readonly number[])[],
  failure: string,
  cancelToken: CancelToken | undefined,
  reading?: Reading<Data>,
) {
  try {
    return await Promise.all(chunks.map((eid) => askOdds(template, { ...variables, eid }, cancelToken, reading)))
  } catch (error) {
    throw isCancel(error) || isConnectionLost(error) ? error : new Error(failure)
  }
}
