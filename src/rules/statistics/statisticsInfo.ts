import type { Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { getPercentage } from '../numberTexts'
import { getStatVal } from '../statRows'
import { toOneDecimal } from './statNumbers'

interface SettingMatcher {
  stat: string
  idty: string
  grp: string
}

/** A side's rows in the order of the setting's matchers; undefined where it has none. */
export type MatchedRows = readonly Maybe<StatisticRow>[]

/** What one side shows in a settings row. */
export interface ParticipantStatisticCell {
  erid?: unknown
  partid?: Maybe<number>
  stat: Maybe<string | number>
  isHome?: boolean
  isUnderDog?: boolean
  /** 0 to 100, in rows with bars. */
  barPercentage?: number
}

export interface StatisticSettingRow {
  label: string
  statistics: readonly SettingMatcher[]
  /** Two opposed bars under a caption, in place of a plain line. */
  shouldShowBar?: boolean
  isLowerAdvantage?: boolean
  getFormat?: (rows: MatchedRows, isHome: boolean) => Maybe<string | number>
  getValue?: (rows: MatchedRows) => number
  /** Bar weights from the sides' values. */
  getStatValues?: (values: readonly number[]) => number[]
  calculatePercentage?: (weight: number) => number
  isUnderDog?: (rows: MatchedRows) => boolean
  /** Stands in for a side without a cell. */
  emptyStat?: Pick<ParticipantStatisticCell, 'stat' | 'barPercentage'>
  /** A palette name. */
  customColor?: 'dustyGray'
  classes?: readonly ('marginTop' | 'marginBottom')[]
  /** The row hides when both sides show `allowHideValue` ("-"). */
  allowHide?: boolean
  allowHideValue?: string
  /** Event statuses in which the row shows; absent: all. */
  es?: readonly string[]
  omit?: boolean
  /** Filled in by `formatStatisticsToStatisticsInfo`. */
  statisticsByParticipants?: Record<string, ParticipantStatisticCell>
}

export interface StatisticsSection {
  title: string
  stats: readonly StatisticSettingRow[]
  previewStats?: readonly StatisticSettingRow[]
}

export interface StatisticsInfoOptions {
  es?: Maybe<string>
  isPreview?: boolean
  homeParticipant?: Maybe<Pick<ParticipantRecord, 'partid'>>
}

export const DEFAULT_GET_VALUE_FORMAT = (rows: MatchedRows): number =>
  rows.reduce((sum, row) => sum + getStatVal(row), 0)

/** Lets the better value have the longer bar across signs too. Small products count as a change of sign. */
export function defaultGetStatValues([a = 0, b = 0]: readonly number[]): number[] {
  const sumUp = (x: number, y: number) => x * y < 1 && x * y !== 0 && Math.abs(x) > Math.abs(y)
  const both = Math.abs(a) + Math.abs(b)
  const first = sumUp(a, b) ? both : Math.abs(a)
  const second = sumUp(b, a) ? both : Math.abs(b)
  return a < -b ? [second, first] : [first, second]
}

/** Values such as "-" are no numbers, and what is counted or written from them says nothing. */
const hideNaN = (shown: Maybe<string | number>): Maybe<string | number> => (String(shown).includes('NaN') ? '-' : shown)

type RowIndex = Map<string, StatisticRow[]>

const getMatcherKey = ({ grp, idty, stat }: Pick<StatisticRow, keyof SettingMatcher>): string =>
  `${grp}-${idty}-${stat}`

function indexRows(rows: Maybe<readonly StatisticRow[]>): RowIndex {
  const index: RowIndex = new Map()
  for (const row of rows ?? []) {
    const key = getMatcherKey(row)
    const held = index.get(key)
    if (held) held.push(row)
    else index.set(key, [row])
  }
  return index
}

function fillRow(setting: StatisticSettingRow, index: RowIndex, homePartid: number): StatisticSettingRow {
  const found = setting.statistics.map((matcher) => index.get(getMatcherKey(matcher)))
  if (!found.every((rows) => rows !== undefined)) return setting

  const partids = [...new Set(found.flat().map((row) => Number(row.partid)))].sort((a, b) => a - b)
  const sides = partids.map((partid) => found.map((rows) => rows.find((row) => Number(row.partid) === partid)))

  const { getValue = DEFAULT_GET_VALUE_FORMAT, getStatValues = defaultGetStatValues } = setting
  const values = sides.map(getValue)
  const weights = getStatValues(values)
  const weightOfAll = weights.reduce((sum, weight) => sum + weight, 0)

  const cells = sides.map((rows, side): ParticipantStatisticCell => {
    const partid = partids[side]
    const isHome = partid === homePartid
    const weight = weights[side]
    const cell: ParticipantStatisticCell = {
      erid: rows[0]?.erid,
      partid,
      stat: hideNaN(setting.getFormat ? setting.getFormat(rows, isHome) : toOneDecimal(values[side])),
      isHome,
      isUnderDog: setting.isUnderDog?.(rows) ?? false,
    }
    if (setting.shouldShowBar) {
      cell.barPercentage = setting.calculatePercentage?.(weight) ?? getPercentage(weight, weightOfAll)
    }
    return cell
  })
  return { ...setting, statisticsByParticipants: Object.fromEntries(cells.map((cell) => [String(cell.partid), cell])) }
}

/** Fills the sections' rows with one event's statistics. A row that lacks a statistic altogether stays without cells. */
export function formatStatisticsToStatisticsInfo(
  rows: Maybe<readonly StatisticRow[]>,
  sections: Maybe<readonly StatisticsSection[]>,
  { es, isPreview = false, homeParticipant }: StatisticsInfoOptions = {},
): StatisticsSection[] {
  const index = indexRows(rows)
  const homePartid = Number(homeParticipant?.partid ?? NaN)
  return (sections ?? [])
    .map((section) => {
      const shown = (isPreview && section.previewStats) || section.stats
      const stats = shown
        .filter((setting) => !setting.omit && (!setting.es || setting.es.includes(es as string)))
        .map((setting) => fillRow(setting, index, homePartid))
      return { ...section, stats, previewStats: stats }
    })
    .filter((section) => section.stats.length > 0)
}
