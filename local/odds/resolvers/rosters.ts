import type { Player } from '../season/players'
import type { Team } from '../season/teams'
import { injuryOf } from '../statistics/injuries'
import type { Service } from './service'
import { playerNode } from './sources'

/** A player as his team lists him. */
export const rosterRow = (service: Service, player: Player, seid?: number | null) => {
  const { pid, number, position, rank, team } = player
  return {
    pid,
    tmid: team.partid,
    seid,
    act: true,
    pnum: String(number),
    ppid: position.ppid,
    ppnam: position.nam,
    ppsn: position.sn,
    marketCounter: () => service.sample.countPropsOf(player),
    depthChart: [{ val: String(rank), pposid: position.ppid, position: { nam: position.nam, sn: position.sn } }],
    injuries: () => injuryOf(service.sample, player),
    player: playerNode(service, player),
  }
}

export const rosterOf = (service: Service, team: Team, seid?: number | null) =>
  service.sample.players.of(team).map((player) => rosterRow(service, player, seid))
