/*
 * Builds the rows that show win-loss-push records, units and return per market, together with
 * their ranks. Every figure is a function that waits for a side and then gives a path of four
 * keys: market id, participant, group with season and scope, and stat. The small row makers choose
 * the stats and the formatter, and withPlace hangs the home or away record under the season's
 * record. The market name is only stored on the rows, while the market id in the path comes from
 * the side itself.
 */
import { BASEBALL, HOCKEY } from '../../core/constants/sportIds'
import type { ComparisonRowDefinition as Row, RowsById } from '../comparisonTable'
import { row, withBars, type Figure } from '../rowMakers'
import { getROI, getUnits, getWLPMultiplicity, getWLPTotal } from '../seasonRecords'
import type { SideContext } from '../statistics'
import type { ValueFormatter } from '../valueFormatters'

type Identity = (side: SideContext) => SideContext['mtid']

const byMarket: Identity = ({ mtid }) => mtid

/** Straight-up results are also counted over all markets together. */
const byMarketOrAll: Identity = ({ mtid, useDefaultMoney }) => (useDefaultMoney ? 0 : mtid)

/** Games of the whole season, or only those that the side played where it plays now. */
type Scope = (side: SideContext) => string

const everywhere: Scope = () => ''
/**
 * The suffix follows where this side plays in the game at hand, so one "Home / Away" row shows the
 * home record of one team beside the away record of the other.
 */
const here: Scope = ({ isHome }) => (isHome ? '-home' : '-away')

/**
 * For season 2023 and a side at home, the group 'wlp-result' becomes 'wlp-result-2023-home'. The
 * order of the four keys is the lookup path and must stay as it is.
 */
const figure = (group: string, stat: string, scope: Scope, identify = byMarket): Figure => ({
  matchup: (side) => [identify(side), side.partid, `${group}-${side.season}${scope(side)}`, stat],
})

/**
 * An omitted identify arrives in figure as undefined, which makes its default byMarket apply.
 */
const result = (stat: string, scope: Scope, identify?: Identity) => figure('wlp-result', stat, scope, identify)

/** Under each row stands the same record for the side's home or away games. */
const withPlace = (market: string, season: Row, place: Row): Row => ({
  ...season,
  market,
  subData: [{ ...place, market }],
})

const HOME_AWAY = 'Home / Away'

/**
 * The two rows use different formatters. The lower one has no rank, and getWLPTotal gets its wins
 * under the key over and its losses under under, so these keys must not be renamed to win and
 * lose.
 */
const resultsRow = (title: string, market: string, identify?: Identity) =>
  withPlace(
    market,
    row(title, getWLPMultiplicity, {
      win: result('win', everywhere, identify),
      lose: result('lose', everywhere, identify),
      push: result('push', everywhere, identify),
      rank: result('rank', everywhere, identify),
      multiplicity: result('rankmultiplicity', everywhere, identify),
    }),
    row(HOME_AWAY, getWLPTotal, {
      over: result('win', here, identify),
      under: result('lose', here, identify),
      push: result('push', here, identify),
    }),
  )

/**
 * getFigures runs once per scope and both rows share one formatter, so the keys it returns must
 * suit getValue in either case.
 */
const inBothScopes = (
  title: string,
  market: string,
  getValue: ValueFormatter,
  getFigures: (scope: Scope) => Record<string, Figure>,
) => withPlace(market, row(title, getValue, getFigures(everywhere)), row(HOME_AWAY, getValue, getFigures(here)))

const unitsRow = (title: string) =>
  inBothScopes(title, 'money', getUnits, (scope) => ({ units: result('units', scope) }))

const returnRow = (title: string) =>
  inBothScopes(title, 'money', getROI, (scope) => ({
    win: result('win', scope),
    lose: result('lose', scope),
    units: result('units', scope),
  }))

/**
 * Totals keep each outcome in a group of its own with the stat 'count', unlike the other records,
 * which are stats of one 'wlp-result' group. That is why figure is called directly here.
 */
const totalsRow = (title: string) =>
  inBothScopes(title, 'total', getWLPTotal, (scope) => ({
    over: figure('wlp-result-over', 'count', scope),
    push: figure('wlp-result-push', 'count', scope),
    under: figure('wlp-result-under', 'count', scope),
  }))

const makeLineSportRows = (spreadMarket: string) =>
  withBars([
    resultsRow('Against the Spread', spreadMarket),
    unitsRow('Units'),
    returnRow('ROI'),
    resultsRow('Win - Loss', 'money'),
    totalsRow('Over / Under'),
  ])

/**
 * Only the straight-up record can switch to market id 0; its units stay with the side's own market
 * id.
 */
export const defaultAtsRecordsDefinitions = withBars([
  resultsRow('Against the Spread', 'spread'),
  resultsRow('Straight Up', 'money', byMarketOrAll),
  unitsRow('Straight Up Units'),
  { ...totalsRow('Over / Under'), hideIfEmpty: true },
])

export const atsRecordsDefinitionsBySport: RowsById = {
  [HOCKEY]: makeLineSportRows('puckline'),
  [BASEBALL]: makeLineSportRows('runline'),
}
