import { getTrackingPermissionsAsync, isAvailable, requestTrackingPermissionsAsync } from 'expo-tracking-transparency'

export type TrackingStatus = 'authorized' | 'denied' | 'unavailable'

/** Asks the user once; later calls give the answer that the phone keeps. */
export async function requestTrackingPermission(): Promise<TrackingStatus> {
  if (!isAvailable()) return 'unavailable'
  const known = await getTrackingPermissionsAsync()
  const { granted } = known.granted || !known.canAskAgain ? known : await requestTrackingPermissionsAsync()
  return granted ? 'authorized' : 'denied'
}
