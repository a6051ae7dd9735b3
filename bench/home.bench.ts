import { existsSync } from 'node:fs'
import type { BrowserContext, CDPSession, Page } from 'playwright-core'
import { APP_FOLDER, control, startApp, todaysGames, type Game, type TestApp } from '../e2e/harness'
import { countRedraws, watchRedraws } from '../e2e/redraws'
import type { Figure } from './measure'
import { flingAndCount, measurePlainPage, scrollAndCount } from './scrolling'

const FOLDER = process.env.TAVRIX_APP_FOLDER ?? APP_FOLDER
const SLOWDOWN = 4
const WARM_STARTS = 2
const LOGO = 'src/assets/images/leagues/NHL.png'
const NCAAB = 14
const NCAAF = 6
const SPREAD = 401
const ROW = 'eventContainer#'

// Pages of other tabs stay in the document.
const rows = (page: Page) => page.locator(`[data-testid^="${ROW}"]`).filter({ visible: true })

const toPrice = ({ eid, home }: Game) => ({ price: { eid, mtid: SPREAD, partid: home.partid, ap: 125 } })
const toScore = ({ eid, home }: Game) => ({ score: { eid, partid: home.partid, pn: 1, val: 99 } })

/** Changes one game in sight, while nothing else moves, and tells which rows draw again. */
async function changeOneGame(
  app: TestApp,
  page: Page,
  lid: number,
  toChange: (game: Game) => Record<string, unknown>,
): Promise<string[]> {
  await control(app, { clock: 'stop' })
  await page.waitForTimeout(1_500)
  const events = await todaysGames(app, { lid })
  const shown = await rows(page).evaluateAll((all) => all.map((row) => Number(row.dataset.testid?.split('#')[1])))
  const game = events.find(({ eid }) => shown.includes(eid))
  if (!game) throw new Error('No game of the day is in sight.')
  const redraws = await countRedraws(page, async () => {
    await control(app, toChange(game))
    await page.waitForTimeout(1_000)
  })
  await control(app, { clock: 'resume' })
  return redraws
}

async function measureStart(app: TestApp, context: BrowserContext, page: Page): Promise<number> {
  const session = await context.newCDPSession(page)
  // The first start ever asks for a sign-in, and the browser compiles the script anew until it has seen it a few times.
  await page.goto(app.services.address)
  await page.getByText('Skip', { exact: true }).tap()
  const starts: number[] = []
  for (let run = 0; run < WARM_STARTS + 3; run++) {
    await rows(page).first().waitFor()
    await page.waitForTimeout(1_500)
    if (run === WARM_STARTS) await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    const start = Date.now()
    await page.goto(app.services.address, { waitUntil: 'commit' })
    await rows(page).first().waitFor()
    if (run >= WARM_STARTS) starts.push(Date.now() - start)
  }
  return starts.sort((a, b) => a - b)[1]
}

/** Marks the first card, which keeps its place by that, and tells which cards draw again. */
async function markFirstGame(page: Page): Promise<string[]> {
  const tops = await rows(page).evaluateAll((all) => all.map((row) => row.getBoundingClientRect().top))
  const star = rows(page)
    .nth(tops.indexOf(Math.min(...tops)))
    .getByTestId('favoriteButton')
  return countRedraws(page, async () => {
    await star.tap()
    await page.waitForTimeout(1_000)
  })
}

/** Changes what a card in sight doesn't show and what it does, and scrolls on from there. */
async function measureCards(app: TestApp, page: Page, session: CDPSession, lid: number, name: string) {
  await rows(page).first().waitFor()
  await page.waitForTimeout(3_000)
  await control(app, { clock: 'stop' })
  await page.waitForTimeout(1_500)
  const marked = await markFirstGame(page)
  const redraws = await changeOneGame(app, page, lid, toScore)
  const { frames, longest } = await scrollAndCount(page, session)
  const figures: Figure[] = [
    { name: `${name}: frames a second while scrolling`, value: frames, unit: 'fps', beside: 'at least 55' },
    { name: `${name}: longest task, 0 when none is over 50 ms`, value: longest, unit: 'ms', beside: 'at most 50' },
    {
      name: `${name}: cards drawn again for one star`,
      value: new Set(marked).size,
      unit: 'cards',
      beside: 'its own only',
    },
    { name: `${name}: cards drawn again for one score`, value: redraws.length, unit: 'cards', beside: 'none shows it' },
  ]
  return figures
}

/** The odds list on a Saturday with 160 games of one league and prices that move ten times a second. */
export default async function measureHome(): Promise<Figure[]> {
  if (!existsSync(FOLDER)) {
    console.log('  Skipped: there is no app to measure. Make it with: npm run export:web')
    return []
  }
  // The sample's logos are drawings, which cost the browser a document each; the real ones are pictures.
  const app = await startApp({ busySaturday: true, teamPicture: LOGO, appFolder: FOLDER })
  try {
    const { page: firstPage, context } = await app.newPhone()
    await watchRedraws(context, ROW)
    const firstRows = await measureStart(app, context, firstPage)

    // Opened anew: the browser clears a page's earlier documents away much later, in tasks of up to 300 ms.
    await firstPage.close()
    const page = await context.newPage()
    const session = await context.newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await page.goto(app.services.address)
    await rows(page).first().waitFor()
    await page.getByRole('button', { name: 'League', exact: true }).tap()
    await page.getByTestId('option#ncaab').tap()
    await page.getByTestId('option#odds').tap()
    await page.getByText('NCAAB').last().waitFor()
    await rows(page).first().waitFor()
    await page.waitForTimeout(3_000)

    const { frames, longest } = await scrollAndCount(page, session)
    const flung = await flingAndCount(page, session)
    const redraws = await changeOneGame(app, page, NCAAB, toPrice)
    const nodes = await page.evaluate(() => document.querySelectorAll('*').length)

    await page.getByTestId('tab#picks').tap()
    // The list explains itself when it is first seen.
    await page.getByLabel('close').first().tap()
    const picks = await measureCards(app, page, session, NCAAB, 'picks of 160 games')
    await page.getByRole('button', { name: 'NCAAB', exact: true }).tap()
    await page.getByTestId('option#ncaaf').tap()
    await page.getByTestId('option#weather').tap()
    const weather = await measureCards(app, page, session, NCAAF, 'weather of a college week')

    const plain = Math.round(await measurePlainPage(page, session))
    return [
      { name: 'first rows after the start, CPU slowed 4 times', value: firstRows, unit: 'ms', beside: 'at most 2500' },
      {
        name: 'frames a second while scrolling',
        value: frames,
        unit: 'fps',
        beside: `at least 55; a still page without script, on this machine just now: ${plain}`,
      },
      { name: 'longest task, 0 when none is over 50 ms', value: longest, unit: 'ms', beside: 'at most 50' },
      { name: 'frames a second while flung down the list', value: flung.frames, unit: 'fps' },
      { name: 'rows drawn again for one changed price', value: redraws.length, unit: 'rows', beside: 'its own only' },
      { name: 'nodes in the page', value: nodes, unit: 'nodes' },
      ...picks,
      ...weather,
    ]
  } finally {
    await app.close()
  }
}
