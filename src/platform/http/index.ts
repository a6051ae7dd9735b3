import axios, { isAxiosError, isCancel, type AxiosResponse, type CancelToken, type CancelTokenSource } from 'axios'
import { reportConnection } from '../connection'

export { isCancel, type CancelToken, type CancelTokenSource }
export type HttpAnswer<T> = AxiosResponse<T>

interface HttpOptions {
  params?: Record<string, unknown>
  headers?: Record<string, string>
  cancelToken?: CancelToken
  /** Milliseconds until the request counts as failed; none when absent. */
  timeout?: number
}

// Errors end up in logs and reports, where the credentials among the headers have no business.
function dropHeaders(error: unknown): void {
  if (!isAxiosError(error)) return
  delete (error.config as Partial<typeof error.config>)?.headers
  delete error.request
  delete error.response?.request
}

const answered = new WeakSet<CancelToken>()
const failed = new WeakSet<CancelToken>()
const gapped = new WeakSet<CancelToken>()
const quiet = new WeakSet<CancelToken>()

/**
 * Whether a request with this token failed. Many loads answer a failure with what they hold, so that only the maker of
 * the token can tell that something is missing.
 */
export const hasFailed = (cancelToken: CancelToken): boolean => failed.has(cancelToken)
export const hasAnswer = (cancelToken: CancelToken): boolean => answered.has(cancelToken)
/** Whether an answer counts, but lacks something that is shown as well. */
export const hasGap = (cancelToken: CancelToken): boolean => gapped.has(cancelToken)
/** Whether the load goes on behind what is shown, which only its success may change. */
export const isQuiet = (cancelToken: CancelToken): boolean => quiet.has(cancelToken)

const noteIn = (tokens: WeakSet<CancelToken>) => (cancelToken: CancelToken | undefined) => {
  if (cancelToken) tokens.add(cancelToken)
}
export const noteAnswer = noteIn(answered)
export const noteFailure = noteIn(failed)
export const noteGap = noteIn(gapped)
export const noteQuiet = noteIn(quiet)

/** Whether the request failed without any word from the server: the network is gone, or the server is. */
export const isConnectionLost = (error: unknown): boolean => isAxiosError(error) && !error.response

/** A failure carries `message`, `response.status` and `config.params`; `isCancel` tells a cancelled request. */
export async function get<T>(url: string, options: HttpOptions = {}): Promise<HttpAnswer<T>> {
  try {
    // With an empty body in place of none, axios keeps the Content-Type header, which gateways look at on a GET too.
    const answer = await axios.request<T>({ ...options, url, method: 'get', data: '', transformRequest: () => '' })
    reportConnection(true)
    return answer
  } catch (error) {
    if (!isCancel(error)) {
      reportConnection(!isConnectionLost(error))
      noteFailure(options.cancelToken)
    }
    dropHeaders(error)
    throw error
  }
}

/** The body as it came, whatever the status. */
export async function getText(url: string, options: HttpOptions = {}): Promise<string> {
  const answer = await axios.request<string>({
    ...options,
    url,
    method: 'get',
    responseType: 'text',
    transformResponse: (body: string) => body,
    validateStatus: () => true,
  })
  return answer.data
}

// The library types the named export as a type only.
// eslint-disable-next-line import/no-named-as-default-member
export const createCancelSource = (): CancelTokenSource => axios.CancelToken.source()
