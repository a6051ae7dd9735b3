/*
 * Turns win, lose and push rows into a record text with a label for its kind. The event group
 * gives the season phase; in the postseason the rows are first merged with the regular season's,
 * then all rows are filtered by phase. The merge must come first, since it relabels its results so
 * that they pass that filter.
 */
import type { EventRecord, Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getSeasonFromEventGroup } from './eventFormat'
import { DEFAULT_MT_FORMAT, DRAW_MT_FORMAT, HANDICAP_MT_FORMAT, TOTALS_MT_FORMAT } from './markets'
import type { StatisticRows } from './statRows'

export interface ATSGridValue {
  type: string
  value: string
}

const RECORD_KIND_BY_FORMAT: Readonly<Record<string, string | undefined>> = {
  [DEFAULT_MT_FORMAT]: 'SU',
  [DRAW_MT_FORMAT]: 'SU',
  [TOTALS_MT_FORMAT]: 'OU',
  [HANDICAP_MT_FORMAT]: 'ATS',
}

/** Adds the regular season's records to those of the postseason; only the first two rows of a statistic count. */
function mergePostSeasonStatistics(rows: StatisticRows): StatisticRow[] {
  const groups = new Map<string, StatisticRow[]>()
  for (const row of rows) {
    // Preseason rows must go before grouping, or one could take a place among the two that count.
    if (row?.grp?.includes('-pre')) continue
    // The separator keeps neighbouring fields apart, so '1' with '12' differs from '11' with '2'.
    const key = [row?.ent, row?.entrid, row?.idty, row?.stat].join('\u0000')
    const group = groups.get(key)
    if (group) group.push(row)
    else groups.set(key, [row])
  }
  // Values of '8' and '1' give '9'; a missing or non-numeric value adds 0.
  return [...groups.values()].map(([first, second]) => ({
    ...(second ?? first),
    grp: 'wlp-result-pst',
    val: String((Number(first?.val) || 0) + (Number(second?.val) || 0)),
  }))
}

/** The win-loss-push record of the event group's season phase, such as "8-7-1". */
export function getATSGridFormat(
  marketFormat: Maybe<string>,
  eventGroup: EventRecord['eventGroup'],
  statistics: Maybe<StatisticRows>,
): ATSGridValue {
  const phase = getSeasonFromEventGroup(eventGroup)
  const given = Array.isArray(statistics) ? (statistics as StatisticRows) : []
  const merged = phase === 'PST' ? mergePostSeasonStatistics(given) : given
  const rows = merged.filter((row) => row?.grp?.includes(phase.toLowerCase()))
  if (rows.length === 0) return { type: '', value: '' }

  const [win, lose, push] = ['win', 'lose', 'push'].map((stat) => rows.find((row) => row.stat === stat)?.val ?? '0')
  // A push count of zero is left out, so 8, 7 and 0 read '8-7'.
  const value = Number(push) === 0 ? `${win}-${lose}` : `${win}-${lose}-${push}`
  return { type: RECORD_KIND_BY_FORMAT[marketFormat ?? ''] ?? '', value }
}
