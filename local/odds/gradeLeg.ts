import type { Service } from './resolvers/service'
import { DRAW, EVEN, ODD, OVER, UNDER } from './markets/entities'
import type { Market } from './markets/catalogue'
import type { Game } from './season/schedule'
import { marketOutcome } from './statistics/outcomes'
import type { GameView } from './statistics/rows'

/** What the result of a bet's leg depends on. */
export interface PlacedLeg {
  eid: number
  mtid: number
  partid: number
  /** Spread, or total. */
  adj?: number | null
  /** The player, where the market is about one. */
  entrid?: number | null
}

export type Grade = 'WIN' | 'LOSS' | 'PUSH'

const toGrade = (margin: number): Grade => (margin > 0 ? 'WIN' : margin < 0 ? 'LOSS' : 'PUSH')

/** By how much the leg's total was beaten. */
const overBy = (total: number, { partid, adj }: PlacedLeg): number => (total - (adj ?? 0)) * (partid === UNDER ? -1 : 1)

function gradeGame({ sample }: Service, { game }: GameView, market: Market, leg: PlacedLeg): Grade {
  const { adjust, margin } = marketOutcome(sample, game, sample.courses.outcomeOf(game), market)
  if (market.kind === 'total') return toGrade(overBy(margin + adjust, leg))
  const lead = (margin - adjust) * (leg.partid === game.home.partid ? 1 : -1)
  if (market.kind === 'spread') return toGrade(lead + (leg.adj ?? 0))
  if (market.kind === 'money') return toGrade(lead)
  return (leg.partid === DRAW ? lead === 0 : lead > 0) ? 'WIN' : 'LOSS'
}

function gradeProp({ sample }: Service, game: Game, market: Market, leg: PlacedLeg): Grade {
  if (leg.partid === EVEN || leg.partid === ODD) {
    const points = sample.courses.of(game).scores.reduce((sum, score) => sum + score.points, 0)
    return (points % 2 === 0) === (leg.partid === EVEN) ? 'WIN' : 'LOSS'
  }
  const player = [game.away, game.home]
    .flatMap((team) => sample.injuries.availableOn(team, game.day))
    .find(({ pid }) => pid === leg.entrid)
  const result = player && sample.form.resultOf(game, player, market.mtid)
  const isTotal = leg.partid === OVER || leg.partid === UNDER
  // As sportsbooks do it: the stake goes back where a player didn't take part or no statistic decides.
  return result === undefined || !isTotal ? 'PUSH' : toGrade(overBy(result, leg))
}

/** How a leg ended; nothing while its game isn't over. */
export function gradeLeg(service: Service, leg: PlacedLeg): Grade | undefined {
  const { sample, rows } = service
  const game = sample.schedule.find(leg.eid)
  const [market] = game ? sample.marketsOfEvent(leg.eid, [leg.mtid]) : []
  if (!game || !market) return undefined
  const view = sample.view(game)
  const { es } = rows.event(view)
  if (es === 'postponed' || es === 'canceled') return 'PUSH'
  if (es !== 'complete') return undefined
  return market.kind === 'prop' ? gradeProp(service, game, market, leg) : gradeGame(service, view, market, leg)
}
