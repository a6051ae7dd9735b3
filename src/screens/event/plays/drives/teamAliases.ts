/*
 * Splits a mixed batch of rows in one pass: `event-participant` rows feed two lookups of the
 * teams' aliases, and the rest go on in the order they came.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import type { PlaysEvent, PlaySide } from '../playsEvent'

const TEAMS = 'event-participant'

/** The rows of plays come with those that give each team its letters. */
export function splitTeamAliases(rows: readonly StatisticRow[], { top, bottom }: PlaysEvent) {
  const playRows: StatisticRow[] = []
  const sideByAlias = new Map<string, PlaySide>()
  const aliasByPartid = new Map<StatisticRow['partid'], string>()
  for (const row of rows) {
    if (row.grp !== TEAMS) {
      playRows.push(row)
      continue
    }
    const { stat, val, partid } = row
    if (stat !== 'alias' || !val) continue
    // Kept for every partid, even one that is neither side; `sideByAlias` needs a match.
    aliasByPartid.set(partid, val)
    const side = [top, bottom].find((each) => each.partid === partid)
    if (side) sideByAlias.set(val, side)
  }
  return { playRows, sideByAlias, aliasByPartid }
}
