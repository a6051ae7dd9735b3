import get from 'lodash/get'
import { isProduction } from '@/platform/build'
import { sentry } from '@/platform/crashReporter'
import { SEND_SENTRY_QUERY_FAILURE_REPORTS } from '@/platform/featureFlags'
import { isCancel } from '@/platform/http'

const isEmpty = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value as object).length === 0)

/** Tells the crash reporter of a failed request, so that failures can be counted by function and by query. */
export function sendQueryFailure(
  queryArguments: unknown,
  error: unknown,
  functionName: string,
  queryName: string,
): void {
  if (!SEND_SENTRY_QUERY_FAILURE_REPORTS || !isProduction || isCancel(error)) return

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
