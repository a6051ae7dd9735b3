// The app in a browser, for what is measured on a game's screen.
import type { BrowserContext, Page } from 'playwright-core'
import { APP_FOLDER, startApp, type AppOptions, type TestApp } from '../e2e/harness'
import { watchRedraws } from '../e2e/redraws'

export const FOLDER = process.env.TAVRIX_APP_FOLDER ?? APP_FOLDER
export const SLOWDOWN = 4
export const SCREEN = 'event'
const LOGO = 'src/assets/images/leagues/NHL.png'

/** `part`: how the test ids begin of what is to be counted when it draws again. */
export async function withApp<Result>(
  part: string,
  options: AppOptions,
  run: (app: TestApp, context: BrowserContext, page: Page) => Promise<Result>,
) {
  const app = await startApp({ teamPicture: LOGO, appFolder: FOLDER, ...options })
  try {
    const { context, page } = await app.newPhone()
    await watchRedraws(context, part, SCREEN)
    return await run(app, context, page)
  } finally {
    await app.close()
  }
}

export const slowDown = async (context: BrowserContext, page: Page, rate: number) =>
  (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate })

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
