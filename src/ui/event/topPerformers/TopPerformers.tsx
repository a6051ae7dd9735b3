import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { addDimensions, LEAGUES_WITH_HEADSHOTS, type StatisticSettingRow } from '@/rules'
import { useEqualParts } from '@/state/hooks'
import { TitleWithParticipants } from '@/ui/kit/TitleWithParticipants'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { ParticipantEvent } from '../statistics/players/participantEvent'
import { StatsContainer } from '../StatsContainer'
import { TOP_PERFORMERS_BY_LID } from './settings'
import { formatTopPerformers, type TopPerformersView } from './formatTopPerformers'

/** The leading players of both teams, in the leagues that compare them. */
export const TopPerformers = ({ participantEvent }: { participantEvent: ParticipantEvent }) =>
  participantEvent.statisticsByGroups.length > 0 &&
  TOP_PERFORMERS_BY_LID[participantEvent.lid ?? 0] && <Tables participantEvent={participantEvent} />

function Tables({ participantEvent }: { participantEvent: ParticipantEvent }) {
  const { statistics, ...sides } = useEqualParts(formatTopPerformers(participantEvent))
  const isRosterHeadshot = LEAGUES_WITH_HEADSHOTS.includes(participantEvent.lid ?? 0)
  return (
    <View style={styles.block}>
      {statistics.map(({ title, stats }) => (
        <TopPlayerTable key={title} title={title} stats={stats} isRosterHeadshot={isRosterHeadshot} {...sides} />
      ))}
    </View>
  )
}

type TopPlayerTableProps = Omit<TopPerformersView, 'statistics'> & {
  title: string
  stats: readonly StatisticSettingRow[]
  isRosterHeadshot: boolean
}

const TopPlayerTable = memo(function TopPlayerTable(props: TopPlayerTableProps) {
  const { title, stats, participants, rostersByPartid, isRosterHeadshot } = props
  const entries = participants.map(({ partid, isHome, imageurl, name }) => {
    const erid = stats[0].statisticsByParticipants?.[partid ?? '']?.erid
    const player = rostersByPartid[partid ?? '']?.[String(erid)]
    return {
      isHome,
      name: player?.name ?? name,
      image: isRosterHeadshot && player?.image ? addDimensions(player.image) : imageurl,
      jersey: player?.jersey ?? '',
      position: player?.position ?? '',
    }
  })
  return (
    <View style={styles.table}>
      <TitleWithParticipants isPlayer isParticipantLogo={!isRosterHeadshot} title={title} participants={entries} />
      <View style={styles.places}>
        {entries.map(({ jersey, position }, side) => (
          <Text key={side} color="dustyGray">{`${jersey} ${position}`}</Text>
        ))}
      </View>
      <StatsContainer stats={stats} participants={participants} />
    </View>
  )
})

const styles = StyleSheet.create({
  block: { width: '100%', marginTop: fs(40) },
  table: { marginBottom: fs(40) },
  places: { flexDirection: 'row', justifyContent: 'space-between' },
})
