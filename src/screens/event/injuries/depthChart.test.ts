/*
 * Tests the depth chart from the rules of a single cell up to the loading of a whole chart. The
 * helpers turn short paths such as 'rushing.yds' into statistic rows and index them by the same
 * keys as the loader does. Only the last test reaches the loader's request, and the mocked get
 * answers it.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { createCancelSource, get } from '@/platform/http'
import { multipleGroupBy, NFL } from '@/rules'
import { DEPTH_CHART_COLUMNS, DEPTH_CHART_SYNONYMS, type DepthChartStatistics } from './depthChartTables'
import { buildEntries, getDepthChart, getRostersToAsk } from './loadDepthChart'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))

/**
 * The path splits at its dot into identity and statistic: 'rushing.yds' gives idty 'rushing' and
 * stat 'yds'. The row belongs to player 1, the pid used in the lookups below.
 */
const toRow = (path: string, val: string | number | null): StatisticRow => {
  const [idty, stat] = path.split('.')
  return { pid: 1, idty, stat, val } as StatisticRow
}

const index = (figures: Record<string, string | number | null>) =>
  multipleGroupBy<DepthChartStatistics, StatisticRow>(
    Object.entries(figures).map(([path, val]) => toRow(path, val)),
    ['pid', 'idty', 'stat'],
    true,
  )

// The expected values differ in type on purpose, as toBe is strict: an empty figure is the number
// 0, while a shown one is a string, except for PTS, which is calculated as a number.
test.each<[keyof typeof DEPTH_CHART_COLUMNS, string, Record<string, string | number | null>, string | number]>([
  ['OffensiveTwo', 'YDS', { 'rushing.yds': '596' }, '596'],
  ['OffensiveTwo', 'YDS', { 'rushing.yds': '0.0' }, 0],
  ['OffensiveTwo', 'AVG', { 'rushing.avg': '4.45' }, '4.5'],
  ['OffensiveTwo', 'AVG', { 'rushing.avg': '4' }, '4.0'],
  ['DefensiveOne', 'SACK', { 'defense.sacks': '2.0' }, '2'],
  ['DefensiveOne', 'SACK', { 'defense.sacks': '1.5' }, '1.5'],
  ['DefensiveOne', 'T-A', { 'defense.tackles': '31', 'defense.assists': '12' }, '31-12'],
  ['DefensiveOne', 'T-A', { 'defense.tackles': '0', 'defense.assists': null }, 0],
  ['OffensiveFour', 'CP/ATT', { 'passing.att': '3' }, '0/3'],
  ['SpecialOne', 'PTS', { 'field_goals.made': '20', 'extra_points.made': '30' }, 90],
  ['SpecialOne', 'PTS', { 'field_goals.made': '20', 'extra_points.made': '0' }, 60],
  ['SpecialOne', 'PTS', { 'field_goals.made': '20' }, 0],
])('%s %s of %j reads %p', (group, label, figures, text) => {
  const { getValue, mapper } = DEPTH_CHART_COLUMNS[group].find((column) => column.label === label)!
  expect(getValue({ pid: 1 }, index(figures), mapper)).toBe(text)
})

// A code entered twice would collapse into one key and lower the count, so this catches duplicates
// as well as lost codes.
test('the codes of the service have their place', () => {
  expect(Object.keys(DEPTH_CHART_SYNONYMS)).toHaveLength(62)
})

const at = (sn: string, val: string) => ({ val, position: { sn } })
const teams = [
  {
    tmid: 7,
    roster: [
      null,
      {
        pid: 1,
        ppsn: 'FS',
        depthChart: [null, at('FS', '2'), at('SS', '1'), at('KR', '1')],
        player: { playerTeamRosters: [{ tmrid: 11 }] },
      },
      { pid: 2, ppsn: 'H', depthChart: [at('H', '1'), at('??', '1')], player: { playerTeamRosters: [{ tmrid: 12 }] } },
    ],
  },
]

// Player 1 is listed as FS at 2 and SS at 1. Both mean Safety, and the first listed stays, hence
// Safety at 2. The unknown code '??' gives no entry, and the null rows are skipped.
test('a player stands once in each position, the first choices before the others', () => {
  const toPlaces = (isPreviousSeason: boolean) =>
    buildEntries(teams, isPreviousSeason).map(({ pid, position, order }) => [pid, position, order])
  expect(toPlaces(false)).toEqual([
    [1, 'Kick Returner', 1],
    [2, 'Holder', 1],
    [1, 'Safety', 2],
  ])
  expect(toPlaces(true)).toEqual([
    [1, 'Safety', 0],
    [2, 'Holder', 0],
  ])
})

// The '0' in kick_returns.td counts as a figure and brings in player 1, the kick returner. A
// figure in rushing.td fits no column of either player's positions, so nobody is asked for.
test('figures are asked for whoever has some, and for all while nobody has', () => {
  const entries = buildEntries(teams, false)
  expect(getRostersToAsk(entries, [])).toEqual([11, 12])
  expect(getRostersToAsk(entries, [toRow('kick_returns.td', '0')])).toEqual([11])
  expect(getRostersToAsk(entries, [toRow('rushing.td', '2')])).toEqual([])
})

// Without the rejection, the null teams would read as an empty list and end as NO_DEPTH_CHART.
test('an answer whose teams came as an error isn’t a game without a chart', async () => {
  const data = { teams: null, teamStatistics: [] }
  jest.mocked(get).mockResolvedValue({ data: { data, errors: [{ message: 'timeout' }] } } as never)
  const query = { lid: NFL, tmid: [7, 8], seid: 1, offSeason: 1, isPreviousSeason: false }
  await expect(getDepthChart(query, createCancelSource().token)).rejects.toThrow('teams')
})
