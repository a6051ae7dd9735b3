import type { World } from '../world'
import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, WNBA } from './leagues'
import { personName, type PersonName } from './names'
import type { Team } from './teams'

export interface Player extends PersonName {
  pid: number
  team: Team
  number: number
  position: Position
  /** 1 is the first choice for the position. */
  rank: number
  height: number
  weight: number
  born: number
}

export interface Position {
  ppid: number
  /** As the depth chart writes it. */
  sn: string
  nam: string
}

const positions = (text: string, first: number): [Position, number][] =>
  text.split(',').map((entry, index) => {
    const [sn, nam, count] = entry.trim().split(':')
    return [{ ppid: first + index, sn, nam }, Number(count)]
  })

/** How many of each position stand in a roster. */
const ROSTERS: Record<number, [Position, number][]> = {
  [AMERICAN_FOOTBALL]: positions(
    `QB:Quarterback:2, RB:Running Back:3, WR:Wide Receiver:5, TE:Tight End:2, LT:Left Tackle:2, LG:Left Guard:2,
     C:Center:2, RG:Right Guard:2, RT:Right Tackle:2, DE:Defensive End:2, DT:Defensive Tackle:2,
     LB:Linebacker:4, CB:Cornerback:3, S:Safety:2, K:Kicker:1, P:Punter:1`,
    1,
  ),
  [BASKETBALL]: positions(
    'PG:Point Guard:3, SG:Shooting Guard:3, SF:Small Forward:3, PF:Power Forward:2, C:Center:2',
    21,
  ),
  [BASEBALL]: positions(
    `P:Pitcher:8, C:Catcher:2, 1B:First Baseman:1, 2B:Second Baseman:1, SS:Shortstop:1, 3B:Third Baseman:1,
     LF:Left Fielder:2, CF:Center Fielder:2, RF:Right Fielder:2`,
    31,
  ),
  [HOCKEY]: positions('C:Center:4, LW:Left Wing:4, RW:Right Wing:4, D:Defense:6, G:Goaltender:2', 41),
}
const SOCCER_ROSTER = positions('F:Forward:4, M:Midfielder:6, D:Defender:6, G:Goalkeeper:2', 51)

// Wide enough that no player gets the id of a betting option such as "Yes".
const PLAYERS_PER_TEAM = 100

export class Players {
  private readonly rosters = new Map<number, Player[]>()

  constructor(private readonly world: World) {}

  of(team: Team): Player[] {
    if (team.person) return []
    let roster = this.rosters.get(team.partid)
    if (!roster) {
      roster = this.create(team)
      this.rosters.set(team.partid, roster)
    }
    return roster
  }

  /** The team that a player's id belongs to. */
  static teamOf = (pid: number): number => Math.floor(pid / PLAYERS_PER_TEAM)

  private create(team: Team): Player[] {
    const random = this.world.random('roster', team.partid)
    const numbers = random.shuffled(Array.from({ length: 60 }, (_, index) => index + 1))
    const roster: Player[] = []
    for (const [position, count] of ROSTERS[team.spid] ?? SOCCER_ROSTER) {
      for (let rank = 1; rank <= count; rank++) {
        const pid = team.partid * PLAYERS_PER_TEAM + roster.length
        roster.push({
          ...personName(pid, team.lid === WNBA),
          pid,
          team,
          number: numbers[roster.length],
          position,
          rank,
          height: random.int(68, 82),
          weight: random.int(165, 290),
          born: Date.UTC(random.int(1990, 2004), random.int(0, 11), random.int(1, 28)),
        })
      }
    }
    return roster
  }
}
