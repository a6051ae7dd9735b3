/**
 * @jest-environment node
 */
import { hurry, signInAs, startTestCloud, type Connection } from '../../../scripts/jest/phones'
import type * as Deletion from './deleteAccount'

const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
hurry()

const isDeletion = (path: string) => /Write|commit/.test(path)

test.each<[string, string, Connection]>([
  ['fails', 'unavailable', ({ path }) => !isDeletion(path)],
  ['gets no answer', 'deadline-exceeded', ({ path }) => !isDeletion(path) || new Promise<boolean>(() => {})],
])('a deletion that %s deletes nothing later', async (_, code, connection) => {
  const phone = await cloud.createPhone()
  const app = await phone.startApp()
  const uid = await signInAs(app, 'jo')
  const documents = ['Settings', `Favorites/${uid}/events`, 'BetCardItems'].map(
    (name) => `userOwner/readAndWrite/${name}`,
  )
  for (const path of documents) await app.store.collection(path).doc(uid).set({ userId: uid })

  phone.connection = connection
  const { deleteAccount } = jest.requireActual<typeof Deletion>('./deleteAccount')
  await expect(deleteAccount(uid)).rejects.toMatchObject({ code })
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
