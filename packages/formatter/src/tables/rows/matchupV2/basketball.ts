/*
 * Builds the basketball rows of the second matchup table: one list for the sport, a longer one for
 * the NBA, and the NBA's rows divided into an offensive and a defensive group. A stat name is
 * turned into three paths, for a matchup, a team and its league, and the rows made from them are
 * held in constants. The lists are then put together from those shared rows, so a change to one
 * row shows in each list that holds it.
 */
import { numberRow, row, withBars, type Figure } from '../../rowMakers'
import { getPercentageFromFraction } from '../../valueFormatters'

/** Averages have identities, and sometimes names, of their own; team and league read the same totals. */
const figure = (
  stat: string,
  { total = 'own_record.total', average = 'own_record.average', averageStat = stat } = {},
): Figure => ({
  // averageStat falls back on stat, so a second name is given just where the averages spell a
  // statistic differently: offensive rebounds are read as "off_rebounds" here and as
  // "offensive_rebounds" in the two paths below.
  matchup: ({ partid }) => [partid, average, averageStat],
  team: ({ partid }) => [partid, total, stat],
  // The league's path has no participant in front and is one key shorter than the team's.
  league: () => [total, stat],
})

/**
 * A percentage is read from the totals in a matchup too, so the average identity is pointed at
 * "own_record.total" and all three paths end at the same statistic.
 */
const percentageRow = (title: string, stat: string) =>
  row(title, getPercentageFromFraction, { value: figure(stat, { average: 'own_record.total' }) })

/**
 * These figures lie under "own_record.other", and both identities have to be replaced together or
 * a matchup would go on reading "own_record.average".
 */
const otherRow = (title: string, stat: string) =>
  numberRow(title, figure(stat, { total: 'own_record.other', average: 'own_record.other.average' }))

const points = numberRow('Points', figure('points'))
const shooting = [
  numberRow('Field Goals Made', figure('field_goals_made')),
  numberRow('Field Goals Attempted', figure('field_goals_att')),
  percentageRow('Field Goal Percentage', 'field_goals_pct'),
  numberRow('3 Point Field Goals Made', figure('three_points_made')),
  numberRow('3 Point Field Goals Attempted', figure('three_points_att')),
  percentageRow('3 Point Field Goal Percentage', 'three_points_pct'),
  numberRow('Free Throws Made', figure('free_throws_made')),
  numberRow('Free Throws Attempted', figure('free_throws_att')),
  percentageRow('Free Throw Percentage', 'free_throws_pct'),
]
const rebounds = numberRow('Rebounds', figure('rebounds'))
const offensiveRebounds = numberRow('Offensive Rebounds', figure('offensive_rebounds', { averageStat: 'off_rebounds' }))
const defensiveRebounds = numberRow('Defensive Rebounds', figure('defensive_rebounds', { averageStat: 'def_rebounds' }))
const assists = numberRow('Assists', figure('assists'))
const turnovers = numberRow('Turnovers', figure('turnovers'))
const steals = numberRow('Steals', figure('steals'))
const blocks = numberRow('Blocks', figure('blocks'))
const personalFouls = numberRow('Personal Fouls', figure('personal_fouls'))
// The service's own spelling.
const possessions = otherRow('Possessions', 'possesions')
const defensiveRating = otherRow('Defensive Rating', 'def_rating')
const offensiveRating = otherRow('Offensive Rating', 'off_rating')

/**
 * Shared by the general and the NBA list, which differ in what they place around it: 1 + 9 + 8
 * rows make 18, and possessions and the two ratings bring the NBA to 21.
 */
const play = [rebounds, offensiveRebounds, defensiveRebounds, assists, turnovers, steals, blocks, personalFouls]

export const basketballMatchupV2Definitions = withBars([points, ...shooting, ...play])

export const nbaMatchupV2Definitions = withBars([
  points,
  ...shooting,
  possessions,
  ...play,
  defensiveRating,
  offensiveRating,
])

/**
 * The keys are the group names that a caller passes to the selector. The 21 NBA rows are split
 * without overlap, 17 here and 4 below, so a new NBA row has to be added to a group as well to
 * appear in one.
 */
export const nbaMatchupV2Groups = {
  OFFENSIVE: withBars([
    points,
    rebounds,
    ...shooting,
    possessions,
    offensiveRebounds,
    assists,
    turnovers,
    personalFouls,
    offensiveRating,
  ]),
  DEFENSIVE: withBars([defensiveRebounds, steals, blocks, defensiveRating]),
}
