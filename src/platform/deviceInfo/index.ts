import * as Application from 'expo-application'
import Constants from 'expo-constants'

/** Before the native build exists (development, web) the app's own manifest tells both. */
const manifest = Constants.expoConfig

export const deviceInfo: { bundleId: string; version: string } = {
  bundleId: Application.applicationId ?? manifest?.ios?.bundleIdentifier ?? manifest?.android?.package ?? '',
  version: Application.nativeApplicationVersion ?? manifest?.version ?? '',
}
