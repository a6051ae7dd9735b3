import { useDispatch, useSelector } from 'react-redux'
import { createCancelSource } from '@/platform/http'
import { getPlayerStatisticsGroup, isLive, type EventGridRow } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { getPlayerStatistics, liveUpdatesPlayerStatistics } from '@/state/actions'
import { useLiveRows } from '@/state/hooks'
import type { AppDispatch, RootState } from '@/state/store'
import { useEventWithPlayerStatistics, type PlayerStatisticsRecord } from '../statistics/players/participantEvent'
import { useNewPlayers } from '../statistics/players/useNewPlayers'
import { TopPerformers as Performers } from '../topPerformers/TopPerformers'

const NOTHING: PlayerStatisticsRecord = {}

/** The leading players by what the store holds of a game, kept live while it is played. */
export function TopPerformers({ event }: { event: EventGridRow }) {
  const { eid, spid, status } = event
  const dispatch = useDispatch<AppDispatch>()
  const { events, maxSequences } = useSelector(({ stats }: RootState) => stats.playerStatistics)
  const players = (events?.find((one) => one.eid === eid) as PlayerStatisticsRecord | undefined) ?? NOTHING
  const reload = () => dispatch(getPlayerStatistics({ eid, spid }, createCancelSource().token))
  const ids = isLive(status) ? [eid] : []
  useLiveRows({
    key: '🧔 PlayerStatistics',
    request: { statistics: createChannels(ids, [getPlayerStatisticsGroup(spid)]) },
    maxSequences,
    onRows: (batch) => void dispatch(liveUpdatesPlayerStatistics(batch)),
    onReconnect: (isGapTooLong) => void (isGapTooLong && reload()),
  })
  useNewPlayers({ ids, players, maxSequences, reload })
  return <Performers participantEvent={useEventWithPlayerStatistics(event, players)} />
}
