import type { LineDetails } from '@/services/eventData/lines'
import { getFormattedHeader } from './headerTexts'
import { getHistoryQuery, getLineMovement } from './lineMovement'

const [OVER, UNDER, DRAW] = [15143, 15144, 15145]
const [SOCCER, FOOTBALL] = [2, 4]

const home = { eid: 7, partid: 10, ih: true, source: { nam: 'Amber', abbr: 'AMB', tmid: 10 } }
const away = { eid: 7, partid: 11, ih: false, source: { nam: 'Birch', abbr: 'BIR', tmid: 11 } }

const price = { lineid: 1, eid: 7, mtid: 83, partid: 11, paid: 8, ap: 120, pri: 2.2, adj: null, tim: 1 }
const lineOf = (fields: Partial<LineDetails> = {}, spid = FOOTBALL): LineDetails => ({
  ...price,
  event: { eid: 7, spid, seid: 3, dt: Date.UTC(2026, 0, 5, 18), des: 'Cup', participants: [home, away] },
  ...fields,
})

const game = { isProps: false, isFutures: false }
const prop = { isProps: true, isFutures: false }
const future = { isProps: false, isFutures: true }
const money = { name: 'Moneyline', mtid: 83, format: 'DEFAULT' }
const total = { name: 'Total', mtid: 83, format: 'TOTALS' }

test.each([
  ['both sides of a game', lineOf(), { ...game, market: money }, [10, 11]],
  ['a total by its options', lineOf(), { ...game, market: total }, [OVER, UNDER]],
  ['soccer with the draw', lineOf({}, SOCCER), { ...game, market: money }, [10, 11, DRAW]],
  ['a soccer total too', lineOf({}, SOCCER), { ...game, market: total }, [OVER, UNDER, DRAW]],
  ['a prop alone', lineOf({ partid: OVER }), { ...prop, market: total }, [OVER]],
  ['a future alone, in soccer as well', lineOf({}, SOCCER), { ...future, market: money }, [11]],
])('the history is asked for %s', (_, line, kind, partid) => {
  expect(getHistoryQuery(line, 83, kind)).toEqual({ eid: 7, paid: 8, mtid: 83, partid })
  expect(getHistoryQuery({ ...line, entrid: 5 }, 83, kind)).toMatchObject({ entrids: [5] })
})

const format = { timezone: 'America/New_York', oddsFormat: 'American' }

test('the movement ends in the opener, with a column for each side', () => {
  const row = (tim: number, ...prices: [partid: number, ap: number][]) => ({
    lines: prices.map(([partid, ap]) => ({ ...price, partid, ap, tim })),
  })
  const [newest, opened] = [Date.UTC(2026, 0, 3, 17), Date.UTC(2026, 0, 2, 17)]
  const tableOf = (kind: Parameters<typeof getHistoryQuery>[2], lineHistory: ReturnType<typeof row>[], spid?: number) =>
    getLineMovement({ ...kind, ...format, lineHistory, lineData: lineOf({}, spid) })

  const history = [row(newest, [10, -130], [11, 110], [DRAW, 300]), row(opened, [10, -140], [11, 120], [DRAW, 310])]
  expect(tableOf({ ...game, market: money }, history)).toEqual({
    header: {
      title: ['Opener', 'BIR', 'AMB'],
      subTitle: ['Time', 'BIR', 'AMB'],
      columns: ['01/02 12:00 pm', '+120', '-140'],
    },
    data: [
      ['01/03 12:00 pm', '+110', '-130'],
      ['01/02 12:00 pm', '+120', '-140'],
    ],
  })
  const soccer = tableOf({ ...game, market: money }, history, SOCCER)
  expect([soccer?.header.title, soccer?.data[0].slice(1)]).toEqual([
    ['Opener', 'AMB', 'BIR', 'Draw'],
    ['-130', '+110', '+300'],
  ])
  const totals = [row(newest, [OVER, -110], [UNDER, -105])]
  expect(tableOf({ ...game, market: total }, totals)?.header.title).toEqual(['Opener', 'OVER', 'UNDER'])

  expect(tableOf({ ...future, market: money }, history)?.header.title).toEqual(['Opener', 'BIR'])
  expect(tableOf({ ...game, market: money }, [])).toBeUndefined()
  expect(tableOf({ ...game, market: { mtid: 83 } }, history)).toBeUndefined()
})

test('the header names a game by its start, a future by its season', () => {
  const league = undefined
  const seasons = { 3: { seid: 3, senam: '2025', fullSenam: '2025-26' } } as never
  const texts = getFormattedHeader(lineOf(), { ...game, ...format, market: money, league, seasons })
  expect(texts).toMatchObject({
    lineLabel: '+120',
    eventDate: 'Jan 5, 2026 1:00 PM EST',
    eventName: 'Birch vs Amber',
    bettingOptionName: 'Birch',
    summaryTitle: 'Birch vs Amber - Moneyline',
  })
  const ofFuture = { ...future, ...format, market: money, league }
  expect(getFormattedHeader(lineOf(), { ...ofFuture, seasons })).toMatchObject({
    eventDate: '2025-2026',
    eventName: 'Cup',
    summaryTitle: 'Cup - Moneyline',
  })
  expect(getFormattedHeader(lineOf(), { ...ofFuture, seasons: {} }).eventDate).toBe('2026')

  const player = { partid: 50, pid: 50, fn: 'Ada', lnam: 'Reed' }
  const passing = {
    name: 'Passing Yards',
    mtid: 9,
    format: 'TOTALS',
    marketGroup: 'player',
    bettingOptionType: 'TOTALS',
  }
  const over = lineOf({ partid: OVER, adj: 250.5, player, entityReference: player })
  const ofProp = getFormattedHeader(over, {
    ...{ ...prop, ...format, league, seasons },
    market: { ...passing, marketGroupHeader: '$playerName Passing Yards' },
  })
  expect(ofProp).toMatchObject({ lineLabel: 'o250½ +120', bettingOptionName: 'Over', trackedName: 'Ada Reed Over' })
})
