/*
 * Draws a game's forecast in one of two forms: a titled block with a table of figures for each
 * section, or a single block whose picture stands in for them. Both put the participants into the
 * title.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import type { StatisticsSection } from '@/rules'
import { TitleWithParticipants } from '@/ui/kit/TitleWithParticipants'
import { StatsContainer } from '../StatsContainer'
import { GamePredictionsInfo } from './GamePredictionsInfo'
import type { ProjectionScores } from './gamePrediction'
import type { TitledSide } from './statisticsSections'

type GameProjectionTablesProps = {
  statistics: readonly StatisticsSection[]
  participants: readonly TitledSide[]
  /**
   * Goes to the title of each section; the table below gets only the figures and the participants.
   */
  projectionScoreByPartid: ProjectionScores
}

/** What a game is expected to bring. */
export const GameProjectionTables = ({
  statistics,
  participants,
  projectionScoreByPartid,
}: GameProjectionTablesProps) =>
  statistics.map(({ title, stats }) => (
    <View key={title} style={styles.block}>
      <TitleWithParticipants
        title={title}
        participants={participants}
        projectionScoreByPartid={projectionScoreByPartid}
      />
      <StatsContainer stats={stats} participants={participants} />
    </View>
  ))

/**
 * Both dt and spid may be missing: GamePredictionsInfo then reckons from the present moment and
 * takes the general pictures.
 */
type PlaceholderProps = { participants: readonly TitledSide[]; dt: Maybe<number>; spid: Maybe<number> }

export const GamePredictionPlaceholder = ({ participants, dt, spid }: PlaceholderProps) => (
  <View style={styles.block}>
    <TitleWithParticipants title="Game Prediction" participants={participants} />
    <GamePredictionsInfo dt={dt} spid={spid} />
  </View>
)

const styles = StyleSheet.create({ block: { width: '100%' } })
