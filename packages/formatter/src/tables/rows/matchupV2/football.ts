/*
 * Builds the American football rows of the second matchup table, one list for the NFL and one for
 * college football. Both read through the same season figures, whose identity starts with the
 * side's groupType, so one definition serves a team's own record as well as its opponents'. Small
 * makers combine several figures into one row, and many rows carry sub-rows with details. The NFL
 * list shows ranks beside its main yardage and points rows, while the college list shows plain
 * numbers there.
 */
import { attemptsRow, countRow, lowerIsBetter, numberRow, row, sumRow, withBars, type SubData } from '../../rowMakers'
import { getPointsWithTie, getYardsPerPassingPlay } from '../../valueFormatters'
import { seasonFigures } from './seasonFigures'

/**
 * For groupType "record" and part "other" a matchup average is found under "record.other.average",
 * its rank under "record.other.average.rank" and the tie mark under
 * "record.other.average.rank.tie". A team and its league are read from "record.other" itself. As
 * groupType is taken from the side, the two sides of one row can read different records.
 */
const { average, total, rank, tie } = seasonFigures((part, { groupType }) => `${groupType}.${part}`)

/**
 * The two counts come from the averages, but the percentage has to be read through total, since a
 * rate has no average identity.
 */
const efficiencyRow = (title: string, part: string) =>
  attemptsRow(title, ' / ', average(part, 'successes'), average(part, 'attempts'), total(part, 'pct'))

/** The bar compares the ranks, or the plain values where there are none, as beside the league. */
function rankedRow(title: string, part: string, [stat, leagueStat = stat]: readonly string[], subData?: SubData) {
  // The keys value, rank and tie are the names handed to getPointsWithTie below, so both places
  // must change together. The spread comes first and its league path is then replaced: passing
  // yards read "net_yards" for the teams and "yards" for the league. Rank and tie have a matchup
  // path and nothing else, which is why no rank is shown in a comparison with the league.
  const figures = {
    value: { ...average(part, stat), league: average(part, leagueStat).league },
    rank: rank(part, stat),
    tie: tie(part, stat),
  }
  // A smaller rank is the better one, so the bar is turned round: ranks 5 and 15 give the sides 15
  // / 20 and 5 / 20, which is 75 and 25.
  return lowerIsBetter(row(title, getPointsWithTie('value', 'rank', 'tie'), figures, subData))
}

/**
 * Sub-rows are given without a withBars of their own and therefore have no bar; the outer call
 * covers the 13 main rows. Yards per passing play is worked out from four figures, and its yards
 * are taken from the receiving part, not from passing. The names passed to its formatter must
 * match the keys of the figures beside it. Total plays add the passing and rushing attempts, so
 * sacks are not among its terms.
 */
export const nflMatchupV2Definitions = withBars([
  rankedRow(
    'Points',
    'other',
    ['points'],
    [
      numberRow('First Half', average('other', '1half_points')),
      numberRow('Second Half', average('other', '2half_points')),
      numberRow('First Quarter', average('other', '1qt_points')),
      numberRow('Second Quarter', average('other', '2qt_points')),
      numberRow('Third Quarter', average('other', '3qt_points')),
      numberRow('Fourth Quarter', average('other', '4qt_points')),
    ],
  ),
  rankedRow('Total Yards', 'other', ['total_yards']),
  numberRow('Yards Per Play', average('other', 'yards_per_play')),
  rankedRow(
    'Passing Yards',
    'passing',
    ['net_yards', 'yards'],
    [
      attemptsRow(
        'Completions-Attempts',
        ' - ',
        average('passing', 'completions'),
        average('passing', 'attempts'),
        total('passing', 'cmp_pct'),
      ),
      row('Yards Per Passing Play', getYardsPerPassingPlay('yards', 'attempts', 'sacks', 'sackYards'), {
        yards: average('receiving', 'yards'),
        attempts: average('passing', 'attempts'),
        sacks: average('passing', 'sacks'),
        sackYards: average('passing', 'sack_yards'),
      }),
    ],
  ),
  countRow('Sacks (Yards)', average('passing', 'sacks'), average('passing', 'sack_yards'), 0),
  rankedRow(
    'Rushing Yards',
    'rushing',
    ['yards'],
    [numberRow('Attempts', average('rushing', 'attempts')), numberRow('Yards Per Rush', total('rushing', 'avg_yards'))],
  ),
  numberRow('1st Downs', average('first_downs', 'total'), [
    numberRow('Passing', average('first_downs', 'pass')),
    numberRow('Rushing', average('first_downs', 'rush')),
    numberRow('Penalties', average('first_downs', 'penalty')),
    efficiencyRow('3rd Down', 'efficiency.thirddown'),
    efficiencyRow('4th Down', 'efficiency.fourthdown'),
  ]),
  efficiencyRow('Red Zone', 'efficiency.redzone'),
  lowerIsBetter(countRow('Penalties (Yards)', average('penalties', 'penalties'), average('penalties', 'yards'), 1)),
  lowerIsBetter(
    numberRow('Turnovers', average('other', 'turnovers'), [
      numberRow('Interceptions', average('interceptions', 'interceptions')),
      numberRow('Fumbles Lost', average('fumbles', 'lost_fumbles')),
    ]),
  ),
  sumRow('Total Plays', average('passing', 'attempts'), average('rushing', 'attempts')),
  numberRow('Kickoffs', average('kickoffs', 'kickoffs'), [
    numberRow('Returns', average('kick_returns', 'returns')),
    numberRow('Return Yards', average('kick_returns', 'yards')),
    numberRow('Yards Per Return', total('kick_returns', 'avg_yards')),
  ]),
  lowerIsBetter(
    numberRow('Punts', average('punts', 'attempts'), [
      numberRow('Returns', average('punt_returns', 'returns')),
      numberRow('Return Yards', average('punt_returns', 'yards')),
      numberRow('Yards Per Return', total('punt_returns', 'avg_yards')),
    ]),
  ),
])

/**
 * College football has 11 main rows. Its points and yardage are plain averages without rank or
 * tie, so their bars compare the values themselves. Yards per passing play is read as a finished
 * rate from the totals, where the NFL list computes it. The part names and identities are the same
 * in both lists, so a change to seasonFigures or to efficiencyRow reaches both.
 */
export const ncaafMatchupV2Definitions = withBars([
  numberRow('Points', average('other', 'points')),
  numberRow('Total Yards', average('other', 'total_yards')),
  numberRow('Yards Per Play', average('other', 'yards_per_play')),
  numberRow('Passing Yards', average('passing', 'yards'), [
    attemptsRow(
      'Completions-Attempts',
      ' - ',
      average('passing', 'completions'),
      average('passing', 'attempts'),
      total('passing', 'cmp_pct'),
    ),
    numberRow('Yards Per Passing Play', total('passing', 'avg_yards')),
    numberRow('Sacks-Yards Lost', average('passing', 'sack_yards')),
  ]),
  numberRow('Rushing Yards', average('rushing', 'yards'), [
    numberRow('Attempts', average('rushing', 'attempts')),
    numberRow('Yards Per Rush', total('rushing', 'avg_yards')),
  ]),
  numberRow('1st Downs', average('first_downs', 'total'), [
    numberRow('Passing', average('first_downs', 'pass')),
    numberRow('Rushing', average('first_downs', 'rush')),
    numberRow('Penalties', average('first_downs', 'penalty')),
    efficiencyRow('3rd Down', 'efficiency.thirddown'),
    efficiencyRow('4th Down', 'efficiency.fourthdown'),
  ]),
  lowerIsBetter(efficiencyRow('Red Zone', 'efficiency.redzone')),
  lowerIsBetter(
    countRow('Penalties (Yards)', average('penalties', 'penalties'), average('penalties', 'yards'), 1, [
      numberRow('Interceptions', average('passing', 'interceptions')),
      numberRow('Fumbles Lost', average('fumbles', 'lost_fumbles')),
    ]),
  ),
  sumRow('Total Plays', average('passing', 'attempts'), average('rushing', 'attempts')),
  numberRow('Kickoffs', average('kickoffs', 'kickoffs'), [
    numberRow('Returns', average('kick_returns', 'returns')),
    numberRow('Yards', average('kick_returns', 'yards')),
    numberRow('Yards Per Return', total('kick_returns', 'avg_yards')),
  ]),
  lowerIsBetter(
    numberRow('Punts', average('punts', 'attempts'), [
      numberRow('Returns', average('punt_returns', 'returns')),
      numberRow('Yards', average('punt_returns', 'yards')),
      numberRow('Yards Per Return', total('punt_returns', 'avg_yards')),
    ]),
  ),
])
