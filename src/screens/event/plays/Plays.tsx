/*
 * Connects the event held in context to the list of its plays. Plays waits until both forms of the
 * event are there; GamePlays then gets the plays from usePlayByPlay and passes them on with the
 * scroll props of the tab.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { EventGridRow } from '@/rules'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail } from '../eventScreenContexts'
import { PlayByPlay } from './PlayByPlay'
import { usePlayByPlay } from './usePlayByPlay'

type GamePlaysProps = TabScreenProps & { rawEvent: EventRecord; formattedEvent: EventGridRow }

/**
 * A component of its own, so that usePlayByPlay runs only with a raw event: Plays couldn't call
 * the hook behind a condition.
 */
function GamePlays({ rawEvent, formattedEvent, ref, onScroll, contentContainerStyle }: GamePlaysProps) {
  const { oldPlayByPlay, newPlayByPlay, getPlayDetailsOld } = usePlayByPlay(rawEvent)
  return (
    <PlayByPlay
      ref={ref}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
      oldPlayByPlay={oldPlayByPlay}
      newPlayByPlay={newPlayByPlay}
      formattedEvent={formattedEvent}
      getPlayDetails={getPlayDetailsOld}
    />
  )
}

/** The PLAYS tab of a game. */
export function Plays(page: TabScreenProps) {
  const { rawEvent, formattedEvent } = useEventDetail()
  return rawEvent && formattedEvent && <GamePlays {...page} rawEvent={rawEvent} formattedEvent={formattedEvent} />
}
