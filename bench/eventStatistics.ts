// A live baseball game whose players' figures come ten times a second, in more rows than the sample's games have.
import type { StatisticRow } from 'corvane-data-formatter/wire'
import type { Page, WebSocketRoute } from 'playwright-core'
import { startApp, todaysGames } from '../e2e/harness'
import { openGame, openLeague, shown } from '../e2e/openGame'
import type { Figure } from './measure'
import { countFrames } from './scrolling'

const MLB = 3
const SLOWDOWN = 4
const ROWS = 4_000
const ROWS_IN_BATCH = 20
const BATCHES = 80
const BATCH_PAUSE = 100

const GROUP = 'txPlayerBaseball'
const TABLES = ['hitting', 'pitching', 'fielding'].map((name) => `player-game-boxscore-${name}`)
const IDENTITIES = ['overall', 'overall-outs', 'overall-onbase', 'overall-runs', 'overall-outcome', 'overall-steal']
/** Those that the tables show come first, so that every player stands in them. */
const STATS = 'ab rbi avg era ip_2 error dp pb c_wp pickoff total earned bb h hr ktotal whip sb cs lob gidp hbp'.split(
  ' ',
)

interface Side {
  partid: number
  eventrosters: { erid: number }[]
}

type Answer = {
  data: { eventsV2: { events: { eid: number; participants: Side[]; statisticsByGroups: StatisticRow[] }[] } }
}

const getKey = ({ grp, idty, stat, entrid }: StatisticRow) => `${grp} ${idty} ${stat} ${entrid}`

/** Adds rows of the game's own players until there are enough. */
function fillUp({ data }: Answer): StatisticRow[] {
  const [event] = data.eventsV2.events
  const rows = event.statisticsByGroups
  const known = new Set(rows.map(getKey))
  const players = event.participants.flatMap(({ partid, eventrosters }) =>
    eventrosters.map(({ erid }) => ({ partid, entrid: erid })),
  )
  const kinds = STATS.flatMap((stat) => TABLES.flatMap((grp) => IDENTITIES.map((idty) => ({ stat, grp, idty }))))
  for (const kind of kinds) {
    for (const player of players) {
      const row = { eid: event.eid, ent: 'EVENTROSTER', val: '1', ...kind, ...player }
      if (rows.length < ROWS && !known.has(getKey(row))) rows.push(row)
    }
  }
  return rows
}

/** Stands between the app and its services: the answer grows, and rows can be pushed to whoever listens to players. */
async function feedPlayers(page: Page) {
  let rows: StatisticRow[] = []
  let sequence = 1e9
  const listeners = new Set<WebSocketRoute>()
  await page.route(
    (url) => url.href.includes(GROUP),
    async (route) => {
      const response = await route.fetch()
      const answer = (await response.json()) as Answer
      rows = fillUp(answer)
      await route.fulfill({ response, json: answer })
    },
  )
  await page.routeWebSocket(/socket\.io/, (socket) => {
    const server = socket.connectToServer()
    socket.onMessage((message) => {
      if (message.includes(GROUP)) listeners.add(socket)
      server.send(message)
    })
  })
  const push = (batch: number) => {
    for (let place = 0; place < ROWS_IN_BATCH; place++) {
      const row = rows[(batch * 97 + place * 31) % rows.length]
      const live = { ...row, val: String(batch), sequence: ++sequence, stgnam: GROUP }
      for (const socket of listeners) socket.send(`42${JSON.stringify(['statisticsV2', live])}`)
    }
  }
  return { push, countRows: () => rows.length, countListeners: () => listeners.size }
}

/** From the finger's leaving a column's label until the sorted table was painted. */
const measureSort = (page: Page): Promise<number> =>
  page.evaluate(
    () =>
      new Promise<number>((done) => {
        const label = [...document.querySelectorAll<HTMLElement>('[aria-label="Sort by H"]')].find((one) =>
          one.checkVisibility({ visibilityProperty: true }),
        )
        const start = performance.now()
        label?.click()
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel()
          port1.onmessage = () => done(performance.now() - start)
          port2.postMessage(undefined)
        })
      }),
  )

export async function measureStatistics(): Promise<Figure[]> {
  const app = await startApp()
  try {
    const { context, page } = await app.newPhone()
    const players = await feedPlayers(page)
    await openLeague(page, app, 'mlb')
    const events = await todaysGames(app, { lid: MLB, es: 'in-progress' })
    await openGame(page, events[0].eid)
    await page.getByText('RECENT NEWS').waitFor()

    const session = await context.newCDPSession(page)
    const watchBatches = async (): Promise<number> => {
      await page.waitForTimeout(3_000)
      await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
      await page.waitForTimeout(1_000)
      const counted = countFrames(page, BATCHES * BATCH_PAUSE)
      for (let batch = 1; batch <= BATCHES; batch++) {
        players.push(batch)
        await new Promise((resolve) => setTimeout(resolve, BATCH_PAUSE))
      }
      const { longest } = await counted
      return longest
    }
    const one = await watchBatches()
    await session.send('Emulation.setCPUThrottlingRate', { rate: 1 })
    await shown(page, 'tab#stats').tap()
    await page.getByText('PLAYER STATISTICS').waitFor()
    const two = await watchBatches()
    const sorts: number[] = []
    for (let run = 0; run < 9; run++) {
      players.push(run)
      sorts.push(await measureSort(page))
      await page.waitForTimeout(200)
    }
    const beside = `at most 50; ${players.countRows()} rows, ${players.countListeners()} listeners`
    return [
      { name: 'BETCAST: longest task, 0 when none is over 50 ms', value: one, unit: 'ms', beside },
      { name: 'STATS over BETCAST: longest task', value: two, unit: 'ms', beside },
      { name: 'sorting a table', value: sorts.sort((a, b) => a - b)[4], unit: 'ms', beside: 'at most 100' },
    ]
  } finally {
    await app.close()
  }
}
