import { after, before } from 'node:test'
import type { Browser, BrowserContext, Locator, Page } from 'playwright-core'
import { startServices, type LocalServices, type ServiceOptions } from '../local/startServices'
import { launchBrowser } from './browser'

/** Another folder keeps a run out of the way of others in the same working tree. */
export const APP_FOLDER = process.env.TAVRIX_APP_FOLDER ?? 'dist/web'
const PHONE = { width: 390, height: 844 }
/** Football weeks turn at the phone's own midnight, so it is where the games are. */
const PHONE_KIND = { hasTouch: true, isMobile: true, deviceScaleFactor: 2, timezoneId: 'America/New_York' }
/** The sample's games, and so what a test finds, are others each day and hour. Here is all that the tests need. */
const START = Date.parse(process.env.TAVRIX_TEST_TIME ?? '2026-11-14T18:00:00Z')

/** Runs inside the page. */
function moveDate(ahead: number) {
  const { now } = Date
  Date.now = () => now() + ahead
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, args) => Reflect.construct(RealDate, args.length ? args : [RealDate.now()]),
  })
}

/** Two taps at one place within this time are a double tap, whose second the app may ignore. */
const DOUBLE_TAP = 300
let isPaced = false

/** Lets a test's finger rest between two taps. Double taps go through `page.touchscreen`. */
function paceTaps(page: Page) {
  if (isPaced) return
  isPaced = true
  const locator = Object.getPrototypeOf(page.locator('html')) as Locator
  const { tap } = locator
  const rested = new WeakMap<Page, Promise<void>>()
  locator.tap = async function (this: Locator, options) {
    const own = this.page()
    await rested.get(own)
    await tap.call(this, options)
    rested.set(own, new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP)))
  }
}

export interface TestApp {
  services: LocalServices
  browser: Browser
  /** A phone of its own: nothing stored, nobody signed in. */
  newPhone(size?: { width: number; height: number }): Promise<{ page: Page; context: BrowserContext }>
  close(): Promise<void>
}

export interface AppOptions extends ServiceOptions {
  browserFlags?: string[]
}

/** The exported app with services of its own on a free port. */
export async function startApp({ browserFlags, ...options }: AppOptions = {}): Promise<TestApp> {
  // The browser first: should it be missing, nothing is left running.
  const browser = await launchBrowser(browserFlags)
  const { now = START } = options
  const ahead = now - Date.now()
  const services = await startServices({ appFolder: APP_FOLDER, ...options, now }).catch(async (error) => {
    await browser.close()
    throw error
  })
  return {
    services,
    browser,
    async newPhone(size = PHONE) {
      const context = await browser.newContext({ ...PHONE_KIND, viewport: size })
      // The test runner's compiler names functions with this helper, also those that run inside the page.
      await context.addInitScript('globalThis.__name = (value) => value')
      await context.addInitScript(moveDate, ahead)
      const page = await context.newPage()
      paceTaps(page)
      page.on('pageerror', (error) => console.error('page error:', error.message))
      return { page, context }
    },
    async close() {
      await browser.close()
      await services.close()
    },
  }
}

/** One app for all tests of a file. It stands when the first of them begins. */
export function shareApp(options?: ServiceOptions): TestApp {
  const app = {} as TestApp
  before(async () => void Object.assign(app, await startApp(options)))
  after(() => app.close?.())
  return app
}

/** Sends a test command to the odds services, such as stopping their clock. */
export async function control(app: TestApp, command: Record<string, unknown>): Promise<unknown> {
  const answer = await fetch(`${app.services.address}/control`, { method: 'POST', body: JSON.stringify(command) })
  return answer.json()
}

/** Cuts the live connection for so long that nothing can be caught up. */
export async function loseMinutes(page: Page, app: TestApp) {
  await page.evaluate(() => {
    const now = Date.now
    setTimeout(() => (Date.now = () => now() + 300_000), 200)
  })
  await control(app, { dropSocket: 1_000 })
}

export interface Game {
  eid: number
  es: string
  dt: number
  home: { partid: number; nam: string }
  scores: { pn: number }[]
}

/** The games of this day, of one league or in one state. */
export const todaysGames = async (app: TestApp, find: { lid?: number; es?: string }) =>
  ((await control(app, { find })) as { events: Game[] }).events
