import type { Player } from '../season/players'
import type { Team } from '../season/teams'
import { chartPlacesOf } from '../statistics/depthChart'
import { injuryOf } from '../statistics/injuries'
import { playerNode } from './players'
import type { Service } from './service'

/** A player as his team lists him now, or at the time of a game. */
export const rosterRow = (service: Service, player: Player, seid?: number | null, time?: number) => {
  const { pid, number, position, team } = player
  return {
    pid,
    tmid: team.partid,
    seid,
    act: true,
    pnum: String(number),
    ppid: position.ppid,
    ppnam: position.nam,
    ppsn: position.sn,
    marketCounter: () => service.sample.countPropsOf(player, time),
    depthChart: chartPlacesOf(player).map((place) => ({
      val: String(place.rank),
      pposid: place.ppid,
      position: { nam: place.nam, sn: place.sn },
    })),
    injuries: () => injuryOf(service.sample, player, time),
    player: playerNode(service, player),
  }
}

export const rosterOf = (service: Service, team: Team, seid?: number | null, time?: number) =>
  service.sample.players.of(team).map((player) => rosterRow(service, player, seid, time))
