// Phones in one test process: each with a storage and a connection of its own, all in front of one local cloud. An app
// that starts gets fresh modules, as after a real end, and finds the storage as the last run left it.
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createCloudServices, type CloudServices } from '@local/cloud'
import type * as Firebase from 'firebase/app'
import type * as Auth from '@/platform/auth'
import type * as CloudStore from '@/platform/cloudStore'
import type * as References from '@/platform/cloudStore/references'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { provideRequestObject } from './requestObject'
import { unholdTimers } from './unheldTimers'

const mockStarting: { base: string; storage?: KeyValueStore } = { base: '' }
jest.mock('@/platform/config', () => ({
  appConfig: {},
  usesLocalServices: true,
  localBase: mockStarting.base,
  firebaseRecords: { prod: { apiKey: 'local', projectId: 'tavrix-local' } },
}))
jest.mock('@/platform/keyValueStore', () => ({ keyValueStore: mockStarting.storage }))
jest.mock('@/platform/cloudStore/keptWrites', () => jest.requireActual('@/platform/cloudStore/keptWrites.ts'))
jest.mock('@/platform/cloudStore/start', () => jest.requireActual('@/platform/cloudStore/start.ts'))

/** What the connection does with a request: true lets it through, false breaks it off. */
export type Connection = (request: { path: string }) => boolean | Promise<boolean>

export interface App {
  auth: typeof Auth
  store: typeof CloudStore
  /** The process ends at once: nothing that is on its way reaches the storage any more. */
  kill(): Promise<void>
}

export interface Phone {
  texts: Map<string, string>
  /** Replace it to make faults. */
  connection: Connection
  /** Runs before each value that the storage gives. */
  beforeRead?: () => Promise<void>
  startApp(): Promise<App>
}

export interface TestCloud {
  services: CloudServices
  createPhone(): Promise<Phone>
}

const online: Connection = () => true

/** For the whole file; call it at the top. */
export function startTestCloud(): TestCloud {
  const cloud = createCloudServices()
  const ends = new Set<() => Promise<void>>()
  provideRequestObject('http://127.0.0.1')
  afterAll(async () => {
    await Promise.all([...ends].map((end) => end()))
    await cloud.close()
  })
  // After the hook above: the library starts timers while it closes.
  unholdTimers()

  async function createPhone(): Promise<Phone> {
    const texts = new Map<string, string>()
    const phone: Phone = { texts, connection: online, startApp }

    const server = createServer(async (request: IncomingMessage, response) => {
      const url = new URL(request.url ?? '/', 'http://local')
      response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
      response.setHeader('access-control-allow-credentials', 'true')
      response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
      if (request.method === 'OPTIONS') return void response.writeHead(204).end()
      if (!(await phone.connection({ path: url.pathname }))) return void request.socket.destroy()
      if (!(await cloud.handle(request, response, url))) response.writeHead(404).end()
    })
    // On a busy machine a client may take an idle connection up again at the moment when the server closes it.
    server.keepAliveTimeout = 0
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
    ends.add(async () => {
      server.closeAllConnections()
      server.close()
    })
    const base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`

    async function startApp(): Promise<App> {
      let isAlive = true
      const whileAlive = <Result>(step: () => Result) => (isAlive ? step() : new Promise<never>(() => {}))
      const storage: KeyValueStore = {
        getItem: async (key) => {
          await phone.beforeRead?.()
          return whileAlive(() => texts.get(key) ?? null)
        },
        setItem: async (key, text) => whileAlive(() => void texts.set(key, text)),
        removeItem: async (key) => whileAlive(() => void texts.delete(key)),
        getAllKeys: async () => whileAlive(() => [...texts.keys()]),
        clear: async () => whileAlive(() => texts.clear()),
      }
      jest.resetModules()
      Object.assign(mockStarting, { base, storage })
      const library = jest.requireActual<typeof Firebase>('firebase/app')
      const app: App = {
        auth: jest.requireActual('@/platform/auth'),
        store: jest.requireActual('@/platform/cloudStore'),
        async kill() {
          isAlive = false
          ends.delete(app.kill)
          await Promise.all(library.getApps().map(library.deleteApp))
        },
      }
      ends.add(app.kill)
      // The library's clients join when they are first asked; by then another phone's may be starting.
      await app.auth.getCurrentUser()
      await jest.requireActual<typeof References>('@/platform/cloudStore/references').client()
      return app
    }
    return phone
  }
  return { services: cloud, createPhone }
}

/** Signs in with an account that is made at the first time; gives the user's id. */
export async function signInAs(app: App, name: string): Promise<string> {
  const idToken = JSON.stringify({ sub: name, email: `${name}@x.org` })
  return (await app.auth.signInWithCredential({ provider: 'google.com', idToken })).user.uid
}

export async function until(holds: () => boolean): Promise<void> {
  for (let tries = 0; !holds() && tries < 1000; tries++) await new Promise((resolve) => setTimeout(resolve, 10))
  expect(holds()).toBe(true)
}
