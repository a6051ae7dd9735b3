import { existsSync } from 'node:fs'
import type { CDPSession } from 'playwright-core'
import { openLeague } from '../e2e/openGame'
import { followSaturday } from './followSaturday'
import type { Figure } from './measure'
import { FOLDER, withApp } from './openApp'

/** Ten tell a leak from what fills up once: texts of dates, the second copy of each row. */
const MINUTES = Number(process.env.MINUTES ?? 10)
const MINUTE = 60_000

/** Script that wasn't called through some collections is dropped as well. */
const COLLECTIONS = 8

/**
 * Phones run bytecode. A browser also compiles for hours what is often called, and those megabytes would hide what the
 * app itself holds.
 */
const WITHOUT_MACHINE_CODE = ['--js-flags=--no-opt --no-maglev --no-sparkplug']

export const onlyByName = true

async function readMemory(session: CDPSession) {
  for (let run = 0; run < COLLECTIONS; run++) await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  const { metrics } = await session.send('Performance.getMetrics')
  const find = (wanted: string) => metrics.find(({ name }) => name === wanted)?.value ?? NaN
  return { heap: usedSize / 1_000_000, nodes: find('Nodes'), listeners: find('JSEventListeners') }
}

/** What the app holds while somebody follows a Saturday with 160 games, read at the same place each minute. */
export default async function measureMemory(): Promise<Figure[]> {
  if (!existsSync(FOLDER)) {
    console.log('  Skipped: there is no app to measure. Make it with: npm run export:web')
    return []
  }
  return withApp('', { busySaturday: true, browserFlags: WITHOUT_MACHINE_CODE }, async (app, context, page) => {
    const session = await context.newCDPSession(page)
    await session.send('Performance.enable')
    await openLeague(page, app, 'ncaab')
    const figures: Figure[] = []
    const start = Date.now()
    for (let minute = 1; minute <= MINUTES; minute++) {
      await followSaturday(page, minute)
      await page.waitForTimeout(Math.max(2_000, start + minute * MINUTE - Date.now()))
      const { heap, nodes, listeners } = await readMemory(session)
      const beside = `${nodes} nodes, ${listeners} listeners${minute > 2 ? '; as after minute 2' : ''}`
      figures.push({ name: `heap after minute ${minute}`, value: heap, unit: 'MB', beside })
    }
    return figures
  })
}
