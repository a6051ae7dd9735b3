// Counts frames and long tasks while a finger scrolls a page.
import type { CDPSession, Page } from 'playwright-core'

interface Smoothness {
  frames: number
  /** The longest task in milliseconds; 0 when none is over 50. */
  longest: number
}

export const countFrames = (page: Page, time: number): Promise<Smoothness> =>
  page.evaluate(
    (duration) =>
      new Promise<Smoothness>((done) => {
        let longest = 0
        const observer = new PerformanceObserver((list) => {
          for (const task of list.getEntries()) longest = Math.max(longest, task.duration)
        })
        observer.observe({ type: 'longtask' })
        const start = performance.now()
        let frames = 0
        const countFrame = (now: number) => {
          frames++
          if (now - start < duration) requestAnimationFrame(countFrame)
          else done({ frames: (frames * 1000) / (now - start), longest })
        }
        requestAnimationFrame(countFrame)
      }),
    time,
  )

const LOW = 700
const HIGH = 250
const REST = 250
const PASS = 5_000

/** Points a millisecond: of somebody who reads, and of somebody who wants to be at the end. */
const READING = 0.6
const FLINGING = 1.3

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/**
 * One pull of the finger, let go in motion. Its place is told twice a frame: a finger that moves every second frame only
 * would let the browser leave out the others.
 */
async function swipe(page: Page, session: CDPSession, speed: number, isBack = false) {
  const x = (page.viewportSize()?.width ?? 0) / 2
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x, y }] : [] })
  await touch('touchStart', isBack ? HIGH : LOW)
  const start = performance.now()
  for (let way = 0; way < LOW - HIGH; way = (performance.now() - start) * speed) {
    void touch('touchMove', isBack ? HIGH + way : LOW - way)
    await pause(7)
  }
  await touch('touchEnd')
  await pause(REST)
}

/** `turns` for a page of a few screens, which would else soon stand at its end. */
async function swipeAndCount(page: Page, session: CDPSession, speed: number, turns = false): Promise<Smoothness> {
  const counted = countFrames(page, PASS)
  const end = Date.now() + PASS
  for (let isBack = false; Date.now() < end; isBack = turns && !isBack) await swipe(page, session, speed, isBack)
  return counted
}

/** Three passes, since the machine's own pace changes: the middle count of frames stands for all. */
export async function scrollAndCount(page: Page, session: CDPSession, turns = false): Promise<Smoothness> {
  const passes: Smoothness[] = []
  while (passes.length < 3) passes.push(await swipeAndCount(page, session, READING, turns))
  return {
    frames: passes.map(({ frames }) => frames).sort((a, b) => a - b)[1],
    longest: Math.max(...passes.map(({ longest }) => longest)),
  }
}

export const flingAndCount = (page: Page, session: CDPSession) => swipeAndCount(page, session, FLINGING)

/** What the machine has to give just now: the frames a second of still rows without any script. */
export async function measurePlainPage(page: Page, session: CDPSession): Promise<number> {
  const row = '<p style="height:56px;margin:0;border-bottom:1px solid silver">Team</p>'
  const height = page.viewportSize()?.height
  // Its own document: the app's timers would go on in one that is only filled anew.
  await page.goto('about:blank')
  await page.setContent(`<div style="height:${height}px;overflow:auto">${row.repeat(500)}</div>`)
  return (await scrollAndCount(page, session)).frames
}
