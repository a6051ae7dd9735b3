/**
 * @jest-environment node
 */
import { hurry, signInAs, startTestCloud, type Connection } from '../../../scripts/jest/phones'
import type * as Deletion from './deleteAccount'

const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
hurry()

/**
 * Matches every write, not just deletions, so the tests put their documents in place before they
 * restrict the connection.
 */
const isDeletion = (path: string) => /Write|commit/.test(path)

// A connection that gives false breaks the request, and a promise that never settles leaves it
// unanswered. Reads pass in both cases, so the listing succeeds and the deletion itself is what
// fails.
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
  // The import at the top brings types only; the module is loaded here, once the phone's app runs.
  const { deleteAccount } = jest.requireActual<typeof Deletion>('./deleteAccount')
  await expect(deleteAccount(uid)).rejects.toMatchObject({ code })
  await app.kill()

  phone.connection = () => true
  const next = await phone.startApp()
  await signInAs(next, 'jo')
  // The outcome of this write doesn't matter. Once it has settled, a deletion left over from the
  // killed app has had its chance to reach the cloud before the documents are checked.
  await next.store
    .collection(documents[0])
    .doc('any')
    .set({})
    .catch(() => {})
  for (const path of documents) expect((await next.store.collection(path).doc(uid).get()).exists).toBe(true)
})

test('a deletion that is cut off half-way is completed by the next one', async () => {
  const phone = await cloud.createPhone()
  const app = await phone.startApp()
  const uid = await signInAs(app, 'ann')
  const bets = 'userOwner/readAndWrite/BetCardItems/'
  for (let index = 0; index < 600; index++) cloud.services.documents.put(`${bets}${index}`, { userId: uid })
  const countBets = () =>
    cloud.services.documents.list(bets).filter(({ fields }) => fields.userId.stringValue === uid).length

  let deletions = 0
  // `deletions++ === 0` holds once, so the first write request passes and the later ones break. Of
  // 600 bets that one takes 500, which leaves the 100 expected below.
  phone.connection = ({ path }) => !isDeletion(path) || deletions++ === 0
  const { deleteAccount } = jest.requireActual<typeof Deletion>('./deleteAccount')
  await expect(deleteAccount(uid)).rejects.toMatchObject({ code: 'unavailable' })
  expect(countBets()).toBe(100)
  await app.kill()

  phone.connection = () => true
  await signInAs(await phone.startApp(), 'ann')
  const next = jest.requireActual<typeof Deletion>('./deleteAccount')
  // The account outlived the first attempt, as it goes after the documents. This run lists the
  // bets afresh and finds the 100 that are left.
  await next.deleteAccount(uid)
  expect(countBets()).toBe(0)
})
