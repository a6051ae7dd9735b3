import type { StatisticRow } from 'corvane-data-formatter/wire'
import type { Course, Side } from '../season/course'
import type { Moment } from '../season/moment'
import type { Player } from '../season/players'
import type { Game } from '../season/schedule'
import type { Team } from '../season/teams'
import type { Random, RandomKey } from '../random'

export type Row = StatisticRow & { stat: string; val: string; grp: string; idty: string; entrid: number; eid: number }

/** A figure of a team's season. */
export interface TeamRow {
  ent: 'TEAMBYLEAGUE'
  entrid: number
  partid: number
  grp: string
  stat: string
  val: string
  idty: string
}

/** What the statistics of a game are read from. */
export interface GameView {
  game: Game
  course: Course
  moment: Moment
  random(...keys: RandomKey[]): Random
  rosterOf(team: Team): Player[]
  /** In the power rankings. */
  rankOf(team: Team): number
}

export const teamsOf = ({ game }: GameView) => [game.away, game.home] as const
export const partbeidOf = (eid: number, side: Side): number => eid * 2 + side

/** Makes the rows of one group; without a side they are about the game itself. */
export function rowMaker({ game }: GameView, grp: string) {
  return (stat: string, val: string | number, side?: Side, idty = '0', more: Partial<StatisticRow> = {}): Row => ({
    eid: game.eid,
    ent: side === undefined ? 'EVENT' : 'EVENTPARTICIPANT',
    entrid: side === undefined ? game.eid : partbeidOf(game.eid, side),
    grp,
    stat,
    val: String(val),
    idty,
    partid: side === undefined ? null : (side ? game.home : game.away).partid,
    ...(more as { entrid?: number }),
  })
}

export const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0')
