import { isCancel, type CancelToken } from '@/platform/http'
import { services } from './clients'
import type { QueryVariables } from './fillTemplate'
import type { GraphqlAnswer, GraphqlOptions } from './graphqlClient'
import { ODDS_V2 } from './serviceNames'

/** The answer as it came, for callers that look at its errors. */
export const requestOdds = <Data extends object>(
  template: string,
  variables: QueryVariables,
  options: GraphqlOptions,
): Promise<GraphqlAnswer<Data>> => services.oddsv2.graphiqlGet<Data>(ODDS_V2, template, variables, options)

/** The answer's data, whose root fields may each be absent. */
export async function askOdds<Data extends object>(
  template: string,
  variables: QueryVariables,
  cancelToken?: CancelToken,
  timeout?: number,
): Promise<Partial<Data>> {
  const answer = await requestOdds<Data>(template, variables, { cancelToken, timeout })
  return answer?.data?.data ?? {}
}

/** Asks about all chunks of events side by side. One that fails, or answers with an error, fails them all. */
export async function askOddsInChunks<Data extends object>(
  template: string,
  variables: QueryVariables,
  chunks: readonly (readonly number[])[],
  failure: string,
  cancelToken?: CancelToken,
): Promise<Partial<Data>[]> {
  const outcomes = await Promise.allSettled(
    chunks.map((eid) => requestOdds<Data>(template, { ...variables, eid }, { cancelToken })),
  )
  return outcomes.map((outcome) => {
    if (outcome.status === 'rejected') throw isCancel(outcome.reason) ? outcome.reason : new Error(failure)
    const body = outcome.value.data
    if ((body as { error?: unknown } | undefined)?.error) throw new Error(failure)
    return body?.data ?? {}
  })
}
