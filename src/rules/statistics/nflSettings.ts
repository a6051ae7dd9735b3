/*
 * Builds the professional football rows for box scores and for game projections. The box score
 * list draws its points from one group and the rest from another, with bars on main rows and none
 * on the details below them. The projection list joins a weekly power ranking with estimates, and
 * its turnover rows replace how values are read for their bars.
 */
import {
  calculateAndformatTotalRecordsPercentage,
  calculatePassingYards,
  calculatePercentageByStats,
  calculateYardsPerPass,
  formatAndCalculateEfficiency,
  formatAvgWithDecimal,
  formatText,
} from './formatters'
import { getStatVal } from '../statRows'
import { toOneDecimal } from './statNumbers'
import { GREY, makeRows, SPACE_ABOVE, WITH_BAR } from './settingRows'
import type { StatisticSettingRow } from './statisticsInfo'

/** First downs and returns are told apart by the rows above them: labels repeat. */
export const getNFLStats = (pointsGroup: string, boxScoreGroup: string): StatisticSettingRow[] => {
  // Points come from a group of their own, which is why the builder takes two names; passing them
  // in the wrong order would leave the rows looking for statistics in the wrong group.
  const points = makeRows(pointsGroup, WITH_BAR)
  const bar = makeRows(boxScoreGroup, WITH_BAR)
  const line = makeRows(boxScoreGroup)
  // Formatters read the statistics by position. Passing Yards names only two of the four that
  // calculatePassingYards can take, so rank and multiplicity are absent and the net figure comes
  // back as a plain number: 265 - 20 = 245. Yards Per Passing Play needs yards, attempts, sacks
  // and sack yards in just this order, since the last two correct the first two.
  return [
    points('Points', ['points']),
    bar('Total Yards', ['total_yards']),
    bar('Yards Per Play', ['avg_gain']),
    bar('Passing Yards', ['yards/receiving', 'sack_yards/passing'], { getFormat: calculatePassingYards }),
    line('Completions-Attempts', ['completions/passing', 'attempts/passing'], {
      getFormat: calculateAndformatTotalRecordsPercentage,
    }),
    line('Yards Per Passing Play', ['yards/receiving', 'attempts/passing', 'sacks/passing', 'sack_yards/passing'], {
      getFormat: calculateYardsPerPass,
    }),
    bar('Sacks (Yards)', ['sacks/passing', 'sack_yards/passing'], { getFormat: formatAvgWithDecimal }),
    bar('Rushing Yards', ['yards/rushing']),
    line('Attempts', ['attempts/rushing']),
    line('Yards Per Rush', ['yards/rushing', 'attempts/rushing'], { getFormat: calculatePercentageByStats }),
    bar('1st Downs', ['total/first-downs']),
    line('Passing', ['pass/first-downs']),
    line('Rushing', ['rush/first-downs']),
    line('Penalties', ['penalty/first-downs']),
    line('3rd Down', ['successes/efficiency-thirddown', 'attempts/efficiency-thirddown'], {
      getFormat: formatAndCalculateEfficiency,
    }),
    line('4th Down', ['successes/efficiency-fourthdown', 'attempts/efficiency-fourthdown'], {
      getFormat: formatAndCalculateEfficiency,
    }),
    bar('Red Zone', ['successes/efficiency-redzone', 'attempts/efficiency-redzone'], {
      getFormat: formatAndCalculateEfficiency,
    }),
    bar('Penalties (Yards)', ['penalties/penalties', 'yards/penalties'], {
      isLowerAdvantage: true,
      getFormat: formatAvgWithDecimal,
    }),
    bar('Turnovers', ['turnovers'], { isLowerAdvantage: true }),
    line('Interceptions', ['interceptions/passing']),
    line('Fumbles Lost', ['lost_fumbles'], { isLowerAdvantage: true }),
    bar('Total Plays', ['play_count']),
    bar('Time of Possession', ['possession_time'], { getFormat: formatText }),
    bar('Kickoffs', ['kickoffs/kickoffs']),
    line('Returns', ['returns/kick-returns']),
    line('Return Yards', ['return_yards/kickoffs']),
    bar('Punts (Avg)', ['attempts/punts', 'avg_yards/punts'], {
      isLowerAdvantage: true,
      getFormat: formatAvgWithDecimal,
    }),
    line('Returns', ['returns/punt-returns']),
    line('Average Return Yards', ['avg_yards/punt-returns']),
  ]
}

export const NFL_TEAM_STATS = getNFLStats('event-participant', 'participant-game-boxscore')

const ranking = makeRows('power-ranking-week', WITH_BAR)
const estimate = makeRows('participant-est', WITH_BAR)

/** Each bar is the value's share of the sum. */
const SHARES: Partial<StatisticSettingRow> = {
  // Reads the side's first row as a number with one decimal, so 0.84 counts as 0.8.
  getValue: ([row]) => toOneDecimal(getStatVal(row)),
  // Hands back the values unchanged in a new array, so the one passed in is not shared with the
  // caller.
  getStatValues: (values) => [...values],
}

/**
 * In the turnover rows SHARES only changes how values are read, while isLowerAdvantage is still
 * set beside it; one does not replace the other.
 */
export const NFL_PROJECTION_STATS: StatisticSettingRow[] = [
  ranking('Ranking', ['rank'], { isLowerAdvantage: true }),
  estimate('Rushing Yards', ['estrushingyards'], SPACE_ABOVE),
  estimate('Rushing Attempts', ['estrushingattempts'], GREY),
  estimate('Yards Per Rush', ['estypr'], GREY),
  estimate('Passing Yards', ['estpassingyards'], SPACE_ABOVE),
  estimate('Passing Attempts', ['estpassingattempts'], GREY),
  estimate('Passing Yards Per Attempt', ['estypa'], GREY),
  estimate('Passing Yards Per Pass', ['estypp'], GREY),
  estimate('Fumble Lost', ['estfumbleslost'], { ...SPACE_ABOVE, isLowerAdvantage: true, ...SHARES }),
  estimate('Interceptions', ['estinterceptions'], { isLowerAdvantage: true, ...SHARES }),
  estimate('Turnovers', ['estto'], { isLowerAdvantage: true, ...SHARES }),
]
