import { existsSync } from 'node:fs'
import type { BetCardItem } from 'corvane-data-formatter'
import type { Page } from 'playwright-core'
import { APP_FOLDER, startApp, type TestApp } from '../e2e/harness'
import { findGames, findUser, makeBet } from '../e2e/placeBets'
import type { QuerySnapshot } from '@/platform/cloudStore'
import { createRandomId } from '@/platform/randomId'
import { createBetBook } from '@/state/bets/betBook'
import { ACCESS_SETTINGS_BETCARD } from '@/ui/testIds/constants'
import type { Figure } from './measure'
import { countFrames, measurePlainPage, scrollAndCount } from './scrolling'

const FOLDER = process.env.TAVRIX_APP_FOLDER ?? APP_FOLDER
const SLOWDOWN = 4
const LEGS = 5_000
const MONTHS = 12
const GAMES_IN_MONTH = 60
const NBA = 5
const NHL = 7
const SPREAD = 401
const BETS = 'userOwner/readAndWrite/BetCardItems/'

/** Bets of a year, some 400 a month, and a few open ones. */
async function storeBets(app: TestApp, userId: string): Promise<BetCardItem[]> {
  const stored: BetCardItem[] = []
  for (let month = 0; month <= MONTHS; month++) {
    const range = month === 0 ? ([0.5, 6] as const) : ([-30 * month, -30 * month + 29] as const)
    const games = (await Promise.all([NBA, NHL].map((lid) => findGames(app, lid, ...range)))).flat()
    const chosen = games.filter((_, index) => index % Math.ceil(games.length / GAMES_IN_MONTH) === 0)
    const made = await Promise.all(chosen.map((eid) => makeBet(app, userId, [{ eid, mtid: SPREAD }])))
    const count = month === 0 ? 40 : Math.round(LEGS / MONTHS)
    for (let index = 0; index < count && made.length; index++) {
      const [leg] = made[index % made.length]
      const ids = { id: createRandomId(), betId: createRandomId() }
      const grade = month === 0 ? '' : index % 2 ? 'WIN' : 'LOSS'
      const bet = { ...leg, ...ids, grade }
      app.services.cloud.documents.put(`${BETS}${ids.id}_${ids.betId}`, bet)
      stored.push(bet as unknown as BetCardItem)
    }
  }
  return stored
}

/** The app's own part of a new snapshot, here and not slowed. */
async function measureGrouping(bets: readonly BetCardItem[]): Promise<number> {
  const book = createBetBook(() => {})
  const settings = { userId: bets[0].userId, timezone: 'US/Eastern', sportsbooks: [] }
  const docs = bets.map((bet) => ({ id: bet.id, data: () => ({ ...bet }) }))
  const times: number[] = []
  for (let run = 0; run < 15; run++) {
    const changes = run === 0 ? docs : [docs[run * 100]]
    const start = performance.now()
    await book.read({
      size: docs.length,
      docChanges: () => changes.map((doc) => ({ doc })),
    } as unknown as QuerySnapshot)
    await book.group(settings)
    times.push(performance.now() - start)
  }
  return times.slice(1).sort((a, b) => a - b)[7]
}

/** Of the month's movement alone: what happens before is told by the time to the first frame. */
const watchOpening = (page: Page, testID: string) =>
  page.evaluate(
    (name) =>
      new Promise<{ frames: number; delay: number }>((done) => {
        const header = document.querySelector<HTMLElement>(`[data-testid="${name}"]`)
        const body = header?.nextElementSibling as HTMLElement
        const start = performance.now()
        const times: number[] = []
        let height = body.offsetHeight
        const watch = (now: number) => {
          if (body.offsetHeight !== height) times.push(now)
          height = body.offsetHeight
          if (now - start < 1_500) requestAnimationFrame(watch)
          else done({ frames: ((times.length - 1) * 1000) / (times.at(-1)! - times[0]), delay: times[0] - start })
        }
        header?.click()
        requestAnimationFrame(watch)
      }),
    testID,
  )

/** Until the page has had nothing long to do for a while. */
async function settle(page: Page): Promise<void> {
  while ((await countFrames(page, 3_000)).longest > 0);
}

/** The middle of several changes: the machine has other work too. */
async function changeBets(app: TestApp, page: Page, { id, betId }: BetCardItem): Promise<number> {
  const longest: number[] = []
  for (const stake of ['71', '72', '73', '74', '75']) {
    const counted = countFrames(page, 2_000)
    app.services.cloud.documents.change(`${BETS}${id}_${betId}`, { stake, lastUpdated: Date.now() })
    // Looking for the text meanwhile would itself keep the page busy.
    longest.push((await counted).longest)
    await page.getByText(`$${stake}`, { exact: true }).first().waitFor()
  }
  return longest.sort((a, b) => a - b)[2]
}

/** The bet card of somebody who has tracked bets for a year. */
export default async function measureBets(): Promise<Figure[]> {
  if (!existsSync(FOLDER)) {
    console.log('  Skipped: there is no app to measure. Make it with: npm run export:web')
    return []
  }
  const app = await startApp({ appFolder: FOLDER })
  try {
    const { page: firstPage, context } = await app.newPhone()
    await firstPage.goto(app.services.address)
    await firstPage.getByText('Skip', { exact: true }).tap()
    const openCard = (page: Page) => page.getByText('My Bets', { exact: true }).tap()
    await openCard(firstPage)
    const bets = await storeBets(app, await findUser(app))
    const grouping = await measureGrouping(bets)
    // The phone then holds the bets, as one that has been in use.
    await settle(firstPage)
    await firstPage.close()

    const page = await context.newPage()
    const session = await context.newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await page.goto(app.services.address)
    await page.getByText('My Bets', { exact: true }).waitFor()
    await page.getByText('Profile', { exact: true }).tap()
    // The settings tell the number of open bets when all have come.
    await page.getByTestId(ACCESS_SETTINGS_BETCARD).getByText(/[1-9]/).waitFor({ timeout: 120_000 })
    await page.getByTestId('backButton').filter({ visible: true }).tap()
    await settle(page)

    const start = Date.now()
    await openCard(page)
    await page.getByTestId('betRow').first().waitFor()
    const firstRows = Date.now() - start

    await settle(page)
    const longest = await changeBets(app, page, bets[0])

    const months = page.getByTestId(/^month#/)
    const month = (await months.nth(2).getAttribute('data-testid')) ?? ''
    await months.nth(0).tap()
    await page.waitForTimeout(1_500)
    await months.nth(2).scrollIntoViewIfNeeded()
    await page.waitForTimeout(1_000)
    const openings = []
    for (let run = 0; run < 5; run++) {
      openings.push(await watchOpening(page, month))
      if (run < 4) await page.getByTestId(month).tap()
      await page.waitForTimeout(1_500)
    }
    const opening = openings.sort((a, b) => a.frames - b.frames)[2]
    const scrolling = await scrollAndCount(page, session)
    const plain = Math.round(await measurePlainPage(page, session))
    return [
      { name: 'from the tap to the first bets', value: firstRows, unit: 'ms', beside: 'at most 1000' },
      { name: 'grouping after one changed bet of 5000, not slowed', value: grouping, unit: 'ms' },
      {
        name: 'longest task after it in the slowed browser',
        value: longest,
        unit: 'ms',
        beside: 'at most 50',
      },
      {
        name: 'frames a second while a month of 400 bets opens',
        value: opening.frames,
        unit: 'fps',
        beside: `at least 55; a still page without script, on this machine just now: ${plain}`,
      },
      { name: 'frames a second while scrolling through it', value: scrolling.frames, unit: 'fps' },
      { name: 'longest task meanwhile, 0 when none is over 50 ms', value: scrolling.longest, unit: 'ms' },
      { name: 'from the tap to its first movement', value: opening.delay, unit: 'ms' },
    ]
  } finally {
    await app.close()
  }
}
