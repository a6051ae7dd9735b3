/** Draws the picture at the top of README.md from the exported app: npm run screenshots. */
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { startApp, type TestApp } from '../e2e/harness'
import { openLeague, shown } from '../e2e/openGame'
import { findGames, findUser, placeBet } from '../e2e/placeBets'

const PICTURE = join(__dirname, '../docs/screens.png')
const NBA = 5
const [SPREAD, TOTAL, MONEYLINE] = [401, 402, 83]

async function trackBets(app: TestApp) {
  const user = await findUser(app)
  const played = await findGames(app, NBA, -6, -1)
  const coming = await findGames(app, NBA, 0.1, 2)
  await placeBet(app, user, { eid: coming[0], mtid: SPREAD, risk: '50' })
  await placeBet(app, user, { eid: coming[1], mtid: MONEYLINE, risk: '20', option: 1 })
  await placeBet(app, user, { eid: coming[2], mtid: SPREAD }, { eid: coming[3], mtid: TOTAL })
  for (const [index, eid] of played.slice(-6).entries())
    await placeBet(app, user, { eid, mtid: SPREAD, risk: '25', option: index % 2 })
}

/** Pictures and live rows come after the texts. */
async function photograph(page: Page): Promise<string> {
  await page.waitForTimeout(2_500)
  return `data:image/png;base64,${(await page.screenshot()).toString('base64')}`
}

async function main() {
  const app = await startApp()
  try {
    const { page } = await app.newPhone()
    await openLeague(page, app, 'nba')
    const screens = [await photograph(page)]
    await shown(page, /^eventContainer#/)
      .first()
      .tap()
    screens.push(await photograph(page))
    await shown(page, 'backButton').tap()
    await page.getByText('My Bets', { exact: true }).tap()
    await trackBets(app)
    await shown(page, /^month#/).waitFor()
    screens.push(await photograph(page))

    const sheet = await app.browser.newPage({ viewport: { width: 1260, height: 900 } })
    await sheet.setContent(`
      <body style="margin: 0; display: flex; justify-content: space-evenly; align-items: center; height: 100vh">
        ${screens.map((src) => `<img src="${src}" style="width: 390px; border-radius: 24px; border: 1px solid #d0d4da">`).join('')}
      </body>`)
    await sheet.screenshot({ path: PICTURE, omitBackground: true })
  } finally {
    await app.close()
  }
}

void main()
