/*
 * Builds the settings rows for baseball hitting, pitching, fielding and game projections. Three
 * tables map a row's key to a statistic code, an identity and options; buildRows turns a table
 * into rows for one group, and pickRows takes the wanted ones by key. Here each table is built
 * once for the box score group, from which two lists are picked, and once for the season group of
 * the matchup list. The projection list mixes estimates with season records. All of this runs when
 * the module loads, so the helper constants must stand above the lists that use them.
 */
import { convertFractionToDecimal } from '../odds/spreads'
import { buildEstRunlineValue, buildRank, buildWLPValue } from './recordTexts'
import { formatText } from './formatters'
import { makeRows, pickRows, SPACE_ABOVE, WITH_BAR } from './settingRows'
import type { MatchedRows, StatisticSettingRow } from './statisticsInfo'

/** Statistic, identity and what else the row sets. */
type Definition = readonly [stat: string, idty: string, options?: Partial<StatisticSettingRow>]

/** Rows by key; the key is the label too. */
const buildRows = <Key extends string>(
  definitions: Readonly<Record<Key, Definition>>,
  group: string,
): Record<Key, StatisticSettingRow> => {
  // The cast calls the empty object a full record at once; it becomes true only through the loop,
  // which visits every key of the definitions.
  const rows = {} as Record<Key, StatisticSettingRow>
  for (const key of Object.keys(definitions) as Key[]) {
    const [stat, idty, options] = definitions[key]
    // For 'At Bat' this passes the label 'At Bat' and the single statistic 'ab/overall'. The
    // options are undefined where a definition has only two entries.
    rows[key] = makeRows(group, WITH_BAR)(key, [`${stat}/${idty}`], options)
  }
  return rows
}

/**
 * One object shared by many definitions, so changing it in place would reach all of them.
 */
const LOWER = { isLowerAdvantage: true }

/**
 * With satisfies the literal keys stay in the type, so buildRows returns a record of just these
 * names; an annotation as Record<string, Definition> would widen them to string.
 */
const HITTING_ROWS = {
  'At Bat': ['ab', 'overall'],
  'Base on Balls': ['bb', 'overall-onbase'],
  'Batting Average': ['avg', 'overall'],
  'Extra Base Hits': ['xbh', 'overall'],
  'GO/AO Ratio': ['gofo', 'overall'],
  'Ground ball Outs': ['go', 'overall-outs', LOWER],
  'Ground into DP': ['gidp', 'overall-outs', LOWER],
  'Hit by Pitch': ['hbp', 'overall-onbase'],
  Hits: ['h', 'overall-onbase'],
  Doubles: ['d', 'overall-onbase'],
  Triples: ['t', 'overall-onbase'],
  'Home Runs': ['hr', 'overall-onbase'],
  'Intentional Walks': ['ibb', 'overall-onbase'],
  Runs: ['total', 'overall-runs'],
  'Runs Batted In': ['rbi', 'overall'],
  'Sacrifice Fly': ['sacfly', 'overall-outs'],
  'Sacrifice Hit': ['sachit', 'overall-outs'],
  'Stolen Base': ['stolen', 'overall-steal'],
  Strikeouts: ['ktotal', 'overall-outs', LOWER],
  'Total Bases': ['tb', 'overall-onbase'],
  'Team RISP': ['hit_risp', 'overall'],
  'Team LOB': ['team_lob', 'overall'],
} satisfies Record<string, Definition>

export const getHittingStats = (group: string) => buildRows(HITTING_ROWS, group)

const hittingOfGame = getHittingStats('participant-game-boxscore-hitting')

/**
 * Where an entry is a pair, its first text is the key in HITTING_ROWS. 'Walks' alone would not do
 * here, as that key exists only in the pitching table.
 */
export const MLB_HITTING_TEAM_STATS = pickRows(hittingOfGame, [
  'Runs',
  'Hits',
  'Doubles',
  'Triples',
  'Home Runs',
  'Runs Batted In',
  ['Base on Balls', 'Walks'],
  'Strikeouts',
  'Stolen Base',
  'Hit by Pitch',
  'Sacrifice Hit',
  'Sacrifice Fly',
  'Ground into DP',
  'Ground ball Outs',
  'GO/AO Ratio',
])
export const MLB_PREVIEW_HITTING_TEAM_STATS = pickRows(hittingOfGame, [
  'Home Runs',
  'Hits',
  'Runs Batted In',
  'Team RISP',
  'Team LOB',
  'Stolen Base',
])
/**
 * A row is tied to its group when it is built, so the season numbers need a second set of rows;
 * hittingOfGame cannot serve for them.
 */
export const MLB_HITTING_MATCHUP = pickRows(getHittingStats('team-aggregated-season-hitting'), [
  'At Bat',
  'Runs',
  'Hits',
  'Home Runs',
  'Runs Batted In',
  'Base on Balls',
  'Strikeouts',
  'Stolen Base',
  'Batting Average',
  'Intentional Walks',
  'Hit by Pitch',
  'Sacrifice Hit',
  'Sacrifice Fly',
  'Total Bases',
  'Extra Base Hits',
  'Ground into DP',
])

/**
 * Many codes recur from the hitting table with the advantage turned round, because here they count
 * what the pitchers allowed or achieved: 'ktotal' has LOWER for hitters and not here, while 'h'
 * and 'hr' have it only here. A flag must therefore not be copied from one table to the other.
 */
const PITCHING_ROWS = {
  Balks: ['bk', 'overall', LOWER],
  Walks: ['bb', 'overall-onbase', LOWER],
  'Earned Runs': ['earned', 'overall-runs', LOWER],
  'Earned Run Average': ['era', 'overall', LOWER],
  'Fly Outs': ['fo', 'overall-outs', LOWER],
  'Ground ball Outs': ['go', 'overall-outs'],
  'Ground into Double Play': ['gidp', 'overall-outs', { label: 'Ground into DP' }],
  'Hits Allowed': ['h', 'overall-onbase', LOWER],
  Hold: ['hold', 'overall-games'],
  'Home Runs Allowed': ['hr', 'overall-onbase', LOWER],
  'Hit Batters': ['hbp', 'overall-onbase', LOWER],
  'Innings Pitched': ['ip_2', 'overall', LOWER],
  'Intentional Walks': ['ibb', 'overall-onbase', LOWER],
  Pickoffs: ['pickoff', 'overall-steal'],
  'Pitches Thrown': ['pitch_count', 'overall', LOWER],
  'Total Runs': ['total', 'overall-runs', LOWER],
  Shutout: ['shutout', 'overall-games'],
  Strikeouts: ['ktotal', 'overall-outs'],
  'Batters Faced': ['bf', 'overall', LOWER],
  WHIP: ['whip', 'overall', LOWER],
  'Wild Pitches': ['wp', 'overall', LOWER],
  'Blown Save': ['blown_save', 'overall-games'],
} satisfies Record<string, Definition>

export const getPitchingStats = (group: string) => buildRows(PITCHING_ROWS, group)

const pitchingOfGame = getPitchingStats('participant-game-boxscore-pitching')

export const MLB_PITCHING_TEAM_STATS = pickRows(pitchingOfGame, [
  'Hits Allowed',
  ['Total Runs', 'Runs Allowed'],
  ['Earned Runs', 'Earned Runs Allowed'],
  'Home Runs Allowed',
  ['Hit Batters', 'Hit Batsman'],
  'Walks',
  'Strikeouts',
  'WHIP',
  ['Batters Faced', 'Total Batters Faced'],
  'Pitches Thrown',
  'Intentional Walks',
  'Wild Pitches',
  'Balks',
  'Ground into Double Play',
  ['Ground ball Outs', 'Ground Outs'],
])
export const MLB_PREVIEW_PITCHING_TEAM_STATS = pickRows(pitchingOfGame, [
  'Strikeouts',
  'Walks',
  'Total Runs',
  'Earned Runs',
  'Blown Save',
  'Batters Faced',
])
export const MLB_PITCHING_MATCHUP = pickRows(getPitchingStats('team-aggregated-season-pitching'), [
  'Earned Run Average',
  'Innings Pitched',
  'Hits Allowed',
  'Total Runs',
  'Earned Runs',
  'Home Runs Allowed',
  'Walks',
  'Strikeouts',
  'WHIP',
  'Shutout',
  'Intentional Walks',
  'Hold',
  'Ground into Double Play',
  'Ground ball Outs',
  'Fly Outs',
  'Wild Pitches',
  'Balks',
  'Pickoffs',
  'Pitches Thrown',
])

/**
 * The keys stay long and unambiguous for the lists below, while a label in the options carries the
 * shorter text. Rows that need both a label and the lower advantage write out the flag instead of
 * using LOWER.
 */
const FIELDING_ROWS = {
  'Caught Stealing by a Catcher': ['caught', 'overall-steal', { label: 'Caught Stealing (C)' }],
  'Double Plays': ['dp', 'overall'],
  Errors: ['error', 'overall', LOWER],
  'Fielding Percentage': ['fpct', 'overall'],
  'Passed Balls': ['pb', 'overall', LOWER],
  Putout: ['po', 'overall'],
  'Stolen Base Percentage': ['pct', 'overall-steal', { label: 'Stolen Base %', isLowerAdvantage: true }],
  'Stolen Bases Allowed by a Catcher': [
    'stolen',
    'overall-steal',
    { label: 'Stolen Bases Allowed', isLowerAdvantage: true },
  ],
  'Total Assists': ['a', 'overall'],
  'Total Chances': ['tc', 'overall'],
  'Wild Pitches': ['c_wp', 'overall'],
  Pickoffs: ['pickoff', 'overall-steal'],
} satisfies Record<string, Definition>

export const getFieldingStats = (group: string) => buildRows(FIELDING_ROWS, group)

const fieldingOfGame = getFieldingStats('participant-game-boxscore-fielding')

export const MLB_FIELDING_TEAM_STATS = pickRows(fieldingOfGame, [
  'Total Chances',
  'Total Assists',
  'Errors',
  'Double Plays',
  'Stolen Bases Allowed by a Catcher',
  'Caught Stealing by a Catcher',
  'Passed Balls',
  'Wild Pitches',
])
export const MLB_PREVIEW_FIELDING_TEAM_STATS = pickRows(fieldingOfGame, [
  'Errors',
  'Double Plays',
  'Passed Balls',
  'Wild Pitches',
  'Pickoffs',
])
export const MLB_FIELDING_MATCHUP = pickRows(getFieldingStats('team-aggregated-season-fielding'), [
  'Total Chances',
  'Putout',
  'Total Assists',
  'Errors',
  'Double Plays',
  'Stolen Bases Allowed by a Catcher',
  'Caught Stealing by a Catcher',
  'Stolen Base Percentage',
  'Passed Balls',
  'Wild Pitches',
  'Fielding Percentage',
])

const estimate = makeRows('participant-est', WITH_BAR)
/**
 * Gives 50 whatever the two values are. Money lines and run lines carry signs, so a share of their
 * sum would say nothing: -150 and 130 add up to -20.
 */
const EVEN_BARS: Partial<StatisticSettingRow> = { calculatePercentage: () => 50 }

/** Quarter fractions are read too. Whoever gets points or pays more than even is the underdog. */
const isUnderDogByValue = ([row]: MatchedRows): boolean => Number(convertFractionToDecimal(row?.val)) >= 0

/**
 * Shared by the three edge rows; the OU row spreads it first and then replaces getFormat, so the
 * spread has to stay in front.
 */
const EDGE: Partial<StatisticSettingRow> = {
  ...EVEN_BARS,
  allowHide: true,
  // Only a value that is literally '-' marks the underdog. A side without a row gives undefined
  // here and is not marked, although formatText shows '-' for it as well.
  isUnderDog: ([row]) => row?.val === '-',
  getFormat: formatText,
}

/**
 * The order is a contract with getFormat in record, which takes the found rows by position. With
 * '401' the matchers are 'win/401', 'lose/401', 'push/401' and 'rank/401'; values of 10, 6, 1 and
 * 3 read '10-6-1 (3rd)'.
 */
const RECORD_STATS = ['win', 'lose', 'push', 'rank']

/** The market type's id is the identity of its record. */
const record = (label: string, mtid: string, options?: Partial<StatisticSettingRow>): StatisticSettingRow =>
  makeRows('wlp-result-season', WITH_BAR)(
    label,
    RECORD_STATS.map((stat) => `${stat}/${mtid}`),
    { getFormat: ([win, lose, push, rank]) => `${buildWLPValue(win, lose, push)} ${buildRank(rank)}`, ...options },
  )

export const BASEBALL_GAME_PROJECTION_STATS: StatisticSettingRow[] = [
  estimate('Away/Home Est. ML.', ['estmoneylineestimate'], { ...EVEN_BARS, isUnderDog: isUnderDogByValue }),
  estimate('Away/Home Est. RL.', ['estline'], {
    ...EVEN_BARS,
    isUnderDog: isUnderDogByValue,
    // Takes the first row out of the array, since the text builder wants a single row: '-1.5' is
    // shown as '-1½'.
    getFormat: ([row]) => buildEstRunlineValue(row),
  }),
  estimate('Money Line Edge', ['mledge'], EDGE),
  estimate('Runline Edge', ['rledge'], EDGE),
  estimate('OU Edge', ['totaledge'], {
    ...EDGE,
    allowHideValue: 'Under',
    // A '-' is turned into the word that allowHideValue also holds, so the two texts belong
    // together. Other values go through formatText, which means that a side without a row still
    // shows '-'.
    getFormat: (rows) => (rows[0]?.val === '-' ? 'Under' : formatText(rows)),
  }),
  record('Against the Spread', '401', SPACE_ABOVE),
  record('Win - Loss', '83'),
  {
    ...WITH_BAR,
    label: 'Over / Under',
    statistics: ['over', 'under', 'push'].map((result) => ({
      stat: 'count',
      idty: '402',
      grp: `wlp-result-${result}-season`,
    })),
    // Unlike the rows from record, the three counts share one statistic and identity and differ
    // only in their group, which is why this row is written out by hand. The order over, under,
    // push must match the array above: 8, 7 and 1 read '8-7-1', and a push count of 0 is left out.
    getFormat: ([over, under, push]) => buildWLPValue(over, under, push),
  },
]
