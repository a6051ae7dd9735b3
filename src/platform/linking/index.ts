import { Linking } from 'react-native'

/**
 * Opens a web page, another app or, for a "mailto:" address, a mail draft; rejects when no app takes it. Nobody asks
 * before: Android denies all but web pages then, unless the app's manifest names them.
 */
export async function openAddress(address: string): Promise<void> {
  await Linking.openURL(address)
}
