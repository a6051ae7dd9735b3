// The transport under the Cloud Firestore client's streams: messages come in by POST and go out over one long GET,
// both numbered, so that a broken connection neither loses nor repeats one.
import { randomUUID } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody } from '../../http'

export interface Channel {
  /** As sent when the channel was opened, names in lower case. */
  headers: Record<string, string>
  push(message: object): void
}

export interface ChannelService {
  receive(message: unknown): void
  closed?(): void
}

interface Session {
  service: ChannelService
  /** Messages that the client has not acknowledged. */
  outgoing: { id: number; text: string }[]
  lastId: number
  /** Up to which message the present GET has carried them. */
  carried: number
  /** How many the client has sent; a repeated POST tells its numbers again. */
  received: number
  back?: { response: ServerResponse; endsAfterMessage: boolean }
  lastSeen: number
}

const PROTOCOL_VERSION = 8
const HEARTBEAT = 20_000
const ABANDONED_AFTER = 90_000

/** The client counts characters as its own texts do. */
const framed = (text: string) => `${text.length}\n${text}`

function readHeaders(text: string | null): Record<string, string> {
  const lines = (text ?? '').split('\r\n').filter(Boolean)
  return Object.fromEntries(
    lines.map((line) => {
      const colon = line.indexOf(':')
      return [line.slice(0, colon).toLowerCase(), line.slice(colon + 1).trim()]
    }),
  )
}

export function createWebChannels(open: (channel: Channel) => ChannelService) {
  const sessions = new Map<string, Session>()

  function close(id: string) {
    const session = sessions.get(id)
    sessions.delete(id)
    session?.back?.response.end()
    session?.service.closed?.()
  }

  const tending = setInterval(() => {
    for (const [id, session] of sessions) {
      if (session.back) push(session, ['noop'])
      else if (Date.now() - session.lastSeen > ABANDONED_AFTER) close(id)
    }
  }, HEARTBEAT)

  function push(session: Session, payload: unknown[]) {
    const id = ++session.lastId
    session.outgoing.push({ id, text: JSON.stringify([id, payload]) })
    flush(session)
  }

  function flush(session: Session) {
    const waiting = session.outgoing.filter(({ id }) => id > session.carried)
    if (!session.back || waiting.length === 0) return
    session.carried = session.lastId
    const { response, endsAfterMessage } = session.back
    response.write(framed(`[${waiting.map(({ text }) => text).join(',')}]`))
    if (endsAfterMessage) {
      session.back = undefined
      response.end()
    }
  }

  function acknowledge(session: Session, upTo: string | null) {
    session.lastSeen = Date.now()
    if (upTo) session.outgoing = session.outgoing.filter(({ id }) => id > Number(upTo))
  }

  function receive(session: Session, form: URLSearchParams) {
    const first = Number(form.get('ofs') ?? 0)
    for (let index = 0; index < Number(form.get('count') ?? 0); index++) {
      if (first + index < session.received) continue
      session.received = first + index + 1
      session.service.receive(JSON.parse(form.get(`req${index}___data__`) ?? '{}'))
    }
  }

  function start(response: ServerResponse, form: URLSearchParams) {
    const id = randomUUID()
    const session: Session = {
      service: { receive() {} },
      outgoing: [],
      lastId: 0,
      carried: 0,
      received: 0,
      lastSeen: Date.now(),
    }
    sessions.set(id, session)
    session.service = open({
      headers: readHeaders(form.get('headers')),
      push: (message) => push(session, [message]),
    })
    response.setHeader('X-HTTP-Session-Id', id)
    response.end(framed(JSON.stringify([[0, ['c', id, '', PROTOCOL_VERSION, 12, 30_000]]])))
    receive(session, form)
  }

  function attachBack(session: Session, response: ServerResponse, url: URL) {
    session.back?.response.end()
    const back = { response, endsAfterMessage: url.searchParams.get('CI') === '1' }
    session.back = back
    // What the connection before carried may never have arrived.
    session.carried = Number(url.searchParams.get('AID') ?? 0)
    response.on('close', () => {
      if (session.back === back) session.back = undefined
      session.lastSeen = Date.now()
    })
    response.flushHeaders()
    flush(session)
  }

  return {
    async handle(request: IncomingMessage, response: ServerResponse, url: URL): Promise<true> {
      const id = url.searchParams.get('SID')
      response.setHeader('content-type', 'text/plain; charset=utf-8')
      response.setHeader('cache-control', 'no-store')
      if (url.searchParams.get('TYPE') === 'terminate') {
        close(id ?? '')
        response.end()
        return true
      }
      const form = new URLSearchParams(request.method === 'POST' ? await readBody(request) : '')
      if (!id) {
        start(response, form)
        return true
      }
      const session = sessions.get(id)
      if (!session) {
        response.writeHead(400).end('Unknown SID')
        return true
      }
      acknowledge(session, url.searchParams.get('AID'))
      if (request.method === 'GET') {
        attachBack(session, response, url)
      } else {
        response.end(framed(JSON.stringify([session.back ? 1 : 0, session.lastId, 0])))
        receive(session, form)
      }
      return true
    },
    close() {
      clearInterval(tending)
      for (const id of [...sessions.keys()]) close(id)
    },
  }
}
