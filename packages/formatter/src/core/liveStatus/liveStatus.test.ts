/*
 * Runs getLiveStatus and getActionIcon on small hand-made events, sport by sport. Statistics are
 * written as plain objects and turned into rows by a helper, and the two participants are shared
 * by all cases. The status tests use toMatchObject and so check the named fields alone, while the
 * icon tests use toEqual and fail on any extra field or participant.
 */
import { getActionIcon, getLiveStatus } from '.'

/**
 * These rows carry neither `partid` nor `grp`, so they belong to the event as a whole; tests that
 * need a participant or a group write those rows out by hand.
 */
const rowsOf = (stats: Record<string, string>) => Object.entries(stats).map(([stat, val]) => ({ stat, val }))
/**
 * `partid` and the value of `ih` are what the expectations lean on: 1 is the away side and 2 the
 * home side throughout.
 */
const away = { partid: 1, ih: false, source: { nam: 'Away' } }
const home = { partid: 2, ih: true, source: { nam: 'Home' } }
const participants = [away, home]
/**
 * Texts, as in the statistics rows; '00' has to be read as zero for the period to end.
 */
const stopped = { minutes: '00', seconds: '00' }

// The leading blank in ' OT 1' and ' Shootout' is expected: the prefix is left out there, but the
// blank that joins it to the text remains. The league id makes the difference between 'End of OT
// 1' and ' OT 1' for the same quarter.
test.each([
  ['NFL half', 4, 16, { quarter: '2', ...stopped }, 'HALFTIME'],
  ['NFL overtime', 4, 16, { quarter: '5', ...stopped }, 'End of OT 1'],
  ['college football overtime', 4, 6, { quarter: '5', ...stopped }, ' OT 1'],
  ['NBA 3rd', 5, 5, { quarter: '3', ...stopped }, 'End of 3rd'],
  ['college basketball half', 5, 14, { half: '1', ...stopped }, 'HALFTIME'],
  ['college basketball 2nd half', 5, 14, { half: '2', ...stopped }, 'End of 2nd HALF'],
  ['college basketball overtime', 5, 14, { half: '3', ...stopped }, 'End of OT'],
  ['hockey 2nd', 6, 7, { period: '2', ...stopped }, 'End of 2nd'],
  ['hockey overtime', 6, 7, { period: '4', ...stopped }, 'End of OT'],
  ['hockey shoot-out', 6, 7, { period: '20', ...stopped }, ' Shootout'],
  ['soccer half', 2, 1, { match_status: 'halftime' }, 'HALFTIME'],
])('ends the period: %s', (_title, spid, lid, stats, gamePeriod) => {
  const event = { spid, lid, participants, statisticsByGroups: rowsOf(stats) }
  expect(getLiveStatus(event)).toMatchObject({ gamePeriod, time: null, isEndOfPeriod: true })
})

// Each case shows one rule at work: hockey period '5' is the second overtime, the soccer clock
// '67:12' is cut at the colon, and penalties show no minutes even with a clock of '120:00'.
test.each([
  ['basketball', 5, { quarter: '3', minutes: '5', seconds: '21' }, { gamePeriod: '3rd QTR 5:21', time: '5:21' }],
  ['hockey', 6, { period: '5', minutes: '4', seconds: '10' }, { gamePeriod: 'OT2 4:10', gameStatus: 'Overtime 2' }],
  ['a shoot-out without a clock', 6, { period: '20' }, { gamePeriod: 'Shootout', gameStatus: 'Shootout' }],
  ['soccer', 2, { match_status: '2nd_half', match_clock: '67:12' }, { gameMinutes: "67'", gameStatus: 'Second Half' }],
  ['soccer penalties', 2, { match_status: 'penalties', match_clock: '120:00' }, { gameMinutes: undefined }],
  [
    'baseball',
    3,
    { inning: '5', inning_half: 'T', outs: '0', balls: '2', strikes: '1' },
    { gamePeriod: 'Top 5th', gameStatus: '0 outs 2-1' },
  ],
])('words the live status of %s', (_title, spid, stats, status) => {
  // The second argument asks for "5th" in place of "5" and matters to the baseball case alone.
  expect(getLiveStatus({ spid, participants, statisticsByGroups: rowsOf(stats) }, true)).toMatchObject(status)
})

test('words the football down with the side of the field and the team on the ball', () => {
  // Two rows are called "alias" and differ by group. 'KC' must end up in the field position and
  // 'LV' in `alias`; if the rows were merged by name, one would overwrite the other.
  const statisticsByGroups = [
    ...rowsOf({
      quarter: '1',
      down: '3',
      yfd: '7',
      gamestate_yards_from_goal: '35',
      yardline: '35',
      team_side: 'home',
    }),
    { stat: 'alias', grp: 'event-state-location', val: 'KC' },
    { stat: 'alias', grp: 'event-state-possession', val: 'LV' },
  ]
  expect(getLiveStatus({ spid: 4, participants, statisticsByGroups })).toMatchObject({
    gameStatus: '3rd & 7 at KC 35',
    alias: 'LV',
    teamPossessionLogo: { teamName: 'Home', isHome: true },
  })
})

test('words a tennis match in its third set', () => {
  // The outer index becomes the set and the inner one the participant, so [3, 4] gives participant
  // 1 three games and participant 2 four in set 3. The expected '4:3' therefore puts the home side
  // on top.
  const scores = [
    [6, 4],
    [3, 6],
    [3, 4],
  ].flatMap((games, set) => games.map((val, side) => ({ pn: set + 1, partid: side + 1, val })))
  const statisticsByGroups = rowsOf({ match_period: '3' })
  const event = { spid: 8, es: 'in-progress', participants, scores, statisticsByGroups }
  expect(getLiveStatus(event)).toMatchObject({ gamePeriod: '3rd Set', currentSetGames: '4:3', matchWinner: null })
})

const NOTHING = { hasPossession: false, iconName: '' }
/**
 * Belongs to the away side, while the touchdown case gives the ball to 'home': the score has to
 * win over possession.
 */
const touchdown = { partid: 1, stat: 'score_change_type', val: 'touchdown' }
const powerPlay = { partid: 1, stat: 'strength', val: 'powerplay' }

// The last two columns are the records expected for the away and the home side.
test.each([
  [
    'a touchdown',
    4,
    [...rowsOf({ team_side: 'home' }), touchdown],
    { hasPossession: true, iconName: 'icon-td' },
    NOTHING,
  ],
  [
    'the red zone',
    4,
    rowsOf({ team_side: 'away', gamestate_yards_from_goal: '15' }),
    { hasPossession: true, iconName: 'icon-rz' },
    NOTHING,
  ],
  ['the end of a half', 4, rowsOf({ team_side: 'away', quarter: '2', ...stopped }), NOTHING, NOTHING],
  ['a power play', 6, [powerPlay], { hasPossession: true, iconName: 'icon-pp' }, NOTHING],
  ['a batting side', 3, rowsOf({ inning_half: 'T' }), { hasPossession: true, iconName: 'icon-baseball' }, NOTHING],
  ['a server', 8, rowsOf({ game_serving: 'away' }), { hasPossession: true, iconName: 'icon-tennis' }, NOTHING],
])('marks %s', (_title, spid, statisticsByGroups, awayIcon, homeIcon) => {
  const event = { spid, participants, statisticsByGroups }
  expect(getActionIcon({ ...event, es: 'in-progress' })).toEqual({ 1: awayIcon, 2: homeIcon })
  // The same rows under a finished status must leave both sides blank.
  expect(getActionIcon({ ...event, es: 'complete' })).toEqual({ 1: NOTHING, 2: NOTHING })
})
