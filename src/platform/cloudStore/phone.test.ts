/**
 * The phones' form with the real library: what is written without a connection outlives the app.
 *
 * @jest-environment node
 */
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createCloudServices } from '@local/cloud'
import { unholdTimers } from '../../../scripts/jest/unheldTimers'

const mockPlace = { base: '' }
jest.mock('@/platform/config', () => ({
  appConfig: {},
  usesLocalServices: true,
  firebaseRecords: { prod: { apiKey: 'local', projectId: 'tavrix-local' } },
  get localBase() {
    return mockPlace.base
  },
}))
const mockPhone = new Map<string, string>()
jest.mock('@/platform/keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockPhone.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockPhone.set(key, text),
    removeItem: async (key: string) => void mockPhone.delete(key),
    getAllKeys: async () => [...mockPhone.keys()],
  },
}))
jest.mock('./keptWrites', () => jest.requireActual('./keptWrites.ts'))
jest.mock('./start', () => jest.requireActual('./start.ts'))

unholdTimers()

const services = createCloudServices()
let server: Server
let isReachable = true

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', 'http://local')
    if (!isReachable && url.pathname.includes('Firestore')) return void request.socket.destroy()
    await services.handle(request, response, url)
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  mockPlace.base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})

afterAll(async () => {
  await services.close()
  server.closeAllConnections()
  server.close()
})

/** Fresh modules, the phone's storage as it was left. */
async function startApp() {
  jest.resetModules()
  const library = await import('firebase/app')
  const auth = await import('@/platform/auth')
  const idToken = JSON.stringify({ sub: 'jo', email: 'jo@x.org' })
  const { user } = await auth.signInWithCredential({ provider: 'google.com', idToken })
  const store = await import('.')
  return {
    uid: user.uid,
    bets: store.collection('userOwner/readAndWrite/BetCardItems'),
    close: () => library.deleteApp(library.getApp()),
  }
}

async function until(holds: () => boolean) {
  for (let tries = 0; !holds() && tries < 500; tries++) await new Promise((resolve) => setTimeout(resolve, 10))
  expect(holds()).toBe(true)
}

test('a bet tracked in a tunnel arrives after the app was closed', async () => {
  const first = await startApp()
  isReachable = false
  void first.bets.doc('1_1').set({ userId: first.uid, stake: 5 })
  await until(() => mockPhone.size === 1)
  await first.close()

  isReachable = true
  const second = await startApp()
  const found = await second.bets.where('userId', '==', second.uid).get({ from: 'server' })
  expect(found.docs.map((bet) => bet.data())).toEqual([{ userId: first.uid, stake: 5 }])
  await until(() => mockPhone.size === 0)
  await second.close()
  const third = await startApp()
  expect((await third.bets.doc('1_1').get()).data()).toEqual({ userId: first.uid, stake: 5 })
  await third.close()
}, 20_000)
