/*
 * Builds the hockey rows for box scores and season matchups from two groups, one for skaters and
 * one for goalies. The builder returns them as a record by name, so that the game list can pick
 * its rows and set aside the others, while the matchup list takes the whole record.
 */
import { calculateAndFormatPercentage } from './formatters'
import { makeRows, pickRows, WITH_BAR } from './settingRows'

export const getBaseHockeyStats = (skaterGroup: string, goalieGroup: string) => {
  const skater = makeRows(skaterGroup, WITH_BAR)
  const goalie = makeRows(goalieGroup, WITH_BAR)
  // Faceoff Win % needs the won count before the total, as the formatter divides the first by the
  // second: 30 of 55 gives '54.5%'.
  return {
    Goals: skater('Goals', ['goals']),
    Shots: skater('Shots', ['shots']),
    'Missed Shots': skater('Missed Shots', ['missed_shots']),
    Assists: skater('Assists', ['assists']),
    Penalties: skater('Penalties', ['penalties']),
    'Penalty Minutes': skater('Penalty Minutes', ['penalty_minutes']),
    Hits: skater('Hits', ['hits']),
    Giveaways: skater('Giveaways', ['giveaways']),
    Takeaways: skater('Takeaways', ['takeaways']),
    'Blocked Shots': skater('Blocked Shots', ['blocked_shots']),
    'Power Plays': skater('Power Plays', ['powerplays']),
    Faceoffs: skater('Faceoffs', ['faceoffs']),
    'Faceoffs Won': skater('Faceoffs Won', ['faceoffs_won']),
    'Faceoffs Lost': skater('Faceoffs Lost', ['faceoffs_lost']),
    'Faceoff Win %': skater('Faceoff Win %', ['faceoffs_won', 'faceoffs'], { getFormat: calculateAndFormatPercentage }),
    'Shots Against': goalie('Shots Against', ['shots_against']),
    'Goals Against': goalie('Goals Against', ['goals_against'], { isLowerAdvantage: true }),
    Saves: goalie('Saves', ['saves']),
  }
}

/**
 * Saves is the only goalie row picked here; Shots Against and Goals Against appear in the matchup
 * list alone.
 */
export const HOCKEY_TEAM_STATS = pickRows(
  getBaseHockeyStats('participant-game-boxscore-statistics', 'participant-game-boxscore-goaltending'),
  [
    'Goals',
    'Shots',
    'Missed Shots',
    'Saves',
    'Assists',
    'Penalties',
    'Penalty Minutes',
    'Hits',
    'Giveaways',
    'Takeaways',
    'Blocked Shots',
    'Power Plays',
    'Faceoffs',
    'Faceoffs Won',
    'Faceoffs Lost',
    'Faceoff Win %',
  ],
)

/**
 * Object.values follows the order in which the builder writes its keys, so moving a row there
 * moves it in this list, and a new row shows up here without further change.
 */
export const HOCKEY_MATCHUP = Object.values(
  getBaseHockeyStats('team-aggregated-season-statistics', 'team-aggregated-season-goaltending'),
)
