/*
 * Turns a sportsbook's line history into a table with one column per participant and one row per
 * change. Lines get their moment's latest time, are grouped by ids, and are picked out as one list
 * per column. The first column's list sets the number of rows and their dates; other columns are
 * matched to it by position, not by time. Newest-first input is needed for the last row to be the
 * opener.
 */
import { groupByPath } from '../core/collections'
import { formatDateInZone } from '../core/dates'
import { isTotalsMarket, type MarketTypeLike } from '../core/markets'
import { getLineText } from '../core/odds'
import { getParticipantShortLabel } from '../core/participantNames'
import type { OrderedParticipant } from '../core/participants'
import { validateArguments } from '../core/validation'
import { flag, list, number, record, recordArguments, text } from '../core/schema'
import type { LineRecord, Maybe } from '../wire'

export interface LineHistoryCell {
  label: string
  raw: LineRecord & { price: string; spread: string }
}

export interface LineHistoryRow {
  date: string
  /** One cell for each participant. */
  lines: LineHistoryCell[]
}

/**
 * `opener` is the oldest row; it also remains the last of `lines` when there is any history.
 */
export interface LineHistoryTable {
  opener: LineHistoryRow & { key: '' }
  /** The names above the columns. */
  participants: string[]
  lines: LineHistoryRow[]
}

type HistoryParticipant = OrderedParticipant & { nam?: Maybe<string> }

export interface LineHistoryArguments {
  /** The lines of one moment each, the newest first. */
  lineHistory: readonly { lines?: Maybe<readonly LineRecord[]> }[]
  event: { eid: number; spid: number }
  paid: number
  participants: readonly HistoryParticipant[]
  marketType: MarketTypeLike & { name: string; format: string; mtid: number }
  oddsFormatType: string
  /** The screen's size name. */
  breakpoint?: string
  avoidFirstRowDuplication?: boolean
  timezone?: Maybe<string>
}

const ROW_DATE_FORMAT = 'MM/DD hh:mm a'

/** All lines of a moment take its latest time, so that a row has one date. */
function flattenHistory(history: LineHistoryArguments['lineHistory']): LineRecord[] {
  return history.flatMap(({ lines }) => {
    const times = (lines ?? []).flatMap(({ tim }) => tim ?? [])
    // `Math.max` of nothing is -Infinity, so a moment without any time keeps an undefined one and
    // its row gets an empty date.
    const tim = times.length > 0 ? Math.max(...times) : undefined
    return (lines ?? []).map((line) => ({ ...line, tim }))
  })
}

/**
 * A totals market names its columns OVER and UNDER whatever the participants are called, so they
 * must be given in that order. With a single participant, its own name is used instead.
 */
function getColumnNames({ participants, marketType, event, breakpoint }: LineHistoryArguments): string[] {
  if (!isTotalsMarket(marketType)) {
    return participants.map((participant) => getParticipantShortLabel(participant, event.spid, breakpoint))
  }
  const [single, ...others] = participants
  return single && others.length === 0 ? [(single.source?.nam || single.nam) ?? ''] : ['OVER', 'UNDER']
}

/** How the price of a market moved at one sportsbook: the opener and a row for each change. */
export const getLineHistory = validateArguments(
  recordArguments({
    lineHistory: list().required(),
    event: record({ eid: number().required(), spid: number().required() }).required(),
    paid: number().required(),
    participants: list().required(),
    marketType: record({
      name: text().required(),
      format: text().required(),
      mtid: number().required(),
    }).required(),
    oddsFormatType: text().required(),
    breakpoint: text(),
    avoidFirstRowDuplication: flag(),
  }),
)((args: LineHistoryArguments): LineHistoryTable => {
  const { lineHistory, event, paid, participants, marketType, oddsFormatType, timezone } = args
  // The order of these keys must match the lookup in `findLines`, or no line is found.
  const linesByEid = groupByPath(flattenHistory(lineHistory), ['eid', 'partid', 'mtid', 'paid'])
  const findLines = (partid: Maybe<number>) => linesByEid[event.eid]?.[String(partid)]?.[marketType.mtid]?.[paid]
  // Lines may be stored under the real team rather than the pseudo participant. The fallback
  // applies when the participant has no lines at all, so the two lists are not mixed.
  const columns = participants.map(({ partid, realpartid }) => findLines(partid) ?? findLines(realpartid) ?? [])
  // If another column has more lines than this one, the extra lines get no row.
  const reference = columns[0] ?? []

  // A missing line becomes an empty record, whose label comes out as a dash.
  const toCell = (line: LineRecord = {}): LineHistoryCell => {
    const { label, price, spread } = getLineText({
      line,
      oddsFormat: oddsFormatType,
      marketFormat: marketType.format,
    })
    return { label, raw: { ...line, price, spread } }
  }
  // The null check lets time 0 through as a real date, where a truthiness check would blank it.
  const toRow = (line: LineRecord | undefined, position: number): LineHistoryRow => ({
    date: line?.tim == null ? '' : formatDateInZone(line.tim, timezone, ROW_DATE_FORMAT),
    lines: columns.map((lines) => toCell(lines[position])),
  })

  const rows = reference.map(toRow)
  // With no history this is -1, which reads as undefined and gives an opener with an empty date
  // and dashes.
  const last = reference.length - 1
  // By default the newest row is put in front a second time: rows A, B become A, A, B. The `slice`
  // keeps an empty history empty.
  return {
    opener: { key: '', ...toRow(reference[last], last) },
    participants: getColumnNames(args),
    lines: args.avoidFirstRowDuplication ? rows : [...rows.slice(0, 1), ...rows],
  }
})
