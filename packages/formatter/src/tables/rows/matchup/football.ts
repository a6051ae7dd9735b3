/*
 * Defines the rows that compare two football teams over a season, one list for the NFL and one for
 * college. Figures give a path into the team aggregates, and formatters turn one or more of them
 * into the shown value. In the NFL list some main rows also load a rank and its multiplicity,
 * which are handed to the formatter along with the value. The college list uses other stat names
 * and reads neither ranks nor quarters, so its rows are built from the plain makers alone.
 */
import {
  attemptsRow,
  countRow,
  lowerIsBetter,
  numberRow,
  quotientRow,
  row,
  sumRow,
  withBars,
  type Figure,
  type SubData,
} from '../../rowMakers'
import {
  getAddition,
  getMinutes,
  getPoints,
  getPointsSubtraction,
  getYardsPerPassingPlay,
  getYardsPerPlay,
} from '../../valueFormatters'

/** Identity 0 holds the totals, 1 to 4 the quarters. */
const figure = (identity: string | number, stat: string): Figure => ({
  // groupType stands directly before 'aggregated', so any dash between them has to be part of
  // groupType itself: 'x-' gives 'team-x-aggregated-', while 'x' would give 'team-xaggregated-'.
  // Group and season type both come from the side, which lets one list serve every kind of split.
  matchup: ({ partid, groupType, seasonType }) => [partid, `team-${groupType}aggregated-${seasonType}`, identity, stat],
})

/**
 * There is no stat for a half, so it is added up from two quarters: with 7 points in the first and
 * 10 in the second, the first half shows 17. The names given to getAddition must match the keys of
 * the figures. The tuple type makes sure that exactly two quarters are passed.
 */
const halfRow = (title: string, quarters: readonly [number, number]) =>
  row(title, getAddition('first', 'second'), {
    first: figure(quarters[0], 'points'),
    second: figure(quarters[1], 'points'),
  })

/**
 * For 'points' this gives the stats 'rank-points' and 'rankmultiplicity-points' under the same
 * identity as the value. The result is spread into a row's figures, so the keys rank and
 * multiplicity must stay equal to the names passed to getPoints and getPointsSubtraction.
 */
const rankOf = (identity: string | number, stat: string) => ({
  rank: figure(identity, `rank-${stat}`),
  multiplicity: figure(identity, `rankmultiplicity-${stat}`),
})

/** The bar compares the ranks. */
const rankedRow = (title: string, identity: string | number, stat: string, subData?: SubData) =>
  lowerIsBetter(
    row(
      title,
      getPoints('value', 'rank', 'multiplicity'),
      { value: figure(identity, stat), ...rankOf(identity, stat) },
      subData,
    ),
  )

/**
 * Passing yards cannot use rankedRow, because the value needs two figures, receiving yards and
 * sack yards, while the rank belongs to 'yards' under 'passing'. The row therefore spreads rankOf
 * itself and is wrapped in lowerIsBetter like the other ranked rows. Yards per passing play reads
 * the same two yardage figures again, since a detail row has its own figures and takes none from
 * its parent. Total plays are the sum of passing and rushing attempts here, and possession time
 * goes through getMinutes, where the single-game list shows the raw value.
 */
export const nflMatchupDefinitions = withBars([
  rankedRow('Points', 0, 'points', [
    halfRow('First Half', [1, 2]),
    halfRow('Second Half', [3, 4]),
    numberRow('First Quarter', figure(1, 'points')),
    numberRow('Second Quarter', figure(2, 'points')),
    numberRow('Third Quarter', figure(3, 'points')),
    numberRow('Fourth Quarter', figure(4, 'points')),
  ]),
  rankedRow('Total Yards', 0, 'total_yards'),
  numberRow('Yards Per Play', figure(0, 'avg_gain')),
  lowerIsBetter(
    row(
      'Passing Yards',
      getPointsSubtraction('sackYards', 'yards', 'rank', 'multiplicity'),
      {
        yards: figure('receiving', 'yards'),
        sackYards: figure('passing', 'sack_yards'),
        ...rankOf('passing', 'yards'),
      },
      [
        attemptsRow('Completions-Attempts', ' - ', figure('passing', 'completions'), figure('passing', 'attempts')),
        row('Yards Per Passing Play', getYardsPerPassingPlay('yards', 'attempts', 'sacks', 'sackYards'), {
          yards: figure('receiving', 'yards'),
          attempts: figure('passing', 'attempts'),
          sacks: figure('passing', 'sacks'),
          sackYards: figure('passing', 'sack_yards'),
        }),
      ],
    ),
  ),
  countRow('Sacks (Yards)', figure('passing', 'sacks'), figure('passing', 'sack_yards'), 0),
  rankedRow('Rushing Yards', 'rushing', 'yards', [
    numberRow('Attempts', figure('rushing', 'attempts')),
    quotientRow('Yards Per Rush', figure('rushing', 'yards'), figure('rushing', 'attempts')),
  ]),
  numberRow('1st Downs', figure('first-downs', 'total'), [
    numberRow('Passing', figure('first-downs', 'pass')),
    numberRow('Rushing', figure('first-downs', 'rush')),
    numberRow('Penalties', figure('first-downs', 'penalty')),
    attemptsRow(
      '3rd Down',
      ' / ',
      figure('efficiency-thirddown', 'successes'),
      figure('efficiency-thirddown', 'attempts'),
    ),
    attemptsRow(
      '4th Down',
      ' / ',
      figure('efficiency-fourthdown', 'successes'),
      figure('efficiency-fourthdown', 'attempts'),
    ),
  ]),
  attemptsRow('Red Zone', ' / ', figure('efficiency-redzone', 'successes'), figure('efficiency-redzone', 'attempts')),
  lowerIsBetter(countRow('Penalties (Yards)', figure('penalties', 'penalties'), figure('penalties', 'yards'), 1)),
  lowerIsBetter(
    numberRow('Turnovers', figure(0, 'turnovers'), [
      numberRow('Interceptions', figure('passing', 'interceptions')),
      numberRow('Fumbles Lost', figure(0, 'lost_fumbles')),
    ]),
  ),
  sumRow('Total Plays', figure('passing', 'attempts'), figure('rushing', 'attempts')),
  row('Time of Possession', getMinutes, { value: figure(0, 'possession_time') }),
  numberRow('Kickoffs', figure('kickoffs', 'kickoffs'), [
    numberRow('Returns', figure('kick-returns', 'returns')),
    numberRow('Return Yards', figure('kick-returns', 'yards')),
    quotientRow('Yards Per Return', figure('kick-returns', 'yards'), figure('kick-returns', 'returns')),
  ]),
  lowerIsBetter(
    numberRow('Punts', figure('punts', 'attempts'), [
      numberRow('Returns', figure('punt-returns', 'returns')),
      numberRow('Return Yards', figure('punt-returns', 'yards')),
      quotientRow('Yards Per Return', figure('punt-returns', 'yards'), figure('punt-returns', 'returns')),
    ]),
  ),
])

/** College statistics have names of their own and no ranks. */
export const ncaafMatchupDefinitions = withBars([
  numberRow('Points', figure(0, 'points')),
  numberRow('Total Yards', figure(0, 'yds')),
  row('Yards Per Play', getYardsPerPlay('yards', 'passingAtt', 'rushingAtt'), {
    yards: figure(0, 'yds'),
    passingAtt: figure('passing', 'att'),
    rushingAtt: figure('rushing', 'att'),
  }),
  numberRow('Passing Yards', figure('passing', 'yds'), [
    attemptsRow('Completions-Attempts', ' - ', figure('passing', 'cmp'), figure('passing', 'att')),
    quotientRow('Yards Per Passing Play', figure('passing', 'yds'), figure('passing', 'att')),
    numberRow('Sacks-Yards Lost', figure('passing', 'sk_yds')),
  ]),
  numberRow('Rushing Yards', figure('rushing', 'yds'), [
    numberRow('Attempts', figure('rushing', 'att')),
    quotientRow('Yards Per Rush', figure('rushing', 'yds'), figure('rushing', 'att')),
  ]),
  numberRow('1st Downs', figure('first-downs', 'num'), [
    numberRow('Passing', figure('first-downs', 'pass')),
    numberRow('Rushing', figure('first-downs', 'rush')),
    numberRow('Penalties', figure('first-downs', 'pen')),
    attemptsRow('3rd Down', ' / ', figure('third-down-efficiency', 'conv'), figure('third-down-efficiency', 'att')),
    attemptsRow('4th Down', ' / ', figure('fourth-down-efficiency', 'conv'), figure('fourth-down-efficiency', 'att')),
  ]),
  lowerIsBetter(
    attemptsRow('Red Zone', ' / ', figure('redzone-efficiency', 'conv'), figure('redzone-efficiency', 'att')),
  ),
  lowerIsBetter(
    countRow('Penalties (Yards)', figure('penalty', 'num'), figure('penalty', 'yds'), 1, [
      numberRow('Interceptions', figure('passing', 'int')),
      numberRow('Fumbles Lost', figure('fumbles', 'lost')),
    ]),
  ),
  sumRow('Total Plays', figure('passing', 'att'), figure('rushing', 'att')),
  numberRow('Kickoffs', figure('kickoffs', 'kicks'), [
    numberRow('Returns', figure('kickoffs', 'ret_yds')),
    numberRow('Yards', figure('kickoffs', 'yds')),
    quotientRow('Yards Per Return', figure('kickoffs', 'yds'), figure('kickoffs', 'ret_yds')),
  ]),
  lowerIsBetter(
    numberRow('Punts', figure('punting', 'punts'), [
      numberRow('Returns', figure('punting', 'ret_yds')),
      numberRow('Yards', figure('punting', 'yds')),
      quotientRow('Yards Per Return', figure('punting', 'yds'), figure('punting', 'ret_yds')),
    ]),
  ),
])
