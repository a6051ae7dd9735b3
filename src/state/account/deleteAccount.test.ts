/**
 * @jest-environment node
 */
import { signInAs, startTestCloud } from '../../../scripts/jest/phones'
import type * as Deletion from './deleteAccount'

const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
jest.setTimeout(60_000)

test('a deletion that fails deletes nothing later', async () => {
  const phone = await cloud.createPhone()
  const app = await phone.startApp()
  const uid = await signInAs(app, 'jo')
  const documents = ['Settings', `Favorites/${uid}/events`, 'BetCardItems'].map(
    (name) => `userOwner/readAndWrite/${name}`,
  )
  for (const path of documents) await app.store.collection(path).doc(uid).set({ userId: uid })

  phone.connection = ({ path }) => !/Write|commit/.test(path)
  const { deleteAccount } = jest.requireActual<typeof Deletion>('./deleteAccount')
  const late = new Promise((resolve) => setTimeout(resolve, 5000, 'no word'))
  expect(await Promise.race([deleteAccount(uid).catch((error: { code: string }) => error.code), late])).toBe(
    'unavailable',
  )
  await app.kill()

  phone.connection = () => true
  const next = await phone.startApp()
  await signInAs(next, 'jo')
  await next.store
    .collection(documents[0])
    .doc('any')
    .set({})
    .catch(() => {})
  for (const path of documents) expect((await next.store.collection(path).doc(uid).get()).exists).toBe(true)
})
