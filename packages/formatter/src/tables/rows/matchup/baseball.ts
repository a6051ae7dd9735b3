/*
 * Defines the rows that compare two baseball teams over a season, in one list each for hitting,
 * fielding and pitching. The path is built as for a single game, from participant, group, identity
 * and stat, but the group holds team aggregates and depends on the side's season type. Averages
 * and rates such as 'avg', 'era', 'whip' and 'fpct' are read as they are, not worked out from
 * other rows.
 */
import { lowerIsBetter, numberRow, withBars, type Figure } from '../../rowMakers'

/**
 * Fixes the family name first, so that each row has to give only its identity and stat.
 */
const family =
  (name: string) =>
  (identity: string, stat: string): Figure => ({
    // The season type is read from the side when the path is asked for, so the same row serves
    // every type. With a season type of 'regular', hitting reads from
    // 'team-aggregated-regular-hitting'.
    matchup: ({ partid, seasonType }) => [partid, `team-aggregated-${seasonType}-${name}`, identity, stat],
  })

const hitting = family('hitting')
const pitching = family('pitching')
const fielding = family('fielding')

/**
 * Whether a low number is good depends on the family and not on the stat name: 'ktotal' is
 * lowerIsBetter for hitters and plain for pitchers, and 'stolen' is plain for hitting and
 * lowerIsBetter for fielding. The direction also differs from the single-game lists in places, as
 * hitters' strikeouts are plain there, so rows should not be copied between them unchecked.
 */
export const mlbMatchupDefinitions = {
  HITTING: withBars([
    numberRow('At Bat', hitting('overall', 'ab')),
    numberRow('Runs', hitting('overall-runs', 'total')),
    numberRow('Hits', hitting('overall-onbase', 'h')),
    numberRow('Home Runs', hitting('overall-onbase', 'hr')),
    numberRow('Runs Batted In', hitting('overall', 'rbi')),
    numberRow('Base on Balls', hitting('overall-onbase', 'bb')),
    lowerIsBetter(numberRow('Strikeouts', hitting('overall-outs', 'ktotal'))),
    numberRow('Stolen Base', hitting('overall-steal', 'stolen')),
    numberRow('Batting Average', hitting('overall', 'avg')),
    numberRow('Intentional Walks', hitting('overall-onbase', 'ibb')),
    numberRow('Hit by Pitch', hitting('overall-onbase', 'hbp')),
    numberRow('Sacrifice Hit', hitting('overall-outs', 'sachit')),
    numberRow('Sacrifice Fly', hitting('overall-outs', 'sacfly')),
    numberRow('Total Bases', hitting('overall-onbase', 'tb')),
    numberRow('Extra Base Hits', hitting('overall', 'xbh')),
    lowerIsBetter(numberRow('Ground into DP', hitting('overall-outs', 'gidp'))),
  ]),
  FIELDING: withBars([
    numberRow('Total Chances', fielding('overall', 'tc')),
    numberRow('Putout', fielding('overall', 'po')),
    numberRow('Total Assists', fielding('overall', 'a')),
    lowerIsBetter(numberRow('Errors', fielding('overall', 'error'))),
    numberRow('Double Plays', fielding('overall', 'dp')),
    lowerIsBetter(numberRow('Stolen Bases Allowed', fielding('overall-steal', 'stolen'))),
    numberRow('Caught Stealing (C)', fielding('overall-steal', 'caught')),
    lowerIsBetter(numberRow('Stolen Base %', fielding('overall-steal', 'pct'))),
    lowerIsBetter(numberRow('Passed Balls', fielding('overall', 'pb'))),
    numberRow('Wild Pitches', fielding('overall', 'c_wp')),
    numberRow('Fielding Percentage', fielding('overall', 'fpct')),
  ]),
  PITCHING: withBars([
    lowerIsBetter(numberRow('Earned Run Average', pitching('overall', 'era'))),
    lowerIsBetter(numberRow('Innings Pitched', pitching('overall', 'ip_2'))),
    lowerIsBetter(numberRow('Hits Allowed', pitching('overall-onbase', 'h'))),
    lowerIsBetter(numberRow('Total Runs', pitching('overall-runs', 'total'))),
    lowerIsBetter(numberRow('Earned Runs', pitching('overall-runs', 'earned'))),
    lowerIsBetter(numberRow('Home Runs Allowed', pitching('overall-onbase', 'hr'))),
    lowerIsBetter(numberRow('Walks', pitching('overall-onbase', 'bb'))),
    numberRow('Strikeouts', pitching('overall-outs', 'ktotal')),
    lowerIsBetter(numberRow('WHIP', pitching('overall', 'whip'))),
    numberRow('Shutout', pitching('overall-games', 'shutout')),
    lowerIsBetter(numberRow('Intentional Walks', pitching('overall-onbase', 'ibb'))),
    numberRow('Hold', pitching('overall-games', 'hold')),
    numberRow('Ground into DP', pitching('overall-outs', 'gidp')),
    numberRow('Ground ball Outs', pitching('overall-outs', 'go')),
    lowerIsBetter(numberRow('Fly Outs', pitching('overall-outs', 'fo'))),
    lowerIsBetter(numberRow('Wild Pitches', pitching('overall', 'wp'))),
    lowerIsBetter(numberRow('Balks', pitching('overall', 'bk'))),
    numberRow('Pickoffs', pitching('overall-steal', 'pickoff')),
    lowerIsBetter(numberRow('Pitches Thrown', pitching('overall', 'pitch_count'))),
  ]),
}
