/*
 * Checks box scores, final scores and tennis game marks through the folder's index. Most cases
 * build an event with `eventOf`, where id 1 is the away side and id 2 the home side, and then
 * compare whole columns or score records. The events differ by sport id, status and extra fields,
 * which select the sport's own rules.
 */
import type { EventRecord, ScoreRecord } from '../../wire'
import { getBoxScore, getDefaultScore, getFinalScores, getMatchupBoxScores, getTennisMatchScores } from '.'

const away = { partid: 1, ih: false }
const home = { partid: 2, ih: true }

/** Points of both sides by period, away first. */
const eventOf = (
  spid: number,
  es: string,
  points: Record<number, [number?, number?]>,
  rest: Partial<EventRecord> = {},
): EventRecord => {
  // The position in each pair gives the participant id, so index 0 becomes id 1. An empty pair
  // makes no rows.
  const scores: ScoreRecord[] = Object.entries(points).flatMap(([pn, values]) =>
    values.map((val, side) => ({ partid: side + 1, pn: Number(pn), val: String(val) })),
  )
  // `rest` is spread last, so a test can replace even the generated `scores`.
  return { eid: 1, spid, es, participants: [away, home], scores, ...rest }
}
const headersOf = (event: EventRecord) => getBoxScore(event).map(({ header }) => header)

test('writes missing scores as "-"', () => {
  expect(getDefaultScore({ topScore: 3 })).toEqual({ top: '3', bottom: '-', total: 3 })
  expect(getDefaultScore({})).toEqual({ top: '-', bottom: '-', total: 0 })
  expect(getDefaultScore({ topScore: '2', bottomScore: '5' })).toEqual({ top: '2', bottom: '5', total: '7' })
})

describe('hockey', () => {
  // Periods 1 to 4 add up to 3-3, which leaves the shoot-out in period 20 to decide.
  const points: Record<number, [number, number]> = { 1: [1, 0], 2: [1, 2], 3: [1, 1], 4: [0, 0], 20: [2, 1] }

  test('gives the winner of a shoot-out one goal once the game is final', () => {
    expect(getFinalScores(eventOf(6, 'complete', points))).toMatchObject({ scores: { 1: 4, 2: 3 }, winner: 1 })
    // The same rows in an unfinished game stay level: `winning` is the Draw id and there is no
    // winner yet.
    expect(getFinalScores(eventOf(6, 'in-progress', points))).toMatchObject({
      scores: { 1: 3, 2: 3 },
      winner: null,
      winning: 15145,
    })
    expect(headersOf(eventOf(6, 'complete', points))).toEqual(['1', '2', '3', 'OT', 'SO'])
  })

  test('copes with a single row', () => {
    // Hockey takes its ids from the rows, so the side without a row has no entry. The one
    // shoot-out goal beats a missing row and gives 1.
    expect(getFinalScores(eventOf(6, 'complete', { 20: [1] })).scores).toEqual({ 1: 1 })
  })
})

test('decides a soccer match by its penalties', () => {
  const match = eventOf(2, 'complete', { 1: [1, 0], 2: [0, 1], 3: [0, 0], 4: [0, 0], 5: [4, 3] })
  expect(getFinalScores(match)).toEqual({ scores: { 1: 1, 2: 1 }, penalties: { 1: 4, 2: 3 }, winning: 1, winner: 1 })
  // The rows list the away side first, but soccer puts the home side on top, so its 3 penalties
  // are expected in `top`.
  const columns = getMatchupBoxScores(match, [home, away])
  expect(columns.map(({ header }) => header)).toEqual(['1', '2', 'ET1', 'ET2', 'P', 'T'])
  // The total of 2 leaves out the seven shoot-out goals.
  expect(columns.at(-1)).toEqual({ header: 'T', top: '1(3)', bottom: '1(4)', total: 2 })
})

test('counts the sets of a tennis match without the one in play', () => {
  // `match_period` names set 3 as the one in play, which keeps it out of the "Sets" column;
  // `getFinalScores` drops it by the event's status instead.
  const statisticsByGroups = [
    { stat: 'match_period', val: '3' },
    { stat: 'set_home_tiebreak_score', idty: '1', val: '7' },
    { stat: 'set_away_tiebreak_score', idty: '1', val: '5' },
  ]
  const match = eventOf(8, 'in-progress', { 1: [6, 7], 2: [6, 3], 3: [1, 2] }, { statisticsByGroups })
  expect(getFinalScores(match)).toMatchObject({ scores: { 1: 1, 2: 1 }, winning: 15145, winner: null })
  const [sets, first, , , total] = getMatchupBoxScores(match, [home, away])
  expect(sets).toEqual({ header: 'Sets', top: 1, bottom: 1, total: 2 })
  expect(first).toMatchObject({ top: '7<sup>7</sup>', bottom: '6<sup>5</sup>' })
  // Games of the set in play do count here: 7 + 3 + 2 for home and 6 + 6 + 1 for away.
  expect(total).toEqual({ header: 'T', top: 12, bottom: 13, total: 25 })
})

// A lead of 10 is a plain "BP", 25 is "2BP" and 40 is "3BP". At 50 a player shows "A", and the
// opponent's 40 carries no mark because it is behind.
test.each([
  ['30', '40', { 1: 'BP', 2: '30' }],
  ['15', '40', { 1: '2BP', 2: '15' }],
  ['0', '40', { 1: '3BP', 2: '0' }],
  ['40', '40', { 1: '40', 2: '40' }],
  ['50', '40', { 1: '40', 2: 'A' }],
])('marks the tennis game score %s to %s', (homePoints, awayPoints, texts) => {
  const rows = [
    { stat: 'game_home_score', val: homePoints },
    { stat: 'game_away_score', val: awayPoints },
  ]
  expect(getTennisMatchScores([away, home], rows)).toEqual(texts)
})

describe('baseball', () => {
  // The away side scores one run less than the inning's number and the home side none, so a cell's
  // value tells which inning it came from.
  const innings = (count: number): Record<number, [number, number]> =>
    Object.fromEntries(Array.from({ length: count }, (_, index) => [index + 1, [index, 0]]))

  test('shows the last nine innings and no total column', () => {
    // Only the away side's runs are given, so the home cell is "-" and the total stays a number.
    const game = eventOf(3, 'complete', innings(11), { statisticsByGroups: [{ partid: 1, stat: 'runs', val: '5' }] })
    const columns = getMatchupBoxScores(game, [away, home])
    expect(columns.map(({ header }) => header).join()).toBe('3,4,5,6,7,8,9,10,11,R,H,E')
    expect(columns.at(-3)).toEqual({ header: 'R', top: '5', bottom: '-', total: 5 })
  })

  test('leaves out what the home side has not batted', () => {
    const statisticsByGroups = [
      { stat: 'inning', val: '5' },
      { stat: 'inning_half', val: 'T' },
    ]
    const columns = getBoxScore(eventOf(3, 'in-progress', innings(5), { statisticsByGroups }))
    // These are innings 4 to 6: one finished, one with only its top half begun, and one not
    // reached.
    expect(columns.slice(3, 6).map(({ top, bottom }) => [top, bottom])).toEqual([
      ['3', '0'],
      ['4', '-'],
      ['-', '-'],
    ])
  })
})

test('makes columns for a game without scores, none without a score list', () => {
  expect(headersOf(eventOf(5, 'scheduled', {}))).toEqual(['1', '2', '3', '4'])
  expect(headersOf(eventOf(5, 'scheduled', {}, { lid: 14 }))).toEqual(['1', '2'])
  expect(getBoxScore({ eid: 1, spid: 5, participants: [away, home] })).toEqual([])
  // Rows without values still create columns. The league's two halves make period 3 the first
  // overtime, where the sport's four periods would not.
  expect(
    headersOf(
      eventOf(
        5,
        'complete',
        { 1: [], 2: [], 3: [9, 9], 4: [1, 1] },
        { lid: 14, scores: [1, 2, 3, 4].map((pn) => ({ pn })) },
      ),
    ),
  ).toEqual(['1', '2', 'OT', 'OT2'])
})
