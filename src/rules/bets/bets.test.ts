/*
 * Pins down the money and grade rules of bets with worked numbers: what a stake wins at decimal
 * and American prices, how the grades of legs make that of the bet, which prices count, and what
 * the card finally says.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import {
  buildProfitValue,
  calculateGrade,
  calcToWinValue,
  computeToWinValue,
  formatAmount,
  formatBetFromEvent,
  getLinesForFilteredBets,
  gradeBetCardBet,
} from '.'

// Each amount is compared after formatting, so rounding is covered too. Two legs at 1.91 multiply
// to 3.6481, and 2.6481 times 10 gives 26.48. A stake of 12.5 at 1.91 wins 11.375, which must
// round up to 11.38. American prices are added first: -110 and 150 make 40, which wins 40.00 on
// 100.
test.each([
  ['one price', calcToWinValue([1.87], '25'), '21.75'],
  ['a parlay', calcToWinValue([1.91, 1.91], 10), '26.48'],
  ['no price', calcToWinValue([], 50), '0.00'],
  ['half a cent that the machine holds as less', calcToWinValue([1.91], 12.5), '11.38'],
  ['an underdog', computeToWinValue(['150'], 100), '150.00'],
  ['a favourite', computeToWinValue([-110], 100), '90.91'],
  ['several American prices', computeToWinValue([-110, 150], 100), '40.00'],
  ['a missing American price', computeToWinValue([0], 5), '0.00'],
])('to win: %s', (_, amount, text) => expect(formatAmount(amount)).toBe(text))

// The two functions differ only in the first row: a leg without a grade counts as won for one, but
// keeps the strict grade empty.
test.each([
  [['WIN', ''], 'WIN', ''],
  [['PUSH', 'PUSH'], 'PUSH', 'PUSH'],
  [['PUSH', 'WIN'], 'WIN', 'WIN'],
  [['', 'LOSS'], 'LOSS', 'LOSS'],
])('legs %j make %s, and strictly "%s"', (grades, grade, strict) => {
  const legs = grades.map((each) => ({ grade: each }))
  expect([gradeBetCardBet(legs), calculateGrade(legs)]).toEqual([grade, strict])
})

// The ungraded leg keeps its price of 1.5, while the pushed 2.1 drops out. One lost leg then
// empties the whole list.
test('a bet is paid on the legs that did not push, a lost one on none', () => {
  const legs = [
    { grade: 'WIN', pri: 1.91 },
    { grade: 'PUSH', pri: 2.1 },
    { grade: '', pri: 1.5 },
  ]
  expect(getLinesForFilteredBets(legs)).toEqual([1.91, 1.5])
  expect(getLinesForFilteredBets([...legs, { grade: 'LOSS', pri: 3 }])).toEqual([])
})

test('the profit is the stake until the bet is won', () => {
  const bet = { stake: '25', toWinAmount: '21.75' }
  expect(buildProfitValue({ ...bet, showWinAmount: true, isPending: true })).toBe('$25.00')
  expect(buildProfitValue({ ...bet, showWinAmount: false, isPending: false })).toBe('-$25.00')
  expect(buildProfitValue({ ...bet, showWinAmount: true, isPending: false })).toBe('$21.75')
})

test('a total on a finished game names its side, market and score', () => {
  const side = (partid: number, ih: boolean, abbr: string) => ({ partid, ih, eid: 1, source: { abbr, nam: abbr } })
  const event: EventRecord = {
    eid: 1,
    lid: 5,
    spid: 5,
    es: 'complete',
    marketTypes: [{ mtid: 396, settings: { format: 'TOTALS' } }],
    participants: [side(10, true, 'BOS'), side(20, false, 'NYK')],
    scores: [
      { partid: 10, pn: 0, val: '101' },
      { partid: 20, pn: 0, val: '99' },
    ],
  }
  // The `partid` is that of Over, not of a team, so the name comes from the side. The 201.5 is
  // shown as 201½, with the American price behind it.
  const line = { mtid: 396, partid: 15143, adj: 201.5, pri: 1.91, ap: -110 }
  const leagues = { 5: { lid: 5, shortName: 'NBA', name: 'Basketball' } }
  expect(formatBetFromEvent({ line, event, leagues, oddsFormat: 'American' })).toEqual({
    league: { lid: 5, shortName: 'NBA' },
    marketFormat: 'TOTALS',
    displayLine: '201½ -110',
    eventMatchup: 'NYK at BOS',
    eventDescription: expect.stringMatching(/^NYK .*-.* BOS$/),
    participantName: 'Over',
  })
})
