import type { StatisticRow } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, NBA, NFL, NHL } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import { buildAtsRows } from './atsRows'
import type { MatchupEvent, MatchupSide } from './matchupEvent'
import { getComplexArgs, getHeadToHeadArgs, getRecentResultsArgs } from './matchupRequestArgs'
import { getTime } from './sections/rowAppearance'

const toSide = (partid: number, isHome: boolean) => ({ partid, isHome, tmid: partid }) as MatchupSide
const toEvent = (lid: number, spid: number, phase = 'REG'): MatchupEvent => ({
  eid: 1,
  lid,
  spid,
  seid: 20,
  dt: 5,
  eventGroup: { nam: phase } as MatchupEvent['eventGroup'],
  top: toSide(1, false),
  bottom: toSide(2, true),
})

const marketTypes = {
  spread: { mtid: 401, format: '' },
  puckline: { mtid: 411, format: '', isDefault: true },
  money: { mtid: 83, format: '' },
  total: { mtid: 402, format: '' },
  merged: { mtid: [401, 402], format: '', name: 'Merged' },
}

/** "401 1 reg win": identity, team, group and statistic. */
const toStatistics = (values: Record<string, string>): StatisticRow[] =>
  Object.entries(values).map(([path, val]) => {
    const [idty, partid, group, stat] = path.split(' ')
    return { idty, partid: Number(partid), grp: `wlp-result-${group}`, stat, val }
  })

const build = (event: MatchupEvent, values: Record<string, string>, marketGroup = 'game', usePreviousSeason = false) =>
  buildAtsRows({ event, marketGroup, marketTypes, statistics: toStatistics(values), usePreviousSeason })

test('a record is the side’s own, with its games at home or away below', () => {
  const [spread] = build(toEvent(NBA, BASKETBALL), {
    '401 1 reg win': '7',
    '401 1 reg lose': '5',
    '401 1 reg rank': '3',
    '401 1 reg rankmultiplicity': '2',
    '401 1 reg-home win': '6',
    '401 1 reg-home lose': '0',
    '401 1 reg-away win': '1',
    '401 1 reg-away lose': '5',
    '401 2 reg win': '3',
    '401 2 reg lose': '9',
  })
  expect(spread).toMatchObject({
    title: 'Against the Spread',
    leftValue: '7-5 (T3rd)',
    rightValue: '3-9',
    percentage: { left: 70, right: 30 },
    subData: [{ title: 'Home / Away', leftValue: '1-5', rightValue: '-' }],
  })
})

test('straight-up results of the whole game count over all markets, their rank does not', () => {
  const values = {
    '0 1 reg win': '7',
    '0 1 reg lose': '5',
    '0 1 reg rank': '9',
    '83 1 reg win': '2',
    '83 1 reg lose': '1',
    '83 1 reg rank': '4',
  }
  const read = (group: string) =>
    build(toEvent(NFL, AM_FOOTBALL), values, group).find(({ title }) => title === 'Straight Up')
  expect(read('game')).toMatchObject({ leftValue: '7-5 (4th)', subData: [] })
  expect(read('first-half')).toMatchObject({ leftValue: '2-1 (4th)' })
})

test.each([
  ['a game before the season shows the regular one', 'PRE', false, '7-5'],
  ['a playoff game adds the playoffs', 'PST', false, '9-5'],
  ['so does a season that is over', 'REG', true, '9-5'],
])('%s', (_, phase, usePreviousSeason, record) => {
  const values = { '401 1 pre win': '1', '401 1 reg win': '7', '401 1 reg lose': '5', '401 1 pst win': '2' }
  expect(build(toEvent(NBA, BASKETBALL, phase), values, 'game', usePreviousSeason)[0].leftValue).toBe(record)
})

test('only some sports hide a total without results', () => {
  const getTitles = (spid: number) => build(toEvent(0, spid), {}).map(({ title }) => title)
  expect(getTitles(BASKETBALL)).toEqual(['Against the Spread', 'Straight Up', 'Straight Up Units'])
  expect(getTitles(BASEBALL)).toEqual(['Against the Spread', 'Units', 'ROI', 'Win - Loss', 'Over / Under'])
})

test('what is asked for goes by the league’s own spread and its last season', () => {
  const league = { lid: NHL, marketGroups: { game: { name: 'Game', marketTypes } } } as LeagueConfig
  const toSeason = (seid: number, ord: number) => ({ seid, ord, eventGroups: {} }) as never
  const screen = { event: toEvent(NHL, HOCKEY), offSeason: 20 }
  const args = getComplexArgs(screen, { league, seasons: { 19: toSeason(19, 2), 20: toSeason(20, 1) } })
  expect(args.marketIds).toEqual(['401', '411', '83', '402'])
  expect(getRecentResultsArgs(args)).toMatchObject({ seid: [19, 20], identities: ['411', '125'] })
  // Or a meeting that ended in a shootout would read as a draw.
  expect(getHeadToHeadArgs(args).identities).toEqual(['411', '125'])

  const unknown = getComplexArgs(screen, { league: undefined, seasons: undefined })
  expect(getRecentResultsArgs(unknown)).toMatchObject({ seid: [20], identities: ['401', '125'] })
})

test.each([
  [true, 0, 10, 50],
  [true, 30, 40, 1000],
  [false, 10, 15, 0],
  [false, 14, 15, 200],
  [false, 2, 15, 0],
])('rows appear in turn: by index %p, row %d of %d after %d ms', (byIndex, index, count, time) => {
  expect(getTime(byIndex, index, count)).toBe(time)
})
