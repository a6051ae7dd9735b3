/*
 * Lays out odds tables per market group: one function gives the column headings, the other each
 * sportsbook's lines. Both walk the same market groups and take the same default event and groups,
 * so headings can be drawn before any game is loaded and the positions of the markets still agree
 * with the lines. Lines are indexed once by sportsbook, market and participant and then looked up
 * cell by cell. The function that picks a market's options is exported for use in other tables as
 * well.
 */
import { groupByPath } from '../../core/collections'
import { OVER_PARTID, UNDER_PARTID } from '../../core/constants/bettingOptions'
import { AM_FOOTBALL } from '../../core/constants/sportIds'
import { getMarketFormat, isTotalsMarket, MARKET_TYPE_GROUPS, type MarketTypeLike } from '../../core/markets'
import { getLineText, type LineText } from '../../core/odds'
import { getOrderBySpid } from '../../core/participantNames'
import { getParticipants, type EventWithParticipants, type ParticipantView } from '../../core/participants'
import { validateArguments } from '../../core/validation'
import { list, record, recordArguments, text } from '../../core/schema'
import type { LineRecord, Maybe, ParticipantRecord } from '../../wire'

export interface TableMarketType extends MarketTypeLike {
  nam?: Maybe<string>
  name?: Maybe<string>
}

/** The markets of a period, such as the first quarter. */
export interface TableMarketGroup {
  mtgid: number
  name?: Maybe<string>
  /**
   * The order here is the order of the columns, and of the markets in each sportsbook's list.
   */
  marketTypes: readonly TableMarketType[]
}

export interface TableSportsbook {
  sbid?: Maybe<number>
  paid?: Maybe<number>
  nam?: Maybe<string>
}

export interface TotalsOption {
  logo: null
  name: string
  rotation: null
  nickName: string
  shortName: string
  partid: number
}

/**
 * The same word fills each name field, so code that reads a name, nickname or short name works
 * alike for a total's side and a participant. A total has no logo or rotation number.
 */
const totalsOption = (name: string, partid: number): TotalsOption => ({
  logo: null,
  name,
  rotation: null,
  nickName: name,
  shortName: name,
  partid,
})

/**
 * Over comes first, and consumers show the entries in this order.
 */
export const TOTALS_OPTIONS: readonly TotalsOption[] = [
  totalsOption('Over', OVER_PARTID),
  totalsOption('Under', UNDER_PARTID),
]

/**
 * The home flag follows from the name, so "Home" must be spelled exactly so for a side to count as
 * home.
 */
const defaultSide = (partid: number, nam: string): ParticipantRecord => ({
  partid,
  nam,
  ih: nam === 'Home',
  source: { nam, tmid: partid, imageurl: '' },
})

/** Heads the columns of a table that is drawn before its event is known. */
const DEFAULT_TABLE_EVENT: EventWithParticipants = {
  spid: AM_FOOTBALL,
  participants: { 1: defaultSide(1, 'Away'), 2: defaultSide(2, 'Home') },
}

/**
 * The order of the two sides depends on the sport of the event, not on the order in which its
 * participants are stored.
 */
const getSides = (event: EventWithParticipants, marketType: TableMarketType, isShortPlayerName = false) =>
  getParticipants(event, marketType, getOrderBySpid(event.spid), isShortPlayerName)

/**
 * For a totals market the event isn't consulted at all: the result is the shared constant list,
 * which callers must copy before changing.
 */
export const getTableOptions = (
  event: EventWithParticipants,
  marketType: TableMarketType,
  isShortPlayerName = false,
): readonly (ParticipantView | TotalsOption)[] =>
  isTotalsMarket(marketType) ? TOTALS_OPTIONS : getSides(event, marketType, isShortPlayerName)

const getMarketName = ({ nam, name }: TableMarketType): Maybe<string> => nam || name

export interface OddsTableColumn {
  participants: readonly (ParticipantView | TotalsOption)[]
  mtid: Maybe<number>
  name: Maybe<string>
  format: Maybe<string>
}

interface TableArguments {
  event?: EventWithParticipants
  marketGroups?: readonly TableMarketGroup[]
}

/**
 * Makes a fresh schema on each call for a list whose entries must be records with at least one
 * key.
 */
const filledRecords = () => list([record({}, { notEmpty: true })])

/** The columns of each period's odds table, by market group id. */
export const getHeaderTableFormat = validateArguments(
  recordArguments({
    event: record().default(DEFAULT_TABLE_EVENT),
    marketGroups: filledRecords().default(MARKET_TYPE_GROUPS),
    breakpoint: text(),
  }),
)(({
  event = DEFAULT_TABLE_EVENT,
  marketGroups = MARKET_TYPE_GROUPS,
  breakpoint,
}: TableArguments & { breakpoint?: string }): Record<number, OddsTableColumn[]> => {
  // The breakpoint acts only as a switch: any non-empty text asks for short player names, whatever
  // it says.
  const toColumn = (marketType: TableMarketType): OddsTableColumn => ({
    participants: getTableOptions(event, marketType, Boolean(breakpoint)),
    mtid: marketType.mtid,
    name: getMarketName(marketType),
    format: getMarketFormat(marketType),
  })
  // Object keys are strings, so the group with mtgid 2 is listed as "2", though header[2] still
  // reads it.
  return Object.fromEntries(marketGroups.map(({ mtgid, marketTypes }) => [mtgid, marketTypes.map(toColumn)]))
})

export interface OddsTableMarket {
  mtid: Maybe<number>
  /** The odds format. */
  format: string
  name: Maybe<string>
  participants: {
    name: string
    partid: Maybe<number>
    line: LineText & { raw: LineRecord; lastUpdate: LineRecord['tim'] }
  }[]
}

export interface OddsTableArguments extends TableArguments {
  oddsFormat: string
  sportsbooks: readonly TableSportsbook[]
  /**
   * May be left out or empty, in which case each cell has the label "-" and the table keeps its
   * full shape.
   */
  lines?: readonly LineRecord[]
}

/** Every sportsbook's lines for each period, by market group id and sportsbook id. */
export const getOddsTableFormat = validateArguments(
  recordArguments({
    oddsFormat: text().required(),
    event: record().default(DEFAULT_TABLE_EVENT),
    sportsbooks: filledRecords().required(),
    lines: filledRecords().default([]),
    marketGroups: filledRecords().default(MARKET_TYPE_GROUPS),
  }),
)(({
  oddsFormat,
  event = DEFAULT_TABLE_EVENT,
  sportsbooks,
  lines,
  marketGroups = MARKET_TYPE_GROUPS,
}: OddsTableArguments): Record<number, Record<string, OddsTableMarket[]>> => {
  // The flag keeps a single line per path, the first one. Two lines for the same sportsbook,
  // market and side at -110 and then -500 leave -110, so the order of the input matters.
  const linesBySbid = groupByPath(lines, ['sbid', 'mtid', 'partid'], true)

  const toBookMarkets = (sbid: string, marketTypes: readonly TableMarketType[]): OddsTableMarket[] =>
    marketTypes.map((marketType) => ({
      mtid: marketType.mtid,
      format: oddsFormat,
      name: getMarketName(marketType),
      participants: getSides(event, marketType).map(({ name, partid }) => {
        // The ids are turned into strings to match the keys of the index. An empty record stands
        // in for a missing line, so the text and the update time below can be read without further
        // checks.
        const raw = linesBySbid[sbid]?.[String(marketType.mtid)]?.[String(partid)] ?? {}
        const texts = getLineText({ line: raw, oddsFormat, marketFormat: getMarketFormat(marketType) })
        return { name, partid, line: { raw, ...texts, lastUpdate: raw.tim } }
      }),
    }))

  return Object.fromEntries(
    marketGroups.map(({ mtgid, marketTypes }) => [
      mtgid,
      Object.fromEntries(sportsbooks.map(({ sbid }) => [sbid, toBookMarkets(String(sbid), marketTypes)])),
    ]),
  )
})
