/*
 * Turns the bets of a linked sportsbook account into a grouped bet card. After the arguments are
 * validated, toBet converts each record: cents become amounts, date texts become milliseconds and
 * leg outcomes become grades. The bets are then sorted by start, latest first, and handed to
 * groupBets, which files them by day and computes the totals. Missing values get their defaults
 * during conversion, so sorting and summing need not handle null.
 */
import { getDateInZone } from '../../core/dates'
import { validateArguments } from '../../core/validation'
import { flag, list, number, record, recordArguments, text } from '../../core/schema'
import type { Maybe } from '../../wire'
import { americanToDecimalPrice, type BetGrade } from './betResults'
import { groupBets, type GroupedBetItems } from './groupedBets'

/** A leg as a linked sportsbook account tells it. */
export interface SyncedBetLegRecord {
  id: string
  incomplete?: boolean
  event?: Maybe<{
    id?: Maybe<string>
    name?: Maybe<string>
    league?: Maybe<string>
    startTime?: Maybe<string>
    sport?: Maybe<string>
    corvaneId?: Maybe<number>
  }>
  type?: Maybe<string>
  segment?: Maybe<string>
  outcome?: Maybe<string>
  position?: Maybe<string>
  proposition?: Maybe<string>
  bookDescription?: Maybe<string>
  status?: string
  line?: Maybe<number>
  oddsAmerican?: Maybe<number>
  propDetails?: Maybe<SyncedPropDetails>
}

export interface SyncedPropDetails {
  team?: Maybe<string>
  player?: Maybe<string>
  future?: unknown
  metricSpecial?: Maybe<string>
}

/** A bet as a linked sportsbook account tells it, its money in cents. */
export interface SyncedBetRecord {
  id: string
  type?: string
  timePlaced?: string
  book?: { id: string; name?: string }
  toWin?: Maybe<number>
  atRisk?: Maybe<number>
  netProfit?: Maybe<number>
  status?: string
  outcome?: Maybe<string>
  dateClosed?: Maybe<string>
  bets: readonly SyncedBetLegRecord[]
}

export interface SyncedBetLeg {
  betId: string
  ap: Maybe<number>
  /**
   * The decimal price, rounded to two places.
   */
  pri: number
  adj: Maybe<number>
  /**
   * Taken from the event's corvaneId; the event's own id isn't carried over.
   */
  eid: Maybe<number>
  dt: number | undefined
  sport: Maybe<string>
  league: Maybe<string>
  betType: Maybe<string>
  position: Maybe<string>
  betStatus: Maybe<string>
  incomplete: boolean | undefined
  propDetails: Maybe<SyncedPropDetails>
  bookDescription: Maybe<string>
  matchupDescription: Maybe<string>
  marketType: Maybe<string>
  marketGroupName: string
  /**
   * Empty for a leg whose outcome is missing or is none of win, loss and push.
   */
  grade: BetGrade | ''
}

export interface SyncedBet {
  id: string
  type: string | undefined
  status: string | undefined
  outcome: Maybe<string>
  sportsbookName: string | undefined
  /**
   * The start of the leg that begins last, which decides the day of the whole bet.
   */
  dt: number | undefined
  stake: number
  toWinAmount: number
  netProfit: number
  placedDate: number | undefined
  betItems: SyncedBetLeg[]
}

/**
 * The look-up is exact, so an outcome in another spelling yields no grade.
 */
const SYNCED_GRADES: Readonly<Record<string, BetGrade | undefined>> = { win: 'WIN', loss: 'LOSS', push: 'PUSH' }
/**
 * A bet counts as pending only when its status is exactly this text; one without a status lands
 * among the settled bets.
 */
const PENDING = 'pending'

/**
 * The final `||` also turns NaN, and a time of exactly 0, into undefined. A NaN would upset
 * compareStarts, whereas undefined is handled there and in groupBets.
 */
const readTime = (date: Maybe<string>): number | undefined =>
  (date && getDateInZone(date, 'UTC').valueOf()) || undefined

/**
 * 2550 cents become 25.5, and a missing amount counts as 0.
 */
const centsToAmount = (cents: Maybe<number>): number => (cents ?? 0) / 100

/** The latest first; a time that nobody knows comes last. */
const compareStarts = (a: { dt?: number }, b: { dt?: number }): number => (b.dt ?? 0) - (a.dt ?? 0)

/**
 * Copies a leg under the card's field names. American odds of -110 are about 1.909 as a decimal
 * price and become 1.91; toFixed returns text, hence the Number around it.
 */
const toLeg = (leg: SyncedBetLegRecord): SyncedBetLeg => ({
  betId: leg.id,
  ap: leg.oddsAmerican,
  pri: Number(americanToDecimalPrice(leg.oddsAmerican).toFixed(2)),
  adj: leg.line,
  eid: leg.event?.corvaneId,
  dt: readTime(leg.event?.startTime),
  sport: leg.event?.sport,
  league: leg.event?.league,
  betType: leg.type,
  position: leg.position,
  betStatus: leg.status,
  incomplete: leg.incomplete,
  propDetails: leg.propDetails,
  bookDescription: leg.bookDescription,
  matchupDescription: leg.event?.name,
  marketType: leg.proposition,
  marketGroupName: leg.segment ?? '',
  grade: SYNCED_GRADES[leg.outcome ?? ''] ?? '',
})

function toBet(bet: SyncedBetRecord): SyncedBet {
  // Sorting puts the latest start first, and `dt` below reads it from there: a parlay with legs on
  // Friday and Sunday is filed under Sunday. With no legs, or none with a known time, `dt` stays
  // undefined and groupBets uses the current day.
  const betItems = bet.bets.map(toLeg).sort(compareStarts)
  return {
    id: bet.id,
    type: bet.type,
    status: bet.status,
    outcome: bet.outcome,
    sportsbookName: bet.book?.name,
    dt: betItems[0]?.dt,
    stake: centsToAmount(bet.atRisk),
    toWinAmount: centsToAmount(bet.toWin),
    netProfit: centsToAmount(bet.netProfit),
    placedDate: readTime(bet.timePlaced),
    betItems,
  }
}

/**
 * Adds the empty text and null to what text() accepts, for the text fields that the record types
 * mark as Maybe.
 */
const textOrNull = text().allow('', null)
const numberOrNull = number().allow(null)

/**
 * Only the id is required of a leg, so toLeg has to cope with any other field being absent.
 */
const syncedLeg = record({
  id: text().required(),
  incomplete: flag(),
  event: record({
    id: textOrNull,
    name: textOrNull,
    league: textOrNull,
    startTime: textOrNull,
    sport: textOrNull,
    corvaneId: numberOrNull,
  }),
  type: textOrNull,
  segment: textOrNull,
  outcome: textOrNull,
  position: textOrNull,
  proposition: textOrNull,
  bookDescription: textOrNull,
  status: text(),
  line: numberOrNull,
  oddsAmerican: numberOrNull,
  propDetails: record().allow(null),
})

/** The bet card of a linked sportsbook account. */
export const getGroupedSyncedBetCardItems = validateArguments(
  recordArguments({
    timezone: text().required(),
    rawBetItems: list([
      record({
        id: text().required(),
        type: text(),
        timePlaced: text(),
        book: record({ id: text().required(), name: text() }),
        toWin: numberOrNull,
        atRisk: numberOrNull,
        netProfit: numberOrNull,
        status: text(),
        outcome: textOrNull,
        dateClosed: textOrNull,
        bets: list([syncedLeg]).required(),
      }),
    ]).required(),
  }),
)(
  ({
    timezone,
    rawBetItems,
  }: {
    /**
     * The zone whose midnights separate the days; a late bet can fall on different days in two
     * zones.
     */
    timezone: string
    /**
     * Mapping creates a new array, so the sort leaves the caller's list in its order. Latest first
     * also decides the order of the settled months, while groupBets puts pending days the other
     * way round.
     */
    rawBetItems: readonly SyncedBetRecord[]
  }): GroupedBetItems<SyncedBet> =>
    groupBets(rawBetItems.map(toBet).sort(compareStarts), timezone, ({ status }) => status === PENDING),
)
