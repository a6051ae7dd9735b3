import { Linking } from 'react-native'

/** Both reject when the platform itself fails. */
export function canOpenAddress(address: string): Promise<boolean> {
  return Linking.canOpenURL(address)
}

/** Opens a web page, another app or, for a "mailto:" address, a mail draft; rejects when no app takes it. */
export async function openAddress(address: string): Promise<void> {
  await Linking.openURL(address)
}
