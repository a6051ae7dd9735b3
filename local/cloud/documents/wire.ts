// The requests that the Firebase library's Cloud Firestore client makes: two kinds of streams, and single calls.
import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody, sendJson } from '../../http'
import { openListenStream } from './listenStream'
import { collectionOf, runQuery, type StructuredQuery } from './query'
import { mayQuery, mayRead } from './rules'
import { pathOf, StoreError, type DocumentStore, type WireWrite } from './store'
import { createWebChannels, type Channel, type ChannelService } from './webChannel'
import { toWireDocument } from './wireDocument'

const STREAM_PATH = '/google.firestore.v1.Firestore/'
const CALL_PATH = /^\/v1\/(projects\/[^/]+\/databases\/[^/]+\/documents)(?:\/(.*))?:(\w+)$/

/** Numbers that the wire gives to the refusals, and the HTTP status of a single call. */
const STATUS_CODES = {
  INVALID_ARGUMENT: { code: 3, http: 400 },
  NOT_FOUND: { code: 5, http: 404 },
  ALREADY_EXISTS: { code: 6, http: 409 },
  PERMISSION_DENIED: { code: 7, http: 403 },
  FAILED_PRECONDITION: { code: 9, http: 400 },
  UNAUTHENTICATED: { code: 16, http: 401 },
}

interface CallBody {
  writes?: WireWrite[]
  documents?: string[]
  structuredQuery?: StructuredQuery
  structuredAggregationQuery?: { structuredQuery: StructuredQuery; aggregations: { alias: string; count?: object }[] }
}

const toWireError = (error: unknown) => {
  const { status, message } = error instanceof StoreError ? error : new StoreError('INVALID_ARGUMENT', String(error))
  return { ...STATUS_CODES[status], status, message }
}

const toStreamError = (error: unknown) => {
  const { code, status, message } = toWireError(error)
  return { error: { code, status, message } }
}

/** `readUser` gives the user id that an authorization header stands for, and throws for one that is no good. */
export function createDocumentsWire(
  store: DocumentStore,
  readUser: (header: string | undefined) => string | undefined,
) {
  function openWriteStream(uid: string | undefined, channel: Channel): ChannelService {
    const streamToken = Buffer.from('local').toString('base64')
    return {
      receive(message) {
        const { writes } = message as { writes?: WireWrite[] }
        if (!writes) return channel.push({ streamId: 'local', streamToken })
        try {
          channel.push({ streamToken, ...store.commit(writes, uid) })
        } catch (error) {
          channel.push(toStreamError(error))
        }
      },
    }
  }

  const openStreams = (open: (uid: string | undefined, channel: Channel) => ChannelService) =>
    createWebChannels((channel) => {
      try {
        return open(readUser(channel.headers.authorization), channel)
      } catch (error) {
        channel.push(toStreamError(error))
        return { receive() {} }
      }
    })
  const listenChannels = openStreams((uid, channel) => openListenStream(store, uid, channel))
  const writeChannels = openStreams(openWriteStream)

  function query(uid: string | undefined, parent: string, structured: StructuredQuery) {
    if (!mayQuery(uid, collectionOf(parent, structured), structured.where)) {
      throw new StoreError('PERMISSION_DENIED', 'Missing or insufficient permissions.')
    }
    return runQuery(store.all(), parent, structured)
  }

  function call(operation: string, root: string, parent: string, body: CallBody, uid: string | undefined): unknown {
    const readTime = store.now()
    switch (operation) {
      case 'commit':
        return store.commit(body.writes ?? [], uid)
      case 'batchGet':
        return (body.documents ?? []).map((name) => {
          const document = store.get(pathOf(name))
          if (!mayRead(uid, pathOf(name), document?.fields)) {
            throw new StoreError('PERMISSION_DENIED', 'Missing or insufficient permissions.')
          }
          return document ? { found: toWireDocument(root, document), readTime } : { missing: name, readTime }
        })
      case 'runQuery': {
        const found = query(uid, parent, body.structuredQuery as StructuredQuery)
        return found.length > 0
          ? found.map((document) => ({ document: toWireDocument(root, document), readTime }))
          : [{ readTime }]
      }
      case 'runAggregationQuery': {
        const { structuredQuery, aggregations } = body.structuredAggregationQuery ?? {}
        if (!aggregations?.every(({ count }) => count)) {
          throw new StoreError('INVALID_ARGUMENT', 'The local document store only counts')
        }
        const count = { integerValue: String(query(uid, parent, structuredQuery as StructuredQuery).length) }
        const aggregateFields = Object.fromEntries(aggregations.map(({ alias }) => [alias, count]))
        return [{ result: { aggregateFields }, readTime }]
      }
      default:
        throw new StoreError('INVALID_ARGUMENT', `The local document store does not know "${operation}"`)
    }
  }

  return {
    async handle(request: IncomingMessage, response: ServerResponse, url: URL): Promise<boolean> {
      if (url.pathname === `${STREAM_PATH}Listen/channel`) return listenChannels.handle(request, response, url)
      if (url.pathname === `${STREAM_PATH}Write/channel`) return writeChannels.handle(request, response, url)
      const [, root, parent = '', operation] = decodeURIComponent(url.pathname).match(CALL_PATH) ?? []
      if (!operation) return false
      const text = await readBody(request)
      try {
        const uid = readUser(request.headers.authorization)
        return sendJson(response, call(operation, `${root}/`, parent, JSON.parse(text || '{}') as CallBody, uid))
      } catch (error) {
        const { http, status, message } = toWireError(error)
        return sendJson(response, { error: { code: http, status, message } }, http)
      }
    },
    close() {
      listenChannels.close()
      writeChannels.close()
    },
  }
}
