import { AM_FOOTBALL, FOOTBALL } from '@/rules'
import type { BettingResultRow } from '@/state/results/buildBettingResultsTable'
import { getDefaultMarketGroup, toResultRows } from './resultRows'

const toType = (name: string, mtid: number, isDefault = false) => ({ name, mtid, format: 'DEFAULT', isDefault })
const league = {
  lid: 3,
  marketGroups: {
    firstHalf: { name: 'First Half', marketTypes: { spread: toType('Spread', 9) } },
    game: {
      name: 'Game',
      marketTypes: {
        runline: toType('Run Line', 401, true),
        money: toType('Money', 83),
        total: toType('Total', 402),
        merged: toType('Merged', 0),
      },
    },
  },
}
const toResult = (marketTypeName: BettingResultRow['marketTypeName'], line: string, action: number | '') => ({
  teamName: marketTypeName === 'Total' ? 'Over' : 'Atlanta',
  marketTypeName,
  line,
  action,
  wlp: 'W',
})

test('the results of the default group’s markets, in their order', () => {
  const results = {
    homeStatistics: { 83: toResult('Money', '1.8', ''), 401: toResult('Spread', '-1.5', 0.5) },
    overStatistics: toResult('Total', '8.5', -0.5),
  }
  const rows = toResultRows(getDefaultMarketGroup(league), results, 'American')
  expect(rows.map(({ market, bet, action }) => `${market}: ${bet} (${action})`)).toEqual([
    'Run Line: Atlanta -1½ (+½)',
    'Money: Atlanta -125 ()',
    'Total: Over 8½ (-½)',
  ])
})

test.each([
  ['7', 0, '+7', ''],
  ['2.25', -3, '+2¼', '-3'],
])('a spread of %s won by %s', (line, action, text, margin) => {
  const results = { homeStatistics: { 401: toResult('Spread', line, action) } }
  expect(toResultRows(getDefaultMarketGroup(league), results, 'American')).toMatchObject([
    { bet: `Atlanta ${text}`, action: margin },
  ])
})

test('a draw loses a money line where the draw can be bet on', () => {
  const marketTypes = {
    spread: { ...toType('Spread', 401), format: 'HANDICAP' },
    money: { ...toType('Money', 83), format: 'DRAW' },
  }
  const drawn = { ...toResult('Money', '1.8', ''), wlp: 'P' }
  const toLetters = (spid: number) =>
    toResultRows({ name: 'Game', marketTypes }, { homeStatistics: { 401: drawn, 83: drawn } }, 'American', spid).map(
      ({ wlp }) => wlp,
    )
  expect([FOOTBALL, AM_FOOTBALL].map(toLetters)).toEqual([
    ['P', 'L'],
    ['P', 'P'],
  ])
})

test('no rows without results or without a league', () => {
  expect(toResultRows(getDefaultMarketGroup(league), [], 'American')).toEqual([])
  expect(toResultRows(getDefaultMarketGroup(undefined), {}, 'American')).toEqual([])
})
