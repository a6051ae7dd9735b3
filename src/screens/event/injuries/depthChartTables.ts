/*
 * Holds the tables of the depth chart and the rules that turn a player's statistic rows into the
 * value of a cell. Each column pairs a mapper, which names the figures to look up, with a rule
 * that reads them and gives 0 when there is nothing to show. The lookups by position and by code
 * and the layout are all derived from POSITIONS, so a change there reaches them together. They are
 * built once as the module loads, so POSITIONS has to stand above them.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'

export type DepthChartRole = 'offense' | 'defense' | 'special'

type StatisticValue = Maybe<string | number>

/** Statistic rows by player, identity and statistic. */
export type DepthChartStatistics = Readonly<
  Record<string, Maybe<Readonly<Record<string, Maybe<Readonly<Record<string, Maybe<StatisticRow>>>>>>>>
>

type PlayerRow = { pid: number }
/**
 * The keys are a contract with the rule that reads them: getValue needs value, getComposedValue
 * needs firstValue and secondValue, getPoints needs points and extraPoints. With a wrong key, read
 * would destructure undefined and throw.
 */
type Mapper = Readonly<Record<string, readonly [identity: string, statistic: string]>>
type ValueRule = (row: PlayerRow, statistics: DepthChartStatistics, mapper: Mapper) => string | number

export type DepthChartColumn = { label: string; mapper: Mapper; getValue: ValueRule }

/**
 * The player, the identity or the statistic may be missing: the chain then gives undefined, which
 * the rules treat like an empty figure.
 */
const read = ({ pid }: PlayerRow, statistics: DepthChartStatistics, [identity, statistic]: Mapper[string]) =>
  statistics[pid]?.[identity]?.[statistic]?.val as StatisticValue

/**
 * Null, undefined, an empty string and the number 0 are absent, but the string "0" is present.
 * hasColumn and getPoints rely on this difference from hasFigure.
 */
const isPresent = (value: StatisticValue): value is string | number => Boolean(value)
/** A service writes an empty figure in several ways. */
const hasFigure = (value: StatisticValue): value is string | number =>
  isPresent(value) && value !== '0' && value !== '0.0'

/**
 * An empty figure becomes the number 0 and any other comes back unchanged: "596" stays "596",
 * "0.0" becomes 0.
 */
export const getValue: ValueRule = (row, statistics, { value }) => {
  const found = read(row, statistics, value)
  return hasFigure(found) ? found : 0
}

/**
 * Rounds to one decimal, so "4" reads "4.0". With dropsZeroDecimal a trailing ".0" goes again:
 * "2.0" reads "2", while "1.5" stays.
 */
export const getDecimalValue =
  (dropsZeroDecimal = false): ValueRule =>
  (row, statistics, mapper) => {
    const found = getValue(row, statistics, mapper)
    // Without this return an empty figure would read "0.0" in the averages instead of the plain 0
    // of the other rules.
    if (found === 0) return 0
    const text = Number(found).toFixed(1)
    return dropsZeroDecimal && text.endsWith('.0') ? text.slice(0, -2) : text
  }

/**
 * One real figure is enough to show the pair, and a missing side is filled with 0: no cmp and an
 * att of "3" read "0/3". If both are empty or zero, the cell is a plain 0 instead of "0-0".
 */
export const getComposedValue =
  (separator: string): ValueRule =>
  (row, statistics, { firstValue, secondValue }) => {
    const first = read(row, statistics, firstValue)
    const second = read(row, statistics, secondValue)
    return hasFigure(first) || hasFigure(second) ? `${first || 0}${separator}${second || 0}` : 0
  }

const POINTS_OF_A_FIELD_GOAL = 3

/**
 * Both figures must be present, though either may be "0": "20" and "30" give 20 * 3 + 30 = 90,
 * "20" and "0" give 60, and "20" alone gives 0. Number is needed because the service sends
 * strings, which + would join.
 */
export const getPoints: ValueRule = (row, statistics, mapper) => {
  const points = read(row, statistics, mapper.points)
  const extraPoints = read(row, statistics, mapper.extraPoints)
  return isPresent(points) && isPresent(extraPoints) ? Number(points) * POINTS_OF_A_FIELD_GOAL + Number(extraPoints) : 0
}

/** Whether the player has every figure of the column. A figure of "0" is one. */
export const hasColumn = (row: PlayerRow, statistics: DepthChartStatistics, { mapper }: DepthChartColumn) =>
  Object.values(mapper).every((path) => isPresent(read(row, statistics, path)))

/**
 * The first call fixes the rule, the second the label and the place of the figure, which goes
 * under the key value that getValue and getDecimalValue read.
 */
const column =
  (rule: ValueRule) =>
  (label: string, identity: string, statistic: string): DepthChartColumn => ({
    label,
    mapper: { value: [identity, statistic] },
    getValue: rule,
  })

const plain = column(getValue)
const average = column(getDecimalValue())
const halves = column(getDecimalValue(true))

/**
 * Both figures come from the same identity, and the separator is bound into the rule when the
 * table is built.
 */
const pair = (label: string, separator: string, identity: string, first: string, second: string): DepthChartColumn => ({
  label,
  mapper: { firstValue: [identity, first], secondValue: [identity, second] },
  getValue: getComposedValue(separator),
})

const toReturns = (identity: string) => [
  plain('RET', identity, 'returns'),
  average('AVG', identity, 'avg'),
  plain('TD', identity, 'td'),
  plain('LONG', identity, 'longest'),
]

/**
 * The order within a group is the order in which depthChartLayout lists the columns. Empty is a
 * real group: its positions stay in the chart without columns. The satisfies check keeps the
 * literal keys, from which ColumnGroup is made.
 */
export const DEPTH_CHART_COLUMNS = {
  OffensiveOne: [
    plain('GS', 'player', 'games_started'),
    plain('G', 'player', 'games_played'),
    plain('P', 'penalties', 'penalties'),
    plain('PY', 'penalties', 'yds'),
  ],
  OffensiveTwo: [
    plain('CAR', 'rushing', 'att'),
    plain('YDS', 'rushing', 'yds'),
    plain('TD', 'rushing', 'td'),
    average('AVG', 'rushing', 'avg'),
  ],
  OffensiveThree: [
    pair('REC', '-', 'receiving', 'rec', 'targets'),
    plain('YDS', 'receiving', 'yds'),
    plain('TD', 'receiving', 'td'),
    average('AVG', 'receiving', 'avg'),
  ],
  OffensiveFour: [
    pair('CP/ATT', '/', 'passing', 'cmp', 'att'),
    plain('YDS', 'passing', 'yds'),
    plain('TD', 'passing', 'td'),
    plain('INT', 'passing', 'int'),
  ],
  DefensiveOne: [
    pair('T-A', '-', 'defense', 'tackles', 'assists'),
    halves('SACK', 'defense', 'sacks'),
    halves('TFL', 'defense', 'tloss'),
    plain('TD', 'int_returns', 'td'),
  ],
  DefensiveTwo: [
    plain('INT', 'defense', 'int'),
    plain('YDS', 'int_returns', 'yds'),
    plain('PD', 'defense', 'passes_defended'),
    plain('TD', 'int_returns', 'td'),
  ],
  SpecialOne: [
    plain('FG', 'field_goals', 'made'),
    plain('LONG', 'field_goals', 'longest'),
    plain('XP', 'extra_points', 'made'),
    {
      label: 'PTS',
      mapper: { points: ['field_goals', 'made'], extraPoints: ['extra_points', 'made'] },
      getValue: getPoints,
    },
  ],
  SpecialTwo: [
    plain('PUNTS', 'punts', 'att'),
    average('AVG', 'punts', 'avg'),
    plain('I20', 'punts', 'inside_20'),
    plain('LONG', 'punts', 'longest'),
  ],
  SpecialThree: toReturns('punt_returns'),
  SpecialFour: toReturns('kick_returns'),
  Empty: [],
} satisfies Record<string, DepthChartColumn[]>

type ColumnGroup = keyof typeof DEPTH_CHART_COLUMNS
/**
 * A position is the key of two lookups and a code the key of a third, so neither may occur twice,
 * even across roles. Object.fromEntries keeps the last one, and the earlier row would lose its
 * place.
 */
type PositionRow = readonly [position: string, group: ColumnGroup, codes: readonly string[]]

/** The positions in the order of the chart, with the codes under which the service lists their players. */
const POSITIONS: Readonly<Record<DepthChartRole, readonly PositionRow[]>> = {
  offense: [
    ['Quarterback', 'OffensiveFour', ['QB']],
    ['Running Back', 'OffensiveTwo', ['RB', 'FB', 'HB']],
    ['Wide Receiver', 'OffensiveThree', ['WR', 'RWR', 'LWR']],
    ['Tight End', 'OffensiveThree', ['TE']],
    ['Left Tackle', 'OffensiveOne', ['LT', 'LOT']],
    ['Left Guard', 'OffensiveOne', ['LG']],
    ['Center', 'OffensiveOne', ['C']],
    ['Right Guard', 'OffensiveOne', ['RG']],
    ['Right Tackle', 'OffensiveOne', ['RT', 'ROT']],
  ],
  defense: [
    ['Defensive End', 'DefensiveOne', ['DE']],
    ['Left End', 'DefensiveOne', ['LE', 'LDE']],
    ['Right End', 'DefensiveOne', ['RE', 'RDE']],
    ['Defensive Tackle', 'DefensiveOne', ['DT', 'UT', 'NT', 'RDT', 'LDT']],
    [
      'Linebacker',
      'DefensiveOne',
      ['LB', 'DL', 'NB', 'ILB', 'SAM', 'MLB', 'OLB', 'WLB', 'SLB', 'LEO', '$LB', 'MIKE', 'WILL', 'RUSH'].concat([
        'LILB',
        'RILB',
        'ROLB',
        'LOLB',
      ]),
    ],
    ['Cornerback', 'DefensiveTwo', ['CB', 'NCB']],
    ['Left Cornerback', 'DefensiveTwo', ['LCB']],
    ['Right Cornerback', 'DefensiveTwo', ['RCB']],
    ['Safety', 'DefensiveTwo', ['S', 'FS', 'SS', 'SAF']],
  ],
  special: [
    ['Kicker', 'SpecialOne', ['K', 'PK', 'KO', 'K/KO']],
    ['Kick Returner', 'SpecialFour', ['KR', 'KOR']],
    ['Punter', 'SpecialTwo', ['P']],
    ['Punt Returner', 'SpecialThree', ['PR']],
    ['Holder', 'Empty', ['H', 'PH']],
    ['Long Snapper', 'Empty', ['LS']],
  ],
}

const ROLE_TITLES: Readonly<Record<DepthChartRole, string>> = {
  offense: 'OFFENSE DEPTH CHART',
  defense: 'DEFENSE DEPTH CHART',
  special: 'SPECIAL TEAMS DEPTH CHART',
}

/**
 * Object.keys keeps the order of writing, so the layout runs offense, defense, special.
 */
const roles = Object.keys(POSITIONS) as DepthChartRole[]
const rows = roles.flatMap((role) =>
  POSITIONS[role].map(([position, group, codes]) => ({ role, position, group, codes })),
)

/**
 * Position to role: 'Safety' gives 'defense'.
 */
export const DEPTH_CHART_ROLES: Readonly<Record<string, DepthChartRole>> = Object.fromEntries(
  rows.map(({ position, role }) => [position, role]),
)
/**
 * Position to column group: 'Holder' gives 'Empty'.
 */
export const DEPTH_CHART_GROUPS: Readonly<Record<string, ColumnGroup>> = Object.fromEntries(
  rows.map(({ position, group }) => [position, group]),
)
/** The chart's position by the service's code. */
export const DEPTH_CHART_SYNONYMS: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  rows.flatMap(({ position, codes }) => codes.map((code) => [code, position])),
)

/**
 * The id keeps the spelling of DepthChartEntry.position, so it works as a key into
 * DepthChartData.players; the upper-case position doesn't.
 */
export const depthChartLayout = roles.map((role) => ({
  id: role,
  role: ROLE_TITLES[role],
  positions: POSITIONS[role].map(([position, group]) => ({
    id: position,
    position: position.toUpperCase(),
    columns: DEPTH_CHART_COLUMNS[group] as readonly DepthChartColumn[],
  })),
}))
