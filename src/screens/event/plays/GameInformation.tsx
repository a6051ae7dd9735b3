/*
 * Draws a strip with the state of a game, in a plain and a strong text. The wording comes from
 * getGameStateTexts, which gets the sport and the game's state; this component adds the
 * background, the weight of the text and, in American football, a team's logo.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { AM_FOOTBALL } from '@/rules'
import { NewParticipantLogo } from '@/ui/components'
import type { ParticipantName } from '@/ui/kit/participantNames'
import { opacityColor, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { getGameStateTexts, isHalftime, type GameState } from './gameStateTexts'

/**
 * The state's fields are taken as props of their own and gathered again into one object below, so
 * a field added to GameState reaches the helpers without a change here.
 */
type GameInformationProps = GameState & {
  spid: Maybe<number>
  /** In American football, the side that has the ball. */
  teamWithPosession?: { participant?: ParticipantName; image?: string; isHome?: boolean }
}

/**
 * Colours of the outer gradient; COLORS belongs to the inner one laid over it.
 */
const COLORS_BACKGROUND = [opacityColor('iron', 0.6), palette.seaShell, palette.wildSand, palette.white] as const
const COLORS = [opacityColor('alabaster', 0.7), palette.alabaster, palette.white, palette.white] as const

/** The strip that tells where a live game stands. */
export function GameInformation({ spid, teamWithPosession, ...state }: GameInformationProps) {
  const texts = getGameStateTexts(spid, state)
  // No texts means that there is nothing to tell, and the strip then takes up no room at all.
  if (!texts) return null
  // Football alone gets the logo and the "bolder" weight. The logo also needs a known team and is
  // left out at halftime.
  const isFootball = spid === AM_FOOTBALL
  return (
    <LinearGradient colors={COLORS_BACKGROUND} style={styles.outer}>
      <LinearGradient colors={COLORS} style={styles.inner}>
        <View style={styles.row}>
          {isFootball && teamWithPosession && !isHalftime(state) && (
            <NewParticipantLogo
              image={teamWithPosession.image}
              isHome={teamWithPosession.isHome}
              participant={teamWithPosession.participant}
            />
          )}
          <Text size={14}>{texts.plain}</Text>
          <Text size={14} bold={!isFootball} bolder={isFootball}>
            {texts.strong}
          </Text>
        </View>
      </LinearGradient>
    </LinearGradient>
  )
}

/**
 * The inner gradient sits at the top of the outer one and is 3 units shorter (45 against 42), so
 * the outer colours show as a thin edge along the bottom.
 */
const styles = StyleSheet.create({
  outer: { width: '100%', height: fs(45), alignItems: 'center' },
  inner: { width: '100%', height: fs(42), alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: fs(35), gap: fs(6) },
})
