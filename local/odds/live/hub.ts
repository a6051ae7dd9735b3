import type { IncomingMessage, Server as HttpServer } from 'node:http'
import { Server, type Socket } from 'socket.io'
import type { Line } from '../markets/board'
import type { Market } from '../markets/catalogue'
import { AWAY, HOME } from '../season/course'
import type { Service } from '../resolvers/service'
import { familiesOf, isKnownGroup } from '../statistics'
import { tellUnknown } from '../../tellUnknown'
import type { Sequenced, UpdateName } from './changes'

const UPDATES = [
  'events',
  'scores',
  'statisticsV2',
  'eventRoster',
  'currentLines',
  'liveLines',
  'bestLines',
  'consensus',
] as const

type Update = (typeof UPDATES)[number]

interface Room {
  keys: string[]
  subscriptions: Update[]
}

type Channels = Record<string, string[]>
type Counts = Record<string, { maxSequence?: number | null } | undefined>

/** What tests can make the server do wrong. */
export interface Faults {
  /** Every row comes twice. */
  repeat?: boolean
  /** Pairs of rows change places. */
  reorder?: boolean
  /** A line comes without its prices first. */
  nullPrices?: boolean
}

const roomOf = (update: Update, channel: string): string => `${update}:${channel}`

/** Lines carry the numbers of one count, under whichever name they come. */
const COUNT_OF: Partial<Record<Update, string>> = { liveLines: 'currentLines', bestLines: 'currentLines' }

const HELD_BACK = 60
const SIDES = [AWAY, HOME] as const

export class Hub {
  faults: Faults = {}
  private server: Server | undefined
  private awayUntil = 0
  private heldBack: (() => void) | undefined
  /** Best lines that changed since the start, for phones that come back. */
  private readonly changedBest = new Map<string, Map<string, Line>>()

  constructor(private readonly service: Service) {
    service.changes.onChange((update, eid, family, rows) => this.pushChange(update, eid, family, rows))
  }

  attach(server: HttpServer, isWelcome: (request: IncomingMessage) => boolean = () => true): void {
    this.server = new Server(server, {
      cors: { origin: true, credentials: true },
      // Refused here and not in a middleware, a client goes on trying by itself.
      allowRequest: (request, decide) => decide(null, Date.now() >= this.awayUntil && isWelcome(request)),
    })
    this.server.on('connection', (socket) => {
      socket.on('join-event', (channels, rooms, counts, acknowledge) => {
        this.join(socket, channels ?? {}, rooms ?? [], counts ?? {}, acknowledge)
      })
      socket.on('leave-events', (channels, rooms) => {
        for (const [update, channel] of subscriptionsOf(channels ?? {}, rooms ?? []))
          void socket.leave(roomOf(update, channel))
      })
    })
  }

  /** Cuts every connection as a tunnel would, and takes none until the time is over. */
  drop(milliseconds: number): void {
    this.awayUntil = Date.now() + milliseconds
    for (const socket of this.server?.sockets.sockets.values() ?? []) socket.conn.close()
  }

  dismiss(): void {
    this.server?.disconnectSockets()
  }

  close(): void {
    void this.server?.close()
  }

  /** The channels of an update that somebody listens to. */
  channelsOf(update: Update): string[] {
    const prefix = `${update}:`
    const found: string[] = []
    for (const room of this.server?.sockets.adapter.rooms.keys() ?? []) {
      if (room.startsWith(prefix)) found.push(room.slice(prefix.length))
    }
    return found
  }

  hasListeners(update: Update, channel: string): boolean {
    return this.server?.sockets.adapter.rooms.has(roomOf(update, channel)) ?? false
  }

  pushLines(
    update: 'currentLines' | 'liveLines' | 'consensus',
    eid: number,
    mtid: number,
    rows: readonly Sequenced[],
  ): void {
    for (const row of rows) this.push(update, `${eid}-${mtid}`, row)
  }

  /** Also while the phones of the region are away: they catch up when they come back. */
  followsBest(catid: number): boolean {
    return this.changedBest.has(String(catid))
  }

  pushBest(catid: number, lines: Line[]): void {
    const channel = String(catid)
    const held = this.changedBest.get(channel)
    for (const line of lines) held?.set(`${line.eid}-${line.mtid}-${line.partid}-${line.entrid}`, line)
    if (lines.length) this.push('bestLines', channel, { bestLines: lines })
  }

  private pushChange(update: UpdateName, eid: number, family: string, rows: readonly Sequenced[]): void {
    if (update !== 'statisticsV2') {
      for (const row of rows) this.push(update, String(eid), row)
      return
    }
    const spid = this.service.sample.schedule.find(eid)?.league.spid ?? 0
    const prefix = `${eid}-`
    for (const channel of this.channelsOf('statisticsV2')) {
      if (!channel.startsWith(prefix)) continue
      const stgnam = channel.slice(prefix.length)
      if (!familiesOf(stgnam, spid).some((each) => each === family)) continue
      for (const row of rows) this.push('statisticsV2', channel, { ...row, stgnam })
    }
  }

  private push(update: Update, channel: string, message: object): void {
    if (!this.hasListeners(update, channel)) return
    const send = (value: object): void => void this.server?.to(roomOf(update, channel)).emit(update, value)
    const { repeat, reorder, nullPrices } = this.faults
    const deliver = (): void => {
      if (nullPrices && 'lineid' in message && 'ap' in message) {
        send({ ...message, ap: null, pri: null, adj: null })
        // The complete line must count as the newer one.
        send({ ...message, sequence: this.service.world.nextSequence() })
      } else send(message)
      if (repeat) send(message)
    }
    if (!reorder) return deliver()
    if (this.heldBack) {
      deliver()
      this.heldBack()
      this.heldBack = undefined
    } else {
      this.heldBack = deliver
      setTimeout(() => {
        if (this.heldBack === deliver) {
          this.heldBack = undefined
          deliver()
        }
      }, HELD_BACK).unref()
    }
  }

  private join(
    socket: Socket,
    channels: Channels,
    rooms: Room[],
    counts: Counts,
    acknowledge?: (answer: object) => void,
  ): void {
    const missed = new Map<Update, object[]>()
    for (const { subscriptions } of rooms) for (const update of subscriptions) missed.set(update, [])
    for (const [update, channel] of subscriptionsOf(channels, rooms)) {
      if (!this.knows(update, channel)) tellUnknown(`live channel ${roomOf(update, channel)}`)
      void socket.join(roomOf(update, channel))
      if (update === 'bestLines' && !this.changedBest.has(channel)) this.changedBest.set(channel, new Map())
      const since = counts[COUNT_OF[update] ?? update]?.maxSequence
      if (typeof since === 'number') missed.get(update)?.push(...this.missedRows(update, channel, since))
    }
    const answer: Record<string, object> = {}
    for (const [update, rows] of missed) {
      answer[update] = { data: { [update]: rows, maxSequence: this.service.world.currentSequence } }
    }
    if (typeof acknowledge === 'function') acknowledge(answer)
  }

  private knows(update: Update, channel: string): boolean {
    if (!UPDATES.includes(update)) return false
    if (update === 'bestLines') return Number(channel) > 0
    const [eid, rest] = splitChannel(channel)
    if (update === 'statisticsV2' && !isKnownGroup(rest)) return false
    const { sample } = this.service
    return update === 'currentLines' || update === 'liveLines' || update === 'consensus'
      ? sample.marketsOfEvent(eid, [Number(rest)]).length > 0
      : Boolean(sample.schedule.find(eid) ?? sample.competitions.find(eid))
  }

  private missedRows(update: Update, channel: string, since: number): object[] {
    const { sample, rows, consensusOf } = this.service
    const isNewer = (row: Sequenced): boolean => (row.sequence ?? 0) > since
    if (update === 'bestLines') {
      const lines = [...(this.changedBest.get(channel)?.values() ?? [])].filter(isNewer)
      return lines.length ? [{ bestLines: lines }] : []
    }
    const [eid, rest] = splitChannel(channel)
    if (update === 'currentLines' || update === 'consensus' || update === 'liveLines') {
      const [market] = sample.marketsOfEvent(eid, [Number(rest)]) as (Market | undefined)[]
      if (!market) return []
      if (update === 'consensus') return consensusOf(eid, market).filter(isNewer)
      const newer = (sample.board(eid)?.current(market) ?? []).filter(isNewer)
      return update === 'liveLines' ? newer.filter(({ icu }) => icu) : newer
    }
    const game = sample.schedule.find(eid)
    if (!game) return []
    const view = sample.view(game)
    if (update === 'events') return [rows.event(view)].filter(isNewer)
    if (update === 'scores') return rows.scores(view).filter(isNewer)
    if (update === 'eventRoster') return SIDES.flatMap((side) => rows.roster(view, side)).filter(isNewer)
    return rows.statistics(view, rest).filter(isNewer)
  }
}

export function splitChannel(channel: string): [eid: number, rest: string] {
  const end = channel.indexOf('-')
  return end < 0 ? [Number(channel), ''] : [Number(channel.slice(0, end)), channel.slice(end + 1)]
}

/** Every update name with every channel that it was asked for. */
function subscriptionsOf(channels: Channels, rooms: readonly Room[]): [Update, string][] {
  return rooms.flatMap(({ keys, subscriptions }) =>
    subscriptions.flatMap((update) =>
      (channels[keys.join('-')] ?? []).map((channel): [Update, string] => [update, String(channel)]),
    ),
  )
}
