import mapValues from 'lodash/mapValues'
import pickBy from 'lodash/pickBy'
import { getPercentageBar } from './barShares'
import type { ComparisonRowDefinition } from './comparisonTable'
import type { StatisticPath, StatisticsMapper } from './statistics'
import {
  getComparisonWithGivenPercentage,
  getComparisonWithPercentage,
  getDivision,
  getFixedAddition,
  getNumber,
  getParenthesesNumber,
  getPercentageNumber,
  toRuleOfThree,
  type ValueFormatter,
} from './valueFormatters'

type Row = ComparisonRowDefinition
export type SubData = readonly Row[]

/** Where a statistic lies for either of two teams and, where a team meets its league, for these two. */
export interface Figure {
  matchup: StatisticPath
  team?: StatisticPath
  league?: StatisticPath
}

type Figures = Readonly<Record<string, Figure>>

const toMapper = (figures: Figures, place: keyof Figure): StatisticsMapper =>
  pickBy(mapValues(figures, place), (path) => path !== undefined) as StatisticsMapper

/** Rows are made without a bar, which suits most sub rows; `withBars` completes those of a table. */
export const row = (title: string, getValue: ValueFormatter, figures: Figures, subData?: SubData): Row => ({
  title,
  getValue,
  mapper: toMapper(figures, 'matchup'),
  teamTotalMapper: toMapper(figures, 'team'),
  leagueAverageMapper: toMapper(figures, 'league'),
  subData,
})

/** A row that has a bar of its own kind keeps it. */
export const withBars = (rows: readonly Row[]): readonly Row[] =>
  rows.map((definition) => ({ getPercentage: getPercentageBar, ...definition }))

export const lowerIsBetter = (definition: Row): Row => ({ ...definition, isLowerAdvantage: true })

export const numberRow = (title: string, value: Figure, subData?: SubData): Row =>
  row(title, getNumber, { value }, subData)

/** For statistics that are percentages already. */
export const percentRow = (title: string, value: Figure): Row => row(title, getPercentageNumber, { value })

export const shareRow = (title: string, part: Figure, whole: Figure): Row =>
  row(title, toRuleOfThree('part', 'whole'), { part, whole })

export const quotientRow = (title: string, numerator: Figure, denominator: Figure): Row =>
  row(title, getDivision('numerator', 'denominator'), { numerator, denominator })

export const sumRow = (title: string, first: Figure, second: Figure): Row =>
  row(title, getFixedAddition('first', 'second'), { first, second })

/** A count with an amount in brackets, whose decimals are given. */
export const countRow = (title: string, count: Figure, amount: Figure, decimals: 0 | 1, subData?: SubData): Row =>
  row(title, getParenthesesNumber('count', 'amount', decimals), { count, amount }, subData)

/** Successes and attempts; their percentage is worked out where the service has none. */
export const attemptsRow = (title: string, separator: string, made: Figure, attempts: Figure, percent?: Figure): Row =>
  percent
    ? row(title, getComparisonWithGivenPercentage('made', 'attempts', 'percent', separator), {
        made,
        attempts,
        percent,
      })
    : row(title, getComparisonWithPercentage('made', 'attempts', separator), { made, attempts })
