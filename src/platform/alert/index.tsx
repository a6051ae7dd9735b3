import { Alert } from 'react-native'
import type { ShowAlert } from './types'

export type { AlertButton } from './types'

export const showAlert: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, { cancelable: false, ...options })

/** The root mounts it once, above everything; phones draw their alerts themselves. */
export function AlertHost(): null {
  return null
}
