/*
 * Writes betting lines as display texts and arranges consensus and prop lines for lookup. For a
 * cell, the spread is made from `adj` and the price from `pri`, and the two are then joined into a
 * label. American, fractional, Hong Kong, Indonesian, Italian and winnings texts go through an
 * American price first, while decimal, Malaysian and percentage texts come straight from the
 * decimal price. Consensus lines are also compared with the final score to tell covers, wins and
 * pushes. No state is kept between calls.
 */
import type { LineRecord, Maybe, StatisticRow } from '../wire'
import { OVER_PARTID } from './constants/bettingOptions'
import { groupByPath } from './collections'
import {
  AMERICAN,
  FRACTION,
  HANDICAP,
  HONG_KONG,
  INDONESIAN,
  ITALIAN,
  MALAYSIAN,
  PERCENTAGE,
  TOTALS,
  USA,
  WINNINGS,
} from './constants/oddsFormats'
import { mainMarketsBySport } from './markets'
import { convertDecimalToFraction, getSignText } from './numbers'
import { flag, list, record, recordArguments } from './schema'
import { validateArguments } from './validation'

export interface LineText {
  /** Spread and price, or the price alone. */
  label: string
  price: string
  spread: string
}

/** A line as builders pass it on: `realpartid` names the Over or Under option of a total that was re-keyed to a team. */
export type FormattableLine = Pick<LineRecord, 'pri' | 'ap' | 'fpn' | 'fpd' | 'adj' | 'partid'> & {
  format?: unknown
  realpartid?: unknown
}

/**
 * Also serves as a marker: `getLineText` compares the price with it to leave the spread out of the
 * label.
 */
const NO_PRICE = '-'
const STARTING_PRICE = 'SP'
const PICK = 'PK'

export const convertDecimalAdjustToFraction = convertDecimalToFraction

/**
 * From 2 upwards the result is the win on a stake of 100, so 2.5 gives 150; below 2 it is the
 * negative stake that wins 100, so 1.5 gives -200.
 */
function decimalToAmerican(price: number): number {
  // A price of 1 would divide by zero below.
  if (price === 1) return 100
  return Math.round(price >= 2 ? 100 * (price - 1) : -100 / (price - 1))
}

/** Halves go away from zero. */
const roundAmerican = (price: number): number => Math.sign(price) * Math.round(Math.abs(price))

/**
 * The win per unit staked: 150 gives 1.5 and -110 gives about 0.91.
 */
const americanToHongKong = (price: number): number => (price > 0 ? price / 100 : 100 / Math.abs(price))

/**
 * Euclid's method, for whole numbers that are not negative: 225 and 100 become 100 and 25, then 25
 * and 0, so the answer is 25.
 */
function greatestCommonDivisor(a: number, b: number): number {
  while (b > 0) [a, b] = [b, a % b]
  return a
}

function americanToFraction(price: number): string {
  let winnings = Math.abs(price)
  let stake = 100
  // Scales both sides by ten until the price is whole: 112.5 to 100 becomes 1125 to 1000, which
  // reduces to 9/8. The limit on the stake ends the loop for a price that never becomes whole.
  while (!Number.isInteger(winnings) && stake < 1e8) {
    winnings *= 10
    stake *= 10
  }
  // The loop can stop at its limit with a remainder left, and the divisor needs whole numbers.
  winnings = Math.round(winnings)
  const divisor = greatestCommonDivisor(winnings, stake)
  const [a, b] = [winnings / divisor, stake / divisor]
  // A negative price names the stake instead of the win, so the parts swap: -110 reduces to 11 and
  // 10 and is written "10/11".
  return price > 0 ? `${a}/${b}` : `${b}/${a}`
}

/** A market format's spread or total: "-3½", "PK", "o45½"; "" for markets without a line. */
export function getSpreadValue(
  adj: Maybe<number>,
  marketFormat?: Maybe<string>,
  partid?: Maybe<number>,
  skipOU = false,
): string {
  // The formats are compared as they are, so the caller has to pass them in upper case, as
  // `getLineText` does.
  if (marketFormat === HANDICAP || marketFormat === FRACTION) {
    // Zero and a missing handicap both read "PK". The sign is added here because the conversion
    // drops it.
    return adj ? (adj > 0 ? '+' : '-') + convertDecimalToFraction(adj) : PICK
  }
  if (marketFormat !== TOTALS || !adj) return ''
  const points = convertDecimalToFraction(adj)
  if (skipOU) return points
  // Any option other than Over is written as "u", a missing one included.
  return (partid === OVER_PARTID ? 'o' : 'u') + points
}

/**
 * Takes the number beside its text because the sign is decided before any formatting; a minus is
 * already part of the text.
 */
const withPlus = (text: string, value: number): string => (value > 0 ? `+${text}` : text)

/** The sportsbook's own American price where it gives one. */
const getAmerican = (line: FormattableLine, price: number): number => Number(line.ap) || decimalToAmerican(price)

function getPriceText(line: FormattableLine, price: number, oddsFormat: string, winningStake: unknown): string {
  // Has to come before the formats, since -1 is a marker for a starting price and not a number to
  // convert.
  if (price === -1) return STARTING_PRICE
  switch (oddsFormat) {
    case AMERICAN:
    case USA: {
      const rounded = roundAmerican(getAmerican(line, price))
      return withPlus(String(rounded), rounded)
    }
    case FRACTION:
      // The given fraction is used only when both parts are there and not zero.
      return line.fpn && line.fpd ? `${line.fpn}/${line.fpd}` : americanToFraction(getAmerican(line, price))
    case HONG_KONG:
      return americanToHongKong(getAmerican(line, price)).toFixed(2)
    case INDONESIAN: {
      // The American price divided by 100 with its sign kept: 150 gives "+1.50" and -110 gives
      // "-1.10".
      const value = getAmerican(line, price) / 100
      return withPlus(value.toFixed(2), value)
    }
    case MALAYSIAN:
      // Up to 2 this is the win per unit, so 1.909 gives "0.91"; above 2 it is the negative stake
      // per unit won, so 2.5 gives 1 / -1.5, or "-0.67".
      return (price <= 2 ? price - 1 : 1 / (1 - price)).toFixed(2)
    case ITALIAN:
      return (100 * americanToHongKong(getAmerican(line, price))).toFixed(2)
    case PERCENTAGE:
      // The chance the price implies: 100 / 2.5 gives "40.00%".
      return `${(100 / price).toFixed(2)}%`
    case WINNINGS:
      // Rounded to whole units: -110 with a stake of 100 gives "91". Without a stake the result
      // would read "NaN".
      return (americanToHongKong(getAmerican(line, price)) * Number(winningStake)).toFixed(0)
    default:
      // Decimal prices end up here, and so does an unknown or missing format.
      return price.toFixed(2)
  }
}

/**
 * Anything but a text becomes empty and so matches no format.
 */
const upperCase = (text: unknown): string => (typeof text === 'string' ? text.toUpperCase() : '')

export interface LineTextArguments {
  line?: Maybe<FormattableLine>
  oddsFormat?: Maybe<string>
  /** Counts only when the line itself names no format. */
  marketFormat?: Maybe<string>
  skipOU?: Maybe<boolean>
  /** Needed for the odds format "WINNINGS". */
  winningStake?: Maybe<number | string>
}

/**
 * Shared by all calls without a line to avoid a new object each time, so it must not be changed.
 */
const NO_LINE: FormattableLine = {}

/** Texts of one odds cell. Lists call this for every visible price, so it makes nothing but its texts. */
export function getLineText({ line, oddsFormat, marketFormat, skipOU, winningStake }: LineTextArguments): LineText {
  const { adj, pri, partid, realpartid, format } = line ?? NO_LINE
  // For a total moved to a team's place, `partid` is the team, so the Over or Under option has to
  // be preferred.
  const option = (realpartid || partid) as Maybe<number>
  const spread = getSpreadValue(adj, upperCase(format || marketFormat), option, skipOU ?? false)
  // A price of zero counts as missing, like null.
  const price = pri ? getPriceText(line ?? NO_LINE, Number(pri), upperCase(oddsFormat), winningStake) : NO_PRICE
  return { label: spread === '' || price === NO_PRICE ? price : `${spread} ${price}`, price, spread }
}

export interface AvgLineParticipant {
  partid?: Maybe<number>
  realpartid?: Maybe<number>
  score?: Maybe<number | string>
  isWinner?: Maybe<boolean>
}

type AvgSpread = StatisticRow & { formattedVal: string; isCover: boolean; isSpreadPush: boolean }
/**
 * The winner flag is passed on from the participant as given, while the draw is worked out from
 * the scores.
 */
type AvgMoney = StatisticRow & { formattedVal: string; isMoneyWinner: Maybe<boolean>; isDraw: boolean }
type AvgTotal = StatisticRow & {
  formattedVal: string
  totalType: 'over' | 'under'
  isTotalWinner: boolean
  isTotalPush: boolean
}

/** Consensus lines of one participant; false where the market has none. */
export interface AvgLineSet {
  spread: AvgSpread | false
  money: AvgMoney | false
  total: AvgTotal | false
}

/**
 * The conversion drops the sign, so it is put in front here, except for totals, which have none.
 */
const formatLineValue = (value: Maybe<string>, withoutSign = false): string =>
  (withoutSign ? '' : getSignText(value)) + convertDecimalToFraction(value)

/**
 * Market ids are compared as text because rows may hold "401" where the table has 401. Null and
 * undefined participants count as equal, which is how the rows of a total are found.
 */
const findRow = (rows: readonly StatisticRow[], mtid: number, partid: Maybe<number>, stat: string) =>
  rows.find(
    (row) => row.stat === stat && String(row.idty) === String(mtid) && (row.partid ?? null) === (partid ?? null),
  )

export function getAvgLines({
  participants,
  avgLines,
  finalScore,
  spid,
}: {
  participants?: Maybe<readonly AvgLineParticipant[]>
  avgLines?: Maybe<readonly StatisticRow[]>
  /** Both participants' scores added. */
  finalScore?: Maybe<number>
  spid?: Maybe<number>
}): Record<string, AvgLineSet> {
  const sets: Record<string, AvgLineSet> = {}
  if (!participants?.length || !avgLines?.length) return sets

  const markets = mainMarketsBySport(spid)
  // A missing score becomes NaN rather than the 0 that null would give, so the comparisons below
  // come out false and no result is claimed.
  const bothScores = Number(finalScore ?? NaN)
  participants.forEach((participant, position) => {
    const id = participant.realpartid || participant.partid
    const score = Number(participant.score ?? NaN)
    // Position decides the side: the first participant carries the over, whoever follows the
    // under.
    const totalType = position === 0 ? 'over' : 'under'
    const spread = findRow(avgLines, markets.spread, id, 'modalline')
    const money = findRow(avgLines, markets.money, id, 'modalline')
    const total = findRow(avgLines, markets.total, null, `modalline-${totalType}`)
    // Twice the own score minus both scores is the lead over the opponent. With 24 to 20 and a
    // spread of -4 that is 48 - 44 - 4 = 0, a push; above zero the spread is covered.
    const margin = 2 * score - bothScores + Number(spread?.val)
    const points = Number(total?.val)

    sets[String(id)] = {
      spread: spread
        ? { ...spread, formattedVal: formatLineValue(spread.val), isCover: margin > 0, isSpreadPush: margin === 0 }
        : false,
      money: money
        ? {
            ...money,
            formattedVal: formatLineValue(money.val),
            isMoneyWinner: participant.isWinner,
            isDraw: score === bothScores - score,
          }
        : false,
      total: total
        ? {
            ...total,
            formattedVal: formatLineValue(total.val, true),
            totalType,
            isTotalWinner: totalType === 'over' ? bothScores > points : bothScores < points,
            isTotalPush: bothScores === points,
          }
        : false,
    }
  })
  return sets
}

export interface PropsLinesEntry {
  lines?: Maybe<readonly LineRecord[]>
  [field: string]: unknown
}

/**
 * The outer key is the name of the list, the inner one the market type.
 */
type PropsLinesByMtid = Record<string, Record<string, PropsLinesEntry[]>>

export interface PropsLinesArguments {
  lines: {
    bestLines?: PropsLinesEntry[]
    currentLines?: PropsLinesEntry[]
    [key: string]: PropsLinesEntry[] | undefined
  }
  isProps?: boolean
}

/**
 * An entry with lines of several types appears once under each of them, and one with empty lines
 * appears nowhere. The copies are shallow, so nested values in the other fields are shared between
 * them.
 */
function groupEntriesByMtid(entries: readonly PropsLinesEntry[]): Record<string, PropsLinesEntry[]> {
  const groups: Record<string, PropsLinesEntry[]> = {}
  for (const { lines, ...rest } of entries) {
    const linesByMtid = groupByPath(lines, ['mtid'])
    for (const mtid of Object.keys(linesByMtid)) (groups[mtid] ??= []).push({ lines: linesByMtid[mtid], ...rest })
  }
  return groups
}

/** For each list of `lines` a map from market type to the list's entries, each with its lines of that type only. */
export const getPropsLinesGroupedByMtid = validateArguments(
  recordArguments({
    lines: record({ bestLines: list().default([]), currentLines: list().default([]) }).required(),
    isProps: flag().default(false),
  }),
)(({ lines }: PropsLinesArguments): PropsLinesByMtid =>
  Object.fromEntries(Object.entries(lines).map(([key, entries]) => [key, groupEntriesByMtid(entries ?? [])])),
)
