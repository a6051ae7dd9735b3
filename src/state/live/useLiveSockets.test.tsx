/*
 * Runs the hook against a real socket.io server in the same process, so joining, leaving, catching
 * up and pushing pass through a real connection. The server notes each message in `received`,
 * answers with `missed` after `answerDelay`, and keeps the open connections in `sockets`. Tests
 * steer these shared variables, so each one unmounts at its end, and the next begins only when no
 * socket is left.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { act, configure, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { Server, type Socket } from 'socket.io'
import { AppStateContext } from '@/platform/appState'
import { appConfig } from '@/platform/config'
import type { LiveUpdateBatch, SubscriptionRequest } from '@/services/live/subscriptionTypes'
import type { useLiveSockets as UseLiveSockets } from './useLiveSockets'
import type { MaxSequences } from '@/services/maxSequences'

// The web sockets of jsdom don't reach a server that runs in the same test.
jest.mock('socket.io-client', () => {
  // The genuine client is used; only its transport is replaced, and `transports` comes last so
  // that it wins over the caller's options.
  const { io } = jest.requireActual('socket.io-client')
  return { io: (address: string, options: object) => io(address, { ...options, transports: ['polling'] }) }
})

const LIMIT = 60_000

// Other work on the machine makes everything slower, and mustn't make a gap longer.
configure({ asyncUtilTimeout: 20_000 })
/**
 * `Date.now` stands still until `letTimePass` moves it one millisecond beyond the limit. Timers
 * aren't mocked, so flushing and waiting go on in real time.
 */
let clock = Date.now()
jest.spyOn(Date, 'now').mockImplementation(() => clock)
const letTimePass = () => (clock += LIMIT + 1)

type Received = { name: string; args: unknown[] }

const http = createServer()
const server = new Server(http, { transports: ['polling'], cors: { origin: '*' } })
let received: Received[] = []
let sockets: Socket[] = []
let missed: Record<string, unknown> = {}
let answerDelay = 0
/**
 * Filled in `beforeAll`, because the module reads the address and the longest gap from `appConfig`
 * once, when it is loaded. The import above brings only the type; a normal import would load it
 * too early.
 */
let useLiveSockets: typeof UseLiveSockets

beforeAll(async () => {
  server.on('connection', (socket) => {
    sockets.push(socket)
    socket.onAny((name: string, ...args: unknown[]) => {
      // When the sender wants an answer, socket.io passes a function as the last argument.
      const acknowledge = args.at(-1)
      // `missed` is read when the message arrives, not when the answer leaves, so a test can set
      // another answer for the next join while this one is still on its way.
      if (typeof acknowledge === 'function') setTimeout(acknowledge, answerDelay, missed)
      received.push({ name, args: args.filter((argument) => typeof argument !== 'function') })
    })
    socket.on('disconnect', () => {
      sockets = sockets.filter((other) => other !== socket)
    })
  })
  // Port 0 lets the system choose a free port, which is read back for the address below.
  await new Promise<void>((resolve) => http.listen(0, resolve))
  appConfig.endpoints = { liveOddsService: `http://localhost:${(http.address() as AddressInfo).port}` }
  appConfig.maxTimeForExecuteReconnect = LIMIT
  useLiveSockets = jest.requireActual('./useLiveSockets').useLiveSockets
})

afterAll(() => server.close())

beforeEach(async () => {
  // The last test's socket says goodbye when it closes.
  await waitFor(() => expect(sockets).toHaveLength(0))
  received = []
  missed = {}
  answerDelay = 0
})

const request: SubscriptionRequest = { event: ['101'], scores: ['101'], bestLines: ['10'] }
/**
 * One record shared by all renders: a new object with the same content would make the hook join
 * anew.
 */
const maxSequences = { events: { maxSequence: 0 } }
const names = () => received.map(({ name }) => name)
const wait = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)))

function start(initial: { subscriptionRequest?: SubscriptionRequest; maxSequences?: MaxSequences } = {}) {
  let appState = 'active'
  const onUpdate = jest.fn<void, [LiveUpdateBatch]>()
  const onReconnect = jest.fn<void, [boolean]>()
  const store = createStore(() => ({ logger: { liveUpdateLog: {} } }))
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AppStateContext.Provider value={appState}>{children}</AppStateContext.Provider>
    </Provider>
  )
  const props = { key: 'Test', subscriptionRequest: request, maxSequences, onUpdate, onReconnect, ...initial }
  const hook = renderHook((input: typeof props) => useLiveSockets(input), { wrapper, initialProps: props })
  return {
    onUpdate,
    onReconnect,
    // Changes are laid over the starting props, not over the last ones, so `update({})` goes back
    // to the start. `setAppState` does so too.
    update: (changes: Partial<typeof props>) => hook.rerender({ ...props, ...changes }),
    setAppState(state: string) {
      // The wrapper reads this variable while it renders, so the new state reaches the hook only
      // through the rerender that follows.
      appState = state
      hook.rerender(props)
    },
    unmount: hook.unmount,
  }
}

test('catches up at once, then hands over what is pushed in batches', async () => {
  // Best lines come nested, one list inside each entry, and must reach the callback as a single
  // flat list.
  missed = {
    events: { data: { events: [{ eid: 101, sequence: 1 }], maxSequence: 1 } },
    bestLines: { data: { bestLines: [{ bestLines: [{ lineid: 1 }] }, { bestLines: [{ lineid: 2 }] }] } },
  }
  const { onUpdate, unmount } = start()
  await waitFor(() => expect(onUpdate).toHaveBeenCalledTimes(1))
  expect(onUpdate).toHaveBeenLastCalledWith({
    events: [{ eid: 101, sequence: 1 }],
    scores: [],
    bestLines: [{ lineid: 1 }, { lineid: 2 }],
  })
  // Event and scores both name game 101, yet it is sent once under `eid`; best lines go under
  // `cid`. The max sequences tell the server where to catch up from.
  expect(received[0].args).toEqual([
    { eid: ['101'], cid: ['10'] },
    [
      { keys: ['eid'], subscriptions: ['events'] },
      { keys: ['eid'], subscriptions: ['scores'] },
      { keys: ['cid'], subscriptions: ['bestLines'], deepSubscriptions: ['bestLines'] },
    ],
    maxSequences,
  ])

  // A first message leaves at once, and all others together with the next answer to a poll.
  sockets[0].emit('bestLines', {})
  sockets[0].emit('scores', { val: 1 })
  sockets[0].emit('scores', { val: 2 })
  // Neither this null nor the empty object sent first holds a row, and neither may leave a trace
  // in the batch.
  sockets[0].emit('scores', null)
  sockets[0].emit('bestLines', { bestLines: [{ lineid: 3 }] })
  await waitFor(() => expect(onUpdate).toHaveBeenCalledTimes(2))
  expect(onUpdate).toHaveBeenLastCalledWith({
    events: [],
    scores: [{ val: 1 }, { val: 2 }],
    bestLines: [{ lineid: 3 }],
  })
  // Longer than two flush intervals of 100 ms: rows already handed over mustn't come again, nor
  // may an empty batch.
  await wait(250)
  expect(onUpdate).toHaveBeenCalledTimes(2)

  unmount()
  await waitFor(() => expect(sockets).toHaveLength(0))
})

test('leaves with the old values before it joins with the new ones', async () => {
  const { update, unmount } = start()
  await waitFor(() => expect(names()).toEqual(['join-event']))
  update({ subscriptionRequest: { event: ['102'] } })
  await waitFor(() => expect(names()).toEqual(['join-event', 'leave-events', 'join-event']))
  // The leave must carry the old values: it comes from the cleanup of the effect, which still
  // holds the former subscription.
  expect(received.map(({ args }) => args[0])).toEqual([
    { eid: ['101'], cid: ['10'] },
    { eid: ['101'], cid: ['10'] },
    { eid: ['102'] },
  ])
  unmount()
})

test('an answer that comes after another join is dropped', async () => {
  answerDelay = 150
  missed = { events: { data: { events: [{ eid: 101 }] } } }
  const { onUpdate, update, unmount } = start()
  await waitFor(() => expect(names()).toEqual(['join-event']))
  // The first join's answer is already fixed to game 101 and leaves 150 ms after that join. Only
  // the second join, made meanwhile, gets 102.
  missed = { events: { data: { events: [{ eid: 102 }] } } }
  update({ subscriptionRequest: { event: ['102'] } })
  await waitFor(() => expect(onUpdate).toHaveBeenCalled())
  await wait(50)
  expect(onUpdate.mock.calls).toEqual([[{ events: [{ eid: 102 }] }]])
  unmount()
})

test.each([
  ['no max sequences', { maxSequences: {} }],
  ['a max sequence without a number', { maxSequences: { events: { maxSequence: 4 }, scores: { maxSequence: null } } }],
  ['an empty channel list', { subscriptionRequest: { event: ['101'], statistics: [] } }],
  ['a malformed channel', { subscriptionRequest: { statistics: ['101-wlp-result'] } }],
])('stays silent with %s', async (_, input) => {
  const { unmount } = start(input)
  // Waits for the connection first, as silence proves nothing before a join could have been sent.
  await waitFor(() => expect(sockets).toHaveLength(1))
  await wait(50)
  expect(names()).toEqual([])
  unmount()
})

test('closes in the background and rejoins once on return, but after too long a gap leaves it to a reload', async () => {
  const { onReconnect, setAppState, update, unmount } = start()
  await waitFor(() => expect(names()).toEqual(['join-event']))

  setAppState('background')
  await waitFor(() => expect(sockets).toHaveLength(0))
  // Another record and then the first one again, both while closed: neither may add a join to the
  // single one on return.
  update({ maxSequences: { events: { maxSequence: 5 } } })
  update({})
  setAppState('active')
  expect(onReconnect).toHaveBeenLastCalledWith(false)
  await waitFor(() => expect(names()).toEqual(['join-event', 'join-event']))

  setAppState('background')
  // Now the gap is 60,001 ms, over the limit. The socket opens again but sends no join, so the
  // count stays at two.
  letTimePass()
  setAppState('active')
  expect(onReconnect).toHaveBeenLastCalledWith(true)
  await waitFor(() => expect(sockets).toHaveLength(1))
  await wait(50)
  expect(names()).toHaveLength(2)

  // A new record is what a reload brings, and it ends the waiting: the hook leaves and joins with
  // it.
  update({ maxSequences: { events: { maxSequence: 9 } } })
  await waitFor(() => expect(names().slice(2)).toEqual(['leave-events', 'join-event']))
  unmount()
})

test('an app that was only covered for a moment has missed nothing', async () => {
  const { onReconnect, setAppState, unmount } = start()
  await waitFor(() => expect(names()).toEqual(['join-event']))
  // Time passes while the connection is still open. Only a lost connection starts a gap, and
  // 'inactive' doesn't close it.
  letTimePass()
  setAppState('inactive')
  setAppState('active')
  await wait(50)
  expect(onReconnect).not.toHaveBeenCalled()
  expect(names()).toEqual(['join-event'])
  unmount()
})

test('a second loss counts from the first one while what was missed has not been loaded', async () => {
  const { onReconnect, setAppState, unmount } = start()
  await waitFor(() => expect(names()).toEqual(['join-event']))
  setAppState('background')
  letTimePass()
  setAppState('active')
  // No time passes during this second loss, so counted by itself it would give false. The rows
  // missed in the first are still not loaded, hence true again.
  setAppState('background')
  setAppState('active')
  expect(onReconnect.mock.calls).toEqual([[true], [true]])
  unmount()
})

// Both endings are tried since the socket.io client reconnects by itself after a lost transport,
// but not after the server has ended the socket.
test.each([
  ['was lost', (socket: Socket) => socket.conn.close()],
  ['was ended by the server', (socket: Socket) => socket.disconnect(true)],
])('rejoins when the connection %s', async (_, end) => {
  const { onReconnect, unmount } = start()
  await waitFor(() => expect(names()).toEqual(['join-event']))
  end(sockets[0])
  await waitFor(() => expect(onReconnect).toHaveBeenCalledTimes(1))
  await waitFor(() => expect(names()).toEqual(['join-event', 'join-event']))
  unmount()
})
