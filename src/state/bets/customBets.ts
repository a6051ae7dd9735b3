import type { QuerySnapshot } from '@/platform/cloudStore'
import { nextTask } from '@/platform/inSlices'
import { sendQueryFailure } from '@/services/queryFailure'
import { GET_CUSTOM_BETS } from '../actionTypes/betCardActionTypes'
import type { AppThunk } from '../store'
import { createBetBook } from './betBook'

const report = (error: unknown) => sendQueryFailure({}, error, 'getCustomBets', 'getCustomBets')

const book = createBetBook(report)

/** Snapshots tell what changed since the one before, so they are taken in their order. */
let lastTurn: Promise<void> = Promise.resolve()

const takeTurn =
  (snapshot?: QuerySnapshot): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const update = async () => {
      if (snapshot) await book.read(snapshot)
      const { settings, sportsbooks, betCard } = getState()
      const hasBets = Boolean(snapshot ?? betCard.groupedCustomBetItems.pending)
      if (!hasBets) return
      const { uid } = settings.user
      const groupedCustomBetItems = await book.group({
        userId: uid ?? '',
        timezone: settings.timezone,
        sportsbooks: sportsbooks.sortedSportsbooks ?? [],
      })
      // The card draws at once when it is told: grouping and drawing together would hold up a finger.
      await nextTask()
      if (getState().settings.user.uid !== uid) return
      const customPendingBets = Object.values(groupedCustomBetItems.pending).flat().length
      dispatch({ type: GET_CUSTOM_BETS, payload: { customPendingBets, groupedCustomBetItems } })
    }
    lastTurn = lastTurn.then(update).catch(report)
    return lastTurn
  }

/** Takes over the user's bets as the cloud store now has them. */
export const getCustomBets = (snapshot: QuerySnapshot) => takeTurn(snapshot)

/** Files the bets anew: by another zone, or with sportsbooks that came later. */
export const regroupCustomBets = () => takeTurn()
