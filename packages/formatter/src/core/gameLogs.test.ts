/*
 * Checks the rows built from finished and upcoming events: a team's game log, its last results,
 * head-to-head meetings and coming games. Events are made from small statistic maps, and each case
 * varies the rows to show which one decides the outcome. The expected values also fix the display
 * texts, such as fractions, dates in a zone and placeholders.
 */
import type { EventRecord, StatisticRow } from '../wire'
import { getHeadToHeadRows, getLastResultMarks, getTeamGameLogRows, getUpcomingEventRows } from './gameLogs'

const rowsOf = (idty: string, stats: Record<string, string>): StatisticRow[] =>
  Object.entries(stats).map(([stat, val]) => ({ idty, stat, val }))

/**
 * The away side stands first and has partid 1. The start is 20:20 on 5 September in US/Eastern,
 * and the trailing comma in tvs must not yield an empty channel.
 */
const eventOf = (spid: number, awayRows: StatisticRow[], homeRows: StatisticRow[]): EventRecord => ({
  eid: 9,
  spid,
  dt: Date.UTC(2024, 8, 6, 0, 20),
  tvs: 'ESPN,FOX,',
  eventStatisticsByGroup: rowsOf('402', { over_wlp: '-1', under_wlp: '1', over_adjust: '45.5' }),
  participants: [
    { partid: 1, ih: false, source: { nam: 'Away Town', abbr: 'AWY' }, statisticsByGroups: awayRows },
    { partid: 2, ih: true, source: { nam: 'Home City', abbr: 'HOM' }, statisticsByGroups: homeRows },
  ],
})

/**
 * As texts '101' sorts before '99', so only a comparison as numbers makes the away side the
 * winner. It wins by 2 with a line of -3.5 and therefore loses against the spread.
 */
const basketball = eventOf(
  5,
  rowsOf('401', { teamscore: '101', adjust: '-3.5', wlp: '-1' }),
  rowsOf('401', { teamscore: '99', adjust: '3.5', wlp: '1' }),
)

test('compares scores as numbers and shows who won against the spread', () => {
  expect(getTeamGameLogRows([basketball], 1, 'US/Eastern')).toEqual([
    {
      event: { eid: 9 },
      teamMatch: { description: 'Home City', date: 'Sep 5, 2024', vsWord: 'at ' },
      result: { value: '101-99', wlp: 'W' },
      ats: { value: '-3½', wlp: 'L', adjustWinner: '+3½' },
      overUnder: { value: '45½', wlp: 'U' },
      slug: undefined,
      anchorLink: undefined,
    },
  ])
  // Participant 7 is not in the event, so there is no row for it.
  expect(getTeamGameLogRows([basketball], 7)).toEqual([])
  expect(getLastResultMarks([basketball], 1)).toEqual([{ wlp: 'L', overUnder: 'U' }])
})

test('adds the shoot-out goal that hockey leaves out', () => {
  // Both sides carry 3 goals; wlp in the '125' rows tells who gets the extra one, giving 4-3 from
  // one side and 3-4 from the other.
  const sideOf = (wlp: string) => [
    ...rowsOf('125', { teamscore: '3', matchscore: '6', wlp }),
    ...rowsOf('411', { teamscore: '3', matchscore: '6', adjust: '0', wlp: '0' }),
  ]
  const game = eventOf(6, sideOf('1'), sideOf('-1'))
  const valueOf = (event: EventRecord, partid: number) => getTeamGameLogRows([event], partid)[0].result
  expect(valueOf(game, 1)).toEqual({ value: '4-3', wlp: 'W' })
  expect(valueOf(game, 2)).toEqual({ value: '3-4', wlp: 'L' })
  // Without '125' rows the score stays level at 3-3 and reads 'P', although wlp is '1' in the
  // '411' rows.
  const withoutMoney = rowsOf('411', { teamscore: '3', matchscore: '6', wlp: '1' })
  expect(valueOf(eventOf(6, withoutMoney, withoutMoney), 1)).toEqual({ value: '3-3', wlp: 'P' })
})

test('takes the tennis handicap before that of a lower market', () => {
  // The '126' row comes first and lost, so the expected -4 and 'W' can only come from the '395'
  // row.
  const side = [
    ...rowsOf('126', { teamscore: '2', adjust: '1.5', wlp: '-1' }),
    ...rowsOf('395', { teamscore: '2', adjust: '-4', wlp: '1' }),
  ]
  expect(getTeamGameLogRows([eventOf(8, side, side)], 1)[0].ats).toMatchObject({ value: '-4', wlp: 'W' })
})

test('names the winners of head-to-head events, the away side first except in soccer', () => {
  const even = rowsOf('401', { teamscore: '1', adjust: '0.25', wlp: '0' })
  // The same event is passed twice and must give a single row.
  const [game, ...repeated] = getHeadToHeadRows({ events: [basketball, basketball] })
  expect(repeated).toEqual([])
  expect(game).toMatchObject({
    matchupName: 'Away Town @ Home City',
    matchupShortName: 'AWY @ HOM',
    score: { winner: { partid: 1, name: 'AWY' } },
    ats: { winner: { partid: 2, name: 'HOM' } },
  })
  // Sport 2 is soccer, so the home side is named first. A level score has partid 0 and 'DRAW' as
  // its winner, while a level spread has 'P'.
  expect(getHeadToHeadRows({ events: [eventOf(2, even, even)] })[0]).toMatchObject({
    matchupName: 'Home City @ Away Town',
    score: { value: '1-1', winner: { partid: 0, name: 'DRAW' } },
    ats: { value: '+¼', winner: { partid: 0, name: 'P' } },
  })
  // With no statistics at all the values become '-'; wlp is then null for the score but an empty
  // text for the over/under.
  const unplayed = getHeadToHeadRows({ events: [{ ...eventOf(5, [], []), eventStatisticsByGroup: null }] })[0]
  expect(unplayed).toMatchObject({ score: { value: '-', wlp: null }, overUnder: { value: '-', wlp: '' } })
})

test('keeps the place of upcoming events that have no opponent to show', () => {
  // Four participants leave no single opponent, so this event gives null and the next one keeps
  // index 1.
  const tournament = { eid: 3, participants: [1, 2, 3, 4].map((partid) => ({ partid })) }
  expect(getUpcomingEventRows([tournament, basketball], 2, 5, 'US/Eastern')).toEqual([
    null,
    {
      teamMatch: { teamName: 'Away Town', label: 'vs ', tvs: 'ESPN, FOX' },
      date: { value: 'Sep 5, 2024' },
      time: { value: '20:20 EDT' },
    },
  ])
})
