/*
 * Builds the rows of the predictions table and files them by league id. Helpers turn a stat name
 * into a path, and the number of keys in it differs by sport: football uses participant, group and
 * stat, basketball and hockey add an entity, and baseball adds an identity as well. Baseball joins
 * estimates with betting records, whose formatters supply the season that their paths need. The
 * index built for a league must have the same depth as its paths, or nothing is found.
 */
import { MLB, NBA, NCAAB, NCAAF, NFL, NHL } from '../../core/constants/leagueIds'
import { getHalfPercentage, getPercentageValues } from '../barShares'
import type { ComparisonRowDefinition, RowsById, UnderDogMode } from '../comparisonTable'
import { lowerIsBetter, numberRow, row, withBars, type Figure } from '../rowMakers'
import { getWLPMultiplicity, getWLPTotal } from '../seasonRecords'
import {
  getDefRebounds,
  getEstRunLine,
  getNumber,
  getParticipantShortName,
  getRawValue,
  type ValueFormatter,
} from '../valueFormatters'

/** Baseball's rows lie one level deeper than the other sports', whose identities don't matter. */
const baseballEstimate = (stat: string): Figure => ({
  matchup: ({ partid }) => [partid, 'participant-est', 'eventparticipant', 0, stat],
})

const seasonResult = (group: string, mtid: number, stat: string): Figure => ({
  // The season is set by the record formatters while they read, so a row with this figure needs
  // one of them. For "REG" the group becomes "wlp-result-reg"; a type other than "PRE" or "REG"
  // reads "reg" and "pst" one after the other and adds them up.
  matchup: ({ partid, season }) => [partid, `${group}-${season}`, 'teambyleague', mtid, stat],
})

/**
 * The keys win, lose, push and rank are the field names that getWLPMultiplicity picks out of the
 * record; a renamed key would read as a missing figure.
 */
const recordRow = (title: string, mtid: number) =>
  row(title, getWLPMultiplicity, {
    win: seasonResult('wlp-result', mtid, 'win'),
    lose: seasonResult('wlp-result', mtid, 'lose'),
    push: seasonResult('wlp-result', mtid, 'push'),
    rank: seasonResult('wlp-result', mtid, 'rank'),
  })

/** What is estimated for one side says nothing about the size of the other: the bar stays even. */
const estimateRow = (
  title: string,
  getValue: ValueFormatter,
  stat: string,
  underDogMode: UnderDogMode,
): ComparisonRowDefinition => ({
  ...row(title, getValue, { value: baseballEstimate(stat) }),
  getPercentage: getHalfPercentage,
  underDogMode,
})

/**
 * An underdog is marked in two ways. With "byPositive" it is the side whose figure is above zero,
 * so 130 against -150 marks the first; with "byEmpty" it is the side without an edge. For the
 * over/under edge "Under" counts as an empty value, so a row that holds nothing else is dropped
 * when empty rows are hidden. Over, push and under are three groups that share the stat name
 * "count".
 */
const mlbRows = withBars([
  estimateRow('Away/Home Est. ML.', getNumber, 'moneylineestimate', 'byPositive'),
  estimateRow('Away/Home Est. RL.', getEstRunLine, 'line', 'byPositive'),
  estimateRow('Money Line Edge', getParticipantShortName, 'mledge', 'byEmpty'),
  estimateRow('Runline Edge', getParticipantShortName, 'rledge', 'byEmpty'),
  { ...estimateRow('OU Edge', getRawValue, 'totaledge', 'byEmpty'), emptyValue: 'Under' },
  recordRow('Against the Spread', 401),
  recordRow('Win - Loss', 83),
  row('Over / Under', getWLPTotal, {
    over: seasonResult('wlp-result-over', 402, 'count'),
    push: seasonResult('wlp-result-push', 402, 'count'),
    under: seasonResult('wlp-result-under', 402, 'count'),
  }),
])

/**
 * The groups stand between participant and stat in the order given, and their number sets the
 * depth of the path.
 */
const inGroup =
  (...groups: readonly string[]) =>
  (stat: string): Figure => ({ matchup: ({ partid }) => [partid, ...groups, stat] })

const football = inGroup('participant-est')

/**
 * The sub-rows get a withBars of their own, since the outer call is not what gives nested rows
 * their bars. The ranking is read from a different group than the estimates.
 */
const footballRows = withBars([
  lowerIsBetter(numberRow('Ranking', inGroup('power-ranking-week')('rank'))),
  numberRow(
    'Rushing Yards',
    football('rushingyards'),
    withBars([
      numberRow('Rushing Attempts', football('rushingattempts')),
      numberRow('Yards Per Rush', football('ypr')),
    ]),
  ),
  numberRow(
    'Passing Yards',
    football('passingyards'),
    withBars([
      numberRow('Passing Attempts', football('passingattempts')),
      numberRow('Passing Yards Per Attempt', football('ypa')),
      numberRow('Passing Yards Per Pass', football('ypp')),
    ]),
  ),
  { ...lowerIsBetter(numberRow('Fumble Lost', football('fumbleslost'))), getPercentage: getPercentageValues },
  lowerIsBetter(numberRow('Interceptions', football('interceptions'))),
  lowerIsBetter(numberRow('Turnovers', football('to'))),
])

/**
 * One key deeper than football's path; basketball and hockey share it.
 */
const estimate = inGroup('participant-est', 'eventparticipant')

/**
 * Defensive rebounds are not read but worked out from the total and the offensive rebounds, so
 * that row needs both figures under the names rebound and offRebound.
 */
const basketballRows = withBars([
  numberRow('Field Goals Made', estimate('fgm'), withBars([numberRow('Field Goals Att.', estimate('fga'))])),
  numberRow('Free Throw Made', estimate('ftm'), withBars([numberRow('Free Throw Att.', estimate('fta'))])),
  numberRow('3-Point Made', estimate('3fgm'), withBars([numberRow('3-Point Att.', estimate('3fga'))])),
  numberRow(
    'Total Rebounds',
    estimate('reb'),
    withBars([
      numberRow('Off. Rebounds', estimate('offreb')),
      row('Def. Rebounds', getDefRebounds, { rebound: estimate('reb'), offRebound: estimate('offreb') }),
      numberRow('Turnovers', estimate('to')),
    ]),
  ),
])

const hockeyRows = withBars([
  numberRow('Shots On Goal', estimate('shotsongoal')),
  numberRow('Assists', estimate('assists')),
  numberRow('Power Plays', estimate('powerplays')),
  numberRow('Power Plays Converted', estimate('powerplaysconverted')),
])

/**
 * There is no fallback by sport: a league without an entry here gets no predictions. The two
 * football leagues share one list, as do the two basketball leagues, so an edit reaches both.
 */
export const PREDICTION_ROWS_BY_LID: RowsById = {
  [MLB]: mlbRows,
  [NFL]: footballRows,
  [NCAAF]: footballRows,
  [NBA]: basketballRows,
  [NCAAB]: basketballRows,
  [NHL]: hockeyRows,
}
