/*
 * Draws the scoreboard of the screen's event in a scrolling tab, which stays empty until the
 * formatted event is there.
 */
import { useEventDetail } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import type { TabScreenProps } from '@/ui/scaffolds'
import { Scoreboard } from '@/ui/event/scoreboard/Scoreboard'

export function Scores(props: TabScreenProps) {
  const { formattedEvent } = useEventDetail()
  return <ScrollTab {...props}>{formattedEvent && <Scoreboard event={formattedEvent} />}</ScrollTab>
}
