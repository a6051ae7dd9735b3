// Counts the rows that the app draws again, by what the renderer tells the developer tools of every change.
import type { BrowserContext, Page } from 'playwright-core'

interface Fiber {
  child: Fiber | null
  sibling: Fiber | null
  alternate: Fiber | null
  flags: number
  type: unknown
  memoizedProps: { testID?: unknown; route?: { name?: unknown } } | null
}

/**
 * To call before the page opens. Only rows that stay in place count, not those that scrolling brings. What else draws
 * again on the screen of a named route counts as that route.
 */
export const watchRedraws = (context: BrowserContext, testId: string, route?: string) =>
  context.addInitScript(
    ({ prefix, screen }) => {
      const PERFORMED_WORK = 1
      const drawn: string[] = []

      const visit = (fiber: Fiber, row: string | undefined, seen: Set<string>) => {
        const before = fiber.alternate
        if (!before) return
        const id = fiber.memoizedProps?.testID
        const isScreen = screen && fiber.memoizedProps?.route?.name === screen
        const inRow = typeof id === 'string' && id.startsWith(prefix) ? id : (row ?? (isScreen ? screen : undefined))
        if (inRow && typeof fiber.type !== 'string' && fiber.flags & PERFORMED_WORK) seen.add(inRow)
        const kept = new Set<Fiber>()
        for (let child = before.child; child; child = child.sibling) kept.add(child)
        for (let child = fiber.child; child; child = child.sibling) if (!kept.has(child)) visit(child, inRow, seen)
      }

      const watcher = {
        renderers: new Map(),
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot(_: number, root: { current: Fiber }) {
          if (!page.isCounting) return
          const seen = new Set<string>()
          visit(root.current, undefined, seen)
          drawn.push(...seen)
        },
        onCommitFiberUnmount() {},
        onPostCommitFiberRoot() {},
      }
      const page = Object.assign(globalThis, {
        __REACT_DEVTOOLS_GLOBAL_HOOK__: watcher,
        redraws: drawn,
        isCounting: false,
      })
    },
    { prefix: testId, screen: route },
  )

/** The test ids of the rows drawn again while `act` runs, once for each time. */
export async function countRedraws(page: Page, act: () => Promise<unknown>): Promise<string[]> {
  await page.evaluate(() => {
    const counter = globalThis as unknown as { redraws: string[]; isCounting: boolean }
    counter.redraws.length = 0
    counter.isCounting = true
  })
  await act()
  return page.evaluate(() => {
    const counter = globalThis as unknown as { redraws: string[]; isCounting: boolean }
    counter.isCounting = false
    return [...counter.redraws]
  })
}
