// Counts frames and long tasks while a finger scrolls a page.
import type { CDPSession, Page } from 'playwright-core'

export interface Smoothness {
  frames: number
  /** The longest task in milliseconds; 0 when none is over 50. */
  longest: number
}

const count = (page: Page, time: number): Promise<Smoothness> =>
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

/** One pull of the finger, let go in motion. */
async function flick(page: Page, session: CDPSession) {
  const x = (page.viewportSize()?.width ?? 0) / 2
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x, y }] : [] })
  await touch('touchStart', 700)
  for (let y = 690; y > 350; y -= 20) {
    await touch('touchMove', y)
    await page.waitForTimeout(16)
  }
  await touch('touchEnd')
}

export async function scrollAndCount(page: Page, session: CDPSession, time = 8_000): Promise<Smoothness> {
  const counted = count(page, time)
  const end = Date.now() + time
  while (Date.now() < end) await flick(page, session)
  return counted
}

/** What the machine has to give just now: the frames a second of still rows without any script. */
export async function measurePlainPage(page: Page, session: CDPSession): Promise<number> {
  const row = '<p style="height:56px;margin:0;border-bottom:1px solid silver">Team</p>'
  const height = page.viewportSize()?.height
  await page.setContent(`<div style="height:${height}px;overflow:auto">${row.repeat(500)}</div>`)
  return (await scrollAndCount(page, session)).frames
}
