import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { LIVE_OR_DELAYED_STATUS, LIVE_OR_FINAL_STATUS, type EventGridRow } from '@/rules'
import { useEqualParts } from '@/state/hooks'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { TitleWithParticipants } from '@/ui/kit/TitleWithParticipants'
import { fs } from '@/ui/responsiveSize'
import { StatsContainer } from '../StatsContainer'
import {
  buildProjectionScore,
  formatAtsStatisticsForGamePrediction,
  hasProjectedScores,
  normalizeProjectionStats,
  type ProjectionScores,
} from './gamePrediction'
import { GamePredictionPlaceholder, GameProjectionTables } from './GameProjection'
import { NoStatistics } from './NoStatistics'
import { format, toTitledSide, type StatisticsSide, type TitledSide } from './statisticsSections'

/** What the figures of a game need to know of it. Any event's row fits. */
export type StatisticsEvent = Pick<EventGridRow, 'status' | 'dt' | 'lid' | 'spid' | 'eventGroup'> & {
  top: StatisticsSide
  bottom: StatisticsSide
}

/** By the name of the group of markets; only the game's own count here. */
export type AtsStatisticsByGroup = { game?: readonly StatisticRow[] }

type TeamStatisticsProps = {
  event: StatisticsEvent
  atsStatistics?: AtsStatisticsByGroup
  teamStatistics?: { statisticsByGroups?: Maybe<readonly StatisticRow[]> }
  loadingStatistics?: boolean
  /** Sections with a shorter list show that one, and nothing takes the place of missing figures. */
  isPreview?: boolean
  usePreviousSeason?: boolean
}

const PLAYED: readonly string[] = [...LIVE_OR_FINAL_STATUS, ...LIVE_OR_DELAYED_STATUS]

/** Whether a game's own figures are shown; else it is its forecast, to which the records against the bookmakers belong. */
export const hasOwnFigures = (status: Maybe<string>): boolean => PLAYED.includes(status ?? '')

/** Both teams' figures of a game side by side; before its start, and when it doesn't take place, its forecast. */
export function TeamStatistics({
  event,
  atsStatistics,
  teamStatistics,
  loadingStatistics = false,
  isPreview = false,
  usePreviousSeason,
}: TeamStatisticsProps) {
  const { status, dt, lid, spid, eventGroup } = event
  // A live game's row is another one with each score.
  const participants = useEqualParts([toTitledSide(event.top), toTitledSide(event.bottom)])
  const showTeamStatistics = hasOwnFigures(status)
  const given = teamStatistics?.statisticsByGroups ?? []
  const rows = showTeamStatistics ? given : normalizeProjectionStats(given, spid)
  const scores = buildProjectionScore(rows)

  if (rows.length && (showTeamStatistics || hasProjectedScores(scores))) {
    const ats = formatAtsStatisticsForGamePrediction({
      statistics: atsStatistics?.game,
      event: { eventGroup },
      usePreviousSeason,
    })
    return (
      <TeamStatisticsWithLiveUpdates
        event={{ lid, spid, es: status }}
        isPreview={isPreview}
        participants={participants}
        showTeamStatistics={showTeamStatistics}
        statisticsByGroups={[...rows, ...ats]}
        projectionScoreByPartid={scores}
      />
    )
  }
  if (loadingStatistics) return <LoadingContent />
  if (showTeamStatistics) return isPreview ? null : <NoStatistics />
  return <GamePredictionPlaceholder participants={participants} dt={dt} spid={spid} />
}

type FilledProps = {
  event: Pick<EventGridRow, 'lid' | 'spid' | 'es'>
  isPreview: boolean
  participants: readonly TitledSide[]
  showTeamStatistics: boolean
  statisticsByGroups: readonly StatisticRow[]
  projectionScoreByPartid: ProjectionScores
}

function TeamStatisticsWithLiveUpdates(props: FilledProps) {
  const { event, isPreview, participants, showTeamStatistics, statisticsByGroups, projectionScoreByPartid } = props
  const { statistics, projectionStatistics } = useEqualParts(
    format({ event: { ...event, statisticsByGroups }, isPreview, participants }),
  )
  if (!showTeamStatistics) {
    return (
      <GameProjectionTables
        statistics={projectionStatistics}
        participants={participants}
        projectionScoreByPartid={projectionScoreByPartid}
      />
    )
  }
  return (
    <View style={styles.content}>
      {statistics.map(({ title, stats }) => (
        <View key={title} style={statistics.length > 1 && styles.section}>
          <TitleWithParticipants title={title} participants={participants} />
          <StatsContainer stats={stats} participants={participants} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { width: '100%', marginBottom: fs(30) },
  section: { marginBottom: fs(30) },
})
