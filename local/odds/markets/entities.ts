import type { Conference, Division } from '../season/conferences'
import type { Player } from '../season/players'
import type { Team } from '../season/teams'

export type Area = Division | Conference

/** Whom or what a market is about: lines name it in `entrid`, option tables by the field `key`. */
export interface Entity {
  key: 'eid' | 'pid' | 'tmid' | 'lid' | 'id'
  id: number
  team?: Team
  player?: Player
  area?: Area
}

export const OVER = 15143
export const UNDER = 15144
export const DRAW = 15145
export const YES = 566015
export const NO = 566016
export const EVEN = 574299
export const ODD = 574300

const NAMES: Record<number, string> = {
  [OVER]: 'Over',
  [UNDER]: 'Under',
  [DRAW]: 'Draw',
  [YES]: 'Yes',
  [NO]: 'No',
  [EVEN]: 'Even',
  [ODD]: 'Odd',
}

export const optionName = (partid: number): string | undefined => NAMES[partid]

export const areaPartid = (area: Area): number => 900_000 + area.id

export const aboutEvent = (eid: number): Entity => ({ key: 'eid', id: eid })
export const aboutTeam = (team: Team): Entity => ({ key: 'tmid', id: team.partid, team })
export const aboutPlayer = (player: Player): Entity => ({ key: 'pid', id: player.pid, player })
export const aboutArea = (area: Area): Entity => ({ key: 'id', id: area.id, area })
export const aboutLeague = (lid: number): Entity => ({ key: 'lid', id: lid })
