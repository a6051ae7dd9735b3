/*
 * Works out who the rows of a props market and their options stand for. The market group selects a
 * builder from a table, and a group without one falls back to the sides of the event. Some
 * builders read the event's participants, while others read the lines, because their names come
 * only with those. A result keyed by entity id can be looked up per row; a list serves only as the
 * options within a row.
 */
import type { Keyed } from '../../core/collections'
import { BETTING_OPTION_BY_ID, BETTING_OPTIONS_IDS } from '../../core/constants/bettingOptions'
import { readLines } from '../../core/entityLines'
import type { MarketGridOption } from '../../core/marketGrid/gridRows'
import type { ParticipantView } from '../../core/participants'
import { getInitial } from '../../core/initials'
import type { EventRecord, LineRecord, Maybe, ParticipantSource } from '../../wire'
import type { EntityLines } from '../lineUpdates'

/** Who a row or one of its options stands for. */
export interface RowParticipant extends MarketGridOption {
  abbr?: Maybe<string>
  tmid?: Maybe<number>
}

/** By the id of the row's entity, or a list where the row's options are not its entities. */
type RowParticipants = Readonly<Record<string, RowParticipant>> | readonly RowParticipant[]

export type EventSides = Readonly<Record<string, RowParticipant>> | readonly ParticipantView[]

interface RowParticipantsInput {
  event: Pick<EventRecord, 'participants'>
  eventSides: EventSides
  /**
   * Keyed by entity id. The builders that use only the first row depend on the order of these
   * keys.
   */
  rowsByKey: Keyed<EntityLines[]>
  isPropsV2: boolean
}

type Builder = (input: RowParticipantsInput) => RowParticipants

const joinNames = ({ fn, lnam }: ParticipantSource): string => `${fn ?? ''} ${lnam ?? ''}`

const getPlayerName = (player: ParticipantSource, isShort: boolean): string =>
  isShort ? `${getInitial(player.fn)} ${player.lnam ?? ''}` : joinNames(player)

/**
 * An empty imageurl counts as missing, so the headshot is tried next. The result is a string even
 * when there is neither.
 */
const getPicture = ({ imageurl, hsurl }: ParticipantSource): string => (imageurl || hsurl) ?? ''

/** Options that come with the lines are those of the first row: such markets have no other. */
const readFirstLines = (rowsByKey: Keyed<EntityLines[]>): readonly LineRecord[] =>
  readLines(Object.values(rowsByKey)[0]?.[0])

export function getPlayersByPid({ participants }: Pick<EventRecord, 'participants'>): Record<string, RowParticipant> {
  const players: Record<string, RowParticipant> = {}
  for (const { source } of participants ?? []) {
    // Participants without a pid are passed over, so for an event between teams the result is
    // empty.
    if (source?.pid != null) players[source.pid] = { name: joinNames(source), logo: getPicture(source) }
  }
  return players
}

/** Players go by their player id, teams by their team id. */
const keyBySource =
  (toParticipant: (source: ParticipantSource, partid: Maybe<number>) => RowParticipant): Builder =>
  ({ event }) => {
    const participants: Record<string, RowParticipant> = {}
    for (const { source, partid } of event.participants ?? []) {
      // The player id goes first because a player's source may carry a tmid as well: with pid 7
      // and tmid 2 the entry is stored under 7.
      const id = source?.pid || source?.tmid
      if (source && id) participants[id] = toParticipant(source, partid)
    }
    return participants
  }

const getEventSides: Builder = ({ eventSides }) => eventSides

const getLeaguePlayers = keyBySource((source, partid) => {
  const name = joinNames(source)
  return { name, logo: getPicture(source), partid, sortedCriteria: name }
})

const getTeams = keyBySource((source, partid) => {
  // The fallback to first and last name is needed because conferencePlayer markets use this
  // builder too, and a player may have no nam.
  const name = source.nam || joinNames(source)
  return { name, logo: getPicture(source), partid, sortedCriteria: name, abbr: source.abbr ?? '' }
})

const getGroups: Builder = ({ event }) => {
  const groups: Record<string, RowParticipant> = {}
  for (const { source, partid } of event.participants ?? []) {
    const name = (source?.shortname || source?.name) ?? ''
    // Groups are keyed by the participant's own id, not by an id from its source, so one with a
    // null source is still entered, with an empty name and logo.
    if (partid != null) groups[partid] = { name: name.replace('_', ' '), logo: source?.imageurl ?? '', partid }
  }
  return groups
}

const getPlayersOfRows: Builder = ({ rowsByKey, isPropsV2 }) => {
  const players: Record<string, RowParticipant> = {}
  for (const row of Object.values(rowsByKey).flat()) {
    const player = row as EntityLines & ParticipantSource
    const name = getPlayerName(player, isPropsV2)
    // The team is taken from the player's first line. The order of the rows in the props grid
    // depends on this tmid, since it tells which side a player belongs to.
    if (player.pid != null) players[player.pid] = { name, logo: player.hsurl, tmid: readLines(row)[0]?.tmid }
  }
  return players
}

/** The event's teams, and "Neither" where a sportsbook offers it. */
const getEventTeams: Builder = ({ eventSides, rowsByKey, isPropsV2 }) => {
  // The short name goes into a copy, so the event's sides, which the caller also uses for titles,
  // keep their full names.
  const teams = (Object.values(eventSides) as RowParticipant[]).map((team) =>
    isPropsV2 && team.shortName ? { ...team, name: team.shortName } : team,
  )
  // Several sportsbooks may offer the same option, and the set leaves one of each. The teams' own
  // ids occur here as well; the filter below lets through only ids of known betting options.
  const optionIds = new Set(readFirstLines(rowsByKey).map(({ partid }) => partid ?? NaN))
  const options = [...optionIds].filter((id) => BETTING_OPTIONS_IDS.includes(id)).map((id) => BETTING_OPTION_BY_ID[id])
  return [...teams, ...options]
}

const getEventPlayers: Builder = ({ rowsByKey, isPropsV2 }) => {
  const players: Record<string, RowParticipant> = {}
  // A player usually has a line for every sportsbook. Storing by partid folds these into one
  // entry, with the last line deciding the name and logo.
  for (const line of readFirstLines(rowsByKey)) {
    const player = line.player as Maybe<ParticipantSource & { partid?: Maybe<number> }>
    if (player?.partid == null) continue
    players[player.partid] = {
      name: getPlayerName(player, isPropsV2),
      logo: player.hsurl ?? '',
      partid: player.partid,
    }
  }
  return Object.values(players)
}

const getTeamsOfLines: Builder = ({ rowsByKey }) =>
  readFirstLines(rowsByKey).map((line) => {
    // A line without a team still gives an entry, with an empty logo and no name. The abbreviation
    // is preferred to the full name here, whether or not short names were asked for.
    const team = (line.team ?? {}) as ParticipantSource & RowParticipant
    return { ...team, logo: team.imageurl ?? '', name: team.abbr || team.nam }
  })

/**
 * A new market group needs an entry here only if the event's sides aren't its options. Whether its
 * builder returns a record or a list matters: rows find their own name by id, which takes a record
 * keyed the way the lines are grouped.
 */
const BUILDER_BY_MARKET_GROUP: Readonly<Record<string, Builder | undefined>> = {
  leaguePlayer: getLeaguePlayers,
  player: getPlayersOfRows,
  team: getTeams,
  leagueTeam: getTeams,
  divisionTeam: getTeams,
  conferenceTeam: getTeams,
  conferencePlayer: getTeams,
  leagueConference: getGroups,
  leagueDivision: getGroups,
  conferenceDivision: getGroups,
  eventTeam: getEventTeams,
  eventPlayer: getEventPlayers,
  playerTeam: getTeamsOfLines,
}

/**
 * A missing market group is handled like an unlisted one and gets the event's sides.
 */
export const getRowParticipants = (marketGroup: Maybe<string>, input: RowParticipantsInput): RowParticipants =>
  (BUILDER_BY_MARKET_GROUP[marketGroup ?? ''] ?? getEventSides)(input)
