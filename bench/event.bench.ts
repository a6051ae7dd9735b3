import { existsSync } from 'node:fs'
import type { Page } from 'playwright-core'
import { control, todaysGames, type TestApp } from '../e2e/harness'
import { openGame, openLeague, shown } from '../e2e/openGame'
import { countRedraws } from '../e2e/redraws'
import { measureStatistics } from './eventStatistics'
import { measureMatchup } from './matchup'
import { median, type Figure } from './measure'
import { FOLDER, pause, SCREEN, slowDown, SLOWDOWN, withApp } from './openApp'
import { countFrames } from './scrolling'

const PLAY = 'play#'

const [NBA, NFL, MLB, NCAAB] = [5, 16, 3, 14]
const SPREAD = 401

const BATCHES = 100
const BATCH_PAUSE = 100
const MINUTE = 60_000

const rows = (page: Page) => shown(page, /^eventContainer#/)

interface Opening {
  /** Milliseconds from the tap until the frame with the way back was drawn, and the frames drawn before it. */
  placeholder: number
  framesBefore: number
  content: number
}

/** Opens the first game, and watches in the page what is drawn when. */
async function measureOpening(page: Page): Promise<Opening> {
  const opening = page.evaluate(
    () =>
      new Promise<Opening>((done) => {
        const afterPaint = (then: (now: number) => void) =>
          requestAnimationFrame(() => {
            const { port1, port2 } = new MessageChannel()
            port1.onmessage = () => then(performance.now())
            port2.postMessage(undefined)
          })
        const isShown = (selector: string) =>
          [...document.querySelectorAll(selector)].some((one) => one.checkVisibility({ visibilityProperty: true }))
        const seen = { placeholder: 0, framesBefore: 0 }
        let start = 0
        let frames = 0
        const look = (now: number) => {
          frames++
          if (!seen.placeholder && isShown('[data-testid="backButton"]')) {
            seen.placeholder = now - start
            seen.framesBefore = frames - 1
          }
          const isLoading = isShown('[alt="Loading"]')
          if (!isLoading && isShown('[data-testid^="tab#"][aria-disabled="true"]') && seen.placeholder) {
            done({ ...seen, content: now - start })
          } else afterPaint(look)
        }
        const begin = () => {
          start = performance.now()
          afterPaint(look)
        }
        document.addEventListener('pointerup', begin, { capture: true, once: true })
      }),
  )
  const [opened] = await Promise.all([opening, rows(page).first().getByTestId('participantName').first().tap()])
  return opened
}

async function measureOpenings(page: Page): Promise<Opening> {
  const openings: Opening[] = []
  // The browser compiles the screen's script while it is opened for the first time.
  for (let run = 0; run < 6; run++) {
    const opening = await measureOpening(page)
    if (run) openings.push(opening)
    await page.waitForTimeout(500)
    await shown(page, 'backButton').tap()
    await rows(page).first().waitFor()
    await page.waitForTimeout(500)
  }
  return {
    placeholder: median(openings.map(({ placeholder }) => placeholder)),
    framesBefore: median(openings.map(({ framesBefore }) => framesBefore)),
    content: median(openings.map(({ content }) => content)),
  }
}

/** Moves every other game's price while the odds of one stand open, and tells what its screen draws. */
async function countForeignRedraws(app: TestApp, page: Page): Promise<number> {
  const events = await todaysGames(app, { lid: NCAAB, es: 'scheduled' })
  const [own, ...others] = events
  await openGame(page, own.eid)
  await shown(page, /^tab#/).first().waitFor()
  const odds = shown(page, 'tab#odds')
  if (await odds.isEnabled()) await odds.tap()
  await page.getByText('BEST LINE').first().waitFor()
  await control(app, { clock: 'stop' })
  await page.waitForTimeout(1_500)
  const redraws = await countRedraws(page, async () => {
    for (const { eid, home } of others.slice(0, 60))
      await control(app, { price: { eid, mtid: SPREAD, partid: home.partid, ap: 125 } })
    await page.waitForTimeout(500)
  })
  await control(app, { clock: 'resume' })
  return redraws.length
}

const measureSaturday = () =>
  withApp(PLAY, { busySaturday: true }, async (app, context, page): Promise<Figure[]> => {
    await openLeague(page, app, 'ncaab')
    await page.waitForTimeout(3_000)
    await slowDown(context, page, SLOWDOWN)
    const { placeholder, framesBefore, content } = await measureOpenings(page)
    await slowDown(context, page, 1)
    const foreign = await countForeignRedraws(app, page)
    return [
      { name: 'tap to the placeholder, CPU slowed 4 times', value: placeholder, unit: 'ms' },
      { name: 'frames drawn between the tap and the placeholder', value: framesBefore, unit: 'frames', beside: 'none' },
      { name: 'tap to the content of the tab', value: content, unit: 'ms', beside: 'at most 1000' },
      { name: 'times that the odds tab draws for other games’ prices', value: foreign, unit: 'times', beside: 'none' },
    ]
  })

/** The plays in sight by their numbers, newest first. */
const readPlays = (page: Page) =>
  shown(page, /^play#/).evaluateAll((all) => all.map((one) => (one as HTMLElement).dataset.testid ?? ''))

interface Sport {
  lid: number
  league: string
  /** From when on there are enough plays for a long list: a period, and how far into it, in milliseconds. */
  lastPeriod: number
  into?: number
  /** How far the clock goes with each batch: about as long as a play takes. */
  step: number
}

/** Every period stands open, so that all plays are rows of the list. */
async function openPeriods(page: Page) {
  const heads = (isOpen: boolean) => shown(page, /^playSection#/).and(page.locator(`[aria-expanded="${isOpen}"]`))
  // An open one has those below it out of sight.
  if (await heads(true).count()) await heads(true).tap()
  while (await heads(false).count()) await heads(false).last().tap()
}

/** Follows the plays of a game near its end, with a batch of rows ten times a second. */
const measurePlays = ({ lid, league, lastPeriod, into = 0, step }: Sport) =>
  withApp(PLAY, {}, async (app, context, page): Promise<Figure[]> => {
    const findLate = async () =>
      (await todaysGames(app, { lid, es: 'in-progress' })).find(({ scores }) =>
        scores.some(({ pn }) => pn === lastPeriod),
      )
    let game = await findLate()
    for (let tries = 0; !game && tries < 200; tries++) {
      await control(app, { advance: MINUTE })
      game = await findLate()
    }
    if (!game) throw new Error(`No game of league ${lid} comes to its end.`)
    if (into) await control(app, { advance: into })

    await openLeague(page, app, league)
    await openGame(page, game.eid)
    await shown(page, 'tab#plays').waitFor()
    if (await shown(page, 'tab#plays').isEnabled()) await shown(page, 'tab#plays').tap()
    await shown(page, /^play#/)
      .first()
      .waitFor()
    await openPeriods(page)
    await page.waitForTimeout(3_000)
    await slowDown(context, page, SLOWDOWN)

    const seen = new Set(await readPlays(page))
    const known = seen.size
    let longest = 0
    const redraws = await countRedraws(page, async () => {
      const counted = countFrames(page, BATCHES * BATCH_PAUSE)
      for (let batch = 0; batch < BATCHES; batch++) {
        await Promise.all([control(app, { advance: step }), pause(BATCH_PAUSE)])
        // Before they leave the screen again.
        if (batch % 10 === 9) for (const play of await readPlays(page)) seen.add(play)
      }
      longest = (await counted).longest
    })
    if (process.env.SHOW) console.log(redraws.join(' '))
    const rowsDrawn = redraws.filter((id) => id !== SCREEN)
    return [
      { name: `${league}: longest task, 0 when none is over 50 ms`, value: longest, unit: 'ms', beside: 'at most 50' },
      {
        name: `${league}: plays drawn again`,
        value: rowsDrawn.length,
        unit: 'rows',
        beside: `${seen.size - known} new`,
      },
    ]
  })

/** A game's screen over the busiest list, and live plays. */
export default async function measureEvent(): Promise<Figure[]> {
  if (!existsSync(FOLDER)) {
    console.log('  Skipped: there is no app to measure. Make it with: npm run export:web')
    return []
  }
  return [
    ...(await measureSaturday()),
    ...(await measureMatchup()),
    ...(await measurePlays({ lid: NBA, league: 'nba', lastPeriod: 4, into: 20 * MINUTE, step: 5_000 })),
    ...(await measurePlays({ lid: NFL, league: 'nfl', lastPeriod: 3, step: 10_000 })),
    ...(await measurePlays({ lid: MLB, league: 'mlb', lastPeriod: 7, step: 20_000 })),
    ...(await measureStatistics()),
  ]
}
