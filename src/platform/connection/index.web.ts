/*
 * Passes the browser's offline and online events on as connection reports, where a window exists.
 */
import { reportConnection } from './reports'

if (typeof window !== 'undefined') {
  window.addEventListener('offline', () => reportConnection(false))
  window.addEventListener('online', () => reportConnection(true))
}

export { onConnectionBack, reportConnection } from './reports'
