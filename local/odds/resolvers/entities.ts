import type { Entity } from '../markets/entities'
import { competitionNode, gameNode } from './events'
import { headshot } from './players'
import type { Service } from './service'
import { teamPicture } from './sources'

/** What an entity row of the odds tables holds besides its lines. */
export const entityFields = (service: Service, { key, id, team, player, area }: Entity) => ({
  [key]: id,
  ...(player && { fn: player.fn, lnam: player.lnam, hsurl: headshot(service, player.pid), tmid: player.team.partid }),
  ...(team && { nam: team.nam, nn: team.nn, abbr: team.abbr, imageurl: teamPicture(service, team) }),
  ...(area && { name: area.name, shortname: area.shortname, imageurl: service.world.picture('areas', area.id) }),
})

/** A game or a competition. */
export function eventNode(service: Service, eid: number) {
  const competition = service.sample.competitions.find(eid)
  if (competition) return competitionNode(service, competition)
  const game = service.sample.schedule.find(eid)
  return game ? gameNode(service, game) : null
}
