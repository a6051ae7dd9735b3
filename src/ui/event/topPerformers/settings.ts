import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import {
  calculateAndFormatPercentage,
  getClockValue,
  NBA,
  NCAAB,
  NCAAF,
  NFL,
  NHL,
  type MatchedRows,
  type StatisticSettingRow,
  type StatisticsSection,
} from '@/rules'

type Row = Maybe<StatisticRow>
type Options = Partial<StatisticSettingRow>

/** Names a leading player's statistic among those of all leaders. */
export const LEADER_IDENTITY = 'tx'

const makeRows =
  (grp: string) =>
  (label: string, stats: string | readonly string[], options?: Options): StatisticSettingRow => ({
    label,
    statistics: [stats].flat().map((stat) => ({ stat, idty: LEADER_IDENTITY, grp })),
    shouldShowBar: true,
    ...options,
  })

const LOWER: Options = { isLowerAdvantage: true }

/** 25/34 is shared by what was completed. */
const ATTEMPTS: Options = {
  getFormat: ([row]: MatchedRows) => row?.val || '0',
  getValue: ([row]: MatchedRows) => Number(row?.val?.split('/')[0]) || 0,
}

export function formatAsPercentage([row]: readonly Row[]): string {
  const value = Number(row?.val) || 0
  return `${Number.isInteger(value) ? value : value.toFixed(2)}%`
}

/** Saves are told in thousandths: .917. */
export function formatSavePercentage([row]: readonly Row[]): string {
  const [whole, fraction = '000'] = String(Math.round((Number(row?.val) || 0) * 1000) / 1000).split('.')
  return `${whole === '1' ? whole : ''}.${fraction}`
}

const PERCENT: Options = { getFormat: formatAsPercentage }

/** Where nobody's time is known, both bars are even. */
const NO_TIME = 50
const TIME: Options = {
  getFormat: ([row]: MatchedRows) => row?.val,
  getValue: ([row]: MatchedRows) => getClockValue(row?.val) || NO_TIME,
}

const passing = makeRows('passing')
const rushing = makeRows('rushing')
const receiving = makeRows('receiving')
const scorers = makeRows('scorers')
const defenders = makeRows('defenders')
const defensive = makeRows('defensive')

const AMERICAN_FOOTBALL: StatisticsSection[] = [
  {
    title: 'TOP PASSERS',
    stats: [
      passing('Completions/Attempts', 'completions_attempts', ATTEMPTS),
      passing('Yards', 'yards'),
      passing('Touchdowns', 'touchdowns'),
      passing('Interceptions', 'interceptions', LOWER),
      passing('QB Rating', 'rating'),
    ],
  },
  {
    title: 'TOP RUSHERS',
    stats: [
      rushing('Carries', 'attempts'),
      rushing('Yards', 'yards'),
      rushing('Longest', 'longest'),
      rushing('Touchdowns', 'touchdowns'),
      rushing('Fumbles', 'fumbles', LOWER),
    ],
  },
  {
    title: 'TOP RECEIVERS',
    stats: [
      receiving('Receptions', 'receptions'),
      receiving('Targets', 'targets'),
      receiving('Yards', 'yards'),
      receiving('Longest', 'longest'),
      receiving('Touchdowns', 'touchdowns'),
    ],
  },
]

const BASKETBALL: StatisticsSection[] = [
  {
    title: 'TOP SCORERS',
    stats: [
      scorers('Points', 'points'),
      scorers('Field Goals Made', 'field_goals_made'),
      scorers('Field Goals Attempted', 'field_goals_att'),
      scorers('Field Goals Percentage', 'field_goals_pct', PERCENT),
      scorers('3 Point Field Goals Made', 'three_points_made'),
      scorers('3 Point Field Goals Attempted', 'three_points_att'),
      scorers('3 Point Field Goals Percentage', 'three_points_pct', PERCENT),
      scorers('Free Throws Made', 'free_throws_made'),
      scorers('Free Throws Attempted', 'free_throws_att'),
      scorers('Free Throws Percentage', 'free_throws_pct', PERCENT),
    ],
  },
  {
    title: 'TOP REBOUNDERS',
    stats: [
      defenders('Rebounds', 'rebounds'),
      defenders('Defensive Rebounds', 'defensive_rebounds'),
      defenders('Offensive Rebounds', 'offensive_rebounds'),
      defenders('Defensive Rebounds Percentage', ['defensive_rebounds', 'rebounds'], {
        getFormat: calculateAndFormatPercentage,
      }),
    ],
  },
]

const HOCKEY: StatisticsSection[] = [
  {
    title: 'Goaltending',
    stats: [
      defensive('Shots Against', 'shots_against', LOWER),
      defensive('Goals Against', 'goals_against', LOWER),
      defensive('Saves', 'saves'),
      defensive('Saves Percentage', 'saves_pct', { getFormat: formatSavePercentage }),
      defensive('TOI', 'total', TIME),
    ],
  },
]

/** In what each league's best players are compared. Other leagues don't compare them. */
export const TOP_PERFORMERS_BY_LID: Readonly<Record<number, StatisticsSection[] | undefined>> = {
  [NFL]: AMERICAN_FOOTBALL,
  [NCAAF]: AMERICAN_FOOTBALL,
  [NBA]: BASKETBALL,
  [NCAAB]: BASKETBALL,
  [NHL]: HOCKEY,
}
