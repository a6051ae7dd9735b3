import pick from 'lodash/pick'
import { convertFractionToDecimal } from '../core/numbers'
import type { Maybe, StatisticRow } from '../wire'
import type { BarShareFunction, BarShares } from './barShares'
import type { SideSelection } from './sideSelection'
import type { ComparedParticipant, SideContext, StatisticsIndex, StatisticsMapper } from './statistics'
import { EMPTY, NO_VALUE, type FormattedValue, type ShownValue, type ValueFormatter } from './valueFormatters'

/** "byEmpty" marks the side without a value, "byPositive" the one with a price or line of 0 and more. */
export type UnderDogMode = 'byEmpty' | 'byPositive'

export interface ComparisonRowDefinition {
  title: string
  /** Where the row's market type is found among the caller's markets. */
  market?: string
  mapper: StatisticsMapper
  /** Where a team's and its league's figures lie when these two are compared. */
  teamTotalMapper?: StatisticsMapper
  leagueAverageMapper?: StatisticsMapper
  getValue: ValueFormatter
  /** Without it the row has no bar. */
  getPercentage?: BarShareFunction
  /** Gives the smaller value the larger part of the bar. */
  isLowerAdvantage?: boolean
  underDogMode?: UnderDogMode
  /** Counts as no value when empty rows are dropped. */
  emptyValue?: string
  /** For the caller to heed; the table itself drops rows by its own argument. */
  hideIfEmpty?: boolean
  subData?: readonly ComparisonRowDefinition[]
}

/** Rows by league or by sport. */
export type RowsById = Readonly<Record<number, readonly ComparisonRowDefinition[] | undefined>>

/** Rows of leagues that have several tables, each with a name. */
export type RowsByIdAndGroup = Readonly<
  Record<number, Readonly<Record<string, readonly ComparisonRowDefinition[] | undefined>> | undefined>
>

export interface ComparisonSubRow {
  title: string
  market?: string
  emptyValue?: string
  leftValue: ShownValue
  rightValue: ShownValue
  percentage: BarShares | null
  leftIsHome?: boolean
  rightIsHome?: boolean
  isLeftUnderDog?: boolean
  isRightUnderDog?: boolean
}

export interface ComparisonTableRow extends Omit<ComparisonSubRow, 'market'> {
  hideIfEmpty?: boolean
  subData: ComparisonSubRow[]
}

export type Markets = Readonly<Record<string, { mtid?: Maybe<number> } | undefined>>

export interface RowOptions {
  markets?: Markets
  hideIfEmpty?: boolean
  shouldShowSubData?: boolean
}

export interface ComparisonTableArguments extends RowOptions {
  lid?: number
  spid?: number
  group?: string
  seasonType?: string
  statistics?: readonly StatisticRow[]
  leftSelected?: SideSelection
  rightSelected?: SideSelection
  groupType?: string
  useDefaultMoney?: boolean
  participants: readonly ComparedParticipant[]
}

export type RowSelector = (lid?: number, spid?: number, group?: string) => readonly ComparisonRowDefinition[]

type StatisticsIndexer = (given: Pick<ComparisonTableArguments, 'lid' | 'statistics'>) => StatisticsIndex

interface ComparedSide {
  context: SideContext
  index: StatisticsIndex
  mappers: 'mapper' | 'teamTotalMapper' | 'leagueAverageMapper'
}

export function getIsUnderDog(mode: Maybe<UnderDogMode>, value: ShownValue): boolean {
  if (mode === 'byEmpty') return value === NO_VALUE
  return mode === 'byPositive' && convertFractionToDecimal(value) >= 0
}

export const isRowVisible =
  (hideIfEmpty: boolean) =>
  ({ leftValue, rightValue, emptyValue }: Pick<ComparisonSubRow, 'leftValue' | 'rightValue' | 'emptyValue'>): boolean =>
    !hideIfEmpty || [leftValue, rightValue].some((value) => value !== NO_VALUE && value !== emptyValue)

export const toValueRecord = (result: FormattedValue | ShownValue): FormattedValue =>
  typeof result === 'object' ? result : { value: result }

export { getIsUnderDog as isUnderDogByMode, isRowVisible as createEmptyRowFilter, toValueRecord as asValueResult }

function readSide(definition: ComparisonRowDefinition, { context, index, mappers }: ComparedSide): FormattedValue {
  const result = toValueRecord(definition.getValue(context, index, definition[mappers]))
  // Services write "-" or "N/A" for a value that isn't known, and what is counted from it says nothing.
  return String(result.value).includes('NaN') ? EMPTY : result
}

function compareSides(definition: ComparisonRowDefinition, left: ComparedSide, right: ComparedSide) {
  const { getPercentage, isLowerAdvantage } = definition
  const { value: leftValue, percentage: leftAmount } = readSide(definition, left)
  const { value: rightValue, percentage: rightAmount } = readSide(definition, right)
  const percentage = getPercentage?.(leftAmount, rightAmount, isLowerAdvantage) ?? null
  return { leftValue, rightValue, percentage }
}

type Marks = Pick<ComparisonSubRow, 'leftIsHome' | 'rightIsHome' | 'isLeftUnderDog' | 'isRightUnderDog'>

/** One row for each definition; `getMarks` adds what the kind of table knows of its sides. */
export function compareRows(
  definitions: readonly ComparisonRowDefinition[],
  sides: readonly [left: ComparedSide, right: ComparedSide],
  { markets, hideIfEmpty = false, shouldShowSubData = true }: RowOptions,
  getMarks?: (definition: ComparisonRowDefinition, left: ShownValue, right: ShownValue) => Marks,
): ComparisonTableRow[] {
  const isVisible = isRowVisible(hideIfEmpty)

  return definitions
    .map((definition) => {
      const mtid = definition.market === undefined ? undefined : markets?.[definition.market]?.mtid
      const [left, right] = sides.map((side) => ({ ...side, context: { ...side.context, mtid } }))
      const compare = (row: ComparisonRowDefinition) => {
        const compared = compareSides(row, left, right)
        return { ...compared, ...getMarks?.(row, compared.leftValue, compared.rightValue) }
      }
      const toSubRow = (row: ComparisonRowDefinition): ComparisonSubRow => ({
        ...pick(row, ['title', 'market', 'emptyValue']),
        ...compare(row),
      })
      const subRows = (shouldShowSubData && definition.subData) || []
      return {
        ...pick(definition, ['title', 'emptyValue', 'hideIfEmpty']),
        ...compare(definition),
        subData: subRows.map(toSubRow).filter(isVisible),
      }
    })
    .filter(isVisible)
}

/** Makes the builder of a table that sets the first two participants side by side. */
export const buildComparisonTable =
  (selectRows: RowSelector, index: StatisticsIndexer) =>
  ({
    lid,
    spid,
    group,
    seasonType,
    statistics,
    leftSelected,
    rightSelected,
    groupType = '',
    useDefaultMoney = false,
    participants,
    ...options
  }: ComparisonTableArguments): ComparisonTableRow[] => {
    const indexed = index({ lid, statistics })
    const toSide = (participant: ComparedParticipant, selected?: SideSelection): ComparedSide => ({
      context: {
        seasonType,
        partid: participant.partid,
        isHome: participant.ih || participant.isHome,
        groupType: selected?.value || groupType,
        participant,
        useDefaultMoney,
      },
      index: indexed,
      mappers: 'mapper',
    })
    const left = toSide(participants[0], leftSelected)
    const right = toSide(participants[1], rightSelected)

    return compareRows(
      selectRows(lid, spid, group),
      [left, right],
      options,
      ({ underDogMode }, leftValue, rightValue) => ({
        leftIsHome: left.context.isHome,
        rightIsHome: right.context.isHome,
        isLeftUnderDog: getIsUnderDog(underDogMode, leftValue),
        isRightUnderDog: getIsUnderDog(underDogMode, rightValue),
      }),
    )
  }
