import type { World } from '../world'
import type { Line } from './board'
import type { Market } from './catalogue'

export interface Consensus {
  eid: number
  mtid: number
  partid: number
  boid: number
  sbid: number
  paid: number
  lineid: number
  perc: number
  wag: number
  vol: number
  tvol: number
  tim: number
  sequence: number
}

/** How many bettors are on each side; the numbers drift while the server runs. */
export class ConsensusBoard {
  private readonly rows = new Map<string, Consensus[]>()

  constructor(private readonly world: World) {}

  /** `lines` are one book's lines of the market, which name its options. */
  of(eid: number, market: Market, lines: readonly Line[]): Consensus[] {
    const key = `${eid}-${market.mtid}`
    let rows = this.rows.get(key)
    if (!rows) {
      const random = this.world.random('consensus', eid, market.mtid)
      const weights = lines.map(() => random.between(0.5, 1.5))
      const sum = weights.reduce((total, weight) => total + weight, 0)
      const total = random.int(400, 24_000)
      const tim = this.world.startedAt
      rows = lines.map(({ partid, boid, sbid, paid, lineid }, index) => {
        const perc = Math.round((weights[index] / sum) * 100)
        const wag = Math.round((total * perc) / 100)
        const shared = { eid, mtid: market.mtid, partid, boid: boid ?? 0, sbid, paid, lineid }
        return { ...shared, perc, wag, vol: wag * 40, tvol: total * 40, tim, sequence: this.world.firstSequence }
      })
      if (rows.length) rows[rows.length - 1].perc = 100 - rows.slice(0, -1).reduce((share, { perc }) => share + perc, 0)
      this.rows.set(key, rows)
    }
    return rows
  }

  /** A few bettors more on one side; gives the rows of the pair. */
  shift(eid: number, market: Market): Consensus[] {
    const key = `${eid}-${market.mtid}`
    const rows = this.rows.get(key)
    if (!rows || rows.length < 2) return []
    const by = rows[0].perc > 50 ? -1 : 1
    const tim = Math.round(this.world.now())
    const changed = rows.map((row, index) => ({
      ...row,
      perc: index === 0 ? row.perc + by : index === 1 ? row.perc - by : row.perc,
      tim,
      sequence: this.world.nextSequence(),
    }))
    this.rows.set(key, changed)
    return changed
  }
}
