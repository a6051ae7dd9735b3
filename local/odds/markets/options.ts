import { regularPeriods } from '../season/course'
import {
  AMERICAN_FOOTBALL,
  BASEBALL,
  BASKETBALL,
  HOCKEY,
  NBA,
  NCAAB,
  SOCCER,
  TENNIS,
  type League,
} from '../season/leagues'
import type { Player, Players } from '../season/players'
import type { Game } from '../season/schedule'
import type { Team } from '../season/teams'
import type { World } from '../world'
import type { Market } from './catalogue'

export const OVER = 15143
export const UNDER = 15144
export const DRAW = 15145
const YES = 566015
const NO = 566016
const EVEN = 574299
const ODD = 574300

export interface Quote {
  /** Handicap or total. */
  adj: number | null
  probability: number
}

/** What the market thinks at a moment: points by which it has moved, and in a running game what has been scored. */
export interface Mood {
  margin: number
  total: number
  /** Share of the game still to play. */
  left: number
  lead: number
  scored: number
}

export const CALM: Mood = { margin: 0, total: 0, left: 1, lead: 0, scored: 0 }

export interface Option {
  partid: number
  /** The team or player whose market it is, where an event has one for each. */
  team?: Team
  player?: Player
  /** Anyone else that one can bet on: a player among the options of a game. */
  quote(mood: Mood, lean: number): Quote
}

interface Model {
  /** Points of margin for one step of strength. */
  edge: number
  total: number
  deviation: number
  /** Leagues with few points always give the favourite the same handicap. */
  fixedSpread?: number
}

const MODELS: Record<number, Model> = {
  [AMERICAN_FOOTBALL]: { edge: 6.3, total: 44.5, deviation: 13 },
  [BASEBALL]: { edge: 1.1, total: 8.9, deviation: 4.3, fixedSpread: 1.5 },
  [HOCKEY]: { edge: 0.8, total: 6.1, deviation: 2.4, fixedSpread: 1.5 },
  [SOCCER]: { edge: 0.7, total: 2.7, deviation: 1.65 },
  [TENNIS]: { edge: 2.4, total: 21.6, deviation: 4.6 },
}

export function modelOf(league: League): Model {
  if (league.spid === BASKETBALL) {
    return { edge: 4.8, total: league.lid === NBA ? 226 : league.lid === NCAAB ? 144 : 164, deviation: 12 }
  }
  return MODELS[league.spid] ?? { edge: 1, total: 2.5, deviation: 1.3 }
}

const normal = (value: number): number => 1 / (1 + Math.exp(-1.702 * value))
const toHalf = (value: number): number => Math.round(value * 2) / 2 || 0

/** Share of a game that a period market covers. */
function shareOf(league: League, { mtgid }: Market): number {
  if (mtgid <= 1) return 1
  if (league.spid === BASEBALL) return 5 / 9
  return mtgid <= 3 && league.spid !== HOCKEY ? 0.5 : 1 / regularPeriods(league)
}

export class Options {
  constructor(
    private readonly world: World,
    private readonly players: Players,
  ) {}

  of(market: Market, game: Game): Option[] {
    switch (market.kind) {
      case 'spread':
      case 'money':
      case 'threeWay':
      case 'total':
        return gameOptions(market, game)
      default:
        return this.propOptions(market, game)
    }
  }

  private propOptions(market: Market, game: Game): Option[] {
    const teams = [game.away, game.home]
    if (market.marketGroup === 'team') return teams.flatMap((team) => this.choices(market, game, { team }))
    if (market.marketGroup === 'player' || market.marketGroup === 'playerTeam') {
      return teams.flatMap((team) =>
        this.playersFor(market, team).flatMap((player) => this.choices(market, game, { player })),
      )
    }
    if (market.marketGroup === 'eventPlayer') {
      const candidates = teams.flatMap((team) => this.playersFor(market, team).slice(0, 6))
      return shares(this.world.random('prop', game.eid, market.mtid), candidates.length).map((probability, index) => ({
        partid: candidates[index].pid,
        quote: () => ({ adj: null, probability }),
      }))
    }
    return this.choices(market, game, {})
  }

  /** Players for whom such a market makes sense: those whose position it names, else the first of the roster. */
  private playersFor(market: Market, team: Team): Player[] {
    const roster = this.players.of(team)
    const wanted = WANTED_POSITIONS.find(([words]) => words.test(market.name))?.[1]
    const fitting = roster.filter(({ position, rank }) =>
      wanted ? wanted.includes(position.sn) && rank <= 2 : rank === 1,
    )
    return fitting.slice(0, 5)
  }

  private choices(market: Market, game: Game, entity: Pick<Option, 'team' | 'player'>): Option[] {
    const random = this.world.random('prop', game.eid, market.mtid, entity.player?.pid ?? entity.team?.partid ?? 0)
    const create = (partid: number, quote: Option['quote']): Option => ({ ...entity, partid, quote })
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
      const quote =
        (sign: 1 | -1): Option['quote'] =>
        (mood, lean) => ({ adj: number, probability: 0.5 + sign * (mood.total * 0.01 + lean * 0.04) })
      return [create(OVER, quote(1)), create(UNDER, quote(-1))]
    }
    return pair(game.away.partid, game.home.partid, chance)
  }
}

/** Chances of a field of candidates that add up to one, the best first. */
export function shares(random: { between(from: number, to: number): number }, count: number): number[] {
  const weights = Array.from({ length: count }, (_, index) => random.between(0.4, 1.4) / (index + 1.5))
  const sum = weights.reduce((total, weight) => total + weight, 0)
  return weights.map((weight) => weight / sum).sort((a, b) => b - a)
}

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

function gameOptions(market: Market, game: Game): Option[] {
  const { league, home, away } = game
  const model = modelOf(league)
  const share = shareOf(league, market)
  const expected = (home.strength - away.strength + 0.25) * model.edge * share
  const deviation = (mood: Mood): number => model.deviation * Math.sqrt(share * Math.max(0.02, mood.left))
  const marginOf = (mood: Mood): number => mood.lead + (expected + mood.margin) * mood.left
  const totalOf = (mood: Mood): number => mood.scored + (model.total * share + mood.total) * mood.left
  const sides = [
    { partid: away.partid, sign: -1 },
    { partid: home.partid, sign: 1 },
  ]
  if (market.kind === 'spread') {
    return sides.map(({ partid, sign }) => ({
      partid,
      quote(mood, lean) {
        const margin = marginOf(mood)
        const fixed = mood.left === 1 ? model.fixedSpread : undefined
        const handicap = fixed ? (margin > 0 ? -fixed : fixed) : toHalf(-margin + lean * 0.6)
        return { adj: handicap * sign || 0, probability: normal((sign * (margin + handicap)) / deviation(mood)) }
      },
    }))
  }
  if (market.kind === 'total') {
    return [OVER, UNDER].map((partid) => ({
      partid,
      quote(mood, lean) {
        const total = totalOf(mood)
        const adj = Math.max(0.5, toHalf(total + lean * 0.8))
        const over = normal((total - adj) / deviation(mood))
        return { adj, probability: partid === OVER ? over : 1 - over }
      },
    }))
  }
  const drawChance = (mood: Mood): number =>
    market.kind === 'threeWay'
      ? 0.28 * Math.exp(-(marginOf(mood) ** 2) / 2.5) + (mood.lead === 0 ? 0.4 * (1 - mood.left) : 0)
      : 0
  const options: Option[] = sides.map(({ partid, sign }) => ({
    partid,
    quote: (mood, lean) => ({
      adj: null,
      probability: normal((sign * marginOf(mood)) / deviation(mood) + lean * sign * 0.02) * (1 - drawChance(mood)),
    }),
  }))
  if (market.kind === 'threeWay') {
    options.push({ partid: DRAW, quote: (mood) => ({ adj: null, probability: drawChance(mood) }) })
  }
  return options
}
