import { QUARTERS, toPeriodGroups } from './marketRows'
import { routingMock } from './routingMock'
import type { RoutingConfig } from './types'

/** What a site publishes at "/routing": the built-in copy and, beyond it, the NFL's game markets. */
export const publishedRouting: RoutingConfig = {
  ...routingMock,
  nfl: { ...routingMock.nfl, marketGroups: toPeriodGroups(QUARTERS) },
}
