// The way from a tap to a player's props and to his game log.
import { startApp } from '../e2e/harness'
import { openLeague, shown } from '../e2e/openGame'
import { median, type Figure } from './measure'
import { countFrames } from './scrolling'
import { timeUntil } from './timeUntil'

const SLOWDOWN = 4
const LOGO = 'src/assets/images/leagues/NHL.png'
const RUNS = 5

/** In a league with a game almost each day, whose logs are the longest. */
export async function measurePlayer(): Promise<Figure[]> {
  const app = await startApp({ teamPicture: LOGO })
  try {
    const { context, page } = await app.newPhone()
    await openLeague(page, app, 'mlb')
    await page.getByLabel('MLB', { exact: true }).tap()
    await shown(page, 'option#mlb').tap()
    await shown(page, 'option#playerProps').last().tap()
    const player = shown(page, 'playerContainer').first()
    const gameLog = page.getByText('GAME LOG', { exact: true }).filter({ visible: true })
    await player.waitFor()
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })

    const props: number[] = []
    const logs: number[] = []
    const tasks: number[] = []
    // The browser compiles the screen's script while it is opened for the first time.
    for (let run = 0; run <= RUNS; run++) {
      const [toProps] = await Promise.all([timeUntil(page, 'BEST LINE'), player.tap()])
      await page.waitForTimeout(1_000)
      const counted = countFrames(page, 2_000)
      const [toLog] = await Promise.all([timeUntil(page, 'HISTORICAL RESULTS'), gameLog.tap()])
      const { longest } = await counted
      await shown(page, 'backButton').last().tap()
      await page.waitForTimeout(1_000)
      if (!run) continue
      props.push(toProps)
      logs.push(toLog)
      tasks.push(longest)
    }
    return [
      {
        name: 'tap to the player’s props, CPU slowed 4 times',
        value: median(props),
        unit: 'ms',
        beside: 'at most 1000',
      },
      { name: 'tap to his game log', value: median(logs), unit: 'ms', beside: 'at most 1000' },
      { name: 'longest task while it comes, 0 when none is over 50 ms', value: median(tasks), unit: 'ms' },
    ]
  } finally {
    await app.close()
  }
}
