import type { Row } from '../statistics/rows'
import { isKnownGroup } from '../statistics'
import { tellUnknown } from '../../tellUnknown'
import { toSet, type Service } from './service'

interface StatisticsArguments {
  eids?: number[]
  grps?: string[]
  stats?: string[]
  entrids?: number[]
  limit?: number
}

export const statisticsResolvers = (service: Service) => ({
  /** Plays, mostly: the newest come first within their group. */
  statisticsByEvent({ eids = [], grps = [], limit, ...wanted }: StatisticsArguments): Row[] {
    for (const group of grps) if (!isKnownGroup(group)) tellUnknown(`statistics group ${group}`)
    const stats = toSet(wanted.stats)
    const entrids = toSet(wanted.entrids)
    const games = eids.map((eid) => service.sample.schedule.find(eid))
    const rows = games.flatMap((game) => {
      if (!game) return []
      const view = service.sample.view(game)
      return grps.flatMap((group) => service.rows.statistics(view, group).reverse())
    })
    const found = rows.filter(
      ({ stat, entrid, grp }) =>
        (!stats || stats.has(stat)) && (!entrids || entrids.has(entrid) || grp === 'event-participant'),
    )
    return limit && entrids ? found.slice(0, limit) : found
  },
})
