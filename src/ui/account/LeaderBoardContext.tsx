/*
 * Loads the top ten and listens to the daily leaderboard through store actions, again whenever the
 * user or the app state changes. The load needs a user id and an active app, while the listener
 * starts regardless. Cleanup ends both before the effect runs anew.
 */
import { useContext, useEffect, type ReactNode } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { AppStateContext } from '@/platform/appState'
import { sendQueryFailure } from '@/services/queryFailure'
import { getDailyLeaderBoard, getTop10Users } from '@/state/account/leaderboards'
import type { AppDispatch, RootState } from '@/state/store'

/**
 * Counted after the first attempt, so there are at most four requests.
 */
const MOST_RETRIES = 3

/** Keeps the store's leaderboard filled for the present user. Shows nothing of its own. */
export function LeaderBoardContext({ children }: { children?: ReactNode }) {
  const dispatch = useDispatch<AppDispatch>()
  const appState = useContext(AppStateContext)
  const userId = useSelector(({ settings }: RootState) => settings.user.uid)
  const isAnonymous = useSelector(({ settings }: RootState) => settings.user.isAnonymous ?? true)

  useEffect(() => {
    // Belongs to one run of the effect. Once cleanup clears it, no further retry starts, though a
    // request already under way still finishes.
    let isCurrent = true
    async function loadTop10() {
      for (let retryCounter = 0; isCurrent && retryCounter <= MOST_RETRIES; retryCounter++) {
        try {
          const { top10users } = await dispatch(getTop10Users(userId, isAnonymous))
          // An empty answer is retried like a failure, but never reported.
          if (top10users.length > 0) return
        } catch (error) {
          if (retryCounter > 0) continue
          const query = 'getLastWeek | getWeeklyLeaderBoard'
          sendQueryFailure({ userId, isAnonymous, retryCounter }, error, 'onGetTop10Users', query)
        }
      }
    }

    if (userId && appState === 'active') void loadTop10()
    const stopListening = dispatch(getDailyLeaderBoard(userId, isAnonymous))
    return () => {
      isCurrent = false
      stopListening()
    }
  }, [dispatch, userId, isAnonymous, appState])

  return children
}
