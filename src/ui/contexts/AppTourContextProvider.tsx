/*
 * Holds the step of the guided tour and ties it to navigation. Starting sets step 1 and goes to
 * the root, and a listener resets the step to 0 once the top route is not allowed for it. A tour
 * that needs a sign-in first is only marked as requested; applying it later starts it after a
 * short delay, unless it was cancelled meanwhile.
 */
import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native'
import { useEffect, useRef, useState, type ReactNode } from 'react'

import { useNavigateToRoot } from '@/state/hooks'

import { AppTourContext } from './AppTourContext'

const LAST_STEP = 2
const START_DELAY = 500

/** The tour ends on every other route. */
const ROUTES_BY_STEP: Record<number, readonly string[]> = { 1: ['home', 'event'], 2: ['event'] }

type AppTourContextProviderProps = {
  children?: ReactNode
  navigationRef: NavigationContainerRefWithCurrent<ParamListBase>
}

export function AppTourContextProvider({ children, navigationRef }: AppTourContextProviderProps) {
  const [stepMark, setStepMark] = useState(0)
  const pendingTour = useRef(false)
  const startTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const navigateToRoot = useNavigateToRoot(navigationRef)

  useEffect(() => {
    const allowed = ROUTES_BY_STEP[stepMark]
    // Step 0 has no routes in the table, so nothing listens while no tour runs.
    if (!allowed) return
    // The returned unsubscribe function is the effect's cleanup, so a change of step replaces the
    // listener with one that checks the new routes.
    return navigationRef.addListener('state', () => {
      const route = navigationRef.getRootState()?.routes.at(-1)
      if (route && !allowed.includes(route.name)) setStepMark(0)
    })
  }, [navigationRef, stepMark])

  // Without this a timer still waiting at unmount would go on to navigate.
  useEffect(() => () => clearTimeout(startTimer.current), [])

  const startTour = () => {
    setStepMark(1)
    navigateToRoot()
  }

  const applyPendingTour = () => {
    if (!pendingTour.current) return
    // Cleared before the start, so one request starts one tour.
    pendingTour.current = false
    startTour()
  }

  const tour = {
    stepMark,
    startTour,
    // Step 1 leads to 2, and 2 back to 0, which ends the tour.
    toNextStep: () => setStepMark((step) => (step < LAST_STEP ? step + 1 : 0)),
    stopTour: () => setStepMark(0),
    pendingTour,
    onRequestingTour: () => {
      pendingTour.current = true
      navigationRef.navigate('logIn')
    },
    onCancelingTour: () => {
      pendingTour.current = false
    },
    onApplyingTour: () => {
      // A repeated call restarts the delay instead of adding a second timer. The request is read
      // only when the timer fires, so a cancellation during the delay still counts.
      clearTimeout(startTimer.current)
      startTimer.current = setTimeout(applyPendingTour, START_DELAY)
    },
  }

  return <AppTourContext.Provider value={tour}>{children}</AppTourContext.Provider>
}
