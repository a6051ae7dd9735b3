/*
 * Feeds the shared futures screen from the store: the event supplies the entrants, and the lines
 * are looked up per participant. The route supplies the titles and the first choice.
 */
import { sortLines } from '@/rules'
import { useShownSelector } from '@/state/hooks'
import type { ScreenRoute } from '@/state/routes'
import { FuturesScreen } from './FuturesScreen'
import { getEntrants } from './futuresMarket'

/** Every price of somebody who can win a league's season-long event. */
export function FutureOdds({ route }: { route: ScreenRoute<'FutureOdds'> }) {
  const { event: choice, marketType } = route.params
  const { eid, des, marketName, selectedPartid } = choice
  const event = useShownSelector(({ futuresScreen }) => futuresScreen.futureEvents[eid])
  const lines = useShownSelector(({ futuresScreen }) => futuresScreen.futureLines.currentLinesByEventParticipant?.[eid])
  // The participant's id is made a string because FuturesScreen compares it strictly with the
  // options' string ids.
  return (
    <FuturesScreen
      title={des ?? ''}
      subtitle={marketName}
      eid={eid}
      lid={event?.lid}
      market={marketType}
      isProps={false}
      options={getEntrants(event, marketType.spid)}
      firstId={String(selectedPartid)}
      asksForEntity={false}
      getPrices={({ partid }) => sortLines(lines?.[partid])}
    />
  )
}
