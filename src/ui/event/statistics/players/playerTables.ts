import type { Maybe } from 'corvane-data-formatter/wire'
import {
  BASEBALL,
  BASKETBALL,
  HOCKEY,
  LEAGUES_WITH_HEADSHOTS,
  SPORTS_WITH_PLAYER_STATS,
  type PlayerStatsRow,
  type SportId,
} from '@/rules'
import type { ParticipantEvent } from './participantEvent'
import { formatPlayerStatistics, type PlayerRosters } from './formatPlayerStatistics'

/** How the tables of a game name players. */
export type PlayerNaming = { withHeadshot: boolean; useShortNames: boolean; useAbbreviatePosition: boolean }

const SPORTS_WITH_SHORT_NAMES: readonly unknown[] = [BASEBALL, HOCKEY, BASKETBALL]
const SPORTS_WITH_POSITION_CODES: readonly unknown[] = [BASEBALL, BASKETBALL]

export const getPlayerNaming = ({ lid, spid }: Pick<ParticipantEvent, 'lid' | 'spid'>): PlayerNaming => ({
  withHeadshot: LEAGUES_WITH_HEADSHOTS.includes(lid ?? 0),
  useShortNames: SPORTS_WITH_SHORT_NAMES.includes(spid),
  useAbbreviatePosition: SPORTS_WITH_POSITION_CODES.includes(spid),
})

/** Whether the game has players' figures at all. */
export const hasPlayerStatistics = ({ spid, statisticsByGroups }: ParticipantEvent): boolean =>
  SPORTS_WITH_PLAYER_STATS.includes(spid as SportId) && statisticsByGroups.length > 0

type PlayerTable = { name: string; rows: readonly PlayerStatsRow[] }

/** One side's tables that hold a player, in their order. */
export function getPlayerTables(event: ParticipantEvent, partid: Maybe<number>) {
  const { statistics, rosters } = formatPlayerStatistics(event, partid)
  const tables = Object.entries(statistics).flatMap(([name, rows]): PlayerTable[] =>
    rows && rows.length ? [{ name, rows }] : [],
  )
  return { tables, rosters } satisfies { tables: PlayerTable[]; rosters: PlayerRosters }
}
