/*
 * Measures the matchup tab of a live football game in three steps on one page: how long the tab
 * takes to appear, whether live changes redraw its sections, and how long opening a past game
 * blocks the page. The order matters, since the last opening leaves the tab on screen for the
 * other two steps. Both timed steps drop their first run and give a median.
 */
import type { Page } from 'playwright-core'
import { control, todaysGames } from '../e2e/harness'
import { openGame, openLeague, shown } from '../e2e/openGame'
import { countRedraws } from '../e2e/redraws'
import { median, type Figure } from './measure'
import { pause, SCREEN, slowDown, SLOWDOWN, withApp } from './openApp'
import { countFrames } from './scrolling'

const SECTION = 'matchupSection#'
const TAB = 'tab#matchup'
const OPENINGS = 4
const BATCHES = 50
const SUMMARY_TIME = 2_500

/** Milliseconds from the tap on the tab until its first section is drawn. */
async function measureTab(page: Page): Promise<number> {
  // Not awaited here: the promise settles only after the tap, so waiting for it first would never
  // end.
  const opening = page.evaluate(
    (section) =>
      new Promise<number>((done) => {
        // Looks once a frame until a section is visible.
        const look = (start: number) =>
          requestAnimationFrame(() => {
            // A message posted from a frame callback is handled in a later task, so the check
            // comes after that callback and not in the middle of the frame's work.
            const { port1, port2 } = new MessageChannel()
            port1.onmessage = () => {
              const isDrawn = [...document.querySelectorAll(`[data-testid^="${section}"]`)].some((one) =>
                one.checkVisibility({ visibilityProperty: true }),
              )
              if (isDrawn) done(performance.now() - start)
              else look(start)
            }
            port2.postMessage(undefined)
          })
        // The clock starts when the finger lifts, which leaves out the time to find the tab.
        // Capturing hears the event before handlers further down can stop it, and `once` leaves no
        // listener for the next opening.
        document.addEventListener('pointerup', () => look(performance.now()), { capture: true, once: true })
      }),
    SECTION,
  )
  const [time] = await Promise.all([opening, shown(page, TAB).tap()])
  return time
}

/** The tab of a live football game: the one with the longest tables. */
export const measureMatchup = () =>
  withApp(SECTION, {}, async (app, context, page): Promise<Figure[]> => {
    const [game] = await todaysGames(app, { lid: 16, es: 'in-progress' })
    await openLeague(page, app, 'nfl')
    await slowDown(context, page, SLOWDOWN)
    const times: number[] = []
    // Five openings, four kept. `median` takes the upper middle of an even count: 300, 320, 350
    // and 400 give 350.
    for (let run = 0; run <= OPENINGS; run++) {
      await openGame(page, game.eid)
      await shown(page, TAB).waitFor()
      await page.waitForTimeout(1_000)
      const time = await measureTab(page)
      // The browser compiles the tab's script while it is opened for the first time.
      if (run) times.push(time)
      // Stays on the tab after the last opening, because the steps below need it.
      if (run === OPENINGS) break
      await page.waitForTimeout(1_500)
      await shown(page, 'backButton').tap()
    }

    await page.waitForTimeout(3_000)
    const redraws = await countRedraws(page, async () => {
      // Waits for both the answer and the pause, so batches never overlap.
      for (let batch = 0; batch < BATCHES; batch++) await Promise.all([control(app, { advance: 5_000 }), pause(100)])
    })

    const tasks: number[] = []
    const results = shown(page, /^recentResult#/)
    // Each round opens another row, so the game needs at least five recent results.
    for (let row = 0; row <= OPENINGS; row++) {
      await results.nth(row).scrollIntoViewIfNeeded()
      // Counting begins before the tap so that the task it sets off falls inside the window.
      const counted = countFrames(page, SUMMARY_TIME)
      await results.nth(row).tap()
      const { longest } = await counted
      if (process.env.SHOW) console.log(longest)
      if (row) tasks.push(longest)
      await shown(page, 'button#close').tap()
      await page.waitForTimeout(1_000)
    }
    return [
      {
        name: 'tap on MATCHUP to its first sections, CPU slowed 4 times',
        value: median(times),
        unit: 'ms',
        beside: 'at most 1000',
      },
      {
        name: 'its sections drawn again for 50 live batches',
        value: redraws.filter((id) => id !== SCREEN).length,
        unit: 'times',
        beside: 'none',
      },
      {
        name: 'opening a past game: longest task, 0 when none is over 50 ms',
        value: median(tasks),
        unit: 'ms',
        beside: 'at most 50',
      },
    ]
  })
