/*
 * Turns the lineup entries and injury reports of a game into display rows keyed by team id. Both
 * inputs are validated, then mapped to rows that share the `PlayerRow` fields, which lets one
 * helper inside `getLineups` sort and group either kind. Lineup entries pass the bench filter
 * first, while injuries are taken in full. Rows are sorted by position before they are grouped by
 * team.
 */
import sortBy from 'lodash/sortBy'
import { groupByPath } from '../core/collections'
import { BASKETBALL } from '../core/constants/sportIds'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments } from '../core/schema'
import type { Maybe } from '../wire'
import { getInjuryStatusView, type InjuryStatusView } from './injuryStatus'
import { getPlayerListName } from './playerDisplay'

interface LineupPlayer {
  pid?: Maybe<number>
  fn?: Maybe<string>
  lnam?: Maybe<string>
  hsurl?: Maybe<string>
}

export interface LineupEntry {
  pid?: Maybe<number>
  tmid?: Maybe<number>
  pnum?: Maybe<number | string>
  starter?: Maybe<boolean>
  confirmed?: Maybe<boolean>
  position?: Maybe<{ id?: Maybe<number>; nam?: Maybe<string>; sn?: Maybe<string> }>
  player?: Maybe<LineupPlayer>
}

export interface LineupInjury {
  stt?: Maybe<string>
  tmid?: Maybe<number>
  teamRosterPlayer?: Maybe<{
    player?: Maybe<LineupPlayer>
    teamRoster?: Maybe<{ ppid?: Maybe<number>; ppnam?: Maybe<string>; ppsn?: Maybe<string> }>
  }>
}

interface PlayerRow {
  pid: Maybe<number>
  tmid: Maybe<number>
  playerName: string | undefined
  positionId: Maybe<number>
  positionName: Maybe<string>
  positionShortName: Maybe<string>
  playerHeadshot: Maybe<string>
}

export interface LineupRow extends PlayerRow {
  pnum: LineupEntry['pnum']
  status: 'Confirmed' | 'Expected'
}

export interface LineupInjuryRow extends PlayerRow {
  status: InjuryStatusView
}

/** Rows by team id. */
export interface Lineups {
  lineups: Record<string, LineupRow[]>
  injuries: Record<string, LineupInjuryRow[]>
}

/**
 * Compared with the short name of a position, not with its id or full name.
 */
const BENCH = 'B'

/**
 * Sports without an entry get an empty order, so every row ranks -1 and the stable sort leaves the
 * input order alone.
 */
const POSITION_ORDER_BY_SPORT: Readonly<Record<number, readonly Maybe<string>[]>> = {
  [BASKETBALL]: ['PG', 'SG', 'SF', 'PF', 'C'],
}

/**
 * A starter stays even with a bench position, and so does a non-starter whose position is missing,
 * since undefined differs from 'B'.
 */
const isInLineup = ({ starter, position }: LineupEntry): boolean => Boolean(starter) || position?.sn !== BENCH

const toLineupRow = ({ pid, tmid, pnum, confirmed, position, player }: LineupEntry): LineupRow => ({
  pid,
  tmid,
  pnum,
  status: confirmed ? 'Confirmed' : 'Expected',
  playerName: getPlayerListName(player?.fn, player?.lnam),
  positionId: position?.id,
  positionName: position?.nam,
  positionShortName: position?.sn,
  playerHeadshot: player?.hsurl,
})

/**
 * The position comes from the team roster and the name from the player. A report without
 * `teamRosterPlayer` still gives a row, with those fields undefined.
 */
function toInjuryRow({ stt, tmid, teamRosterPlayer }: LineupInjury): LineupInjuryRow {
  const { player, teamRoster } = teamRosterPlayer ?? {}
  return {
    pid: player?.pid,
    tmid,
    status: getInjuryStatusView(stt),
    playerName: getPlayerListName(player?.fn, player?.lnam),
    positionId: teamRoster?.ppid,
    positionName: teamRoster?.ppnam,
    positionShortName: teamRoster?.ppsn,
    playerHeadshot: player?.hsurl,
  }
}

/** The starting lineups of a game, and who is missing from them. */
export const getLineups = validateArguments(
  recordArguments({
    lineups: list([record()]).required(),
    injuries: list([record()]).required(),
    spid: number(),
  }),
)(({
  lineups,
  injuries,
  spid,
}: {
  lineups: readonly LineupEntry[]
  injuries: readonly LineupInjury[]
  spid?: number
}): Lineups => {
  // Without a `spid` the NaN key matches no sport and the order is empty.
  const order = POSITION_ORDER_BY_SPORT[spid ?? NaN] ?? []
  // A position outside the order has index -1 and goes first: basketball rows C, G, PG rank 4, -1,
  // 0 and come out as G, PG, C.
  const groupByTeam = <Row extends PlayerRow>(rows: Row[]) =>
    groupByPath(
      sortBy(rows, ({ positionShortName }) => order.indexOf(positionShortName)),
      ['tmid'],
    )
  return {
    lineups: groupByTeam(lineups.filter(isInLineup).map(toLineupRow)),
    injuries: groupByTeam(injuries.map(toInjuryRow)),
  }
})
