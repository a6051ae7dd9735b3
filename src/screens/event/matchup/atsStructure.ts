/*
 * Describes the betting comparison table as data: which parts of a game can be chosen for a league
 * or sport, and which rows are shown for a sport. A row joins a value formatter with a mapper,
 * whose entries are functions that build the path of a statistic from the side's market,
 * participant and season. The small builders are put together into rows, and the rows into
 * `STRUCTURE_BY_SPID`, which the table builder reads.
 */
import type { ComparisonRowDefinition, SideContext, StatisticPath } from 'corvane-data-formatter/comparisonTables'
import { AM_FOOTBALL, BASEBALL, FOOTBALL, HOCKEY, MONEY_MTID_FOR_WLP, NBA, NCAAB } from '@/rules'
import { getPercentageBar, getROI, getUnits, getWLP, getWLPMultiplicity, getWLPTotal } from './statisticValueFormatters'

/** A part of the game that has records of its own, by the league's name for its group of markets. */
export type AtsPeriodGroup = { name: string; label: string }

/**
 * The name is also compared in `buildAtsRows`, where it decides whether straight-up results count
 * over all markets.
 */
export const GAME_GROUP: AtsPeriodGroup = { name: 'game', label: 'ALL' }
const FIRST_HALF = { name: 'first-half', label: '1ST HALF' }
const SECOND_HALF = { name: 'second-half', label: '2ND HALF' }
const QUARTERS = [
  { name: 'first-quarter', label: '1ST QUARTER' },
  { name: 'second-quarter', label: '2ND QUARTER' },
  { name: 'third-quarter', label: '3RD QUARTER' },
  { name: 'fourth-quarter', label: '4TH QUARTER' },
]

export const AM_FOOTBALL_MARKET_GROUPS = [GAME_GROUP, FIRST_HALF, ...QUARTERS]
export const BASE_BASKETBALL_MARKET_GROUPS = [GAME_GROUP, FIRST_HALF, SECOND_HALF]
/**
 * The order of a list is kept as written, so the quarters follow both halves.
 */
export const DEFAULT_BASKETBALL_MARKET_GROUPS = [...BASE_BASKETBALL_MARKET_GROUPS, ...QUARTERS]
export const SOCCER_MARKET_GROUPS = [GAME_GROUP, FIRST_HALF, SECOND_HALF]
export const HOCKEY_MARKET_GROUPS = [
  GAME_GROUP,
  { name: 'first-period', label: '1ST PERIOD' },
  { name: 'second-period', label: '2ND PERIOD' },
  { name: 'third-period', label: '3RD PERIOD' },
]
/** Half of a baseball game is its first five innings. */
export const BASEBALL_MARKET_GROUPS = [GAME_GROUP, { name: 'first-half', label: '1ST 5' }]

type GroupsById = Readonly<Record<string, readonly AtsPeriodGroup[] | undefined>>

export const MARKET_GROUPS_BY_LID: GroupsById = {
  [NCAAB]: BASE_BASKETBALL_MARKET_GROUPS,
  [NBA]: DEFAULT_BASKETBALL_MARKET_GROUPS,
}
/**
 * `satisfies` checks the shape but keeps the exact keys, so `DEFAULT` is known to be there, unlike
 * a lookup in `MARKET_GROUPS_BY_LID`, which may give undefined.
 */
export const MARKET_GROUPS_BY_SPID = {
  [HOCKEY]: HOCKEY_MARKET_GROUPS,
  [FOOTBALL]: SOCCER_MARKET_GROUPS,
  [BASEBALL]: BASEBALL_MARKET_GROUPS,
  [AM_FOOTBALL]: AM_FOOTBALL_MARKET_GROUPS,
  DEFAULT: AM_FOOTBALL_MARKET_GROUPS,
} satisfies GroupsById

const HOME_AWAY = 'Home / Away'

/** Only the games that the side played where it plays now. */
const toPlace = ({ isHome }: SideContext) => (isHome ? '-home' : '-away')

/**
 * For the season `REG` and a side at home, `record('win')` reads `win` in the group
 * `wlp-result-REG`, and `record('win', true)` reads it in `wlp-result-REG-home`.
 */
const record =
  (stat: string, isOfPlace = false): StatisticPath =>
  (side) => [side.mtid, side.partid, `wlp-result-${side.season}${isOfPlace ? toPlace(side) : ''}`, stat]

/** Straight-up results are also counted over all markets together. */
const recordOfAll =
  (stat: string): StatisticPath =>
  (side) =>
    record(stat)(side.useDefaultMoney ? { ...side, mtid: Number(MONEY_MTID_FOR_WLP) } : side)

/**
 * Here the kind is part of the group and the statistic is always `count`: overs of a visiting side
 * in `REG` are under `wlp-result-over-REG-away`.
 */
const total =
  (kind: string, isOfPlace = false): StatisticPath =>
  (side) => [side.mtid, side.partid, `wlp-result-${kind}-${side.season}${isOfPlace ? toPlace(side) : ''}`, 'count']

/**
 * The first getter and mapper fill the main row, and `place` fills the single Home / Away row
 * below it.
 */
const toRow = (
  title: string,
  market: string,
  getValue: ComparisonRowDefinition['getValue'],
  mapper: ComparisonRowDefinition['mapper'],
  place: Pick<ComparisonRowDefinition, 'getValue' | 'mapper'>,
): ComparisonRowDefinition => ({
  title,
  market,
  getValue,
  mapper,
  getPercentage: getPercentageBar,
  subData: [{ title: HOME_AWAY, ...place }],
})

/**
 * `count` replaces the source of the main win, lose and push alone. The rank and the Home / Away
 * row keep reading the row's own market, even with `recordOfAll`.
 */
const toResults = (title: string, market: string, count = record) =>
  toRow(
    title,
    market,
    getWLPMultiplicity,
    {
      win: count('win'),
      lose: count('lose'),
      push: count('push'),
      rank: record('rank'),
      multiplicity: record('rankmultiplicity'),
    },
    { getValue: getWLP, mapper: { win: record('win', true), lose: record('lose', true), push: record('push', true) } },
  )

const toUnits = (title: string) =>
  toRow(
    title,
    'money',
    getUnits,
    { units: record('units') },
    {
      getValue: getUnits,
      mapper: { units: record('units', true) },
    },
  )

/**
 * Return needs the results beside the units, so all three are read for the same place.
 */
const toReturn = (isOfPlace: boolean) => ({
  win: record('win', isOfPlace),
  lose: record('lose', isOfPlace),
  units: record('units', isOfPlace),
})
const toTotals = (isOfPlace: boolean) => ({
  over: total('over', isOfPlace),
  push: total('push', isOfPlace),
  under: total('under', isOfPlace),
})

const OVER_UNDER = toRow('Over / Under', 'total', getWLPTotal, toTotals(false), {
  getValue: getWLPTotal,
  mapper: toTotals(true),
})

/**
 * The flag is set on a copy, so the shared `OVER_UNDER` still shows when empty in hockey and
 * baseball.
 */
const DEFAULT_ROWS = [
  toResults('Against the Spread', 'spread'),
  toResults('Straight Up', 'money', recordOfAll),
  toUnits('Straight Up Units'),
  { ...OVER_UNDER, hideIfEmpty: true },
]

/**
 * `spread` is the name of the market that plays the spread's part in the sport, such as
 * `puckline`.
 */
const toLineSportRows = (spread: string) => [
  toResults('Against the Spread', spread),
  toUnits('Units'),
  toRow('ROI', 'money', getROI, toReturn(false), { getValue: getROI, mapper: toReturn(true) }),
  toResults('Win - Loss', 'money'),
  OVER_UNDER,
]

/**
 * Other sports may be missing, but the type promises `DEFAULT`, so falling back to it always gives
 * rows.
 */
export const STRUCTURE_BY_SPID: Readonly<Record<string, readonly ComparisonRowDefinition[] | undefined>> & {
  readonly DEFAULT: readonly ComparisonRowDefinition[]
} = { [HOCKEY]: toLineSportRows('puckline'), [BASEBALL]: toLineSportRows('runline'), DEFAULT: DEFAULT_ROWS }
