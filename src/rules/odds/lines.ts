/*
 * Formats a price cell, sorts lines for the bettor and picks the favoured participant. Prices are
 * compared in American or decimal form, and a missing form is derived from the other before
 * comparing. Sorting works on a copy, so the caller's list keeps its order.
 */
import type { LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { HANDICAP_MT_FORMAT, isSpreadMarketFormat, isTotalsMarketFormat, OVER_PARTID, UNDER_PARTID } from '../markets'
import { AMERICAN_ODD_FORMAT } from './formats'
import { convertAmericanToDecimal, convertDecimalToAmerican, getOddText } from './prices'
import { getSpreadValue } from './spreads'

interface OddGridInput {
  line?: Maybe<LineRecord>
  oddsFormat?: Maybe<string>
  marketFormat?: Maybe<string>
  winningStake?: Maybe<number | string>
  skipOU?: Maybe<boolean>
}

/** The text of one price cell, such as "-3½ -110"; nothing for a line without a price. */
export function getOddGridFormat(input: OddGridInput): string | undefined {
  const { line, oddsFormat, marketFormat, winningStake, skipOU } = input
  if (!line?.pri) return undefined
  const price = getOddText({
    decimal: line.pri,
    american: line.ap,
    numerator: line.fpn,
    denominator: line.fpd,
    oddsFormat,
    winningStake,
  })
  // A line that brings its own format, such as a total placed in a merged market, overrides the
  // market's format, and its realpartid decides between "o" and "u".
  const format = (line.format as Maybe<string>) || marketFormat
  const spread = getSpreadValue(line.adj, format, line.realpartid || line.partid, skipOU)
  return spread ? `${spread} ${price}` : price
}

type LineValue = (line: LineRecord) => unknown

/**
 * Null needs its own check because Number(null) is 0, which would pass as a real handicap or
 * price.
 */
const isMissing = (value: unknown): boolean => value === null || value === undefined || Number.isNaN(Number(value))

const getHandicap: LineValue = (line) => line?.adj

// Some sportsbooks send their price in one form only.
export const getAmericanPrice = (line: LineRecord): number | undefined =>
  Number(line?.ap) || (Number(line?.pri) >= 1 ? convertDecimalToAmerican(line.pri) : undefined)
const getDecimalPrice: LineValue = (line) =>
  Number(line?.pri) || (Number(line?.ap) ? convertAmericanToDecimal(line.ap) : undefined)

/** Lines without the value go last in either direction: the first row is shown as the best price. */
const compareBy =
  (getValue: LineValue, direction: 1 | -1) =>
  (a: LineRecord, b: LineRecord): number => {
    const [left, right] = [getValue(a), getValue(b)]
    // This result skips the direction factor, which is what keeps incomplete lines last in both
    // orders; two incomplete lines tie.
    if (isMissing(left) || isMissing(right)) return Number(isMissing(left)) - Number(isMissing(right))
    return direction * (Number(left) - Number(right))
  }

/** A new list with the line that is best for the bettor on top. */
export function sortLines<Line extends LineRecord>(
  lines: Maybe<readonly Line[]>,
  marketFormat?: Maybe<string>,
  oddsFormat?: Maybe<string>,
  useAmericanPrice?: unknown,
): Line[] {
  if (!Array.isArray(lines)) return []
  const sorted = [...(lines as readonly Line[])]
  // Higher is better in both forms: +120 beats -110, as 2.2 beats 1.91.
  const byPrice = compareBy(
    useAmericanPrice || oddsFormat === AMERICAN_ODD_FORMAT ? getAmericanPrice : getDecimalPrice,
    -1,
  )
  const sortByHandicap = (direction: 1 | -1) => {
    const byHandicap = compareBy(getHandicap, direction)
    // Equal handicaps, or two missing ones, give 0 and leave the decision to the price.
    return sorted.sort((a, b) => byHandicap(a, b) || byPrice(a, b))
  }
  const hasSide = (partid: number) => sorted.some((line) => Number(line?.partid) === partid)

  // More points are better for the bettor, so +3 stands before -3.
  if (isSpreadMarketFormat(marketFormat)) return sortByHandicap(-1)
  if (isTotalsMarketFormat(marketFormat)) {
    // An Over is easier to win at 44 than at 45, an Under the other way round. One Over row sets
    // the direction for the whole list, and a list with neither side is sorted by price.
    if (hasSide(OVER_PARTID)) return sortByHandicap(1)
    if (hasSide(UNDER_PARTID)) return sortByHandicap(-1)
  }
  return sorted.sort(byPrice)
}

/** The participant of the favoured line. */
export function getPartIdByLine(lines?: Maybe<readonly LineRecord[]>, marketFormat: Maybe<string> = ''): Maybe<number> {
  if (!Array.isArray(lines)) return undefined
  const rows = lines as readonly LineRecord[]
  if (isTotalsMarketFormat(marketFormat)) return rows.find((line) => line?.partid === OVER_PARTID)?.partid
  const field = marketFormat === HANDICAP_MT_FORMAT ? 'adj' : 'pri'
  let lowest: LineRecord | undefined
  for (const line of rows) {
    if (isMissing(line?.[field])) continue
    // The strict comparison keeps the first of equal lines.
    if (!lowest || Number(line[field]) < Number(lowest[field])) lowest = line
  }
  return lowest?.partid
}
