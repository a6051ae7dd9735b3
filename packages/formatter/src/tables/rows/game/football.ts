/*
 * Defines the rows for a single football game in two lists, because the stat names and identities
 * of college games differ from the others. Each row joins a title, a formatter and the figures it
 * needs, and may carry detail rows beneath it. Where a row passes key names to a formatter, as
 * getSubtraction('receiving', 'sackYards') does, they must match the keys of the figures beside
 * it. Some values are read in one list and worked out in the other: total plays come from
 * 'play_count' in the first, while college adds passing and rushing attempts, so 35 and 25 give
 * 60.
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
} from '../../rowMakers'
import { getRawValue, getSubtraction, getYardsPerPassingPlay, getYardsPerPlay } from '../../valueFormatters'

/**
 * Reads from the event's own participant record instead of the box score. Only the points of the
 * default list come from here; the college list takes its points from the box score under identity
 * 0. The identity is fixed at 0, so stats that are split by kind of play cannot be reached through
 * this helper and need box.
 */
const event = (stat: string): Figure => ({ matchup: ({ partid }) => [partid, 'event-participant', 0, stat] })

/** Identity 0 holds the totals. */
const box = (identity: string | 0, stat: string): Figure => ({
  // The identity picks a section within the box score of one participant: for participant 12,
  // box('rushing', 'yards') gives [12, 'participant-game-boxscore', 'rushing', 'yards']. The
  // sections are named differently in the two lists, such as 'efficiency-redzone' and
  // 'redzone-efficiency', or 'punts' and 'punting', so a row copied from one list to the other
  // needs both its identity and its stat changed. In quotientRow the yards come first and the
  // attempts second: 120 yards on 30 attempts are 4 per rush.
  matchup: ({ partid }) => [partid, 'participant-game-boxscore', identity, stat],
})

/** The NFL's rows; other leagues without rows of their own get them as well. */
export const DEFAULT_GAME_STATISTICS = withBars([
  numberRow('Points', event('points')),
  numberRow('Total Yards', box(0, 'total_yards')),
  numberRow('Yards Per Play', box(0, 'avg_gain')),
  row(
    'Passing Yards',
    getSubtraction('receiving', 'sackYards'),
    { receiving: box('receiving', 'yards'), sackYards: box('passing', 'sack_yards') },
    [
      attemptsRow('Completions-Attempts', ' - ', box('passing', 'completions'), box('passing', 'attempts')),
      row('Yards Per Passing Play', getYardsPerPassingPlay('yards', 'attempts', 'sacks', 'sackYards'), {
        yards: box('receiving', 'yards'),
        attempts: box('passing', 'attempts'),
        sacks: box('passing', 'sacks'),
        sackYards: box('passing', 'sack_yards'),
      }),
    ],
  ),
  countRow('Sacks (Yards)', box('passing', 'sacks'), box('passing', 'sack_yards'), 0),
  numberRow('Rushing Yards', box('rushing', 'yards'), [
    numberRow('Attempts', box('rushing', 'attempts')),
    quotientRow('Yards Per Rush', box('rushing', 'yards'), box('rushing', 'attempts')),
  ]),
  numberRow('1st Downs', box('first-downs', 'total'), [
    numberRow('Passing', box('first-downs', 'pass')),
    numberRow('Rushing', box('first-downs', 'rush')),
    numberRow('Penalties', box('first-downs', 'penalty')),
    attemptsRow('3rd Down', '/', box('efficiency-thirddown', 'successes'), box('efficiency-thirddown', 'attempts')),
    attemptsRow('4th Down', '/', box('efficiency-fourthdown', 'successes'), box('efficiency-fourthdown', 'attempts')),
  ]),
  attemptsRow('Red Zone', '/', box('efficiency-redzone', 'successes'), box('efficiency-redzone', 'attempts')),
  lowerIsBetter(countRow('Penalties (Yards)', box('penalties', 'penalties'), box('penalties', 'yards'), 1)),
  lowerIsBetter(
    numberRow('Turnovers', box(0, 'turnovers'), [
      numberRow('Interceptions', box('passing', 'interceptions')),
      numberRow('Fumbles Lost', box(0, 'lost_fumbles')),
    ]),
  ),
  numberRow('Total Plays', box(0, 'play_count')),
  row('Time of Possession', getRawValue, { value: box(0, 'possession_time') }),
  numberRow('Kickoffs', box('kickoffs', 'kickoffs'), [
    numberRow('Returns', box('kick-returns', 'returns')),
    numberRow('Return Yards', box('kick-returns', 'yards')),
  ]),
  lowerIsBetter(
    countRow('Punts (Avg)', box('punts', 'attempts'), box('punts', 'avg_yards'), 1, [
      numberRow('Returns', box('punt-returns', 'returns')),
      numberRow('Average Return Yards', box('punt-returns', 'avg_yards')),
    ]),
  ),
])

/** The service names the statistics of college games in its own way. */
export const NCAAF_GAME_STATISTICS = withBars([
  numberRow('Points', box(0, 'points')),
  numberRow('Total Yards', box(0, 'yds')),
  row('Yards Per Play', getYardsPerPlay('yards', 'passingAtt', 'rushingAtt'), {
    passingAtt: box('passing', 'att'),
    rushingAtt: box('rushing', 'att'),
    yards: box(0, 'yds'),
  }),
  numberRow('Passing Yards', box('passing', 'yds'), [
    attemptsRow('Completions-Attempts', ' - ', box('passing', 'cmp'), box('passing', 'att')),
    quotientRow('Yards Per Passing Play', box('passing', 'yds'), box('passing', 'att')),
    numberRow('Sacks-Yards Lost', box('passing', 'sk_yds')),
  ]),
  numberRow('Rushing Yards', box('rushing', 'yds'), [
    numberRow('Attempts', box('rushing', 'att')),
    quotientRow('Yards Per Rush', box('rushing', 'yds'), box('rushing', 'att')),
  ]),
  numberRow('1st Downs', box('first-downs', 'num'), [
    numberRow('Passing', box('first-downs', 'pass')),
    numberRow('Rushing', box('first-downs', 'rush')),
    numberRow('Penalties', box('first-downs', 'pen')),
    attemptsRow('3rd Down', '/', box('third-down-efficiency', 'conv'), box('third-down-efficiency', 'att')),
    attemptsRow('4th Down', '/', box('fourth-down-efficiency', 'conv'), box('fourth-down-efficiency', 'att')),
  ]),
  attemptsRow('Red Zone', '/', box('redzone-efficiency', 'conv'), box('redzone-efficiency', 'att')),
  countRow('Penalties (Yards)', box('penalty', 'num'), box('penalty', 'yds'), 1, [
    numberRow('Interceptions', box('passing', 'int')),
    numberRow('Fumbles Lost', box('fumbles', 'lost')),
  ]),
  sumRow('Total Plays', box('passing', 'att'), box('rushing', 'att')),
  row('Time of Possession', getRawValue, { value: box(0, 'time') }),
  numberRow('Kickoffs', box('kickoffs', 'kicks'), [
    numberRow('Returns', box('kick-return', 'returns')),
    numberRow('Total Return Yards', box('kick-return', 'yds')),
    quotientRow('Average per Return', box('kick-return', 'yds'), box('kick-return', 'returns')),
  ]),
  lowerIsBetter(
    countRow('Punts (Avg)', box('punting', 'punts'), box('punting', 'avg'), 1, [
      numberRow('Returns', box('punt-return', 'returns')),
      numberRow('Total Return Yards', box('punt-return', 'yds')),
      quotientRow('Average per Return', box('punt-return', 'yds'), box('punt-return', 'returns')),
    ]),
  ),
])
