/*
 * Checks which addresses `openWebLink` passes on to the phone, and that a quick second tap shares
 * the first opening.
 */
import * as linking from '@/platform/linking'
import { openWebLink } from './externalLinks'

jest.mock('@/platform/linking', () => ({ openAddress: jest.fn() }))

// The `javascript:` address contains a web address further on, so it passes only if the pattern is
// tied to the start.
test.each([
  ['https://news.example/a?b=1', true],
  ['HTTP://book.example', true],
  ['tel:+15550100', false],
  ['intent://scan/#Intent;end', false],
  ['javascript:alert(1)//https://news.example', false],
  ['', false],
])('of addresses from outside only web pages open: %s', async (address, opens) => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.mocked(linking.openAddress).mockClear()
  expect(await openWebLink(address)).toBe(opens)
  expect(linking.openAddress).toHaveBeenCalledTimes(opens ? 1 : 0)
})

test('a double tap on a link opens one page', async () => {
  // The fake clock stands still between the two taps; advancing it by a second has to outlast
  // `FINGER_STAYS`.
  jest.useFakeTimers()
  jest.mocked(linking.openAddress).mockClear()
  expect(
    await Promise.all([openWebLink('https://book.example/deal'), openWebLink('https://book.example/deal')]),
  ).toEqual([true, true])
  expect(linking.openAddress).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1_000)
  await openWebLink('https://book.example/deal')
  expect(linking.openAddress).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
