import { appConfig } from '@/platform/config'

/** A phone without a connection is no fault of the app's. */
const UNREPORTED_MESSAGES = ['Network Error']

export function isReported(cause: unknown): boolean {
  const message = (cause as { message?: unknown } | null | undefined)?.message
  return !UNREPORTED_MESSAGES.includes(message as string)
}

export const reporterSettings = {
  dsn: appConfig.SENTRY_DSN,
  enabled: Boolean(appConfig.SENTRY_DSN),
  environment: (appConfig.ENV ?? 'qa').toLowerCase(),
  maxBreadcrumbs: 5,
  normalizeDepth: 10,
  enableAutoSessionTracking: true,
  enableWatchdogTerminationTracking: false,
  beforeSend: <Event>(event: Event, hint: { originalException?: unknown }): Event | null =>
    isReported(hint.originalException) ? event : null,
}
