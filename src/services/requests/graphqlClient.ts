import { get, type CancelToken, type HttpAnswer } from '@/platform/http'
import { fillTemplate, type QueryVariables } from './fillTemplate'

interface GraphqlBody<Data> {
  data?: Data | null
  errors?: unknown[]
  /** Where the whole answer is one. */
  error?: unknown
}

/**
 * Whether an error stands in place of a root field, which the services say with status 200; null alone is an answer. A
 * network that wants its user to log in answers with a page of its own.
 */
export const isRefused = (body: GraphqlBody<object> | null | undefined, root: string): boolean =>
  !body?.data || Boolean(body.errors?.length && (body.data as Record<string, unknown>)[root] == null)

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
  ): Promise<HttpAnswer<GraphqlBody<Data>>> {
    const url = this.servicePath ? `${this.address}/${serviceName}` : this.address
    const query = fillTemplate(template, variables)
    return get(url, { params: { query }, headers: this.headers, cancelToken, timeout })
  }
}
