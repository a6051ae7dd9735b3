// What the comparison tables offer to the outside.
export { getPredictionsTable } from '../tables/predictionsTable'
export { getATSRecordsTable } from '../tables/atsRecordsTable'
export { getTeamMatchupTable, getTeamMatchupTableV2 } from '../tables/teamMatchupTables'
export { getTeamLeagueStatisticsTable } from '../tables/teamLeagueTable'
export { getTeamStaticticsTable, type GameStatisticsSection } from '../tables/gameStatisticsTable'
export type { ComparisonSubRow, ComparisonTableRow } from '../tables/comparisonTable'
export type { SideSelection } from '../tables/sideSelection'
