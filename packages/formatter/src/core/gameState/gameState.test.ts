/*
 * Checks the game state functions through the folder's index, mostly with tables of small inputs
 * and expected texts. Raw rows are built by rowsOf, and two fixed participants stand for the away
 * and the home side. The cases concentrate on the edges: overtime, shoot-outs, clocks at zero,
 * midfield and missing values.
 */
import {
  formatPitcherName,
  getCurrentInning,
  getFootBallPositionField,
  getHockeyPeriodAndTime,
  getQuarterClockText,
  getStatsBySpidOrLid,
  trimInningColumns,
} from '.'

/**
 * The rows carry only stat and val, which is enough for the functions that turn rows into a map by
 * stat name.
 */
const rowsOf = (stats: Record<string, string>) => Object.entries(stats).map(([stat, val]) => ({ stat, val }))
/**
 * The ids matter to the baseball cases, where battingTeam must be 1 in the top and 2 in the
 * bottom, and the abbreviations to the yard line cases.
 */
const away = { partid: 1, ih: false, source: { abbr: 'AWY' } }
const home = { partid: 2, ih: true, source: { abbr: 'HOM' } }

test.each([
  ['football in the 2nd', 4, 16, { quarter: '2', minutes: '07', seconds: '15' }, { quarter: '2nd', time: '07:15' }],
  ['pro football overtime', 4, 16, { quarter: '5' }, { quarter: 'OT', isOvertime: true }],
  ['college football overtime', 4, 6, { quarter: '5' }, { quarter: '5', isOvertime: true }],
  ['basketball overtime', 5, 5, { quarter: '5' }, { quarter: 'OT ', isOvertime: true }],
  ['college basketball overtime', 5, 14, { half: '4' }, { quarter: 'OT 2', isOvertime: true }],
  ['a hockey shoot-out', 6, 7, { period: '20' }, { shootOutPeriod: true, time: '', minutes: null, seconds: '00' }],
  ['baseball, top', 3, 3, { inning_half: 'T', outs: '0' }, { battingTeam: 1, outsText: 'outs', inning: '' }],
  ['baseball, bottom', 3, 3, { inning_half: 'B', outs: '1' }, { battingTeam: 2, outsText: 'out' }],
])('reads the state of %s', (_title, spid, lid, stats, state) => {
  // toMatchObject compares only the listed fields, so each case names just what it is about. The
  // home side is passed first here, which makes the baseball reader swap the pair.
  expect(getStatsBySpidOrLid(rowsOf(stats), spid, lid, [home, away])).toMatchObject(state)
})

test.each([
  [
    { period: '2', minutes: '12', seconds: '34' },
    { currentPeriod: '2nd', time: '12:34', isOvertime: false },
  ],
  [{ period: '2', minutes: '00', seconds: '00' }, { endOfPeriod: 'End of 2nd Period' }],
  [{ period: '4', minutes: '00', seconds: '00' }, { endOfPeriod: 'End of Overtime ' }],
  [{ period: '5', minutes: '00', seconds: '00' }, { endOfPeriod: 'End of Overtime 2' }],
  [{ period: '20', minutes: '00', seconds: '00' }, { shootouts: 'Shootout' }],
  [{ period: '20', minutes: null }, { shootouts: 'Shootout' }],
])('words the hockey clock %j', (clock, texts) => {
  // toEqual allows no extra defined fields, so these cases also prove that a clock and an
  // end-of-period text never come together. The trailing space in "End of Overtime " is expected,
  // since the first overtime has no number.
  expect(getHockeyPeriodAndTime(clock)).toEqual(texts)
})

test.each([
  [{ period: 3, minutes: '00', seconds: '00' }, { endOfQuarter: { long: 'End of 3rd quarter', short: 'End of 3rd' } }],
  [{ period: 2, minutes: '00', seconds: '00' }, { endOfQuarter: { long: 'HALFTIME', short: 'HALFTIME' } }],
  [{ period: 5, minutes: '00', seconds: '00' }, { endOfQuarter: { long: 'End of Overtime ', short: 'End of OT' } }],
  [
    { period: 5, minutes: '00', seconds: '00', lid: 6 },
    { period: '', time: '', isOvertime: true },
  ],
  [
    { period: 6, minutes: '04', seconds: '10' },
    { period: 2, time: '04:10', isOvertime: true },
  ],
])('words the quarter clock %j', (clock, texts) => {
  // The case with lid 6 has a clock at zero but expects no end text, as that league's overtime is
  // untimed. Period 6 expects the number 2, from 6 - 4.
  expect(getQuarterClockText(clock)).toEqual(texts)
})

test.each([
  ['35', 'AWY', 3],
  ['35', 'HOM', 6],
  ['50', 'AWY', 4],
  ['', 'AWY', -1],
])('places yard line "%s" of %s in slot %i', (yardline, alias, fieldPosition) => {
  // team_side is the same in all cases, so rowDirection stays "left" and only the slot varies.
  // Yard 35 lands in 3 or 6 depending on whose side it is on.
  const rows = rowsOf({ yardline, alias, team_side: 'home' })
  expect(getFootBallPositionField(rows, [away, home])).toEqual({ rowDirection: 'left', fieldPosition })
})

test('finds the current inning without participants', () => {
  const periods = [{ period: 1 }, { period: 2 }]
  // The stat says inning 1 although two columns exist, so the stat must win; the next line drops
  // it and expects the last column, 2.
  expect(getCurrentInning({ spid: 3, statisticsByGroups: rowsOf({ inning: '1' }) }, periods)).toBe(1)
  expect(getCurrentInning({ spid: 3 }, periods)).toBe(2)
  expect(getCurrentInning({ spid: 3 })).toBeNull()
  // Eleven innings shrink to nine columns: 9 and 10 disappear while the last one stays.
  expect(trimInningColumns({ periods: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] })).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 11])
})

test('names pitchers', () => {
  expect(formatPitcherName({ fn: 'John', lnam: 'Smith' })).toBe('J. Smith')
  expect(formatPitcherName({ fn: 'Undecided' })).toBe('Undecided')
  // The leading space is part of the expected text, because the initial is empty but the separator
  // is kept.
  expect(formatPitcherName({ lnam: 'Smith' })).toBe(' Smith')
})
