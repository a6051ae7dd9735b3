/*
 * Shows the projected result of a game: the logo, score and name of both sides, with the sum of
 * the scores below. The scores are looked up by participant id, and the total is worked out from
 * the same two values. Both sides share one component, which is mirrored for the right one.
 */
import { StyleSheet, View } from 'react-native'
import type { ParticipantGridRow } from '@/rules'
import { NewParticipantLogo } from '@/ui/components'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { getTotal, type ProjectedScores } from './projectedScores'

type SideProps = { side: ParticipantGridRow; score: number | undefined; isRight?: boolean }

function Side({ side, score, isRight }: SideProps) {
  // The participant isn't always a string; when it is something else, the short name is shown.
  const { image, isHome, participant, shortName } = side
  // Reversing the right side's row puts both scores towards the middle. Boolean turns a score of 0
  // or NaN into false, as a bare number directly inside a View makes React Native fail.
  return (
    <View style={[styles.side, isRight && styles.right]}>
      <View style={[styles.picture, isRight && styles.mirrored]}>
        <NewParticipantLogo image={image} isHome={isHome} participant={participant} />
        {Boolean(score) && <Text size={36}>{score}</Text>}
      </View>
      <Text size={14} align={isRight ? 'right' : 'left'}>
        {typeof participant === 'string' ? participant : shortName}
      </Text>
    </View>
  )
}

type HeaderProps = { top: ParticipantGridRow; bottom: ParticipantGridRow; scoresByParticipant: ProjectedScores }

export function Header({ top, bottom, scoresByParticipant }: HeaderProps) {
  const topScore = scoresByParticipant[top.partid ?? '']
  const bottomScore = scoresByParticipant[bottom.partid ?? '']
  // Scores of 24 and 21 give 45. If one is missing or 0 the total is undefined, and its line is
  // left out.
  const total = getTotal(topScore, bottomScore)
  return (
    <View style={styles.header}>
      <Text size={18} spacing={fs(2)} align="center" role="heading">
        GAME PREDICTION
      </Text>
      <View style={styles.sides}>
        <Side side={top} score={topScore} />
        <Side side={bottom} score={bottomScore} isRight />
      </View>
      {total !== undefined && (
        <Text bold size={16} align="center" color="silverChalice">
          TOTAL {total}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { width: '100%', gap: fs(12) },
  sides: { flexDirection: 'row', justifyContent: 'space-between', gap: fs(12) },
  side: { flexShrink: 1, gap: fs(4) },
  right: { alignItems: 'flex-end' },
  picture: { flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  mirrored: { flexDirection: 'row-reverse' },
})
