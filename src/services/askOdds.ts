import type { CancelToken } from '@/platform/http'
import { services } from './clients'
import type { QueryVariables } from './fillTemplate'
import { ODDS_V2 } from './serviceNames'

/** The answer's data, whose root fields may each be absent. */
export async function askOdds<Data extends object>(
  template: string,
  variables: QueryVariables,
  cancelToken?: CancelToken,
): Promise<Partial<Data>> {
  const answer = await services.oddsv2.graphiqlGet<Data>(ODDS_V2, template, variables, { cancelToken })
  return answer?.data?.data ?? {}
}
