/*
 * Checks the event card header for several sports by formatting variations of one finished
 * baseball game. Each test replaces a few fields of that game through getHeader and compares the
 * names, scores, lines or weather that come out. The order of the participants is part of what is
 * checked: away first in baseball, home first in the soccer and tennis cases.
 */
import { _getPitcherName, formatEventCardHeader, type EventCardHeaderArguments } from './eventCardHeader'

const [HOME, AWAY] = [1, 2]

/**
 * The channel list ends in a comma on purpose, so the header must drop the empty last entry. Only
 * the home side has a starting pitcher.
 */
const game: EventCardHeaderArguments['event'] = {
  eid: 5,
  dt: Date.UTC(2024, 5, 2, 0, 10),
  lid: 3,
  spid: 3,
  es: 'complete',
  tvs: 'ESPN,ABC,',
  participants: [
    {
      partid: HOME,
      ih: true,
      sppil: 'right',
      startingPitcher: { fn: 'Ada', lnam: 'Vale' },
      source: { nam: 'Owls', abbr: 'OWL' },
    },
    { partid: AWAY, ih: false, source: { nam: 'Hawks', abbr: 'HWK' } },
  ],
  scores: [
    { partid: HOME, pn: 1, val: '2' },
    { partid: AWAY, pn: 1, val: '4' },
  ],
}
const decision = (stat: string, partid: number, pid: number) => ({
  stat,
  partid,
  pid,
  pfn: 'Eva',
  pln: 'Fox',
  val: '1',
  grp: 'player-game-boxscore-game',
  idty: `pitching-${stat}`,
})
/**
 * Carries no partid, so a pitcher's season figure can be tied to his decision only through pid and
 * stat.
 */
const record = (stat: string, pid: number, val: string) => ({
  stat,
  pid,
  val,
  grp: 'player-game-boxscore-pitching',
  idty: 'overall-games',
})
/**
 * The spread is shallow: a test that passes `scores` or `lid` replaces that whole field and keeps
 * the rest of the game.
 */
const getHeader = (fields: Partial<EventCardHeaderArguments['event']>, args: object = {}) =>
  formatEventCardHeader({ event: { ...game, ...fields }, ...args })

test('a baseball game has its pitchers, full names and channels', () => {
  const header = getHeader({
    statisticsByGroups: [
      decision('win', AWAY, 8),
      decision('save', AWAY, 9),
      record('win', 8, '12'),
      record('save', 9, '30'),
    ],
  })
  const [away, home] = header.participants
  expect(header).toMatchObject({ channel: 'ESPN, ABC', weather: null, liveStatus: {} })
  expect(away).toMatchObject({ name: 'Hawks', score: '4', isWinner: true, moreInfo: '', bestLine: '-' })
  // No losses are supplied for the winning pitcher, so the place after the dash stays blank; a
  // save shows a single number.
  expect(away.pitchersInfo).toEqual([
    { label: 'w', description: 'Eva Fox (12 - )', partid: AWAY },
    { label: 'sv', description: 'Eva Fox (30)', partid: AWAY },
  ])
  // The name is cut to an initial and the surname, with "R" for the right arm. All decisions
  // belong to the away side, so the home list is empty.
  expect(home).toMatchObject({ moreInfo: 'A. Vale (R)', pitchersInfo: [] })
  // Without a surname the first name is kept whole instead of being cut to an initial.
  expect(_getPitcherName({ fn: 'Undecided', lnam: '' })).toBe('Undecided')
})

test('no score before the start; soccer adds its penalties', () => {
  expect(getHeader({ es: 'scheduled' }).participants.map(({ score }) => score)).toEqual(['', ''])
  // The value is the id plus 2, so the home side gets 3 penalties and the away side 4, shown in
  // brackets after the goals.
  const penalties = [HOME, AWAY].map((partid) => ({ partid, pn: 5, val: `${partid + 2}` }))
  const header = getHeader({ spid: 2, marketTypes: [{ mtid: 1 }], scores: [...game.scores!, ...penalties] })
  expect(header.participants.map(({ name, score }) => `${name} ${score}`)).toEqual(['Owls 2(3)', 'Hawks 4(4)'])
})

test('live tennis shows the points of the game in play', () => {
  const statisticsByGroups = [
    { stat: 'game_home_score', val: '15' },
    { stat: 'game_away_score', val: '30' },
  ]
  // The points replace the stored scores of 2 and 4, and nobody is the winner while play goes on.
  const header = getHeader({ spid: 8, lid: 1, es: 'in-progress', statisticsByGroups })
  expect(header.participants.map(({ score, isWinner }) => [score, isWinner])).toEqual([
    ['15', false],
    ['30', false],
  ])
})

test('the favourite shows its line, the other side the total', () => {
  const line = (partid: number, mtid: number, adj: number) => ({ partid, mtid, adj, pri: 1.9, ap: -110 })
  // The total's partid, 15143, is neither team's, so the line belongs to the game as a whole.
  const bestLines = [line(HOME, 401, -1.5), line(AWAY, 401, 1.5), line(15143, 402, 8)]
  const args = { bestLinesMtids: [401, 402], market: { format: 'HANDICAP' } }
  // Only the home side's line is passed as live, which leaves "-" for the away side.
  const header = getHeader({ es: 'in-progress', bestLines, liveLines: bestLines.slice(0, 1) }, args)
  expect(header.participants.map(({ bestLine, liveLines }) => [bestLine, liveLines.liveLine])).toEqual([
    ['o8 -110', '-'],
    ['-1½ -110', '-1½ -110'],
  ])
})

test('the weather is that of the starting hour in the zone', () => {
  const weather = [{ UTCtime: 1800 }, { UTCtime: 1900 }]
  // The game starts at 00:10 UTC, which is 19:10 five hours behind UTC; the default zone must lead
  // to the 1900 entry.
  expect(getHeader({}, { weather }).weather).toBe(weather[1])
  // In UTC the starting hour is 0, and neither entry fits it.
  expect(getHeader({}, { weather, timezone: 'UTC' }).weather).toBeUndefined()
})
