/*
 * Starts Sentry on import, so that it runs before `sentry` can be used, and narrows the library to
 * the calls of `CrashReporter`.
 */
import * as Sentry from '@sentry/react-native'
import { reporterSettings } from './settings'
import type { CrashReporter } from './types'

export type { CrashReporter, ReportScope } from './types'

Sentry.init(reporterSettings)

export const sentry: CrashReporter = {
  configureScope: (configure) => configure(Sentry.getCurrentScope()),
  withScope: (run) => Sentry.withScope(run),
  captureException: (error) => Sentry.captureException(error),
  captureMessage: (message) => Sentry.captureMessage(message),
}
