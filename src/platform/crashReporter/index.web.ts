// The vendor's library is as large as the app's first screen, so the browser fetches it only where reports have an
// address, and after that screen. Reports made before wait for it.
import type * as SentryLibrary from '@sentry/react-native'
import { reporterSettings } from './settings'
import type { CrashReporter, ReportScope } from './types'

export type { CrashReporter, ReportScope } from './types'

type Sentry = typeof SentryLibrary
type Step = (scope: ReportScope) => void

async function load(): Promise<Sentry> {
  const library = await import('@sentry/react-native')
  library.init(reporterSettings)
  return library
}

const loading = reporterSettings.enabled ? load() : undefined
const withLibrary = (use: (library: Sentry) => void) => void loading?.then(use).catch(() => {})

/** What the blocks that run at this moment have set, outermost first. */
let running: Step[] = []

function recordInto(steps: Step[]): ReportScope {
  return {
    setUser: (user) => void steps.push((scope) => scope.setUser(user)),
    setTag: (name, value) => void steps.push((scope) => scope.setTag(name, value)),
    setContext: (name, context) => void steps.push((scope) => scope.setContext(name, context)),
  }
}

function capture(send: (library: Sentry, id: string) => void): string {
  const id = crypto
    .getRandomValues(new Uint8Array(16))
    .reduce((text, byte) => text + byte.toString(16).padStart(2, '0'), '')
  const steps = [...running]
  withLibrary((library) =>
    library.withScope((scope) => {
      steps.forEach((step) => step(scope))
      send(library, id)
    }),
  )
  return id
}

export const sentry: CrashReporter = {
  configureScope(configure) {
    const steps: Step[] = []
    configure(recordInto(steps))
    withLibrary((library) => steps.forEach((step) => step(library.getCurrentScope())))
  },
  withScope(run) {
    const outer = running
    running = [...outer]
    try {
      run(recordInto(running))
    } finally {
      running = outer
    }
  },
  captureException: (error) => capture((library, event_id) => library.captureException(error, { event_id })),
  captureMessage: (message) =>
    capture((library, event_id) => library.getCurrentScope().captureMessage(message, undefined, { event_id })),
}
