/*
 * Turns events into a flat list of teams, each with the players who have at least one market on
 * offer. Every participant of an event yields one team entry, even when its source is null or no
 * player qualifies, so a team that takes part in two events appears twice, told apart by eid.
 * Players are ordered within their team, and the teams are then sorted by name across all events.
 */
import { compareTexts } from '../../core/compareTexts'
import { LEAGUES_WITH_HEADSHOTS } from '../../core/constants/leagueIds'
import { getThumbnailUrl } from '../../core/dates'
import { validateArguments } from '../../core/validation'
import { list, number, record, recordArguments } from '../../core/schema'
import type { EventRecord, Maybe, ParticipantSource } from '../../wire'

export interface PlayerWithProps {
  tmid: Maybe<number>
  pid: Maybe<number>
  /**
   * Null when the league isn't among those with headshots or the player has no picture address.
   */
  image: string | null
  marketCounter: number
  jerseyNumber: Maybe<string | number>
  positionName: Maybe<string>
  name: Maybe<string>
  lastName: Maybe<string>
  isHighestPriority: boolean
}

export interface PlayerPropsTeam {
  eid: number
  tmid: Maybe<number>
  name: Maybe<string>
  shortName: Maybe<string>
  nickName: Maybe<string>
  abbr: Maybe<string>
  slg: Maybe<string>
  imageurl: Maybe<string>
  players: PlayerWithProps[]
}

interface RosterRow {
  pnum?: Maybe<string | number>
  ppnam?: Maybe<string>
  marketCounter?: Maybe<number>
  injuries?: Maybe<{ prio?: Maybe<number> }>
  player?: Maybe<ParticipantSource>
}

type Team = ParticipantSource & { roster?: Maybe<readonly Maybe<RosterRow>[]>; slg?: Maybe<string> }

function getPlayers({ roster, tmid }: Team, lid: Maybe<number>): PlayerWithProps[] {
  // A missing league id is replaced by NaN, which matches no real league, so such an event's
  // players get no pictures.
  const hasHeadshots = LEAGUES_WITH_HEADSHOTS.includes(lid ?? NaN)
  return (roster ?? [])
    .flatMap((row) => {
      const marketCounter = Number(row?.marketCounter ?? 0)
      // Written as a negated comparison so that a counter that is no number is dropped too: NaN >
      // 0 is false. Empty roster rows are dropped here as well.
      if (!row || !(marketCounter > 0)) return []
      const { pid, fn, lnam, hsurl } = row.player ?? {}
      return {
        tmid,
        pid,
        image: hasHeadshots && hsurl ? getThumbnailUrl(hsurl) : null,
        marketCounter,
        jerseyNumber: row.pnum,
        positionName: row.ppnam,
        name: fn,
        lastName: lnam,
        isHighestPriority: row.injuries?.prio === 1,
      }
    })
    .sort((a, b) => b.marketCounter - a.marketCounter || compareTexts(a.lastName, b.lastName))
}

function compareTeams(a: PlayerPropsTeam, b: PlayerPropsTeam): number {
  // Teams without a name go last: a nameless a against a named b gives 1 - 0 = 1. Two nameless
  // teams give 0 and keep their order.
  if (a.name == null || b.name == null) return Number(a.name == null) - Number(b.name == null)
  return a.name < b.name ? -1 : a.name > b.name ? 1 : 0
}

/** The events' teams with the players on whom props are offered, the most offered first. */
export const getPlayerPropsFormat = validateArguments(
  recordArguments({
    events: list([
      record({
        eid: number().required(),
        // The service writes null for a start that isn't set yet, and for a side that isn't known.
        dt: number().required().allow(null),
        participants: list([
          record({
            partid: number().required(),
            source: record({ roster: list().allow(null).default([]) }).allow(null),
          }),
        ])
          .allow(null)
          .default([]),
      }),
    ]).default([]),
  }),
)(({ events = [] }: { events?: readonly EventRecord[] }): PlayerPropsTeam[] =>
  events
    .flatMap(({ eid, lid, participants }) =>
      (participants ?? []).map(({ source }) => {
        // An unknown side becomes an empty team instead of being skipped, so its entry has an eid,
        // no names and an empty list of players.
        const team = (source ?? {}) as Team
        return {
          eid,
          tmid: team.tmid,
          name: team.nam,
          shortName: team.sn,
          nickName: team.nn,
          abbr: team.abbr,
          slg: team.slg,
          imageurl: team.imageurl,
          players: getPlayers(team, lid),
        }
      }),
    )
    .sort(compareTeams),
)
