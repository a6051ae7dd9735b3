import { reporterSettings } from './settings'

test.each([
  [new Error('Network Error'), false],
  [new Error('Network Error while loading'), true],
  [undefined, true],
])('a report caused by %s', (originalException, isSent) => {
  const event = {}
  expect(reporterSettings.beforeSend(event, { originalException })).toBe(isSent ? event : null)
})
