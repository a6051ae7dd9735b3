import type { Maybe } from 'corvane-data-formatter/wire'
import {
  buildPlayerShortname,
  getOrderedParticipants,
  isSoccer,
  PLAYER_STATISTICS_BUILDER_BY_SPID,
  type PlayerTables,
} from '@/rules'
import type { ParticipantEvent } from './participantEvent'

export type PlayerRosterInfo = { shortName: string; name: string; image: Maybe<string> }

/** By the player's id in the game's roster. */
export type PlayerRosters = Readonly<Record<string, PlayerRosterInfo | undefined>>

/** Both sides in display order, and the names by which one chooses between them. */
export function formatParticipants({ spid, participants: sides }: Pick<ParticipantEvent, 'spid' | 'participants'>) {
  const participants = getOrderedParticipants({
    spid,
    participants: Object.values(sides).map(({ eventrosters, ...side }) => side),
  })
  return { participants, participantButtonList: participants.map(({ source }) => source?.abbr || source?.nam || '') }
}

/** Soccer marks who scored into his own goal. */
function findOwnGoalScorers({ spid, statisticsByGroups }: ParticipantEvent): ReadonlySet<string> {
  const rows = isSoccer(spid) ? statisticsByGroups.filter(({ stat }) => stat === 'own_goals') : []
  return new Set(rows.filter(({ val }) => Number(val) > 0).map(({ entrid }) => String(entrid)))
}

export function buildPlayerByRoster(event: ParticipantEvent, partid: Maybe<number>): PlayerRosters {
  const ownGoalScorers = findOwnGoalScorers(event)
  const players: Record<string, PlayerRosterInfo> = {}
  for (const entry of event.participants[partid ?? '']?.eventrosters ?? []) {
    if (!entry?.roster) continue
    const { fn, lnam, hsurl } = entry.roster
    const erid = String(entry.erid)
    players[erid] = {
      shortName: buildPlayerShortname(fn, lnam),
      name: `${fn ?? ''} ${lnam ?? ''}${ownGoalScorers.has(erid) ? ' (OG)' : ''}`,
      image: hsurl,
    }
  }
  return players
}

/** One side's players: their figures in the tables of the sport, and who they are. */
export function formatPlayerStatistics(event: ParticipantEvent, partid: Maybe<number>) {
  const buildTables = PLAYER_STATISTICS_BUILDER_BY_SPID[event.spid ?? 0]
  const statistics: PlayerTables = buildTables?.(event.statisticsByGroups, partid) ?? {}
  return { statistics, rosters: buildPlayerByRoster(event, partid) }
}
