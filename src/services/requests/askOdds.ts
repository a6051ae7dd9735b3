import { isCancel, isConnectionLost, type CancelToken } from '@/platform/http'
import { services } from './clients'
import type { QueryVariables } from './fillTemplate'
import { isFailure, noteGaps, type GraphqlAnswer } from './graphqlClient'
import { ODDS_V2 } from './serviceNames'

/** The answer as it came, for callers that look at its errors. */
export const requestOdds = <Data extends object = Record<string, unknown>>(
  template: string,
  variables: QueryVariables,
  cancelToken?: CancelToken,
  timeout?: number,
): Promise<GraphqlAnswer<Data>> =>
  services.oddsv2.graphiqlGet<Data>(ODDS_V2, template, variables, { cancelToken, timeout })

/** The answer's data, whose root fields may each be absent. */
export async function askOdds<Data extends object>(
  template: string,
  variables: QueryVariables,
  cancelToken?: CancelToken,
  timeout?: number,
): Promise<Partial<Data>> {
  const answer = await requestOdds<Data>(template, variables, cancelToken, timeout)
  noteGaps(answer, cancelToken)
  return answer?.data?.data ?? {}
}

/** As `askOdds`, but rejects an answer without data: for what the session needs and no screen asks for again. */
export async function askOddsFirmly<Data extends object>(
  template: string,
  variables: QueryVariables,
  timeout?: number,
): Promise<Partial<Data>> {
  const { data: body } = await requestOdds<Data>(template, variables, undefined, timeout)
  if (isFailure(body)) throw new Error('The odds service answered without data')
  return body.data!
}

/**
 * Asks about all chunks of events side by side. One that fails, or answers with an error, fails them all; chunks without
 * data only where none has any. Cancelled requests and a lost connection keep their own errors.
 */
export async function askOddsInChunks<Data extends object>(
  template: string,
  variables: QueryVariables,
  chunks: readonly (readonly number[])[],
  failure: string,
  cancelToken?: CancelToken,
  /** Throws where an answer lacks what the chunk was asked for. */
  check: (answer: GraphqlAnswer<Data>) => void = () => {},
): Promise<Partial<Data>[]> {
  const outcomes = await Promise.allSettled(
    chunks.map(async (eid) => {
      const answer = await requestOdds<Data>(template, { ...variables, eid }, cancelToken)
      check(answer)
      noteGaps(answer, cancelToken)
      return answer
    }),
  )
  const bodies = outcomes.map((outcome) => {
    if (outcome.status === 'rejected') {
      const { reason } = outcome
      throw isCancel(reason) || isConnectionLost(reason) ? reason : new Error(failure)
    }
    const body = outcome.value.data
    if ((body as { error?: unknown } | undefined)?.error) throw new Error(failure)
    return body
  })
  if (bodies.length && bodies.every(isFailure)) throw new Error(failure)
  return bodies.map((body) => body?.data ?? {})
}
