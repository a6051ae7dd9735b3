import { requestOdds } from '../requests/askOdds'
import type { QueryVariables } from '../requests/fillTemplate'
import { readRoot, type GraphqlAnswer } from '../requests/graphqlClient'
import { noteFailure, type CancelToken } from '@/platform/http'

type Data = Record<string, unknown>

export const ask = (
  template: string,
  variables: QueryVariables,
  cancelToken?: CancelToken,
): Promise<GraphqlAnswer<Data>> => requestOdds<Data>(template, variables, { cancelToken })

/** The answer's root field; without it the request counts as failed. */
export async function askRoot<T>(
  root: string,
  template: string,
  variables: QueryVariables,
  cancelToken?: CancelToken,
): Promise<T> {
  const value = readRoot<T | null>(await ask(template, variables, cancelToken), root, null)
  if (value === null) {
    noteFailure(cancelToken)
    throw new Error(`The odds service answered without "${root}"`)
  }
  return value
}

/** The root field of an answer. Null is one too, where the service knows of nothing; an error in its place isn't. */
export function readAnswered<T>({ data: body }: GraphqlAnswer<Data>, root: string): T | null {
  const value = body?.data?.[root] as T | null | undefined
  if (value === undefined || (value === null && body?.errors?.length)) {
    throw new Error(`The odds service failed to answer "${root}"`)
  }
  return value
}

/** Runs over the items with at most `limit` runs at a time; results in the order of the items. */
export async function mapAtMost<Item, Value>(
  limit: number,
  items: readonly Item[],
  run: (item: Item) => Promise<Value>,
): Promise<Value[]> {
  const values: Value[] = new Array(items.length)
  let next = 0
  let hasFailed = false
  async function work() {
    while (next < items.length && !hasFailed) {
      const index = next++
      try {
        values[index] = await run(items[index])
      } catch (error) {
        hasFailed = true
        throw error
      }
    }
  }
  await Promise.all(Array.from({ length: Math.min(Math.max(limit, 1), items.length) }, work))
  return values
}

/** Ids of record keys are texts, which the service doesn't take for numbers. */
export const toIds = (ids: unknown): number[] =>
  (Array.isArray(ids) ? ids : [ids]).filter((id) => id !== undefined && id !== null && id !== '').map(Number)
