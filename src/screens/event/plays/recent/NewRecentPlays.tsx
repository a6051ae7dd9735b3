/*
 * Shows the last few plays of a game under a title and the game information. The event is narrowed
 * first, so that the play items get the same object until one of its fields changes, while the
 * event state and the coverage flag are read from the full row.
 */
import { View, StyleSheet } from 'react-native'
import type { EventGridRow } from '@/rules'
import type { FormattedPlays } from '@/state/plays/getFormattedPlays'
import { filterPlays } from '../entities/filterPlays'
import { PlayItem } from '../entities/PlayItem'
import { GameInformation } from '../GameInformation'
import { usePlaysEvent } from '../playsEvent'
import { RecentPlaysTitle } from './RecentPlaysTitle'
import { SHOWN_PLAYS } from './recentPlays'

type NewRecentPlaysProps = { playByPlay: FormattedPlays; event: EventGridRow }

/** The newest plays of a game of basketball or hockey. */
export function NewRecentPlays({ playByPlay, event: formattedEvent }: NewRecentPlaysProps) {
  const event = usePlaysEvent(formattedEvent)
  const { lid, spid } = event
  // The list runs from oldest to newest, so of five ids 1 to 5 this shows 5, 4, 3. The slice is a
  // copy, so reversing it leaves the filtered list as it was.
  const ids = filterPlays(playByPlay, lid).slice(-SHOWN_PLAYS).reverse()
  if (!ids.length || formattedEvent.isLowCoverage) return null
  return (
    <View style={styles.block}>
      <RecentPlaysTitle />
      <GameInformation {...(formattedEvent.eventState || {})} lid={lid} spid={spid} />
      {ids.map((id, place) => (
        <PlayItem key={id} play={playByPlay.entities[id]} event={event} isLast={place === ids.length - 1} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ block: { width: '100%' } })
