/*
 * Settles once, at load, the platform and whether this is a development build.
 */
import { Platform } from 'react-native'

export const isIOS = Platform.OS === 'ios'
export const isAndroid = Platform.OS === 'android'
export const isWeb = Platform.OS === 'web'
export const isProduction = !__DEV__
