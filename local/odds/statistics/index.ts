import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY } from '../season/leagues'
import { atBatRows } from './baseball'
import { entityPlayRows } from './entityPlays'
import { driveDetailRows, driveRows } from './football'
import type { GameView, Row } from './rows'
import { scoreboardRows } from './scoreboard'

type CreateRows = (view: GameView) => Row[]

/** Rows that belong together under one name; several groups of the service may hold the same family. */
const FAMILIES = {
  scoreboard: scoreboardRows,
  'event-play-bat': atBatRows,
  'event-play-drive': driveRows,
  'event-play-drive-detail': driveDetailRows,
  'event-play': entityPlayRows,
} satisfies Record<string, CreateRows>

export type Family = keyof typeof FAMILIES

const PLAYS_BY_SPORT: Record<number, Family[]> = {
  [BASEBALL]: ['event-play-bat'],
  [AMERICAN_FOOTBALL]: ['event-play-drive', 'event-play-drive-detail'],
  [BASKETBALL]: ['event-play'],
  [HOCKEY]: ['event-play'],
}

const isFamily = (name: string): name is Family => name in FAMILIES

/** What a group of the service holds for a sport. */
export function familiesOf(group: string, spid: number): Family[] {
  if (group.startsWith('txScoreboard')) return ['scoreboard']
  if (group.startsWith('txPlayByPlay')) return PLAYS_BY_SPORT[spid] ?? []
  return isFamily(group) ? [group] : []
}

export const familyRows = (view: GameView, family: Family): Row[] => FAMILIES[family](view)
