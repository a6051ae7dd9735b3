// The way from a tap to a player's chart, and a market of all books.
import type { Page } from 'playwright-core'
import type { ServiceOptions } from '../local/startServices'
import { control, startApp, todaysGames, type TestApp } from '../e2e/harness'
import { openGame, openLeague, shown, shownText } from '../e2e/openGame'
import { countRedraws, watchRedraws } from '../e2e/redraws'
import { median, type Figure } from './measure'
import { countFrames, measurePlainPage, scrollAndCount } from './scrolling'
import { timeUntil } from './timeUntil'

/**
 * The rate for `slowDown`: the page's script gets a quarter of the processor's speed.
 */
const SLOWDOWN = 4
const LOGO = 'src/assets/images/leagues/NHL.png'
const SCREEN = 'market'
const CHART = 'Current Line'

/**
 * Ids for `todaysGames`; they have to name the same leagues as the texts given to `openLeague`, or
 * the game sought wouldn't be in the list on screen.
 */
const [NBA, NCAAB] = [5, 14]
const SPREAD = 401

/**
 * Starts an app of its own for one measurement and closes it even if the run throws. `options`
 * come after the logo and can replace it.
 */
async function withPhone(options: ServiceOptions, run: (app: TestApp, page: Page) => Promise<Figure[]>) {
  const app = await startApp({ teamPicture: LOGO, ...options })
  try {
    const { page, context } = await app.newPhone()
    // Has to come before `run`, which loads the app's page.
    await watchRedraws(context, `${SCREEN}#`, SCREEN)
    // The `await` matters: without it `finally` would close the app while the measurement still
    // runs.
    return await run(app, page)
  } finally {
    await app.close()
  }
}

/**
 * Called after the way to the screen is done, so that only the measured part is slow. The session
 * is handed back for the helpers that scroll.
 */
async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  return session
}

/** From the market of a player to his results against the line. */
const measureChart = () =>
  withPhone({}, async (app, page) => {
    await openLeague(page, app, 'nba')
    const [game] = await todaysGames(app, { lid: NBA, es: 'scheduled' })
    await openGame(page, game.eid)
    await shown(page, 'tab#playerProps').tap()
    await shown(page, 'playerContainer').first().tap()
    // A locator is looked up anew at each use, so this one still finds the card after the page was
    // left and opened again.
    const card = shownText(page, /^points over\/under$/i)
    await card.waitFor()
    await slowDown(page)
    const times: number[] = []
    // The browser compiles the script while the page is opened for the first time.
    for (let run = 0; run < 6; run++) {
      await card.tap()
      await shownText(page, 'ODDS COMPARISON').waitFor()
      await page.waitForTimeout(1_000)
      // The watch starts before the tap, because the arguments run in order. Started afterwards,
      // it would miss the beginning of the wait.
      const [time] = await Promise.all([timeUntil(page, CHART), shownText(page, 'ANALYSIS').tap()])
      // Run 0 is left out, which leaves five times; the median is the third of them in order.
      if (run) times.push(time)
      // Back to the player's markets, where the next run expects the card.
      await shown(page, 'backButton').last().tap()
      await page.waitForTimeout(1_000)
    }
    return [{ name: 'tap to the chart, CPU slowed 4 times', value: median(times), unit: 'ms', beside: 'at most 1000' }]
  })

const measureSaturday = () =>
  withPhone({ busySaturday: true }, async (app, page) => {
    await openLeague(page, app, 'ncaab')
    // The first game is the one opened. The others only supply prices that its market has no use
    // for.
    const [own, ...others] = await todaysGames(app, { lid: NCAAB, es: 'scheduled' })
    await openGame(page, own.eid)
    await shown(page, 'tab#odds').tap()
    await shownText(page, /^spread \(full game\)$/i).tap()
    await shownText(page, 'ODDS COMPARISON').waitFor()
    await page.waitForTimeout(3_000)
    await slowDown(page)
    // Ten seconds with the clock still running, so the longest task includes the work for live
    // changes.
    const { longest } = await countFrames(page, 10_000)

    // From here on only the prices sent below may change anything. The wait lets changes already
    // on their way arrive before the count begins.
    await control(app, { clock: 'stop' })
    await page.waitForTimeout(1_500)
    const redraws = await countRedraws(page, async () => {
      // One price after the other, for 60 games at most; a shorter list just sends fewer.
      for (const { eid, home } of others.slice(0, 60))
        await control(app, { price: { eid, mtid: SPREAD, partid: home.partid, ap: 125 } })
      // Leaves the last price time to arrive and be drawn while redraws are still counted.
      await page.waitForTimeout(500)
    })
    return [
      {
        name: 'times that a market draws for other games’ prices',
        value: redraws.length,
        unit: 'times',
        beside: 'none',
      },
      { name: 'longest task, 0 when none is over 50 ms', value: longest, unit: 'ms', beside: 'at most 50' },
    ]
  })

/** Soccer's three options are the widest grid. */
const measureGrid = () =>
  withPhone({}, async (app, page) => {
    await page.goto(app.services.address)
    await page.getByText('Skip', { exact: true }).tap()
    await page.getByLabel('League', { exact: true }).tap()
    await shown(page, 'option#soccer').tap()
    await shown(page, 'option#englishPremierLeague').tap()
    await shown(page, 'option#odds').last().tap()
    await shown(page, /^eventContainer#/)
      .first()
      .getByTestId('participantName')
      .first()
      .tap()
    await shown(page, 'tab#odds').tap()
    await shownText(page, /^moneyline \(full game\)$/i).tap()
    await shownText(page, 'ODDS COMPARISON').waitFor()
    await page.waitForTimeout(2_000)
    const session = await slowDown(page)
    const { frames } = await scrollAndCount(page, session, true)
    // Measured in the same slowed session, so it shows what this machine can reach at best. It
    // goes into the text beside the figure and not into the value.
    const plain = Math.round(await measurePlainPage(page, session))
    return [
      {
        name: 'frames a second while the grid of all books with three options scrolls',
        value: frames,
        unit: 'fps',
        beside: `at least 55; a still page without script, on this machine just now: ${plain}`,
      },
    ]
  })

/**
 * The spreads are awaited in order, so each app is closed before the next one starts and no two
 * compete for the processor.
 */
export const measureMarket = async (): Promise<Figure[]> => [
  ...(await measureChart()),
  ...(await measureSaturday()),
  ...(await measureGrid()),
]
