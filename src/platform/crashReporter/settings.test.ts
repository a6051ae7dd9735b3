/*
 * Checks which reports are held back and how addresses in breadcrumbs are cut.
 */
import { reporterSettings } from './settings'

// The message must match as a whole: a longer text that begins with `Network Error` is sent, and
// so is a report without an exception.
test.each([
  [new Error('Network Error'), false],
  [new Error('Network Error while loading'), true],
  [undefined, true],
])('a report caused by %s', (originalException, isSent) => {
  const event = {}
  expect(reporterSettings.beforeSend(event, { originalException })).toBe(isSent ? event : null)
})

test('breadcrumbs tell addresses without what users enter', () => {
  // The cut runs to the next space, so quotes and brackets in the query go too, while ` (500)`
  // stays.
  const url = 'https://api.x.org/product?query=%7B+code(email:"jo@x.org")+%7D'
  const data = { method: 'GET', url, status_code: 500 }
  const crumb = { category: 'xhr', data: { ...data, arguments: [url] }, message: `failed: ${url} (500)` }
  expect(reporterSettings.beforeBreadcrumb(crumb)).toEqual({
    category: 'xhr',
    data: { ...data, url: 'https://api.x.org/product' },
    message: 'failed: https://api.x.org/product (500)',
  })
})
