// The way from a futures row to everyone's prices, and from a price to its own screen.
import type { Page } from 'playwright-core'
import { startApp } from '../e2e/harness'
import { openLeague, shown } from '../e2e/openGame'
import { median, type Figure } from './measure'
import { countFrames } from './scrolling'
import { timeUntil } from './timeUntil'

const SLOWDOWN = 4
const RUNS = 5

/** How long it takes and the longest task on the way. */
async function measureTap(page: Page, testID: string, text: string) {
  const counted = countFrames(page, 2_000)
  const [time] = await Promise.all([timeUntil(page, text), shown(page, testID).first().tap()])
  return { time, longest: (await counted).longest }
}

export async function measureLine(): Promise<Figure[]> {
  const app = await startApp()
  try {
    const { context, page } = await app.newPhone()
    await openLeague(page, app, 'nhl')
    await shown(page, 'tab#futures').tap()
    // The odds list names its participants alike.
    await shown(page, 'leagueGroupHeader#nhl').waitFor({ state: 'hidden' })
    await shown(page, 'participantName').first().waitFor()
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })

    const futures: Awaited<ReturnType<typeof measureTap>>[] = []
    const lines: typeof futures = []
    // The browser compiles the screens' scripts while they are opened for the first time.
    for (let run = 0; run <= RUNS; run++) {
      const toPrices = await measureTap(page, 'participantName', 'Sportsbooks')
      const toLine = await measureTap(page, 'oddsValue', 'LINE MOVEMENT')
      for (let screens = 2; screens; screens--) {
        await shown(page, 'backButton').last().tap()
        await page.waitForTimeout(1_000)
      }
      if (!run) continue
      futures.push(toPrices)
      lines.push(toLine)
    }
    const toFigures = (name: string, taps: typeof futures): Figure[] => [
      { name, value: median(taps.map(({ time }) => time)), unit: 'ms', beside: 'at most 1000' },
      {
        name: 'longest task while it comes, 0 when none is over 50 ms',
        value: median(taps.map(({ longest }) => longest)),
        unit: 'ms',
      },
    ]
    return [
      ...toFigures('tap to a team’s futures, CPU slowed 4 times', futures),
      ...toFigures('tap to a price’s movement, CPU slowed 4 times', lines),
    ]
  } finally {
    await app.close()
  }
}
