/*
 * Builds the college football box score as one ordered list of rows for a group. Main rows are
 * made with a bar and the detail rows below them without one. Figures that need several
 * statistics, such as averages, efficiencies and play totals, name them all, and a formatter
 * combines the found rows.
 */
import {
  calculateAndformatTotalRecordsPercentage,
  calculatePercentageByStats,
  calculateSumByStats,
  calculateYardsPerPlay,
  formatAndCalculateEfficiency,
  formatAvgWithDecimal,
  formatText,
} from './formatters'
import { makeRows, WITH_BAR } from './settingRows'
import type { StatisticSettingRow } from './statisticsInfo'

/** The college box score names its statistics otherwise than the professional one. */
export const getNCAAFStats = (group: string): StatisticSettingRow[] => {
  // Both makers are tied to the same group and differ only in WITH_BAR, so choosing between bar
  // and line decides just how a row is drawn.
  const bar = makeRows(group, WITH_BAR)
  const line = makeRows(group)
  // Formatters take the rows by position, so the order of the statistics in each entry matters:
  // Yards Per Play needs passing attempts, rushing attempts and then yards. The order of the
  // entries matters as well, because 'Returns' and 'Average per Return' occur under both Kickoffs
  // and Punts and only their place tells them apart. A lookup by label would find the first one.
  return [
    bar('Points', ['points']),
    bar('Total Yards', ['yds']),
    bar('Yards Per Play', ['att/passing', 'att/rushing', 'yds'], { getFormat: calculateYardsPerPlay }),
    bar('Passing Yards', ['yds/passing']),
    line('Completions-Attempts', ['cmp/passing', 'att/passing'], {
      getFormat: calculateAndformatTotalRecordsPercentage,
    }),
    line('Yards Per Passing Play', ['yds/passing', 'att/passing'], { getFormat: calculatePercentageByStats }),
    line('Sacks-Yards Lost', ['sk_yds/passing']),
    bar('Rushing Yards', ['yds/rushing']),
    line('Attempts', ['att/rushing']),
    line('Yards Per Rush', ['yds/rushing', 'att/rushing'], { getFormat: calculatePercentageByStats }),
    bar('1st Downs', ['num/first-downs']),
    line('Passing', ['pass/first-downs']),
    line('Rushing', ['rush/first-downs']),
    line('Penalties', ['pen/first-downs']),
    line('3rd Down', ['conv/third-down-efficiency', 'att/third-down-efficiency'], {
      getFormat: formatAndCalculateEfficiency,
    }),
    line('4th Down', ['conv/fourth-down-efficiency', 'att/fourth-down-efficiency'], {
      getFormat: formatAndCalculateEfficiency,
    }),
    bar('Red Zone', ['conv/redzone-efficiency', 'att/redzone-efficiency'], { getFormat: formatAndCalculateEfficiency }),
    bar('Penalties (Yards)', ['num/penalty', 'yds/penalty'], { getFormat: formatAvgWithDecimal }),
    line('Interceptions', ['int/passing']),
    line('Fumbles Lost', ['lost/fumbles']),
    bar('Total Plays', ['att/rushing', 'att/passing'], { getFormat: calculateSumByStats }),
    bar('Time of Possession', ['time'], { getFormat: formatText }),
    bar('Kickoffs', ['kicks/kickoffs']),
    line('Returns', ['returns/kick-return']),
    line('Total Return Yards', ['yds/kick-return']),
    line('Average per Return', ['yds/kick-return', 'returns/kick-return'], { getFormat: calculatePercentageByStats }),
    bar('Punts (Avg)', ['punts/punting', 'avg/punting'], { isLowerAdvantage: true, getFormat: formatAvgWithDecimal }),
    line('Returns', ['returns/punt-return']),
    line('Total Return Yards', ['yds/punt-return']),
    line('Average per Return', ['yds/punt-return', 'returns/punt-return'], { getFormat: calculatePercentageByStats }),
  ]
}

export const NCAAF_TEAM_STATS = getNCAAFStats('participant-game-boxscore')
