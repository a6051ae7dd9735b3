/*
 * Draws a game's team and player figures inside a scrolling tab. Statistics takes the event from
 * the screen's context and mounts Body once both its raw and its formatted form are there, so the
 * loading hooks in Body start with a real event. Body then shows one loading view in place of
 * everything until those hooks let it through.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { MLB, type EventGridRow } from '@/rules'
import { LoadingContent } from '@/ui/components'
import { PlayerStatistics } from '@/ui/event/statistics/players/PlayerStatistics'
import { hasPlayerStatistics } from '@/ui/event/statistics/players/playerTables'
import { TeamStatistics } from '@/ui/event/statistics/TeamStatistics'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { usePlayerStatistics } from './usePlayerStatistics'
import { useTeamStatistics } from './useTeamStatistics'

type BodyProps = { rawEvent: EventRecord; formattedEvent: EventGridRow }

function Body({ rawEvent, formattedEvent }: BodyProps) {
  const { offSeason } = useEventDetail()
  const { waitingStatistics, ...teams } = useTeamStatistics({ rawEvent, offSeason })
  const { participantEvent, waitingPlayerStats } = usePlayerStatistics({ rawEvent, formattedEvent })
  const hasSome = teams.teamStatistics.statisticsByGroups.length > 0 || hasPlayerStatistics(participantEvent)
  // The two waiting flags block whatever is held. A team load that is merely running blocks only
  // while neither teams nor players have figures, so a reload leaves the shown rows in place.
  if (waitingStatistics || waitingPlayerStats || (teams.loadingStatistics && !hasSome)) {
    return <LoadingContent style={tabContainerStyles.loading} />
  }
  const players = <PlayerStatistics participantEvent={participantEvent} />
  // Baseball puts the players above the teams; the same element goes below them for other leagues.
  const isPlayersFirst = formattedEvent.lid === MLB
  return (
    <>
      {isPlayersFirst && players}
      <TeamStatistics event={formattedEvent} {...teams} />
      {!isPlayersFirst && players}
    </>
  )
}

/** The STATS tab: what both teams and their players did in the game. */
export function Statistics({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  const { rawEvent, formattedEvent } = useEventDetail()
  return (
    <ScrollTab ref={ref} onScroll={onScroll} contentContainerStyle={toContainer(contentContainerStyle)}>
      {rawEvent && formattedEvent && <Body rawEvent={rawEvent} formattedEvent={formattedEvent} />}
    </ScrollTab>
  )
}
