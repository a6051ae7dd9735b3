import { readFileSync } from 'node:fs'
import type { IncomingMessage, Server } from 'node:http'
import { builtInRouting } from '@/services/routing/builtInRouting'
import { readBody, sendJson, type Handler } from '../http'
import { createControl, type Command, type Troubles } from './control'
import { gradeLeg, type PlacedLeg } from './gradeLeg'
import { createExecutor, REFUSED } from './graphql'
import { Changes } from './live/changes'
import { GameRows } from './live/gameRows'
import { Hub } from './live/hub'
import { Ticker } from './live/ticker'
import { ConsensusBoard } from './markets/consensus'
import { findLeaguePicture } from './leaguePictures'
import { drawPicture } from './pictures'
import { createOddsResolvers } from './resolvers'
import { productResolvers, type Accounts, type Mailbox } from './resolvers/product'
import type { Service } from './resolvers/service'
import { Sample } from './sample'
import { createOddsSchema, createProductSchema } from './schema'
import { StorePages } from './storePages'
import { tellUnknown } from '../tellUnknown'
import { World } from './world'

const LEAGUE_LOGOS = 'league-logos/'

export interface OddsOptions {
  seed?: number
  /** 160 college basketball games with prices moving ten times a second. */
  busySaturday?: boolean
  teamPicture?: string
  /** Where the services' clock starts, in milliseconds. */
  now?: number
  accounts: Accounts
}

const DEFAULT_SEED = 2026

/** Odds and product service, live updates, routing document, store pages and pictures of one sample season. */
export function createOddsServices({
  seed = DEFAULT_SEED,
  busySaturday = false,
  teamPicture,
  now,
  accounts,
}: OddsOptions) {
  const teamLogo = teamPicture && readFileSync(teamPicture)
  const ahead = now === undefined ? 0 : now - Date.now()
  const world = new World(seed, busySaturday, () => Date.now() + ahead)
  const sample = new Sample(world)
  const changes = new Changes(world)
  const consensus = new ConsensusBoard(world)

  const service: Service = {
    world,
    sample,
    changes,
    rows: new GameRows(sample, changes),
    consensusOf: (eid, market) => {
      const lines = sample.board(eid)?.current(market) ?? []
      return consensus.of(
        eid,
        market,
        lines.filter(({ paid }) => paid === lines[0].paid),
      )
    },
    shiftConsensus: (eid, market) => consensus.shift(eid, market),
    pinPrice({ eid, mtid, partid, paid, ...price }) {
      const [market] = sample.marketsOfEvent(eid, [mtid])
      const change = market && sample.board(eid)?.pin(market, partid, paid, price)
      if (change) ticker.pushPrices(eid, [change])
    },
  }
  const hub = new Hub(service)
  const ticker = new Ticker(service, hub)
  const mailbox: Mailbox = { codes: new Map(), reports: [] }
  const store = new StorePages()
  const troubles: Troubles = { delay: 0, failures: 0, failing: [], refusing: {}, ignored: 0 }
  const control = createControl(service, hub, () => ticker.playGames(), troubles, store, mailbox)

  const executors = {
    '/odds/odds-v2-service': createExecutor(createOddsSchema(), createOddsResolvers(service)),
    '/product/tavrix-service': createExecutor(createProductSchema(), productResolvers(service, accounts, mailbox)),
  }

  const findPicture = (path: string) => {
    if (path.startsWith(LEAGUE_LOGOS)) return findLeaguePicture(path.slice(LEAGUE_LOGOS.length))
    if (teamLogo && path.startsWith('teams/')) return { type: 'image/png', picture: teamLogo }
    return { type: 'image/svg+xml', picture: drawPicture(sample, path) }
  }

  const handle: Handler = async (request, response, url) => {
    const { pathname, searchParams } = url
    if (pathname in executors) {
      // Pictures are asked for under the name by which the phone reached this machine.
      world.address = `http://${request.headers.host ?? 'localhost'}`
      if (troubles.delay) await new Promise((resolve) => setTimeout(resolve, troubles.delay))
      const query = searchParams.get('query') ?? ''
      if (troubles.ignored > 0) {
        troubles.ignored--
        return true
      }
      if (troubles.failures > 0 || troubles.failing.some((root) => query.includes(root))) {
        troubles.failures = Math.max(0, troubles.failures - 1)
        return sendJson(response, { error: 'Asked to fail.' }, 500)
      }
      const answer = await executors[pathname as keyof typeof executors](query, troubles.refusing)
      for (const { message } of answer.errors ?? [])
        if (message !== REFUSED) tellUnknown(`${message} In ${query.trim().slice(0, 200)}`)
      return sendJson(response, answer, answer.data === undefined ? 400 : 200)
    }
    if (pathname.startsWith('/images/')) {
      const path = pathname.slice('/images/'.length)
      const { type, picture } = findPicture(path) ?? {}
      if (!picture) return sendJson(response, { error: 'No such picture.' }, 404)
      response.writeHead(200, { 'content-type': type, 'cache-control': 'max-age=86400' }).end(picture)
      return true
    }
    switch (pathname) {
      case '/routing':
        return sendJson(response, builtInRouting)
      case '/US/lookup':
        return sendJson(response, store.lookup(searchParams.get('bundleId')))
      case '/store':
      case '/store/apps/details':
        response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(store.details())
        return true
      case '/dmca/':
        response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end('<!doctype html><h1>DMCA</h1>')
        return true
      case '/control':
        if (request.method !== 'POST') return sendJson(response, control({ find: {} }))
        return sendJson(response, control(JSON.parse((await readBody(request)) || '{}') as Command))
      default:
        return false
    }
  }

  return {
    handle,
    control,
    gradeLeg: (leg: PlacedLeg) => gradeLeg(service, leg),
    attachSocket: (server: Server, isWelcome?: (request: IncomingMessage) => boolean) => hub.attach(server, isWelcome),
    close(): void {
      ticker.stop()
      hub.close()
    },
  }
}
