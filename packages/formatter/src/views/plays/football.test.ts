/*
 * Checks the football drives and the titles of single plays against small sets of statistic rows.
 * `drive` and `describePlay` spell out a record as one row per statistic, and `makeEvent` supplies
 * a finished game whose fields a test can override. Most tests read the drives through
 * `getDrives`, which flattens the quarters; the first one looks at the quarters themselves. League
 * 6 appears wherever college rows are read differently from those of league 16.
 */
import type { EventRecord, StatisticRow } from '../../wire'
import { formatFootballDrives, type FootballDriveEntry, type FootballDrivesArguments } from './footballDrives'
import { formatFootballPlayDetails } from './footballPlayDetails'

type Stats = Record<string, string>

const makeEvent = (fields: Partial<EventRecord> = {}): EventRecord => ({
  eid: 1,
  spid: 4,
  lid: 16,
  es: 'complete',
  participants: [
    { partid: 1, ih: true, source: { abbr: 'HOM', nam: 'Home City', imageurl: 'owl' } },
    { partid: 2, ih: false, source: { abbr: 'AWY', nam: 'Away Town', imageurl: 'hawk' } },
  ],
  ...fields,
})

/**
 * Drives and plays name their team by alias, and these rows tie each alias to a participant. They
 * are put in front of the rows of each test that uses the helpers.
 */
const aliases: StatisticRow[] = [
  { grp: 'event-participant', stat: 'alias', val: 'HOM', partid: 1 },
  { grp: 'event-participant', stat: 'alias', val: 'AWY', partid: 2 },
]

/**
 * The rows of one drive share its `idty`. `stats` is spread last, so a test can replace the
 * quarter, the end reason or the alias as well as add to them.
 */
const drive = (idty: number, quarter: string, end_reason: string, stats: Stats = {}): StatisticRow[] =>
  Object.entries({ quarter, end_reason, alias: 'HOM', ...stats }).map(([stat, val]) => ({
    idty: String(idty),
    stat,
    val,
  }))

/**
 * `fields` changes the event, while `args` adds options to the call itself.
 */
const getQuarters = (rows: StatisticRow[][], fields: Partial<EventRecord> = {}, args = {}) =>
  formatFootballDrives({ event: makeEvent(fields), rawStatistics: [...aliases, ...rows.flat()], ...args }).drives
const getDrives = (...args: Parameters<typeof getQuarters>): FootballDriveEntry[] =>
  getQuarters(...args).flatMap(({ drives }) => drives)

test('quarters rise, drives of a live game run newest first, deleted and unfinished ones are left out', () => {
  // Drive 10 stands before drive 2 to show that the order comes from the numbers and not from the
  // input or from text sorting. Drive 13 is deleted, 14 has an empty end reason and 15 has rows
  // without an `idty`; none of them may appear.
  const rows = [
    drive(10, '2', 'PUNT'),
    drive(2, '1', 'PUNT'),
    drive(3, '1', 'DOWNS'),
    drive(11, '5', 'FIELD_GOAL'),
    drive(12, '6', 'MISSED-FIELD_GOAL'),
    drive(13, '6', 'PUNT', { deleted: 'true' }),
    drive(14, '6', ''),
    drive(15, '6', 'PUNT').map((row) => ({ ...row, idty: null })),
  ]
  const outline = (es: string) =>
    getQuarters(rows, { es }).map(({ title, drives }) => [title, drives.map(({ idty }) => idty)])
  // Quarter 5 is the first overtime and has no number, but its title keeps the space at the end.
  // Quarter 6 is "OVERTIME 2".
  expect(outline('complete')).toEqual([
    ['1st QUARTER', [2, 3]],
    ['2nd QUARTER', [10]],
    ['OVERTIME ', [11]],
    ['OVERTIME 2', [12]],
  ])
  // A live game turns the drives around within a quarter, while the quarters still start with the
  // first.
  expect(outline('in-progress')[0]).toEqual(['1st QUARTER', [3, 2]])
  expect(getDrives(rows).map(({ title }) => title)).toEqual([
    'punt',
    'turnover on downs',
    'punt',
    'field goal',
    'missed field goal',
  ])
})

// In a live game of league 6 the last drive is the current one even if it has an end reason; in
// league 16 the reason has to be "UNKNOWN". Once the game is complete, the same reason is just a
// title.
test.each([
  [6, 'in-progress', 'PUNT', 'current drive'],
  [16, 'in-progress', 'PUNT', 'punt'],
  [16, 'in-progress', 'UNKNOWN', 'current drive'],
  [16, 'complete', 'UNKNOWN', 'unknown'],
])('in league %s the last drive of a game that is %s, ended by %s, is a %s', (lid, es, reason, title) => {
  expect(getDrives([drive(1, '1', reason)], { lid, es })[0].title).toBe(title)
})

test('scoring drives carry the running score and tell who scored', () => {
  // Both scoring drives carry the alias of the away team, so the alias can't be what names the
  // scorer in the first one.
  const score = (home_points: string, away_points: string, scoring_type = 'TOUCHDOWN') => ({
    scoring_drive: 'true',
    scoring_type,
    home_points,
    away_points,
    alias: 'AWY',
  })
  // The points decide: the home team goes from 0 to 7 in drive 2, and the away team from 0 to 3 in
  // drive 3. The titles come from `scoring_type`, as the end reason is "OTHER" in both.
  const rows = [
    drive(1, '1', 'PUNT'),
    drive(2, '1', 'OTHER', score('7', '0')),
    drive(3, '1', 'OTHER', score('7', '3', 'FIELD-GOAL')),
  ]
  const drives = getDrives(rows, {}, { onlyScoring: true } satisfies Partial<FootballDrivesArguments>)
  expect(drives.map(({ title, participantName }) => [title, participantName])).toEqual([
    ['touchdown', 'Home City'],
    ['field goal', 'Away Town'],
  ])
  // The away team is listed first, and the flag marks the team whose points have just risen.
  expect(drives[1].scores).toEqual([
    { title: 'AWY', score: '3', isScoringTeam: true },
    { title: 'HOM', score: '7', isScoringTeam: false },
  ])
  // A drive that doesn't score has null here, not an empty list.
  expect(getDrives(rows)[0].scores).toBeNull()
})

test('a drive replaces an earlier one of its own id, never one without an id', () => {
  // Drive 4 repeats the id of drive 1 and takes its place. Drives 2 and 3 both lack an id, and
  // that must not make them count as the same drive.
  const rows = [
    drive(1, '1', 'PUNT', { id: 'a' }),
    drive(2, '1', 'PUNT'),
    drive(3, '1', 'PUNT'),
    drive(4, '1', 'DOWNS', { id: 'a' }),
  ]
  expect(getDrives(rows).map(({ idty }) => idty)).toEqual([2, 3, 4])
})

test('college rows under their own names', () => {
  // `type` stands in for `end_reason` here, and the coin toss must not produce a drive.
  const rows = [
    { idty: '1', stat: 'type', val: 'PUNT' },
    { idty: '1', stat: 'quarter', val: '1' },
    { idty: '2', stat: 'type', val: 'cointoss' },
  ]
  expect(getDrives([rows], { lid: 6 })).toMatchObject([{ endReason: 'PUNT' }])
  expect(formatFootballDrives({ event: makeEvent(), rawStatistics: [] })).toEqual({ drives: [] })
})

/**
 * Returns the first play of drive 9, the `entrid` that all rows share. The play belongs to the
 * away team unless `stats` names another alias.
 */
const describePlay = (stats: Stats, lid = 16) => {
  const rows = Object.entries({ id: '5', alias: 'AWY', ...stats }).map(([stat, val]) => ({
    entrid: 9,
    idty: '5',
    stat,
    val,
  }))
  return formatFootballPlayDetails({ event: makeEvent({ lid }), rawStatistics: [...aliases, ...rows] })[9][0]
}

// Singular goes by the size of the number, so -1 is "Yard" and 0 is "Yards". A pass with empty
// yards is incomplete in league 16, whereas league 6 needs the summary to say so, even against 4
// yards. `sack_yards` turns a pass into a sack, and a score hides the yards. An extra point or a
// conversion without `scoring_play` has failed.
test.each<[string, Stats, number]>([
  ['0 Yards pass', { type: 'pass', yards: '0' }, 16],
  ['-1 Yard pass', { type: 'pass', yards: '-1' }, 16],
  ['Pass Incomplete', { type: 'pass', yards: '' }, 16],
  ['Pass', { type: 'pass', yards: '' }, 6],
  ['Pass Incomplete', { type: 'pass', yards: '4', summary: 'pass incomplete to Vale' }, 6],
  ['12 Yards rush', { type: 'rush', yards: '12' }, 16],
  ['1 Yard Sack', { type: 'pass', sack_yards: '1' }, 16],
  ['7 Yards Sack', { type: 'pass', sack_yards: '7' }, 16],
  ['Touchdown', { type: 'rush', yards: '12', scoring_play: 'true' }, 16],
  ['Field Goal', { type: 'field_goal', scoring_play: 'true' }, 16],
  ['Extra Point No Good', { type: 'extrapoint' }, 16],
  ['2PT Conversion Failed', { type: 'conversion' }, 16],
  ['Blocked Field Goal', { type: 'blocked_field-goal' }, 16],
  ['End of the half', { type: 'period_end', 'alt-description': 'End of the half' }, 16],
  ['penalty', { type: 'penalty' }, 16],
])('a play is called %s: %j', (title, stats, lid) => {
  expect(describePlay(stats, lid).title).toBe(title)
})

test('what stands beside a play’s title', () => {
  // The ball lies on the home team's side while the away team has the play, so a mix-up of the two
  // aliases would show.
  const place = { side: 'HOM', yardline: '35', 'alt-description': 'text', clock: '12:00' }
  expect(describePlay({ type: 'kick', ...place })).toEqual({
    imageurl: 'hawk',
    participantName: 'Away Town',
    idty: '5',
    title: 'KICKOFF',
    time: '12:00',
    description: 'text',
    subtitle: 'Kickoff from HOM 35',
  })
  expect(describePlay({ type: 'rush', down: '3', yfd: '4', ...place }).subtitle).toBe('3rd and 4 at HOM 35')
  // The end of the game drops the description and the down even though the rows supply both.
  expect(describePlay({ type: 'gameover', down: '3', ...place })).toMatchObject({ description: '', subtitle: '' })
})
