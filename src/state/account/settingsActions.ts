import isEqual from 'lodash/isEqual'
import type { OnKept } from '@/platform/cloudStore'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import { sendQueryFailure } from '@/services/queryFailure'
import * as types from '../actionTypes/settingsActionTypes'
import type { SliceAction } from '../slices/createReducer'
import type { SavedChoice } from '../slices/settingsReducer'
import type { AppThunk, RootState } from '../store'
import { getUser } from './currentUser'
import { settingsLoaded } from './fetchSettings'
import { trackLatestRun } from './latestRun'
import { findRegionCategoryId, getValidRegion } from './regions'
import { orderSportsbooksByPreferred, updateSortedSportsbooks } from './sportsbookOrder'
import { getSportsbooksSettings } from './sportsbooks'
import { trackChoices } from './trackChoices'
import { writeBooksOrder, writeUserSettings } from './userSettings'

type UserId = string | undefined

/** The overlay over the whole app. */
export const setGlobalLoading = (isLoading: boolean): SliceAction => ({
  type: types.SET_GLOBAL_LOADING,
  payload: isLoading,
})

/** The actions by which the store learns of a choice. */
interface Saved {
  type:
    | typeof types.SET_SETTINGS_SUCCESS
    | typeof types.SET_USER_SETTINGS_SUCCESS
    | typeof types.SET_ORDERED_SPORTSBOOKS_SUCCESS
  payload: SavedChoice
}

type Write = (onKept: OnKept) => Promise<void>

const openChoices = trackChoices()

/**
 * Tells the store as soon as the write is safe on this device, unless another user is held by then, and takes it back
 * when the cloud refuses. Rejects when the write fails.
 */
const save =
  (uid: UserId, write: Write, toAction: (state: RootState) => Saved): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await settingsLoaded()
    const isHeld = () => getState().settings.user.uid === uid
    const readHeld = () => {
      const { settings, sportsbooks } = getState()
      return { ...settings, sortedSportsbooks: sportsbooks.sortedSportsbooks }
    }
    let isTold = false
    const tell = (confirmed: Promise<void>) => {
      if (isTold || !isHeld()) return
      isTold = true
      const action = toAction(getState())
      const choice = openChoices.add({ ...action.payload }, readHeld())
      dispatch(action)
      confirmed.then(
        () => openChoices.confirm(choice),
        () => {
          const payload = openChoices.refuse(choice, readHeld())
          if (isHeld()) dispatch({ type: action.type, payload })
        },
      )
    }
    await write(tell)
    tell(Promise.resolve())
  }

/** Saves what the user has chosen; fields that are not given keep what is stored. */
export const setSettings =
  <Chosen extends UserSettingsDoc>(uid: UserId, chosen: Chosen): AppThunk<Promise<Chosen>> =>
  async (dispatch) => {
    const toAction = ({ settings, sportsbooks, categories }: RootState): Saved => {
      const { preferredBooks, region = settings.region } = chosen
      const isNewOrder = preferredBooks && !isEqual(preferredBooks, settings.preferredBooks)
      const sortedSportsbooks =
        isNewOrder && orderSportsbooksByPreferred(sportsbooks.sportsbooks, sportsbooks.defaultOrder, preferredBooks)
      const catid = findRegionCategoryId(region, categories) ?? settings.catid
      const payload = { ...chosen, catid, sortedSportsbooks: sortedSportsbooks ?? false }
      return { type: types.SET_SETTINGS_SUCCESS, payload }
    }
    await dispatch(save(uid, (onKept) => writeUserSettings(uid, chosen, onKept), toAction))
    return chosen
  }

export const setUserSettings =
  <Chosen extends UserSettingsDoc>(uid: UserId, chosen: Chosen): AppThunk<Promise<Chosen>> =>
  async (dispatch) => {
    const action: Saved = { type: types.SET_USER_SETTINGS_SUCCESS, payload: chosen }
    await dispatch(
      save(
        uid,
        (onKept) => writeUserSettings(uid, chosen, onKept),
        () => action,
      ),
    )
    return chosen
  }

interface BooksOrder {
  catid: number
  /** Ids of the region's books, in the user's order. */
  booksByCatid: number[]
}

/** Saves the order of one region's books. Without books there is no order, and the stored one stays. */
export const setOrderedBooks =
  (uid: UserId, chosen: BooksOrder): AppThunk<Promise<BooksOrder>> =>
  async (dispatch) => {
    const { catid, booksByCatid } = chosen
    if (booksByCatid.length === 0) return chosen
    const toAction = ({ settings, sportsbooks }: RootState): Saved => {
      const isNewOrder = !isEqual(settings.sportsbooksOrder?.[catid], booksByCatid)
      const sortedSportsbooks = isNewOrder && updateSortedSportsbooks(sportsbooks.sportsbooks, booksByCatid)
      const sportsbooksOrder = { ...settings.sportsbooksOrder, [catid]: booksByCatid }
      return { type: types.SET_ORDERED_SPORTSBOOKS_SUCCESS, payload: { sportsbooksOrder, sortedSportsbooks } }
    }
    await dispatch(save(uid, (onKept) => writeBooksOrder(uid, catid, booksByCatid, onKept), toAction))
    return chosen
  }

const startRegionRun = trackLatestRun()

/** Moves the user to another betting region and loads its books. Never rejects. */
export const setRegion =
  (name: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLatest = startRegionRun()
    try {
      const { uid } = await getUser()
      await settingsLoaded()
      const { categories, settings } = getState()
      const found = getValidRegion(name, categories)
      const region = found?.name ?? name
      const catid = found?.catid ?? settings.catid
      // Without it the next start shows the former region.
      writeUserSettings(uid, { region }).catch(() => {})
      await dispatch(getSportsbooksSettings({ catid }))
      const isWanted = isLatest() && getState().settings.user.uid === uid
      if (isWanted) dispatch({ type: types.SET_REGION_SUCCESS, payload: { region, catid } })
    } catch (error) {
      dispatch({ type: types.SET_REGION_FAILURE, payload: error })
      sendQueryFailure({ region: name }, error, 'setRegion', 'getSportsbooksSettings')
    }
  }
