import type { Player, Players } from '../season/players'
import type { Game } from '../season/schedule'
import type { Team } from '../season/teams'
import type { World } from '../world'
import type { Market } from './catalogue'
import { aboutEvent, aboutPlayer, aboutTeam, EVEN, NO, ODD, OVER, UNDER, YES, type Entity } from './entities'
import { modelOf, shares, type Option } from './options'

/** Options of the props of a game. */
export class Props {
  private readonly counts = new Map<Team, Map<number, number>>()

  constructor(
    private readonly world: World,
    private readonly players: Players,
  ) {}

  of(market: Market, game: Game): Option[] {
    const teams = [game.away, game.home]
    const event = aboutEvent(game.eid)
    if (market.marketGroup === 'team') return teams.flatMap((team) => this.choices(market, game, aboutTeam(team)))
    if (market.marketGroup === 'player') {
      const players = teams.flatMap((team) => this.playersFor(market, team))
      return players.flatMap((player) => this.choices(market, game, aboutPlayer(player)))
    }
    if (market.marketGroup === 'eventPlayer') {
      const candidates = teams.flatMap((team) => this.playersFor(market, team).slice(0, 6))
      const chances = shares(this.world.random('prop', game.eid, market.mtid), candidates.length)
      return candidates.map((player, index) => ({
        partid: player.pid,
        entity: event,
        player,
        quote: () => ({ adj: null, probability: chances[index] }),
      }))
    }
    return this.choices(market, game, event)
  }

  /** How many of the markets are about a player. */
  countFor({ pid, team }: Player, markets: readonly Market[]): number {
    let counts = this.counts.get(team)
    if (!counts) {
      const own = markets.filter(({ marketGroup, kind }) => marketGroup === 'player' && kind === 'prop')
      counts = new Map()
      for (const player of own.flatMap((market) => this.playersFor(market, team))) {
        counts.set(player.pid, (counts.get(player.pid) ?? 0) + 1)
      }
      this.counts.set(team, counts)
    }
    return counts.get(pid) ?? 0
  }

  /** Players for whom such a market makes sense: those whose position it names, else the first of the roster. */
  private playersFor(market: Market, team: Team): Player[] {
    const roster = this.players.of(team)
    const wanted = WANTED_POSITIONS.find(([words]) => words.test(market.name))?.[1]
    const fitting = roster.filter(({ position, rank }) =>
      wanted ? wanted.includes(position.sn) && rank <= (ONE_PER_TEAM.includes(position.sn) ? 1 : 2) : rank === 1,
    )
    return fitting.slice(0, 5)
  }

  private choices(market: Market, game: Game, entity: Entity): Option[] {
    const random = this.world.random('prop', game.eid, market.mtid, entity.id)
    const create = (partid: number, quote: Option['quote']): Option => ({ partid, entity, quote })
    const chance = random.between(0.25, 0.75)
    const pair = (first: number, second: number, probability: number): Option[] => [
      create(first, () => ({ adj: null, probability })),
      create(second, () => ({ adj: null, probability: 1 - probability })),
    ]
    if (market.bettingOptionType === 'YESNO') return pair(YES, NO, random.between(0.08, 0.7))
    if (market.bettingOptionType === 'EVENODD') return pair(EVEN, ODD, 0.5)
    if (market.bettingOptionType === 'TOTALS') {
      const base = entity.team ? modelOf(game.league).total / 2 : typicalNumber(market.name)
      const number = Math.max(0.5, Math.round(base * random.between(0.75, 1.2)) - 0.5)
      const tilt = random.between(-0.06, 0.06)
      const quote =
        (sign: 1 | -1): Option['quote'] =>
        (mood, lean) => ({ adj: number, probability: 0.5 + sign * (tilt + mood.total * 0.01 + lean * 0.04) })
      return [create(OVER, quote(1)), create(UNDER, quote(-1))]
    }
    return pair(game.away.partid, game.home.partid, chance)
  }
}

const ONE_PER_TEAM = ['QB', 'P', 'G', 'K']

const WANTED_POSITIONS: [RegExp, string[]][] = [
  [/pass|interceptions thrown|completions/i, ['QB']],
  [/rushing/i, ['RB', 'QB']],
  [/recei|recept|touchdown/i, ['WR', 'TE', 'RB']],
  [/tackle|sack/i, ['LB', 'DE']],
  [/strikeout|earned run|pitch|walks allowed|hits allowed|outs/i, ['P']],
  [/hit|home run|bases|runs|rbi|stolen/i, ['1B', 'SS', 'CF', 'LF', 'C']],
  [/saves/i, ['G']],
]

const TYPICAL_NUMBERS: [RegExp, number][] = [
  [/passing yards/i, 242],
  [/rushing yards/i, 61],
  [/receiving yards/i, 54],
  [/attempts/i, 14],
  [/completions/i, 22],
  [/touchdowns|interceptions|sacks|home run/i, 1.5],
  [/points.*rebounds.*assists/i, 31],
  [/points.*(rebounds|assists)/i, 25],
  [/rebounds.*assists/i, 12],
  [/points/i, 18],
  [/rebounds|tackles|strikeouts/i, 6.5],
  [/assists|receptions/i, 4.5],
]

const typicalNumber = (name: string): number => TYPICAL_NUMBERS.find(([words]) => words.test(name))?.[1] ?? 2.5
