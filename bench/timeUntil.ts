import type { Page } from 'playwright-core'

/** Milliseconds from the next tap until the text was drawn. */
export const timeUntil = (page: Page, text: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<number>((done) => {
        const isThere = () =>
          (
            document.evaluate(`//div[text()="${wanted}"]`, document, null, 9).singleNodeValue as Element | null
          )?.checkVisibility({ visibilityProperty: true })
        const begin = () => {
          const start = performance.now()
          const look = () =>
            requestAnimationFrame(() => (isThere() ? setTimeout(() => done(performance.now() - start)) : look()))
          look()
        }
        document.addEventListener('pointerup', begin, { capture: true, once: true })
      }),
    text,
  )
