import get from 'lodash/get'
import { isProduction } from '@/platform/build'
import { sentry } from '@/platform/crashReporter'
import { SEND_SENTRY_QUERY_FAILURE_REPORTS } from '@/platform/featureFlags'
import { isCancel, isConnectionLost } from '@/platform/http'

const isEmpty = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value as object).length === 0)

/** By these the cloud store and the sign-in tell that they can't be reached. */
const OFFLINE_CODES: readonly unknown[] = ['unavailable', 'deadline-exceeded', 'auth/network-request-failed']

const isOffline = (error: unknown): boolean => isConnectionLost(error) || OFFLINE_CODES.includes(get(error, 'code'))

/** What failed is tried again and again: an outage would drown all other reports. */
const PAUSE = 10 * 60_000
const lastReports = new Map<string, number>()

function isReported(functionName: string, queryName: string): boolean {
  const key = JSON.stringify([functionName, queryName])
  const now = Date.now()
  if (now - (lastReports.get(key) ?? -Infinity) < PAUSE) return true
  lastReports.set(key, now)
  return false
}

/**
 * Tells the crash reporter of a failed request, so that failures can be counted by function and by query. A lost
 * connection is no failure of ours.
 */
export function sendQueryFailure(
  queryArguments: unknown,
  error: unknown,
  functionName: string,
  queryName: string,
): void {
  if (!SEND_SENTRY_QUERY_FAILURE_REPORTS || !isProduction || isCancel(error) || isOffline(error)) return
  if (isReported(functionName, queryName)) return

  const message: unknown = get(error, 'message')
  const stringError = typeof error === 'string' ? error : undefined
  const information = {
    queryName,
    functionName,
    queryArguments,
    message,
    status: get(error, 'response.status'),
    query: get(error, 'config.params.query'),
    stringError,
  }

  sentry.withScope((scope) => {
    scope.setTag('type', 'Query Failure')
    scope.setTag('function', functionName)
    scope.setTag('query', queryName)
    scope.setContext(
      'dev_information',
      Object.fromEntries(Object.entries(information).filter(([, value]) => !isEmpty(value))),
    )
    // A new error: the one caught carries the request's settings.
    const report = new Error(String(message || stringError || `Error calling query named: ${queryName}`))
    report.name = functionName
    sentry.captureException(report)
  })
}
