/*
 * Lists the tennis rows for the player statistics section, all with bars and read from one group.
 */
import { makeRows, WITH_BAR } from './settingRows'
import type { StatisticSettingRow } from './statisticsInfo'

const row = makeRows('event-participant', WITH_BAR)

/**
 * isLowerAdvantage is only carried along into the filled row; fillRow computes the bars without
 * it.
 */
export const TENNIS_PLAYER_STATS: StatisticSettingRow[] = [
  row('Aces', ['aces']),
  row('Double Faults', ['double_faults'], { isLowerAdvantage: true }),
  row('Points Won', ['points_won']),
  row('Max. Points in a Row', ['max_points_in_a_row']),
  row('1st Serve Points Won', ['first_serve_points_won']),
  row('2nd Serve Points Won', ['second_serve_points_won']),
  row('Total Breakpoints', ['total_breakpoints']),
  row('Breakpoints Won', ['breakpoints_won']),
  row('Max. Games in a row', ['max_games_in_a_row']),
  row('Games Won', ['games_won']),
  row('1st Serve Successful', ['first_serve_successful']),
  row('2nd Serve Successful', ['second_serve_successful']),
  row('Service Points Won', ['service_points_won']),
  row('Service Games Won', ['service_games_won']),
  row('Tiebreaks Won', ['tiebreaks_won']),
  row('Receiver Points Won', ['receiver_points_won']),
]
