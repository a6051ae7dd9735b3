import type { PriceChange } from '../markets/board'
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
    const { sample, rows } = this.service
    for (const update of ['events', 'scores', 'statisticsV2'] as const) {
      for (const channel of this.hub.channelsOf(update)) {
        const [eid, rest] = splitChannel(channel)
        if (turn !== undefined && eid % TURNS !== turn) continue
        const game = sample.schedule.find(eid)
        if (!game) continue
        const view = sample.view(game)
        if (update === 'events') rows.event(view)
        else if (update === 'scores') rows.scores(view)
        else rows.statistics(view, rest)
      }
    }
    for (const board of sample.begunBoards()) {
      const { eid } = board.event
      if (turn !== undefined && eid % TURNS !== turn) continue
      this.pushPrices(eid, board.follow(sample.marketsOfEvent(eid, board.askedMarkets())))
    }
  }

  private movePrices(): void {
    const { sample } = this.service
    const open = sample.openBoards()
    if (!open.length) return
    const board = open[Math.floor(Math.random() * open.length)]
    const { eid } = board.event
    const changes = board.move(sample.marketsOfEvent(eid, board.askedMarkets()))
    this.pushPrices(eid, changes)
    for (const { market } of changes) {
      this.hub.pushLines('consensus', eid, market.mtid, this.service.shiftConsensus(eid, market))
    }
  }

  pushPrices(eid: number, changes: readonly PriceChange[]): void {
    for (const { market, lines } of changes) {
      this.hub.pushLines('currentLines', eid, market.mtid, lines)
      this.hub.pushLines(
        'liveLines',
        eid,
        market.mtid,
        lines.filter(({ icu }) => icu),
      )
      this.pushBest(eid, market)
    }
  }

  private pushBest(eid: number, market: Market): void {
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
