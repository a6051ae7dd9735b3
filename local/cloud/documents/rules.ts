// What firestore.rules grants, for the store on this machine. Change both together.
import type { Filter } from './query'
import type { Fields } from './values'

const OWNER = 'userOwner/readAndWrite/'

/** A collection or document below one user's own id. */
function isOwn(uid: string, path: string): boolean {
  const [collection, owner, ...below] = path.slice(OWNER.length).split('/')
  return owner === uid && (collection === 'Favorites' || (collection === 'Settings' && below.length === 0))
}

const isBet = (path: string) => /^userOwner\/readAndWrite\/BetCardItems\/[^/]*$/.test(path)
const ownerOf = (fields: Fields) => fields.userId?.stringValue

export function mayRead(uid: string | undefined, path: string, stored: Fields | undefined): boolean {
  if (path.startsWith('public/')) return true
  if (!uid || !path.startsWith(OWNER)) return false
  return isBet(path) ? !stored || ownerOf(stored) === uid : isOwn(uid, path)
}

/** Without `next` the document is deleted. */
export function mayWrite(
  uid: string | undefined,
  path: string,
  stored: Fields | undefined,
  next: Fields | undefined,
): boolean {
  if (!uid || !path.startsWith(OWNER)) return false
  if (isBet(path)) return [stored, next].every((fields) => !fields || ownerOf(fields) === uid)
  return isOwn(uid, path)
}

/** A query must ask for nothing but what the user may read; `collection` ends with a slash. */
export function mayQuery(uid: string | undefined, collection: string, where: Filter | undefined): boolean {
  if (!isBet(collection)) return mayRead(uid, collection, undefined)
  const parts = where?.compositeFilter?.op === 'AND' ? where.compositeFilter.filters : [where]
  return parts.some((part) => {
    const filter = part?.fieldFilter
    return filter?.field.fieldPath === 'userId' && filter.op === 'EQUAL' && filter.value.stringValue === uid
  })
}
