/*
 * Checks which pairs of origin and host pass as the app when its page has port 8081.
 */
import { isFromApp } from './ownPages'

test.each([
  ['a phone or a tool', undefined, 'localhost:4310', true],
  ["the app's page at its own port", 'http://localhost:8081', 'localhost:4310', true],
  ['the app as these services serve it', 'http://192.168.1.5:4310', '192.168.1.5:4310', true],
  ['another site', 'https://news.example', 'localhost:4310', false],
  ['another program on this machine', 'http://localhost:3000', 'localhost:4310', false],
  ['a page without an origin', 'null', 'localhost:4310', false],
])('%s', (_, origin, host, isWelcome) => {
  // The cast lets a bare `headers` object pass for a request, as nothing else of it is read.
  expect(isFromApp({ headers: { origin, host } } as never, 8081)).toBe(isWelcome)
})
