/*
 * Loads a game's player figures and joins them to the formatted event for drawing. useLoad holds
 * the data: pushed rows are merged into it, while a long gap in the connection, a new player or
 * the end of the game loads it afresh.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { getPlayerStatisticsGroup, isFinal, isLive, type EventGridRow } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { useEffectWithoutMount, useLiveRows, useLoad } from '@/state/hooks'
import { mergeEventStatistics } from '@/state/live/mergeEventStatistics'
import { useEventWithPlayerStatistics } from '@/ui/event/statistics/players/participantEvent'
import { useNewPlayers } from '@/ui/event/statistics/players/useNewPlayers'
import { useWhileShown } from '@/ui/scaffolds'
import { requestPlayerStatistics, type LoadedPlayers } from './requestPlayerStatistics'

const NO_PLAYERS: LoadedPlayers = { maxSequences: {} }

type PlayerStatisticsInput = { rawEvent: EventRecord; formattedEvent: EventGridRow }

/** A game with its players' figures, kept live while it is played. */
export function usePlayerStatistics({ rawEvent, formattedEvent }: PlayerStatisticsInput) {
  const { eid, es, spid } = rawEvent
  const { data, loading, waiting, refresh, change } = useLoad('onRequestPlayerStats', NO_PLAYERS, (cancelToken) =>
    requestPlayerStatistics({ eid, spid }, cancelToken),
  )

  // Hooks can't be called conditionally, so a game that isn't live gets an empty list and both
  // subscriptions below ask for no event.
  const ids = isLive(es) ? [eid] : []
  const { maxSequences } = data
  useLiveRows({
    key: '🧔 PlayerStatistics',
    request: { statistics: createChannels(ids, [getPlayerStatisticsGroup(spid)]) },
    maxSequences,
    onRows: ({ statisticsV2 }) =>
      change((held) => {
        const statisticsByGroups = mergeEventStatistics(held.statisticsByGroups, statisticsV2 ?? [])
        // Returning held itself when the merge changed nothing keeps the object's identity, so an
        // update without news doesn't look like new data.
        return statisticsByGroups === held.statisticsByGroups ? held : { ...held, statisticsByGroups }
      }),
    // Rows missed during a long gap are fetched again as a whole; a shorter one starts no reload
    // here.
    onReconnect: (isGapTooLong) => void (isGapTooLong && refresh()),
  })

  useNewPlayers({ ids, players: data, maxSequences, reload: refresh })
  // The last figures can come after the word that the game is over, when nobody listens any more.
  const isOver = isFinal(es)
  // The dependency is a boolean, so a change from one final status to another doesn't load again.
  useEffectWithoutMount(() => {
    if (isOver) void refresh()
  }, [isOver])

  const playerStatistics = useWhileShown(data)
  const participantEvent = useEventWithPlayerStatistics(formattedEvent, playerStatistics)
  return { participantEvent, loadingPlayerStats: loading, waitingPlayerStats: waiting }
}
