/*
 * Shows one row of the futures list: logo and name on the left, the price with its sportsbook on
 * the right. The whole row is one press target.
 */
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { BettingOptionLogo } from '@/ui/designSystem/BettingOptionLogo'
import { fs } from '@/ui/responsiveSize'
import { ODDS_VALUE, PARTICIPANT_NAME, SPORTSBOOK_NAME } from '@/ui/testIds'
import { Text } from '@/ui/text'
import type { FutureParticipantRow } from './sections'

type ParticipantProps = { row: FutureParticipantRow; isLast: boolean; onPress: () => void }

/** One of those who can win, with the best price. */
export function Participant({ row, isLast, onPress }: ParticipantProps) {
  // The price may be absent though the sportsbook is known. The row then shows a dash above the
  // book's name.
  const { name, image, line, sportsbook } = row
  return (
    <Touchable style={[styles.row, isLast && styles.last]} onPress={onPress}>
      <BettingOptionLogo type="team" size={32} name={name} image={image} />
      <Text bold size={14} numberOfLines={1} testID={PARTICIPANT_NAME} style={styles.name}>
        {name}
      </Text>
      <View>
        <Text bold size={14} align="right" testID={ODDS_VALUE}>
          {line || '-'}
        </Text>
        <Text size={10} color="dustyGray" align="right" numberOfLines={1} testID={SPORTSBOOK_NAME}>
          {sportsbook}
        </Text>
      </View>
    </Touchable>
  )
}

/**
 * The name takes all the width that is left and is cut to one line, which keeps the prices at the
 * right edge. The last row adds a gap before the next event's band.
 */
const styles = StyleSheet.create({
  row: { height: fs(50), flexDirection: 'row', alignItems: 'center', gap: fs(12), paddingHorizontal: fs(16) },
  last: { marginBottom: fs(10) },
  name: { flex: 1 },
})
