// A minute of somebody who follows a Saturday's games.
import type { Page } from 'playwright-core'
import { shown, shownText } from '../e2e/openGame'

const LOOK = 800

const back = async (page: Page) => {
  await shown(page, 'backButton').last().tap()
  await page.waitForTimeout(LOOK)
}

async function scroll(page: Page, steps: number, way = 500) {
  await page.mouse.move(200, 600)
  for (let step = 0; step < steps; step++) {
    await page.mouse.wheel(0, way)
    await page.waitForTimeout(150)
  }
}

async function openTab(page: Page, id: string) {
  const tab = shown(page, id).last()
  if (await tab.isEnabled()) await tab.tap()
  await page.waitForTimeout(LOOK)
}

/** The game `index` places below the first in sight, by all of its tabs. */
async function followGame(page: Page, index: number) {
  await shown(page, /^eventContainer#/)
    .nth(index)
    .getByTestId('participantName')
    .first()
    .tap()
  await shown(page, /^tab#/).first().waitFor()
  const tabs = await shown(page, /^tab#/).evaluateAll((all) => all.map((tab) => (tab as HTMLElement).dataset.testid))
  for (const id of tabs) {
    await openTab(page, id!)
    await scroll(page, 3)
  }
  // The way back scrolls with the game's header.
  await scroll(page, 3, -5_000)
  await back(page)
}

/** From a team's futures to everyone's prices, and on to the movement of one. */
async function openPrice(page: Page) {
  await openTab(page, 'tab#futures')
  await shown(page, 'participantName').first().tap()
  await shownText(page, 'Sportsbooks').first().waitFor()
  await shown(page, 'oddsValue').first().tap()
  await shownText(page, 'LINE MOVEMENT').waitFor()
  await page.waitForTimeout(LOOK)
  await back(page)
  await back(page)
}

async function openPlayer(page: Page, index: number) {
  await openTab(page, 'tab#injuries')
  await shown(page, 'playerContainer').nth(index).tap()
  await shownText(page, 'PLAYER DETAIL').waitFor()
  for (const tab of ['PLAYER PROPS', 'GAME LOG']) {
    await shownText(page, tab).tap()
    await page.waitForTimeout(LOOK)
  }
  await back(page)
}

/** Ends where it begins: at the top of the odds. Each minute looks at other games and players. */
export async function followSaturday(page: Page, minute: number) {
  await scroll(page, 10)
  await followGame(page, minute % 4)
  await followGame(page, 4)
  await openPrice(page)
  await openPlayer(page, minute % 5)
  for (const id of ['tab#picks', 'tab#rankings', 'tab#standings']) {
    await openTab(page, id)
    // Each list explains itself when it is first seen.
    if (minute === 1) await page.getByLabel('close').filter({ visible: true }).first().tap()
    await scroll(page, 10)
  }
  await openTab(page, 'tab#odds')
  await scroll(page, 3, -5_000)
}
