/**
 * The account's life with the real libraries against the services on this machine.
 *
 * @jest-environment node
 */
import { startServices, type LocalServices } from '@local/startServices'
import { appConfig } from '@/platform/config'
import { provideRequestObject } from '../../../scripts/jest/requestObject'
import type * as Google from '@/platform/googleSignIn'
import { unholdTimers } from '../../../scripts/jest/unheldTimers'
import type * as BetCard from '../bets/betCardData'
import type * as Changes from './changeUser'
import type * as CurrentUser from './currentUser'
import type * as CustomBets from '../bets/customBets'
import type * as Deals from './dealsLoader'
import type * as Deletion from './deleteAccount'
import type * as Favorites from './favorites'
import type * as Leaderboards from './leaderboards'
import type * as Regions from './regions'
import type * as Settings from './settingsActions'
import type * as SignIn from './signIn'
import type * as Usernames from './usernames'
import type * as UserSettings from './userSettings'
import type { createAppStore } from '../store'

// The web preset takes the browser builds, with which no server runs.
jest.mock('axios', () => jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'))
jest.mock('ws', () => jest.requireActual('../../../node_modules/ws/index.js'))
/**
 * Jest moves its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock".
 */
const mockPlace = { base: '' }
jest.mock('@/platform/config', () => ({
  ...jest.requireActual('@/platform/config'),
  // A getter, because the address is known only once beforeAll has started the services, long
  // after this factory has run for the import of the config above.
  get localBase() {
    return mockPlace.base
  },
}))
/**
 * Plays the phone's storage. It is never emptied between tests, so what one user leaves behind is
 * still there for the next, as on a real phone.
 */
const mockPhone = new Map<string, string>()
jest.mock('@/platform/keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockPhone.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockPhone.set(key, text),
    removeItem: async (key: string) => void mockPhone.delete(key),
    getAllKeys: async () => [...mockPhone.keys()],
  },
}))
// The callback is never called, so the app doesn't come to the foreground in these tests. The
// inner function stands for the one that ends the subscription.
jest.mock('@/platform/appState', () => ({ onAppActive: () => () => {} }))
jest.mock('@/platform/cloudStore/start', () => jest.requireActual('@/platform/cloudStore/start.ts'))
/**
 * What the provider will say of the next user. Tests change it before they sign in, and it keeps
 * its values until a later test changes them.
 */
const mockAnswer = { email: '', isEmailTold: true }
jest.mock('@/platform/auth/webProviders', () => ({
  signInAtProvider: async (provider: string) => {
    const { email, isEmailTold } = mockAnswer
    // Made of provider and address, so the same address at the same provider is the same account
    // again.
    const uid = `${provider}:${email}`
    // The address goes into the token even when isEmailTold is false and the answer itself has
    // null in its place.
    const claims = Buffer.from(JSON.stringify({ sub: uid, email })).toString('base64url')
    const token = `head.${claims}.signature`
    return { uid, email: isEmailTold ? email : null, displayName: 'Ann Lee', token, nonce: '' }
  },
}))

let services: LocalServices
// The library's app goes first, while the services still run, so that its connections are ended
// before their server closes.
afterAll(async () => {
  const library = jest.requireActual('firebase/app')
  await library.deleteApp(library.getApp())
  await services.close()
})
unholdTimers()
// Does more than silence the output: codeFor finds the sign-in codes among the recorded calls,
// taking the last six characters of the newest message that names the address.
jest.spyOn(console, 'log').mockImplementation()

let app: typeof BetCard &
  typeof Changes &
  typeof CurrentUser &
  typeof Deals &
  typeof Deletion &
  typeof Favorites &
  typeof Leaderboards &
  typeof Regions &
  typeof CustomBets &
  typeof Settings &
  typeof SignIn &
  typeof Usernames &
  typeof UserSettings
let store: ReturnType<typeof createAppStore>

const settings = () => store.getState().settings
/**
 * Reads the store's user, which changes only with a takeover. Between a login and takeOver this is
 * still the previous user's id.
 */
const uid = () => settings().user.uid as string
const takeOver = () => store.dispatch(app.changeUser(undefined, false))

/** What the product service would have mailed. */
const codeFor = (email: string) =>
  jest
    .mocked(console.log)
    .mock.calls.map(([text]) => String(text))
    .findLast((text) => text.includes(email))!
    .slice(-6)

async function signInByCode(email: string, isSignIn: boolean) {
  // With isSignIn true the account must exist, with false it must not; the other two cases reject
  // with auth/user-not-found and auth/user-exists.
  await app.signGenerationCode(email, isSignIn)
  await app.signInWithCode(email, codeFor(email))
  await takeOver()
}

beforeAll(async () => {
  services = await startServices()
  mockPlace.base = services.address
  // Set before the app's modules are loaded below, so that one which reads the endpoints while
  // loading finds the local ones. The imports of those modules above are types only and load
  // nothing.
  appConfig.endpoints = { oddsv2Service: `${services.address}/odds`, tavrixService: `${services.address}/product` }
  // The exports of all modules are merged into one object; if two modules exported the same name,
  // the later in the list would win.
  app = Object.assign(
    {},
    ...[
      '../bets/betCardData',
      './changeUser',
      './currentUser',
      '../bets/customBets',
      './dealsLoader',
      './deleteAccount',
      './favorites',
      './leaderboards',
      './regions',
      './settingsActions',
      './signIn',
      './usernames',
      './userSettings',
    ].map((name) => jest.requireActual(name)),
  )
  provideRequestObject(services.address)
  store = jest.requireActual('../store').createAppStore()
  await store.dispatch(app.getCategories())
  await store.dispatch(app.changeUser(undefined, true))
})

test('a new user starts anonymously, with a region and its books', async () => {
  expect(settings()).toMatchObject({ user: { isAnonymous: true, hasEverLoggedIn: false }, changingUser: false })
  expect(await app.readUserSettings(uid())).toEqual({ region: 'World', catid: 10, statesMessageDisplayed: false })
  expect(store.getState().sportsbooks.sortedSportsbooks.length).toBeGreaterThan(1)
})

test('a stored setting that holds nothing counts as absent', async () => {
  const stored = await app.readUserSettings(uid())
  // The cast lets values through that the types forbid. Reading must give the same settings as
  // before the write.
  await app.writeUserSettings(uid(), { timezone: '', oddsFormatType: null, preferredBooks: null } as never)
  expect(await app.readUserSettings(uid())).toEqual(stored)
})

test('what a user has chosen comes back after the next user, who sees none of it', async () => {
  await expect(app.signGenerationCode('jo@x.org', true)).rejects.toThrow('auth/user-not-found')
  await signInByCode('jo@x.org', false)
  expect(settings()).toMatchObject({ isGeneratedUsername: true, user: { email: 'jo@x.org', hasEverLoggedIn: true } })

  await store.dispatch(app.setRegion('new jersey'))
  const books = store.getState().sportsbooks.sortedSportsbooks.map(({ sbid }) => sbid)
  // Reversed, so that the order differs from the one the books had by themselves; otherwise the
  // last check would pass even if nothing had been restored.
  const order = [...books].reverse()
  await store.dispatch(app.setOrderedBooks(uid(), { catid: 1, booksByCatid: order }))
  // A second category with another order shows that each is kept under its own id. The final list
  // must follow category 1, that of New Jersey.
  await store.dispatch(app.setOrderedBooks(uid(), { catid: 10, booksByCatid: books }))
  // Sent together on purpose: both the name and the time zone must survive, so neither write may
  // undo the other.
  await Promise.all([
    store.dispatch(app.setUserSettings(uid(), { username: 'Jo' })),
    store.dispatch(app.setSettings(uid(), { timezone: 'US/pacific' })),
  ])

  await app.logout()
  await takeOver()
  expect(settings()).toMatchObject({ username: 'Player', timezone: 'US/Eastern', user: { isAnonymous: true } })
  expect(settings().sportsbooksOrder).toEqual({})
  await expect(app.signGenerationCode('jo@x.org', false)).rejects.toThrow('auth/user-exists')
  await signInByCode('jo@x.org', true)
  expect(settings()).toMatchObject({
    username: 'Jo',
    timezone: 'US/pacific',
    region: 'New Jersey',
    catid: 1,
    sportsbooksOrder: { 1: order, 10: books },
  })
  expect(store.getState().sportsbooks.sortedSportsbooks.map(({ sbid }) => sbid)).toEqual(order)
})

test('only the account of the user who asked is deleted, with all of its documents', async () => {
  // Kept in a constant, since uid() will give Ann's id after the next takeover.
  const jo = uid()
  const date = Date.now()
  const bet = { id: '7', betId: '1', userId: jo, dt: date, eid: 5, mtid: 1, partid: 2, ap: -110, pri: 1.91, stake: 5 }
  store.dispatch(app.favoriteEvent({ userId: jo, eid: 5, isFavorite: true, date }))
  await app.onAddCustomBet(bet)
  // Asks for the current user's bets at each call, and from the server, so that a local cache
  // can't answer in its place.
  const bets = () => app.getCustomBetsSettings().where('userId', '==', uid()).get({ from: 'server' })
  await store.dispatch(app.getCustomBets(await bets()))
  expect(store.getState().betCard.customPendingBets).toBe(1)
  // Removal takes the bet out of the pending count, from 1 to 0, but its document remains: the
  // server still returns one for Jo further down.
  await app.onRemoveCustomBets('7', [bet])
  await store.dispatch(app.getCustomBets(await bets()))
  expect(store.getState().betCard.customPendingBets).toBe(0)

  mockAnswer.email = 'ann@x.org'
  await app.appleLogin(false)
  await takeOver()
  expect(settings().user.displayName).toBe('Ann Lee')
  expect(store.getState().betCard.customPendingBets).toBe(0)
  // Ann is signed in now, so a request to delete Jo's account must fail and leave both accounts in
  // place.
  await expect(app.deleteAccount(jo)).rejects.toMatchObject({ code: 'auth/user-mismatch' })

  await signInByCode('jo@x.org', true)
  expect((await bets()).docs).toHaveLength(1)
  expect((await app.getFavoriteEvents(jo).get({ from: 'server' })).docs.map(({ id }) => id)).toEqual(['5'])
  await app.deleteAccount(jo)
  expect(services.cloud.accounts.exists('jo@x.org')).toBe(false)
  expect(services.cloud.accounts.exists('ann@x.org')).toBe(true)

  const keysOfApple = () => [...mockPhone.keys()].filter((key) => key.includes('@apple'))
  await app.appleLogin(true)
  expect(keysOfApple()).not.toEqual([])
  // Asks the sign-in library, not the store: no takeover has followed this login, so uid() would
  // still be Jo's.
  await app.deleteAccount((await app.getUser()).uid as string)
  expect(keysOfApple()).toEqual([])
})

test('who signed up with Apple signs in again on a phone that was never told the address', async () => {
  // The letter outside ASCII makes sure that the address survives the token's encoding, the only
  // place where this answer carries it.
  Object.assign(mockAnswer, { email: 'zoë@x.org', isEmailTold: false })
  await app.appleLogin(false)
  await app.logout()
  await app.appleLogin(true)
  // Signing up once more must be refused, which shows that the account is found by an address the
  // phone never got.
  await expect(app.appleLogin(false)).rejects.toThrow('auth/user-exists')
  mockAnswer.isEmailTold = true
})

test('a phone whose storage cannot be read signs users in and takes them over', async () => {
  // Only reads fail; writes still reach the map. As getItem is async, the error arrives as a
  // rejected promise.
  const reading = jest.spyOn(mockPhone, 'get').mockImplementation(() => {
    throw new Error('disk image is malformed')
  })
  await app.logout()
  await takeOver()
  expect(settings()).toMatchObject({ user: { isAnonymous: true, hasEverLoggedIn: false } })
  mockAnswer.email = 'eve@x.org'
  await app.appleLogin(false)
  await takeOver()
  expect(settings()).toMatchObject({ user: { email: 'eve@x.org', hasEverLoggedIn: true }, isGeneratedUsername: true })
  reading.mockRestore()
})

test('an account without an address can be deleted', async () => {
  mockAnswer.email = ''
  await app.logout()
  await app.facebookLogIn(false)
  await app.facebookLogIn(true)
  await app.deleteAccount((await app.getUser()).uid as string)
  // The rejection is the proof of the deletion: the same login succeeded two steps earlier.
  await expect(app.facebookLogIn(true)).rejects.toThrow('auth/user-not-found')
})

test('a star that is pressed before the next user has come is his', async () => {
  await app.logout()
  // Logged out but not yet taken over, the app has no user id to give, so the star has to wait for
  // the user who comes next.
  store.dispatch(app.favoriteEvent({ userId: undefined, eid: 5, isFavorite: true, date: Date.now() }))
  await takeOver()
  const marked = new Promise((resolve) => {
    // A listener may first report an empty list, so the promise waits for a snapshot that has
    // documents.
    app.getFavoriteEvents(uid()).onSnapshot(({ docs }) => docs.length > 0 && resolve(docs.map(({ id }) => id)))
  })
  expect(await marked).toEqual(['5'])
})

test('a ranked user finds the rows of today and of last week', async () => {
  mockAnswer.email = 'sam@tavrix.local'
  // Signs in without an earlier sign-up in these tests, so the local services must already hold
  // this account.
  await app.googleLogin(true)
  await takeOver()
  const { top10users, lastWeekPosition } = await store.dispatch(app.getTop10Users(uid(), false))
  expect(top10users.map(({ rank }) => rank)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])
  expect(lastWeekPosition).toMatchObject({ rank: 14, username: 'SamTheRam' })

  const position = new Promise((resolve) => {
    // Subscribed before the daily board is requested, so that no change is missed. A position
    // without units doesn't count as the answer.
    store.subscribe(() => {
      const { userPosition } = store.getState().leaderBoard
      if (userPosition?.units) resolve(userPosition)
    })
  })
  const stop = store.dispatch(app.getDailyLeaderBoard(uid(), false))
  expect(await position).toMatchObject({ rank: 3, username: 'SamTheRam' })
  // Ends the updates of the daily board before the user logs out, so that none arrives for him
  // later.
  stop()
  const { googleSignIn } = jest.requireActual<typeof Google>('@/platform/googleSignIn')
  // Fails once, at the logout below, which must complete all the same and let the next user start
  // without a position.
  jest.spyOn(googleSignIn, 'signOut').mockRejectedValueOnce(new Error('no Play services'))
  await app.logout()
  await takeOver()
  expect(store.getState().leaderBoard.userPosition).toBeNull()
})

test('a user for whom no name could be made up gets one later', async () => {
  // The service refuses to make up names until the list is emptied below; signing up must succeed
  // meanwhile, with the name left blank.
  services.odds.control({ failing: ['createUsername'] })
  await signInByCode('max@x.org', false)
  expect(settings().username).toBe('')
  services.odds.control({ failing: [] })
  // Nothing is dispatched here: once the service works again, the app has to fetch the name by
  // itself. No await stands between the repair and this subscription, so the change can't slip by.
  const named = new Promise((resolve) => {
    store.subscribe(() => settings().username && resolve(settings().username))
  })
  const name = await named
  expect(await app.readUserSettings(uid())).toMatchObject({ username: name, isGeneratedUsername: true })
})

test('the product service judges names and has deals', async () => {
  expect(await app.validateUsername({ username: 'Jo' })).toEqual({ valid: true, message: '' })
  // A refused name is an ordinary answer with a reason, not a rejection.
  expect(await app.validateUsername({ username: 'admin' })).toEqual({ valid: false, message: 'duplicated' })
  const { sportsbooks } = store.getState().sportsbooks
  const { deals } = await app.getDeals([sportsbooks[0].nam])
  expect(deals?.[0]).toMatchObject({ sportbook: sportsbooks[0].nam, tags: expect.any(Array), img: expect.any(Object) })
})
