/*
 * Builds the basketball rows for box scores, season matchups and game projections. One builder
 * makes the full list for whichever group it is given, and it is called once for the game and once
 * for the season. The college lists are then filtered out of the professional ones by label, so a
 * change to a shared row shows in both. Projections have a list of their own, from the estimate
 * group.
 */
import { calculateAndFormatPercentage, getBasketballDefensiveRebounds } from './formatters'
import { GREY, makeRows, SPACE_BELOW, WITH_BAR } from './settingRows'
import type { StatisticSettingRow } from './statisticsInfo'

export const getBaseBasketballStats = (group: string): StatisticSettingRow[] => {
  const row = makeRows(group, WITH_BAR)
  // Percentage rows name the made count before the attempts, because calculateAndFormatPercentage
  // divides the first by the second: 40 of 88 gives '45.5%'. Swapping them would still run but
  // show the wrong figure.
  return [
    row('Points', ['points']),
    row('Field Goals Made', ['field_goals_made']),
    row('Field Goals Attempted', ['field_goals_att']),
    row('Field Goal Percentage', ['field_goals_made', 'field_goals_att'], { getFormat: calculateAndFormatPercentage }),
    row('3 Point Field Goals Made', ['three_points_made']),
    row('3 Point Field Goals Attempted', ['three_points_att']),
    row('3 Point Field Goal Percentage', ['three_points_made', 'three_points_att'], {
      getFormat: calculateAndFormatPercentage,
    }),
    row('Free Throws Made', ['free_throws_made']),
    row('Free Throws Attempted', ['free_throws_att']),
    row('Free Throw Percentage', ['free_throws_made', 'free_throws_att'], { getFormat: calculateAndFormatPercentage }),
    row('Possessions', ['possessions']),
    row('Rebounds', ['rebounds']),
    row('Offensive Rebounds', ['offensive_rebounds']),
    row('Defensive Rebounds', ['defensive_rebounds']),
    row('Assists', ['assists']),
    row('Turnovers', ['turnovers']),
    row('Steals', ['steals']),
    row('Blocks', ['blocks']),
    row('Personal Fouls', ['personal_fouls']),
    row('Defensive Rating', ['defensive_rating']),
    row('Offensive Rating', ['offensive_rating']),
  ]
}

/**
 * Compared with the labels letter for letter, so renaming one of these rows in the builder without
 * changing it here would bring it back into the college lists.
 */
const NOT_IN_COLLEGE = ['Possessions', 'Defensive Rating', 'Offensive Rating']
/**
 * Filtering makes a new array but keeps the same row objects, so the college and professional
 * lists share them.
 */
const getCollegeRows = (rows: StatisticSettingRow[]) => rows.filter(({ label }) => !NOT_IN_COLLEGE.includes(label))

export const NBA_TEAM_STATS = getBaseBasketballStats('participant-game-boxscore')
export const NCAAB_TEAM_STATS = getCollegeRows(NBA_TEAM_STATS)

export const NBA_MATCHUP = getBaseBasketballStats('team-aggregated-season')
export const NCAAB_MATCHUP = getCollegeRows(NBA_MATCHUP)

const estimate = makeRows('participant-est', WITH_BAR)

/**
 * Defensive rebounds have no estimate of their own here: the row asks for total and offensive
 * rebounds, in that order, and subtracts them, so 44.6 and 10.2 give 34.4.
 */
export const BASKETBALL_GAME_PROJECTION_STATS: StatisticSettingRow[] = [
  estimate('Field Goals Made', ['estfgm']),
  estimate('Field Goals Att.', ['estfga'], { ...SPACE_BELOW, ...GREY }),
  estimate('Free Throw Made', ['estftm']),
  estimate('Free Throw Att.', ['estfta'], { ...SPACE_BELOW, ...GREY }),
  estimate('3-Point Made', ['est3fgm']),
  estimate('3-Point Att.', ['est3fga'], { ...SPACE_BELOW, ...GREY }),
  estimate('Total Rebounds', ['estreb']),
  estimate('Off. Rebounds', ['estoffreb'], GREY),
  estimate('Def. Rebounds', ['estreb', 'estoffreb'], { ...GREY, getFormat: getBasketballDefensiveRebounds }),
  estimate('Turnovers', ['estto'], GREY),
]
