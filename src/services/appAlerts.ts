import { showAlert } from '@/platform/alert'
import { isIOS } from '@/platform/build'
import { copyText } from '@/platform/clipboard'
import { addresses, appConfig } from '@/platform/config'
import { deviceInfo } from '@/platform/deviceInfo'
import { openLink } from './externalLinks'
import { saveByKey } from './storage'
import { storageKeys } from './storageKeys'

/** The answer to the question whether the user likes to rate the app. */
export interface AppRatedRecord {
  isAppRated: boolean
  /** Time of the answer: milliseconds, as text. */
  dateRemindLater: string
  /** After how many days to ask again, as text. */
  datesNextAlert: string
}

/** Offers to run a failed action again, as often as it fails. */
export function retry(action: () => Promise<unknown>, onPress: () => void = () => {}): void {
  showAlert('Something went wrong:', 'Please choose an option:', [
    { text: 'Retry', onPress: () => void action().catch(() => retry(action, onPress)) },
    { text: 'Cancel', style: 'cancel', onPress },
  ])
}

export function afterSendingReport(code: string): void {
  const message = `The code of your report is: ${code}, please copy the code and send it to the development team.`
  showAlert('Thank you for sending your report.', message, [
    { text: 'Copy the code', onPress: () => void copyText(code) },
    { text: 'OK', style: 'cancel' },
  ])
}

/** `onPress` follows every answer, also when the store's page does not open: start-up waits for it. */
export function newAppVersion(onPress: () => void): void {
  const page = isIOS ? addresses.appStorePage : `${addresses.playStore}/store/apps/details?id=${deviceInfo.bundleId}`
  showAlert('New version available!', 'Please update.', [
    { text: 'Update', onPress: () => void openLink(page).then(onPress) },
    { text: 'Not now', onPress },
  ])
}

export async function onPressRateApp(): Promise<void> {
  const rated: AppRatedRecord = { isAppRated: true, dateRemindLater: String(Date.now()), datesNextAlert: '14' }
  // The rating counts even where it can't be remembered.
  saveByKey(storageKeys.APP_RATED, rated).catch(() => {})
  const { IOS_REDIRECT_APP_STORE = '', ANDROID_REDIRECT_PLAY_STORE = '' } = appConfig.rate ?? {}
  void openLink(isIOS ? IOS_REDIRECT_APP_STORE : ANDROID_REDIRECT_PLAY_STORE)
}
