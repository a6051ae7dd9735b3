import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { ParticipantLogo } from '@/ui/kit/ParticipantLogo'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

type NextGame = {
  isLoading: boolean
  /** Day and opponent; empty without a game. */
  description?: string
  /** Stands in place of a missing game; without it there is no line. */
  fallback?: string
  /** Places between the team and its opponent. */
  difference?: string | number | false
}

type TeamRowProps = {
  logo?: string | null
  name?: string | null
  ranking?: string | number | false | null
  nextGame: NextGame
  /** Stands between the name and the next game. */
  children?: ReactNode
  center: ReactNode
  right: ReactNode
  /** Absent where there is no game to open. */
  onPress?: () => void
}

/** A team of the rankings or the standings, in the columns of `TableHeader`. */
export function TeamRow({ logo, name, ranking, nextGame, children, center, right, onPress }: TeamRowProps) {
  return (
    <Touchable style={styles.row} disabled={!onPress} onPress={onPress}>
      <View style={styles.team}>
        <ParticipantLogo image={logo} participant={name} style={styles.logo} boxStyle={styles.logo} />
        <View style={styles.texts}>
          <Text bold size={14} numberOfLines={1}>
            {ranking ? `${ranking}. ` : ''}
            {name}
          </Text>
          {children}
          <NextGameLine {...nextGame} />
        </View>
      </View>
      <View style={styles.column}>{center}</View>
      <View style={styles.column}>{right}</View>
    </Touchable>
  )
}

function NextGameLine({ isLoading, description, fallback, difference }: NextGame) {
  if (isLoading) return <View style={styles.waiting} />
  if (!description && !fallback) return null
  return (
    <View style={styles.next}>
      {/* The number comes later and takes room: the text is fitted anew. */}
      <Text key={String(difference)} numberOfLines={1} adjustsFontSizeToFit style={styles.game}>
        {'Next: '}
        {description ? <Text color="dodgerBlue">{description}</Text> : fallback}
      </Text>
      {/* Apart, because half a number would be a wrong one. */}
      {description && difference ? <Text bold>{difference}</Text> : null}
    </View>
  )
}

/** Lies between two rows. */
export const RowSeparator = () => <View style={styles.separator} />

const styles = StyleSheet.create({
  row: {
    minHeight: fs(60),
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: fs(8),
    paddingHorizontal: fs(16),
  },
  team: { width: '60%', flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  logo: { width: fs(35), height: fs(35) },
  texts: { flex: 1, gap: fs(4) },
  next: { minHeight: fs(16), flexDirection: 'row', alignItems: 'baseline', gap: fs(4) },
  game: { flexShrink: 1 },
  column: { width: '20%', alignItems: 'center', paddingHorizontal: fs(3) },
  // As high as the line that takes its place: the rows below would move.
  waiting: {
    width: '70%',
    height: fs(12),
    marginVertical: fs(2),
    borderRadius: fs(6),
    backgroundColor: palette.mercury,
  },
  separator: { width: '95%', height: fs(1), alignSelf: 'center', backgroundColor: palette.mercury },
})
