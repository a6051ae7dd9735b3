import mapValues from 'lodash/mapValues'
import { appConfig } from '@/platform/config'

/** A phone without a connection is no fault of the app's. */
const UNREPORTED_MESSAGES = ['Network Error']

function isReported(cause: unknown): boolean {
  const message = (cause as { message?: unknown } | null | undefined)?.message
  return !UNREPORTED_MESSAGES.includes(message as string)
}

/** Queries carry what users enter: mail addresses, names, reports. */
const withoutQueries = (text: string): string => text.replace(/(\bhttps?:\/\/[^\s?#]*)[?#]\S*/gi, '$1')

interface Breadcrumb {
  message?: string
  data?: Record<string, unknown>
}

function cleanBreadcrumb<Crumb extends Breadcrumb>(crumb: Crumb): Crumb {
  const { message, data } = crumb
  // What was logged, whole, beside its text.
  const { arguments: _logged, ...told } = data ?? {}
  const cleanData = mapValues(told, (value) => (typeof value === 'string' ? withoutQueries(value) : value))
  return { ...crumb, ...(message && { message: withoutQueries(message) }), ...(data && { data: cleanData }) }
}

export const reporterSettings = {
  dsn: appConfig.SENTRY_DSN,
  enabled: Boolean(appConfig.SENTRY_DSN),
  environment: (appConfig.ENV ?? 'qa').toLowerCase(),
  maxBreadcrumbs: 5,
  normalizeDepth: 10,
  enableAutoSessionTracking: true,
  enableWatchdogTerminationTracking: false,
  // The phone's own layer would add the same requests once more, and uncut.
  enableNetworkBreadcrumbs: false,
  beforeBreadcrumb: cleanBreadcrumb,
  beforeSend: <Event>(event: Event, hint: { originalException?: unknown }): Event | null =>
    isReported(hint.originalException) ? event : null,
}
