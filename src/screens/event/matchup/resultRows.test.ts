import type { EventRecord, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, TENNIS } from '@/rules'
import { getResultsFormat } from './resultRows'
import { getUpcomingScheduleFormat } from './scheduleRows'

const timezone = 'US/Eastern'

const toRows = (values: object, idty = '401'): StatisticRow[] =>
  Object.entries(values).map(([stat, val]) => ({ stat, val: val as string, idty }))

const toSide = (partid: number, abbr: string, ih: boolean, ...rows: StatisticRow[][]): ParticipantRecord => ({
  eid: 1,
  partid,
  ih,
  source: { nam: `Team ${abbr}`, abbr },
  statisticsByGroups: rows.flat(),
})

type Score = [away: string, home: string]
type GameInput = { spid?: number; score?: Score; adjust?: string; wlp?: string; totals?: object; money?: Score }

/** The away side stands first; its handicap and its result. */
function toGame({ spid = BASKETBALL, score = ['24', '17'], adjust = '-3.5', wlp = '1', ...more }: GameInput) {
  const { totals = { over_wlp: '1', under_wlp: '-1', over_adjust: '45' }, money } = more
  const toMoney = (code?: string) => (code ? toRows({ wlp: code, adjust: '0' }, '125') : [])
  const matchscore = String(Number(score[0]) + Number(score[1]))
  return {
    eid: 1,
    spid,
    dt: Date.UTC(2024, 0, 6, 1),
    eventStatisticsByGroup: toRows(totals),
    participants: [
      toSide(1, 'AWY', false, toMoney(money?.[0]), toRows({ adjust, wlp, teamscore: score[0], matchscore })),
      toSide(2, 'HOM', true, toMoney(money?.[1]), toRows({ adjust: '3.5', wlp: '0', teamscore: score[1], matchscore })),
    ],
  } as EventRecord
}

const format = (input: GameInput, partid?: number) => getResultsFormat({ events: [toGame(input)], partid, timezone })[0]

test('a game is told from the side that it is asked for', () => {
  expect(format({})).toMatchObject({
    date: 'Jan 5, 2024',
    matchupName: 'AWY @ HOM',
    vsName: 'Team HOM',
    isHome: false,
    score: { label: '24-17', result: 'W', winner: { partid: 1, name: 'AWY' } },
    ats: { label: '-3½', result: 'W', winner: { partid: 1, name: 'AWY' } },
    overUnder: { label: '45', result: 'O' },
  })
  expect(format({}, 2)).toMatchObject({
    vsName: 'Team AWY',
    isHome: true,
    score: { label: '17-24', result: 'L', winner: { name: 'AWY' } },
    ats: { label: '+3½', result: 'P', winner: { partid: 0, name: 'P' } },
  })
})

test.each<[string, GameInput, Partial<Record<'score' | 'ats' | 'overUnder', object>>]>([
  [
    'a level score is a draw',
    { score: ['1', '1'] },
    { score: { label: '1-1', result: 'P', winner: { partid: 0, name: 'DRAW' } } },
  ],
  [
    'a shootout gives its winner one more goal',
    { spid: HOCKEY, score: ['3', '3'], money: ['1', '-1'] },
    { score: { label: '4-3', result: 'W' } },
  ],
  ['a line of nothing is a pick', { adjust: '-0' }, { ats: { label: 'PK' } }],
  ['quarters are written as such', { adjust: '2.75', wlp: '-1' }, { ats: { label: '+2¾', winner: { name: 'HOM' } } }],
  [
    'without a line there is no result',
    { adjust: '' },
    { score: { label: '-', result: '' }, ats: { label: '-', result: '' } },
  ],
  [
    'a total is known before its outcome',
    { totals: { over_wlp: '1', over_adjust: '8.5' } },
    { overUnder: { label: '8½', result: '' } },
  ],
])('%s', (_, input, cells) => {
  expect(format(input)).toMatchObject(cells)
})

test.each([
  [FOOTBALL, 'HOM @ AWY', true],
  [FIGHTING, 'T. AWY vs T. HOM', true],
  [BASKETBALL, 'AWY @ HOM', false],
])('sport %d names its sides as it lists them', (spid, matchupName, isHome) => {
  expect(format({ spid })).toMatchObject({ matchupName, isHome })
})

test('tennis players go by their names, and a meeting that comes twice shows once', () => {
  const game = toGame({ spid: TENNIS })
  const [first, second] = game.participants!
  const named = {
    ...game,
    participants: [
      { ...first, source: { fn: 'Ann', lnam: 'Lee' } },
      { ...second, source: { fn: 'Bo', lnam: 'Marsh' } },
    ],
  } as EventRecord
  const rows = getResultsFormat({ events: [named, named], timezone })
  expect(rows.map(({ matchupName, vsName }) => [matchupName, vsName])).toEqual([['B. Mar vs A. Lee', 'Ann Lee']])
})

test('coming games name the opponent, and leave out what a row can’t show', () => {
  const game = { ...toGame({}), tvs: 'ABC,XYZ,' }
  const side = game.participants![0]
  const events = [game, { ...game, participants: [side, side, side, side] }, { ...game, participants: [side] }]
  expect(getUpcomingScheduleFormat({ events, partid: 1, timezone })).toEqual([
    {
      key: '1 - 1',
      participantName: 'Team HOM',
      isHome: true,
      tvChannels: 'ABC, XYZ',
      date: 'Jan 5, 2024',
      time: '20:00 EST',
    },
  ])
})
