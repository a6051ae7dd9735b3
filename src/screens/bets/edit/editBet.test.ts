import type { BetCardItem, CustomBet } from 'corvane-data-formatter'
import { formatEditedBets, getToWin } from './editedBet'
import { getAdjustArray } from './getAdjustArray'
import { readPrice } from './priceText'
import { cleanRisk, showRisk, toRiskText } from './riskText'

test.each([
  ['12.5', '$12.5'],
  [125, '$125'],
  ['125', '$125'],
  ['250000', '$250,000'],
  ['1234.5678', '$1,234.5678'],
  ['0', '$'],
  ['', '$'],
])('a stored stake of %j opens as %s', (stake, text) => expect(showRisk(toRiskText(stake))).toBe(text))

test.each([
  ['$1,2504', '1250', '12504'],
  ['$0', '', ''],
  ['$05', '0', '5'],
  ['$100000', '10000', ''],
  ['$12.5', '12', '125'],
  ['$-5', '5', ''],
  ['$1e3', '1', ''],
  // Stored with cents.
  ['$12.50', '12.5', '12.50'],
  ['$12.501', '12.50', '12.50'],
  ['$12.', '12.5', '12.'],
  ['$12', '12.', '12'],
])('"%s" typed over "%s" gives "%s"', (entry, held, risk) => expect(cleanRisk(entry, held)).toBe(risk))

const price = (text: string, format: string) => Object.values(readPrice(text, format) ?? {})

test('prices are read in the format of the user', () => {
  expect(readPrice('2.50', 'Decimal')).toEqual({ pri: 2.5, ap: 150, isDecimalPrice: true })
  expect(readPrice('-110', 'American')).toEqual({ pri: 1.91, ap: -110, isDecimalPrice: false })
  for (const text of ['+150', '-100', '+100', '+100000']) expect(price(text, 'American')).toHaveLength(3)
  for (const text of ['150', '+99', '+099', '1.91', '-110x', '']) expect(price(text, 'American')).toEqual([])
  for (const text of ['1.91', '1.909', '10.125']) expect(price(text, 'Decimal')).toHaveLength(3)
  for (const text of ['1.00', '01.91', '1.9', '2', '1.9091', '-110']) expect(price(text, 'Decimal')).toEqual([])
})

test.each([
  [-3, 'HANDICAP', 200, '-53', '+46½', 100],
  [2.5, 'TOTALS', 104, 'o½', 'o52', 4],
  [50, 'TOTALS', 199, 'o½', 'o99½', 99],
  [225.25, 'TOTALS', 200, 'o175¼', 'o274¾', 100],
])('a point of %d in a %s market has %i options', (point, format, count, first, last, place) => {
  const options = getAdjustArray(point, 15143, format)
  expect([options.length, options[0].name, options.at(-1)?.name]).toEqual([count, first, last])
  expect(options[place].adj).toBe(point)
})

const leg = { id: 'b', ap: 100, pri: 2, adj: -3, eid: 1, mtid: 401, partid: 7, grade: '', sbid: 5 }
/** As a phone with a wrong clock leaves it. */
const AHEAD = Date.now() + 86_400_000
const parlay = {
  ...{ id: 'b', dt: 99, stake: '12.5', userId: 'u', lastUpdated: AHEAD },
  betItems: ['1', '2'].map((betId) => ({ ...leg, betId })),
} as unknown as CustomBet

test('a save writes what was changed, and leaves stake, dates and results alone', () => {
  const edit = { ap: 200, pri: 3, adj: -3 }
  const common = { id: 'b', toWinAmount: '62.50', lastUpdated: AHEAD + 1 }
  expect(formatEditedBets(parlay, { 1: edit, 2: { ap: 100, pri: 2, adj: -3 } }, '12.5')).toEqual([
    { ...common, betId: '1', ...edit, isScheduled: false },
    { ...common, betId: '2' },
  ])
  const straight = { ...leg, betId: '1', dt: 99, stake: 125, userId: 'u' } as BetCardItem
  expect(formatEditedBets(straight, {}, '50')).toEqual([
    { id: 'b', betId: '1', stake: '50', toWinAmount: '50.00', lastUpdated: expect.any(Number) },
  ])
  expect(formatEditedBets({ ...straight, stake: '12.5' }, {}, '.')).toMatchObject([{ stake: '', toWinAmount: '0.00' }])
})

test('a bet wins what the price makes that was typed, not its rounded other form', () => {
  const win = (text: string, format: string) =>
    getToWin([{ ...leg, betId: '1' }], { 1: { ...readPrice(text, format)!, adj: -3 } }, '100')
  expect([win('1.95', 'Decimal'), win('-105', 'American'), win('-110', 'American')]).toEqual([
    '95.00',
    '95.24',
    '90.91',
  ])
  const tracked = { ...leg, betId: '1', ap: -105, pri: 1.95 }
  expect(getToWin([tracked], { 1: { ...readPrice('1.950', 'Decimal')!, adj: -3 } }, '100')).toBe('95.24')
})

test('a pushed leg pays nothing, a lost one costs the bet', () => {
  const legs = (...grades: string[]) => grades.map((grade, index) => ({ ...leg, betId: String(index), grade }))
  expect(getToWin(legs('PUSH', ''), {}, '10')).toBe('10.00')
  expect(getToWin(legs('LOSS', 'WIN'), {}, '10')).toBe('0.00')
  expect(getToWin(legs(''), {}, '')).toBe('0.00')
})
