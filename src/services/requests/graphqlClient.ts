import { get, noteFailure, type CancelToken, type HttpAnswer } from '@/platform/http'
import { fillTemplate, type QueryVariables } from './fillTemplate'

interface GraphqlBody<Data> {
  data?: Data | null
  errors?: unknown[]
}

export type GraphqlAnswer<Data = Record<string, unknown>> = HttpAnswer<GraphqlBody<Data>>

/**
 * The service says 200 also when it failed: errors, and no root field beside them. A network that wants its user to log in
 * answers with a page of its own.
 */
export function isFailure(body: GraphqlBody<unknown> | null | undefined): boolean {
  const { data, errors } = body ?? {}
  return !data || (Boolean(errors?.length) && Object.values(data).every((root) => root === null))
}

/** A request that went out just before a tunnel may never be answered, and its screen would load for ever. */
const LONGEST_WAIT = 30_000

export interface GraphqlOptions {
  cancelToken?: CancelToken
  /** Milliseconds until the request counts as failed. */
  timeout?: number
}

export class GraphqlClient {
  private readonly headers: Record<string, string> = {}

  /** `servicePath`: the service name follows the address as a path segment, else the address stands for one service. */
  constructor(
    private readonly address: string,
    private readonly servicePath = false,
  ) {}

  setHeader(name: string, value: string): void {
    this.headers[name] = value
  }

  setHeaders(headers: Record<string, string>): void {
    Object.assign(this.headers, headers)
  }

  async graphiqlGet<Data = Record<string, unknown>>(
    serviceName: string,
    template: string,
    variables: QueryVariables = {},
    { cancelToken, timeout = LONGEST_WAIT }: GraphqlOptions = {},
  ): Promise<GraphqlAnswer<Data>> {
    const url = this.servicePath ? `${this.address}/${serviceName}` : this.address
    const query = fillTemplate(template, variables)
    const answer = await get<GraphqlBody<Data>>(url, { params: { query }, headers: this.headers, cancelToken, timeout })
    if (isFailure(answer.data)) noteFailure(cancelToken)
    return answer
  }
}

/**
 * Errors in place of some root fields: what came is worth showing, and whoever gave the token tries again for the rest.
 */
export function noteGaps({ data: body }: GraphqlAnswer<object>, cancelToken?: CancelToken): void {
  if (body?.errors?.length && Object.values(body.data ?? {}).includes(null)) noteFailure(cancelToken)
}

/** A root field of an answer. Errors beside the data don't matter: what came counts. */
export function readRoot<T>(answer: GraphqlAnswer<unknown> | null | undefined, root: string, whenAbsent: T): T {
  const data = answer?.data?.data as Record<string, T | null | undefined> | null | undefined
  return data?.[root] ?? whenAbsent
}

/**
 * A root field that the caller can't do without. Null is one too, where the service knows of nothing; an error in its
 * place isn't. Loads that answer a failure with what they hold give their token, by which whoever tries again learns of it.
 */
export function readAnswered<T>(
  { data: body }: GraphqlAnswer<unknown>,
  root: string,
  cancelToken?: CancelToken,
): T | null {
  const value = (body?.data as Record<string, T | null | undefined> | null | undefined)?.[root]
  if (value === undefined || (value === null && body?.errors?.length)) {
    noteFailure(cancelToken)
    throw new Error(`The odds service failed to answer "${root}"`)
  }
  return value
}
