/*
 * Picks the spread, money line and total out of a flat list of statistic rows and formats each for
 * display. The league decides which market ids to look for. The spread and money line resolve to a
 * participant and share one path, while the total resolves to whatever record the caller supplies
 * for over, under or push. A market without a row still gives an entry, with "-" as its value and
 * null for its sportsbook.
 */
import { mainMarketsByLeague } from '../../core/markets'
import { convertDecimalToFraction } from '../../core/numbers'
import { getParticipantName } from '../../core/participants'
import type { Maybe, ParticipantRecord, StatisticRow } from '../../wire'

export const MODAL_LINE = 'modalline'
export const MODAL_PUSH = 'modalline-push'

/**
 * The keys are the stat names of a total's rows. The lower-case form of each label also serves as
 * the pick's type and as the key into the caller's total records.
 */
export const TOTAL_RESULT_LABELS: Readonly<Record<string, 'Over' | 'Under' | 'Push' | undefined>> = {
  'modalline-over': 'Over',
  'modalline-under': 'Under',
  [MODAL_PUSH]: 'Push',
}

export interface PicksParticipant {
  name: string
  imageUrl: Maybe<string>
  isHome: Maybe<boolean>
  partid: Maybe<number>
}

/** The pick of one market; `Book` and `Side` are whatever the caller hands in for a sportsbook and a total's side. */
export interface AverageLine<Book = unknown, Side = unknown> {
  paid: unknown
  type: string
  book: Book | null
  value: string
  team: PicksParticipant | Side | null
}

export interface AverageLines<Book = unknown, Side = unknown> {
  spread: AverageLine<Book, Side>
  moneyline: AverageLine<Book, Side>
  total: AverageLine<Book, Side>
}

export type PickRows = Maybe<readonly StatisticRow[]>

/**
 * Compares as text, so a row with idty "401" matches the numeric market id 401.
 */
export const isOfMarket = (row: StatisticRow, mtid: number): boolean => String(row.idty) === String(mtid)

/**
 * The first match wins. Without a stat any row of the market will do, which is how the total is
 * found, since its stat is what tells over from under.
 */
export const findMarketRow = (rows: PickRows, mtid: number, stat?: string): StatisticRow | undefined =>
  rows?.find((row) => isOfMarket(row, mtid) && (stat === undefined || row.stat === stat))

/** A push counts before any side's line. */
export const findModalLine = (rows: PickRows, mtid: number): StatisticRow | undefined =>
  findMarketRow(rows, mtid, MODAL_PUSH) ?? findMarketRow(rows, mtid, MODAL_LINE)

/** Not a number without a line, for which the service may write "-". */
const readLine = (value: Maybe<string | number>): number => (value == null || value === '' ? NaN : Number(value))

/** "+7", "-3½", "PK" for an even spread, "-" without a line. */
export function formatSignedLine(value: Maybe<string | number>, isPickNamed = false): string {
  // The empty string is caught beforehand because Number('') is 0 and would be shown as a real
  // line. A "-" turns into NaN by itself.
  const line = readLine(value)
  if (Number.isNaN(line)) return '-'
  if (isPickNamed && line === 0) return 'PK'
  // The sign is written here, and zero counts as positive when it isn't named: 7 gives "+7".
  return `${line >= 0 ? '+' : '-'}${convertDecimalToFraction(line)}`
}

export const formatTotalLine = (value: Maybe<string>): string =>
  Number.isNaN(readLine(value)) ? '-' : convertDecimalToFraction(value)

const toPicksParticipant = (participant: ParticipantRecord): PicksParticipant => ({
  name: getParticipantName(participant),
  imageUrl: participant.source?.imageurl,
  isHome: participant.ih,
  partid: participant.partid,
})

/** The product's pick for spread, money line and total; an empty record without picks. */
export function formatterAverageLines<Book = unknown, Side = unknown>(
  statistics: PickRows,
  participants: Maybe<readonly ParticipantRecord[]>,
  lid: Maybe<number>,
  sportsbooksByID?: Maybe<Readonly<Record<string, Book>>>,
  /** What stands for "over", "under" and "push". */
  totalParticipants?: Maybe<Readonly<Record<string, Side>>>,
): Partial<AverageLines<Book, Side>> {
  // Covers a null list and an empty one, so callers must expect the three fields to be absent.
  if (!statistics?.length) return {}
  const markets = mainMarketsByLeague(lid)
  const findBook = (row: StatisticRow | undefined) => sportsbooksByID?.[String(row?.paid)] ?? null

  // A push has no line to show, so its value is "-" even if the row holds a number. Only the
  // spread names an even line "PK".
  const toSideLine = (row: StatisticRow | undefined, isSpread: boolean): AverageLine<Book, Side> => {
    const isPush = row?.stat === MODAL_PUSH
    // Checking the row first keeps a missing row from matching a participant whose partid is
    // undefined too.
    const participant = participants?.find(({ partid }) => row && partid === row.partid)
    return {
      paid: row?.paid,
      type: isPush ? 'push' : 'team',
      book: findBook(row),
      value: isPush ? '-' : formatSignedLine(row?.val, isSpread),
      team: (isPush && totalParticipants?.push) || (participant ? toPicksParticipant(participant) : null),
    }
  }

  const total = findMarketRow(statistics, markets.total)
  // "modalline-over" gives "Over" and then "over", which selects the caller's record for that
  // side. A stat outside the table leaves the type empty.
  const totalType = TOTAL_RESULT_LABELS[total?.stat ?? '']?.toLowerCase() ?? ''
  return {
    spread: toSideLine(findModalLine(statistics, markets.spread), true),
    moneyline: toSideLine(findModalLine(statistics, markets.money), false),
    total: {
      paid: total?.paid,
      type: totalType,
      book: findBook(total),
      value: total?.stat === MODAL_PUSH ? '-' : formatTotalLine(total?.val),
      team: totalParticipants?.[totalType] ?? null,
    },
  }
}
