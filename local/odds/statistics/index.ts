import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY } from '../season/leagues'
import { atBatRows } from './baseball'
import { entityPlayRows } from './entityPlays'
import { driveDetailRows, driveRows, participantRows } from './football'
import type { GameView, Row } from './rows'
import { pitcherRows, playerStatisticRows } from './playerStats'
import { powerLineRows, seriesRows } from './extras'
import { scoreboardRows } from './scoreboard'
import { projectionRows, teamStatisticRows } from './teamStats'

type CreateRows = (view: GameView) => Row[]

/** Rows that belong together under one name; several groups of the service may hold the same family. */
const FAMILIES = {
  scoreboard: scoreboardRows,
  'event-play-bat': atBatRows,
  'event-play-drive': driveRows,
  'event-play-drive-detail': driveDetailRows,
  'event-participant': participantRows,
  'event-play': entityPlayRows,
  teamStatistics: teamStatisticRows,
  playerStatistics: playerStatisticRows,
  projection: projectionRows,
  pitchers: pitcherRows,
  series: seriesRows,
  powerRanking: powerLineRows,
} satisfies Record<string, CreateRows>

type Family = keyof typeof FAMILIES

const PLAYS_BY_SPORT: Record<number, Family[]> = {
  [BASEBALL]: ['event-play-bat'],
  [AMERICAN_FOOTBALL]: ['event-play-drive', 'event-play-drive-detail', 'event-participant'],
  [BASKETBALL]: ['event-play'],
  [HOCKEY]: ['event-play'],
}

const PLAYS = new Set(Object.values(PLAYS_BY_SPORT).flat())

/** Share of the first period. */
const FIRST_FIGURES = 0.02

const PLAYS_PREFIX = 'txPlayByPlay'

/** The service has a group for each sport, such as "txTeamStatsHockey". */
const FAMILY_BY_PREFIX: [string, Family][] = [
  ['txScoreboard', 'scoreboard'],
  ['txTeamStats', 'teamStatistics'],
  ['txPlayer', 'playerStatistics'],
  ['txGameProjection', 'projection'],
  ['txPitchers', 'pitchers'],
  ['EventSeriesStats', 'series'],
  ['txPowerRankingsStats', 'powerRanking'],
]

const isFamily = (name: string): name is Family => Object.hasOwn(FAMILIES, name)

/** Records of the season, which no game changes while it is played. */
const WITHOUT_LIVE_ROWS = 'qvLeaguePage'

export const isKnownGroup = (group: string): boolean =>
  group === WITHOUT_LIVE_ROWS ||
  group.startsWith(PLAYS_PREFIX) ||
  isFamily(group) ||
  FAMILY_BY_PREFIX.some(([prefix]) => group.startsWith(prefix))

/** What a group of the service holds for a sport. */
export function familiesOf(group: string, spid: number): Family[] {
  const known = FAMILY_BY_PREFIX.find(([prefix]) => group.startsWith(prefix))
  if (known) return [known[1]]
  if (group.startsWith(PLAYS_PREFIX)) return PLAYS_BY_SPORT[spid] ?? []
  if (!isFamily(group)) return []
  return PLAYS.has(group) && !PLAYS_BY_SPORT[spid]?.includes(group) ? [] : [group]
}

/** What counts what happens on the field begins a little after the game. */
const isTooEarly = ({ moment: { period, at } }: GameView, family: Family): boolean =>
  period === 1 && at < FIRST_FIGURES && (PLAYS.has(family) || family.endsWith('Statistics'))

export const familyRows = (view: GameView, family: Family): Row[] =>
  isTooEarly(view, family) ? [] : FAMILIES[family](view)
