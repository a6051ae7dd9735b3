import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { createCancelSource } from '@/platform/http'
import { GAME_PROJECTION_STATISTICS_GROUP_BY_LID, getTeamStatisticsGroup, isLive, type EventGridRow } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { getTeamStatistics, liveUpdatesTeamStatistics } from '@/state/actions'
import { useLiveRows } from '@/state/hooks'
import type { AppDispatch, RootState } from '@/state/store'
import { fs } from '@/ui/responsiveSize'
import { TeamStatistics as Statistics, type AtsStatisticsByGroup } from '../statistics/TeamStatistics'

type TeamStatisticsProps = {
  event: EventGridRow
  atsStatistics?: AtsStatisticsByGroup
  isPreview?: boolean
  usePreviousSeason?: boolean
}

/** The figures that the store holds of a game, kept live while it is played. */
export function TeamStatistics({ event, ...options }: TeamStatisticsProps) {
  const { eid, lid, spid, status } = event
  const dispatch = useDispatch<AppDispatch>()
  const { events, maxSequences } = useSelector(({ stats }: RootState) => stats.teamStatistics)
  const loading = useSelector(({ stats }: RootState) => stats.loading)
  const group = getTeamStatisticsGroup(lid, spid) ?? ''
  const projection = GAME_PROJECTION_STATISTICS_GROUP_BY_LID[lid ?? '']
  useLiveRows({
    key: '🤼♂️ TeamStatistics',
    request: { statistics: isLive(status) ? createChannels([eid], [group]) : [] },
    maxSequences,
    onRows: (batch) => void dispatch(liveUpdatesTeamStatistics(batch)),
    onReconnect: (isGapTooLong) => {
      const statisticGroup = projection ? [group, projection] : [group]
      if (isGapTooLong) void dispatch(getTeamStatistics({ eid, statisticGroup }, createCancelSource().token))
    },
  })
  return (
    <View style={styles.inset}>
      <Statistics
        event={event}
        teamStatistics={events?.find((one) => one.eid === eid)}
        loadingStatistics={loading}
        {...options}
      />
    </View>
  )
}

const styles = StyleSheet.create({ inset: { width: '100%', paddingHorizontal: fs(15) } })
