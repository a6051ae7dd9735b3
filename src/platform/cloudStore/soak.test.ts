/**
 * Random faults on two phones of the same users. SOAK_STEPS makes it longer; SOAK_SEED takes the same steps again, though
 * never at quite the same moments.
 *
 * @jest-environment node
 */
import { Random } from '@local/odds/random'
import get from 'lodash/get'
import { hurry, signInAs, startTestCloud, type App, type Connection, type Phone } from '../../../scripts/jest/phones'
import type { DocumentSnapshot } from './types'

const stepCount = Number(process.env.SOAK_STEPS ?? 100)
const seed = Number(process.env.SOAK_SEED ?? Date.now() % 1_000_000)
const random = new Random(seed)
const chance = new Random(seed, 'connection')

const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
jest.spyOn(console, 'error').mockImplementation()
jest.setTimeout(60_000 + stepCount * 1000)

const { setTimeout: startTimer } = globalThis
const wait = (time: number) => new Promise((resolve) => startTimer(resolve, time))
hurry()

const isStore = (path: string) => /Firestore|documents/.test(path)
const connections: Record<string, Connection> = {
  online: () => true,
  tunnel: ({ path }) => !isStore(path),
  async shaky({ path }) {
    if (!isStore(path)) return true
    await wait(chance.int(0, 50))
    return chance.pick([true, true, true, false, 'one way'])
  },
}

const USERS = ['ann', 'bob']
const PLACES = [1, 2]
const uids: Record<string, string> = {}

/** What one phone alone has written at one place. */
interface Trace {
  values: unknown[]
  /** Index of the last value that the phone was told to be safe: no older one may stand there in the end. */
  safe: number
}

interface Hand {
  name: string
  phone: Phone
  app?: App
  user: string
}

const traces = new Map<string, Trace>()
/** Bets that both phones change, and whose removal one was told to be safe. */
const removed = new Set<string>()
const faults: string[] = []
/** The end of the app or of the connection. */
const ignore = () => {}

function storeOf({ store }: App, user: string) {
  const collection = (name: string) => store.collection(`userOwner/readAndWrite/${name}`)
  return {
    settings: collection('Settings').doc(uids[user]),
    favorites: collection(`Favorites/${uids[user]}/events`),
    bets: collection('BetCardItems'),
  }
}

function trace(user: string, place: string, value: unknown, written: Promise<void>): void {
  const key = `${user} ${place}`
  const found = traces.get(key) ?? { values: [undefined], safe: 0 }
  traces.set(key, found)
  const index = found.values.push(value) - 1
  written.then(() => (found.safe = Math.max(found.safe, index))).catch(ignore)
}

function write({ name, user }: Hand, app: App, lastUpdated: number): void {
  const { settings, favorites, bets } = storeOf(app, user)
  const own = `${name}${random.pick(PLACES)}`
  const bet = bets.doc(`${user}_${own}`)
  const shared = `${user}_both${random.pick(PLACES)}`
  const isTracked = (traces.get(`${user} bets.${user}_${own}.stake`)?.safe ?? 0) > 0
  const change = { stake: lastUpdated, lastUpdated }
  random.pick([
    () => trace(user, `settings.${name}`, lastUpdated, settings.replaceFields({ [name]: lastUpdated })),
    () => trace(user, `settings.order.${name}`, lastUpdated, settings.replaceEntries('order', { [name]: lastUpdated })),
    () => trace(user, `favorites.${own}.date`, lastUpdated, favorites.doc(own).set({ date: lastUpdated })),
    () => trace(user, `favorites.${own}.date`, undefined, favorites.doc(own).delete()),
    () => {
      const written = isTracked ? bet.update(change) : bet.set({ userId: uids[user], ...change })
      trace(user, `bets.${user}_${own}.stake`, lastUpdated, written)
    },
    () => bets.doc(shared).update(change).catch(ignore),
    () => {
      const marked = bets.doc(shared).update({ isDeleted: true })
      marked.then(() => removed.add(shared)).catch(ignore)
    },
  ])()
}

async function signIn(hand: Hand, app: App, user: string): Promise<void> {
  // In its haste the library may give up on a busy machine.
  const signInOnce = () => signInAs(app, user)
  uids[user] = await signInOnce().catch(signInOnce).catch(signInOnce)
  hand.user = user
}

async function start(hand: Hand): Promise<App> {
  // The library finds the user of the last run again.
  hand.app = await hand.phone.startApp()
  return hand.app
}

async function step(hand: Hand, time: number): Promise<void> {
  const app = hand.app ?? (await start(hand))
  const deed = random.next()
  if (deed < 0.1) {
    hand.app = undefined
    await app.kill()
  } else if (deed < 0.25) await signIn(hand, app, random.pick(USERS))
  else if (deed < 0.4) hand.phone.connection = random.pick(Object.values(connections))
  else if (deed < 0.5) await wait(random.int(0, 400))
  else if (deed < 0.6) readSettings(hand, app)
  else write(hand, app, time)
}

/** An answer with less than there is would have the app fill in the rest. */
function readSettings({ user }: Hand, app: App): void {
  const check = (found: DocumentSnapshot) => found.data()?.username === user || faults.push(`${user} without a name`)
  storeOf(app, user).settings.get().then(check).catch(ignore)
}

async function readAll(app: App, user: string) {
  const { settings, favorites, bets } = storeOf(app, user)
  const [chosen, ...lists] = await Promise.all([
    settings.get(),
    favorites.get({ from: 'server' }),
    bets.where('userId', '==', uids[user]).get({ from: 'server' }),
  ])
  const [favoritesById, betsById] = lists.map(({ docs }) => Object.fromEntries(docs.map((doc) => [doc.id, doc.data()])))
  return { settings: chosen.data(), favorites: favoritesById, bets: betsById }
}

/** What the phone shows of a user when nothing of the user's waits on it any more. */
async function settle(hand: Hand, user: string) {
  const app = hand.app ?? (await start(hand))
  await signIn(hand, app, user)
  for (let tries = 0; ; tries++) {
    const found = await readAll(app, user).catch((error: unknown) => {
      if (tries > 100) throw error
    })
    const left = [...hand.phone.texts.keys()].filter((key) => key.includes(uids[user]))
    if (found && left.length === 0) return found
    if (tries > 100) throw new Error(`Never sent: ${left.join()}`)
    await wait(50)
  }
}

test(`two phones and the cloud agree after random faults, and nothing safe is lost (seed ${seed})`, async () => {
  process.stdout.write(`Soak of ${stepCount} steps with seed ${seed}\n`)
  const hands: Hand[] = []
  for (const name of ['a', 'b']) {
    const phone = await cloud.createPhone()
    phone.beforeRead = async () => void (await wait(chance.int(0, 20)))
    hands.push({ name, phone, user: '' })
  }
  for (const hand of hands) {
    const app = await start(hand)
    for (const user of USERS) {
      await signIn(hand, app, user)
      await storeOf(app, user).settings.replaceFields({ username: user })
      const bet = { userId: uids[user], stake: 0, lastUpdated: 0 }
      for (const place of PLACES) await storeOf(app, user).bets.doc(`${user}_both${place}`).set(bet)
    }
  }

  for (let time = 1; time <= stepCount; time++) await step(random.pick(hands), time)

  for (const { phone } of hands) phone.connection = connections.online
  for (const user of USERS) {
    for (const hand of hands) await settle(hand, user)
    const [found, other] = [await settle(hands[0], user), await settle(hands[1], user)]
    expect(other).toEqual(found)
    for (const [key, { values, safe }] of traces) {
      const [owner, place] = key.split(' ')
      const value: unknown = get(found, place)
      if (owner === user && !values.slice(safe).includes(value)) {
        faults.push(`${key} is ${value} after ${values.join()}, where ${values[safe]} was safe`)
      }
    }
    for (const id of removed) {
      if (id.startsWith(user) && !get(found, `bets.${id}.isDeleted`)) faults.push(`${id} came back`)
    }
  }
  expect(faults).toEqual([])
})
