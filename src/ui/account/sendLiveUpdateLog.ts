import { sentry } from '@/platform/crashReporter'
import { afterSendingReport } from '@/services/appAlerts'
import type { LiveUpdateLog } from '@/state/live/liveUpdateLog'

/** Reports what the live sockets did, newest first, and tells the user the report's code. */
export function sendLiveUpdateLog(liveUpdateLog: LiveUpdateLog): void {
  const newestFirst = Object.entries(liveUpdateLog).reverse()
  const logs = Object.fromEntries(newestFirst.map(([time, step], index) => [`#${index} ${time}`, step]))
  let code = '<Error>'
  sentry.withScope((scope) => {
    scope.setTag('type', 'User Report')
    scope.setContext('live_update_information', { logs })
    code = sentry.captureMessage('Live Update Logs')
  })
  afterSendingReport(code)
}
