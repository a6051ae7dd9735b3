import type { QuerySnapshot } from '@/platform/cloudStore'
import { cloudCollections, getUserDocRef, type FavoriteEventDoc } from '@/services/cloudCollections'
import { SAVE_FAVORITE_EVENTS, SET_FAVORITE_EVENT } from '../actionTypes/favoritesActionTypes'
import type { SliceAction } from '../slices/createReducer'
import { getUser } from './currentUser'

const { FAVORITE_EVENTS_COLLECTION, EVENTS } = cloudCollections

export const getFavoriteEvents = (uid: string) => getUserDocRef(FAVORITE_EVENTS_COLLECTION, uid).collection(EVENTS)

interface FavoriteChange {
  /** Absent while nobody is held: then the next user gets it. */
  userId: string | undefined
  eid: number
  isFavorite: boolean
  /** Start of the event. */
  date: number
}

async function writeFavorite({ userId, eid, isFavorite, date }: FavoriteChange): Promise<void> {
  const owner = userId || (await getUser()).uid
  if (!owner) return
  const event = getFavoriteEvents(owner).doc(String(eid))
  const favorite: FavoriteEventDoc = { date }
  await (isFavorite ? event.set(favorite) : event.delete())
}

/** Marks an event as favourite, or no longer. The action shows it at once; the listener corrects a refused write. */
export function favoriteEvent(change: FavoriteChange): SliceAction {
  writeFavorite(change).catch(() => {})
  return { type: SET_FAVORITE_EVENT, payload: { eid: change.eid, isFavorite: change.isFavorite } }
}

export const saveFavoriteEvents = (snapshot?: QuerySnapshot): SliceAction => ({
  type: SAVE_FAVORITE_EVENTS,
  payload: {
    removedItems: snapshot?.docChanges().flatMap(({ type, doc }) => (type === 'removed' ? [doc.id] : [])) ?? [],
    events: Object.fromEntries(snapshot?.docs.map(({ id }) => [id, true]) ?? []),
  },
})
