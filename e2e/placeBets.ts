import assert from 'node:assert/strict'
import { getTrackedLineItem } from '@/state/bets/betItemBuilder'
import { eventually, type TestApp } from './harness'

const BETS = 'userOwner/readAndWrite/BetCardItems/'
const SETTINGS = 'userOwner/readAndWrite/Settings/'

interface Price {
  lineid: number
  paid: number
  partid: number
  mtid: number
  pri: number
}

async function ask<Answer>(app: TestApp, query: string): Promise<Answer> {
  const address = `${app.services.address}/odds/odds-v2-service?query=${encodeURIComponent(query)}`
  const { data } = (await (await fetch(address, { headers: { connection: 'close' } })).json()) as { data: Answer }
  return data
}

/** The user of the phone that wrote its settings last. */
export const findUser = (app: TestApp): Promise<string> =>
  eventually(() => {
    const path = app.services.cloud.documents.list(SETTINGS).at(-1)?.path
    assert.ok(path, 'Nobody has been here yet.')
    return path.slice(SETTINGS.length)
  })

/** Games of a league that start in a range of days from now. */
export async function findGames(app: TestApp, lid: number, fromDay: number, toDay: number): Promise<number[]> {
  const { now } = app.services.odds.control({}) as { now: number }
  const [from, to] = [fromDay, toDay].map((day) => Math.round(now + day * 86_400_000))
  const query = `{ events(lid: [${lid}], limit: 400, dt: { between: [${from}, ${to}] }) { eid } }`
  return (await ask<{ events: { eid: number }[] }>(app, query)).events.map(({ eid }) => eid)
}

interface Wish {
  eid: number
  mtid: number
  /** Which option of the market. */
  option?: number
  risk?: string
}

/** The documents of a new bet, made as the app makes them; several wishes are the legs of one parlay. */
export async function makeBet(app: TestApp, userId: string, wishes: readonly Wish[]) {
  const legs = await Promise.all(
    wishes.map(async ({ eid, mtid, option = 0, risk = '10' }) => {
      const prices = await ask<{ currentLines: Price[] }>(
        app,
        `{ currentLines(eid: [${eid}], mtid: [${mtid}], catid: 21) }`,
      )
      const event = await ask<{ eventsV2: { events: object[] } }>(
        app,
        `{ eventsV2(eid: [${eid}]) { events { eid dt es lid spid seid des ic writeingame } } }`,
      )
      const line = { ...prices.currentLines[option], event: event.eventsV2.events[0] }
      const market = { name: '', format: '' }
      return getTrackedLineItem({
        ...{ line, market, risk, win: '', userId },
        ...{ isProps: false, sportsbooks: [], bettingOptionName: '' },
      })
    }),
  )
  const payout = legs.reduce((product, { pri }) => product * pri, 1)
  const toWinAmount = ((payout - 1) * Number(legs[0].stake)).toFixed(2)
  const { now } = app.services.odds.control({}) as { now: number }
  const times = { placedDate: now, lastUpdated: now }
  return legs.map((leg) => ({ ...leg, ...times, id: legs[0].id, stake: legs[0].stake, toWinAmount }))
}

type Bet = Awaited<ReturnType<typeof makeBet>>

export function storeBet(app: TestApp, legs: Bet): void {
  for (const leg of legs) app.services.cloud.documents.put(`${BETS}${leg.id}_${leg.betId}`, leg)
}

/** Gives the bet's id. */
export async function placeBet(app: TestApp, userId: string, ...wishes: Wish[]): Promise<string> {
  const legs = await makeBet(app, userId, wishes)
  storeBet(app, legs)
  return legs[0].id
}
