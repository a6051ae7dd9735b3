import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { BASKETBALL, HOCKEY } from '@/rules'
import { buildBettingResultsTable } from './buildBettingResultsTable'

const toRows = (values: object, idty?: string): StatisticRow[] =>
  Object.entries(values).map(([stat, val]) => ({ stat, val, idty }))

/** A game with the home side's results by market type. */
const game = (spid: number, markets: Record<string, object>, totals?: object) =>
  ({
    spid,
    eventStatisticsByGroup: totals && toRows(totals),
    participants: [
      { partid: 1 },
      {
        partid: 2,
        ih: true,
        source: { nam: 'Rovers' },
        // The service couldn't read the first one.
        statisticsByGroups: [null, ...Object.entries(markets).flatMap(([idty, values]) => toRows(values, idty))],
      },
    ],
  }) as object as Partial<EventRecord>

const scores = { teamscore: '24', matchscore: '41' }

test('a spread tells by how much it was beaten, a money line its price', () => {
  const markets = { 401: { adjust: '-3.5', wlp: '1', ...scores }, 83: { adjust: '0', pricedecimal: '1.5', wlp: '1' } }
  const totals = { over_wlp: '-1', under_wlp: '1', over_adjust: '44', over_matchscore: '41' }
  expect(buildBettingResultsTable(game(BASKETBALL, markets, totals))).toEqual({
    homeStatistics: {
      401: { teamName: 'Rovers', line: '-3.5', wlp: 'W', action: 3.5, marketTypeName: 'Spread' },
      83: { teamName: 'Rovers', line: '1.5', wlp: 'W', action: '', marketTypeName: 'Money' },
    },
    overStatistics: { teamName: 'Over', line: '44', wlp: 'L', action: -3, marketTypeName: 'Total' },
  })
})

test.each([
  [HOCKEY, '1', -0.5, 0.5],
  [HOCKEY, '-1', -2.5, 0.5],
  [BASKETBALL, '1', -1.5, -0.5],
])('only a shootout of hockey gives its winner one more: sport %d, result %s', (spid, wlp, spread, total) => {
  const level = { teamscore: '3', matchscore: '6' }
  const markets = { 125: { adjust: '0', wlp }, 401: { adjust: '-1.5', ...level } }
  const totals = { over_adjust: '6.5', over_matchscore: '6' }
  const table = buildBettingResultsTable(game(spid, markets, totals))
  expect([table.homeStatistics[401].action, table.overStatistics.action]).toEqual([spread, total])
})

test('missing statistics leave parts empty', () => {
  expect(buildBettingResultsTable(undefined)).toEqual({})
  expect(buildBettingResultsTable({ spid: 5, participants: [{ partid: 1 }] })).toEqual({})
  expect(buildBettingResultsTable({ spid: 5, eventStatisticsByGroup: [] })).toEqual({})
  const { homeStatistics, overStatistics } = buildBettingResultsTable(
    game(5, { 401: { adjust: '2' } }, { over_wlp: '1' }),
  )
  expect(homeStatistics[401]).toMatchObject({ line: '2', action: '' })
  expect(overStatistics).toMatchObject({ teamName: 'Over', wlp: undefined, action: '' })
})
