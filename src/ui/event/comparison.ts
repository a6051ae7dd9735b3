import type { Maybe } from 'corvane-data-formatter/wire'
import { getPercentage, type ParticipantStatisticCell, type StatisticSettingRow } from '@/rules'

export type ComparedSide = { partid?: Maybe<number>; isHome?: Maybe<boolean> }

export type ComparisonCell = Pick<ParticipantStatisticCell, 'stat' | 'isUnderDog' | 'barPercentage'> & {
  isHome?: Maybe<boolean>
}

/** One row of figures with what either side shows in it. */
export type Comparison = Pick<
  StatisticSettingRow,
  'label' | 'shouldShowBar' | 'isLowerAdvantage' | 'classes' | 'customColor'
> & { first: ComparisonCell; second: ComparisonCell }

const NOTHING = '-'

/** Rows that tell of neither side can hide. */
export function toComparisons(
  stats: readonly StatisticSettingRow[],
  [first, second]: readonly ComparedSide[],
): Comparison[] {
  return stats.flatMap((row) => {
    const { statisticsByParticipants, emptyStat = { stat: NOTHING }, allowHide, allowHideValue = NOTHING } = row
    const toCell = (side: Maybe<ComparedSide>): ComparisonCell =>
      statisticsByParticipants?.[side?.partid ?? ''] ?? { ...emptyStat, isHome: side?.isHome }
    const cells = { first: toCell(first), second: toCell(second) }
    if (allowHide && cells.first.stat === allowHideValue && cells.second.stat === allowHideValue) return []
    const { label, shouldShowBar, isLowerAdvantage, classes, customColor } = row
    return [{ label, shouldShowBar, isLowerAdvantage, classes, customColor, ...cells }]
  })
}

/** The widths of both bars in percent. Sides that can't be compared share the line evenly. */
export function getBarWidths(
  { barPercentage: first = NaN }: Pick<ComparisonCell, 'barPercentage'>,
  { barPercentage: second = NaN }: Pick<ComparisonCell, 'barPercentage'>,
  isLowerAdvantage = false,
): [left: number, right: number] {
  const firstShare = getPercentage(first, first + second)
  const secondShare = getPercentage(second, first + second)
  const left = firstShare || (secondShare === 100 ? 0 : 50)
  const right = secondShare || (left === 100 ? 0 : 50)
  return isLowerAdvantage ? [right, left] : [left, right]
}
