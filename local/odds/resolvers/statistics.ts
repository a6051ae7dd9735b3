import type { Row } from '../statistics/rows'
import { isKnownGroup } from '../statistics'
import { tellUnknown } from '../../tellUnknown'
import { noteStatistics, toSet, type Noted, type Service } from './service'

interface StatisticsArguments {
  eids?: number[]
  grps?: string[]
  stats?: string[]
  entrids?: number[]
  limit?: number
}

const compareTexts = (a: string, b: string): number => (a < b ? -1 : Number(a > b))

export const statisticsResolvers = (service: Service) => ({
  /** Plays, mostly: the last group comes first, and within it the newest row. */
  statisticsByEvent({ eids = [], grps = [], limit, ...wanted }: StatisticsArguments, noted: Noted = {}): Row[] {
    for (const group of grps) if (!isKnownGroup(group)) tellUnknown(`statistics group ${group}`)
    const stats = toSet(wanted.stats)
    const entrids = toSet(wanted.entrids)
    const games = eids.map((eid) => service.sample.schedule.find(eid))
    const rows = games.flatMap((game) => {
      if (!game) return []
      const view = service.sample.view(game)
      return grps.flatMap((group) => service.rows.statistics(view, group).reverse())
    })
    const found = rows
      .filter(({ stat, entrid }) => (!stats || stats.has(stat)) && (!entrids || entrids.has(entrid)))
      .sort((a, b) => compareTexts(b.grp, a.grp) || (b.sequence ?? 0) - (a.sequence ?? 0))
    return noteStatistics(noted, found.slice(0, limit))
  },
})
