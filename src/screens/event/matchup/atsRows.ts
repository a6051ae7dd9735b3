/*
 * Turns the loaded betting records of both sides into the rows of the comparison table.
 * `buildAtsRows` settles the season and the options for the sport, `buildTable` picks the row
 * definitions and looks their values up in the statistics, and rows that may be hidden are dropped
 * at the end.
 */
import { buildComparisonTable, indexStatistics, type ComparisonTableRow } from 'corvane-data-formatter/comparisonTables'
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getSeasonFromEventGroup, isBasketball, isFootball, isSoccer } from '@/rules'
import type { MarketGroupConfig } from '@/services/routing/types'
import { GAME_GROUP, STRUCTURE_BY_SPID } from './atsStructure'
import type { MatchupEvent } from './matchupEvent'
import { NOTHING } from './resultRows'

type AtsInput = {
  event: MatchupEvent
  /** By name. */
  marketGroup: string
  marketTypes: Maybe<MarketGroupConfig['marketTypes']>
  statistics: Maybe<readonly StatisticRow[]>
  usePreviousSeason: boolean
}

/** Games before the season have no records of their own. Of a season that is over all games count. */
function getSeasonType({ eventGroup }: MatchupEvent, usePreviousSeason: boolean): string {
  // A season that is over counts as `PST` whatever the event's own group says.
  if (usePreviousSeason) return 'PST'
  const phase = getSeasonFromEventGroup(eventGroup)
  return phase === 'PRE' ? 'REG' : phase
}

/**
 * The four index fields stand in the same order as the parts of a `StatisticPath`: market,
 * participant, group, statistic. Changing one order without the other would make the lookups miss.
 */
const buildTable = buildComparisonTable(
  (spid) => STRUCTURE_BY_SPID[spid ?? ''] ?? STRUCTURE_BY_SPID.DEFAULT,
  ({ statistics }) => indexStatistics(statistics, ['idty', 'partid', 'grp', 'stat']),
)

/**
 * One side with a value is enough to keep a row; it goes only when both show `NOTHING`.
 */
const hideEmptyStats = (rows: readonly ComparisonTableRow[]) =>
  rows.filter(
    ({ hideIfEmpty, leftValue, rightValue }) => !hideIfEmpty || leftValue !== NOTHING || rightValue !== NOTHING,
  )

export function buildAtsRows({ event, marketGroup, marketTypes, statistics, usePreviousSeason }: AtsInput) {
  const { spid, top, bottom } = event
  // Only the whole game has results over all markets together, so a half or a quarter keeps its
  // own money market.
  const hasRecordsOfAll = isFootball(spid) || isBasketball(spid) || isSoccer(spid)
  const rows = buildTable({
    lid: spid ?? undefined,
    seasonType: getSeasonType(event, usePreviousSeason),
    statistics: statistics ?? [],
    participants: [top, bottom].map(({ partid, isHome }) => ({ partid: partid ?? 0, isHome })),
    markets: marketTypes as Readonly<Record<string, { mtid: number }>> | undefined,
    useDefaultMoney: hasRecordsOfAll && marketGroup === GAME_GROUP.name,
    shouldShowSubData: !isFootball(spid),
  })
  return hideEmptyStats(rows)
}
