/*
 * Checks the comparison of versions by itself, then the whole path from a store page's text to the
 * yes or no, with the request and the device replaced.
 */
import { getText } from '@/platform/http'
import { isNewerVersion, shouldUpdateVersion } from './storeVersionCheck'

// The module reads the installed version once, while it loads, so 1.9.0 holds for every call of
// shouldUpdateVersion here.
jest.mock('@/platform/deviceInfo', () => ({ deviceInfo: { bundleId: 'app', version: '1.9.0' } }))
jest.mock('@/platform/http', () => ({ getText: jest.fn() }))

test.each([
  ['2.0.0', '1.9.9', true],
  ['1.10.0', '1.9.0', true],
  ['1.9.0', '2.0.0', false],
  ['1.3', '1.2.9', true],
  ['1.2', '1.2.1', false],
  ['1.2.1', '1.2', false],
  ['1.2.3', '1.2.3', false],
  ['', '1.0', false],
])('the store offers %s, %s is installed: %s', (offered, installed, isNewer) => {
  expect(isNewerVersion(offered, installed)).toBe(isNewer)
})

test('the version is read from the store page; without it there is no update', async () => {
  // The 2.0 ahead of the label is a decoy: only a number after "Current Version" may count.
  const page = (version: string) => `<b>2.0</b><div>Current Version</div><span><span>${version}</span></span>`
  jest.mocked(getText).mockResolvedValueOnce(page('1.10.0'))
  expect(await shouldUpdateVersion()).toBe(true)
  jest.mocked(getText).mockResolvedValueOnce(page('Varies with device'))
  expect(await shouldUpdateVersion()).toBe(false)
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(getText).mockRejectedValueOnce(new Error('timeout'))
  expect(await shouldUpdateVersion()).toBe(false)
})
