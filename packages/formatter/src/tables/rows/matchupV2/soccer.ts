/*
 * Builds the 13 soccer rows, which both matchup tables use, so an edit here changes both. A stat
 * name gives one set of keys for the matchup, the team and the league alike.
 */
import { numberRow, percentRow, withBars, type Figure } from '../../rowMakers'

/** Soccer has no averages: every comparison reads the season's figures. */
const figure = (stat: string): Figure => {
  // Soccer's index is keyed by group, identity and stat, one level more than the other sports'
  // season figures, so all three keys are needed to reach a row.
  const keys = ['team-season-stats', 0, stat]
  // The sides with a participant copy the keys behind the partid, while the league path hands out
  // the array itself; it must not be changed by whoever reads it.
  return { matchup: ({ partid }) => [partid, ...keys], team: ({ partid }) => [partid, ...keys], league: () => keys }
}

export const soccerMatchupV2Definitions = withBars([
  percentRow('Ball Possession', figure('ball_possession_perc')),
  numberRow('Corner Kicks', figure('corner_kicks')),
  numberRow('Free Kicks', figure('free_kicks')),
  numberRow('Offsides', figure('offsides')),
  numberRow('Shots Blocked', figure('shots_blocked')),
  numberRow('Goals Scored', figure('goals_scored')),
  numberRow('Shots off Goal', figure('shots_off_goal')),
  numberRow('Shots on Goal', figure('shots_on_goal')),
  numberRow('Goal Attempts', figure('goal_attempts')),
  numberRow('Matches Played', figure('matches_played')),
  numberRow('Matches won', figure('matches_won')),
  percentRow('Goal Attempts %', figure('goal_attempts_perc')),
  numberRow('Goal Difference', figure('goal_difference')),
])
