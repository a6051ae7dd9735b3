/*
 * Runs `formatPlays` for several sports on small sets of rows and checks the grouping, the order
 * and the running scores. The helpers spell a play as one row per statistic, which is how the
 * formatter receives it, so the order of an object's keys is also the order of the rows. Some
 * cases depend on that order. Home and away names differ throughout, which lets a mixed-up side
 * show in the result.
 */
import type { EventRecord, StatisticRow } from '../../wire'
import type { BaseballPlayEntry, BaseballPlaysView } from './baseballPlays'
import { formatPlays } from './formatPlays'
import type { PeriodPlaysView } from './periodPlays'
import type { PlaysArguments } from './playTypes'

type Stats = Record<string, string>

const toRows = (idty: string, stats: Stats): StatisticRow[] =>
  Object.entries(stats).map(([stat, val]) => ({ idty, stat, val }))

/**
 * The home team stands first on purpose, so the views have to put the away team first themselves.
 */
const makeEvent = (spid: number, fields: Partial<EventRecord> = {}): EventRecord => ({
  eid: 1,
  spid,
  es: 'complete',
  participants: [
    { partid: 1, ih: true, source: { abbr: 'HOM', nam: 'Home City', nn: 'Owls', imageurl: 'owl' } },
    { partid: 2, ih: false, source: { abbr: 'AWY', nam: 'Away Town', nn: 'Hawks', imageurl: 'hawk' } },
  ],
  ...fields,
})

describe('baseball', () => {
  // The bottom half comes before the top half, so the order has to come from the identities. The
  // last row has no identity and must not count as a play.
  const rawStatistics = [
    ...toRows('1,1,3', { outcome_id: 'aHR', score: '2-0', is_scoring_play: 'true', first_base_first_name: 'Al' }),
    ...toRows('1,0,1', { outcome_id: 'kKL', balls: '4', score: '1-0' }),
    ...toRows('1,0,2', { outcome_id: 'kKL', balls: '3' }),
    { stat: 'outcome_id', val: 'kKL' },
  ]
  const getView = (args: Partial<PlaysArguments> = {}) =>
    formatPlays({ event: makeEvent(3), rawStatistics, ...args }) as BaseballPlaysView

  test('plays stand by inning and half with the running score, the home score last', () => {
    const { drives, totalPlays } = getView()
    const [top, bottom] = Object.values((drives as Record<string, Record<string, BaseballPlayEntry[]>>)[1])
    // Both plays have the same `outcome_id`; the fourth ball makes the first a walk. The second
    // brings no score and keeps the 1-0 before it, shown as away 0, home 1.
    expect(top.map(({ title, scores, imageurl }) => [title, scores.map(({ score }) => score), imageurl])).toEqual([
      ['Walk', ['0', '1'], 'hawk'],
      ['Strike Looking', ['0', '1'], 'hawk'],
    ])
    expect(bottom).toMatchObject([
      {
        title: 'Homerun',
        imageurl: 'owl',
        onFirstBase: true,
        onSecondBase: false,
        scores: [
          { title: 'AWY', score: '0' },
          { title: 'HOM', score: '2' },
        ],
      },
    ])
    expect(totalPlays).toBe(3)
  })

  test('scoring plays alone, ungrouped', () => {
    expect(getView({ onlyScoring: true, withoutGrouping: true })).toEqual({
      drives: [expect.objectContaining({ idty: '1,1,3' })],
    })
    // Null statistics must give an empty view rather than throw.
    expect(getView({ rawStatistics: null })).toMatchObject({ drives: {}, totalPlays: 0 })
  })
})

const getPeriodView = (event: EventRecord, rawStatistics: StatisticRow[], onlyScoring = false) =>
  formatPlays({ event, rawStatistics, onlyScoring }) as PeriodPlaysView

/**
 * Keeps the order of the labels, which is part of what the tests check: labels that aren't whole
 * numbers stay in the order they were added.
 */
const idsByPeriod = ({ drives }: PeriodPlaysView) =>
  Object.entries(drives).map(([label, plays]) => [label, plays.map(({ id }) => id)])

describe('basketball', () => {
  // The id doubles as the play number, which decides between plays at the same clock. `stats`
  // comes last, so it can replace the defaults.
  const play = (id: string, quarter: string, clock: string, stats: Stats = {}) =>
    toRows(id, { quarter, clock, number: id, event_type: 'rebound', description: 'text', ...stats })

  const basket = (team: string, points: string) => ({
    attribution_name: team,
    event_type: 'twopointmade',
    fieldgoal_made: 'true',
    fieldgoal_points: points,
  })

  test('plays run by period, clock and number', () => {
    // Two plays share 09:59 to test the tie: 5002 must lead although 10 is the smaller number.
    // Play 4 is taken back by its last row, and play 8 is a basket worth no points.
    const rows = [
      ...play('7', '6', '05:00'),
      ...play('6', '5', '05:00'),
      ...play('10', '1', '09:59'),
      ...play('5002', '1', '09:59'),
      ...play('3', '1', '11:45'),
      ...play('4', '2', '11:45'),
      ...play('8', '2', '11:45', basket('Owls', '0')),
      { idty: '4', stat: 'late', val: '', act: false },
    ]
    const finished = getPeriodView(makeEvent(5), rows)
    expect(idsByPeriod(finished)).toEqual([
      ['1st quarter', ['3', '5002', '10']],
      ['OVERTIME ', ['6']],
      ['OVERTIME 2', ['7']],
    ])
    // Five plays count: 3, 5002, 10, 6 and 7. Play 8 can't be displayed but stays among the
    // entities below, while play 4 is gone from both.
    expect(finished).toMatchObject({ totalPlays: 5, currentPeriod: '1st quarter', isLive: false })
    expect(Object.keys(finished.entities)).toContain('8')
    expect(finished.entities).not.toHaveProperty('4')

    // The same rows in a live game come out reversed, periods as well as plays, so the latest
    // overtime is the current period.
    const live = getPeriodView(makeEvent(5, { es: 'in-progress' }), rows)
    expect(live.currentPeriod).toBe('OVERTIME 2')
    expect(live.drives['1st quarter'].map(({ id }) => id)).toEqual(['10', '5002', '3'])
    // In this league period 3 is already the first overtime.
    expect(getPeriodView(makeEvent(5, { lid: 14 }), play('1', '3', '01:00')).currentPeriod).toBe('OVERTIME ')
  })

  test('points are added up between the counts of the service', () => {
    // Play 4 brings both a basket and a home total. Adding up would give 2 + 2 = 4, but the total
    // of 14 has to win.
    const rows = [
      ...play('1', '1', '11:00'),
      ...play('2', '1', '10:00', basket('Owls', '2')),
      ...play('3', '1', '09:00', basket('Hawks', '3')),
      ...play('4', '1', '08:00', { ...basket('Owls', '2'), home_points: '14' }),
      ...play('5', '1', '07:00'),
    ]
    const { entities } = getPeriodView(makeEvent(5), rows)
    const scores = Object.values(entities).map((entry) => entry.scores?.map(({ score }) => score))
    // Away first: nothing is known at play 1, the baskets give 0-2 and 3-2, the total makes it
    // 3-14, and play 5 keeps that.
    expect(scores).toEqual([[], [0, 2], [3, 2], [3, 14], [3, 14]])
    expect(entities[3]).toMatchObject({ participantName: 'Away Town', imageurl: 'hawk', isHome: false })
  })

  test('the player’s number and the place go around the description', () => {
    // Read from the entities because a play without a clock isn't listed.
    const describePlay = (stats: Stats) =>
      getPeriodView(makeEvent(5), toRows('1', { quarter: '1', ...stats })).entities[1].description
    const texts = { description: 'makes it', player_jersey_number: '23' }
    // The place is added when the description arrives, so its row has to come earlier. The jersey
    // number takes effect even from a later row.
    expect(describePlay({ location_action_area: 'inthepaint', ...texts })).toBe('#23 makes it in the paint')
    expect(describePlay({ ...texts, location_action_area: 'inthepaint' })).toBe('#23 makes it ')
  })
})

describe('hockey', () => {
  const play = (id: string, period: string, score: string, scoring = 'false') =>
    toRows(id, {
      event_type: 'goal',
      period,
      clock: '10:00',
      number: id,
      description: 'text',
      score,
      is_scoring_play: scoring,
      attribution_name: 'Owls',
    })
  // The clock is the same for all of them, so within a period the number decides. The extra row
  // takes play 3 back; unlike in basketball, the play stays in the list.
  const rows = [
    ...play('1', '1', 'N/A'),
    ...play('2', '1', '2-1', 'true'),
    ...play('3', '4', 'N/A'),
    ...play('4', '5', '3-1', 'true'),
    ...play('5', '20', '3-1'),
    { idty: '3', stat: 'late', val: '', act: false },
  ]

  test('all overtimes share one group, and an unknown score is the last known', () => {
    const view = getPeriodView(makeEvent(6), rows)
    // Periods 4 and 5 share the overtime label, and period 20 is the shootout.
    expect(idsByPeriod(view)).toEqual([
      ['1st Period', ['1', '2']],
      ['OVERTIME', ['3', '4']],
      ['Shootout', ['5']],
    ])
    // Play 1 has no known score before it and starts at 0-0; play 3 takes over 2-1 from play 2.
    expect(Object.values(view.entities).map(({ score }) => score)).toEqual(['0-0', '2-1', '2-1', '3-1', '3-1'])
    expect(view.entities[3]).toMatchObject({
      act: false,
      title: 'Goal',
      imageurl: 'owl',
      scores: [
        { title: 'AWY', score: '1' },
        { title: 'HOM', score: '2' },
      ],
    })
  })

  test('scoring plays alone', () => {
    const view = getPeriodView(makeEvent(6), rows, true)
    // No play of the shootout scored, so its label disappears with it.
    expect(idsByPeriod(view)).toEqual([
      ['1st Period', ['2']],
      ['OVERTIME', ['4']],
    ])
    // The total still counts the plays that the filter hides.
    expect(view.totalPlays).toBe(5)
  })
})

test('a sport without play-by-play has none', () => {
  expect(formatPlays({ event: makeEvent(8) })).toEqual({ spid: 8, drives: [] })
})
