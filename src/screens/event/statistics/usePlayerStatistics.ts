import type { EventRecord } from 'corvane-data-formatter/wire'
import { useRef } from 'react'
import { isFinal, isLive, type EventGridRow } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import type { EventRosterRow } from '@/services/live/subscriptionTypes'
import { useEffectWithoutMount, useLiveRows, useLoad } from '@/state/hooks'
import { mergeEventStatistics } from '@/state/live/mergeEventStatistics'
import { useEventWithPlayerStatistics } from '@/ui/event/statistics/players/participantEvent'
import { useWhileShown } from '@/ui/scaffolds'
import {
  getPlayerStatisticsGroup,
  hasNewPlayer,
  requestPlayerStatistics,
  type LoadedPlayers,
} from './requestPlayerStatistics'

const NO_PLAYERS: LoadedPlayers = { maxSequences: {} }

type PlayerStatisticsInput = { rawEvent: EventRecord; formattedEvent: EventGridRow }

/** A game with its players' figures, kept live while it is played. */
export function usePlayerStatistics({ rawEvent, formattedEvent }: PlayerStatisticsInput) {
  const { eid, es, spid } = rawEvent
  const { data, loading, waiting, reload, change } = useLoad('onRequestPlayerStats', NO_PLAYERS, (cancelToken) =>
    requestPlayerStatistics({ eid, spid }, cancelToken),
  )

  const ids = isLive(es) ? [eid] : []
  const { maxSequences } = data
  const onReconnect = (isGapTooLong: boolean) => void (isGapTooLong && reload())
  useLiveRows({
    key: '🧔 PlayerStatistics',
    request: { statistics: createChannels(ids, [getPlayerStatisticsGroup(spid)]) },
    maxSequences,
    onRows: ({ statisticsV2 }) =>
      change((held) => {
        const statisticsByGroups = mergeEventStatistics(held.statisticsByGroups, statisticsV2 ?? [])
        return statisticsByGroups === held.statisticsByGroups ? held : { ...held, statisticsByGroups }
      }),
    onReconnect,
  })

  // Somebody comes on who wasn't in the roster. Asked for once each, or a service that doesn't know him is asked for ever.
  const asked = useRef(new Set<number>())
  const isAsking = useRef(false)
  const onRosterRows = async (rows: EventRosterRow[] | undefined) => {
    if (isAsking.current || !hasNewPlayer(rows, data, asked.current)) return
    for (const { erid } of rows ?? []) asked.current.add(erid)
    isAsking.current = true
    await reload()
    isAsking.current = false
  }
  useLiveRows({
    key: '🏃🏼 EventRosters',
    request: { eventRoster: createChannels(ids) },
    maxSequences,
    onRows: ({ eventRoster }) => void onRosterRows(eventRoster),
    onReconnect,
  })
  // The last figures can come after the word that the game is over, when nobody listens any more.
  const isOver = isFinal(es)
  useEffectWithoutMount(() => {
    if (isOver) void reload()
  }, [isOver])

  const playerStatistics = useWhileShown(data)
  const participantEvent = useEventWithPlayerStatistics(formattedEvent, playerStatistics)
  return { participantEvent, loadingPlayerStats: loading, waitingPlayerStats: waiting }
}
