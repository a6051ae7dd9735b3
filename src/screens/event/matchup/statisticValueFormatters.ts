import {
  EMPTY,
  getComparisonWithPercentage as getJoinedComparison,
  NO_VALUE,
  statisticsMapper,
  type ValueFormatter,
} from 'corvane-data-formatter/comparisonTables'
import { isNaNArray } from '@/rules'

// What one side of a row shows and how long its bar is. The formatter's tables count alike; what differs stands below.
export {
  EMPTY as EMPTY_STATISTIC,
  getAddition,
  getDefRebounds,
  getDivision,
  getEstRunLine,
  getFixedAddition,
  getHalfPercentage,
  getIsUnderDog,
  getMinutes,
  getNumber,
  getParenthesesNumber,
  getPercentageBar,
  getPercentageNumber,
  getPercentageValues,
  getPoints,
  getPointsSubtraction,
  getRawValue as getValue,
  getROI,
  getUnits,
  getWLP,
  getWLPMultiplicity,
  getWLPTotal,
  statisticsMapper,
  toRuleOfThree,
} from 'corvane-data-formatter/comparisonTables'

/** "22 - 35 (62.9%)" with "-" between. */
export const getComparisonWithPercentage = (made: string, attempts: string, separator: string): ValueFormatter =>
  getJoinedComparison(made, attempts, ` ${separator} `)

/** Whether the over or the under has the edge: the rows name the over alone. */
export const getOUEdge: ValueFormatter = (side, index, mapper) => {
  const { value } = statisticsMapper(side, index, mapper)
  if (isNaNArray(value)) return EMPTY
  const edge = value === NO_VALUE ? 'Under' : value!
  return { value: edge, percentage: edge }
}
