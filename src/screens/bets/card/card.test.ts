/*
 * Tests the pure logic behind the card: sections, balance, the choice of events to ask for, and
 * the texts of a leg. Small builders make bets and months with just the fields these functions
 * need.
 */
import type { CustomBet, GroupedCustomBetItems } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import { getLegTexts } from '../legTexts'
import { getBalance, getSections } from './cardSections'
import { listWantedEvents } from './wantedEvents'

/**
 * The cast lets a bet consist of an id and one leg; `leg` overrides the defaults, such as the
 * empty grade.
 */
const bet = (eid: number, leg: object = {}) =>
  ({ id: `b${eid}`, betItems: [{ eid, grade: '', ...leg }] }) as unknown as CustomBet

const month = (bets: CustomBet[]) => ({
  bets: { '2024-03-01': bets },
  record: '1-0',
  risked: 10,
  profit: '9',
  roi: '90.00',
})

// The count runs over the days, one bet in each making 2. A card with one kind of bet still names
// the other as lacking.
test('the card counts its open bets and says what it lacks', () => {
  const labels = (card: Partial<GroupedCustomBetItems>) => getSections(card).map(({ label }) => label.value)
  const pending = { '2024-04-01': [bet(1)], '2024-04-02': [bet(2)] }
  expect(labels({})).toEqual([])
  expect(labels({ pending })).toEqual(['2 PENDING BETS TO BE GRADED', 'No settled bets to show'])
  expect(labels({ settled: { 'Mar 2024': month([bet(3)]) } })).toEqual(['No pending bets to show', 'SETTLED BETS'])
})

// The sign stands before the dollar, and a whole amount loses its zeros in the risked line but not
// in the profit.
test.each([
  [{}, '$0', '$0 risked', 'black'],
  [{ totalProfit: '40.00', totalRisked: 150 }, '$40.00', '$150 risked', 'black'],
  [{ totalProfit: '-12.50', totalRisked: 150.5 }, '-$12.50', '$150.50 risked', 'alizarinCrimson'],
  [{ totalProfit: '-1246.27', totalRisked: 12000 }, '-$1,246.27', '$12,000 risked', 'alizarinCrimson'],
])('the profit of %j reads %s', (card, value, subValue, color) => {
  expect(getBalance(card, 0).profit).toEqual({ value, subValue, color })
})

test('an event is asked for until it is held or known to be missing, and once more for its result', () => {
  const groupedCustomBetItems = {
    pending: { '2024-04-01': [bet(1), bet(2), bet(3, { eventType: 'competition' }), bet(6, { event: { ic: true } })] },
    settled: { 'Mar 2024': month([bet(4, { grade: 'WIN' })]), 'Feb 2024': month([bet(5, { grade: 'WIN' })]) },
  }
  const list = (betsEvents: Record<string, EventRecord>, answered: string[] = []) =>
    listWantedEvents({ groupedCustomBetItems, betsEvents }, { 'Mar 2024': true }, new Set(answered))
  // Bet 5 is absent because February isn't open. Bets 3 and 6 count as competitions for different
  // reasons: the leg's `eventType` and the event's `ic`.
  expect(list({}).map(({ eid, isCompetition }) => [eid, isCompetition])).toEqual([
    [1, false],
    [2, false],
    [3, true],
    [6, true],
    [4, false],
  ])
  const marketTypes: EventRecord['marketTypes'] = []
  const held = { 1: { eid: 1, es: 'scheduled', marketTypes }, 4: { eid: 4, es: 'in-progress', marketTypes } }
  // Event 1 is held and 2 has been answered, so both drop out. Event 4 is held too, but its bet is
  // graded while the event is still in progress, so it is wanted again until it is complete.
  expect(list(held, ['2 open']).map(({ eid }) => eid)).toEqual([3, 6, 4])
  expect(list({ ...held, 4: { eid: 4, es: 'complete', marketTypes } }, ['2 open']).map(({ eid }) => eid)).toEqual([
    3, 6,
  ])
})

test('a bet on a season says what has to be won', () => {
  const event: Partial<EventRecord> = { ic: true, des: '2026-2027 Season' }
  const line = { partid: 7, marketTypeName: 'Division Winner' }
  const texts = getLegTexts({ line, event, isParlay: false, isPending: true, oddsFormat: 'American' })
  expect(texts.eventMatchup).toBe('2026-2027 Season Division Winner')
})
