import { useEffect } from 'react'
import { whenIdle } from '@/platform/whenIdle'
import { ROUTES } from './routes'

/** About as long as home takes to load and draw its first rows. */
const HOME_PATIENCE = 1_000

/** One screen at a time: all at once would hold up a finger. */
function prepare([next, ...later]: readonly (typeof ROUTES)[number][]): void {
  if (!next) return
  const [, getComponent] = next
  whenIdle(() => {
    getComponent()
    prepare(later)
  })
}

/**
 * Runs the screens' modules before somebody waits for them: home's while the splash screen waits for the services, all
 * others when home stands.
 */
export function usePreparedScreens(isHomeOpen: boolean): void {
  useEffect(() => {
    if (!isHomeOpen) return prepare(ROUTES.slice(0, 2))
    const timer = setTimeout(prepare, HOME_PATIENCE, ROUTES)
    return () => clearTimeout(timer)
  }, [isHomeOpen])
}
