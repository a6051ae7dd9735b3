import isEmpty from 'lodash/isEmpty'
import { askAgain } from '@/platform/retryLater'
import { FALLBACK_REGION } from '@/rules'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import { sendQueryFailure } from '@/services/queryFailure'
import * as types from '../actionTypes/settingsActionTypes'
import type { AppThunk } from '../store'
import { catchUpWithRegions, getValidRegion } from './regions'
import { getSportsbooksSettings } from './sportsbooks'
import { getUsername } from './usernames'
import { readUserSettings, writeUserSettings } from './userSettings'

/** A name for a user for whom the service made none up at once. */
const nameUser =
  (uid: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isNameless = () => {
      const { user, username } = getState().settings
      return user.uid === uid && !username
    }
    const username = isNameless() && (await getUsername())
    if (username === '') throw new Error('No name yet')
    if (!username || !isNameless()) return
    dispatch({ type: types.SET_USER_SETTINGS_SUCCESS, payload: { username } })
    await writeUserSettings(uid, { username })
  }

const loadSettings =
  (uid: string, isAnonymous: boolean): AppThunk<Promise<UserSettingsDoc>> =>
  async (dispatch, getState) => {
    const isHeld = () => getState().settings.user.uid === uid
    /** Ends the load when another user has come in meanwhile. */
    const whileHeld = async <Result>(step: Promise<Result>): Promise<Result> => {
      const result = await step
      if (!isHeld()) throw new Error('Another user has come in')
      return result
    }

    dispatch({ type: types.GET_SETTINGS })
    try {
      const stored = await whileHeld(readUserSettings(uid))
      // An absent order of books is one that isn't known yet.
      const loaded: UserSettingsDoc = { sportsbooksOrder: {}, ...stored }
      if (!isAnonymous && !stored.username) {
        const generated = { username: await whileHeld(getUsername()), isGeneratedUsername: true }
        await whileHeld(writeUserSettings(uid, generated))
        Object.assign(loaded, generated)
      }

      const { settings, categories } = getState()
      const region = getValidRegion(stored.region || settings.region || FALLBACK_REGION, categories)
      const catid = region?.catid ?? settings.catid
      loaded.catid = catid
      if (!stored.region) {
        const chosen = {
          catid,
          region: region?.name ?? settings.region,
          statesMessageDisplayed: settings.statesMessageDisplayed,
        }
        // Without it the next load fills the region in again.
        writeUserSettings(uid, chosen).catch(() => {})
        Object.assign(loaded, chosen)
      }

      const { sportsbooksOrder, preferredBooks } = stored
      await whileHeld(dispatch(getSportsbooksSettings({ catid, sportsbooksOrder, preferredBooks })))
      dispatch({ type: types.GET_SETTINGS_SUCCESS, payload: loaded })
      if (loaded.username === '') askAgain(() => dispatch(nameUser(uid)))
      // The list of regions may have come while the books loaded.
      await dispatch(catchUpWithRegions())
      return loaded
    } catch (error) {
      if (!isHeld()) return {}
      dispatch({ type: types.GET_SETTINGS_FAILURE, payload: error })
      sendQueryFailure({ uid }, error, 'fetchSettings', 'getSportsbooksSettings')
      return {}
    }
  }

let running: Promise<unknown> = Promise.resolve()

/** Loads the user's settings and books. An empty record after a failure, and when another user has come in between. */
export const fetchSettings =
  (uid: string, isAnonymous: boolean): AppThunk<Promise<UserSettingsDoc>> =>
  async (dispatch, getState) => {
    const load = () => {
      const loading = dispatch(loadSettings(uid, isAnonymous))
      running = loading
      return loading
    }
    const isMissing = (settings: UserSettingsDoc) => isEmpty(settings) && getState().settings.user.uid === uid
    const settings = await load()
    if (isMissing(settings)) {
      askAgain(async () => {
        if (getState().settings.user.uid === uid && isMissing(await load())) throw new Error('No settings yet')
      })
    }
    return settings
  }

/**
 * A choice that is saved while settings load has to wait: the load still brings the older value, and fills in what the
 * stored settings lack.
 */
export const settingsLoaded = (): Promise<unknown> => running
