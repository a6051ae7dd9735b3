/*
 * Lays out one side of a game as a row: the logo it is handed, the names with their details below,
 * the possession sign and the score. The status steers much of this: it chooses between the final
 * pitchers and the current one, lets the time-outs appear only in a live or delayed game, and puts
 * a dash in place of a pending game's score.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { isFinal, LIVE_OR_DELAYED_STATUS, PENDING_STATUS, type ScoreboardParticipant } from '@/rules'
import { PossessionIcon } from '@/ui/icons/PossessionIcon'
import { PictureBox } from '@/ui/kit/PictureBox'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { PARTICIPANT_NAME, PITCHER_INFO, SCORE_VALUE, WLP_INFORMATION } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { Score } from '@/ui/theme'
import { toDecision, toPitcherInitials } from './pitcherTexts'

export const TOTAL_TIMEOUTS = 3

type SideLineProps = {
  side: ScoreboardParticipant
  status: Maybe<string>
  /**
   * Built by the caller, which therefore sets its size and box.
   */
  logo: ReactNode
  style?: StyleProp<ViewStyle>
}

/** One side of a game in a header on a dark ground: who plays, and the score. */
export function SideLine({ side, status, logo, style }: SideLineProps) {
  // A side of several players comes as a list and gets a line for each name; a single name is
  // wrapped so that the same loop draws it.
  const names = Array.isArray(side.participant) ? side.participant.map(({ name }) => name) : [side.participant]
  return (
    <PlainView style={[styles.line, style]}>
      {logo}
      <PlainView style={styles.information}>
        {names.map((name, index) => (
          <Text key={index} size={18} color="white" numberOfLines={1} testID={PARTICIPANT_NAME}>
            {name}
          </Text>
        ))}
        <Pitchers side={side} status={status} />
        {side.statistic ? (
          <Text bold color="white" numberOfLines={1} testID={WLP_INFORMATION}>
            {side.statistic}
          </Text>
        ) : null}
        {LIVE_OR_DELAYED_STATUS.includes(status ?? '') && side.timeouts != null && (
          <Timeouts used={Number(side.timeouts)} />
        )}
      </PlainView>
      <PossessionIcon inHeader iconName={side.iconName} hasPossession={side.hasPossession} />
      <ScoreBadge value={PENDING_STATUS.includes(status ?? '') ? '-' : side.score} isWinner={side.useHighlight} />
    </PlainView>
  )
}

function Pitchers({ side: { finalPitchers, pitcher }, status }: Pick<SideLineProps, 'side' | 'status'>) {
  // A final game whose list of pitchers is missing or empty falls through to the single pitcher
  // below.
  if (isFinal(status) && finalPitchers?.length) {
    return (
      <Text color="inchWorm" numberOfLines={1} testID={PITCHER_INFO}>
        {finalPitchers.map(({ pid, name, type }) => (
          <Text key={`pitcher-${pid}`} color="inchWorm">
            {toPitcherInitials(name)}
            <Text color="dustyGray">{toDecision(type)}</Text>
          </Text>
        ))}
      </Text>
    )
  }
  if (!pitcher || !pitcher.name) return null
  return (
    <Text color="inchWorm" numberOfLines={1} testID={PITCHER_INFO}>
      {pitcher.name}
      {pitcher.laterality ? <Text color="dustyGray">{` (${pitcher.laterality})`}</Text> : null}
    </Text>
  )
}

/** A bar for each time-out, lit while it is left. */
function Timeouts({ used }: { used: number }) {
  // With 1 used, 2 are left: the bars at index 0 and 1 are lit and the last stays white. More than
  // 3 used gives a negative number, and no bar is lit.
  const left = TOTAL_TIMEOUTS - used
  return (
    <PlainView style={styles.timeouts}>
      {Array.from({ length: TOTAL_TIMEOUTS }, (_, index) => (
        <PlainView key={index} style={[styles.timeout, index < left && styles.left]} />
      ))}
    </PlainView>
  )
}

function ScoreBadge({ value, isWinner }: { value: number | string; isWinner: boolean }) {
  // Built once for both outcomes; a winner's text is merely wrapped in a picture. Both share the
  // badge style, so the score takes the same room either way.
  const text = (
    <Text
      bold
      size={18}
      lineHeight={BADGE_HEIGHT}
      align="center"
      color={isWinner ? 'black' : 'white'}
      testID={SCORE_VALUE}
      style={styles.badge}
    >
      {value}
    </Text>
  )
  if (!isWinner) return text
  return (
    <PictureBox source={Score} resizeMode="stretch" style={styles.badge}>
      {text}
    </PictureBox>
  )
}

/**
 * Unscaled, as Text gets it for its line height, while the style below scales it for the box. It
 * must stay above the styles, which read it as soon as the module loads; ScoreBadge reads it only
 * when it renders.
 */
const BADGE_HEIGHT = 25

/**
 * The zero minWidth lets the middle column become narrower than its text, so a long name is cut
 * instead of pushing the score aside.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: fs(15) },
  information: { flex: 1, minWidth: 0 },
  timeouts: { flexDirection: 'row', gap: fs(5), marginTop: fs(3) },
  timeout: { width: fs(15), height: fs(5), backgroundColor: palette.white },
  left: { backgroundColor: palette.pistachio },
  badge: { minWidth: fs(50), height: fs(BADGE_HEIGHT) },
})
