import type { Maybe } from 'corvane-data-formatter/wire'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { cloudCollections, getUserDocRef } from '@/services/cloudCollections'
import type { QuerySnapshot } from '@/platform/cloudStore'
import { SAVE_FAVORITE_EVENTS } from '../actionTypes/favoritesActionTypes'
import type { RootState } from '../store'

const { FAVORITE_EVENTS_COLLECTION, EVENTS } = cloudCollections

const saveFavoriteEvents = (snapshot: QuerySnapshot) => ({
  type: SAVE_FAVORITE_EVENTS,
  payload: {
    removedItems: snapshot.docChanges().flatMap(({ type, doc }) => (type === 'removed' ? [doc.id] : [])),
    events: Object.fromEntries(snapshot.docs.map(({ id }) => [id, true])),
  },
})

/** Keeps the store's favourites of a range of dates in step with the cloud store. */
export function useFavorites({ from, to }: { from: Maybe<number>; to: Maybe<number> }): void {
  const dispatch = useDispatch()
  const uid = useSelector(({ settings }: RootState) => settings.user.uid)
  useEffect(() => {
    if (!uid || !from || !to) return
    return getUserDocRef(FAVORITE_EVENTS_COLLECTION, uid)
      .collection(EVENTS)
      .where('date', '>=', from)
      .where('date', '<=', to)
      .onSnapshot((snapshot) => dispatch(saveFavoriteEvents(snapshot)))
  }, [dispatch, uid, from, to])
}
