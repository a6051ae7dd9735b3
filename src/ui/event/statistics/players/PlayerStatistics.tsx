import { StyleSheet, View } from 'react-native'
import { useEqualParts } from '@/state/hooks'
import { ButtonList } from '@/ui/controls/ButtonList'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { NoStatistics } from '../NoStatistics'
import { PlayerStats } from './PlayerStats'
import type { PlayerStatsProps } from './usePlayerTables'

/** The players' figures of a game, one side at a time. */
export function PlayerStatistics(props: PlayerStatsProps) {
  const { spid, noStats, renderPlayerStatistics, buttons, rosters, playerStatistics, filteredStatistics } = props
  const { withHeadshot, useShortNames, useAbbreviatePosition } = props
  const naming = useEqualParts({ withHeadshot, useShortNames, useAbbreviatePosition })
  return (
    <View style={styles.block}>
      {/* Where this side has no figures the other one may, and the way back to it must stay. */}
      {renderPlayerStatistics && (
        <>
          <Text size={18} align="center" textTransform="uppercase" spacing={fs(2)} style={styles.heading}>
            PLAYER STATISTICS
          </Text>
          <ButtonList bold data={buttons} buttonStyle={styles.buttons} />
        </>
      )}
      {noStats && <NoStatistics />}
      {filteredStatistics.map((table) => (
        <PlayerStats
          key={table}
          title={playerStatistics[table][0].header[0]}
          spid={spid}
          rosters={rosters}
          playerStatistics={playerStatistics[table]}
          naming={naming}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center' },
  heading: { marginBottom: fs(24) },
  buttons: { flexDirection: 'row', width: fs(188), height: fs(32), marginBottom: fs(16) },
})
