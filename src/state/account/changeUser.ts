import isEmpty from 'lodash/isEmpty'
import type { PlatformUser } from '@/platform/auth'
import { sentry } from '@/platform/crashReporter'
import { sendQueryFailure } from '@/services/queryFailure'
import { loadByKey, saveByKey } from '@/services/storage'
import { storageKeys } from '@/services/storageKeys'
import * as types from '../actionTypes/settingsActionTypes'
import type { AuthUser } from '../slices/settingsReducer'
import type { AppThunk } from '../store'
import { getUser } from './currentUser'
import { fetchSettings } from './fetchSettings'
import { trackLatestRun } from './latestRun'
import { getSportsbooksSettings } from './sportsbooks'

const { HAS_EVER_LOGGED_IN } = storageKeys

function setReporterUser({ uid, email, displayName, isAnonymous }: Partial<AuthUser>): void {
  const user =
    uid && !isAnonymous
      ? { id: uid, email: email ?? undefined, username: displayName ?? undefined }
      : { id: 'Unknown', username: 'Anonymous' }
  sentry.configureScope((scope) => scope.setUser(user))
}

async function readHasEverLoggedIn(isLoggedIn: boolean): Promise<boolean> {
  // A phone whose storage can't be read needs its settings and books all the same.
  if (await loadByKey(HAS_EVER_LOGGED_IN).catch(() => false)) return true
  if (isLoggedIn) saveByKey(HAS_EVER_LOGGED_IN, true).catch(() => {})
  return isLoggedIn
}

/** Nobody is held from here on. The region stays, so its books' prices stay too. */
const letGo = (): AppThunk<void> => (dispatch, getState) => {
  const { user, catid } = getState().settings
  if (!user.uid) return
  dispatch({ type: types.SET_USER, payload: { isAnonymous: true, hasEverLoggedIn: user.hasEverLoggedIn } })
  dispatch({ type: types.SET_REGION_SUCCESS, payload: { catid } })
}

const startRun = trackLatestRun()

/**
 * Takes over the user whom the auth platform reports, or who is signed in when it reports nobody, and loads the
 * settings. `isOpenApp` loads them also for the user already held. When users change quickly, the last one counts.
 */
export const changeUser =
  (reported: PlatformUser | null | undefined, isOpenApp: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLatest = startRun()
    dispatch({ type: types.CHANGE_USER })
    // The next one may take a minute to come.
    if (reported === null) dispatch(letGo())
    try {
      const current = await getUser()
      const user: Partial<AuthUser> = reported ?? current
      const { uid, isAnonymous = true } = user
      const hasEverLoggedIn = await readHasEverLoggedIn(!isAnonymous)
      if (!isLatest()) return
      setReporterUser(current)

      if (isOpenApp || uid !== getState().settings.user.uid) {
        const displayName = user.displayName || current.displayName
        dispatch({ type: types.SET_USER, payload: { ...user, isAnonymous, displayName, hasEverLoggedIn } })
        const settings = uid ? await dispatch(fetchSettings(uid, isAnonymous)) : {}
        // Odds need the region's books also where the account's settings can't be had.
        if (isEmpty(settings) && isLatest()) {
          await dispatch(getSportsbooksSettings({ catid: getState().settings.catid }))
        }
      }
      if (isLatest()) dispatch({ type: types.CHANGE_USER_SUCCESS })
    } catch (error) {
      if (isLatest()) dispatch({ type: types.CHANGE_USER_FAILURE, payload: error })
      sendQueryFailure({ user: reported?.uid, isOpenApp }, error, 'changeUser', 'fetchSettings')
    }
  }
