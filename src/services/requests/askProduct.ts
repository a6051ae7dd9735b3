import has from 'lodash/has'
import set from 'lodash/set'
import { noteFailure } from '@/platform/http'
import { services } from './clients'
import type { QueryVariables } from './fillTemplate'
import { isRefused, type GraphqlOptions } from './graphqlClient'
import { TAVRIX_SERVICE } from './serviceNames'

const PATIENCE = 15_000

/** The root field of the product service's answer; undefined when the answer has none. */
export async function askProduct<Data>(
  root: string,
  template: string,
  variables: QueryVariables = {},
  options?: GraphqlOptions,
): Promise<Data | undefined> {
  try {
    const { data: body } = await services.tavrixService.graphiqlGet<Record<string, Data | null>>(
      TAVRIX_SERVICE,
      template,
      variables,
      { timeout: PATIENCE, ...options },
    )
    if (isRefused(body, root)) noteFailure(options?.cancelToken)
    return body?.data?.[root] ?? undefined
  } catch (error) {
    // Failures are reported with their query, and these hold mail addresses and what users write.
    if (has(error, 'config.params.query')) set(error as object, 'config.params.query', root)
    throw error
  }
}
