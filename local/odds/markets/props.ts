import { dayOf } from '../season/calendar'
import type { Injuries } from '../season/injuries'
import type { Player } from '../season/players'
import type { Game } from '../season/schedule'
import type { Team } from '../season/teams'
import type { World } from '../world'
import type { Market } from './catalogue'
import { aboutEvent, aboutPlayer, aboutTeam, EVEN, NO, ODD, OVER, UNDER, YES, type Entity } from './entities'
import type { Form } from './form'
import { driftOf, modelOf, shares, type Option } from './options'

/** Options of the props of a game. */
export class Props {
  private readonly counts = new Map<string, Map<number, number>>()

  constructor(private readonly sample: { world: World; injuries: Injuries; form: Form }) {}

  of(market: Market, game: Game): Option[] {
    const teams = [game.away, game.home]
    const event = aboutEvent(game.eid)
    if (market.marketGroup === 'team') return teams.flatMap((team) => this.choices(market, game, aboutTeam(team)))
    if (market.marketGroup === 'player') {
      const players = teams.flatMap((team) => this.playersFor(market, team, game.day))
      return players.flatMap((player) => this.choices(market, game, aboutPlayer(player)))
    }
    if (market.marketGroup === 'eventPlayer') {
      const candidates = teams.flatMap((team) => this.playersFor(market, team, game.day).slice(0, 6))
      const chances = shares(this.sample.world.random('prop', game.eid, market.mtid), candidates.length)
      return candidates.map((player, index) => ({
        partid: player.pid,
        entity: event,
        player,
        quote: (mood) => ({ adj: null, probability: chances[index] * (1 + driftOf(mood, index)) }),
      }))
    }
    return this.choices(market, game, event)
  }

  /** How many of the markets are about a player. */
  countFor({ pid, team }: Player, markets: readonly Market[]): number {
    const day = dayOf(this.sample.world.now())
    const key = `${team.partid}-${day}`
    let counts = this.counts.get(key)
    if (!counts) {
      const own = markets.filter(({ marketGroup, kind }) => marketGroup === 'player' && kind === 'prop')
      counts = new Map()
      for (const player of own.flatMap((market) => this.playersFor(market, team, day))) {
        counts.set(player.pid, (counts.get(player.pid) ?? 0) + 1)
      }
      this.counts.set(key, counts)
    }
    return counts.get(pid) ?? 0
  }

  /** Players for whom such a market makes sense: those whose position it names, else the first of the roster. */
  private playersFor(market: Market, team: Team, day: number): Player[] {
    const roster = this.sample.injuries.availableOn(team, day)
    const wanted = WANTED_POSITIONS.find(([words]) => words.test(market.name))?.[1]
    const counts = new Map<string, number>()
    const fitting = roster.filter(({ position }) => {
      // Whoever stands in for a first choice who is hurt has his place in the markets too.
      const place = (counts.get(position.sn) ?? 0) + 1
      counts.set(position.sn, place)
      return wanted
        ? wanted.includes(position.sn) && place <= (ONE_PER_TEAM.includes(position.sn) ? 1 : 2)
        : place === 1
    })
    return fitting.slice(0, 5)
  }

  private choices(market: Market, game: Game, entity: Entity): Option[] {
    const random = this.sample.world.random('prop', game.eid, market.mtid, entity.id)
    const create = (partid: number, quote: Option['quote']): Option => ({ partid, entity, quote })
    const chance = random.between(0.25, 0.75)
    const pair = (first: number, second: number, probability: number): Option[] => [
      create(first, (mood) => ({ adj: null, probability: probability + driftOf(mood, first) })),
      create(second, (mood) => ({ adj: null, probability: 1 - probability - driftOf(mood, first) })),
    ]
    if (market.bettingOptionType === 'YESNO') {
      const isRare = /overtime|extra innings|safety/i.test(market.name)
      return pair(YES, NO, isRare ? random.between(0.06, 0.11) : random.between(0.08, 0.7))
    }
    if (market.bettingOptionType === 'EVENODD') return pair(EVEN, ODD, 0.5)
    if (market.bettingOptionType === 'TOTALS') {
      const share = random.between(0.92, 1.08)
      const isRound = random.chance(0.25)
      const tilt = random.between(-0.06, 0.06)
      let number: number | undefined
      // Made when somebody asks for the price: it takes the player's last games.
      const numberOf = (): number => {
        const average = entity.player && this.sample.form.averageOf(game, entity.player, market.mtid)
        const expected = (average ?? modelOf(game.league).total / 2) * share
        // A whole number, on which a bet can be a push, stands only where there is much to count.
        return isRound && expected > 3 ? Math.round(expected) : Math.max(0.5, Math.round(expected) - 0.5)
      }
      const quote =
        (sign: 1 | -1): Option['quote'] =>
        (mood, lean) => ({
          adj: (number ??= numberOf()),
          probability: 0.5 + sign * (tilt + mood.total * 0.01 + lean * 0.04),
        })
      return [create(OVER, quote(1)), create(UNDER, quote(-1))]
    }
    return pair(game.away.partid, game.home.partid, chance)
  }
}

const ONE_PER_TEAM = ['QB', 'P', 'G', 'K']

const WANTED_POSITIONS: [RegExp, string[]][] = [
  [/pass|interceptions thrown|completions/i, ['QB']],
  [/rushing/i, ['RB', 'QB']],
  [/recei|recept/i, ['WR', 'TE']],
  [/touchdown/i, ['WR', 'TE', 'RB']],
  [/tackle|sack/i, ['LB', 'DE']],
  [/strikeout|earned run|pitch|walks allowed|hits allowed|outs/i, ['P']],
  [/hit|home run|bases|runs|rbi|stolen/i, ['1B', 'SS', 'CF', 'LF', 'C']],
  [/saves/i, ['G']],
]
