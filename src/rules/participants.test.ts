/*
 * Checks the display order, names, consensus percentages, matchup texts, team records, TV lists
 * and futures with small hand-made records. Most cases are tables of input and exact expected
 * output, so leading and trailing blanks in the expected names are part of the contract. The two
 * sides built at the top are shared by several tests and are only read.
 */
import type { ParticipantRecord } from 'corvane-data-formatter/wire'
import { DRAW_PARTICIPANT } from './markets'
import { buildShortEventDescription, buildShortEventMatchup } from './matchupTexts'
import { getParticipantName, getParticipantShortName, getPitcherName } from './participantNames'
import {
  buildTvChannels,
  getOrderedParticipants,
  removeUnusedDecimals,
  sortFutureParticipants,
  validateParticipantConsensus,
} from './participants'
import { BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, TENNIS } from './sports'
import { buildParticipantTeamInfo } from './teamInformation'

/**
 * The eid is needed: the ordering passes over sides without one when it looks for home and away.
 */
const side = (partid: number, ih: boolean, source = {}): ParticipantRecord => ({ eid: 1, partid, ih, source })
const home = side(1, true, { nam: 'Home Team', abbr: 'HOM' })
const away = side(2, false, { nam: 'Away Team', abbr: 'AWY' })
const partids = (list: ParticipantRecord[]) => list.map(({ partid }) => partid)

describe('display order', () => {
  // Each row sends the same list, home before away, so a changed order comes from the sport or the
  // flags alone. The last row also sets `isDrawEvent`, which shows that totals win over the Draw.
  test.each([
    ['away first in most sports', { spid: BASKETBALL }, [2, 1]],
    ['home first in soccer', { spid: FOOTBALL }, [1, 2]],
    ['the Draw is third', { spid: FOOTBALL, isDrawEvent: true }, [1, 2, 15145]],
    ['a merged market has no Draw', { spid: FOOTBALL, isDrawEvent: true, isMergedMarket: true }, [1, 2]],
    ['totals are Over and Under alone', { spid: FOOTBALL, isDrawEvent: true, isTotals: true }, [15143, 15144]],
  ])('%s', (_, input, order) => {
    expect(partids(getOrderedParticipants({ ...input, participants: [home, away] }))).toEqual(order)
  })

  test('the second of the list stands in for a missing away side', () => {
    // This side has no eid, so it is no candidate and can only be found by its position.
    const stranger = { partid: 3, ih: false }
    // The Draw is given an eid so that a missing one is not what keeps it from being taken as the
    // away side.
    const participants = [home, stranger, { ...DRAW_PARTICIPANT, eid: 1 }]
    expect(partids(getOrderedParticipants({ spid: BASKETBALL, participants }))).toEqual([3, 1])
    // Missing sides come back as empty objects, which callers can read without a null check.
    expect(getOrderedParticipants({ spid: BASKETBALL })).toEqual([{}, {}])
  })
})

const player = (fn: string, lnam: string) => ({ source: { fn, lnam } })
/**
 * Two members with both first and last name are what makes a tennis record count as doubles.
 */
const pair = { source: { participants: [player('Ann', 'Baker'), player('Cleo', 'Dunn')] } }

// The flag is passed in each row but changes only single tennis: the pair is cut to 'A. Bak / C.
// Dun' although it gets true.
test.each([
  ['a tennis player', TENNIS, player('Ann', 'Baker'), true, 'A. Baker'],
  ['a tennis player, cut short', TENNIS, player('Ann', 'Baker'), false, 'A. Bak'],
  ['a last name alone', TENNIS, player('', 'Baker'), true, ' Baker'],
  ['a doubles pair', TENNIS, pair, true, 'A. Bak / C. Dun'],
  ['a fighter', FIGHTING, { source: { nam: 'Ann Lee Baker' } }, true, 'A. Lee'],
  ['a tennis side of one name', TENNIS, { source: { nam: 'Qualifier' } }, true, 'Qualifier'],
  ["a fight's Draw", FIGHTING, { source: { name: 'Draw' } }, true, 'Draw '],
  ['a fighter of one name', FIGHTING, { source: { nam: 'Ann' } }, true, 'Ann '],
  ['a team', BASKETBALL, home, true, 'HOM'],
  ['a player of a team sport', BASKETBALL, player('Ann Lee', 'Baker'), true, 'A.L. Baker'],
])('the short name of %s', (_, spid, participant, withFullLastName, name) => {
  expect(getParticipantShortName(spid, participant, withFullLastName)).toBe(name)
})

test('a doubles pair is named player by player', () => {
  // A partial match leaves out the team ranking, which these members do not have.
  expect(getParticipantName(TENNIS, pair)).toMatchObject([
    { name: 'Ann Baker', shortname: 'A. Baker' },
    { name: 'Cleo Dunn' },
  ])
  // Short names prefer `shortname`, then `abbr`; this side has only the latter.
  expect(getParticipantName(BASEBALL, home, true)).toBe('HOM')
})

test('an undecided pitcher', () => {
  expect(getPitcherName({ fn: 'Undecided', lnam: 'Baker' })).toBe('Undecided')
  // Without a first name the joining blank remains in front.
  expect(getPitcherName({ lnam: 'Baker' })).toBe(' Baker')
})

// In the second row the last side shows 34, not its own rounded 33, because 100 - 33 - 33 = 34. In
// the last row 50.5 rounds up to 51 and leaves 49, where rounding both would add up to 101. An
// unknown side before the end stops the filling, so 45 stays 45.
test.each([
  [
    [60.4, 39.6],
    [60, 40],
  ],
  [
    [33.4, 33.4, 33.2],
    [33, 33, 34],
  ],
  [
    [55, null],
    [55, 45],
  ],
  [
    [null, 45],
    ['-', 45],
  ],
  [
    ['-', 40, 30],
    ['-', 40, 30],
  ],
  [
    [50.5, 49.5],
    [51, 49],
  ],
])('consensus %j reads %j', (given, shown) => {
  // The extra `wag` field shows that the rest of the consensus survives the rewrite of `perc`.
  const participants = given.map((perc) => ({ consensus: { perc, wag: 3 } }))
  const result = validateParticipantConsensus(participants)
  expect(result.map(({ consensus }) => consensus.perc)).toEqual(shown)
  expect(result[0].consensus.wag).toBe(3)
})

// The lists arrive in each sport's display order, away first for basketball and home first for
// soccer, yet both texts start with the away side.
test('a matchup reads away before home in every sport', () => {
  expect(buildShortEventMatchup({ spid: BASKETBALL, participants: [away, home], useShortNames: true })).toBe(
    'AWY at HOM',
  )
  expect(buildShortEventMatchup({ spid: FOOTBALL, participants: [home, away] })).toBe('Away Team at Home Team')
})

test('a description has scores once the event is final', () => {
  const event = {
    spid: BASKETBALL,
    participants: [away, home],
    useShortNames: true,
    scores: [{ partid: 1, pn: 1, val: '9' }],
  }
  // Only the home side has a score row, so the away side keeps an empty place, seen as a double
  // blank, even in the final text.
  expect(buildShortEventDescription({ ...event, es: 'complete' })).toBe('AWY  vs 9 HOM')
  expect(buildShortEventDescription({ ...event, es: 'scheduled' })).toBe('AWY  vs  HOM')
})

test('a record belongs to its season and market', () => {
  // The rows share one statistic and differ in group, identity and value, so a wrong pick shows up
  // as a wrong number.
  const row = (grp: string, idty: string, val: string) => ({ grp, idty, val, stat: 'win' })
  const statisticsByGroups = [
    row('wlp-result-reg', '401', '8'),
    row('wlp-result-pst', '401', '1'),
    row('wlp-result-reg', '0', '5'),
  ]
  const participant = side(1, true, { statisticsByGroups })
  const info = (mtid?: number) => buildParticipantTeamInfo({ participant, spid: BASKETBALL, mtid })
  expect([info(401), info()]).toMatchObject([{ recordStatistics: { win: '8' } }, { recordStatistics: {} }])
})

test('the last TV station keeps its name with and without a final comma', () => {
  // `map` also hands over the index, which is harmless as long as `buildTvChannels` takes one
  // parameter.
  expect(['ONE,TWO,', 'ONE,TWO', 'ONE,', ''].map(buildTvChannels)).toEqual(['ONE, TWO', 'ONE, TWO', 'ONE', ''])
})

test('futures without a sportsbook drop out, the others go by price', () => {
  const rows = [
    { bestLine: { line: 500, sportsbookName: 'A' } },
    { bestLine: { line: 120, sportsbookName: 'B' } },
    { bestLine: { line: 300, sportsbookName: '-' } },
  ]
  // 120 comes before 500, and the row at 300 is dropped for its '-' name.
  expect(sortFutureParticipants(rows)).toEqual([rows[1], rows[0]])
  expect(['23.0', '12abc', 'abc', '0'].map(removeUnusedDecimals)).toEqual([23, 12, 'abc', 0])
})
