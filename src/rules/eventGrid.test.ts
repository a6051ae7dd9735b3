/*
 * Checks the way from a raw event to the row of its card, and the labels, titles and orderings
 * around it. Most row tests go through buildRow, which runs getEventFormat and hands its one event
 * to getEventGridFormat, so a failure there may come from either step. The remaining tests call
 * the small functions directly with tables of inputs. START and the timezone are fixed, which
 * keeps the expected weekday and hour stable wherever the tests run.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import {
  getEventFormat,
  getCurrentEventGroup,
  getEventStatusPriority,
  getMinRotationToSort,
  getSeasonFromEventGroup,
} from './eventFormat'
import { getEventGridFormat, isLowCoverageEvent } from './eventGrid'
import { buildEventStateLabel } from './eventStateLabels'
import { DEFAULT_EVENT, getParticipants, getSubTitle } from './eventTitles'
import { getATSGridFormat } from './seasonRecord'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, GOLF, HOCKEY, TENNIS } from './sports'

/**
 * Months count from 0, so 8 is September. 17:00 UTC is 1:00 PM in US/Eastern, where daylight time
 * is in force on that day.
 */
const START = Date.UTC(2024, 8, 8, 17, 0)
const timezone = 'US/Eastern'

/**
 * The home side stands first on purpose, so that a test can tell display order from input order.
 * The given fields are spread last and replace a default whole, the participants included.
 */
const buildEvent = (fields: Partial<EventRecord>): EventRecord => ({
  eid: 7,
  dt: START,
  es: 'scheduled',
  participants: [
    { eid: 7, partid: 1, ih: true, rot: 1006, source: { nam: 'Home', abbr: 'HOM' } },
    { eid: 7, partid: 2, ih: false, rot: 5, source: { nam: 'Away', abbr: 'AWY' } },
  ],
  ...fields,
})

/**
 * The market's fields go to getEventFormat, and its format is passed on a second time because the
 * row builder takes it separately. With a single event the first value is the only one.
 */
function buildRow(fields: Partial<EventRecord>, market: Partial<Parameters<typeof getEventFormat>[0]> = {}) {
  const [event] = Object.values(getEventFormat({ events: [buildEvent(fields)], ...market }))
  return getEventGridFormat({
    event,
    timezone,
    marketFormat: market.marketFormat,
    oddsFormat: 'American',
    currentScreen: 'event',
    sportsbooks: [{ paid: 3, nam: 'Book' }],
  })
}

test('a totals market files its lines under Over and Under, its rows under the sides', () => {
  // 15143 is the id under which the first row's line is filed; the entry under the side's own id 2
  // is a decoy that must not show up in the row.
  const bestLine = { partid: 15143, paid: 3, pri: 1.91, ap: -110, adj: 47.5 }
  const row = buildRow(
    { spid: BASKETBALL },
    { isTotals: true, marketFormat: 'TOTALS', bestLinesByEventId: { 7: { 15143: [bestLine], 2: [{ pri: 9 }] } } },
  )
  // The away side moves to the top and has its own id 2 back, although its line came from 15143.
  // The rotation is padded to three digits beside the plain number.
  expect(row.top).toMatchObject({
    partid: 2,
    bestLine: 'o47½ -110',
    sportBook: 'Book',
    rotation: '005',
    fullRotation: 5,
  })
  // Nothing is filed for the second side, so its line is undefined and its book a dash. Rotation
  // 1006 shows its last three digits.
  expect(row.bottom).toMatchObject({ partid: 1, bestLine: undefined, sportBook: '-', rotation: '006' })
  expect(row.minRotation).toBe(5)
})

// The draw row needs a format with a draw and a market that is not merged: the first case meets
// both, the second fails on the merge, the third on the format.
test.each([
  [{ marketFormat: 'DEFAULT' }, 15145],
  [{ marketFormat: 'DEFAULT', isMergedMarket: true }, undefined],
  [{ marketFormat: 'TOTALS', isTotals: true }, undefined],
])('soccer with %j has the draw row %s', (market, partid) => {
  expect(buildRow({ spid: FOOTBALL }, market).draw?.partid).toBe(partid)
})

test('TV stations, the status word and the start', () => {
  // The trailing comma must not produce an empty third station.
  const fields = { spid: BASKETBALL, lid: 14, tvs: 'ONE,TWO,' }
  expect(buildRow(fields)).toMatchObject({
    tvs: 'ONE',
    tvStations: 'ONE, TWO',
    displayState: '',
    date: 'Sun 09/08  1:00 PM',
  })
  // With the half at 3 the finished game reads "FINAL OT", while the row's status keeps the raw
  // "complete". The single station disappears once the game is over.
  const statisticsByGroups = [{ stat: 'half', val: '3' }]
  expect(buildRow({ ...fields, es: 'complete', statisticsByGroups })).toMatchObject({
    tvs: '',
    displayState: 'FINAL OT',
    status: 'complete',
  })
})

test('a baseball game is decided on its pitchers', () => {
  // The first row names the pitcher and the side; the second, joined by pid 9, supplies the figure
  // 12.
  const statisticsByGroups = [
    {
      grp: 'player-game-boxscore-game',
      stat: 'win',
      idty: 'pitching-win',
      pid: 9,
      partid: 2,
      pfn: 'Ann',
      pln: 'Baker',
    },
    { grp: 'player-game-boxscore-pitching', stat: 'win', idty: 'overall-games', pid: 9, val: '12' },
  ]
  const { top, bottom } = buildRow({ spid: BASEBALL, es: 'complete', statisticsByGroups })
  expect(top.finalPitchers).toEqual([{ pid: 9, partid: 2, name: 'Ann Baker', type: 'win', stats: { win: '12' } }])
  // A side without a deciding pitcher gets undefined, not an empty list.
  expect(bottom.finalPitchers).toBeUndefined()
})

test('a live tennis row has game points, and tie-breaks beside their sets', () => {
  // The game points are named by home and away, so they have to be matched to the sides; the
  // tie-break's idty "1" ties it to the set with period 1.
  const statisticsByGroups = [
    { stat: 'game_home_score', val: '30' },
    { stat: 'game_away_score', val: '0' },
    { stat: 'set_home_tiebreak_score', idty: '1', val: '7' },
  ]
  const scores = [{ partid: 1, pn: 1, val: '7' }]
  const row = buildRow({ spid: TENNIS, es: 'in-progress', statisticsByGroups, scores })
  // The set's value turns into a number while the tie-break stays text. The top row is the home
  // side here, unlike in the basketball tests above.
  expect(row.top).toMatchObject({ gameScore: '30', scores: [{ value: 7, period: 1, tieBreak: '7' }] })
  expect(getParticipants(row).map(({ score }) => score)).toEqual(['30', '0'])
  // Game points belong to live play, so the same statistics give none after the end.
  expect(buildRow({ spid: TENNIS, es: 'complete', statisticsByGroups, scores }).top.gameScore).toBeUndefined()
})

test('a totals market marks the side at bat by its own id', () => {
  // "T" stands for the top half of the inning, when the away side bats; that is id 2 in the top
  // row.
  const statisticsByGroups = [
    { stat: 'inning_half', val: 'T' },
    { stat: 'inning', val: '5' },
    { stat: 'hits', partid: 2, val: '4' },
  ]
  const market = { isTotals: true, marketFormat: 'TOTALS' }
  const row = buildRow({ spid: BASEBALL, es: 'in-progress', statisticsByGroups }, market)
  expect([row.top.teamInformation?.hasPossession, row.bottom.teamInformation?.hasPossession]).toEqual([true, false])
  // The hits are keyed by the sides' own ids, and a side without a row counts 0.
  expect(row.statistic.hits).toEqual({ 1: 0, 2: 4 })
})

test('the record of a season phase', () => {
  const rows = (grp: string, values: Record<string, string>) =>
    Object.entries(values).map(([stat, val]) => ({ grp, stat, val, ent: 'team', entrid: 1, idty: '0' }))
  const regular = rows('wlp-result-reg', { win: '8', lose: '7', push: '0' })
  const postseason = rows('wlp-result-pst', { win: '2', lose: '1', push: '1' })
  const preseason = rows('wlp-result-pre', { win: '4', lose: '0' })
  const all = [...preseason, ...regular, ...postseason]
  // Only the regular rows count here, and a push of 0 is left off: "8-7".
  expect(getATSGridFormat('HANDICAP', { nam: 'Week 3', parentname: 'REG' }, all)).toEqual({ type: 'ATS', value: '8-7' })
  // The postseason adds to the regular season and leaves the preseason out: 8 + 2, 7 + 1 and 0 + 1
  // give "10-8-1".
  expect(getATSGridFormat('TOTALS', { nam: 'PST' }, all)).toEqual({ type: 'OU', value: '10-8-1' })
  expect(getATSGridFormat('DEFAULT', { nam: 'PST' }, [])).toEqual({ type: '', value: '' })
})

test('low coverage is a matter of the league', () => {
  // The coverage is the same for all three, so the league alone decides: 5 and 16 are exempt, 14
  // is not.
  expect([5, 16, 14].map((lid) => isLowCoverageEvent(lid, 'extended_boxscore'))).toEqual([false, false, true])
})

test('the order of event lists', () => {
  // The last two statuses are not in the priority list and share its length, 10, as their rank.
  expect(['in-progress', 'complete', 'complete-ot', 'tbd'].map((es) => getEventStatusPriority({ es }))).toEqual([
    0, 2, 10, 10,
  ])
  // The lower rotation wins where there is one. Soccer goes without rotations, and a side lacking
  // its number spoils the minimum, so both of those sort by the start time.
  expect(getMinRotationToSort(buildEvent({ spid: BASKETBALL }))).toBe(5)
  expect(getMinRotationToSort(buildEvent({ spid: FOOTBALL }))).toBe(START)
  expect(getMinRotationToSort(buildEvent({ spid: BASKETBALL, participants: [{ rot: 5 }, {}] }))).toBe(START)
})

test('between two weeks the next one with lines is current', () => {
  const day = 86_400_000
  const now = Date.now()
  const past = { hasLines: true, startDate: now - 9 * day, endDate: now - 2 * day }
  // This week spans today but has no lines, so the search must pass over it.
  const empty = { hasLines: false, startDate: now - day, endDate: now + day }
  const next = { hasLines: true, startDate: now + 2 * day, endDate: now + 9 * day }
  // toBe asks for the very same object, so a copy of the group would fail.
  expect(getCurrentEventGroup([past, empty, next])).toBe(next)
  expect(getCurrentEventGroup([past])).toEqual({})
  expect([{ nam: 'pst' }, { nam: 'Week 3', parentname: 'PRE' }, undefined].map(getSeasonFromEventGroup)).toEqual([
    'pst',
    'PRE',
    'REG',
  ])
})

describe('state labels', () => {
  // The parts are joined with nothing between them, so any blank in the expected text comes from a
  // part itself. A sport without a label gives undefined, not an empty string.
  const textOf = (props: Parameters<typeof buildEventStateLabel>[0]) =>
    buildEventStateLabel({ dt: START, timezone, es: 'in-progress', currentScreen: 'event', ...props })
      ?.parts.map((part) => ('text' in part ? part.text : '<diamond>'))
      .join('')
  // Shared by several cases below, which override single fields to reach the halftime and summary
  // branches.
  const down = { period: '3rd', time: '07:41', gameState: '3rd & 7', yard: 'KC 42' }
  const inning = { eventTime: 'TOP 5th', outs: '2' }

  test.each([
    [{ spid: FOOTBALL, es: 'scheduled' }, 'SUN 1:00 PM'],
    [{ spid: FOOTBALL, es: 'scheduled', currentScreen: 'leagues' }, ''],
    [{ spid: FOOTBALL, eventState: { matchClock: '67:12', matchStatus: '2nd_half' } }, "67'"],
    [{ spid: FOOTBALL, eventState: { matchClock: '45:00', matchStatus: 'halftime' } }, 'Halftime'],
    [{ spid: FOOTBALL, eventState: { matchStatus: 'halftime' } }, 'SUN 1:00 PM'],
    [{ spid: TENNIS, es: 'interrupted', eventState: { period: '3rd Set' } }, '3rd Set'],
    [{ spid: HOCKEY, eventState: { period: 'Overtime', time: '3:12' } }, 'OT 3:12'],
    [{ spid: BASKETBALL, eventState: { period: 'Halftime', time: '' } }, 'HALFTIME'],
    [{ spid: AM_FOOTBALL, eventState: down }, '3rd 07:41 - 3rd & 7 at KC 42'],
    [{ spid: AM_FOOTBALL, eventState: down, currentScreen: 'leagues' }, '3rd 07:413rd & 7 at KC 42'],
    [{ spid: AM_FOOTBALL, eventState: down, isSummary: true }, '3rd 07:41'],
    [{ spid: AM_FOOTBALL, eventState: { ...down, period: 'HALFTIME', time: '' } }, 'HALFTIME '],
    [{ spid: BASEBALL, eventState: inning }, 'Top 5 - 2 Outs'],
    [{ spid: BASEBALL, eventState: inning, currentScreen: 'leagues' }, 'Top 5 <diamond> 2 Outs'],
    [{ spid: BASEBALL, eventState: inning, currentScreen: 'eventSummary' }, 'GAME SUMMARY'],
    [{ spid: TENNIS, es: 'delayed', eventState: '' as const }, 'SUN 1:00 PM'],
    [{ spid: GOLF }, undefined],
  ])('%j reads "%s"', (props, text) => {
    // On the leagues screen the football text runs together as "07:413rd" because the spacer part
    // is left out there; "HALFTIME " keeps the blank that precedes an empty time.
    expect(textOf(props)).toBe(text)
  })
})

test.each([
  [{ spid: TENNIS, modalMode: true }, 'SUN 1:00 PM'],
  [{ spid: TENNIS }, 'REG Week 5'],
  [{ spid: FOOTBALL, leagueData: { lid: 4, nam: 'Other' } }, 'MLS'],
  [{ spid: AM_FOOTBALL, lid: 16, status: 'scheduled' }, 'Week 5'],
  [{ spid: AM_FOOTBALL, lid: 16, status: 'in-progress' }, ''],
  [{ spid: HOCKEY }, ''],
])('the subtitle of %j is "%s"', (input, text) => {
  // The input is spread last, so a case may override the defaults. League 4 reads "MLS" even
  // though the data names it "Other".
  expect(getSubTitle({ dt: START, timezone, eventGroup: { nam: 'REG Week 5' }, ...input })).toBe(text)
})

test('the winner stands out once the event is over', () => {
  // Only the away side has points, and it stands on top, so the first flag is the winner's.
  const scores = [{ partid: 2, pn: 1, val: '9' }]
  const highlights = (es: string) => {
    const row = buildRow({ spid: BASKETBALL, es, scores })
    return getParticipants(row).map(({ useHighlight }) => useHighlight)
  }
  expect([highlights('complete'), highlights('in-progress')]).toEqual([
    [true, false],
    [false, false],
  ])
  expect(DEFAULT_EVENT.displayState).toBe('Unknown')
})
