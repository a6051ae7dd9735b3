/*
 * Compares one team's regular season with its league's, the team on the left and the league on the
 * right. Validated arguments carry two statistic lists; each is indexed by the season keys for the
 * spid, and compareRows fills one set of row definitions from both indexes.
 */
import { validateArguments } from '../core/validation'
import { list, number, recordArguments } from '../core/schema'
import type { StatisticRow } from '../wire'
import { compareRows, type ComparisonTableRow, type RowOptions } from './comparisonTable'
import { selectTeamMatchupV2Definitions } from './rows/matchupV2'
import { getSeasonIndexKeys } from './rows/matchupV2/seasonFigures'
import { sideSelections, type SideSelection } from './sideSelection'
import { indexStatistics } from './statistics'

interface TeamLeagueTableArguments extends RowOptions {
  lid: number
  spid: number
  /** The team. */
  partid: number
  statsByTeam: readonly StatisticRow[]
  statsByLeague: readonly StatisticRow[]
  group?: string
  groupType?: string
  leftSelected?: SideSelection
  rightSelected?: SideSelection
}

/**
 * A side's selected value wins over groupType; an empty or absent selection falls back to it, and
 * without either the context holds an empty string.
 */
function buildTeamVersusLeagueTable({
  lid,
  spid,
  partid,
  statsByTeam,
  statsByLeague,
  group,
  groupType = '',
  leftSelected,
  rightSelected,
  ...options
}: TeamLeagueTableArguments): ComparisonTableRow[] {
  // Both indexes share these keys. The team's puts partid in front to match the partid in its
  // context, which the league's context lacks.
  const keys = getSeasonIndexKeys(spid)
  const rows = compareRows(
    selectTeamMatchupV2Definitions(lid, spid, group),
    [
      {
        context: { partid, seasonType: 'reg', groupType: leftSelected?.value || groupType },
        index: indexStatistics(statsByTeam, ['partid', ...keys]),
        mappers: 'teamTotalMapper',
      },
      {
        context: { seasonType: 'reg', groupType: rightSelected?.value || groupType },
        index: indexStatistics(statsByLeague, keys),
        mappers: 'leagueAverageMapper',
      },
    ],
    options,
  )
  // Spread first, each row has any flags of its own overridden by these fixed ones.
  return rows.map((row) => ({ ...row, leftIsHome: false, rightIsHome: true }))
}

/** A team, on the left, by the totals of its season beside those of its league. */
export const getTeamLeagueStatisticsTable = validateArguments(
  recordArguments({
    lid: number().required(),
    spid: number().required(),
    statsByTeam: list().required(),
    statsByLeague: list().required(),
    partid: number().required(),
    ...sideSelections,
  }),
)(buildTeamVersusLeagueTable)
