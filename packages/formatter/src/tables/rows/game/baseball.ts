/*
 * Defines the box score rows of a single baseball game, split into hitting, pitching and fielding,
 * each with a full and a preview list. A row pairs a title with a figure, and the figure is a
 * function that gives the lookup path once a side is known. The three helpers made by family
 * differ only in the group they read, so the same stat name can mean opposite things in two lists.
 */
import { lowerIsBetter, numberRow, withBars, type Figure } from '../../rowMakers'

/**
 * Works in two steps: the name fixes the group once, then each row adds its identity and stat.
 * Nothing is looked up while the lists are built.
 */
const family =
  (name: string) =>
  (identity: string, stat: string): Figure => ({
    // For participant 12, hitting('overall-onbase', 'h') gives [12,
    // 'participant-game-boxscore-hitting', 'overall-onbase', 'h']. The season plays no part, since
    // the figures belong to one game.
    matchup: ({ partid }) => [partid, `participant-game-boxscore-${name}`, identity, stat],
  })

const hitting = family('hitting')
const pitching = family('pitching')
/**
 * Takes its stolen bases from the same identity and stat as hitting does, but here they count
 * against the team, so that row is wrapped in lowerIsBetter.
 */
const fielding = family('fielding')

/**
 * The keys are the group names by which the selector for game statistics picks a list, so renaming
 * one makes the lookup miss and fall through to other rows. Direction depends on the list: 'gidp'
 * is lowerIsBetter for hitting and plain for pitching, and 'h' is the reverse. The preview lists
 * are not mere extracts, as they also hold rows the full ones lack, such as 'hit_risp',
 * 'team_lob', 'blown_save' and 'pickoff'. A row that stands in both lists is written twice and has
 * to be changed in both.
 */
export const MLB_GAME_STATISTICS = {
  HITTING: withBars([
    numberRow('Runs', hitting('overall-runs', 'total')),
    numberRow('Hits', hitting('overall-onbase', 'h')),
    numberRow('Doubles', hitting('overall-onbase', 'd')),
    numberRow('Triples', hitting('overall-onbase', 't')),
    numberRow('Home Runs', hitting('overall-onbase', 'hr')),
    numberRow('Runs Batted In', hitting('overall', 'rbi')),
    numberRow('Walks', hitting('overall-onbase', 'bb')),
    numberRow('Intentional Walks', hitting('overall-onbase', 'ibb')),
    numberRow('Strikeouts', hitting('overall-outs', 'ktotal')),
    numberRow('Stolen Base', hitting('overall-steal', 'stolen')),
    numberRow('Hit by Pitch', hitting('overall-onbase', 'hbp')),
    numberRow('Sacrifice Hit', hitting('overall-outs', 'sachit')),
    numberRow('Sacrifice Fly', hitting('overall-outs', 'sacfly')),
    lowerIsBetter(numberRow('Ground into DP', hitting('overall-outs', 'gidp'))),
    lowerIsBetter(numberRow('Ground ball Outs', hitting('overall-outs', 'go'))),
    numberRow('GO/AO Ratio', hitting('overall', 'gofo')),
  ]),
  PITCHING: withBars([
    lowerIsBetter(numberRow('Hits Allowed', pitching('overall-onbase', 'h'))),
    lowerIsBetter(numberRow('Runs Allowed', pitching('overall-runs', 'total'))),
    lowerIsBetter(numberRow('Earned Runs Allowed', pitching('overall-runs', 'earned'))),
    lowerIsBetter(numberRow('Home Runs Allowed', pitching('overall-onbase', 'hr'))),
    lowerIsBetter(numberRow('Hit Batsman', pitching('overall-onbase', 'hbp'))),
    lowerIsBetter(numberRow('Walks', pitching('overall-onbase', 'bb'))),
    numberRow('Strikeouts', pitching('overall-outs', 'ktotal')),
    lowerIsBetter(numberRow('WHIP', pitching('overall', 'whip'))),
    lowerIsBetter(numberRow('Total Batters Faced', pitching('overall', 'bf'))),
    lowerIsBetter(numberRow('Pitches Thrown', pitching('overall', 'pitch_count'))),
    lowerIsBetter(numberRow('Intentional Walks', pitching('overall-onbase', 'ibb'))),
    lowerIsBetter(numberRow('Wild Pitches', pitching('overall', 'wp'))),
    lowerIsBetter(numberRow('Balks', pitching('overall', 'bk'))),
    numberRow('Ground into DP', pitching('overall-outs', 'gidp')),
    numberRow('Ground Outs', pitching('overall-outs', 'go')),
  ]),
  FIELDING: withBars([
    numberRow('Total Chances', fielding('overall', 'tc')),
    numberRow('Total Assists', fielding('overall', 'a')),
    lowerIsBetter(numberRow('Errors', fielding('overall', 'error'))),
    numberRow('Double Plays', fielding('overall', 'dp')),
    lowerIsBetter(numberRow('Stolen Bases Allowed', fielding('overall-steal', 'stolen'))),
    numberRow('Caught Stealing (C)', fielding('overall-steal', 'caught')),
    lowerIsBetter(numberRow('Passed Balls', fielding('overall', 'pb'))),
    numberRow('Wild Pitches', fielding('overall', 'c_wp')),
  ]),
  PREVIEW_HITTING: withBars([
    numberRow('Home Runs', hitting('overall-onbase', 'hr')),
    numberRow('Hits', hitting('overall-onbase', 'h')),
    numberRow('Runs Batted In', hitting('overall', 'rbi')),
    numberRow('Team RISP', hitting('overall', 'hit_risp')),
    numberRow('Team LOB', hitting('overall', 'team_lob')),
    numberRow('Stolen Base', hitting('overall-steal', 'stolen')),
  ]),
  PREVIEW_PITCHING: withBars([
    numberRow('Strikeouts', pitching('overall-outs', 'ktotal')),
    lowerIsBetter(numberRow('Walks', pitching('overall-onbase', 'bb'))),
    lowerIsBetter(numberRow('Total Runs', pitching('overall-runs', 'total'))),
    lowerIsBetter(numberRow('Earned Runs', pitching('overall-runs', 'earned'))),
    lowerIsBetter(numberRow('Blown Save', pitching('overall-games', 'blown_save'))),
    lowerIsBetter(numberRow('Batters Faced', pitching('overall', 'bf'))),
  ]),
  PREVIEW_FIELDING: withBars([
    lowerIsBetter(numberRow('Errors', fielding('overall', 'error'))),
    numberRow('Double Plays', fielding('overall', 'dp')),
    lowerIsBetter(numberRow('Passed Balls', fielding('overall', 'pb'))),
    numberRow('Wild Pitches', fielding('overall', 'c_wp')),
    numberRow('Pickoffs', fielding('overall-steal', 'pickoff')),
  ]),
}
