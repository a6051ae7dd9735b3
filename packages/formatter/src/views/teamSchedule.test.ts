/*
 * Checks how games are told from one team's side and how they are put into sections. The game
 * helper makes a finished 24 - 17 home win of team 10 over team 20, and each test replaces just
 * the fields it is about.
 */
import type { EventRecord } from '../wire'
import { getTeamScheduledEvents } from './teamSchedule'

const HOME = 10
const AWAY = 20

/**
 * The eid is added to the start time in milliseconds, so a higher id means a later game. Passed
 * fields replace whole values: a new eventGroup isn't merged with the default one.
 */
const game = (eid: number, fields: Partial<EventRecord> = {}): EventRecord => ({
  eid,
  spid: 4,
  lid: 16,
  es: 'complete',
  dt: Date.UTC(2023, 9, 1, 17) + eid,
  eventGroup: { nam: 'REG Week 4', parentname: 'REG' },
  participants: [
    { partid: 1, ih: true, source: { tmid: HOME, nam: 'Dallas', nn: 'Cowhands', abbr: 'DAL' } },
    { partid: 2, ih: false, source: { tmid: AWAY, nam: 'New York Giraffes', nn: 'Giraffes', abbr: 'NYG' } },
  ],
  scores: [
    { partid: 1, pn: 1, val: '24' },
    { partid: 2, pn: 1, val: '17' },
  ],
  ...fields,
})

const getSchedule = (events: EventRecord[], tmid = HOME, isLeagueByWeeks = true) =>
  getTeamScheduledEvents({ tmid, events, timezone: 'US/Eastern', isLeagueByWeeks })

test('a game is told from the side of the team', () => {
  const events = [game(1, { tvs: 'ESPN,ABC,' })]
  // 17:00 UTC is 13:00 in US/Eastern during daylight time, hence "1:00 EDT". "Dallas" gains its
  // nickname, while "New York Giraffes" already ends in one and isn't doubled.
  expect(getSchedule(events)[0].events[0]).toMatchObject({
    result: 'W',
    eventScore: '24 - 17',
    opponentSeparator: 'vs',
    monthAndDate: 'Oct 1',
    timeAndTimezone: '1:00 EDT',
    weekName: 'Week 4',
    tvChannel: 'ESPN, ABC',
    currentTeamInfo: { partid: 1, name: 'Dallas Cowhands' },
    opponentTeamInfo: { abbr: 'NYG', name: 'New York Giraffes' },
  })
  expect(getSchedule(events, AWAY)[0].events[0]).toMatchObject({
    result: 'L',
    eventScore: '17 - 24',
    opponentSeparator: '@',
  })
})

// Without score rows both scores are undefined and therefore equal, which gives "D" and a bare
// dash between blanks. A disabled game counts as final and keeps its result.
test.each([
  ['a game that nobody reported', { scores: [] }, 'D', ' - '],
  ['a game in play', { es: 'in-progress' }, '', '-'],
  ['a disabled game', { es: 'disabled' }, 'W', '24 - 17'],
])('the result of %s', (_, fields, result, eventScore) => {
  expect(getSchedule([game(1, fields)])[0].events[0]).toMatchObject({ result, eventScore })
})

test('the latest phase comes first, each in the order of play; games with an unknown side are left out', () => {
  const events = [
    game(3, { eventGroup: { nam: 'PRE Week 2', parentname: 'PRE' } }),
    game(5),
    game(4),
    game(6, { eventGroup: { nam: 'PST Week 4', parentname: 'PST' } }),
    game(7, { participants: [{ partid: 1, source: { tmid: HOME } }, { partid: 2 }] }),
  ]
  const outline = getSchedule(events).map(({ title, ord, events: games }) => [title, ord, games.map(({ eid }) => eid)])
  // Game 5 precedes game 4 in the input but follows it here by start time. Game 7 is gone because
  // one participant has no source.
  expect(outline).toEqual([
    ['Post Season', 1, [6]],
    ['Regular Season', 2, [4, 5]],
    ['Pre Season', 3, [3]],
  ])
  expect(getSchedule(events)[0].events[0].weekName).toBe('SP')
  // Without weeks the sections are made by the full group name, and the three names here are still
  // three sections.
  expect(getSchedule(events, HOME, false)).toHaveLength(3)
  expect(getSchedule(events, HOME, false)[0].events[0].weekName).toBe('')
})
