/*
 * Answers "unavailable" at once, without asking the user anything.
 */
import type { TrackingStatus } from './index'

export async function requestTrackingPermission(): Promise<TrackingStatus> {
  return 'unavailable'
}
