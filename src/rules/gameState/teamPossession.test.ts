/*
 * Checks which side of a live event stands out and with which picture, along with tennis game
 * scores and tie-breaks. The possession cases go through markSides, which builds the statistic
 * from raw rows first and then marks the participants, so both steps are tested together.
 */
import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { buildEventStatistic } from './eventState'
import { addPosessionToParticipant, fixFootballPosession } from './teamPossession'
import { buildTennisGameScores, getTieBreakers } from './tennis'

/**
 * The away side comes first, and results per side follow this order. Ids 1 and 2 are also the keys
 * of the tennis results.
 */
const participants = [
  { partid: 1, ih: false, source: { abbr: 'KC' } },
  { partid: 2, ih: true, source: { abbr: 'BUF' } },
]
const NOTHING = { hasPossession: false, iconName: '' }

/**
 * The event is in progress unless a test says otherwise, since a finished one shows no picture.
 */
const markSides = (spid: number, statisticsByGroups: StatisticRow[], es = 'in-progress') => {
  const event: Partial<EventRecord> = { spid, es, statisticsByGroups }
  const statistic = buildEventStatistic({ participants, event })
  return addPosessionToParticipant(participants, statistic, event).map((side) => side.teamInformation)
}

describe('the side that stands out', () => {
  const homeBall = { stat: 'team_side', val: 'home' }
  const yardsFromGoal = (val: string) => ({ stat: 'gamestate_yards_from_goal', val })
  // Both clock fields at '00' put the second quarter at its end, which makes it halftime.
  const clock = ['minutes', 'seconds'].map((stat) => ({ stat, val: '00' }))

  // Each case gives a name, the sport id, the rows, then the expected away and home side. The two
  // yard cases hold the edge of the red zone: 20 is inside, 25 is not. At halftime the picture is
  // false rather than empty, though the home side keeps the ball.
  it.each<[string, number, StatisticRow[], object, object]>([
    [
      'has the football',
      4,
      [homeBall, yardsFromGoal('25')],
      NOTHING,
      { hasPossession: true, iconName: 'FootballLive' },
    ],
    ['is in the red zone', 4, [homeBall, yardsFromGoal('20')], NOTHING, { hasPossession: true, iconName: 'RZ' }],
    [
      'scored, whoever has the ball',
      4,
      [homeBall, { stat: 'score_change_type', partid: 1, val: 'touchdown' }],
      { hasPossession: true, iconName: 'TD' },
      NOTHING,
    ],
    [
      'shows no picture at halftime',
      4,
      [homeBall, { stat: 'quarter', val: '2' }, ...clock],
      { hasPossession: false, iconName: false },
      { hasPossession: true, iconName: false },
    ],
    [
      'is on the power play',
      6,
      [{ stat: 'strength', partid: 2, val: 'powerplay' }],
      NOTHING,
      { hasPossession: true, iconName: 'PP' },
    ],
    ['is at bat', 3, [{ stat: 'inning_half', val: 'T' }], { hasPossession: true, iconName: 'BaseballLive' }, NOTHING],
    ['serves', 8, [{ stat: 'game_serving', val: 'away' }], { hasPossession: true, iconName: 'TennisLive' }, NOTHING],
    ['is nobody in soccer', 2, [], NOTHING, NOTHING],
  ])('%s', (_name, spid, rows, away, home) => {
    expect(markSides(spid, rows)).toEqual([away, home])
  })

  // Without a picture the value is false on both sides, also for the one with the ball.
  it('shows no picture once the event is over', () => {
    expect(markSides(4, [homeBall], 'complete').map((side) => side.iconName)).toEqual([false, false])
  })
})

// The row says 'away', but BUF is the home side's abbreviation, so the side is turned to 'home'
// and the alias row stays as it is.
it('works out the side with the ball from its abbreviation', () => {
  const row = (stat: string, val: string) => ({ grp: 'event-state-possession', stat, val })
  const rows = [row('team_side', 'away'), row('alias', 'BUF')]
  expect(fixFootballPosession({ participants }, rows)).toEqual([row('team_side', 'home'), rows[1]])
})

// Break points show only for the side that isn't serving: at 40-30 with away serving, home needs
// one point and reads 'BP'; at 40-15 it has two chances, at 40-0 three. The same 40-15 on home's
// own serve stays '40', and so does 40-40. A delivered '50' is shown as 'A'.
it.each([
  ['40', '30', 'away', 'BP', '30'],
  ['40', '15', 'away', '2BP', '15'],
  ['40', '0', 'away', '3BP', '0'],
  ['40', '15', 'home', '40', '15'],
  ['40', '40', 'away', '40', '40'],
  ['50', '40', 'home', 'A', '40'],
])('tennis %s-%s, %s serving, shows %s and %s', (home, away, server, homeText, awayText) => {
  const statisticsByGroups = [
    { stat: 'game_home_score', val: home },
    { stat: 'game_away_score', val: away },
    { stat: 'game_serving', val: server },
  ]
  expect(buildTennisGameScores({ statisticsByGroups, participants })).toEqual({ 1: awayText, 2: homeText })
})

// The identity is the number of the set. Home has tie-breaks in sets 1 and 3 and gets both rows in
// their order, and away gets its one row from set 1.
it("gives each side its own sets' tie-breaks", () => {
  const row = (side: string, idty: string) => ({ stat: `set_${side}_tiebreak_score`, idty, val: '7' })
  const statisticsByGroups = [row('home', '1'), row('away', '1'), row('home', '3')]
  const [homeFirst, away, homeThird] = statisticsByGroups
  expect(getTieBreakers({ statisticsByGroups, participants })).toEqual({ 1: [away], 2: [homeFirst, homeThird] })
})
