import type { Maybe } from 'corvane-data-formatter/wire'
import {
  buildParticipantTeamInfo,
  formatStatisticsToStatisticsInfo,
  POSITIONS_BY_SPID,
  removeUnusedDecimals,
  type ParticipantTeamInfo,
  type StatisticsSection,
} from '@/rules'
import type { ParticipantEvent } from '../statistics/players/participantEvent'
import { buildPlayerByRoster, formatParticipants } from '../statistics/players/formatPlayerStatistics'
import { findLeaders } from './leaders'
import { TOP_PERFORMERS_BY_LID } from './settings'

export type RosterPlayer = {
  name: string
  image: Maybe<string>
  position: string
  jersey: Maybe<string | number>
}

type ComparedTeam = Pick<ParticipantTeamInfo, 'partid' | 'isHome' | 'imageurl'> & { name: string }

export type TopPerformersView = {
  participants: ComparedTeam[]
  statistics: StatisticsSection[]
  /** The leading players by their team's and their own id. */
  rostersByPartid: Readonly<Record<string, Readonly<Record<string, RosterPlayer | undefined>> | undefined>>
}

/** The best players of both teams, side by side in each section of the league. */
export function formatTopPerformers(event: ParticipantEvent): TopPerformersView {
  const { lid, spid } = event
  const participants = formatParticipants(event).participants.map((participant): ComparedTeam => {
    const info = buildParticipantTeamInfo({ participant, spid, lid, shouldBuildAsParticipant: true })
    const { partid, isHome, imageurl, name } = info as ParticipantTeamInfo
    return { partid, isHome, imageurl, name: String(name) }
  })
  const leaders = participants.map(({ partid }) => findLeaders(event, partid))
  const positions = POSITIONS_BY_SPID[spid ?? 0]

  const rostersByPartid = Object.fromEntries(
    participants.map(({ partid }, side) => {
      const roster = buildPlayerByRoster(event, partid)
      const players = leaders[side].players.map(({ erid, position, jersey }): [string, RosterPlayer] => {
        const { name = '', image } = roster[erid] ?? {}
        return [
          erid,
          { name, image, position: positions?.[position ?? ''] ?? '', jersey: removeUnusedDecimals(jersey) },
        ]
      })
      return [partid, Object.fromEntries(players)]
    }),
  )
  return {
    participants,
    statistics: formatStatisticsToStatisticsInfo(
      leaders.flatMap(({ rows }) => rows),
      TOP_PERFORMERS_BY_LID[lid ?? 0],
      { homeParticipant: participants.find(({ isHome }) => isHome) },
    ),
    rostersByPartid,
  }
}
