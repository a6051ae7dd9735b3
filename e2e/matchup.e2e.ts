import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { control, startApp, todaysGames } from './harness'
import { openGame, openLeague, shown } from './openGame'

const NBA = 5

/** "113-88" of a row, and the same of the open summary, whichever side it names first. */
const readScore = (text: string) => (text.match(/\d+-\d+/)?.[0] ?? '').split('-').sort().join('-')

async function readSummary(page: Page) {
  // The one before it may still slide away.
  const points = page.getByRole('dialog').last().getByText('Points', { exact: true }).locator('../..')
  const sides = (await points.innerText()).split(/\s*Points\s*/)
  return sides.sort().join('-')
}

test('how two teams fared before, down to the summary of each game', { timeout: 90_000 }, async () => {
  const app = await startApp()
  try {
    const { page } = await app.newPhone()
    const events = await todaysGames(app, { lid: NBA })
    await openLeague(page, app, 'nba')
    await openGame(page, events[0].eid)
    await shown(page, 'tab#matchup').tap()

    const sections = shown(page, /^matchupSection#/)
    await sections.first().waitFor()
    assert.deepEqual(await sections.evaluateAll((all) => all.map((one) => one.dataset.testid?.split('#')[1])), [
      'AtsRecords',
      'TeamMatchup',
      'RecentResults',
      'HeadToHead',
      'UpcomingSchedule',
    ])

    const records = sections.first()
    const ofGame = await records.innerText()
    await page.getByText('ALL', { exact: true }).tap()
    await page.getByText('1ST HALF').tap()
    await page.waitForFunction((before) => {
      const now = document.querySelector<HTMLElement>('[data-testid="matchupSection#AtsRecords"]')?.innerText ?? ''
      return now.includes('1ST HALF') && /\d+-\d+/.test(now) && now.slice(-60) !== before.slice(-60)
    }, ofGame)

    const results = shown(page, /^recentResult#/)
    assert.equal(await results.count(), 10)
    await shown(page, 'viewMoreResults').tap()
    await results.nth(14).waitFor()

    // Opened and closed quickly, each shows its own game.
    await results.nth(0).tap()
    await shown(page, 'button#close').tap()
    const row = results.nth(1)
    const score = readScore(await row.innerText())
    await row.tap()
    assert.equal(await readSummary(page), score)
    await shown(page, 'button#close').tap()

    // A game that can't be had closes by itself.
    await control(app, { failing: ['eventsV2'] })
    await row.tap()
    await shown(page, 'button#close').waitFor({ state: 'detached' })
    await control(app, { failing: [] })
    await row.tap()
    assert.equal(await readSummary(page), score)
  } finally {
    await app.close()
  }
})
