/*
 * Frames the leaderboard for the home screen and adds a call to join for users without a position.
 * HomeBoard gives LeaderBoard its own onViewMore, so "VIEW MORE" navigates away and no further
 * page is loaded here. The same callback serves "LEARN MORE" in Invitation.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useContext } from 'react'
import { useSelector } from 'react-redux'

import { useNavigate } from '@/state/hooks'
import type { RootState } from '@/state/store'

import { AppTourContext } from '../contexts/AppTourContext'
import { Touchable } from '../controls/Touchable'
import { Text } from '../text'
import { LeaderBoard } from './LeaderBoard'
import { GRADIENT, styles, type ToRowStyle } from './styles'

const PITCH =
  'Compare your performance against rival handicappers using Tavrix. Track your bets and see how you stack up against the rest of the playing field. The higher you rank, the more visibility you will have on Tavrix and you will have the potential to earn prizes in the future.'

/** The best users on dark ground, with an invitation for a user who has no place yet. */
export function HomeBoard({ toRowStyle }: { toRowStyle: ToRowStyle }) {
  const { navigate } = useNavigate()
  // A position from this week or last is enough to hide the invitation. Reducing both to a boolean
  // means that a new position object alone doesn't draw the board again through this selector.
  const hasPosition = useSelector(({ leaderBoard }: RootState) =>
    Boolean(leaderBoard.userPosition || leaderBoard.lastWeekPosition),
  )
  const openLeaderboard = () => navigate('leaderboard')
  return (
    <LinearGradient colors={GRADIENT} style={styles.board}>
      <Text bold size={18} spacing={4} align="center" color="inchWorm">
        LEADERBOARD
      </Text>
      <LeaderBoard hideBorder hideUserPosition toRowStyle={toRowStyle} onViewMore={openLeaderboard} />
      {!hasPosition && <Invitation onLearnMore={openLeaderboard} />}
    </LinearGradient>
  )
}

/**
 * Mounted only while the user has no position, so its context and store reads don't run otherwise.
 */
function Invitation({ onLearnMore }: { onLearnMore: () => void }) {
  const { startTour, onRequestingTour } = useContext(AppTourContext)
  const isAnonymous = useSelector(({ settings }: RootState) => settings.user.isAnonymous)
  // "GET STARTED" depends on the account: an anonymous user's press goes to onRequestingTour,
  // while a known user's starts the tour directly.
  return (
    <>
      <Text size={14} align="center" color="white" style={styles.pitch}>
        {PITCH}
      </Text>
      <Touchable style={styles.start} onPress={isAnonymous ? onRequestingTour : startTour}>
        <Text bold size={16} spacing={1} color="white">
          GET STARTED
        </Text>
      </Touchable>
      <Touchable style={styles.learn} onPress={onLearnMore}>
        <Text bold size={16} spacing={1} color="white">
          LEARN MORE
        </Text>
      </Touchable>
    </>
  )
}
