import { isSoccer } from '../../../core/sports'
import type { Figure } from '../../rowMakers'
import type { SideContext } from '../../statistics'

/**
 * Season statistics lie under identities such as "own_record.total". Two teams are compared by their averages, which
 * have identities of their own; a team and its league by the totals. League rows belong to no participant.
 */
export function seasonFigures(identify: (part: string, side: SideContext) => string) {
  const of =
    (suffix: string) =>
    (part: string, stat: string): Figure => ({
      matchup: (side) => [side.partid, identify(part, side) + suffix, stat],
      team: (side) => [side.partid, identify(part, side), stat],
      league: (side) => [identify(part, side), stat],
    })
  const forTeamsOnly =
    (suffix: string) =>
    (part: string, stat: string): Figure => ({ matchup: of(suffix)(part, stat).matchup })

  return {
    average: of('.average'),
    /** For rates, which have no average. */
    total: of(''),
    rank: forTeamsOnly('.average.rank'),
    tie: forTeamsOnly('.average.rank.tie'),
  }
}

/** How these statistics are indexed; a team's have the participant's key in front. Only soccer's groups matter. */
export const getSeasonIndexKeys = (spid: number): readonly string[] =>
  isSoccer(spid) ? ['grp', 'idty', 'stat'] : ['idty', 'stat']
