import { createContext } from 'react'

/** The guided tour of the home and event screens. */
export type AppTour = {
  /** 0 while no tour runs, else its step: 1 or 2. */
  stepMark: number
  startTour: () => void
  toNextStep: () => void
  stopTour: () => void
  /** Whether a tour was asked for by a user who must sign in first. */
  pendingTour: { current: boolean }
  onRequestingTour: () => void
  onCancelingTour: () => void
  /** Starts the requested tour, if one waits. */
  onApplyingTour: () => void
}

const doNothing = () => {}

export const AppTourContext = createContext<AppTour>({
  stepMark: 0,
  startTour: doNothing,
  toNextStep: doNothing,
  stopTour: doNothing,
  pendingTour: { current: false },
  onRequestingTour: doNothing,
  onCancelingTour: doNothing,
  onApplyingTour: doNothing,
})
