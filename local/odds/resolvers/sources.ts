import type { Entrant } from '../markets/competitions'
import { isCollege, TENNIS } from '../season/leagues'
import type { PersonName } from '../season/names'
import type { Team } from '../season/teams'
import { atsRows, type RecordArguments } from '../statistics/records'
import { headshot, playerNode } from './players'
import { rosterOf } from './rosters'
import type { Service } from './service'

const RANKED = 25

/** National ranking of a college team, or a tennis player's seed; nothing for the others. */
export function rankingOf({ sample }: Service, team: Team): number | null {
  if (!isCollege(team.lid) && team.spid !== TENNIS) return null
  const rank = sample.rankOf(team)
  return rank <= RANKED ? rank : null
}

export const teamPicture = (service: Service, team: Team): string => service.world.picture('teams', team.partid)

/** With a time, as it stands for its game then. */
export function teamNode(service: Service, team: Team, seid?: number | null, time?: number) {
  const { partid, lid, nam, nn, abbr, division, conference } = team
  const season = service.sample.seasons.current(service.sample.leaguesOf([lid])[0])
  return {
    __typename: 'Team',
    iv: false,
    tmid: partid,
    partid,
    lid,
    seid: seid ?? season.seid,
    tmblid: partid,
    imageurl: teamPicture(service, team),
    nam,
    nn,
    sn: nam,
    abbr: abbr || null,
    cit: nam,
    senam: season.senam,
    slg: `${nam} ${nn}`.trim().toLowerCase().replace(/\W+/g, '-'),
    act: true,
    divid: division?.id,
    divname: division?.name,
    conid: conference?.id,
    conname: conference?.name,
    socialNetworks: [{ account: `${nam}${nn}`.replace(/\W+/g, ''), network: 'twitter' }],
    statisticsByGroups: (args: RecordArguments) => atsRows(service.sample, team, seid, args),
    statisticsBySeason: ({ statisticGroup, idty }: { statisticGroup?: string[]; idty?: string[] }) =>
      atsRows(service.sample, team, seid, { statisticGroup, identities: idty }),
    roster: () => rosterOf(service, team, seid, time),
  }
}

/** Who takes part: a team, or a tennis player; fighters have their whole name as a team has. */
export function sourceNode(service: Service, team: Team, time?: number) {
  const { partid, lid, nam, person, partner } = team
  if (!person || team.spid !== TENNIS) return teamNode(service, team, undefined, time)
  const toPlayer = (name: PersonName, pid: number) => ({
    __typename: 'Player',
    pid,
    ...name,
    hsurl: headshot(service, pid),
    act: true,
  })
  if (!partner) return toPlayer(person, partid)
  const members = [toPlayer(person, partid), toPlayer(partner, partid + 500)]
  return {
    __typename: 'ParticipantGroup',
    partgid: partid,
    nam,
    lid,
    participants: members.map((source) => ({ partid: source.pid, tr: null, ih: false, source })),
  }
}

export function entrantNode(service: Service, entrant: Entrant) {
  if (entrant.kind === 'team') return sourceNode(service, entrant.team)
  if (entrant.kind === 'player') return playerNode(service, entrant.player)
  const isConference = entrant.kind === 'conference'
  const { name } = entrant.area
  return {
    __typename: isConference ? 'Conference' : 'Division',
    ...entrant.area,
    ...(isConference && { favoritename: name }),
    imageurl: service.world.picture('areas', entrant.area.id),
  }
}
