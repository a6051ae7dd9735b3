/*
 * Builds the hockey rows of the second matchup table, which serves two teams as well as a team
 * beside its league. Each stat gets its paths from seasonFigures, with the part of the record
 * placed inside the identity. Two goaltending rows need a different stat name on the team's path,
 * so a small helper swaps that one path.
 */
import { lowerIsBetter, numberRow, percentRow, withBars } from '../../rowMakers'
import { seasonFigures } from './seasonFigures'

/**
 * The suffix for averages is added after this identity, so a matchup reads
 * "own_record.statistics.total.average", while a team and its league read
 * "own_record.statistics.total".
 */
const { average, total } = seasonFigures((part) => `own_record.${part}.total`)

/** A team's totals name what its goaltenders faced in another way than its averages and its league do. */
const againstGoal = (stat: string) => ({
  ...average('goaltending', stat),
  team: average('goaltending', `total_${stat}`).team,
})

/**
 * The win rate is the one row read through total, because a rate has no average; the first hockey
 * table derives the same row from faceoffs won and faceoffs taken. Goals against is marked as
 * better when lower: 30 against 90 gives the side with 30 a bar of 75.
 */
export const hockeyMatchupV2Definitions = withBars([
  numberRow('Goals', average('statistics', 'goals')),
  numberRow('Shots', average('statistics', 'shots')),
  numberRow('Missed Shots', average('statistics', 'missed_shots')),
  numberRow('Assists', average('statistics', 'assists')),
  numberRow('Penalties', average('statistics', 'penalties')),
  numberRow('Penalty Minutes', average('statistics', 'penalty_minutes')),
  numberRow('Hits', average('statistics', 'hits')),
  numberRow('Giveaways', average('statistics', 'giveaways')),
  numberRow('Takeaways', average('statistics', 'takeaways')),
  numberRow('Blocked Shots', average('statistics', 'blocked_shots')),
  numberRow('Power Plays', average('statistics', 'powerplays')),
  numberRow('Faceoffs', average('statistics', 'faceoffs')),
  numberRow('Faceoffs Won', average('statistics', 'faceoffs_won')),
  numberRow('Faceoffs Lost', average('statistics', 'faceoffs_lost')),
  percentRow('Faceoff Win %', total('statistics', 'faceoff_win_pct')),
  numberRow('Shots Against', againstGoal('shots_against')),
  lowerIsBetter(numberRow('Goals Against', againstGoal('goals_against'))),
  numberRow('Saves', average('goaltending', 'saves')),
])
