/*
 * Catches errors thrown while the tree below it renders, shows a fallback with a reload button and
 * sends a crash report. On a failure React first calls getDerivedStateFromError, which switches
 * render to the fallback, and then componentDidCatch, which logs and reports. Pressing the button
 * clears the flag and draws the children afresh; if they fail again, the whole cycle repeats,
 * report included. Errors from event handlers or asynchronous code do not reach a boundary.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { CrashReporter } from '@/platform/crashReporter'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { Touchable } from '../controls/Touchable'

/**
 * Every field is optional because the thrown value need not be an Error.
 */
type Failure = Partial<Error> & { isComponentError?: boolean }

type ErrorBoundaryProps = { sentry?: Pick<CrashReporter, 'withScope' | 'captureException'>; children?: ReactNode }

type ErrorBoundaryState = { hasError: boolean; error?: unknown }

function report(sentry: ErrorBoundaryProps['sentry'], thrown: unknown) {
  // Anything can be thrown, a null included.
  const { name, stack, message, isComponentError } = (thrown ?? {}) as Failure
  // Without a reporter nothing is sent, and the console lines in componentDidCatch are the only
  // trace.
  sentry?.withScope((scope) => {
    scope.setTag('type', 'Error Boundary')
    scope.setContext('crash_information', { name, stack, message, isComponentError })
    // Each crash is captured under the same name and message. What was really thrown travels in
    // the crash_information context, so that has to be set on the scope first.
    const crash = new Error('Urgent, the application has crashed.')
    crash.name = 'APP_CRASH'
    sentry.captureException(crash)
  })
}

/** Shows a way out in place of a tree that failed to draw, and reports the failure. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  state: ErrorBoundaryState = { hasError: false }

  /**
   * Runs during rendering, so it only returns the new state; side effects belong in
   * componentDidCatch.
   */
  static getDerivedStateFromError(error: unknown): ErrorBoundaryState {
    return { hasError: true, error }
  }

  componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
    console.error('error', error)
    console.error('errorInfo', errorInfo)
    try {
      report(this.props.sentry, error)
    } catch (failure) {
      // A boundary that fails itself would take the way out with it.
      console.error('The crash could not be reported', failure)
    }
  }

  /**
   * An arrow function keeps this bound when Fallback passes it on as a press handler. The failed
   * children were unmounted, so they start again with fresh state.
   */
  resetError = () => this.setState({ hasError: false })

  render() {
    return this.state.hasError ? <Fallback resetError={this.resetError} /> : this.props.children
  }
}

/**
 * Drawn by the boundary itself, so an error thrown in here is not caught by that same boundary but
 * goes to the next one above.
 */
export function Fallback({ resetError }: { resetError: () => void }) {
  return (
    <View style={styles.screen}>
      <Text size={22} align="center">
        Something went wrong.
      </Text>
      <Touchable style={styles.button} onPress={resetError}>
        <Text bold size={14} color="pistachio" align="center" numberOfLines={1} adjustsFontSizeToFit>
          PLEASE PRESS HERE TO RELOAD
        </Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: palette.white },
  button: {
    marginTop: fs(20),
    maxWidth: '90%',
    paddingHorizontal: fs(30),
    paddingVertical: fs(12),
    borderRadius: 50,
    backgroundColor: palette.black,
  },
})
