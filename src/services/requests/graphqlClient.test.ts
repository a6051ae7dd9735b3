/*
 * Runs GraphqlClient against a real HTTP server on this machine, so that address, headers and
 * errors come from actual requests. The server records what arrives and replies with whatever
 * `answer` holds at that moment, so a test sets it before calling the shared client.
 */
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createCancelSource, isCancel } from '@/platform/http'
import { GraphqlClient } from './graphqlClient'

let requests: IncomingMessage[] = []
let answer = { status: 200, body: '{}' }
/**
 * A browser-like environment may send an OPTIONS request ahead of a cross-origin one with such
 * headers. It gets an empty 204 and isn't recorded, so `requests[0]` is the query itself.
 */
const server = createServer((request, response) => {
  const isPreflight = request.method === 'OPTIONS'
  if (!isPreflight) requests.push(request)
  response.writeHead(isPreflight ? 204 : answer.status, {
    'access-control-allow-origin': '*',
    'access-control-allow-headers': 'authorization, content-type, site-domain',
  })
  response.end(isPreflight ? undefined : answer.body)
})

let client: GraphqlClient

beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the client can be created only when the server is
  // listening.
  await new Promise<void>((resolve) => server.listen(0, resolve))
  client = new GraphqlClient(`http://localhost:${(server.address() as AddressInfo).port}/odds`, true)
  client.setHeader('Content-Type', 'application/json')
  client.setHeaders({ Authorization: 'gateway secret' })
})

afterAll(() => server.close())

// Only the record is emptied; `answer` keeps its last value from test to test.
beforeEach(() => {
  requests = []
})

test('sends the filled query with its headers, and gives back the answer as it is', async () => {
  const body = { data: { events: [1], other: null }, errors: [{ message: 'half' }] }
  answer = { status: 200, body: JSON.stringify(body) }
  // In a URL a bare `&` would end the query and `+` would turn into a blank, while the quotes have
  // to be escaped for GraphQL.
  const received = await client.graphiqlGet('odds-v2-service', '{ events(name: <name>) }', { name: 'A & B + "C"' })
  const { url, headers } = requests[0]
  const address = new URL(url ?? '', 'http://localhost')
  expect(address.pathname).toBe('/odds/odds-v2-service')
  expect(address.searchParams.get('query')).toBe('{ events(name: "A & B + \\"C\\"") }')
  expect(headers).toMatchObject({ authorization: 'gateway secret', 'content-type': 'application/json' })
  // Errors beside data don't reject at this level; a caller such as askOdds judges them.
  expect(received.data).toEqual(body)
})

test('a failure tells status and query, but not the credentials', async () => {
  answer = { status: 500, body: 'down' }
  // Turns the rejection into a value to look at. If the request succeeded, the answer would land
  // here and fail the match below.
  const error = await client.graphiqlGet('odds-v2-service', '{ events }').catch((reason: unknown) => reason)
  expect(error).toMatchObject({ response: { status: 500 }, config: { params: { query: '{ events }' } } })
  expect(isCancel(error)).toBe(false)
  const { response, config } = error as { response: object; config: object }
  expect(JSON.stringify([response, config])).not.toContain('secret')
})

test('a cancelled request is told from a failed one', async () => {
  const source = createCancelSource()
  const request = client.graphiqlGet('odds-v2-service', '{ events }', {}, { cancelToken: source.token })
  // Comes before the request is awaited, so it is still under way when it gets cancelled.
  source.cancel()
  expect(isCancel(await request.catch((reason: unknown) => reason))).toBe(true)
})
