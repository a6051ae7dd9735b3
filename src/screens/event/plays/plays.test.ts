/*
 * Checks how the plays of basketball, hockey, baseball and football are formatted and laid out as
 * list rows, without drawing anything. Small builders turn plain values into wire rows; the
 * formatters run on those, and the results are compared by key, title or score. The shared event
 * has the Hawks on top as the away team and the Bears below at home. The last two tests cover the
 * helpers that carry row objects and open sections over from one update to the next.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, MLB, NBA, NCAAF, NFL, NHL } from '@/rules'
import { getFormattedPlays } from '@/state/plays/getFormattedPlays'
import { formatBaseBallPlays } from './atBats/formatBaseBallPlays'
import { getCountText } from './atBats/countText'
import { listAtBats } from './atBats/listAtBats'
import { formatFootballDrives } from './drives/formatFootballDrives'
import { formatFootballPlayDetails } from './drives/formatFootballPlayDetails'
import { filterDrives, getQuarterTitle, listDrives } from './drives/listDrives'
import { groupByPeriod, listEntityPlays } from './entities/listEntityPlays'
import { getPeriodTitle } from './entities/periodTitle'
import { getPlayLabels } from './entities/playLabels'
import { keepEqualRows } from './keepEqualRows'
import { addSections } from './openSections'
import type { PlaysEvent } from './playsEvent'
import { getFootballPlays } from './recent/recentPlays'

/**
 * Each form of the name differs, "Hawks", "Hawks City" and "HAW", so an expected value shows which
 * kind of field was read.
 */
const toSide = (partid: number, name: string, isHome: boolean) => ({
  partid,
  isHome,
  nn: name,
  participant: `${name} City`,
  shortName: name.slice(0, 3).toUpperCase(),
  abbreviatedName: name.slice(0, 3).toUpperCase(),
  image: `${name}.png`,
})
/**
 * Live unless told otherwise; a test of a game that is over must pass `complete`.
 */
const toEvent = (lid: number, spid: number, status = 'in-progress'): PlaysEvent => ({
  eid: 1,
  lid,
  spid,
  status,
  top: toSide(10, 'Hawks', false),
  bottom: toSide(20, 'Bears', true),
})

/** The rows of one play from its values. */
const play = (idty: string, values: object, more: Partial<StatisticRow> = {}): StatisticRow[] =>
  Object.entries(values).map(([stat, val]) => ({ grp: 'plays', idty, stat, val: String(val), ...more }))
/**
 * The partids are those of `toEvent`, which is how the letters lead to the two sides.
 */
const aliases: StatisticRow[] = [
  { grp: 'event-participant', stat: 'alias', val: 'HAW', partid: 10 },
  { grp: 'event-participant', stat: 'alias', val: 'BEA', partid: 20 },
]
const keysOf = (rows: readonly { key: string }[]) => rows.map(({ key }) => key)

describe('plays of basketball and hockey', () => {
  // The three fields without which `filterPlays` drops a play. `silent` below has only the clock,
  // so it appears in no list.
  const told = { clock: '5:00', event_type: 'hit', description: 'A hit' }
  const hockey = getFormattedPlays(NHL, HOCKEY, undefined, [
    ...play('1', { ...told, period: 1, number: 1, score: '0-0' }),
    ...play('2', { ...told, period: 3, number: 2, score: '2-1', event_type: 'goal', is_scoring_play: 'true' }),
    ...play('3', { ...told, period: 3, number: 3, score: 'N/A', is_scoring_play: 'false' }),
    ...play('4', { ...told, period: 20, number: 4, attribution_name: 'Bears' }),
    ...play('silent', { period: 3, clock: '4:00', number: 9 }),
  ])

  test('a live game shows its newest period open, the newest play first; a game that is over begins at its start', () => {
    // Takes the same steps as the page: group, open the first period, flatten. Period 3 is opened
    // as well, because it alone has two plays and can show their order.
    const list = (status: string, onlyScores = false) => {
      const periods = groupByPeriod(hockey, { lid: NHL, status }, onlyScores)
      const open = addSections(
        {},
        periods.map(({ key }, index) => ({ key, startsOpen: index === 0 })),
      )
      return keysOf(listEntityPlays(periods, hockey, NHL, { ...open, 'period 3': true }))
    }
    // Period 20 is open as the first and period 3 by force; period 1 stays closed and gives its
    // title alone.
    expect(list('in-progress')).toEqual(['period 20', 'play 4', 'period 3', 'play 3', 'play 2', 'period 1'])
    expect(list('complete')).toEqual(['period 1', 'play 1', 'period 3', 'play 2', 'play 3', 'period 20'])
    // Play 3 says `'false'`, a text that is truthy, and still must not count as scoring.
    expect(list('complete', true)).toEqual(['period 3', 'play 2'])
  })

  test('a shootout shows neither clock nor score', () => {
    const event = toEvent(NHL, HOCKEY)
    // The team is still found, by `nn`, so the logo stays when clock and scores go.
    expect(getPlayLabels(hockey.entities[4], event)).toMatchObject({ clock: '', scores: [], image: 'Bears.png' })
    // In hockey's "2-1" the home team comes first: the Bears have 2 and the Hawks 1.
    const { scores } = getPlayLabels(hockey.entities[2], event)
    expect(scores.map(({ name, score }) => [name, score])).toEqual([
      ['HAW', 1],
      ['BEA', 2],
    ])
  })

  test('a basketball play tells number and place; a basket without points or team is left out', () => {
    const basket = { ...told, quarter: 1, event_type: 'twopointmade', fieldgoal_made: 'true' }
    // `whole` arrives in two lots of rows that share an identity and must become one play.
    // `nobody` has points but no team, so it is dropped.
    const plays = getFormattedPlays(NBA, BASKETBALL, undefined, [
      ...play('whole', { ...basket, fieldgoal_points: 2, attribution_name: 'Hawks' }),
      ...play('whole', { player_jersey_number: 23, location_action_area: 'inthepaint' }),
      ...play('nobody', { ...basket, fieldgoal_points: 2 }),
    ])
    expect(groupByPeriod(plays, { lid: NBA, status: 'complete' }, false)[0].ids).toEqual(['whole'])
    // No row tells a running score; the Hawks' 2 comes from the points of their own basket.
    expect(getPlayLabels(plays.entities.whole, toEvent(NBA, BASKETBALL))).toMatchObject({
      eventType: 'Two Point Made',
      description: '#23 A hit in the paint',
      scores: [{ score: 2 }, { score: 0 }],
    })
  })

  test.each([
    [NBA, 4, '4th quarter'],
    [NBA, 5, '1st overtime'],
    [NHL, 4, 'OT period'],
    [NHL, 6, '3OT period'],
    [NHL, 20, 'SO period'],
  ])('league %p, period %p: %p', (lid, period, title) => expect(getPeriodTitle(lid, period)).toBe(title))
})

describe('at-bats', () => {
  // An identity reads inning, half and number, with 0 for the top half and 1 for the bottom.
  // Number 10 is placed before 3 to test the sorting, and the last row withdraws its at-bat
  // through `act`.
  const rows = [
    ...play('1,0,1', { outcome_id: 'aHR', outs: 0, balls: 0, strikes: 2, score: '1-0', is_scoring_play: 'true' }),
    ...play('1,1,2', { outcome_id: 'bB', outs: 0, balls: 4, strikes: 1, first_base_first_name: 'Bo' }),
    ...play('1,1,10', { outcome_id: 'nobody knows' }),
    ...play('1,1,3', { outcome_id: 'oGO' }),
    ...play('2,0,11', { outcome_id: 'oFO' }),
    ...play('2,0,12', { outcome_id: 'oFO' }, { act: false }),
  ]
  const atBats = formatBaseBallPlays(rows, toEvent(MLB, BASEBALL))

  test('each has its outcome, its team and the score that was reached', () => {
    // Sorted by number: as text, "1,1,10" would stand before "1,1,2". The unknown outcome keeps
    // its place here with an empty title, and the withdrawn at-bat is gone.
    expect(atBats.map(({ title }) => title)).toEqual(['Homerun', 'Walk', 'Ground Out', '', 'Fly Out'])
    // The walk tells no score of its own and carries on the 1-0 that the homerun before it
    // reached. Unlike in hockey, the away team comes first.
    expect(atBats[1]).toMatchObject({
      shortName: 'BEA',
      onFirstBase: true,
      onSecondBase: false,
      scores: { awayScore: '1', homeScore: '0' },
    })
    expect(getCountText({ outs: '1', balls: '0', strikes: '2' })).toBe('1 Out, 0 Balls, 2 Strikes')
  })

  test('they stand by half inning; one with an unknown outcome is left out', () => {
    const list = (status: string, onlyScoring = false) => keysOf(listAtBats(atBats, status, onlyScoring))
    expect(list('complete')).toEqual(['Top 1st', '1,0,1', 'Bottom 1st', '1,1,2', '1,1,3', 'Top 2nd', '2,0,11'])
    expect(list('in-progress')).toEqual(['Top 2nd', '2,0,11', 'Bottom 1st', '1,1,3', '1,1,2', 'Top 1st', '1,0,1'])
    // Half innings in which nobody scored lose their titles too.
    expect(list('complete', true)).toEqual(['Top 1st', '1,0,1'])
  })
})

describe('drives', () => {
  // `values` comes last, so a drive can replace its quarter or its team. The `entgid` is 100 plus
  // the number: plays point to it with `entrid`, and the list of loading details names it as well.
  const drive = (number: number, values: object) =>
    play(String(number), { id: `d${number}`, quarter: 1, alias: 'HAW', ...values }, { entgid: 100 + number })
  const scored = { scoring_drive: 'true', end_reason: 'TOUCHDOWN', 'alt-description': 'A run' }
  // Drive 10 comes first although it is the newest, so the expected order proves a sort by number.
  const rows = [
    ...aliases,
    ...drive(10, { quarter: 5, end_reason: 'UNKNOWN' }),
    ...drive(1, { ...scored, home_points: 0, away_points: 7 }),
    ...drive(2, { ...scored, home_points: 7, away_points: 7 }),
    ...drive(3, { end_reason: 'missed-fieldgoal', play_count: 4, gain: 12, duration: '2:10' }),
    ...drive(4, { end_reason: 'PUNT', deleted: 'true' }),
    ...drive(5, { end_reason: 'DOWNS' }),
  ]
  const event = toEvent(NFL, AM_FOOTBALL)

  test('they come in order with title, length and the score after a drive that scored', () => {
    // Drive 10 is the last one, so while the game is on it is the current drive; once the game is
    // complete it shows its own end reason.
    const drives = formatFootballDrives(rows, event)
    expect(drives.map(({ title }) => title)).toEqual([
      'TOUCHDOWN',
      'TOUCHDOWN',
      'MISSED FIELD GOAL',
      'PUNT',
      'TURNOVER ON DOWNS',
      'CURRENT DRIVE',
    ])
    expect(drives[1].scores?.map(({ title, score }) => title + score)).toEqual(['HAW7', 'BEA7'])
    expect(drives[2]).toMatchObject({ subtitle: '4 Plays, 12 Yards, 2:10', scores: undefined, imageurl: 'Hawks.png' })
    expect(formatFootballDrives(rows, toEvent(NFL, AM_FOOTBALL, 'complete')).at(-1)?.title).toBe('UNKNOWN')
  })

  test('among the scoring drives each bears the mark of the team that scored, whoever had the ball', () => {
    // Every drive here bears the alias of the Hawks. In drive 2 the home points rise from 0 to 7
    // while the away points stay at 7, so the mark must go to the Bears.
    const drives = filterDrives(formatFootballDrives(rows, event, true), true)
    expect(drives.map(({ idty, participantName }) => [idty, participantName])).toEqual([
      [1, 'Hawks City'],
      [2, 'Bears City'],
    ])
  })

  test('college drives end under another name, and the last one is current whatever it says', () => {
    // College rows tell the end in `type` where the others use `end_reason`.
    const college = [...aliases, ...drive(1, { type: 'punt' }), ...drive(2, { type: 'kickoff' })]
    const drives = formatFootballDrives(college, toEvent(NCAAF, AM_FOOTBALL))
    expect(drives.map(({ title }) => title)).toEqual(['PUNT', 'CURRENT DRIVE'])
  })

  test('an open drive is followed by its plays, or by the sign that they are on their way', () => {
    // Both plays belong to drive 10 through `entrid` 110. Drive 3 has none but is listed as
    // loading through 103; drive 2 is open with neither, so only its title appears.
    const details = ['2', '10'].flatMap((idty) => play(idty, { type: 'punt' }, { entrid: 110 }))
    const drives = filterDrives(formatFootballDrives(rows, event), false)
    const list = (status: string) =>
      keysOf(
        listDrives({
          drives,
          status,
          playsByDrive: formatFootballPlayDetails(details, event),
          open: { 'drive 10': true, 'drive 3': true, 'drive 2': true },
          loadingDetails: [103],
        }),
      )
    // Drive 4 is missing because `filterDrives` leaves out a deleted drive, although the formatter
    // still gives it a title.
    const live = ['drive 10', 'drive 10 10', 'drive 10 2', 'quarter 1', 'drive 5', 'drive 3', 'loading drive 3']
    expect(list('delayed')).toEqual(['quarter 5', ...live, 'drive 2', 'drive 1'])
    // In a finished game the plays inside a drive turn round as well: 2 before 10.
    expect(list('complete').slice(-4)).toEqual(['quarter 5', 'drive 10', 'drive 10 2', 'drive 10 10'])
    expect([4, 5, 6].map(getQuarterTitle)).toEqual(['4th QUARTER', 'OVERTIME', 'OVERTIME 2'])
  })

  test('a play that moved to a later drive is told once, among the newest with the team that had the ball', () => {
    // The alias differs between the two drives, so the name in the result shows which of them won.
    const inDrive = (entrid: number, idty: string, alias: string) =>
      play(idty, { type: 'punt', alias }, { entrid, eid: 1 })
    // Play 9 is told in drives 102 and 101. The later drive wins, hence the Bears, and it comes
    // before play 8.
    const playDetails = [...inDrive(102, '9', 'BEA'), ...inDrive(101, '9', 'HAW'), ...inDrive(101, '8', 'HAW')]
    // A long game's details come without the rows that name the teams.
    const plays = getFootballPlays({ plays: aliases.map((row) => ({ ...row, eid: 1 })), playDetails }, event)
    expect(plays.map(({ idty, name }) => [idty, name])).toEqual([
      ['9', 'Bears City'],
      ['8', 'Hawks City'],
    ])
  })

  // Several rows show which rule goes first. An extra point marked as scoring is still no good
  // when its description says incomplete. A pass without yards is incomplete, while one with 0
  // yards is a gain of nothing. Types are recognised whatever their case or separators, as in
  // `missed_extra-point` and `Field_Goal`. A down without a distance, as at the end of a quarter,
  // gives no subtitle.
  test.each([
    [{ type: 'missed_extra-point' }, 'Missed Extra Point'],
    [{ type: 'kick', side: 'HAW', yardline: 35 }, 'KICKOFF', 'Kickoff from HAW 35'],
    [{ type: 'quarterend', 'alt-description': 'End of the 1st', down: 1 }, 'End of the 1st', ''],
    [{ type: 'pass', sack_yards: 7 }, '7 Yard Sack'],
    [{ type: 'extrapoint', scoring_play: 'true' }, 'EXTRA POINT GOOD'],
    [{ type: 'extrapoint', scoring_play: 'true', 'alt-description': 'incomplete' }, 'EXTRA POINT NO GOOD'],
    [{ type: 'conversion' }, '2PT CONVERSION FAILED'],
    [{ type: 'Field_Goal' }, 'Missed Field Goal'],
    [{ type: 'pass', scoring_play: 'true', yards: 4 }, 'TOUCHDOWN'],
    [{ type: 'pass' }, 'PASS INCOMPLETE'],
    [{ type: 'pass', yards: 0 }, '0 YARDS pass'],
    [{ type: 'punt', down: 4, yfd: 6, side: 'BEA', yardline: 20 }, 'punt', '4th and 6 at BEA 20'],
  ])('the play %j is titled %p', (values, title, subtitle = '') => {
    // The plays are held in a list for each drive, so this takes the first play of the first
    // drive.
    const [[detail]] = formatFootballPlayDetails(play('1', values, { entrid: 1 }), event).values()
    expect([detail.title, detail.subtitle]).toEqual([title, subtitle])
  })
})

test('a row that says the same as before stays the same object', () => {
  const held = [{ key: 'a', scores: [1] }, { key: 'b' }]
  // `toBe` asks for the held list itself: when no row changed, not even the array is new.
  expect(keepEqualRows(held, [{ key: 'a', scores: [1] }, { key: 'b' }])).toBe(held)
  // Row `a` moves from place 0 to 1 and keeps its object, because rows are looked up by key. Row
  // `b` has gained scores, so the new object is taken.
  const moved = keepEqualRows(held, [{ key: 'new' }, { key: 'a', scores: [1] }, { key: 'b', scores: [2] }])
  expect(moved[1]).toBe(held[0])
  expect(moved[2]).toEqual({ key: 'b', scores: [2] })
})

test('a section keeps its state when a newer one comes', () => {
  const first = addSections({}, [{ key: '1', startsOpen: true }])
  // The user closed section 1; a later `startsOpen: true` must not open it again.
  const closed = { ...first, 1: false }
  const sections = [
    { key: '2', startsOpen: true },
    { key: '1', startsOpen: true },
  ]
  expect(addSections(closed, sections)).toEqual({ 1: false, 2: true })
  // The same object must come back when nothing was added: `useOpenSections` sets its state during
  // render whenever the result is another object, and a fresh copy each time would make it render
  // without end.
  expect(addSections(closed, sections.slice(1))).toBe(closed)
})
