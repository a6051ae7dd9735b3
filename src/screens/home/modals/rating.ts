import { showAlert, type AlertButton } from '@/platform/alert'
import { isAndroid } from '@/platform/build'
import { onPressRateApp, type AppRatedRecord } from '@/services/appAlerts'
import { loadByKey, saveByKey } from '@/services/storage'
import { storageKeys } from '@/services/storageKeys'

const DAY = 24 * 3_600_000
const MESSAGE =
  "If you enjoy this app, would you mind taking a moment to rate it? It won't take more than a minute." +
  `\n${' '.repeat(14)}\n\nThanks for your support!`

const remember = (record: Partial<AppRatedRecord>) => {
  // Unwritten, the question comes again at the next start.
  saveByKey(storageKeys.APP_RATED, record).catch(() => {})
}

const remindIn = (datesNextAlert: string) =>
  remember({ isAppRated: false, dateRemindLater: String(Date.now()), datesNextAlert })

/** Whole days have to pass: a date that can't be read never comes due. */
export const isRatingDue = ({ isAppRated, dateRemindLater, datesNextAlert }: AppRatedRecord, now: number): boolean =>
  !isAppRated && Math.trunc((now - parseInt(dateRemindLater, 10)) / DAY) >= Number(datesNextAlert)

function askForRating() {
  const buttons: AlertButton[] = [
    { text: 'Rate it Now', onPress: () => void onPressRateApp() },
    { text: 'No, Thanks', onPress: () => remember({ isAppRated: true }) },
    { text: 'Remind Me Later', onPress: () => remindIn('14') },
  ]
  // Android lays its buttons out from the right.
  showAlert('RATE THIS APP', MESSAGE, isAndroid ? buttons.reverse() : buttons, { cancelable: false })
}

/** Asks for a rating a week after the first start, and again two weeks after each postponement. */
export async function checkRating(): Promise<void> {
  const record = (await loadByKey(storageKeys.APP_RATED)) as AppRatedRecord | false
  if (!record) remindIn('7')
  else if (isRatingDue(record, Date.now())) askForRating()
}
