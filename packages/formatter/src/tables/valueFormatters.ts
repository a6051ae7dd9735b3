/*
 * Turns the stored statistics of one side of a table row into the text to show and the number
 * behind its bar. Most formatters come from fromFields, which reads named fields through
 * statisticsMapper and calls the formatting function only when all of them are present. Those that
 * can do without a field call statisticsMapper themselves. Factories take field names, which must
 * be names the mapper yields.
 */
import { convertDecimalToFraction, getOrdinal, getPercentage, getSymbol, isNaNArray, toFixed } from '../core/numbers'
import {
  statisticsMapper,
  type SideContext,
  type StatisticsIndex,
  type StatisticsMapper,
  type StoredValue,
} from './statistics'

/**
 * This is also met as a stored value, so several formatters compare their input with it.
 */
export const NO_VALUE = '-'

export type ShownValue = string | number | undefined

export interface FormattedValue {
  value: ShownValue
  /** What the row's bar is made of: a number, or a stored value that reads as one. */
  percentage?: StoredValue
}

/** A bare value will do where a row has no bar. */
export type ValueFormatter = (
  side: SideContext,
  index: StatisticsIndex,
  mapper?: StatisticsMapper,
) => FormattedValue | ShownValue

type Present = string | number

/**
 * One shared object is returned for every side without a value, so a caller that changed it would
 * change them all.
 */
export const EMPTY: FormattedValue = { value: NO_VALUE, percentage: 0 }

/**
 * Keeps one decimal unless told otherwise. Where toFixed gives nothing the result is NaN, so
 * callers can go on calculating and test for it once.
 */
const round = (value: StoredValue, decimals?: number): number => toFixed(value, decimals) ?? NaN

const sameForBar = (value: number): FormattedValue => ({ value, percentage: value })

/** A formatter that needs all of its fields: where one is missing, the side has no value. */
const fromFields =
  (fields: readonly string[], format: (...values: Present[]) => FormattedValue | ShownValue): ValueFormatter =>
  (side, index, mapper) => {
    const found = statisticsMapper(side, index, mapper)
    // The values keep the order of the field names, which must therefore match the parameters of
    // the format function.
    const values = fields.map((field) => found[field])
    // Null, undefined and 'NaN' count as missing, but texts such as '-' or '30:12' pass. A
    // formatter that calculates has to deal with those itself.
    return isNaNArray(...values) ? EMPTY : format(...(values as Present[]))
  }

/**
 * A text such as '30:12' is shown as it is, with NaN for the bar.
 */
export const getRawValue = fromFields(['value'], (value) => ({ value, percentage: Number(value) }))

export const getNumber = fromFields(['value'], (value) => (value === NO_VALUE ? EMPTY : sameForBar(round(value))))

const toWholePercent = (percent: number): FormattedValue => {
  // Floors rather than rounds, and uses the same whole number for the bar: 55.8 gives 55%, and
  // -2.5 gives -3%.
  const percentage = Math.floor(percent)
  return { value: `${percentage}%`, percentage }
}

export const getPercentageNumber = fromFields(['value'], (value) => toWholePercent(Number(value)))

export const getPercentageFromFraction = fromFields(['value'], (value) => toWholePercent(100 * Number(value)))

/** Seconds as 30:05. */
export const getMinutes = fromFields(['value'], (value) => {
  // 1845 seconds are 30 minutes and 45 seconds. The padding turns 65 into 1:05, and minutes are
  // not carried into hours, so 3600 reads 60:00.
  const seconds = Number(value)
  const rest = String(Math.floor(seconds % 60)).padStart(2, '0')
  return { value: `${Math.floor(seconds / 60)}:${rest}`, percentage: seconds }
})

/** A run line as +1½. */
export const getEstRunLine = fromFields(['value'], (value) =>
  value === NO_VALUE
    ? EMPTY
    : { value: getSymbol(value) + convertDecimalToFraction(value), percentage: Number(value) || 0 },
)

/** Names the team that a statistic speaks for. */
export const getParticipantShortName: ValueFormatter = (side, index, mapper) => {
  const { value } = statisticsMapper(side, index, mapper)
  if (isNaNArray(value)) return EMPTY
  // The statistic only decides whether a name appears; its own value is not shown. Without a
  // participant the result is undefined.
  const shown = value === NO_VALUE ? NO_VALUE : side.participant?.shortName
  return { value: shown, percentage: Number(shown) }
}

export const getAddition = (first: string, second: string): ValueFormatter =>
  fromFields([first, second], (a, b) => {
    // Adds first and rounds last, so 1.04 and 1.04 show as 2.1.
    const sum = Number(a) + Number(b)
    return { value: round(sum), percentage: sum }
  })

export const getFixedAddition = (first: string, second: string): ValueFormatter =>
  fromFields([first, second], (a, b) => {
    // Rounds each part before adding, so 1.04 and 1.04 show as 2, in line with the parts as they
    // appear when rounded on their own.
    const sum = round(a) + round(b)
    return { value: round(sum), percentage: sum }
  })

export const getSubtraction = (minuend: string, subtrahend: string): ValueFormatter =>
  fromFields([minuend, subtrahend], (a, b) => {
    // Text that passes the field check may not be a number, so the result is tested again before
    // it is shown.
    const difference = round(Number(a) - Number(b))
    return Number.isNaN(difference) ? EMPTY : sameForBar(difference)
  })

export const getDefRebounds = fromFields(['rebound', 'offRebound'], (all, offensive) => {
  const defensive = round(Number(all) - Number(offensive))
  // The bar takes the sum of both fields, not the difference: 40 and 10 show 30 with 50 behind it.
  return { value: Number.isNaN(defensive) ? NO_VALUE : defensive, percentage: Number(all) + Number(offensive) }
})

export const getDivision = (numerator: string, denominator: string): ValueFormatter =>
  fromFields([numerator, denominator], (a, b) => {
    // Rounding comes before the division, so a divisor of 0.04 becomes 0 and gives 0 instead of a
    // huge quotient. With 10 and 4 the value is '2.5' and the bar number 14.
    const [dividend, divisor] = [round(a), round(b)]
    return { value: divisor <= 0 ? 0 : String(round(dividend / divisor)), percentage: dividend + divisor }
  })

/** A part as a percentage of the whole. */
export const toRuleOfThree = (part: string, whole: string): ValueFormatter =>
  fromFields([part, whole], (a, b) => {
    // A whole of zero never reaches the division. 1 of 3 gives 33.3%, while the bar gets the part
    // as stored, not the share.
    const share = Number(b) === 0 ? 0 : round((100 * Number(a)) / Number(b))
    return share ? { value: `${share}%`, percentage: a } : { value: '0%', percentage: 0 }
  })

/** 7 penalties for 55.5 yards as "7 (55.5)", or as "7 (56)" without decimals. */
export const getParenthesesNumber = (count: string, amount: string, decimals: 0 | 1): ValueFormatter =>
  fromFields([count, amount], (a, b) => ({
    value: `${round(a)} (${round(b, decimals)})`,
    percentage: Number(a) + Number(b),
  }))

const compareMadeWithAttempts = (
  made: number,
  attempts: number,
  separator: string,
  percent: number,
): FormattedValue => ({ value: `${made}${separator}${attempts} (${percent}%)`, percentage: made + attempts })

/** "22 - 35 (62.9%)" */
export const getComparisonWithPercentage = (made: string, attempts: string, separator: string): ValueFormatter =>
  fromFields([made, attempts], (a, b) => {
    // The percentage is worked out from the rounded numbers that are shown: 7 of 9 gives 77.8%,
    // with 7 + 9 = 16 for the bar.
    const [successes, tries] = [round(a), round(b)]
    return compareMadeWithAttempts(successes, tries, separator, round(getPercentage(successes, tries)))
  })

/** As `getComparisonWithPercentage`, for services that send the percentage along. */
export const getComparisonWithGivenPercentage =
  (made: string, attempts: string, percent: string, separator: string): ValueFormatter =>
  (side, index, mapper) => {
    // Read directly because only the two counts are required. A missing percentage becomes 0 and
    // the counts still show, as in "7/9 (0%)".
    const found = statisticsMapper(side, index, mapper)
    return isNaNArray(found[made], found[attempts])
      ? EMPTY
      : compareMadeWithAttempts(round(found[made]), round(found[attempts]), separator, round(found[percent]) || 0)
  }

export const getYardsPerPlay = (yards: string, passingAttempts: string, rushingAttempts: string): ValueFormatter =>
  fromFields([yards, passingAttempts, rushingAttempts], (gained, passes, rushes) => {
    // 400 yards in 40 + 30 plays give 5.7, and no plays give 0 rather than a division by zero.
    const plays = Number(rushes) + Number(passes)
    return { value: plays <= 0 ? 0 : round(Number(gained) / plays), percentage: plays + Number(gained) }
  })

/** Net yards for each pass that was thrown or ended in a sack. */
export const getYardsPerPassingPlay = (
  yards: string,
  attempts: string,
  sacks: string,
  sackYards: string,
): ValueFormatter =>
  fromFields([yards, attempts, sacks, sackYards], (gained, passes, sacked, lost) => {
    // A sack counts as a play and its yards are taken off: (250 - 15) / (35 + 2) gives '6.4'. The
    // result is bare, without a number for a bar.
    const plays = Number(sacked) + Number(passes)
    return plays <= 0 ? 0 : String(round((Number(gained) - Number(lost)) / plays))
  })

/** A place in the league as "(3rd)", or "(T3rd)" when others share it. */
export const formatRank = (rank: StoredValue, isShared: boolean): string =>
  `(${isShared ? 'T' : ''}${getOrdinal(rank)})`

const withRank = (value: number, rank: Present, isShared: boolean): string =>
  `${value} ${rank ? formatRank(rank, isShared) : ''}`

/** The bar compares the ranks. */
export const getPoints = (value: string, rank: string, multiplicity: string): ValueFormatter =>
  fromFields([value, rank, multiplicity], (points, place, sharedBy) => ({
    value: withRank(round(points), place, Number(sharedBy) > 1),
    percentage: place,
  }))

/** As `getPoints`, but a value without a rank still shows. */
export const getPointsWithTie =
  (value: string, rank: string, tie: string): ValueFormatter =>
  (side, index, mapper) => {
    const found = statisticsMapper(side, index, mapper)
    if (isNaNArray(found[value])) return EMPTY
    const points = round(found[value])
    // The rank and the tie are needed together. When either is missing, the bar compares the
    // points instead of the ranks.
    if (isNaNArray(found[rank], found[tie])) return sameForBar(points)
    // The tie is a flag here, so any number but 0 marks a shared place, whereas the multiplicity
    // in getPoints must exceed 1.
    return { value: withRank(points, found[rank]!, Number(found[tie]) !== 0), percentage: found[rank] }
  }

/**
 * The field to take away comes first: with the names a and b the value is b minus a.
 */
export const getPointsSubtraction = (
  subtrahend: string,
  minuend: string,
  rank: string,
  multiplicity: string,
): ValueFormatter =>
  fromFields([subtrahend, minuend, rank, multiplicity], (less, from, place, sharedBy) => ({
    value: withRank(round(Number(from) - Number(less)), place, Number(sharedBy) > 1),
    percentage: Number(place),
  }))
