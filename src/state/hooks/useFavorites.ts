import type { Maybe } from 'corvane-data-formatter/wire'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { getFavoriteEvents, saveFavoriteEvents } from '../account/favorites'
import type { RootState } from '../store'

/** Keeps the store's favourites of a range of dates in step with the cloud store. */
export function useFavorites({ from, to }: { from: Maybe<number>; to: Maybe<number> }): void {
  const dispatch = useDispatch()
  // While users change the store's favourites are emptied: the former user's must not come in any more, and the same
  // user's have to come again.
  const uid = useSelector(({ settings }: RootState) => (settings.changingUser ? undefined : settings.user.uid))
  useEffect(() => {
    if (!uid || !from || !to) return
    return getFavoriteEvents(uid)
      .where('date', '>=', from)
      .where('date', '<=', to)
      .onSnapshot((snapshot) => dispatch(saveFavoriteEvents(snapshot)))
  }, [dispatch, uid, from, to])
}
