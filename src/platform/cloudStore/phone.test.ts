/**
 * The phones' form with the real library against the local cloud.
 *
 * @jest-environment node
 */
import type * as Library from 'firebase/firestore'
import { signInAs, startTestCloud, until, type App, type Phone } from '../../../scripts/jest/phones'

/**
 * One cloud serves all the tests. Apart from lee, each test has its own user names and bet ids, so
 * what one leaves behind doesn't turn up in the queries of another; a new test has to keep to
 * that.
 */
const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
jest.spyOn(console, 'error').mockImplementation()
// Each start of the app loads the library again, which takes long on a busy machine.

const online = () => true
/**
 * Cuts off the store alone. Signing in still gets through, so `startAs` also works in a tunnel.
 */
const inTunnel = ({ path }: { path: string }) => !path.includes('Firestore')

const settingsOf = ({ store }: App, uid: string) => store.collection('userOwner/readAndWrite/Settings').doc(uid)
const betsOf = ({ store }: App) => store.collection('userOwner/readAndWrite/BetCardItems')
const readBet = async (app: App, id: string) => (await betsOf(app).doc(id).get()).data()

async function startAs(phone: Phone, name: string) {
  const app = await phone.startApp()
  return { app, uid: await signInAs(app, name) }
}

/** What is written here doesn't reach the cloud before the app ends. */
async function endInTunnel(phone: Phone, app: App, write: () => void) {
  phone.connection = inTunnel
  const before = phone.texts.size
  write()
  // The app may end only once the write is on the phone, or there would be nothing for the next
  // run to find. This sees the first new entry only, so a test that writes twice waits for the
  // second one itself.
  await until(() => phone.texts.size > before)
  await app.kill()
  phone.connection = online
}

test('a bet tracked in a tunnel arrives after the app was closed', async () => {
  const phone = await cloud.createPhone()
  const first = await startAs(phone, 'jo')
  const bet = { userId: first.uid, stake: 5, lastUpdated: 1 }
  await endInTunnel(phone, first.app, () => void betsOf(first.app).doc('1_1').set(bet))

  const second = await startAs(phone, 'jo')
  // Without "server" the query could answer from what the phone holds, which would prove nothing
  // about the cloud.
  const found = await betsOf(second.app).where('userId', '==', second.uid).get({ from: 'server' })
  expect(found.docs.map((doc) => doc.data())).toEqual([bet])
  // An entry goes when its write has settled. With none left, the third run can't send the bet
  // again, so what it reads comes from the cloud.
  await until(() => phone.texts.size === 0)
  await second.app.kill()
  const third = await startAs(phone, 'jo')
  expect(await readBet(third.app, '1_1')).toEqual(bet)
})

test('bets that went while a phone was away leave its list, and all others stay', async () => {
  const [phone, other] = [await cloud.createPhone(), await cloud.createPhone()]
  const { app, uid } = await startAs(phone, 'moe')
  // Has to stand between the two starts: each start loads the library again, so this copy is the
  // one the first phone uses, and switching its network off leaves the other phone connected.
  const library = jest.requireActual<typeof Library>('firebase/firestore')
  const second = await startAs(other, 'moe')
  const put = (id: string) => betsOf(second.app).doc(id).set({ userId: uid })
  const remove = (id: string) => betsOf(second.app).doc(id).delete()
  await Promise.all(['b', 'c', 'd', 'e', 'f'].map(put))

  let shown = ''
  betsOf(app)
    .where('userId', '==', uid)
    .onSnapshot(({ docs }) => (shown = docs.map(({ id }) => id).join('')))
  await until(() => shown === 'bcdef')
  await library.disableNetwork(library.getFirestore())
  // From "bcdef" the list loses b, d and f and gains a, which makes "ace" in the order of the ids.
  // The phone hears of none of the steps while they happen.
  await Promise.all([remove('b'), remove('d'), remove('f'), put('a')])
  await library.enableNetwork(library.getFirestore())
  await until(() => shown === 'ace')
  // Once it has caught up, the listener must also follow single changes: "ace" with d and without
  // c is "ade".
  await Promise.all([put('d'), remove('c')])
  await until(() => shown === 'ade')
})

test('bets are told in full from the start; in a tunnel what the phone holds is told, but never "none"', async () => {
  const [phone, other] = [await cloud.createPhone(), await cloud.createPhone()]
  type Started = Awaited<ReturnType<typeof startAs>>
  const put = ({ app, uid }: Started, id: string) => betsOf(app).doc(id).set({ userId: uid })
  // Notes one string for each snapshot, made of the ids that changed in it. An empty first
  // snapshot is noted as '', so '', 'p' and 'q' join to ",p,q".
  const follow = ({ app, uid }: Started) => {
    const told: string[] = []
    const own = betsOf(app).where('userId', '==', uid)
    own.onFullSnapshot((snapshot) => told.push(snapshot.docChanges().reduce((ids, { doc }) => ids + doc.id, '')))
    return { told, own }
  }
  const first = await startAs(other, 'sue')
  const { told } = follow(first)
  await until(() => told.length === 1)
  await put(first, 'p')

  let answer = (_passes: boolean) => {}
  const answered = new Promise<boolean>((resolve) => (answer = resolve))
  // Listening hangs until `answer` is called, neither failing nor passing, while writes go
  // through. So q reaches the cloud and the other phone, though this one has had no answer yet.
  phone.connection = ({ path }) => !path.includes('Listen') || answered
  const second = await startAs(phone, 'sue')
  const slow = follow(second)
  void put(second, 'q')
  await until(() => told.join() === ',p,q')
  // The phone holds its own q by now, but telling of it alone would pass a part off as the full
  // list. When the answer comes, p and q arrive in one snapshot.
  expect(slow.told).toEqual([])
  answer(true)
  await until(() => slow.told.join() === 'pq')
  const holdingAll = follow(second)
  await until(() => holdingAll.told.join() === 'pq')
  await second.app.kill()

  phone.connection = inTunnel
  const third = await startAs(phone, 'sue')
  const away = follow(third)
  // A plain `get` does answer with nothing in a tunnel; the full listener stays silent in the same
  // state.
  expect((await away.own.get()).empty).toBe(true)
  expect(away.told).toEqual([])
  void put(third, 'r')
  await until(() => away.told.join() === 'r')
  phone.connection = online
  // Changes count against the previous snapshot, so r isn't told again when p and q join it.
  await until(() => away.told.join() === 'r,pq')
})

test('a setting chosen just before the app ends leaves the others as they are', async () => {
  const phone = await cloud.createPhone()
  const first = await startAs(phone, 'ann')
  const settings = settingsOf(first.app, first.uid)
  await settings.set({ username: 'Ann', region: 'Iowa' })
  const onKept = jest.fn()
  await endInTunnel(phone, first.app, () => void settings.replaceFields({ timezone: 'US/pacific' }, onKept))
  // The phone was in the tunnel until its app ended, so this call came from the write being safe
  // on the phone, not from the cloud.
  expect(onKept).toHaveBeenCalled()

  const { app, uid } = await startAs(phone, 'ann')
  const found = await settingsOf(app, uid).get()
  expect(found.data()).toEqual({ username: 'Ann', region: 'Iowa', timezone: 'US/pacific' })
})

test('a document of which only the written fields are here is not taken for the whole', async () => {
  const [phone, other] = [await cloud.createPhone(), await cloud.createPhone()]
  const first = await startAs(other, 'eve')
  await settingsOf(first.app, first.uid).set({ username: 'Eve' })

  const { app, uid } = await startAs(phone, 'eve')
  // Only listening is cut off; the write below still reaches the cloud. The phone then knows the
  // time zone but has never seen the rest of the document.
  phone.connection = ({ path }) => !path.includes('Listen')
  await settingsOf(app, uid).replaceFields({ timezone: 'US/pacific' })
  // An answer of just the time zone would look like a user without a name, so the read has to fail
  // instead.
  await expect(settingsOf(app, uid).get()).rejects.toMatchObject({ code: 'unavailable' })
  phone.connection = online
  // Reads may go on failing until the library has connected again, so a failed one counts as "not
  // yet".
  await until(
    async () =>
      (
        await settingsOf(app, uid)
          .get()
          .catch(() => undefined)
      )?.data()?.username === 'Eve',
  )
})

test('a change from an earlier run gives way as a whole to what another phone has done since; a deletion goes', async () => {
  const [phone, other] = [await cloud.createPhone(), await cloud.createPhone()]
  const first = await startAs(phone, 'pia')
  const bet = { userId: first.uid, stake: 5, grade: '', lastUpdated: 1 }
  const ids = ['changed', 'deleted', 'untouched', 'deletedHere', 'otherBet']
  await Promise.all(ids.map((id) => betsOf(first.app).doc(id).set(bet)))
  await endInTunnel(phone, first.app, () => {
    const batch = first.app.store.writeBatch()
    for (const id of ids.slice(0, 3)) batch.update(betsOf(first.app).doc(id), { stake: 9, lastUpdated: 2 })
    // Carries no `lastUpdated`, so `isOutdated` has no time to compare and never holds it back.
    batch.update(betsOf(first.app).doc('deletedHere'), { isDeleted: true })
    void batch.commit()
    void betsOf(first.app).doc('otherBet').update({ stake: 9, lastUpdated: 2 })
  })
  // The batch is one entry and the change of otherBet another. `endInTunnel` waited for the first
  // only.
  await until(() => phone.texts.size === 2)

  const { app } = await startAs(other, 'pia')
  // The time 3 is later than the 2 of the change that waits on the first phone, which makes that
  // one outdated.
  await betsOf(app).doc('changed').update({ stake: 7, lastUpdated: 3 })
  // Here the time stays at 1, before the waiting change. The mark `isDeleted` alone makes that
  // change outdated.
  await betsOf(app).doc('deleted').update({ isDeleted: true })
  await betsOf(app).doc('deletedHere').update({ grade: 'WIN', lastUpdated: 3 })

  const second = await startAs(phone, 'pia')
  await settingsOf(second.app, second.uid).get()
  await until(() => phone.texts.size === 0)
  expect(await Promise.all(ids.map((id) => readBet(app, id)))).toEqual([
    { ...bet, stake: 7, lastUpdated: 3 },
    { ...bet, isDeleted: true },
    bet,
    { ...bet, grade: 'WIN', lastUpdated: 3, isDeleted: true },
    { ...bet, stake: 9, lastUpdated: 2 },
  ])
})

test('what a user left goes out as nobody else, and when the user is back', async () => {
  const phone = await cloud.createPhone()
  const first = await startAs(phone, 'kim')
  const { uid } = first
  await endInTunnel(phone, first.app, () => {
    void settingsOf(first.app, uid).replaceFields({ username: 'Kim' })
    void settingsOf(first.app, uid).replaceFields({ region: 'Iowa' })
  })
  await until(() => phone.texts.size === 2)

  const { app } = await startAs(phone, 'kim')
  let reads = 0
  let goOn = () => {}
  const held = new Promise<void>((resolve) => (goOn = resolve))
  // Lets the first read pass and holds each later one until `goOn` is called. The count rises
  // before the wait, so `reads === 2` means that the second read is stuck at this point.
  phone.beforeRead = async () => void (reads++ > 0 && (await held))
  // Only sets the reading going. The user changes while it is under way, so it may fail, and its
  // outcome doesn't matter.
  const reading = settingsOf(app, uid)
    .get()
    .catch(() => {})
  await until(() => reads === 2)
  await signInAs(app, 'lee')
  goOn()
  await reading
  await signInAs(app, 'kim')
  expect((await settingsOf(app, uid).get()).data()).toEqual({ username: 'Kim', region: 'Iowa' })
})

test('what waits for a look at the server when its user leaves goes out when the user is back', async () => {
  const phone = await cloud.createPhone()
  const first = await startAs(phone, 'ida')
  const bet = betsOf(first.app).doc('7_1')
  await bet.set({ userId: first.uid, stake: 5, lastUpdated: 1 })
  // This update carries a `lastUpdated`, so the next run has to look at the stored bet before it
  // may send it.
  await endInTunnel(phone, first.app, () => void bet.update({ stake: 6, lastUpdated: 2 }))

  // `endInTunnel` has put the phone online again. Back in the tunnel, the look at the bet can't be
  // answered before lee signs in.
  phone.connection = inTunnel
  const { app } = await startAs(phone, 'ida')
  void betsOf(app).doc('7_1').update({ stake: 7, lastUpdated: 3 })
  // One entry is the earlier run's stake of 6, the other this run's stake of 7.
  await until(() => phone.texts.size === 2)
  const lee = await signInAs(app, 'lee')
  phone.connection = online
  await settingsOf(app, lee).get()
  // By then the look at the bet has been refused.
  await new Promise((resolve) => setTimeout(resolve, 300))
  await signInAs(app, 'ida')
  await until(() => phone.texts.size === 0)
  // If the older change went out after the newer one, the stake would be 6 here.
  expect(await readBet(app, '7_1')).toMatchObject({ stake: 7, lastUpdated: 3 })
})

test('a damaged entry is dropped, and the others go out', async () => {
  const phone = await cloud.createPhone()
  const first = await startAs(phone, 'max')
  await endInTunnel(phone, first.app, () => void settingsOf(first.app, first.uid).set({ region: 'Iowa' }))
  // Breaks off in the middle, so `JSON.parse` throws. The entry below does parse, and it is up to
  // `isWrite` to notice a "set" without fields. Positions 1 and 2 come before the real entry,
  // whose position is at least the clock's time, so the damaged ones are first in line.
  phone.texts.set(`cloudOutbox/${first.uid}/1`, '[{"kind":"set","pa')
  phone.texts.set(`cloudOutbox/${first.uid}/2`, '[{"kind":"set","path":"a/b"}]')

  const { app, uid } = await startAs(phone, 'max')
  expect((await settingsOf(app, uid).get()).data()).toEqual({ region: 'Iowa' })
  await until(() => phone.texts.size === 0)
})
