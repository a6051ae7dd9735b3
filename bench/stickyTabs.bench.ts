import { existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join, resolve } from 'node:path'
import { launchBrowser } from '../e2e/browser'
import type { Figure } from './measure'
import { measurePlainPage, scrollAndCount } from './scrolling'

const FOLDER = resolve('dist/gallery')
const PHONE = { width: 390, height: 844 }
const SLOWDOWN = 4

function serveGallery() {
  const server = createServer((request, response) => {
    const path = join(FOLDER, new URL(request.url ?? '/', 'http://localhost').pathname)
    const file =
      path.startsWith(`${FOLDER}/_expo`) || path.startsWith(`${FOLDER}/assets`) ? path : join(FOLDER, 'index.html')
    if (!existsSync(file)) return void response.writeHead(404).end()
    response.setHeader(
      'Content-Type',
      file.endsWith('.js') ? 'text/javascript' : file.endsWith('.html') ? 'text/html' : '',
    )
    response.end(readFileSync(file))
  })
  return new Promise<{ address: string; close: () => void }>((done) =>
    server.listen(0, () =>
      done({ address: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() }),
    ),
  )
}

/** The sticky tabs over 2,000 rows of which ten change every 100 ms. */
export default async function measureStickyTabs(): Promise<Figure[]> {
  if (!existsSync(FOLDER)) {
    console.log('  Skipped: there is no gallery to measure. Make it with: npm run export:gallery')
    return []
  }
  const gallery = await serveGallery()
  const browser = await launchBrowser()
  try {
    const context = await browser.newContext({ viewport: PHONE, hasTouch: true, isMobile: true })
    // The compiler of this script names functions with this helper, also those that run inside the page.
    await context.addInitScript('globalThis.__name = (value) => value')
    const page = await context.newPage()
    await page.goto(`${gallery.address}/?gallery=Sticky%20tabs`)
    await page.getByText('Team 1', { exact: true }).waitFor()
    const session = await context.newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await page.waitForTimeout(1_000)
    const { frames, longest } = await scrollAndCount(page, session)
    const scrolled = await page.getByTestId('prices').evaluate((list) => list.scrollTop)
    if (scrolled < PHONE.height) throw new Error('The list did not follow the finger, so there is nothing to tell.')
    const nodes = await page.evaluate(() => document.querySelectorAll('*').length)
    const plain = `a still page without script, on this machine just now: ${Math.round(await measurePlainPage(page, session))}`
    return [
      { name: 'frames a second, CPU slowed 4 times', value: frames, unit: 'fps', beside: `at least 55; ${plain}` },
      { name: 'longest task, 0 when none is over 50 ms', value: longest, unit: 'ms', beside: 'at most 50' },
      { name: 'nodes in the page', value: nodes, unit: 'nodes', beside: 'under 800' },
    ]
  } finally {
    await browser.close()
    gallery.close()
  }
}
