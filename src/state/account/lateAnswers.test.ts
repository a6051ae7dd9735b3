/*
 * Checks that the store ends up right when answers arrive late, out of order or as refusals. Each
 * test signs a user in through the real `changeUser` and a real store, with the platform user, the
 * device storage, the settings documents and the odds service replaced. Held-back promises let a
 * test place a second action exactly between a request and its answer. The mocks keep their
 * implementations from test to test, so a test sets the ones it depends on.
 */
import { getCurrentUser, type PlatformUser } from '@/platform/auth'
import { services } from '@/services/requests/clients'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import { createAppStore } from '../store'
import { changeUser } from './changeUser'
import { getCategories } from './regions'
import { setRegion, setSettings } from './settingsActions'
import { readUserSettings, writeUserSettings } from './userSettings'

// The rest of the module stays real, since `currentUser` also needs its `providerIds`.
jest.mock('@/platform/auth', () => ({ ...jest.requireActual('@/platform/auth'), getCurrentUser: jest.fn() }))
jest.mock('@/services/storage', () => ({ loadByKey: async () => true, saveByKey: async () => true }))
jest.mock('./userSettings', () => ({ readUserSettings: jest.fn(), writeUserSettings: jest.fn(async () => {}) }))

const user = (uid: string): PlatformUser => {
  const profile = { email: `${uid}@x.org`, displayName: uid, photoURL: null }
  return { ...profile, uid, isAnonymous: false, providerData: [] }
}

const toAnswer = (data: object) => ({ data: { data } }) as never
/**
 * The book's id equals the region's `catid`, so `defaultOrder` shows which region's books were
 * loaded: `[4]` means Iowa.
 */
const booksOf = (catid: number) => toAnswer({ sportsbooksByCategory: [{ sbid: catid, catid, ord: 1 }] })

/** An answer that comes when the test says so. */
function later<Value>() {
  // The promise runs its callback at once, so `answer` is already the real resolver when it is
  // returned.
  let answer: (value: Value) => void = () => {}
  const promise = new Promise<Value>((resolve) => (answer = resolve))
  return { promise, answer }
}

/**
 * The timeout fires after the pending promise steps, so work has gone as far as it can without a
 * held-back answer.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0))

let store: ReturnType<typeof createAppStore>
const askOdds = jest.spyOn(services.oddsv2, 'graphiqlGet')

/**
 * Both sources must name the same user, because `changeUser` asks for the current one even when
 * one is reported.
 */
const signIn = (uid: string) => {
  jest.mocked(getCurrentUser).mockResolvedValue(user(uid))
  return store.dispatch(changeUser(user(uid), false))
}

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementation. The store is new for each test,
  // whereas the run counter in `changeUser` and the running load in `fetchSettings` live on in
  // their modules.
  jest.mocked(writeUserSettings).mockClear()
  store = createAppStore()
  // Requests with a `catid` get that region's books; those without one, such as the list of
  // regions, get an empty answer.
  askOdds.mockImplementation(async (_, __, { catid }: { catid?: number } = {}) =>
    catid ? booksOf(catid) : toAnswer({}),
  )
  await store.dispatch(getCategories())
})

test('settings that come after a change of user are dropped', async () => {
  const annsSettings = later<UserSettingsDoc>()
  jest
    .mocked(readUserSettings)
    .mockImplementation(async (uid) => (uid === 'ann' ? annsSettings.promise : { username: 'Bob', region: 'Iowa' }))
  const ann = signIn('ann')
  await settle()
  await signIn('bob')
  // Every field here differs from what is expected below, so anything of Ann's that slips through
  // shows.
  annsSettings.answer({ username: '', timezone: 'US/pacific', sportsbooksOrder: { 4: [4] } })
  await ann
  expect(store.getState().settings).toMatchObject({
    user: { uid: 'bob' },
    username: 'Bob',
    timezone: 'US/Eastern',
    catid: 4,
    changingUser: false,
  })
  // Checked apart, because `toMatchObject` would accept any object where `{}` is expected.
  expect(store.getState().settings.sportsbooksOrder).toEqual({})
  expect(store.getState().sportsbooks.defaultOrder).toEqual([4])
  // Ann's record lacks a name and a region, and either would have been written had her load gone
  // on. Bob's has both, so his load writes nothing.
  expect(writeUserSettings).not.toHaveBeenCalled()
})

test('after a log-out nobody waits for the next user to lose the former one, whose region stays', async () => {
  jest.mocked(readUserSettings).mockResolvedValue({ username: 'Ann', region: 'Iowa' })
  await signIn('ann')
  // This never settles, so `changeUser` stops at `getUser`. What is expected next must have
  // happened before its first wait, which is why the call isn't awaited.
  jest.mocked(getCurrentUser).mockReturnValue(new Promise(() => {}))
  void store.dispatch(changeUser(null, false))
  expect(store.getState().settings).toMatchObject({ username: 'Player', region: 'Iowa', catid: 4 })
  expect(store.getState().settings.user).toEqual({ isAnonymous: true, hasEverLoggedIn: true })
})

test('a choice made while settings load outlives them', async () => {
  const stored = later<UserSettingsDoc>()
  jest.mocked(readUserSettings).mockReturnValue(stored.promise)
  const loading = signIn('ann')
  await settle()
  // The choice is made while the read is still open, and the stored "US/central" arrives after it.
  // It has to be applied after the load to win.
  const saving = store.dispatch(setSettings('ann', { timezone: 'US/pacific' }))
  stored.answer({ username: 'Ann', region: 'Iowa', timezone: 'US/central' })
  await Promise.all([loading, saving])
  expect(store.getState().settings).toMatchObject({ username: 'Ann', region: 'Iowa', timezone: 'US/pacific' })
  expect(writeUserSettings).toHaveBeenCalledWith('ann', { timezone: 'US/pacific' }, expect.any(Function))
})

test('a list of regions that comes while the books load still leads to the books of the own region', async () => {
  jest.mocked(readUserSettings).mockResolvedValue({ username: 'Ann', region: 'Ohio' })
  const slow = later<never>()
  // Taken by the request for books, the first to the odds service after sign-in. The list of
  // regions may be queued only after `settle`, or the books would take it.
  askOdds.mockReturnValueOnce(slow.promise)
  const loading = signIn('ann')
  await settle()
  askOdds.mockResolvedValueOnce(toAnswer({ categories: [{ nam: 'Ohio', alias: 'OH', catid: 31, ord: 1 }] }))
  await store.dispatch(getCategories())
  // Ohio was not in the list when these books were asked for. Once they arrive, the load catches
  // up with the new list and fetches the books of 31.
  slow.answer(booksOf(10))
  await loading
  expect(store.getState().settings).toMatchObject({ region: 'Ohio', catid: 31 })
  expect(store.getState().sportsbooks.defaultOrder).toEqual([31])
})

test('of two regions chosen quickly the second stays, whichever answers first', async () => {
  jest.mocked(readUserSettings).mockResolvedValue({ username: 'Ann', region: 'Iowa' })
  await signIn('ann')
  const slow = later<never>()
  // Indiana's request takes the slow answer, while Colorado's gets the usual one at once.
  // Indiana's books, `[3]`, then come last and must change nothing.
  askOdds.mockReturnValueOnce(slow.promise)
  const first = store.dispatch(setRegion('Indiana'))
  await settle()
  await store.dispatch(setRegion('Colorado'))
  slow.answer(booksOf(3))
  await first
  expect(store.getState().settings).toMatchObject({ region: 'Colorado', catid: 5 })
  // `loading` is checked too, as the overtaken run must not leave it set.
  expect(store.getState().sportsbooks).toMatchObject({ defaultOrder: [5], loading: false })
})

test('a refused write leaves the store as it was, and unreadable settings leave the books', async () => {
  // The failed load gives an empty record, upon which `changeUser` fetches the books itself for
  // the `catid` in the store, here 10.
  jest.mocked(readUserSettings).mockRejectedValue(new Error('unavailable'))
  await signIn('ann')
  expect(store.getState().settings).toMatchObject({ changingUser: false, loadingSettings: false })
  expect(store.getState().sportsbooks.defaultOrder).toEqual([10])

  jest.mocked(writeUserSettings).mockRejectedValueOnce(new Error('permission-denied'))
  const saving = store.dispatch(setSettings('ann', { oddsFormatType: 'Decimal' }))
  await expect(saving).rejects.toThrow('permission-denied')
  expect(store.getState().settings.oddsFormatType).toBe('American')
})

test('a choice counts once it is safe on the device, and goes when the cloud refuses it later', async () => {
  jest.mocked(readUserSettings).mockResolvedValue({ username: 'Ann', region: 'Iowa', timezone: 'US/central' })
  await signIn('ann')
  const refusals: (() => void)[] = []
  // Set after the sign-in, so only the two choices use it. Each write reports at once that it is
  // kept on the device, and leaves two refusals for later: one for the promise handed to `onKept`,
  // one for the write itself.
  jest.mocked(writeUserSettings).mockImplementation(
    (_, __, onKept) =>
      new Promise((_resolve, reject) => {
        onKept?.(new Promise((_, refuse) => refusals.push(() => refuse(new Error('permission-denied')))))
        refusals.push(() => reject(new Error('permission-denied')))
      }),
  )
  const zone = () => store.getState().settings.timezone
  const savings = ['US/pacific', 'US/mountain'].map((timezone) => store.dispatch(setSettings('ann', { timezone })))
  const outcomes = Promise.allSettled(savings)
  await settle()
  // Both choices already show, though the cloud has answered neither.
  expect(zone()).toBe('US/mountain')
  // The refusals run in the order of the writes, "US/pacific" first. Going back merely to the
  // value before "US/mountain" would bring back the refused "US/pacific"; the stored "US/central"
  // is what must return.
  refusals.forEach((refuse) => refuse())
  await outcomes
  expect(zone()).toBe('US/central')
})
