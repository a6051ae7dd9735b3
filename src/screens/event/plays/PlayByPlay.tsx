/*
 * Picks one of three lists for a game's plays and hands it the page props. The league is asked
 * first, so a game whose league has play entities gets NewPlayByPlay whatever its sport. Baseball
 * comes next, and every other game falls through to the football list.
 */
import type { EventGridRow } from '@/rules'
import { isBaseball } from '@/rules'
import { hasPlayEntities, type DriveKey } from '@/state/plays/loadEventPlays'
import { BaseballPlays } from './atBats/BaseballPlays'
import { FootballPlays } from './drives/FootballPlays'
import { NewPlayByPlay } from './entities/NewPlayByPlay'
import type { PlayPage } from './PlayList'
import type { NewPlays, OldPlays } from './usePlayByPlay'

type PlayByPlayProps = PlayPage & {
  oldPlayByPlay: OldPlays
  newPlayByPlay: NewPlays
  formattedEvent: EventGridRow
  getPlayDetails: (drive: DriveKey) => unknown
}

/** All plays of a game, in the form of its league. It fills the page. */
export function PlayByPlay({
  oldPlayByPlay,
  newPlayByPlay,
  formattedEvent: event,
  getPlayDetails,
  ...page
}: PlayByPlayProps) {
  if (hasPlayEntities(event.lid)) return <NewPlayByPlay {...newPlayByPlay} event={event} page={page} />
  if (isBaseball(event.spid)) return <BaseballPlays {...oldPlayByPlay} event={event} page={page} />
  // Only this list takes `getPlayDetails`, since its drives ask for their plays when they are
  // opened.
  return <FootballPlays {...oldPlayByPlay} event={event} page={page} getPlayDetails={getPlayDetails} />
}
