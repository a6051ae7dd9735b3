import { AM_FOOTBALL, BASEBALL, FOOTBALL, type PlayerStatsRow } from '@/rules'
import type { ParticipantEvent } from './participantEvent'
import { formatParticipants, formatPlayerStatistics } from './formatPlayerStatistics'
import { getTableData, sortBy, type TableSort } from './playerTable'

const toPlayer = (erid: string, values: object): PlayerStatsRow => ({
  erid,
  header: ['Passing', 'CP/ATT', 'YDS', 'TOI'],
  stringFormat: [['completions', 'attempts'], 'yards', 'total'],
  separator: '/',
  ...values,
})

const PLAYERS = [
  toPlayer('1', { completions: '18', attempts: '27', yards: '211.0', total: '9:59' }),
  toPlayer('2', { completions: '2', yards: 'NaN', total: '12:05' }),
  toPlayer('3', { attempts: '', yards: '45.50', total: null }),
]
const ROSTERS = Object.fromEntries(['1', '2', '3'].map((erid) => [erid, { name: erid, shortName: erid, image: null }]))

const read = (sort: TableSort = { reverse: true }, title = 'Passing', rosters = ROSTERS) =>
  getTableData({ playerStatistics: PLAYERS, rosters, sort, title, spid: AM_FOOTBALL })
const order = (sort: TableSort) =>
  read(sort)
    .map(({ player }) => player.erid)
    .join('')

test('what the columns show', () => {
  expect(read().map(({ values }) => values)).toEqual([
    ['18/27', '211', '9:59'],
    ['2/0', '0', '12:05'],
    ['0/0', '45.5', '0'],
  ])
  // Averages keep their zeros.
  expect(read(undefined, 'BATTING')[2].values[1]).toBe('45.50')
  const { 1: first } = ROSTERS
  expect(read(undefined, undefined, { 1: first })).toHaveLength(1)
})

test('pressing a label sorts by it, once more turns round, and the next one keeps the direction', () => {
  const byYards = sortBy({ reverse: true }, 2)
  expect(order(byYards)).toBe('132')
  const upwards = sortBy(byYards, 2)
  expect(order(upwards)).toBe('231')
  expect(order(sortBy(upwards, 1))).toBe('321')
  expect(order({ field: 3, reverse: true })).toBe('213')
})

const toEvent = (spid: number, statisticsByGroups: ParticipantEvent['statisticsByGroups']): ParticipantEvent => ({
  eid: 1,
  lid: 1,
  spid,
  statisticsByGroups,
  participants: {
    11: { eid: 1, partid: 11, ih: false, source: { nam: 'Portland' }, eventrosters: [null, { erid: 5, roster: null }] },
    12: {
      eid: 1,
      partid: 12,
      ih: true,
      source: { abbr: 'CHA' },
      eventrosters: [{ erid: 7, roster: { fn: 'Rio Bo', lnam: 'Kettle' } }],
    },
  },
})

test('a soccer team’s table marks who scored into his own goal', () => {
  const event = toEvent(FOOTBALL, [
    { partid: 12, entrid: 7, idty: '0', stat: 'goals_scored', val: '1' },
    { partid: 12, entrid: 7, idty: '0', stat: 'own_goals', val: '1' },
  ])
  expect(formatParticipants(event).participantButtonList).toEqual(['CHA', 'Portland'])
  const { statistics, rosters } = formatPlayerStatistics(event, 12)
  expect(rosters).toEqual({ 7: { name: 'Rio Bo Kettle (OG)', shortName: 'R.B. Kettle', image: undefined } })
  const [row] = getTableData({
    playerStatistics: statistics.footballStats as PlayerStatsRow[],
    rosters,
    sort: { reverse: true },
    title: '',
    spid: FOOTBALL,
  })
  expect(row.values).toEqual(['2', '0'])
  expect(formatPlayerStatistics(event, 11).rosters).toEqual({})
})

test('a sport without tables has none', () => {
  expect(formatPlayerStatistics(toEvent(8, []), 11).statistics).toEqual({})
  expect(formatParticipants(toEvent(BASEBALL, [])).participantButtonList).toEqual(['Portland', 'CHA'])
})
