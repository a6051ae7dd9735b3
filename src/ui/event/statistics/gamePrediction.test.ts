/*
 * Checks how rows of projections and records are brought under common names, and that the
 * forecast's sections can then read them. The small builders make rows in the form the functions
 * take, with values as texts. The last test goes the whole way, from the records through format to
 * the labels on screen.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { BASEBALL, BASKETBALL, MLB } from '@/rules'
import {
  buildProjectionScore,
  formatAtsStatisticsForGamePrediction,
  hasProjectedScores,
  normalizeProjectionStats,
} from './gamePrediction'
import { format, toTitledSide } from './statisticsSections'

/**
 * The name stands in both the group and the stat, because both have to lose it in normalizing.
 */
const toScore = (name: string, partid: number, val: string): StatisticRow => ({
  grp: `participant-est-${name}`,
  stat: `${name}score`,
  idty: '7',
  partid,
  val,
})

/**
 * Normalizing has to come first: buildProjectionScore only takes rows whose stat is "estscore".
 */
const project = (rows: StatisticRow[], spid = BASEBALL as number) =>
  buildProjectionScore(normalizeProjectionStats(rows, spid))

test('the expected score of both sides under one name', () => {
  // The half of 4.5 is rounded up to 5, and 3.2 goes down to 3.
  expect(project([toScore('road', 11, '4.5'), toScore('home', 12, '3.2')])).toEqual({ 11: '5', 12: '3' })
  expect(normalizeProjectionStats([toScore('road', 11, '4.5')], BASEBALL)).toMatchObject([
    { grp: 'participant-est', stat: 'estscore', idty: '0' },
  ])
})

test.each([
  ['nobody has rows', []],
  ['one score is open', [toScore('road', 11, '4.5'), toScore('home', 12, '-')]],
  ['basketball teams are only ranked', [{ stat: 'rank', partid: 11, val: '3' }]],
])('no forecast where %s', (_, rows) => {
  // The first and the last case leave no scores at all; in the second the dash becomes an empty
  // text, and one of those is enough.
  expect(hasProjectedScores(project(rows, BASKETBALL))).toBe(false)
})

const toRecord = (grp: string, stat: string, val: string): StatisticRow => ({
  ent: 'team',
  entrid: 5,
  idty: '401',
  partid: 11,
  grp,
  stat,
  val,
})

test('in the postseason the wins of the regular season count too, and ranks are not added', () => {
  // The preseason's 3 wins are left out, and 10 and 2 make 12. Of the ranks the first row's 4
  // stays. The home record has a shape of its own, so its 6 isn't mixed with the others.
  const statistics = [
    toRecord('wlp-result-pre', 'win', '3'),
    toRecord('wlp-result-reg', 'win', '10'),
    toRecord('wlp-result-pst', 'win', '2'),
    toRecord('wlp-result-reg', 'rank', '4'),
    toRecord('wlp-result-pst', 'rank', '1'),
    toRecord('wlp-result-reg-home', 'win', '6'),
  ]
  // The filter drops the added row of pushes, which belongs to no participant.
  const read = (event: object, usePreviousSeason?: boolean) =>
    formatAtsStatisticsForGamePrediction({ statistics, event: event as never, usePreviousSeason })
      .filter(({ partid }) => partid)
      .map(({ grp, stat, val }) => `${grp} ${stat} ${val}`)
  const both = ['wlp-result-season win 12', 'wlp-result-season rank 4', 'wlp-result-season-position win 6']
  expect(read({ eventGroup: { nam: 'PST' } })).toEqual(both)
  expect(read({ eventGroup: { nam: 'REG' } }, true)).toEqual(both)
  // Outside the postseason nothing is merged, so the regular season's 10 wins stand alone.
  expect(read({ eventGroup: { nam: 'REG' } })).toContain('wlp-result-season win 10')
})

test('a baseball forecast names who has the edge, and counts no pushes where none are told', () => {
  const toSide = (partid: number, abbreviatedName: string) =>
    toTitledSide({
      partid,
      abbreviatedName,
      isHome: partid === 12,
      participant: '',
      shortName: '',
      image: '',
      isDoubles: false,
    })
  // Only side 11 has the edge, while both have the same 30 and 20. There is no row of pushes, so
  // one with 0 is added, without which the record wouldn't be drawn.
  const rows = [11, 12].flatMap((partid): StatisticRow[] => [
    { grp: 'participant-est', idty: '0', stat: 'mledge', partid, val: partid === 11 ? '1' : '-' },
    { grp: 'wlp-result-over-reg', idty: '402', stat: 'count', partid, val: '30' },
    { grp: 'wlp-result-under-reg', idty: '402', stat: 'count', partid, val: '20' },
  ])
  const ats = formatAtsStatisticsForGamePrediction({ statistics: rows, event: { eventGroup: {} } })
  const { projectionStatistics } = format({
    event: { lid: MLB, spid: BASEBALL, es: 'scheduled', statisticsByGroups: ats },
    participants: [toSide(11, 'POR'), toSide(12, 'CHA')],
  })
  const read = (label: string) =>
    projectionStatistics[0].stats.find((row) => row.label === label)?.statisticsByParticipants?.[11].stat
  expect(read('Money Line Edge')).toBe('POR')
  expect(read('Over / Under')).toBe('30-20')
})
