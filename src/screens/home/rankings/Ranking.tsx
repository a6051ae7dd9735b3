/*
 * Draws one team of the ranking table: its change in rank in the centre, its edge in the next game
 * on the right. Both show a dash for zero, and the row can be pressed once a next game is there.
 */
import { Image, StyleSheet, View } from 'react-native'
import { NegativeChange, PositiveChange } from '@/ui/images'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { TeamRow } from '../leagueTabKit/TeamRow'
import type { RankingRow } from './rankingRows'

type RankingProps = {
  row: RankingRow
  /** Whether the next games are still to come. */
  isLoading: boolean
  onPressEvent: (row: RankingRow) => void
}

/**
 * Gives 3 as "+3"; -2 keeps its own sign and 0 stays "0".
 */
const toSigned = (value: number) => (value > 0 ? `+${value}` : String(value))

/**
 * The arrow carries the sign of teamChange, so the number is absolute: -3 draws NegativeChange
 * beside 3.
 */
export function Ranking({ row, isLoading, onPressEvent }: RankingProps) {
  const { ranking, teamLogo, teamName, teamEdge, teamChange, nextEventDifference, nextEvent } = row
  // While games load, or without a description, the edge counts as 0 and shows as a dash.
  // Otherwise 2.5 shows as a highlighted "+2.5", and -1.5 as bold "-1.5" without highlight.
  const edge = !isLoading && nextEvent?.description ? teamEdge : 0
  return (
    <TeamRow
      logo={teamLogo}
      name={teamName}
      ranking={ranking}
      nextGame={{
        isLoading,
        description: nextEvent?.description,
        fallback: 'BYE',
        difference: nextEventDifference,
      }}
      center={
        <View style={styles.change}>
          {teamChange !== 0 && (
            <Image
              source={teamChange > 0 ? PositiveChange : NegativeChange}
              style={styles.arrow}
              resizeMode="contain"
            />
          )}
          <Text bold size={14}>
            {teamChange === 0 ? '-' : Math.abs(teamChange)}
          </Text>
        </View>
      }
      right={
        <View style={[styles.edge, edge > 0 && styles.highlight]}>
          <Text bold={edge !== 0} size={14}>
            {edge === 0 ? '-' : toSigned(edge)}
          </Text>
        </View>
      }
      onPress={nextEvent && !isLoading ? () => onPressEvent(row) : undefined}
    />
  )
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: fs(10), height: fs(8), marginRight: fs(4) },
  edge: { height: fs(20), justifyContent: 'center', paddingHorizontal: fs(6), borderRadius: fs(8) },
  highlight: { backgroundColor: palette.inchWorm },
})
