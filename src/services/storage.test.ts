/*
 * Checks the storage helpers against an in-memory map in place of the phone's store, covering the
 * round trip, the absent key and a text that isn't JSON.
 */
import { keyValueStore } from '@/platform/keyValueStore'
import { _buildKey, loadByKey, saveByKey } from './storage'

jest.mock('@/platform/keyValueStore', () => {
  const texts = new Map<string, string>()
  return {
    keyValueStore: {
      getItem: async (key: string) => texts.get(key) ?? null,
      setItem: async (key: string, text: string) => void texts.set(key, text),
    },
  }
})

test('values come back as they were, and what is absent is false', async () => {
  expect(await loadByKey('launched')).toBe(false)
  expect(await saveByKey('launched', { count: 0 })).toBe(true)
  expect(await loadByKey('launched')).toEqual({ count: 0 })
  // Reads past loadByKey to pin the prefix and the JSON text that lie in the store.
  expect(await keyValueStore.getItem('qa-launched')).toBe('{"count":0}')
})

test('an unreadable text rejects with false', async () => {
  // Keeps the failure's log line out of the test output.
  const log = jest.spyOn(console, 'log').mockImplementation()
  await keyValueStore.setItem(_buildKey('broken'), '{')
  await expect(loadByKey('broken')).rejects.toBe(false)
  log.mockRestore()
})
