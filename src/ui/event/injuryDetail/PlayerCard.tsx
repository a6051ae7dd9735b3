import type { InjuryReport } from 'corvane-data-formatter'
import { StyleSheet, View } from 'react-native'

import { Headshot } from '@/ui/controls/Headshot'
import { softShadow } from '@/ui/designSystem/softShadow'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

const Name = ({ bold, children }: { bold?: boolean; children: InjuryReport['playerName'] }) => (
  <Text bold={bold} size={16} spacing={1} textTransform="uppercase">
    {children}
  </Text>
)

export function PlayerCard({ player }: { player: Partial<InjuryReport> }) {
  const { playerName, playerLastName, playerImage, isHighestPriority, playerStatus, statusColor } = player
  const { shortReturnDate, teamName, positionName } = player
  return (
    <View style={styles.card}>
      <Headshot image={playerImage} highlight={isHighestPriority} size={54} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <View style={styles.name}>
            <Name>{playerName}</Name>
            <Name bold>{playerLastName}</Name>
          </View>
          <View style={styles.status}>
            <Text bold size={14} align="right" color={statusColor as ColorName}>
              {playerStatus}
            </Text>
            {shortReturnDate && <Text align="right">Est. Return {shortReturnDate}</Text>}
          </View>
        </View>
        <Text>
          {teamName}
          {positionName && <Text color="gray"> | {positionName}</Text>}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(12),
    margin: fs(16),
    padding: fs(12),
    borderRadius: fs(8),
    backgroundColor: palette.white,
    ...softShadow,
  },
  lines: { flex: 1, gap: fs(4) },
  // Beside a long name there is no room for the status.
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: fs(8) },
  name: { flexShrink: 1 },
  status: { marginLeft: 'auto' },
})
