/*
 * Checks the football helpers for live play and for depth charts. The live cases turn plain
 * objects into statistic rows, the shape the helpers read. The roster cases also guard the
 * position tables, whose mistakes would raise no error.
 */
import {
  getDepthChartUnit,
  getDownAndDistance,
  getFootballPlayIcon,
  getFootballQuarterLabel,
  isEndOfHalfOrGame,
  POSITION_BY_ABBREVIATION,
  POSITIONS_BY_UNIT,
  sortDepthChartPlayers,
  UNIT_BY_POSITION,
} from '.'

const rowsOf = (stats: Record<string, string>) => Object.entries(stats).map(([stat, val]) => ({ stat, val }))

test('knows the end of a half by its exact texts', () => {
  expect(isEndOfHalfOrGame('2', '00', '00')).toBe(true)
  expect(isEndOfHalfOrGame('3', '00', '00')).toBe(false)
  // The quarter is compared as text, so the number 2 does not count.
  expect(isEndOfHalfOrGame(2, '00', '00')).toBe(false)
})

// Columns: title, event statistics, participant statistics, possession, whether a score is shown,
// expected icon. The limit of 20 yards is inclusive.
test.each([
  ['the ball 20 yards out', { gamestate_yards_from_goal: '20' }, {}, true, false, 'icon-rz'],
  ['the ball 21 yards out', { gamestate_yards_from_goal: '21' }, {}, true, false, ''],
  ['no yard line', {}, {}, true, false, ''],
  ['the other side', { gamestate_yards_from_goal: '5' }, {}, false, false, ''],
  [
    'the end of a half',
    { gamestate_yards_from_goal: '5', quarter: '2', minutes: '00', seconds: '00' },
    {},
    true,
    false,
    '',
  ],
  ['a score being shown', {}, { score_change_type: 'TouchDown' }, false, true, 'icon-td'],
])('picks the icon for %s', (_title, event, participant, hasPossession, isScoreShown, icon) => {
  const rows = { statisticsByGroups: rowsOf(event), participantStats: rowsOf(participant) }
  expect(getFootballPlayIcon(rows, hasPossession, isScoreShown)).toBe(icon)
})

test('words downs and quarters', () => {
  expect(getDownAndDistance({ down: '3', yfd: '7', gamestate_yards_from_goal: '35' })).toBe('3rd & 7')
  // Distance 5 equals the 5 yards left to the goal, so GOAL replaces the number; down 0 gives an
  // empty text.
  expect(getDownAndDistance({ down: '1', yfd: '5', gamestate_yards_from_goal: '5' })).toBe('1st & GOAL')
  expect(getDownAndDistance({ down: '0', yfd: '5', gamestate_yards_from_goal: '5' })).toBe('')
  expect([getFootballQuarterLabel('4', 16), getFootballQuarterLabel('5', 16), getFootballQuarterLabel('5', 6)]).toEqual(
    ['4th', 'OT', '5'],
  )
})

test('orders a roster by unit position, then by name', () => {
  // The units list 16, 16 and 6 positions; a position listed twice would merge and lower the 38.
  // Adding a position or abbreviation means updating these counts.
  expect([Object.keys(UNIT_BY_POSITION).length, Object.keys(POSITION_BY_ABBREVIATION).length]).toEqual([38, 67])
  const known = Object.values(POSITIONS_BY_UNIT).flat()
  // Each abbreviation must lead to a position that some unit lists, or its players would end up in
  // 'OTHER'.
  expect(Object.values(POSITION_BY_ABBREVIATION).filter((position) => !known.includes(position ?? ''))).toEqual([])
  expect(['MIKE', 'K/KO', 'XX'].map(getDepthChartUnit)).toEqual(['DEFENSIVE', 'SPECIAL', 'OTHER'])

  const entry = (ppsn: string, lnam: string) => ({ ppsn, player: { lnam } })
  // Ranks are WR 3, C 8, HB 1 and QB 0, so names decide only between Bell and Young.
  const roster = [entry('WR', 'Young'), entry('C', 'Ash'), entry('WR', 'Bell'), entry('HB', 'Zorn'), entry('QB', 'Zed')]
  expect(sortDepthChartPlayers(roster).map(({ player }) => player.lnam)).toEqual([
    'Zed',
    'Zorn',
    'Bell',
    'Young',
    'Ash',
  ])
})
