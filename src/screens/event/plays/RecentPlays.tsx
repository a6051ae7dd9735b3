import type { EventGridRow } from '@/rules'
import { hasPlayEntities } from '@/state/plays/loadEventPlays'
import { NewRecentPlays } from './recent/NewRecentPlays'
import { OldRecentPlays } from './recent/OldRecentPlays'
import type { NewPlays, OldPlays } from './usePlayByPlay'

type RecentPlaysProps = { oldPlayByPlay: OldPlays; newPlayByPlay: NewPlays; formattedEvent: EventGridRow }

/** The newest plays of a game with its state, in the form of its league. Nothing where there are none. */
export function RecentPlays({ oldPlayByPlay, newPlayByPlay, formattedEvent: event }: RecentPlaysProps) {
  if (hasPlayEntities(event.lid)) return <NewRecentPlays playByPlay={newPlayByPlay.playByPlay} event={event} />
  const { plays, playDetails } = oldPlayByPlay
  return <OldRecentPlays plays={plays} playDetails={playDetails} event={event} />
}
