/*
 * Defines the game rows for hockey, tennis and soccer, whose figures all lie under identity 0. A
 * helper is made for each group of statistics, and the rows name only their stat. Hockey reads
 * from two box score groups, while tennis and soccer share the event's participant group.
 */
import { lowerIsBetter, numberRow, percentRow, shareRow, withBars, type Figure } from '../../rowMakers'

/**
 * The group is fixed first and the stat later, so match('aces') for participant 12 gives [12,
 * 'event-participant', 0, 'aces'].
 */
const inGroup =
  (grp: string) =>
  (stat: string): Figure => ({ matchup: ({ partid }) => [partid, grp, 0, stat] })

const skating = inGroup('participant-game-boxscore-statistics')
const goaltending = inGroup('participant-game-boxscore-goaltending')
const match = inGroup('event-participant')

/**
 * Saves are the one row read from the goaltending group. The faceoff percentage is worked out from
 * faceoffs won and all faceoffs, as with 30 of 50, and does not use the lost count.
 */
export const HOCKEY_GAME_STATISTICS = withBars([
  numberRow('Goals', skating('goals')),
  numberRow('Shots', skating('shots')),
  numberRow('Missed Shots', skating('missed_shots')),
  numberRow('Saves', goaltending('saves')),
  numberRow('Assists', skating('assists')),
  numberRow('Penalties', skating('penalties')),
  numberRow('Penalty Minutes', skating('penalty_minutes')),
  numberRow('Hits', skating('hits')),
  numberRow('Giveaways', skating('giveaways')),
  numberRow('Takeaways', skating('takeaways')),
  numberRow('Blocked Shots', skating('blocked_shots')),
  numberRow('Power Plays', skating('powerplays')),
  numberRow('Faceoffs', skating('faceoffs')),
  numberRow('Faceoffs Won', skating('faceoffs_won')),
  numberRow('Faceoffs Lost', skating('faceoffs_lost')),
  shareRow('Faceoff Win %', skating('faceoffs_won'), skating('faceoffs')),
])

/**
 * Double faults are the only row here where the smaller number is the better one.
 */
export const TENNIS_GAME_STATISTICS = withBars([
  numberRow('Aces', match('aces')),
  lowerIsBetter(numberRow('Double Faults', match('double_faults'))),
  numberRow('Points Won', match('points_won')),
  numberRow('Max. Points in a Row', match('max_points_in_a_row')),
  numberRow('1st Serve Points Won', match('first_serve_points_won')),
  numberRow('2nd Serve Points Won', match('second_serve_points_won')),
  numberRow('Total Breakpoints', match('total_breakpoints')),
  numberRow('Breakpoints Won', match('breakpoints_won')),
  numberRow('Max. Games in a row', match('max_games_in_a_row')),
  numberRow('Games Won', match('games_won')),
  numberRow('1st Serve Successful', match('first_serve_successful')),
  numberRow('2nd Serve Successful', match('second_serve_successful')),
  numberRow('Service Points Won', match('service_points_won')),
  numberRow('Service Games Won', match('service_games_won')),
  numberRow('Tiebreaks Won', match('tiebreaks_won')),
  numberRow('Receiver Points Won', match('receiver_points_won')),
])

/**
 * Possession comes as a single figure, so it uses percentRow, where shareRow would need a part and
 * a whole.
 */
export const SOCCER_GAME_STATISTICS = withBars([
  percentRow('Ball Possession', match('ball_possession')),
  numberRow('Shots on Target', match('shots_on_target')),
  numberRow('Shots off Target', match('shots_off_target')),
  numberRow('Shots Saved', match('shots_saved')),
  numberRow('Fouls', match('fouls')),
  numberRow('Yellow Cards', match('yellow_cards')),
  numberRow('Red Cards', match('red_cards')),
  numberRow('Offsides', match('offsides')),
  numberRow('Free Kicks', match('free_kicks')),
  numberRow('Corner Kicks', match('corner_kicks')),
  numberRow('Throw-ins', match('throw_ins')),
])
