/*
 * Checks how loose legs become a card of days, months and totals, mainly for the user's own bets
 * and at the end for a linked account. The helpers leg and group fill in a valid pending leg and
 * the other arguments, so each case states just what it changes. Legs given the same id form a
 * parlay.
 */
import { getGroupedCustomBetCardItems, getGroupedSyncedBetCardItems, type BetCardItem } from '.'

/**
 * Months count from 1 here. Noon in UTC is still the same day in US/Eastern, so the zone shifts no
 * date by accident.
 */
const noon = (month: number, day: number) => Date.UTC(2024, month - 1, day, 12)

const leg = (id: string, fields: Partial<BetCardItem> = {}): BetCardItem => ({
  id,
  betId: `${id}-1`,
  userId: 'me',
  dt: noon(1, 5),
  ap: 150,
  pri: 2.5,
  eid: 1,
  mtid: 83,
  partid: 2,
  stake: 10,
  grade: '',
  ...fields,
})
const group = (...rawBetItems: BetCardItem[]) =>
  getGroupedCustomBetCardItems({
    timezone: 'US/Eastern',
    rawBetItems,
    sportsbooks: [{ sbid: 73, nam: 'FanDuel New', affiliate: 'link' }],
  })

test('an empty card has neutral totals', () => {
  expect(group()).toEqual({
    pending: {},
    settled: {},
    pendingWin: 0,
    pendingProfit: 0,
    totalRecord: '0-0-0',
    totalRisked: 0,
    totalProfit: '0',
    totalRoi: '0.00',
    winPercentage: '0.00',
  })
})

test('bets are filed by their day in the zone and added up', () => {
  // Two in the morning UTC on 3 February is still the evening of the 2nd in US/Eastern, which is
  // the day expected below.
  const card = group(
    leg('12', { toWinAmount: 15, dt: Date.UTC(2024, 1, 3, 2) }),
    leg('3', { stake: '', toWinAmount: 4 }),
    leg('won', { grade: 'WIN', ap: -110, stake: 11 }),
    leg('even', { grade: 'WIN', ap: 100, stake: '10' }),
    leg('lost', { grade: 'LOSS', stake: 20.5, dt: noon(1, 6) }),
    leg('pushed', { grade: 'PUSH', stake: 500 }),
    leg('old', { grade: 'LOSS', stake: 0.5, dt: noon(12, 31) - 366 * 86_400_000 }),
  )
  // Pending days run forwards, settled months and their days backwards.
  expect(Object.keys(card.pending)).toEqual(['2024-01-05', '2024-02-02'])
  // pendingWin adds up the stakes, 10 and an empty one, and pendingProfit the amounts to win, 15 +
  // 4.
  expect(card).toMatchObject({ pendingWin: 10, pendingProfit: 19 })
  expect(Object.keys(card.settled)).toEqual(['Jan 2024', 'Dec 2023'])
  // The push of 500 is left out of the risk: 11 + 10 + 20.5 = 41.5. The wins bring 10 each, so the
  // profit is 20 - 20.5 = -0.5, which is -1.20% of the risk.
  expect(card.settled['Jan 2024']).toMatchObject({ record: '2-1-1', risked: 41.5, profit: '-0.50', roi: '-1.20' })
  expect(Object.keys(card.settled['Jan 2024'].bets)).toEqual(['2024-01-06', '2024-01-05'])
  // December adds a loss of 0.5, hence -1 on 42, or -2.38%. The win percentage is 2 of 4, without
  // the push.
  expect(card).toMatchObject({
    totalRecord: '2-2-1',
    totalRisked: 42,
    totalProfit: '-1.00',
    totalRoi: '-2.38',
    winPercentage: '50.00',
  })
})

test('winnings that equal the losses are no negative profit', () => {
  // The stake of 11 at -110 wins 10, which leaves about -0.000001. Rounded to cents that would
  // read "-0.00" if the minus were not removed.
  const card = group(leg('a', { grade: 'WIN', ap: -110, stake: 11 }), leg('b', { grade: 'LOSS', stake: 10.000001 }))
  expect(card.settled['Jan 2024'].profit).toBe('0')
  expect(card).toMatchObject({ totalProfit: '0.00', totalRoi: '0.00' })
})

// A stake of 10 at +150 brings 15. Two won legs multiply to 2.5 * 2.5 = 6.25, so the profit is 10
// * 5.25 = 52.50. The open parlay creates no settled month, hence undefined.
test.each([
  ['a lost leg settles', ['LOSS', ''], '0-1', '-10'],
  ['an open leg keeps open', ['WIN', ''], undefined, undefined],
  ['a pushed leg pays nothing in', ['WIN', 'PUSH'], '1-0', '15'],
  ['won legs multiply in', ['WIN', 'WIN'], '1-0', '52.50'],
  ['only pushes push', ['PUSH', 'PUSH'], '0-0-1', '0'],
])('%s a parlay', (_, grades, record, profit) => {
  const { settled } = group(...grades.map((grade, index) => leg('parlay', { betId: `${index}`, grade })))
  expect([settled['Jan 2024']?.record, settled['Jan 2024']?.profit]).toEqual([record, profit])
})

test('the leg saved last speaks for the bet; former sportsbook ids are translated', () => {
  // The first leg has the higher lastUpdated, so its stake of 7 and its day, 5 January, hold for
  // the parlay although the other leg starts later.
  const card = group(
    leg('parlay', { sbid: 4, lastUpdated: 2, stake: 7, dt: noon(1, 5) }),
    leg('parlay', { sbid: 4, lastUpdated: 1, stake: 9, dt: noon(1, 8) }),
    leg('single', { sbid: 8 }),
    leg('unknown', { sbid: 9999 }),
  )
  const [parlay, single, unknown] = card.pending['2024-01-05']
  expect(parlay).toMatchObject({ stake: 7, sportsbookName: 'FanDuel New', sportsbookURL: 'link' })
  expect(parlay.betItems.map((item) => [item.sbid, 'stake' in item])).toEqual([
    [73, false],
    [73, false],
  ])
  expect([single.sportsbookName, unknown.sportsbookName]).toEqual(['Caesars', ''])
})

test('a leg without a required field fails the card', () => {
  // The error gives the path to the field, with the position of the leg in the list.
  expect(() => group({ ...leg('a'), eid: undefined as never })).toThrow('rawBetItems.0.eid is required')
})

test('bets of a linked account come in cents; a cancelled leg pays nothing', () => {
  // Amounts of 1000 and 1500 are expected as 10 and 15. The void bet counts as a push, so it adds
  // nothing to the risk or the profit.
  const bet = (id: string, outcome: string | null, status = 'settled') => ({
    id,
    status,
    atRisk: 1000,
    toWin: 1500,
    book: { id: 'b', name: 'Book' },
    bets: [{ id: `${id}-1`, outcome, oddsAmerican: 150, event: { startTime: '2024-01-05T12:00:00Z' } }],
  })
  const card = getGroupedSyncedBetCardItems({
    timezone: 'UTC',
    rawBetItems: [bet('won', 'win'), bet('void', 'cancelled'), bet('open', null, 'pending')],
  })
  expect(card.pending['2024-01-05'][0]).toMatchObject({
    id: 'open',
    stake: 10,
    toWinAmount: 15,
    sportsbookName: 'Book',
  })
  expect(card).toMatchObject({ totalRecord: '1-0-1', totalRisked: 10, totalProfit: '15.00' })
})
