/*
 * Turns the events of a team, each with its line of one market, into the rows of a bet log with an
 * upcoming and a historical section. The schedule supplies the opponent, the date and the status
 * of a game, and the event itself supplies the line, its price and its outcome. Both are joined by
 * event id, and the sportsbook is joined to the line by `paid`. The button of the upcoming header
 * is made last, from the first finished row of that section.
 */
import { getLineText, getTeamScheduledEvents } from 'corvane-data-formatter'
import type { EventRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { isScheduledOrLive } from './eventStatus'
import { isLeagueWithGroups } from './leagues'

/** A line with the outcome that its market had. */
export interface SettledLine extends LineRecord {
  result?: Maybe<string>
  resultValue?: Maybe<number | string>
}

/** An event with its line of one market first in `marketResults`. */
export interface MarketResult extends EventRecord {
  marketResults?: Maybe<SettledLine[]>
}

interface LinkedSportsbook {
  paid?: Maybe<number>
  image?: unknown
  affiliate?: Maybe<string>
}

type PressHandler = () => void

interface LineKey {
  lineid: number
  bettingOptionId: number
}

export interface BetLogRow<Book extends LinkedSportsbook = LinkedSportsbook> {
  opponentSeparator: string
  opponent: { name: Maybe<string>; logo: Maybe<string> }
  date: { monthAndDate: string; timeAndTimezone: string }
  /**
   * Empty when the line has no outcome yet, or one that BET_LOG_RESULT_KEYS doesn't know.
   */
  result: 'over' | 'under' | 'pushResult' | ''
  stat: Maybe<number | string>
  /**
   * Absent when the event has no line. The handler is null in a played game, whose line can't be
   * pressed.
   */
  line?: { label: string; onPress: PressHandler | null; lineid: number; bettingOptionId: Maybe<number> }
  sportsbook?: { logo: Book['image']; affiliate: Maybe<string> }
}

interface BetLogSection<Book extends LinkedSportsbook = LinkedSportsbook> {
  header: { title: string; button?: { label: string; onPress: PressHandler } }
  data: BetLogRow<Book>[]
}

export interface BetLogTable<Book extends LinkedSportsbook = LinkedSportsbook> {
  upcomingGame?: BetLogSection<Book>
  historicalResults?: BetLogSection<Book>
}

export interface BetLogInput<Book extends LinkedSportsbook = LinkedSportsbook> {
  lid?: Maybe<number>
  market?: Maybe<{ format?: Maybe<string> }>
  timezone: string
  oddsFormat?: Maybe<string>
  sportsbooks?: Maybe<readonly Book[]>
  onPressLine: (line: SettledLine) => PressHandler
  onPressGoBet?: Maybe<(affiliate: string) => PressHandler>
  onPressAnalyze?: Maybe<(line: LineKey) => PressHandler>
  /** The header's button then analyses the line instead of opening the sportsbook. */
  usingAnalyzeLink?: Maybe<boolean>
  /** The team whose games these are. */
  tmid: number
  marketResults?: Maybe<MarketResult[]>
}

/**
 * Keys are in lower case because the outcome is lowered before the lookup: "Push" finds
 * "pushResult".
 */
export const BET_LOG_RESULT_KEYS: Readonly<Record<string, BetLogRow['result'] | undefined>> = {
  over: 'over',
  under: 'under',
  push: 'pushResult',
}

/**
 * Gives undefined when something the button needs is missing, and the caller then leaves the
 * button out of the header. The two kinds don't stand in for each other: with `usingAnalyzeLink`
 * set, a missing analyze handler never leads to "GO BET".
 */
function buildHeaderButton(row: BetLogRow, input: BetLogInput): BetLogSection['header']['button'] {
  const { usingAnalyzeLink, onPressAnalyze, onPressGoBet } = input
  const affiliate = row.sportsbook?.affiliate
  if (!usingAnalyzeLink) {
    return affiliate && onPressGoBet ? { label: 'GO BET', onPress: onPressGoBet(affiliate) } : undefined
  }
  const { lineid, bettingOptionId } = row.line ?? {}
  // An id of zero counts as missing, like an absent line.
  if (!lineid || !bettingOptionId || !onPressAnalyze) return undefined
  return { label: 'ANALYZE', onPress: onPressAnalyze({ lineid, bettingOptionId }) }
}

/** The log of a market's results for one team: its next game on top, the played ones below. */
export function formatMarketResultsForBetLogTable<Book extends LinkedSportsbook>(
  input: BetLogInput<Book>,
): BetLogTable<Book> {
  const { lid, market, timezone, oddsFormat, sportsbooks, onPressLine, tmid } = input
  const events = input.marketResults ?? []
  const schedule = getTeamScheduledEvents({ tmid, events, timezone, isLeagueByWeeks: isLeagueWithGroups(lid) })
  // The schedule comes in sections, which are flattened here so that each event finds its game by
  // id.
  const gameById = new Map(schedule.flatMap((section) => section.events).map((game) => [game.eid, game]))
  // Missing sportsbooks give an empty map, and every line then goes without one. Of two books with
  // the same `paid` the later one stays.
  const bookByAccount = new Map(sportsbooks?.map((book) => [book.paid, book]))

  const upcoming: BetLogRow<Book>[] = []
  const historical: BetLogRow<Book>[] = []
  // Goes through the events and not the schedule, so both sections keep the order in which the
  // events were given.
  for (const { eid, marketResults } of events) {
    const game = gameById.get(eid)
    // An event that the schedule doesn't hold gets no row at all.
    if (!game) continue
    const line = marketResults?.[0]
    // A live game counts as upcoming too, so its line can still be pressed.
    const isUpcoming = isScheduledOrLive(game.eventStatus)
    const row: BetLogRow<Book> = {
      opponentSeparator: game.opponentSeparator ?? '',
      opponent: { name: game.opponentTeamInfo.abbr, logo: game.opponentTeamInfo.logo },
      date: { monthAndDate: game.monthAndDate, timeAndTimezone: game.timeAndTimezone },
      result: BET_LOG_RESULT_KEYS[line?.result?.toLowerCase() ?? ''] ?? '',
      stat: line?.resultValue,
    }
    // Without a line id the row stays, but has neither a line nor a sportsbook.
    if (line?.lineid) {
      // The label is "-" when there is nothing to show, which the table words as "N/A".
      const { label } = getLineText({ line, oddsFormat, marketFormat: market?.format })
      const book = bookByAccount.get(line.paid)
      row.line = {
        label: label === '-' ? 'N/A' : label,
        onPress: isUpcoming ? onPressLine(line) : null,
        lineid: line.lineid,
        bettingOptionId: line.partid,
      }
      if (book) row.sportsbook = { logo: book.image, affiliate: book.affiliate }
    }
    ;(isUpcoming ? upcoming : historical).push(row)
  }

  const table: BetLogTable<Book> = {}
  if (upcoming.length) {
    // Only the first upcoming row counts: if it has no sportsbook, the header has no "GO BET" even
    // when a later row has one.
    const button = buildHeaderButton(upcoming[0], input)
    table.upcomingGame = { header: { title: 'UPCOMING GAME', ...(button && { button }) }, data: upcoming }
  }
  // An empty section is left out of the table altogether, so its absence is what tells that there
  // are no such games.
  if (historical.length) table.historicalResults = { header: { title: 'HISTORICAL RESULTS' }, data: historical }
  return table
}
