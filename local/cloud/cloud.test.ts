// The Firebase library itself against these services.
import { mkdtempSync } from 'node:fs'
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { deleteApp, initializeApp, type FirebaseApp } from 'firebase/app'
import * as A from 'firebase/auth'
import * as F from 'firebase/firestore'
import { provideRequestObject } from '../../scripts/jest/requestObject'
import { unholdTimers } from '../../scripts/jest/unheldTimers'
import { createCloudServices, type CloudServices } from '.'

/**
 * Two path segments, a collection and a document, so whatever a test appends begins with a
 * collection name.
 */
const OWNER = 'userOwner/readAndWrite'

/**
 * Each `start` replaces these three. Helpers read them when called, so a client made before a
 * restart still points at the old port.
 */
let services: CloudServices
let server: Server
let port: number
/**
 * Each client's app is entered here, which is how `stop` finds them all.
 */
const apps: FirebaseApp[] = []
let clients = 0

async function start(dataFile?: string) {
  services = createCloudServices({ dataFile })
  server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', 'http://local')
    // A request that the services don't take gets a 404, so the client isn't left waiting for an
    // answer.
    if (!(await services.handle(request, response, url))) response.writeHead(404).end()
  })
  // Port 0 lets the system pick a free one, so the number can be read only once the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  port = (server.address() as AddressInfo).port
}

async function stop() {
  // `splice(0)` empties the list while handing it over. The restart test calls `stop` itself and
  // `afterEach` calls it again, and no app may be deleted twice.
  await Promise.all(apps.splice(0).map(deleteApp))
  await services.close()
  // `close` waits for open connections to end, and a listener's long-lived request could hold it
  // up, so they are cut first.
  server.closeAllConnections()
  await new Promise((resolve) => server.close(resolve))
}

function client() {
  // The library remembers users by the app's name, also in memory.
  const app = initializeApp({ apiKey: 'local', projectId: 'tavrix-local' }, `client-${clients++}`)
  apps.push(app)
  const auth = A.initializeAuth(app, { persistence: A.inMemoryPersistence })
  // Both libraries must be pointed at the local server before their first request, so this happens
  // before the pair is handed out.
  A.connectAuthEmulator(auth, `http://127.0.0.1:${port}`, { disableWarnings: true })
  const store = F.initializeFirestore(app, {})
  F.connectFirestoreEmulator(store, '127.0.0.1', port)
  return { auth, store }
}

async function anonymousClient() {
  const { auth, store } = client()
  const { user } = await A.signInAnonymously(auth)
  return { store, uid: user.uid }
}

/**
 * Turns the outcome into a string to compare: "ok", or the code of the error. It doesn't reject,
 * so a refusal can be expected like any other value. Auth codes begin with "auth/", those of
 * Firestore have no prefix.
 */
const codeOf = (step: Promise<unknown>) =>
  step.then(
    () => 'ok',
    (error: { code?: string }) => error.code,
  )

/**
 * Looks again every 10 ms, at most 200 times, so it gives up after about two seconds. The last
 * `expect` then fails the test instead of letting it go on.
 */
async function until(holds: () => boolean) {
  for (let tries = 0; !holds() && tries < 200; tries++) await new Promise((resolve) => setTimeout(resolve, 10))
  expect(holds()).toBe(true)
}

unholdTimers()
beforeEach(() => start())
afterEach(stop)

const google = (email: string) => A.GoogleAuthProvider.credential(JSON.stringify({ sub: `g-${email}`, email }))
const facebook = (email: string) => A.FacebookAuthProvider.credential(JSON.stringify({ sub: `f-${email}`, email }))

test('an e-mail code signs in until the next one, and the account can be deleted', async () => {
  const { auth } = client()
  // Signs in with a capital J while the account is made with a small one, so each "ok" also shows
  // that case doesn't matter.
  const signIn = (code: string) => codeOf(A.signInWithEmailAndPassword(auth, 'Jo@x.org', code))

  expect(await signIn('111111')).toBe('auth/user-not-found')
  expect(await services.accounts.setPassword('jo@x.org', '111111')).toBe('created')
  expect(await signIn('111111')).toBe('ok')
  expect(await services.accounts.setPassword('jo@x.org', '222222')).toBe('changed')
  expect(await signIn('111111')).toBe('auth/wrong-password')
  expect(await signIn('222222')).toBe('ok')
  expect(await A.fetchSignInMethodsForEmail(auth, 'jo@x.org')).toEqual(['password'])

  expect(auth.currentUser).toMatchObject({ email: 'jo@x.org', isAnonymous: false })
  // `true` forces a new token even though the current one still holds, which puts the refresh
  // request to the test as well.
  await auth.currentUser?.getIdToken(true)
  await auth.currentUser?.delete()
  expect(await signIn('222222')).toBe('auth/user-not-found')
})

test('a provider gives the same account each time, and never that of another provider', async () => {
  const { auth } = client()
  const first = await A.signInWithCredential(auth, google('ann@x.org'))
  await A.signOut(auth)
  const second = await A.signInWithCredential(auth, google('ann@x.org'))
  expect(second.user.uid).toBe(first.user.uid)
  expect(await A.fetchSignInMethodsForEmail(auth, 'ann@x.org')).toEqual(['google.com'])
  const other = A.signInWithCredential(auth, facebook('ann@x.org'))
  expect(await codeOf(other)).toBe('auth/account-exists-with-different-credential')
})

test('a token that is no good any more is replaced, and the write arrives', async () => {
  const { auth, store } = client()
  const { user } = await A.signInAnonymously(auth)
  // Only the token is swapped, not its expiry time, so the library still takes it for valid and
  // sends it. The server has to refuse it before a new one is fetched. The cast is needed because
  // the field isn't in the public types.
  Object.assign((user as unknown as { stsTokenManager: object }).stsTokenManager, { accessToken: 'too.old.token' })
  const settings = F.doc(store, `${OWNER}/Settings/${user.uid}`)
  // The promise settles only when the server has confirmed the write, and the read below goes past
  // the local cache.
  await F.setDoc(settings, { region: 'World' })
  expect((await F.getDocFromServer(settings)).data()).toEqual({ region: 'World' })
})

test('a batch applies whole or not at all', async () => {
  const { store, uid } = await anonymousClient()
  const events = `${OWNER}/Favorites/${uid}/events`
  const batch = F.writeBatch(store)
  batch.set(F.doc(store, `${events}/1`), { date: 1 })
  // `update` demands that the document exists. Document 2 doesn't, so the commit is refused and
  // the valid write of document 1 must go with it.
  batch.update(F.doc(store, `${events}/2`), { date: 2 })
  expect(await codeOf(batch.commit())).toBe('not-found')
  expect((await F.getDocsFromServer(F.collection(store, events))).size).toBe(0)
})

test('only the named fields are replaced, each whole', async () => {
  const { store, uid } = await anonymousClient()
  const settings = F.doc(store, `${OWNER}/Settings/${uid}`)
  await F.setDoc(settings, { username: 'Jo', sportsbooksOrder: { 1: [4, 5], 2: [6] } }, { merge: true })
  // `mergeFields` names the map itself, not the keys in it, so the whole map is replaced: key 2
  // disappears, while `username`, not named, stays.
  await F.setDoc(settings, { sportsbooksOrder: { 1: [5, 4] } }, { mergeFields: ['sportsbooksOrder'] })
  expect((await F.getDocFromServer(settings)).data()).toEqual({ username: 'Jo', sportsbooksOrder: { 1: [5, 4] } })
})

test('transactions try again after another write; transforms give the stored value', async () => {
  provideRequestObject(`http://127.0.0.1:${port}`)
  const { store, uid } = await anonymousClient()
  const counter = F.doc(store, `${OWNER}/Settings/${uid}`)
  // There is no document yet, so the increment counts from 0 and stores 1.
  await F.setDoc(counter, { count: F.increment(1), at: F.serverTimestamp() })
  const addOne = () =>
    F.runTransaction(store, async (transaction) => {
      const { count } = (await transaction.get(counter)).data() as { count: number }
      transaction.update(counter, { count: count + 1 })
    })
  // Both may read 1 and want to write 2. The later commit then fails, because the document has
  // changed since its read, and the library runs the function again with the new value. Without
  // that the count would end at 2, not 3.
  await Promise.all([addOne(), addOne()])
  expect((await F.getDocFromServer(counter)).data()).toMatchObject({ count: 3, at: expect.any(F.Timestamp) })
})

test('a listener hears every change, also what went while it was offline', async () => {
  const { auth, store } = client()
  await services.accounts.setPassword('jo@x.org', '111111')
  const { user } = await A.signInWithEmailAndPassword(auth, 'jo@x.org', '111111')
  // The writes come from a second client of the same user, so the listening one can learn of them
  // only through the server.
  const second = client()
  await A.signInWithEmailAndPassword(second.auth, 'jo@x.org', '111111')
  const events = F.collection(second.store, `${OWNER}/Favorites/${user.uid}/events`)
  const put = (id: string, date: number) => F.setDoc(F.doc(events, id), { date })
  await Promise.all([put('a', 30), put('b', 10), put('c', 99)])

  const heard: string[] = []
  // Of the dates 30, 10 and 99 the first two match, and by date "b" comes before "a".
  const soon = F.query(F.collection(store, events.path), F.where('date', '<=', 50), F.orderBy('date'))
  const unsubscribe = F.onSnapshot(soon, (snapshot) => {
    heard.push(...snapshot.docChanges().map(({ type, doc }) => `${type} ${doc.id}`))
  })
  await until(() => heard.length === 2)
  // 60 leaves the range, so the listener hears a removal although the document still exists.
  // Below, "c" enters the range by going from 99 to 5.
  await put('a', 60)
  await until(() => heard.length === 3)
  await put('c', 5)
  await until(() => heard.length === 4)

  await F.disableNetwork(store)
  // Deleted while the listener is offline. On its return it still holds "b" and "c", but the
  // server counts one match, and from that difference it finds out that "b" went.
  await F.deleteDoc(F.doc(events, 'b'))
  await F.enableNetwork(store)
  await until(() => heard.length === 5)
  expect(heard).toEqual(['added b', 'added a', 'removed a', 'added c', 'removed b'])
  unsubscribe()
})

describe('access', () => {
  test('a user reaches only documents of that user', async () => {
    const [ann, bob] = [await anonymousClient(), await anonymousClient()]
    const read = (path: string) => codeOf(F.getDocFromServer(F.doc(bob.store, path)))
    const write = (path: string, fields: object) => codeOf(F.setDoc(F.doc(bob.store, path), fields))

    // A bet's path doesn't name its user; the `userId` field alone decides whose it is.
    const bet = F.doc(ann.store, `${OWNER}/BetCardItems/1_1`)
    await F.setDoc(bet, { userId: ann.uid })
    await F.setDoc(F.doc(ann.store, `${OWNER}/Settings/${ann.uid}`), { username: 'Ann' })

    expect(await read(`${OWNER}/Settings/${ann.uid}`)).toBe('permission-denied')
    expect(await read(`${OWNER}/BetCardItems/1_1`)).toBe('permission-denied')
    expect(await write(`${OWNER}/Settings/${ann.uid}`, {})).toBe('permission-denied')
    // Refused for the stored owner, although the new fields name Bob. The next line is the
    // reverse: nothing is stored, but the new fields name Ann.
    expect(await write(`${OWNER}/BetCardItems/1_1`, { userId: bob.uid })).toBe('permission-denied')
    expect(await write(`${OWNER}/BetCardItems/2_1`, { userId: ann.uid })).toBe('permission-denied')
    expect(await write('public/publicRead/dailyLeaderboard/data', {})).toBe('permission-denied')
    expect(await write(`${OWNER}/BetCardItems/2_1`, { userId: bob.uid })).toBe('ok')

    const bets = F.collection(bob.store, `${OWNER}/BetCardItems`)
    const query = (uid: string) => F.getDocsFromServer(F.query(bets, F.where('userId', '==', uid)))
    // The query itself must ask for the user's own bets. Without the filter it is refused as a
    // whole, not cut down to what Bob may read.
    expect(await codeOf(F.getDocsFromServer(bets))).toBe('permission-denied')
    expect(await codeOf(query(ann.uid))).toBe('permission-denied')
    expect((await query(bob.uid)).docs.map(({ id }) => id)).toEqual(['2_1'])
  })

  test('everybody pages through the public leaderboard', async () => {
    // Nobody signs in here, so these reads go out without a user.
    const { store } = client()
    const weeks = await F.getDocs(F.collection(store, 'public/publicRead/weeklyLeaderboard'))
    expect(weeks.size).toBe(2)
    const users = F.collection(store, `public/publicRead/weeklyLeaderboard/${weeks.docs[1].id}/users`)
    const page = F.query(users, F.where('rank', '>', 10), F.where('rank', '<=', 21), F.orderBy('rank'))
    const ranks = (await F.getDocs(page)).docs.map((row) => row.data().rank as number)
    expect(ranks).toEqual([11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21])
    // `startAfter` leaves out rank 21 itself, so the next two are 22 and 23.
    const next = await F.getDocs(F.query(users, F.orderBy('rank'), F.startAfter(21), F.limit(2)))
    expect(next.docs.map((row) => row.data().rank as number)).toEqual([22, 23])
  })
})

test('accounts and documents outlive a restart', async () => {
  // `beforeEach` has already started services, and `start` would overwrite the variables that
  // `stop` needs to close them.
  await stop()
  const dataFile = join(mkdtempSync(join(tmpdir(), 'cloud-')), 'data.json')
  await start(dataFile)
  await services.accounts.setPassword('jo@x.org', '111111')
  const before = client()
  const { user } = await A.signInWithEmailAndPassword(before.auth, 'jo@x.org', '111111')
  const path = `${OWNER}/Settings/${user.uid}`
  await F.setDoc(F.doc(before.store, path), { region: 'World' })

  await stop()
  await start(dataFile)
  // The old client's app is deleted and its port is gone. The read below is granted only if the
  // account kept its uid, so it proves both accounts and documents.
  const after = client()
  await A.signInWithEmailAndPassword(after.auth, 'jo@x.org', '111111')
  expect((await F.getDocFromServer(F.doc(after.store, path))).data()).toEqual({ region: 'World' })
})
