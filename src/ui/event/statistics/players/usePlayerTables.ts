import { useState } from 'react'
import {
  BASEBALL,
  BASKETBALL,
  HOCKEY,
  LEAGUES_WITH_HEADSHOTS,
  SPORTS_WITH_PLAYER_STATS,
  type PlayerStatsRow,
  type SportId,
} from '@/rules'
import type { ListButton } from '@/ui/controls/ButtonList'
import type { ParticipantEvent } from './participantEvent'
import { formatParticipants, formatPlayerStatistics, type PlayerRosters } from './playerStatistics'

/** How the tables of a sport name players. */
export type PlayerNaming = { withHeadshot: boolean; useShortNames: boolean; useAbbreviatePosition: boolean }

export type PlayerStatsProps = PlayerNaming & {
  lid: ParticipantEvent['lid']
  spid: ParticipantEvent['spid']
  /** The selected side has no table to show. */
  noStats: boolean
  /** Somebody's figures are there, so that the block has something to say. */
  renderPlayerStatistics: boolean
  buttons: ListButton[]
  rosters: PlayerRosters
  playerStatistics: Readonly<Record<string, readonly PlayerStatsRow[]>>
  /** The tables that hold a player, in their order. */
  filteredStatistics: string[]
}

const SPORTS_WITH_SHORT_NAMES: readonly unknown[] = [BASEBALL, HOCKEY, BASKETBALL]
const SPORTS_WITH_POSITION_CODES: readonly unknown[] = [BASEBALL, BASKETBALL]

const NOTHING: ReturnType<typeof formatPlayerStatistics> = { statistics: {}, rosters: {} }

/** All that the players' block of a game shows, one side at a time. */
export function usePlayerTables(event: ParticipantEvent): PlayerStatsProps {
  const { lid, spid } = event
  const { participants, participantButtonList } = formatParticipants(event)
  const [selected, setSelected] = useState(participants[0].partid)

  const renderPlayerStatistics =
    SPORTS_WITH_PLAYER_STATS.includes(spid as SportId) && event.statisticsByGroups.length > 0
  const { statistics, rosters } = renderPlayerStatistics ? formatPlayerStatistics(event, selected) : NOTHING
  const tables = Object.entries(statistics).flatMap(([name, rows]) => (rows ? [[name, rows] as const] : []))
  const filteredStatistics = tables.filter(([, rows]) => rows.length > 0).map(([name]) => name)
  return {
    lid,
    spid,
    noStats: filteredStatistics.length === 0,
    renderPlayerStatistics,
    buttons: participants.map(({ partid }, place) => ({
      name: participantButtonList[place],
      isSelected: partid === selected,
      onPress: () => setSelected(partid),
    })),
    rosters,
    playerStatistics: Object.fromEntries(tables),
    filteredStatistics,
    withHeadshot: LEAGUES_WITH_HEADSHOTS.includes(lid ?? 0),
    useShortNames: SPORTS_WITH_SHORT_NAMES.includes(spid),
    useAbbreviatePosition: SPORTS_WITH_POSITION_CODES.includes(spid),
  }
}
