/*
 * Runs the sport settings through formatStatisticsToStatisticsInfo and checks the text, bar and
 * underdog mark that a side ends up with. buildSampleRows derives its input from the matchers
 * inside the settings, so the table test covers whole row lists without hand-written data. The
 * narrower cases go through fill, which keeps the row of one label and gives back its cells by
 * partid. The choice of sections is tested apart from that, with getConfigValue over the league
 * and sport tables.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import * as baseball from './baseballSettings'
import * as basketball from './basketballSettings'
import { getConfigValue } from './configValue'
import { HOCKEY_MATCHUP, HOCKEY_TEAM_STATS } from './hockeySettings'
import { NCAAF_TEAM_STATS } from './ncaafSettings'
import { NFL_PROJECTION_STATS, NFL_TEAM_STATS } from './nflSettings'
import {
  PROJECTION_STATS_SETTINGS_BY_LID,
  PROJECTION_STATS_SETTINGS_BY_SPID,
  TEAMS_STATS_SETTINGS_BY_LID,
  TEAMS_STATS_SETTINGS_BY_SPID,
} from './settingsTables'
import { SOCCER_TEAM_STATS } from './soccerSettings'
import { formatStatisticsToStatisticsInfo, type StatisticSettingRow } from './statisticsInfo'
import { TENNIS_PLAYER_STATS } from './tennisSettings'

/**
 * fillRow sorts the sides by partid, so the smaller number here puts the away side first in the
 * values and weights.
 */
const AWAY = 101
const HOME = 102

/** Each statistic that the rows read, with a value of its own on either side. */
function buildSampleRows(settings: readonly StatisticSettingRow[]): StatisticRow[] {
  // Several settings rows may read the same statistic. Keying by the JSON text keeps one matcher
  // for it, so a side doesn't get two rows with different values under one key.
  const matchers = new Map(
    settings.flatMap((row) => row.statistics).map((matcher) => [JSON.stringify(matcher), matcher]),
  )
  // The values must differ from one matcher to the next, or two rows could look alike by chance.
  // The away side gets 2, 7921, 5867 and so on, never below 2; the home side gets the squares
  // 3600, 3721, 3844.
  return [...matchers.values()].flatMap((matcher, i) => [
    { ...matcher, partid: AWAY, val: String(((i * 7919) % 9973) + 2) },
    { ...matcher, partid: HOME, val: String((i + 60) ** 2) },
  ])
}

// The number is the length of the row list, so adding or removing a settings row means changing it
// here too.
it.each<[string, readonly StatisticSettingRow[], number]>([
  ['NFL', NFL_TEAM_STATS, 29],
  ['NCAAF', NCAAF_TEAM_STATS, 30],
  ['NBA', basketball.NBA_TEAM_STATS, 21],
  ['NCAAB', basketball.NCAAB_TEAM_STATS, 18],
  ['NBA season', basketball.NBA_MATCHUP, 21],
  ['NCAAB season', basketball.NCAAB_MATCHUP, 18],
  ['hockey', HOCKEY_TEAM_STATS, 16],
  ['hockey season', HOCKEY_MATCHUP, 18],
  ['tennis', TENNIS_PLAYER_STATS, 16],
  ['soccer', SOCCER_TEAM_STATS, 11],
  ['MLB hitting', baseball.MLB_HITTING_TEAM_STATS, 15],
  ['MLB hitting preview', baseball.MLB_PREVIEW_HITTING_TEAM_STATS, 6],
  ['MLB hitting season', baseball.MLB_HITTING_MATCHUP, 16],
  ['MLB pitching', baseball.MLB_PITCHING_TEAM_STATS, 15],
  ['MLB pitching preview', baseball.MLB_PREVIEW_PITCHING_TEAM_STATS, 6],
  ['MLB pitching season', baseball.MLB_PITCHING_MATCHUP, 19],
  ['MLB fielding', baseball.MLB_FIELDING_TEAM_STATS, 8],
  ['MLB fielding preview', baseball.MLB_PREVIEW_FIELDING_TEAM_STATS, 5],
  ['MLB fielding season', baseball.MLB_FIELDING_MATCHUP, 11],
  ['football prediction', NFL_PROJECTION_STATS, 11],
  ['basketball prediction', basketball.BASKETBALL_GAME_PROJECTION_STATS, 10],
  ['baseball prediction', baseball.BASEBALL_GAME_PROJECTION_STATS, 8],
])('%s: every row shows values of its own', (_name, settings, count) => {
  // Checked first, because the later count of distinct rows is measured against the same number.
  expect(settings).toHaveLength(count)
  const [section] = formatStatisticsToStatisticsInfo(buildSampleRows(settings), [{ title: '', stats: settings }], {
    homeParticipant: { partid: HOME },
  })
  // A row that was left without cells gives a pair of undefined here, which the digit check below
  // rejects.
  const shown = section.stats.map(({ statisticsByParticipants: cells }) => [cells?.[AWAY].stat, cells?.[HOME].stat])
  // Each pair becomes one text such as "2,3600". Two rows that read the same statistics in the
  // same way would collapse in the set and make it smaller than the count.
  expect(new Set(shown.map(String)).size).toBe(count)
  // A shown text needs at least one digit. That also catches the "-" that the formatter puts in
  // place of NaN.
  expect(shown.flat().filter((text) => !/\d/.test(String(text)) || /NaN|Infinity/.test(String(text)))).toEqual([])
})

it('picks sections by league, then sport, then default', () => {
  const teams = [TEAMS_STATS_SETTINGS_BY_LID, TEAMS_STATS_SETTINGS_BY_SPID] as const
  const projections = [PROJECTION_STATS_SETTINGS_BY_LID, PROJECTION_STATS_SETTINGS_BY_SPID] as const
  // Both ids are given and the league has an entry, so the sport isn't consulted.
  expect(getConfigValue(teams, [15, 5])?.[0].stats).toBe(basketball.NCAAB_TEAM_STATS)
  // The league table has no section of this title, so it can only come from the sport table.
  expect(getConfigValue(teams, [23, 8])?.[0].title).toBe('Player Statistics')
  // Neither id has an entry, which leaves the default of the sport table.
  expect(getConfigValue(teams, [99, 10])?.[0].stats).toBe(NFL_TEAM_STATS)
  // The sport table of the predictions is empty and has no default, so an unlisted league gets
  // undefined, not an empty list.
  expect(getConfigValue(projections, [99, 10])).toBeUndefined()
  // A null entry counts as found: the search stops there and doesn't go on to "sport".
  expect(getConfigValue<unknown>([{ 1: null }, { 2: 'sport' }], [1, 2])).toBeNull()
})

/**
 * The label must match a row exactly; otherwise the section is dropped as empty and reading its
 * stats throws. The result is undefined when a statistic of the row is missing on both sides.
 */
const fill = (settings: readonly StatisticSettingRow[], label: string, rows: StatisticRow[]) => {
  const [section] = formatStatisticsToStatisticsInfo(
    rows,
    [{ title: '', stats: settings.filter((row) => row.label === label) }],
    { homeParticipant: { partid: HOME } },
  )
  return section.stats[0].statisticsByParticipants
}

describe('baseball predictions', () => {
  const predict = (label: string, rows: StatisticRow[]) => fill(baseball.BASEBALL_GAME_PROJECTION_STATS, label, rows)
  // One estimate for both sides, in the group and identity that these prediction rows read.
  const estimates = (stat: string, away: string, home: string): StatisticRow[] => [
    { grp: 'participant-est', idty: '0', stat, partid: AWAY, val: away },
    { grp: 'participant-est', idty: '0', stat, partid: HOME, val: home },
  ]

  it('marks the side that gets the runs or pays more as underdog, with even bars', () => {
    // The line is written with a half sign and an explicit plus, and the bars stay at 50 whatever
    // the values are.
    expect(predict('Away/Home Est. RL.', estimates('estline', '-1.5', '1.5'))).toMatchObject({
      [AWAY]: { stat: '-1½', isUnderDog: false, barPercentage: 50 },
      [HOME]: { stat: '+1½', isUnderDog: true, barPercentage: 50 },
    })
    expect(predict('Away/Home Est. ML.', estimates('estmoneylineestimate', '-150', '+130'))).toMatchObject({
      [AWAY]: { stat: -150, isUnderDog: false },
      [HOME]: { stat: 130, isUnderDog: true },
    })
  })

  it('names the side with the edge', () => {
    // Only one side carries a name. The side with "-" keeps it as its text and is marked as the
    // underdog.
    expect(predict('Money Line Edge', estimates('mledge', 'NYY', '-'))).toMatchObject({
      [AWAY]: { stat: 'NYY', isUnderDog: false },
      [HOME]: { stat: '-', isUnderDog: true },
    })
    // Here the side with "-" doesn't keep it: as the other one says "Over", it reads "Under".
    expect(predict('OU Edge', estimates('totaledge', 'Over', '-'))).toMatchObject({ [HOME]: { stat: 'Under' } })
  })

  it('shows a record without its rank when only the other side is ranked', () => {
    const row = (partid: number, stat: string, val: string) => ({
      grp: 'wlp-result-season',
      idty: '401',
      partid,
      stat,
      val,
    })
    // Each of the four statistics is present on one side at least, which is enough for the row to
    // be filled. The away side lacks the rank and the home side lacks the results, which then read
    // 0-0.
    const rows = [row(AWAY, 'win', '10'), row(AWAY, 'lose', '5'), row(AWAY, 'push', '0'), row(HOME, 'rank', '3')]
    expect(predict('Against the Spread', rows)).toMatchObject({
      [AWAY]: { stat: '10-5 ' },
      [HOME]: { stat: '0-0 (3rd)' },
    })
    // Without the last row nobody has a rank, so the whole row stays without cells, though the
    // away record is complete.
    expect(predict('Against the Spread', rows.slice(0, 3))).toBeUndefined()
  })
})

it('computes football rows from several statistics', () => {
  const row = (stat: string, idty: string, val: string) => ({
    grp: 'participant-game-boxscore',
    stat,
    idty,
    partid: AWAY,
    val,
  })
  // The sack yards come off the receiving yards: 265 - 21 = 244.
  const passing = [row('yards', 'receiving', '265'), row('sack_yards', 'passing', '21')]
  expect(fill(NFL_TEAM_STATS, 'Passing Yards', passing)?.[AWAY].stat).toBe(244)
  const possession = [row('possession_time', '0', '31:25')]
  expect(fill(NFL_TEAM_STATS, 'Time of Possession', possession)?.[AWAY]).toMatchObject({
    stat: '31:25',
    barPercentage: 0,
  })
  // The yards are divided by passing and rushing attempts together: 390 / (30 + 35) = 6.
  const plays = [row('att', 'passing', '30'), row('att', 'rushing', '35'), row('yds', '0', '390')]
  expect(fill(NCAAF_TEAM_STATS, 'Yards Per Play', plays)?.[AWAY].stat).toBe(6)
})
