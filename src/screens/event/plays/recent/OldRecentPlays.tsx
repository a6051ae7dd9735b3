/*
 * Shows the last at-bats of an MLB game or the last plays of an NFL or NCAAF game while its status
 * is live or delayed. Both kinds are brought to one shape, a key with a finished element, so that
 * the title, the game information and the animated wrappers are written once. The narrowed event
 * feeds the play helpers; the full row gives the possession and the event state.
 */
import { StyleSheet, View } from 'react-native'
import { LIVE_OR_DELAYED_STATUS, MLB, NCAAF, NFL, type EventGridRow } from '@/rules'
import { AnimatedView } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { BaseballPlayItem } from '../atBats/BaseballPlayItem'
import { GameInformation } from '../GameInformation'
import { Play } from '../Play'
import { usePlaysEvent } from '../playsEvent'
import type { OldPlays } from '../usePlayByPlay'
import { RecentPlaysTitle } from './RecentPlaysTitle'
import { getBaseballPlays, getFootballPlays } from './recentPlays'

type OldRecentPlaysProps = Pick<OldPlays, 'plays' | 'playDetails'> & { event: EventGridRow }

const LEAGUES = [NFL, NCAAF, MLB]

/** The newest at-bats of a baseball game, or plays of a football game. */
export function OldRecentPlays({ plays, playDetails, event: formattedEvent }: OldRecentPlaysProps) {
  const event = usePlaysEvent(formattedEvent)
  const { lid, spid, status } = event
  const { top, bottom, eventState } = formattedEvent
  // The hook above has to stay before this return, since React needs the same hooks on each
  // render.
  if (!LIVE_OR_DELAYED_STATUS.includes(status ?? '') || !LEAGUES.some((league) => league === lid)) return null

  // The helpers have already cut and ordered the plays, so the last place, 2 of three, is the
  // oldest one shown and goes without a separator.
  const rows =
    lid === MLB
      ? getBaseballPlays(plays, event).map((atBat, place, { length }) => ({
          key: atBat.idty,
          element: <BaseballPlayItem atBat={atBat} isLast={place === length - 1} />,
        }))
      : getFootballPlays({ plays, playDetails }, event).map(({ idty, alias, ...play }, place, { length }) => ({
          key: idty,
          element: (
            <View style={place === length - 1 ? styles.row : styles.separated}>
              <Play {...play} />
            </View>
          ),
        }))
  if (!rows.length) return null
  // Read from the full row, because the narrowed event doesn't carry teamInformation. It is
  // undefined when neither side has the ball.
  const teamWithPosession = [top, bottom].find((side) => side.teamInformation?.hasPossession)
  return (
    <View style={styles.block}>
      <RecentPlaysTitle />
      <GameInformation {...(eventState || {})} spid={spid} teamWithPosession={teamWithPosession} />
      {rows.map(({ key, element }) => (
        <AnimatedView key={key}>{element}</AnimatedView>
      ))}
    </View>
  )
}

/**
 * Shared by both row styles, so that they differ in nothing but the border.
 */
const row = { paddingVertical: fs(14) } as const

const styles = StyleSheet.create({
  block: { width: '100%' },
  row,
  separated: { ...row, borderBottomWidth: fs(1), borderBottomColor: palette.seaShell },
})
