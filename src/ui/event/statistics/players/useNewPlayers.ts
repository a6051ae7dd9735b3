import type { Maybe } from 'corvane-data-formatter/wire'
import { useRef } from 'react'
import { createChannels } from '@/services/live/liveChannels'
import type { EventRosterRow } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { useLiveRows } from '@/state/hooks'
import { getRosters, type PlayerStatisticsRecord } from './participantEvent'

/** Whether a live row names a player whom neither roster holds; `asked` are those for whom they were loaded again. */
export function hasNewPlayer(
  rows: Maybe<readonly EventRosterRow[]>,
  players: PlayerStatisticsRecord,
  asked: ReadonlySet<number>,
): boolean {
  if (!rows?.length) return false
  const known = new Set(getRosters(players).map(({ erid }) => erid))
  return rows.some(({ erid }) => !known.has(erid) && !asked.has(erid))
}

type NewPlayers = {
  /** The game's id while it is played. */
  ids: number[]
  players: PlayerStatisticsRecord
  maxSequences: Maybe<MaxSequences>
  reload: () => Promise<unknown>
}

/** Loads a game's players again when somebody comes on whom the rosters don't know. */
export function useNewPlayers({ ids, players, maxSequences, reload }: NewPlayers): void {
  // Asked for once each, or a player whom the service doesn't know would be asked for without end.
  const asked = useRef(new Set<number>())
  const isAsking = useRef(false)
  const onRows = async (rows: EventRosterRow[] | undefined) => {
    if (isAsking.current || !hasNewPlayer(rows, players, asked.current)) return
    for (const { erid } of rows ?? []) asked.current.add(erid)
    isAsking.current = true
    await reload()
    isAsking.current = false
  }
  useLiveRows({
    key: '🏃🏼 EventRosters',
    request: { eventRoster: createChannels(ids) },
    maxSequences,
    onRows: ({ eventRoster }) => void onRows(eventRoster),
    onReconnect: (isGapTooLong) => void (isGapTooLong && reload()),
  })
}
