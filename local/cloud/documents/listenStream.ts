import type { Channel, ChannelService } from './webChannel'
import { collectionOf, runQuery, type StructuredQuery } from './query'
import { mayQuery, mayRead } from './rules'
import { pathOf, type DocumentStore } from './store'
import type { StoredDocument } from './values'
import { toWireDocument } from './wireDocument'

interface Target {
  targetId: number
  query?: { parent: string; structuredQuery: StructuredQuery }
  documents?: { documents: string[] }
  resumeToken?: string
}

interface ListenRequest {
  database?: string
  addTarget?: Target
  removeTarget?: number
}

interface Followed {
  /** Paths that begin so concern the target. */
  interests: string[]
  find: () => StoredDocument[]
  /** What the client holds: path and time of the last change. */
  sent: Map<string, string>
}

/** The client expects the answer to its own write before the snapshot that the write causes. */
const AFTER_THE_ANSWER = 5

/** Live queries: each target is a query or a list of documents, told in full first and then change by change. */
export function openListenStream(store: DocumentStore, uid: string | undefined, channel: Channel): ChannelService {
  const targets = new Map<number, Followed>()
  let root = ''

  const isGranted = ({ query, documents }: Target) =>
    query
      ? mayQuery(uid, collectionOf(pathOf(query.parent), query.structuredQuery), query.structuredQuery.where)
      : (documents?.documents ?? []).every((name) => mayRead(uid, pathOf(name), store.get(pathOf(name))?.fields))

  function follow({ query, documents }: Target): Followed {
    if (query) {
      const parent = pathOf(query.parent)
      return {
        interests: [collectionOf(parent, query.structuredQuery)],
        find: () => runQuery(store.all(), parent, query.structuredQuery),
        sent: new Map(),
      }
    }
    const paths = (documents?.documents ?? []).map(pathOf)
    return {
      interests: paths,
      find: () => paths.flatMap((path) => store.get(path) ?? []),
      sent: new Map(),
    }
  }

  function tellChanges(targetId: number, target: Followed) {
    const readTime = store.now()
    const found = new Map(target.find().map((document) => [document.path, document]))
    for (const document of found.values()) {
      if (target.sent.get(document.path) === document.updateTime) continue
      channel.push({ documentChange: { document: toWireDocument(root, document), targetIds: [targetId] } })
    }
    for (const path of target.sent.keys()) {
      if (found.has(path)) continue
      const gone = { document: root + path, readTime, removedTargetIds: [targetId] }
      channel.push(store.get(path) ? { documentRemove: gone } : { documentDelete: gone })
    }
    target.sent = new Map([...found.values()].map(({ path, updateTime }) => [path, updateTime]))
    return { readTime, resumeToken: Buffer.from(readTime).toString('base64') }
  }

  /** What a client that comes back has from before. */
  function findHeld(target: Followed, resumeToken: string): Followed['sent'] {
    const lastTime = Buffer.from(resumeToken, 'base64').toString()
    const held = target.find().filter(({ updateTime }) => updateTime <= lastTime)
    return new Map(held.map(({ path, updateTime }) => [path, updateTime]))
  }

  /** Without target ids: everything up to this time has been told. */
  const tellConsistent = (moment: { readTime: string; resumeToken: string }) =>
    channel.push({ targetChange: { targetChangeType: 'NO_CHANGE', targetIds: [], ...moment } })

  function add(target: Target) {
    const { targetId } = target
    if (!isGranted(target)) {
      const cause = { code: 7, message: 'Missing or insufficient permissions.' }
      channel.push({ targetChange: { targetChangeType: 'REMOVE', targetIds: [targetId], cause } })
      return
    }
    channel.push({ targetChange: { targetChangeType: 'ADD', targetIds: [targetId] } })
    const followed = follow(target)
    targets.set(targetId, followed)
    if (target.resumeToken) followed.sent = findHeld(followed, target.resumeToken)
    const moment = tellChanges(targetId, followed)
    // Which documents went while the client was away isn't known any more: by their number it sees whether any did.
    if (target.resumeToken) channel.push({ filter: { targetId, count: followed.sent.size } })
    for (const name of target.documents?.documents ?? []) {
      if (store.get(pathOf(name))) continue
      channel.push({ documentDelete: { document: name, readTime: moment.readTime, removedTargetIds: [targetId] } })
    }
    channel.push({ targetChange: { targetChangeType: 'CURRENT', targetIds: [targetId], ...moment } })
    tellConsistent(moment)
  }

  // Many documents written at once are told together.
  let changed: string[] = []
  const tellChanged = () => {
    const paths = changed
    changed = []
    for (const [targetId, target] of targets) {
      if (!paths.some((path) => target.interests.some((interest) => path.startsWith(interest)))) continue
      tellConsistent(tellChanges(targetId, target))
    }
  }
  const stopWatching = store.watch((paths) => {
    if (changed.length === 0) setTimeout(tellChanged, AFTER_THE_ANSWER)
    changed.push(...paths)
  })

  return {
    receive(message) {
      const { database, addTarget, removeTarget } = message as ListenRequest
      if (database) root = `${database}/documents/`
      if (addTarget) add(addTarget)
      if (removeTarget) {
        targets.delete(removeTarget)
        channel.push({ targetChange: { targetChangeType: 'REMOVE', targetIds: [removeTarget] } })
      }
    },
    closed: stopWatching,
  }
}
