import type { Side } from '../../season/course'
import type { Player } from '../../season/players'
import type { GameView } from '../rows'

export type Values = Record<string, string | number>

/** Statistics of a player under one identity. */
export interface PlayerLine {
  player: Player
  idty: string
  values: Values
  /** The group of the service, where a sport has several. */
  grp?: string
}

export interface BoxScore {
  players: PlayerLine[]
  /** What the players come to for their team, by identity and statistic, such as "passing yards". */
  team: Values
}

export type CreateBoxScore = (view: GameView, side: Side) => BoxScore
