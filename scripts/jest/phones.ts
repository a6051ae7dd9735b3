// Phones in one test process: each with a storage and a connection of its own, all in front of one local cloud. An app
// that starts gets fresh modules, as after a real end, and finds the storage as the last run left it.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createCloudServices, type CloudServices } from '@local/cloud'
import type * as Firebase from 'firebase/app'
import type * as AuthLibrary from 'firebase/auth'
import type * as Auth from '@/platform/auth'
import type * as CloudStore from '@/platform/cloudStore'
import type * as References from '@/platform/cloudStore/references'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { provideRequestObject } from './requestObject'
import { unholdTimers } from './unheldTimers'

const mockStarting: { base: string; storage?: KeyValueStore; session?: AuthLibrary.Persistence } = { base: '' }
jest.mock('@/platform/config', () => ({
  appConfig: {},
  usesLocalServices: true,
  localBase: mockStarting.base,
  firebaseRecords: { prod: { apiKey: 'local', projectId: 'tavrix-local' } },
}))
jest.mock('@/platform/auth/start', () => ({
  startAuth: (app: Firebase.FirebaseApp) =>
    jest.requireActual<typeof AuthLibrary>('firebase/auth').initializeAuth(app, { persistence: mockStarting.session }),
}))
jest.mock('@/platform/keyValueStore', () => ({ keyValueStore: mockStarting.storage }))
jest.mock('@/platform/cloudStore/keptWrites', () => jest.requireActual('@/platform/cloudStore/keptWrites.ts'))
jest.mock('@/platform/cloudStore/start', () => jest.requireActual('@/platform/cloudStore/start.ts'))

/** What the connection does with a request: lets it through, breaks it off, or loses the answer. */
export type Connection = (request: { path: string }) => Passes | Promise<Passes>
type Passes = boolean | 'one way'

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

/** Where the library finds its user again; like a phone's storage it takes its time. */
function createSession(
  values: Map<string, unknown>,
  whileAlive: <Result>(step: () => Result) => Result | Promise<never>,
) {
  const pass = () => new Promise((resolve) => setTimeout(resolve, 2))
  return class {
    static type = 'LOCAL' as const
    type = 'LOCAL' as const
    _shouldAllowMigration = false
    _isAvailable = async () => true
    _set = async (key: string, value: unknown) => pass().then(() => whileAlive(() => void values.set(key, value)))
    _get = async (key: string) => pass().then(() => whileAlive(() => values.get(key) ?? null))
    _remove = async (key: string) => pass().then(() => whileAlive(() => void values.delete(key)))
    _addListener() {}
    _removeListener() {}
  } as unknown as AuthLibrary.Persistence
}

interface TestCloud {
  services: CloudServices
  createPhone(): Promise<Phone>
}

const online: Connection = () => true

/** For the whole file; call it at the top. */
export function startTestCloud(): TestCloud {
  const cloud = createCloudServices()
  const ends = new Set<() => Promise<void>>()
  const page = provideRequestObject('http://127.0.0.1')
  afterAll(async () => {
    await Promise.all([...ends].map((end) => end()))
    await cloud.close()
    page.close()
  })
  unholdTimers()

  async function createPhone(): Promise<Phone> {
    const texts = new Map<string, string>()
    const sessions = new Map<string, unknown>()
    const phone: Phone = { texts, connection: online, startApp }

    async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
      const url = new URL(request.url ?? '/', 'http://local')
      response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
      response.setHeader('access-control-allow-credentials', 'true')
      response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
      if (request.method === 'OPTIONS') return void response.writeHead(204).end()
      const passes = await phone.connection({ path: url.pathname })
      if (!passes) return void request.socket.destroy()
      if (passes === 'one way') request.on('end', () => request.socket.destroy())
      if (!(await cloud.handle(request, response, url))) response.writeHead(404).end()
    }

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

      // One for each run of the app: what a former run has sent must not arrive after its end.
      const server = createServer((request, response) => {
        if (!isAlive) return void request.socket.destroy()
        // Reading a request fails when its phone ends.
        answer(request, response).catch(() => request.socket.destroy())
      })
      // On a busy machine a client may take an idle connection up again at the moment when the server closes it.
      server.keepAliveTimeout = 0
      await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
      const base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`

      jest.resetModules()
      Object.assign(mockStarting, { base, storage, session: createSession(sessions, whileAlive) })
      const library = jest.requireActual<typeof Firebase>('firebase/app')
      const app: App = {
        auth: jest.requireActual('@/platform/auth'),
        store: jest.requireActual('@/platform/cloudStore'),
        async kill() {
          isAlive = false
          ends.delete(app.kill)
          server.closeAllConnections()
          server.close()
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

export async function until(holds: () => boolean | Promise<boolean>): Promise<void> {
  for (let tries = 0; tries < 1000 && !(await holds()); tries++) await new Promise((resolve) => setTimeout(resolve, 10))
  expect(await holds()).toBe(true)
}

const PATIENCE = 30_000

/**
 * The pauses of the library and the app, which are made for phones, pass twenty times as fast from here on. How long they
 * wait for an answer shrinks less: on a busy machine it comes late.
 */
export function hurry(): void {
  const { setTimeout: start } = globalThis
  globalThis.setTimeout = ((run: () => void, time = 0) =>
    start(run, time / (time < PATIENCE ? 20 : 4))) as typeof setTimeout
}
