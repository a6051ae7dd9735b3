/*
 * Feeds the shared futures screen for team and player markets. The tab decides which slice of the
 * store is read; options and titles come with the route, and the prices are picked from the
 * current lines for each option.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { sortLines } from '@/rules'
import { resetEvent } from '@/state/actions'
import { useShownSelector } from '@/state/hooks'
import { TEAM_FUTURES_TAB } from '@/state/homeTabs'
import type { ScreenRoute } from '@/state/routes'
import type { AppDispatch } from '@/state/store'
import { FuturesScreen } from './FuturesScreen'
import { getOptions, getPropsOddsFormat } from './futuresMarket'

/** Every price of one option in a market of a league's teams or players. */
export function GenericFutureOdds({ route }: { route: ScreenRoute<'GenericFutureOdds'> }) {
  const { marketType, eventHeaderTitle, currentOptions, subTab, event: opened, id } = route.params
  const { eid } = opened
  // Both slices are read through the same events and lines keys, so only the name differs.
  const slice = subTab === TEAM_FUTURES_TAB ? 'teamFuturesScreen' : 'playerFuturesScreen'
  const event = useShownSelector((state) => state[slice].events[eid])
  const currentLines = useShownSelector((state) => state[slice].lines[eid]?.currentLines)
  const { marketGroup, isCompetition } = marketType

  const dispatch = useDispatch<AppDispatch>()
  // The effect itself does nothing; its cleanup resets the event when the screen unmounts.
  useEffect(() => () => void dispatch(resetEvent()), [dispatch])

  // Only an id with a dash is passed on as the first choice. Any other leaves firstId undefined,
  // and the screen opens on the first option.
  return (
    <FuturesScreen
      title={eventHeaderTitle}
      subtitle={marketType.name ?? ''}
      eid={eid}
      lid={event?.lid}
      market={marketType}
      isProps
      marketFormat={marketType.format}
      options={getOptions(currentOptions)}
      firstId={id.includes('-') ? id : undefined}
      asksForEntity={!isCompetition}
      getPrices={(option) =>
        // The American price counts, whatever the market.
        sortLines(getPropsOddsFormat({ id: option.id, marketGroup, currentLines }), undefined, undefined, true)
      }
    />
  )
}
