/*
 * Checks with fake timers that `deleteAccount` waits for a platform that needs 50 seconds to
 * delete the user.
 */
import { deleteUser, getCurrentUser } from '@/platform/auth'
import { deleteAccount } from './deleteAccount'

jest.mock('@/platform/auth')
jest.mock('@/platform/cloudStore', () => {
  // It returns itself, so a chain of calls of any length ends in a query without documents.
  const empty: object = {
    doc: () => empty,
    collection: () => empty,
    where: () => empty,
    get: async () => ({ docs: [] }),
  }
  return { collection: () => empty, deleteDocuments: async () => {} }
})

test('an account that takes most of a minute to go is told as gone', async () => {
  jest.useFakeTimers()
  jest.mocked(getCurrentUser).mockResolvedValue({ uid: 'jo', providerData: [] } as never)
  jest.mocked(deleteUser).mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 50_000)))
  // `String` turns a rejection into text, which the comparison would then show.
  const told = deleteAccount('jo').then(() => 'gone', String)
  await jest.advanceTimersByTimeAsync(50_000)
  expect(await told).toBe('gone')
})
