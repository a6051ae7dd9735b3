/*
 * Builds two lists of basketball rows from one set of titles and stat names. The caller passes in
 * a function that turns a stat name into a figure, so the same rows can read from any place that
 * uses these names. Rows are made in blocks, which are then joined in two different orders.
 */
import { numberRow, shareRow, withBars, type Figure } from '../rowMakers'

/** Season totals and box scores name their statistics alike and only lie in different places. */
export function makeBasketballRows(figure: (stat: string) => Figure) {
  // The percentages are not read as stats of their own: shareRow gets the made count first and the
  // attempts second, as with 30 made of 60 attempted, which is a half. Swapping the two would turn
  // the share upside down.
  const shooting = [
    numberRow('Points', figure('points')),
    numberRow('Field Goals Made', figure('field_goals_made')),
    numberRow('Field Goals Attempted', figure('field_goals_att')),
    shareRow('Field Goal Percentage', figure('field_goals_made'), figure('field_goals_att')),
    numberRow('3 Point Field Goals Made', figure('three_points_made')),
    numberRow('3 Point Field Goals Attempted', figure('three_points_att')),
    shareRow('3 Point Field Goal Percentage', figure('three_points_made'), figure('three_points_att')),
    numberRow('Free Throws Made', figure('free_throws_made')),
    numberRow('Free Throws Attempted', figure('free_throws_att')),
    shareRow('Free Throw Percentage', figure('free_throws_made'), figure('free_throws_att')),
  ]
  // Kept out of both blocks because it stands between them in the longer list.
  const possessions = numberRow('Possessions', figure('possessions'))
  const play = [
    numberRow('Rebounds', figure('rebounds')),
    numberRow('Offensive Rebounds', figure('offensive_rebounds')),
    numberRow('Defensive Rebounds', figure('defensive_rebounds')),
    numberRow('Assists', figure('assists')),
    numberRow('Turnovers', figure('turnovers')),
    numberRow('Steals', figure('steals')),
    numberRow('Blocks', figure('blocks')),
    numberRow('Personal Fouls', figure('personal_fouls')),
  ]
  const ratings = [
    numberRow('Defensive Rating', figure('defensive_rating')),
    numberRow('Offensive Rating', figure('offensive_rating')),
  ]
  // Both lists hold the same shooting and play rows, so a change to those blocks reaches both. The
  // first list has 18 rows, the second 21.
  return {
    basketball: withBars([...shooting, ...play]),
    /** The only league with possessions and ratings. */
    nba: withBars([...shooting, possessions, ...play, ...ratings]),
  }
}
