/*
 * Turns statistic rows into the short texts for records, ranks, units, returns and run lines, and
 * merges result codes for totals. The builders read numbers from rows and return finished strings.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { getOrdinal, getSymbol } from '../numberTexts'
import { convertDecimalToFraction } from '../odds/spreads'
import { getStatVal } from '../statRows'
import { readNumber, type Row, toOneDecimal } from './statNumbers'

/** 10-5, or 10-5-1 with pushes. */
export function buildWLPValue(win: Row, lose: Row, push?: Row): string {
  const pushes = readNumber(push)
  return `${readNumber(win)}-${readNumber(lose)}${pushes > 0 ? `-${pushes}` : ''}`
}

/**
 * A missing row gives an empty text, so callers can append it without a check.
 */
export const buildRank = (rank: Row): string => (rank ? `(${getOrdinal(getStatVal(rank))})` : '')

/** A rank that several share is marked: (T3rd). */
export const buildRankAndMultiplicity = (rank: Row, multiplicity: Row): string =>
  rank ? `(${getStatVal(multiplicity) > 1 ? 'T' : ''}${getOrdinal(getStatVal(rank))})` : ''

export const getStatWithRank = ([value, rank, multiplicity]: readonly Row[]): string =>
  `${toOneDecimal(getStatVal(value))} ${buildRankAndMultiplicity(rank, multiplicity)}`

export function buildUnitsValue(units: Row): string {
  // Only the plus sign is added by hand: '3.5' gives '+3.5', '-2' gives '-2.0' and zero stays
  // '0.0'.
  const value = readNumber(units)
  return `${value > 0 ? '+' : ''}${value.toFixed(1)}`
}

/** The profit as a share of both counts together. */
export function buildRoiValue(first: Row, second: Row, profit: Row): string {
  // For 10, 6 and a profit of 2.4 this is 2.4 / 16, shown as '15.00%'; a total of 0 skips the
  // division.
  const total = readNumber(first) + readNumber(second)
  return `${(total > 0 ? (readNumber(profit) / total) * 100 : 0).toFixed(2)}%`
}

export function buildEstRunlineValue(row: Row): string {
  // The sign is written separately, so the fraction is built from the absolute value.
  const value = readNumber(row)
  return `${getSymbol(value)}${convertDecimalToFraction(Math.abs(value))}`
}

/** One result code for a total from the codes of its two sides: "1" over, "-1" under, "0" push. */
export function normalizeOverWlp(over: Maybe<string>, under: Maybe<string>): string | null {
  if (!over || !under) return null
  const isDecided = (code: string) => code === '1' || code === '-1'
  // When both sides are decided, the over code wins.
  if (isDecided(over) && isDecided(under)) return over
  if (under === '1') return '-1'
  if (under !== '0') return '1'
  return over === '0' ? '0' : '1'
}

export const isMoney = (name: Maybe<string>): boolean =>
  ['money', 'moneyline'].includes((name ?? '').trim().toLowerCase())
