import type { Market } from '../markets/catalogue'
import { REGIONS } from '../markets/sportsbooks'
import type { Service } from '../resolvers/service'
import { splitChannel, type Hub } from './hub'

const GAME_STEP = 1_000
/** Games don't move at one moment: a tenth of them does at each tenth of a step. */
const TURNS = 10
const PRICE_STEP = 1_500
const BUSY_PRICE_STEP = 100

/** Lets games go on and prices move, and pushes what changes to whoever listens. */
export class Ticker {
  private readonly timers: NodeJS.Timeout[]
  private turn = 0

  constructor(
    private readonly service: Service,
    private readonly hub: Hub,
  ) {
    const { busySaturday } = service.world
    this.timers = [
      this.repeat(GAME_STEP / TURNS, () => this.playGames(this.turn++ % TURNS)),
      this.repeat(busySaturday ? BUSY_PRICE_STEP : PRICE_STEP, () => this.movePrices()),
    ]
  }

  private repeat(milliseconds: number, step: () => void): NodeJS.Timeout {
    const timer = setInterval(() => {
      if (!this.service.world.clock.isStopped) step()
    }, milliseconds)
    return timer.unref()
  }

  stop(): void {
    for (const timer of this.timers) clearInterval(timer)
  }

  /** Reading a game's rows finds what changed, and the hub hears of it. Without a turn all games go on. */
  playGames(turn?: number): void {
    const { sample, rows, livePrices } = this.service
    for (const update of ['events', 'scores', 'statisticsV2', 'liveLines'] as const) {
      for (const channel of this.hub.channelsOf(update)) {
        const [eid, rest] = splitChannel(channel)
        if (turn !== undefined && eid % TURNS !== turn) continue
        const game = sample.schedule.find(eid)
        if (!game) continue
        if (update === 'liveLines') {
          const [market] = sample.marketsOfEvent(eid, [Number(rest)])
          if (market) this.hub.pushLines(update, eid, market.mtid, livePrices.of(game, market).changed)
          continue
        }
        const view = sample.view(game)
        if (update === 'events') rows.event(view)
        else if (update === 'scores') rows.scores(view)
        else rows.statistics(view, rest)
      }
    }
  }

  private movePrices(): void {
    const { sample } = this.service
    const open = sample.openBoards()
    if (!open.length) return
    const board = open[Math.floor(Math.random() * open.length)]
    const { eid } = board.event
    const markets = sample.marketsOfEvent(eid, board.askedMarkets())
    for (const { market, lines } of board.move(markets)) {
      this.hub.pushLines('currentLines', eid, market.mtid, lines)
      this.pushBest(eid, market)
      this.hub.pushLines('consensus', eid, market.mtid, this.service.shiftConsensus(eid, market))
    }
  }

  pushBest(eid: number, market: Market): void {
    const { sample, world } = this.service
    for (const { catid } of REGIONS) {
      if (!this.hub.followsBest(catid)) continue
      const lines = sample.board(eid)?.best(market, catid) ?? []
      this.hub.pushBest(
        catid,
        lines.map((line) => ({ ...line, sequence: world.nextSequence() })),
      )
    }
  }
}
