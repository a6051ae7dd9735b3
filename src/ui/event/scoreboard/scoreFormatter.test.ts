/*
 * Checks the score columns of several sports by sending small games through getEventGridFormat and
 * then scoreFormatter. toColumns builds the event, and draw flattens its columns into one string,
 * so that a whole table is compared at once. The number of boxes that fit is mocked, which keeps
 * the results free of the window's size.
 */
import { getEventGridFormat } from '@/rules'
import { getTotalScore, scoreFormatter, type ScoredEvent } from './scoreFormatter'

// Eight thin boxes for baseball and six for the rest; the headers expected of long games follow
// from these numbers.
jest.mock('./boxes', () => ({ getSupportedBoxes: (useThin: boolean) => (useThin ? 8 : 6) }))

type Period = [period: number, top: number, bottom: number]
type Game = Pick<ScoredEvent, 'spid'> & { es: string; lid?: number; periods: Period[]; eventTime?: string }

/**
 * Participant 1 gets the first number of each period and participant 2 the second. The event time
 * is put in after the formatting, in place of the row's own statistic.
 */
function toColumns({ spid, es, lid, periods, eventTime }: Game) {
  const scores = periods.flatMap(([pn, top, bottom]) => [
    { pn, partid: 1, val: String(top) },
    { pn, partid: 2, val: String(bottom) },
  ])
  const participants = [1, 2].map((partid) => ({ eid: 1, partid }))
  const event = { eid: 1, spid, lid, es, scores, participants }
  const row = getEventGridFormat({ event: event as never })
  return scoreFormatter({ ...row, statistic: { eventTime } })
}

/** "header top:bottom=total" of each column. */
const draw = (game: Game) =>
  toColumns(game)
    .map(({ header, top, bottom, total }) => `${header} ${top}:${bottom}=${total}`)
    .join(' | ')

const PLAYED: Period[] = [1, 2, 3, 4].map((period) => [period, 20, 25])
const NINE: Period[] = [1, 2, 3, 4, 5, 6, 7, 8].map((inning) => [inning, 1, 0])
const NINTH: Period = [9, 2, 0]
/**
 * Eight innings of 1:0 and a ninth of 2:0, in which the zero may mean that the bottom side never
 * batted.
 */
const END_OF_NINE = { spid: 3, eventTime: 'TOP 9th', periods: [...NINE, NINTH] }
const SHOOTOUT = {
  spid: 6,
  periods: [
    [1, 1, 0],
    [2, 0, 1],
    [3, 0, 0],
    [4, 0, 0],
    [20, 3, 2],
  ] as Period[],
}

test.each<[name: string, game: Game, columns: string]>([
  [
    'basketball in its second quarter',
    { spid: 5, es: 'in-progress', periods: PLAYED.slice(0, 2) },
    '1 20:25=45 | 2 20:25=45 | 3 -:-=- | 4 -:-=-',
  ],
  [
    'college basketball after two overtimes',
    { spid: 5, lid: 14, es: 'complete-ot', periods: PLAYED },
    '1 20:25=45 | 2 20:25=45 | OT 20:25=45 | OT2 20:25=45',
  ],
  [
    'hockey after a shootout',
    { ...SHOOTOUT, es: 'complete-so' },
    '1 1:0=1 | 2 0:1=1 | 3 0:0=0 | OT 0:0=0 | SO 1(3):0(2)=1',
  ],
  ['hockey in a shootout', { ...SHOOTOUT, es: 'in-progress' }, '1 1:0=1 | 2 0:1=1 | 3 0:0=0 | OT 0:0=0 | SO 3:2=5'],
  [
    'soccer after penalties',
    { spid: 2, es: 'complete', periods: [1, 2, 3, 4, 5].map((period) => [period, 0, 1]) },
    '1 0:1=1 | 2 0:1=1 | ET1 0:1=1 | ET2 0:1=1 | P 0:1=1',
  ],
])('%s', (_, game, columns) => expect(draw(game)).toBe(columns))

test('a home side that needn’t bat in the ninth has no zero there', () => {
  expect(draw({ ...END_OF_NINE, es: 'complete' })).toMatch(/9 2:X=2$/)
  expect(draw({ ...END_OF_NINE, es: 'in-progress' })).toMatch(/9 2:-=-$/)
  expect(draw({ ...END_OF_NINE, es: 'delayed' })).toMatch(/9 2:-=-$/)
  expect(draw({ ...END_OF_NINE, es: 'complete', eventTime: 'BOTTOM 9th' })).toMatch(/9 2:0=2$/)
})

// Seven periods into six boxes: the four regular ones, then the last two, so the first overtime
// drops out. Baseball keeps its last nine innings instead, here 4 to 12.
test('of more periods than fit the regular ones stay in sight, and the last ones', () => {
  const long = (count: number): Period[] => Array.from({ length: count }, (_, index) => [index + 1, 1, 0])
  const headers = (game: Game) => toColumns(game).map(({ header }) => header)
  expect(headers({ spid: 5, es: 'complete-ot', periods: long(7) })).toEqual([1, 2, 3, 4, 'OT2', 'OT3'])
  expect(headers({ spid: 3, es: 'complete', periods: long(12) })).toEqual([4, 5, 6, 7, 8, 9, 10, 11, 12])
})

// One period is played of two, so the second column holds dashes, which leave the sums at 6, 4 and
// 10.
test('dashes count nothing in a sum', () => {
  const columns = toColumns({ spid: 8, es: 'in-progress', periods: [[1, 6, 4]] })
  expect(columns).toHaveLength(2)
  expect((['top', 'bottom', 'total'] as const).map((key) => getTotalScore(columns, key))).toEqual([6, 4, 10])
})
