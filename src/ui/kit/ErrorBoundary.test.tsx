/*
 * Tests the error boundary with a child that throws while a shared flag is set, and with a fake
 * reporter that records its calls. One test follows a failure through its report, a failed retry
 * and a recovery; the other makes the reporter itself throw.
 */
import { fireEvent, render, screen } from '@testing-library/react'

import type { ReportScope } from '@/platform/crashReporter'

import { ErrorBoundary } from './ErrorBoundary'

/**
 * Read at each render of Screen, so a test can mend the screen between two presses. beforeEach
 * sets it again.
 */
let isBroken = true
const Screen = () => {
  if (isBroken) throw Object.assign(new Error('No season'), { name: 'SeasonError', stack: undefined })
  return <p>Odds</p>
}

const makeReporter = () => {
  const scope = { setTag: jest.fn(), setContext: jest.fn(), setUser: jest.fn() } satisfies ReportScope
  // The fake withScope runs its callback at once, so the calls on scope can be checked right after
  // render.
  const sentry = {
    withScope: jest.fn((run: (scope: ReportScope) => void) => run(scope)),
    captureException: jest.fn((_error: unknown) => 'id'),
  }
  return { scope, sentry }
}

beforeEach(() => {
  isBroken = true
  // Both React and the boundary log a caught error, which would fill the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

test('a screen that fails is reported, and comes back on a press', () => {
  const { scope, sentry } = makeReporter()
  render(
    <ErrorBoundary sentry={sentry}>
      <Screen />
    </ErrorBoundary>,
  )
  expect(screen.getByText('Something went wrong.')).toBeTruthy()
  expect(scope.setTag).toHaveBeenCalledWith('type', 'Error Boundary')
  expect(scope.setContext).toHaveBeenCalledWith(
    'crash_information',
    expect.objectContaining({ name: 'SeasonError', message: 'No season' }),
  )
  expect(sentry.captureException).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'APP_CRASH', message: 'Urgent, the application has crashed.' }),
  )

  // The screen is still broken, so this press draws it again, fails again and sends a second
  // report.
  fireEvent.click(screen.getByText('PLEASE PRESS HERE TO RELOAD'))
  expect(sentry.captureException).toHaveBeenCalledTimes(2)

  isBroken = false
  fireEvent.click(screen.getByText('PLEASE PRESS HERE TO RELOAD'))
  expect(screen.getByText('Odds')).toBeTruthy()
})

test('the way out shows even when the report fails', () => {
  const { sentry } = makeReporter()
  // Throws inside the boundary's own reporting, which must not cost the user the fallback.
  sentry.withScope.mockImplementation(() => {
    throw new Error('No reporter')
  })
  render(
    <ErrorBoundary sentry={sentry}>
      <Screen />
    </ErrorBoundary>,
  )
  expect(screen.getByText('Something went wrong.')).toBeTruthy()
})
