// What comparison tables are made of, for an app that has rows of its own.
export {
  buildComparisonTable,
  getIsUnderDog,
  type ComparisonRowDefinition,
  type ComparisonTableRow,
} from './tables/comparisonTable'
export { getHalfPercentage, getPercentageBar, getPercentageValues, type BarShares } from './tables/barShares'
export { getROI, getUnits, getWLP, getWLPMultiplicity, getWLPTotal } from './tables/seasonRecords'
export {
  indexStatistics,
  statisticsMapper,
  type SideContext,
  type StatisticsIndex,
  type StatisticPath,
  type StatisticsMapper,
} from './tables/statistics'
export {
  EMPTY,
  getAddition,
  getComparisonWithPercentage,
  getDefRebounds,
  getDivision,
  getEstRunLine,
  getFixedAddition,
  getMinutes,
  getNumber,
  getParenthesesNumber,
  getPercentageNumber,
  getPoints,
  getPointsSubtraction,
  getRawValue,
  NO_VALUE,
  toRuleOfThree,
  type FormattedValue,
  type ValueFormatter,
} from './tables/valueFormatters'
