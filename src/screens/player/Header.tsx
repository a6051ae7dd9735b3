/*
 * Draws the head of a player's screen: his headshot, and below it either three placeholder bars or
 * four lines of text. `Header` chooses between them by `loading` alone and hands the info's fields
 * on to `Lines`. The headshot is drawn in both cases.
 */
import { StyleSheet, View } from 'react-native'
import { Headshot } from '@/ui/controls/Headshot'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { PlayerHeadshotInfo } from './playerTexts'

/**
 * The info may be undefined with `loading` already false. Spreading it then gives `Lines` no
 * props, and the next game shows as a dash.
 */
type HeaderProps = { playerHeadshotInfo: PlayerHeadshotInfo | undefined; loading: boolean }

/** Who the player is, whom he meets next and how he is. */
export const Header = ({ playerHeadshotInfo, loading }: HeaderProps) => (
  <View style={styles.header}>
    <Headshot image={playerHeadshotInfo?.image} highlight={playerHeadshotInfo?.isHighestPriority} size={47} />
    {loading ? (
      <View style={styles.bars}>
        <View style={styles.bar} />
        <View style={styles.bar} />
        <View style={styles.bar} />
      </View>
    ) : (
      <Lines {...playerHeadshotInfo} />
    )}
  </View>
)

/**
 * `Partial` because the info may be absent. Whatever is left after the four named fields gathers
 * in `injury`, from which the last line takes the status, its colour and the return date. The dot
 * belongs to the position and goes away with it.
 */
function Lines({ name, teamName, position, nextEventLabel, ...injury }: Partial<PlayerHeadshotInfo>) {
  return (
    <View style={styles.lines}>
      <Text bolder size={14} color="white" textTransform="uppercase" numberOfLines={1}>
        {name}
      </Text>
      <Text bolder size={12} color="white" numberOfLines={1}>
        {teamName?.toUpperCase()} {position ? `· ${position}` : ''}
      </Text>
      <Text size={12} color="white" numberOfLines={1}>
        Next Game:{' '}
        {nextEventLabel ? (
          <Text bold size={12} color="deepSkyBlue">
            {nextEventLabel}
          </Text>
        ) : (
          '-'
        )}
      </Text>
      <Text size={12} color="white" numberOfLines={1}>
        <Text bolder size={14} color={injury.labelColor}>
          {injury.injuryStatus}
        </Text>{' '}
        {injury.returnDate}
      </Text>
    </View>
  )
}

/**
 * The header's height is fixed, so swapping the bars for text doesn't move what lies below.
 */
const styles = StyleSheet.create({
  header: { height: fs(140), alignItems: 'center', justifyContent: 'center' },
  bars: { gap: fs(10), marginTop: fs(12) },
  bar: { width: fs(120), height: fs(10), borderRadius: fs(5), backgroundColor: palette.mercury },
  lines: { alignItems: 'center', gap: fs(2), marginTop: fs(6) },
})
