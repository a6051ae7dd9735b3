/*
 * Listens for the live play rows of one game and dispatches them to the store, whose
 * playsMaxSequences goes back into the subscription. The hook returns nothing; the components that
 * call it select the plays from the store themselves.
 */
import { useDispatch, useSelector } from 'react-redux'
import { createCancelSource } from '@/platform/http'
import { LIVE_OR_DELAYED_STATUS, type EventGridRow } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { getEventPlays, liveUpdatesPlayByPlay } from '@/state/actions'
import { useLiveRows } from '@/state/hooks'
import { getPlayByPlayGroup } from '@/state/plays/playByPlayGroups'
import type { AppDispatch, RootState } from '@/state/store'

/** Keeps the store's plays live while their game is played. */
export function usePlayByPlaySocket({ eid, lid, spid, status }: EventGridRow): void {
  const dispatch = useDispatch<AppDispatch>()
  const maxSequences = useSelector(({ plays }: RootState) => plays.playsMaxSequences)
  // A missing status counts as not played, which leaves the list of channels empty.
  const isPlayed = LIVE_OR_DELAYED_STATUS.includes(status ?? '')
  const game = { eid, lid: Number(lid), spid: Number(spid) }
  useLiveRows({
    key: '🏀 PlayByPlay',
    request: { statistics: isPlayed ? createChannels([eid], [getPlayByPlayGroup(spid)]) : [] },
    maxSequences,
    onRows: (update) => void dispatch(liveUpdatesPlayByPlay(game.lid, game.spid, update)),
    // After a short gap nothing is dispatched; only one that is too long asks for the game's plays
    // again.
    onReconnect: (isGapTooLong) => void (isGapTooLong && dispatch(getEventPlays(game, createCancelSource().token))),
  })
}
