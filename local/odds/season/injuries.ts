import type { World } from '../world'
import { DAY, dayOf, HOUR, startOfDay } from './calendar'
import { AMERICAN_FOOTBALL, BASEBALL, HOCKEY } from './leagues'
import type { Player, Players } from './players'
import type { Team } from './teams'

/** Code, priority (1 is the highest) and days of an injury, by the names that the service gives them. */
type Kind = readonly [stt: string, prio: number, days: number, isOut: boolean]

const KINDS: Record<number, readonly Kind[]> = {
  [AMERICAN_FOOTBALL]: [
    ['QUESTIONABLE', 3, 4, false],
    ['QUESTIONABLE', 3, 6, false],
    ['PROBABLE', 4, 4, false],
    ['DOUBTFUL', 2, 9, true],
    ['Out', 1, 12, true],
    ['Out', 1, 20, true],
    ['IR', 1, 50, true],
    ['PUP-R', 1, 40, true],
  ],
  [BASEBALL]: [
    ['Day-To-Day', 4, 3, false],
    ['Day-To-Day', 4, 4, false],
    ['7-Day IL', 3, 7, true],
    ['10-Day IL', 1, 14, true],
    ['60-Day IL', 1, 62, true],
  ],
  [HOCKEY]: [
    ['Day-To-Day', 4, 3, false],
    ['QUESTIONABLE', 3, 4, false],
    ['Out', 1, 14, true],
    ['IR', 1, 45, true],
  ],
}
const OTHERS: readonly Kind[] = [
  ['Day-To-Day', 4, 3, false],
  ['QUESTIONABLE', 3, 4, false],
  ['Out', 1, 14, true],
  ['Out', 1, 60, true],
]

const PARTS = ['Ankle', 'Knee', 'Shoulder', 'Hamstring', 'Wrist', 'Back', 'Groin', 'Hip', 'Foot', 'Calf', 'Illness']

/** Days between two injuries of one kind in a team, for each day that one lasts. */
const REST = 0.4
const SHORTEST_REST = 3
const HELD_DAYS = 5_000

export interface Injury {
  player: Player
  stt: string
  prio: number
  part: string
  /** Whether he misses games. */
  isOut: boolean
  from: number
  to: number
}

/** Who is hurt on which day: a player who is out on that of a game is in none of its statistics. */
export class Injuries {
  private readonly candidates = new Map<Team, Player[]>()
  private readonly available = new Map<string, Player[]>()

  constructor(
    private readonly world: World,
    private readonly players: Players,
  ) {}

  /** A team has at most one injury of each kind at a time, and of a player's the one that keeps him out longest counts. */
  of(team: Team, at: number): Injury[] {
    // Nobody is hurt or well again between a game and the report about it.
    const time = startOfDay(dayOf(at)) + 12 * HOUR
    const found = new Map<Player, Injury>()
    const kinds = KINDS[team.spid] ?? OTHERS
    const candidates = this.candidatesOf(team)
    if (!candidates.length) return []
    kinds.forEach(([stt, prio, days, isOut], index) => {
      const cycle = days * (1 + REST) + SHORTEST_REST
      const offset = this.world.random('injury offset', team.partid, index).next() * cycle
      const number = Math.floor((time / DAY + offset) / cycle)
      const from = (number * cycle - offset) * DAY
      const to = from + days * DAY
      if (time >= to) return
      const random = this.world.random('injury', team.partid, index, number)
      const player = random.pick(candidates)
      const held = found.get(player)
      if (held && (held.isOut !== isOut ? held.isOut : held.to >= to)) return
      found.set(player, { player, stt, prio, part: random.pick(PARTS), isOut, from, to })
    })
    return [...found.values()]
  }

  /** The players of a team who can play on a day, in the order of its roster. */
  availableOn(team: Team, day: number): Player[] {
    const key = `${team.partid}-${day}`
    let players = this.available.get(key)
    if (!players) {
      const missing = new Set(
        this.of(team, startOfDay(day))
          .filter(({ isOut }) => isOut)
          .map(({ player }) => player),
      )
      players = this.players.of(team).filter((player) => !missing.has(player))
      if (this.available.size >= HELD_DAYS) this.available.clear()
      this.available.set(key, players)
    }
    return players
  }

  find = (player: Player, time: number): Injury | undefined =>
    this.of(player.team, time).find((injury) => injury.player === player)

  /** The last choice for a position is never hurt, so that every position can be filled. */
  private candidatesOf(team: Team): Player[] {
    let candidates = this.candidates.get(team)
    if (!candidates) {
      const roster = this.players.of(team)
      candidates = roster.filter(({ position, rank }) =>
        roster.some((mate) => mate.position.sn === position.sn && mate.rank > rank),
      )
      this.candidates.set(team, candidates)
    }
    return candidates
  }
}
