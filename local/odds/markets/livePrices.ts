import type { Sample } from '../sample'
import { AWAY, HOME, pointsOf } from '../season/course'
import type { Game } from '../season/schedule'
import type { Line } from './board'
import type { Market } from './catalogue'

/** A live book thinks again every so often. */
const STEP = 4_000

interface Held {
  step: number
  lines: Line[]
}

/** Prices of running games; a line keeps its sequence until its price changes. */
export class LivePrices {
  private readonly held = new Map<string, Held>()

  constructor(private readonly sample: Sample) {}

  of(game: Game, market: Market): { lines: Line[]; changed: Line[] } {
    const view = this.sample.view(game)
    const { moment } = view
    const key = `${game.eid}-${market.mtid}`
    if (moment.status !== 'in-progress' || market.mtgid !== 1) {
      // Whoever asked before the start hears of the first prices.
      this.held.set(key, { step: NaN, lines: [] })
      return { lines: [], changed: [] }
    }
    const { world } = this.sample
    const step = Math.floor(world.now() / STEP)
    const before = this.held.get(key)
    if (before?.step === step) return { lines: before.lines, changed: [] }
    const random = world.random('live price', game.eid, market.mtid, step)
    const home = pointsOf(moment.scores, HOME)
    const away = pointsOf(moment.scores, AWAY)
    const mood = {
      margin: random.normal(0, 0.2),
      total: 0,
      left: Math.max(0.03, moment.left),
      lead: home - away,
      scored: home + away,
    }
    const fresh = this.sample.board(game.eid)?.live(market, mood, random.chance(0.05), world.firstSequence) ?? []
    const changed: Line[] = []
    const lines = fresh.map((line, index) => {
      const old = before?.lines[index]
      if (old && old.ap === line.ap && old.adj === line.adj && old.iof === line.iof) return old
      const next = before ? { ...line, sequence: world.nextSequence() } : line
      if (before) changed.push(next)
      return next
    })
    this.held.set(key, { step, lines })
    return { lines, changed }
  }
}
