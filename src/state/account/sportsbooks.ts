/*
 * Requests the books of one region, sorts them for the user and puts both the plain and the sorted
 * list into the store. The runs share one tracker, so a newer load, of whatever region, makes an
 * older one drop its result, as does a change of user. A failed load that is still wanted is asked
 * for again, then with the choices held in the store. A failed request is reported and not thrown,
 * so callers get a record either way.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import sortBy from 'lodash/sortBy'
import { askAgain } from '@/platform/retryLater'
import { askOdds } from '@/services/requests/askOdds'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import { sportsbooksQuery } from '@/services/queries/reference'
import { sendQueryFailure } from '@/services/queryFailure'
import { readRows } from '@/services/readEvents'
import {
  GET_SPORTSBOOKS_SETTINGS,
  GET_SPORTSBOOKS_SETTINGS_FAILURE,
  GET_SPORTSBOOKS_SETTINGS_SUCCESS,
} from '../actionTypes/sportsbooksActionTypes'
import type { Sportsbook, SportsbooksState } from '../slices/sportsbooksReducer'
import type { AppThunk } from '../store'
import { trackLatestRun } from './latestRun'
import { orderSportsbooksByPreferred, updateSortedSportsbooks } from './sportsbookOrder'

const PATIENCE = 15_000

type SportsbooksSettings = Omit<SportsbooksState, 'loading' | 'isLoaded'>
type SportsbookRow = Omit<Sportsbook, 'image'> & { image?: { sizes?: { original?: string | null } | null } | null }

async function requestSportsbooks(catid: number): Promise<Sportsbook[]> {
  type Answer = { sportsbooksByCategory: Maybe<SportsbookRow>[] }
  const options = { timeout: PATIENCE }
  const { sportsbooksByCategory } = await askOdds<Answer>(sportsbooksQuery, { catid }, undefined, options)
  // This order becomes `defaultOrder`, which places the books that the user has not ranked.
  const rows = sortBy(readRows(sportsbooksByCategory), 'ord')
  return rows.map((row) => ({ ...row, image: row.image?.sizes?.original ?? '' }))
}

const startRun = trackLatestRun()

type Choices = { catid: number } & Pick<UserSettingsDoc, 'sportsbooksOrder' | 'preferredBooks'>

/**
 * Loads a region's books and puts them into the user's order, which is the held one where none is given. An empty
 * record after a failure, and when another region or user has come in between.
 */
export const getSportsbooksSettings =
  ({ catid, sportsbooksOrder, preferredBooks }: Choices): AppThunk<Promise<Partial<SportsbooksSettings>>> =>
  async (dispatch, getState) => {
    // Taken before the first wait, so that of two calls the later one counts, whichever answer
    // comes first.
    const isLatest = startRun()
    const { uid } = getState().settings.user
    const isWanted = () => isLatest() && getState().settings.user.uid === uid
    // The choices are an argument so that the repeat can leave them out and use those held once
    // the books have arrived.
    const load = async (chosen: Omit<Choices, 'catid'>) => {
      const sportsbooks = await requestSportsbooks(catid)
      if (!isWanted()) return {}
      const held = getState().settings
      const order = (chosen.sportsbooksOrder ?? held.sportsbooksOrder)?.[catid]
      const defaultOrder = sportsbooks.map(({ sbid }) => sbid)
      // An order for this region wins over the preferred books. An empty one does too, and leaves
      // the books sorted by `ord`.
      const sortedSportsbooks = order
        ? updateSortedSportsbooks(sportsbooks, order)
        : orderSportsbooksByPreferred(sportsbooks, defaultOrder, chosen.preferredBooks ?? held.preferredBooks)
      const payload = { sportsbooks, sortedSportsbooks, defaultOrder }
      dispatch({ type: GET_SPORTSBOOKS_SETTINGS_SUCCESS, payload })
      return payload
    }
    dispatch({ type: GET_SPORTSBOOKS_SETTINGS })
    try {
      return await load({ sportsbooksOrder, preferredBooks })
    } catch (error) {
      // A run that has been overtaken must not mark the newer one as failed, but its error is
      // still reported below.
      if (isWanted()) {
        dispatch({ type: GET_SPORTSBOOKS_SETTINGS_FAILURE })
        // Without books no price says whose it is. The choices may be others by then, so the held ones count.
        askAgain(async () => isWanted() && load({}))
      }
      const given = { catid, orderedBooksFromUser: sportsbooksOrder, preferredBooksFromUser: preferredBooks }
      sendQueryFailure(given, error, 'getSportsbooksSettings', 'sportsbooksQuery')
      return {}
    }
  }
