import type { BetCardItem } from 'corvane-data-formatter'
import type { EventRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import isNil from 'lodash/isNil'
import omitBy from 'lodash/omitBy'
import pick from 'lodash/pick'
import { createRandomId } from '@/platform/randomId'
import { isScheduled } from '@/rules'
import { calcToWinValue, formatAmount } from '@/rules/bets'
import type { Sportsbook } from '../slices/sportsbooksReducer'

/** One leg as a new bet stores it. Amounts are texts there. */
export type NewBetItem = Omit<BetCardItem, 'toWinAmount' | 'unitsToWin'> & {
  toWinAmount: string
  unitsToWin: string
  event: Partial<EventRecord>
  eventType: string
}

const LINE_FIELDS = ['ap', 'adj', 'pri', 'eid', 'boid', 'mtid', 'sbid', 'partid', 'format']
const TRACKED_EVENT_FIELDS = ['ic', 'dt', 'es', 'lid', 'des', 'eid', 'seid', 'writeingame']
const EVENT_FIELDS = [...TRACKED_EVENT_FIELDS, 'spid']

const isNumber = (value: unknown): boolean => !isNil(value) && value !== '' && Number.isFinite(Number(value))

type Price = Pick<LineRecord, 'ap' | 'pri' | 'eid' | 'mtid' | 'partid'>

/** Whether the bet card can show a bet on this price. Others must not be stored. */
export const canTrackPrice = (line: Price, eventDate: unknown): boolean =>
  [line.ap, line.pri, line.eid, line.mtid, line.partid, eventDate].every(isNumber)

interface BetFields {
  /** As the item takes them over. */
  line: object
  price: Maybe<number>
  sbid: Maybe<number>
  userId: string
  /** The amount staked and what it wins, as texts. */
  risk: string
  win: string
  event: Partial<EventRecord>
  eventDate?: Maybe<number>
  eventState?: Maybe<string>
  eventType?: Maybe<string>
  isProps?: Maybe<boolean>
  participantName?: Maybe<string | false>
  marketTypeName?: Maybe<string>
  marketGroupName?: Maybe<string>
}

function buildItem(bet: BetFields): NewBetItem {
  const now = Date.now()
  const item = {
    ...bet.line,
    id: createRandomId(),
    betId: createRandomId(),
    userId: bet.userId,
    event: omitBy(bet.event, isNil),
    isProps: bet.isProps ?? false,
    grade: '',
    eventType: bet.eventType || '',
    unitsToWin: formatAmount(calcToWinValue([bet.price ?? 1], 1)),
    stake: bet.risk,
    toWinAmount: bet.win,
    dt: bet.eventDate,
    sbid: isNumber(bet.sbid) ? bet.sbid : undefined,
    participantName: bet.participantName || '',
    marketTypeName: bet.marketTypeName || '',
    marketGroupName: bet.marketGroupName,
    placedDate: now,
    lastUpdated: now,
    isScheduled: isScheduled(bet.eventState),
  }
  // The cloud store refuses undefined values, and the card many an empty one.
  return omitBy(item, isNil) as unknown as NewBetItem
}

interface BetCardItemInput {
  line: LineRecord
  book: Partial<Sportsbook>
  risk: string
  win: string
  event: Partial<EventRecord>
  userId: string
  eventDate?: Maybe<number>
  eventState?: Maybe<string>
  eventType?: Maybe<string>
  isProps?: Maybe<boolean>
  marketGroupName?: Maybe<string>
  betOptionName?: Maybe<string | false>
  marketTypeName?: Maybe<string>
}

/** A new straight bet on a price of a list. */
export const getBetCardItem = ({ line, book, betOptionName, event, ...bet }: BetCardItemInput): NewBetItem =>
  buildItem({
    ...bet,
    // The form promised what the decimal price pays.
    line: { ...pick(line, LINE_FIELDS), isDecimalPrice: true },
    price: line.pri,
    sbid: line.sbid ?? book.sbid,
    event: pick(event, EVENT_FIELDS),
    participantName: betOptionName,
  })

interface TrackedLineInput {
  /** The line as it was loaded; all of it is stored. */
  line: LineRecord & { event?: Maybe<Partial<EventRecord>> }
  market: { name?: Maybe<string>; format?: Maybe<string>; eventType?: Maybe<string> }
  risk: string
  win: string
  userId: string
  isProps: boolean
  sportsbooks: readonly Sportsbook[]
  bettingOptionName: string
}

/** A new straight bet on the price of a line's own screen. */
export function getTrackedLineItem(input: TrackedLineInput): NewBetItem {
  const { line, market, sportsbooks, bettingOptionName, ...bet } = input
  const event = line.event ?? {}
  return buildItem({
    ...bet,
    line: { ...line, format: market.format },
    price: line.pri,
    sbid: line.sbid ?? sportsbooks.find(({ paid }) => paid === line.paid)?.sbid,
    event: pick(event, TRACKED_EVENT_FIELDS),
    eventDate: event.dt,
    eventState: event.es,
    eventType: market.eventType,
    participantName: bettingOptionName,
    marketTypeName: market.name,
    marketGroupName: '',
  })
}
