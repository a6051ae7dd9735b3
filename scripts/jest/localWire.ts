// The local services in the process of a test: what they answer and push goes through the test's hands, without a network
// between. They stand in for all that the app's requests, sockets, sign-in and cloud store reach. To be imported first.
import { createOddsServices } from '@local/odds'
import type { AxiosStatic, InternalAxiosRequestConfig } from 'axios'
import type { QueryPlan } from '@/platform/cloudStore/references'
import type { Game } from './places'

type Fields = Record<string, unknown>
type Listener = (message: unknown) => void
type Join = (...request: unknown[]) => void

interface MockSocket {
  join?: Join
  listeners: Map<string, Listener>
}

const mockRooms = new Map<string, Set<MockSocket>>()
const mockServer: { accept?: (socket: object) => void } = {}
let mockSteps: (() => void)[] = []

const mockWire = {
  /** The test replaces these two to change what comes. */
  toAnswer: async (data: unknown): Promise<unknown> => data,
  // Runs once for each socket that listens to the update, and not at all for a socket without a
  // listener, since the optional call then skips its arguments.
  toRow: (_update: string, row: unknown): unknown => row,
  settings: {} as Fields,
  bets: [] as Fields[],
  /** Lets games go on to the present time, and prices move. Who listens hears of it. */
  play() {
    // A step has all of its ten turns before the next step gets its first.
    for (const step of mockSteps) for (let turn = 0; turn < 10; turn++) step()
  },
}
export const wire = mockWire

jest.mock('@local/odds/live/ticker', () => {
  const { Ticker } = jest.requireActual('@local/odds/live/ticker')
  class StillTicker extends Ticker {
    repeat(_time: number, step: () => void) {
      // The interval is dropped and no timer starts, so nothing moves until the test calls `play`.
      mockSteps.push(step)
    }
  }
  return { Ticker: StillTicker }
})

jest.mock('socket.io', () => ({
  Server: class {
    sockets = { adapter: { rooms: mockRooms } }
    on(_name: string, accept: (socket: object) => void) {
      mockServer.accept = accept
    }
    to(room: string) {
      const emit = (update: string, row: unknown) => {
        for (const { listeners } of mockRooms.get(room) ?? []) listeners.get(update)?.(mockWire.toRow(update, row))
      }
      return { emit }
    }
  },
}))

jest.mock('@/platform/socket', () => ({
  createSocket() {
    const socket: MockSocket = { listeners: new Map() }
    const leave = () => {
      // A room goes with its last member, so the map that the server sees as `adapter.rooms` holds
      // no empty rooms.
      for (const [room, members] of mockRooms) if (members.delete(socket) && !members.size) mockRooms.delete(room)
    }
    // The server's handler must be registered by now, so `startOdds` comes before the app creates
    // its socket. Otherwise `join` stays unset and a join request does nothing.
    mockServer.accept?.({
      on: (name: string, join: Join) => name === 'join-event' && (socket.join = join),
      join: (room: string) => void mockRooms.set(room, (mockRooms.get(room) ?? new Set()).add(socket)),
    })
    return {
      open() {},
      close: leave,
      // One listener for each name: a second one replaces the first.
      on: (name: string, listener: Listener) => void socket.listeners.set(name, listener),
      removeAllListeners: () => socket.listeners.clear(),
      // Any message other than a join takes the socket out of all its rooms.
      emit: (name: string, ...request: unknown[]) => (name === 'join-event' ? socket.join?.(...request) : leave()),
    }
  },
}))

jest.mock('@/platform/auth', () => ({
  ...jest.requireActual('@/platform/auth/types'),
  getCurrentUser: async () => ({ uid: 'ann', email: 'ann@x.org', isAnonymous: false, providerData: [] }),
  onAuthStateChanged: () => () => {},
}))

jest.mock('@/platform/cloudStore/client', () => {
  const toDocument = (id: string, fields: Fields) => ({ id, exists: true, data: () => fields })
  const readQuery = ({ path }: QueryPlan) => {
    const rows = path.endsWith('BetCardItems') ? mockWire.bets : []
    const docs = rows.map((row) => toDocument(`${String(row.id)}_${String(row.betId)}`, row))
    const docChanges = () => docs.map((doc) => ({ type: 'added', doc }))
    return { docs, docChanges, size: docs.length, empty: !docs.length, forEach: docs.forEach.bind(docs) }
  }
  const listen = (plan: QueryPlan, next: (snapshot: object) => void) => {
    // The listener hears once, before `listen` returns, and gets the rows of that moment. A later
    // change of `wire.bets` reaches only new queries.
    next(readQuery(plan))
    return () => {}
  }
  return {
    ready: async () => {},
    write: async () => {},
    readDocument: async (path: string) => toDocument(path, path.includes('/Settings/') ? mockWire.settings : {}),
    readQuery: async (plan: QueryPlan) => readQuery(plan),
    listenToDocument: () => () => {},
    listenToQuery: listen,
    listenInFull: listen,
  }
})

let odds: ReturnType<typeof createOddsServices>

/** Services that know of no former ones. Gives the games of today. */
export function startOdds(): Game[] {
  // Emptied before the new services are made, so that their steps land in the new list and `play`
  // no longer moves the former ones. Settings, bets and the two replaceable functions stay as the
  // test left them.
  mockSteps = []
  mockRooms.clear()
  odds = createOddsServices({ accounts: { setPassword: async () => 'changed', exists: () => true } })
  odds.attachSocket({} as never)
  return odds.control({ find: {} }).events as Game[]
}

async function ask({ url, params }: InternalAxiosRequestConfig) {
  const address = new URL(url ?? '')
  for (const [name, value] of Object.entries(params ?? {})) address.searchParams.set(name, String(value))
  const answer = { status: 0, text: '' }
  const response = {
    writeHead: (status: number) => void (answer.status = status),
    end: (text: string) => void (answer.text = text),
  }
  await odds.handle({ headers: {} } as never, response as never, address)
  // The status starts at 0, so a handler that never writes a head fails here too. The app gets a
  // plain error with the answer's text, without the `response` that axios adds to its own.
  if (answer.status !== 200) throw new Error(answer.text)
  return answer.text
}

// Axios copies its defaults when an instance is created, so instances made before this line would
// keep the real adapter.
jest.requireActual<AxiosStatic>('axios').defaults.adapter = async (config) => {
  const text = await ask(config)
  const isQuery = Boolean(config.params?.query)
  // Only `data` of a query's answer is kept, after the test had its say. It goes back as text,
  // which axios then parses as it would a real answer.
  const data = isQuery ? JSON.stringify({ data: await wire.toAnswer(JSON.parse(text).data) }) : text
  return { data, config, status: 200, statusText: '', headers: {} }
}
