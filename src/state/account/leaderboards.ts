import max from 'lodash/max'
import type { CollectionRef } from '@/platform/cloudStore'
import {
  cloudCollections,
  getPublicRef,
  type DailyLeaderboardDoc,
  type LeaderboardEntry,
} from '@/services/cloudCollections'
import { sendQueryFailure } from '@/services/queryFailure'
import { GET_TOP_10_USERS, GET_USER_POSITION } from '../actionTypes/leaderBoardActionTypes'
import { FIRST_PACK_SIZE } from '../slices/leaderBoardReducer'
import type { AppThunk } from '../store'
import { orNeutral } from './orNeutral'

const { DAILY_LEADERBOARD, WEEKLY_LEADERBOARD } = cloudCollections
const USERS = 'users'

type UserId = string | undefined

const doNothing = () => {}

/** Keeps the user's rank and row of the day in the store until the function that it gives is called. */
export const getDailyLeaderBoard =
  (userId: UserId, isAnonymous: boolean): AppThunk<() => void> =>
  (dispatch, getState) => {
    if (!userId || isAnonymous) return doNothing
    const setPosition = (position: Partial<LeaderboardEntry> | null) => {
      // The former user's listener may speak up once more before it stops.
      if (getState().settings.user.uid === userId) dispatch({ type: GET_USER_POSITION, payload: position })
    }
    try {
      const day = getPublicRef(DAILY_LEADERBOARD).doc('data')
      const stopRanking = day.onSnapshot((snapshot) => {
        const ranking = snapshot.data<Partial<DailyLeaderboardDoc>>()?.ranking ?? []
        const rank = ranking.indexOf(userId) + 1
        setPosition(rank ? { rank } : null)
      })
      const stopRow = day
        .collection(USERS)
        .where('userId', '==', userId)
        .onSnapshot(({ docs }) => setPosition(docs.at(-1)?.data<LeaderboardEntry>() ?? null))
      return () => {
        stopRow()
        stopRanking()
      }
    } catch (error) {
      sendQueryFailure({ userId }, error, 'getDailyLeaderBoard', 'DAILY_LEADERBOARD')
      return doNothing
    }
  }

/** The id of the last week: undefined when there is none, null when it could not be read. */
export const getLastWeek = (): Promise<string | undefined | null> =>
  orNeutral<string | undefined | null>(null, [{}, 'getLastWeek', 'WEEKLY_LEADERBOARD'], async () => {
    const { docs } = await getPublicRef(WEEKLY_LEADERBOARD).get()
    return max(docs.map(({ id }) => id))
  })

type Week = string | undefined | null

const rowsOf = (week: string): CollectionRef => getPublicRef(WEEKLY_LEADERBOARD).doc(week).collection(USERS)

/** The week's rows with ranks above `from`, up to `to`, best first. */
export async function getWeeklyLeaderBoard(from: number, to: number, week: Week): Promise<LeaderboardEntry[]> {
  if (!week) return []
  return orNeutral<LeaderboardEntry[]>([], [{ from, to, week }, 'getWeeklyLeaderBoard', 'getPublicRef'], async () => {
    const page = rowsOf(week).where('rank', '>', from).where('rank', '<=', to).orderBy('rank')
    return (await page.get()).docs.map((row) => row.data<LeaderboardEntry>())
  })
}

export async function getWeeklyPosition(id: UserId, week: Week): Promise<LeaderboardEntry | null> {
  if (!id || !week) return null
  return orNeutral<LeaderboardEntry | null>(null, [{ id, week }, 'getWeeklyPosition', 'getPublicRef'], async () => {
    const { docs } = await rowsOf(week).where('userId', '==', id).get()
    return docs.at(-1)?.data<LeaderboardEntry>() ?? null
  })
}

interface LastWeek {
  lastWeekID: Week
  top10users: LeaderboardEntry[]
  lastWeekPosition: LeaderboardEntry | null
}

/** The best of last week, with the user's own row of that week. */
export const getTop10Users =
  (userId: UserId, isAnonymous: boolean): AppThunk<Promise<LastWeek>> =>
  async (dispatch, getState) => {
    const lastWeekID = await getLastWeek()
    const top10users = await getWeeklyLeaderBoard(0, FIRST_PACK_SIZE, lastWeekID)
    const lastWeekPosition = isAnonymous
      ? null
      : (top10users.find((row) => row.userId === userId) ?? (await getWeeklyPosition(userId, lastWeekID)))
    const payload = { top10users, lastWeekID, lastWeekPosition }
    if (getState().settings.user.uid === userId) dispatch({ type: GET_TOP_10_USERS, payload })
    return payload
  }
