import type { IncomingMessage } from 'node:http'

/**
 * Whether a request comes from the app, and not from some web page that the developer has open: the services give away
 * log-in codes. Phones and tools name no origin; the app's page lies on the host that it asks, at its own port.
 */
export function isFromApp({ headers }: IncomingMessage, appPort: number | undefined): boolean {
  const { origin, host } = headers
  if (!origin) return true
  if (!URL.canParse(origin)) return false
  const page = new URL(origin)
  const asked = new URL(`http://${host}`)
  return page.hostname === asked.hostname && [asked.port, String(appPort)].includes(page.port)
}
