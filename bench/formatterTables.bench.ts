/*
 * Times the table builders of `corvane-data-formatter` on made-up statistics and counts how often
 * the box score builder goes over its input. `makeRows` crosses participants, groups, identities
 * and statistics into flat rows, and each set reaches `besideParse` twice: as the records to parse
 * for comparison and inside the callback that builds the table. The sets are built before the
 * first timing, so making them adds nothing to the figures.
 */
import {
  getATSRecordsTable,
  getTeamMatchupTable,
  getTeamMatchupTableV2,
  getTeamStaticticsTable,
} from 'corvane-data-formatter'
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { besideParse } from './measure'

const PARTICIPANTS = [
  { partid: 101, isHome: false },
  { partid: 102, isHome: true },
]

/** One row for each participant, group, identity and statistic, as many of them as a service sends for two teams. */
const makeRows = (groups: readonly string[], identities: readonly string[], stats: readonly string[]): StatisticRow[] =>
  PARTICIPANTS.flatMap(({ partid }) =>
    groups.flatMap((grp) =>
      identities.flatMap((idty, place) => stats.map((stat) => ({ partid, grp, idty, stat, val: String(40 + place) }))),
    ),
  )

/**
 * Filler names that bring a set up to its size: `range(2)` gives stat_0 and stat_1.
 */
const range = (length: number): string[] => Array.from({ length }, (_, index) => `stat_${index}`)

/** How often a builder looks at each row: once, if it makes one index for all of its tables. */
function countReads(rows: readonly StatisticRow[], build: (statistics: StatisticRow[]) => unknown): number {
  let reads = 0
  // The getter stands after the spread, so it replaces the copied `partid`. It reads from the
  // original row, which leaves only the builder's own reads in the count. A pass that looks at
  // other fields but not at `partid` adds nothing.
  const watched = rows.map((row) => ({
    ...row,
    get partid() {
      reads++
      return row.partid
    },
  }))
  build(watched)
  // An average for one row: two full passes over 1,296 rows make 2,592 reads, which gives 2.
  return reads / rows.length
}

export default async function run() {
  // 2 sides with 5 parts in 3 forms make 30 identities; with 35 statistics and 2 participants that
  // is 2,100 rows.
  const football = makeRows(
    ['team-season'],
    ['record', 'opponents'].flatMap((side) =>
      ['other', 'passing', 'rushing', 'first_downs', 'penalties'].flatMap((part) => [
        `${side}.${part}`,
        `${side}.${part}.average`,
        `${side}.${part}.average.rank`,
      ]),
    ),
    ['points', 'total_yards', 'yards', 'attempts', 'total', ...range(30)],
  )
  const boxScore = makeRows(
    ['hitting', 'pitching', 'fielding'].map((family) => `participant-game-boxscore-${family}`),
    ['overall', 'overall-onbase', 'overall-outs', 'overall-runs'],
    ['h', 'hr', 'bb', 'total', ...range(50)],
  )
  const hockey = makeRows(
    ['team-aggregated-reg-statistics', 'team-aggregated-reg-goaltending'],
    ['0', '1', '2', '3'],
    ['goals', 'shots', 'saves', ...range(70)],
  )
  const records = makeRows(
    ['reg', 'pst', 'pre'].flatMap((season) => ['', '-home', '-away'].map((place) => `wlp-result-${season}${place}`)),
    ['0', '83', '401', '402'],
    ['win', 'lose', 'push', 'rank', 'rankmultiplicity', 'units', ...range(9)],
  )
  // The same ids occur as identities in `records`, there as strings.
  const markets = { spread: { mtid: 401 }, money: { mtid: 83 }, total: { mtid: 402 } }
  const name = (table: string, rows: readonly unknown[]) => `${table} of ${rows.length.toLocaleString('en')} statistics`

  // Shared by the timing and the count of reads, so both figures describe the same call.
  const buildBoxScore = (statistics: StatisticRow[]) =>
    getTeamStaticticsTable({ lid: 3, spid: 3, participants: PARTICIPANTS, statistics })

  return [
    besideParse(name('football matchup', football), football, () =>
      getTeamMatchupTableV2({
        lid: 16,
        spid: 4,
        participants: PARTICIPANTS,
        statistics: football,
        groupType: 'record',
      }),
    ),
    besideParse(name('hockey matchup', hockey), hockey, () =>
      getTeamMatchupTable({ lid: 7, spid: 6, participants: PARTICIPANTS, statistics: hockey }),
    ),
    besideParse(name('three baseball box scores', boxScore), boxScore, () => buildBoxScore(boxScore)),
    {
      name: 'reads of each statistic for the three box scores',
      value: countReads(boxScore, buildBoxScore),
      unit: 'times',
    },
    besideParse(name('betting records', records), records, () =>
      getATSRecordsTable({ spid: 4, seasonType: 'PST', participants: PARTICIPANTS, statistics: records, markets }),
    ),
  ]
}
