/*
 * Checks the helpers behind the predictions: how rows become scores and a total, when these count
 * as a prediction, which rank the picks are asked for, and which statistics a game's status
 * selects. The rows are built by hand with just the fields that the helpers read, hence the cast.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { MLB, NBA, NCAAF, NFL } from '@/rules'
import { getRankIdty } from '@/state/picksQuery'
import { toTeamStatisticsVariables } from '../statistics/requestTeamStatistics'
import { getProjectedScores, getTotal, hasPredictions } from './projectedScores'

const toRow = (stat: string, val: string, partid: number) => ({ stat, val, partid }) as StatisticRow

// The NBA rounds to whole points, so '112.5' gives 113, while MLB keeps a tenth and '4.46' gives
// 4.5. The total adds the rounded scores, 4.5 + 3.9 = 8.4; the row 'totalScore' is passed over.
test.each([
  [NBA, '112.5', '108.4', 113, 108, 221],
  [MLB, '4.46', '3.94', 4.5, 3.9, 8.4],
])('league %i projects %s to %s as %d to %d, together %d', (lid, home, road, top, bottom, total) => {
  const rows = [toRow('homescore', home, 1), toRow('roadscore', road, 2), toRow('totalScore', '9', 3)]
  const scores = getProjectedScores(rows, lid)
  expect(scores).toEqual({ 1: top, 2: bottom })
  expect(getTotal(scores[1], scores[2])).toBe(total)
})

// A '-' is left out before parsing, so one good score is enough. '0' and 'soon' stay in as 0 and
// NaN, and either one sinks the whole prediction.
test.each([
  [['24', '21'], true],
  [['24'], true],
  [['24', '-'], true],
  [['24', '0'], false],
  [['24', 'soon'], false],
  [[], false],
])('the scores %j make a prediction: %s', (values, isOne) => {
  const rows = values.map((value, index) => toRow('homescore', value, index))
  expect(hasPredictions(getProjectedScores(rows, NFL))).toBe(isOne)
})

test('the picks of a week go by its number, all others by the day in the reader’s zone', () => {
  // Months count from 0. Half past midnight UTC on the 21st is still the evening of the 20th in
  // US/Eastern, where the day began at 05:00 UTC.
  const now = Date.UTC(2026, 10, 21, 0, 30)
  const today = String(Date.UTC(2026, 10, 20, 5))
  const rank = (lid: number, nam?: string) => getRankIdty({ lid, eventGroup: { nam } }, now, 'US/Eastern')
  expect([rank(NFL, 'REG Week 5'), rank(NFL, 'PRE Week 2'), rank(NCAAF), rank(NBA, 'REG Week 5')]).toEqual([
    '5',
    today,
    today,
    today,
  ])
})

test('a game has projections before its start and statistics afterwards', () => {
  const ask = (es: string, lid: number, idty: string | null) =>
    toTeamStatisticsVariables({ eid: 1, spid: 4, es, lid }, idty)
  expect(ask('scheduled', NFL, '5')).toEqual({
    eid: 1,
    statisticGroup: ['txGameProjectionNFL'],
    identities: ['0', '5'],
  })
  // toMatchObject compares the identities alone: the NBA leaves out the '5' that the NFL sends
  // along.
  expect(ask('scheduled', NBA, '5')).toMatchObject({ identities: ['0'] })
  expect(ask('complete', NCAAF, '5')).toEqual({ eid: 1, statisticGroup: ['txTeamStatsNCAAF'] })
})
