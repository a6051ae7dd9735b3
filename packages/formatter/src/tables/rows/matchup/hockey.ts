/*
 * Builds the row list of the first hockey matchup table. A stat name becomes a path into the
 * statistics index, the path goes into a row maker, and the finished rows pass through withBars
 * together. The paths cover two sides of a matchup and none for a league, so this list suits team
 * against team. Rows keep the order in which they are listed.
 */
import { lowerIsBetter, numberRow, shareRow, withBars, type Figure } from '../../rowMakers'

const family =
  (name: string) =>
  (stat: string): Figure => ({
    // With seasonType "REG", name "statistics" and stat "goals" the keys are partid,
    // "team-aggregated-REG-statistics", 0 and "goals"; their number and order must match the index
    // that the table is read from.
    matchup: ({ partid, seasonType }) => [partid, `team-aggregated-${seasonType}-${name}`, 0, stat],
  })

const statistics = family('statistics')
const goaltending = family('goaltending')

export const hockeyMatchupDefinitions = withBars([
  numberRow('Goals', statistics('goals')),
  numberRow('Shots', statistics('shots')),
  numberRow('Missed Shots', statistics('missed_shots')),
  numberRow('Assists', statistics('assists')),
  numberRow('Penalties', statistics('penalties')),
  numberRow('Penalty Minutes', statistics('penalty_minutes')),
  numberRow('Hits', statistics('hits')),
  numberRow('Giveaways', statistics('giveaways')),
  numberRow('Takeaways', statistics('takeaways')),
  numberRow('Blocked Shots', statistics('blocked_shots')),
  numberRow('Power Plays', statistics('powerplays')),
  numberRow('Faceoffs', statistics('faceoffs')),
  numberRow('Faceoffs Won', statistics('faceoffs_won')),
  numberRow('Faceoffs Lost', statistics('faceoffs_lost')),
  shareRow('Faceoff Win %', statistics('faceoffs_won'), statistics('faceoffs')),
  numberRow('Shots Against', goaltending('shots_against')),
  lowerIsBetter(numberRow('Goals Against', goaltending('goals_against'))),
  numberRow('Saves', goaltending('saves')),
])
