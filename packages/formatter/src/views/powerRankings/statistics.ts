import { compareTexts } from '../../core/compareTexts'
import { getStatRowValue, type StatSelector } from '../../core/statRows'
import type { Maybe, StatisticRow } from '../../wire'

interface RankedRecord {
  nam?: Maybe<string>
  statisticsByGroups: readonly StatisticRow[]
}

/** None for a value that is missing or unreadable. */
export function readStatNumber(selector: StatSelector, rows: readonly StatisticRow[]): number | undefined {
  const value = getStatRowValue(selector)(rows)
  if (value == null || value === false) return undefined
  const figure = Number(value)
  return Number.isNaN(figure) ? undefined : figure
}

/** By the statistic's number, then by name. Records without the statistic come last in either direction. */
export function sortByStatistic<Item extends RankedRecord>(
  items: readonly Item[],
  selector: StatSelector,
  isDescending = false,
): Item[] {
  const readValue = getStatRowValue(selector)
  const sign = isDescending ? -1 : 1
  return items
    .map((item) => ({ item, value: readValue(item.statisticsByGroups) || undefined }))
    .sort((a, b) => {
      if (a.value === b.value) return compareTexts(a.item.nam, b.item.nam)
      if (a.value === undefined || b.value === undefined) return a.value === undefined ? 1 : -1
      return sign * (Number(a.value) - Number(b.value))
    })
    .map(({ item }) => item)
}
