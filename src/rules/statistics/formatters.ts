// What a settings row shows for one side, from the statistic rows that its matchers found, in the matchers' order.
// A row that the side lacks reads as 0.
import { getStatVal } from '../statRows'
import { buildRankAndMultiplicity } from './recordTexts'
import { readNumber, type Row, toOneDecimal } from './statNumbers'

type Rows = readonly Row[]

const readRounded = (row: Row): number => toOneDecimal(getStatVal(row))

/** 0 where there is nothing to divide by. */
const divide = (part: number, whole: number): number => (whole ? toOneDecimal(part / whole) : 0)

export const formatTotalRecord = ([a, b]: Rows): string => `${readRounded(a)} - ${readRounded(b)}`

/**
 * The second value is rounded to a whole number unless withDecimal is set: 3 and 21.4 give '3
 * (21)' or '3 (21.4)'.
 */
export const formatAvgRecord = ([a, b]: Rows, withDecimal?: boolean): string => {
  const second = getStatVal(b)
  return `${readRounded(a)} (${withDecimal ? toOneDecimal(second) : Math.round(second)})`
}

export const formatPercentage = ([a]: Rows): string => `${readRounded(a)}%`

/**
 * Multiplies by 100 before dividing, because divide rounds to one decimal: 20 of 31 gives 64.5,
 * whereas dividing first would leave 0.6 and so 60.
 */
export const calculateAndformatTotalRecordsPercentage = ([a, b]: Rows): string =>
  `${formatTotalRecord([a, b])} (${divide(readRounded(a) * 100, readRounded(b))}%)`

export const formatTotalsRecordPercentage = ([a, b, percentage]: Rows): string =>
  `${formatTotalRecord([a, b])} (${readRounded(percentage)}%)`

export const formatAvgRecordsPercentage = ([a, percentage]: Rows): string =>
  `${readRounded(a)} (${readRounded(percentage)}%)`

export const formatEfficiency = ([made, attempts, percentage]: Rows): string =>
  `${readRounded(made)}/${readRounded(attempts)} (${readRounded(percentage)}%)`

export const formatAndCalculateEfficiency = ([made, attempts]: Rows): string =>
  `${readRounded(made)}/${readRounded(attempts)} (${divide(readRounded(made) * 100, readRounded(attempts))}%)`

/**
 * A zero divisor counts as 1 here, unlike in divide, so 3 and 0 give '300%' and not '0%'.
 */
export const calculateAndFormatPercentage = ([a, b]: Rows): string =>
  `${toOneDecimal((getStatVal(a) * 100) / (getStatVal(b) || 1))}%`

export const calculatePercentageByStats = ([a, b]: Rows): number => divide(readRounded(a), readRounded(b))

export const calculateSumByStats = ([a, b]: Rows): number => toOneDecimal(readRounded(a) + readRounded(b))

/**
 * Returns a plain number when the rank is missing or 0, and a text otherwise: 265 and 20 give 245,
 * or '245 (T5th)' with rank 5 and multiplicity 2. Callers have to accept both.
 */
export function calculatePassingYards([yards, sackYards, rank, multiplicity]: Rows): number | string {
  const net = toOneDecimal(getStatVal(yards) - getStatVal(sackYards))
  return getStatVal(rank) ? `${net} ${buildRankAndMultiplicity(rank, multiplicity)}` : net
}

/**
 * The yards come last in the rows but are the dividend: 30, 35 and 390 give 390 / 65 = 6.
 */
export const calculateYardsPerPlay = ([passing, rushing, yards]: Rows): number =>
  divide(readRounded(yards), readRounded(passing) + readRounded(rushing))

/**
 * Sacks count as plays and their lost yards are taken off, so both parts of the quotient change
 * with them. Without any plays the result is 0.
 */
export function calculateYardsPerPass([yards, attempts, sacks, sackYards]: Rows): number {
  const plays = getStatVal(attempts) + getStatVal(sacks)
  return plays > 0 ? divide(getStatVal(yards) - getStatVal(sackYards), plays) : 0
}

export const calculateAverageByGamesPlayed = ([total, games]: Rows): string =>
  String(divide(getStatVal(total), getStatVal(games)))

/**
 * Games played are the sum of wins, losses and ties: 2, 1 and 0 with a total of 73 give 24.3.
 */
export const calculateAverageByGamesPlayedNCAAF = ([wins, losses, ties, total]: Rows): number =>
  divide(getStatVal(total), getStatVal(wins) + getStatVal(losses) + getStatVal(ties))

export const getBasketballDefensiveRebounds = ([total, offensive]: Rows): number =>
  toOneDecimal(readNumber(total) - readNumber(offensive))

/**
 * Minutes are not split into hours, so 3600 gives '60:00'. The seconds are cut off and not
 * rounded, which keeps 59.9 at '0:59' and never yields 60 seconds. A value that is no number, such
 * as '-', gives '00:00'.
 */
export function formatMinutesAndSeconds([row]: Rows): string {
  const seconds = getStatVal(row)
  if (!Number.isFinite(seconds)) return '00:00'
  return `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`
}

/** Both sides with one decimal. */
export const formatAvgWithDecimal = (rows: Rows): string => formatAvgRecord(rows, true)

/** The value as it stands, for clocks and names. */
export const formatText = ([row]: Rows): string => row?.val || '-'
