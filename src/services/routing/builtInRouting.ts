import { QUARTERS, toPeriodGroups } from './marketRows'
import { routingMock } from './routingMock'
import type { RoutingConfig } from './types'

const AMERICAN_FOOTBALL = 4

/** The table's own NFL has no game markets; a start without the site's document must not lose them. */
export const builtInRouting: RoutingConfig = {
  ...routingMock,
  nfl: { ...routingMock.nfl, marketGroups: toPeriodGroups(AMERICAN_FOOTBALL, QUARTERS) },
}
