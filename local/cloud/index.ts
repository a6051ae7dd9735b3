import type { Handler } from '../http'
import { createAccounts, type Account } from './accounts/accounts'
import { createTokens } from './accounts/tokens'
import { createAccountsWire } from './accounts/wire'
import { createDocumentStore, StoreError } from './documents/store'
import type { StoredDocument } from './documents/values'
import { toFields } from './documents/values'
import { createDocumentsWire } from './documents/wire'
import { openDataFile } from './dataFile'
import { seedLeaderboards } from './seedLeaderboards'

interface StoredData {
  tokenKey: string
  accounts: Account[]
  documents: StoredDocument[]
}

export interface CloudServices {
  handle: Handler
  accounts: {
    /** Gives the address an account with this password, or its account a new password. */
    setPassword(email: string, password: string): Promise<'created' | 'changed'>
    exists(email: string): boolean
  }
  documents: {
    /** Writes past the access rules, as the programs do that fill the public part. `path` is names joined by "/". */
    put(path: string, fields: object): void
    /** Changes these fields of a document in the same way, and keeps its others. */
    change(path: string, fields: object): void
    /** The documents of a collection; `path` ends with a slash. */
    list(path: string): StoredDocument[]
  }
  close(): Promise<void>
}

/** Accounts and documents, on the wire of the Firebase library's client. Without a file they last as long as the process. */
export function createCloudServices({ dataFile, now }: { dataFile?: string; now?: number } = {}): CloudServices {
  const file = openDataFile<StoredData>(dataFile, () => ({
    tokenKey: tokens.key,
    accounts: accounts.all(),
    documents: [...documents.all()],
  }))
  const tokens = createTokens(file.stored?.tokenKey)
  const accounts = createAccounts(file.stored?.accounts)
  const documents = createDocumentStore(file.stored?.documents)
  documents.watch(file.changed)
  if (!file.stored) seedLeaderboards(documents, accounts, now)

  const accountsWire = createAccountsWire({ accounts, tokens, changed: file.changed })
  const documentsWire = createDocumentsWire(documents, (header) => {
    if (!header) return undefined
    const uid = tokens.read(header.replace(/^Bearer /i, ''))?.user_id
    // The client then fetches another token, where a refusal would be the end of its write.
    if (!uid) throw new StoreError('UNAUTHENTICATED', 'The token is too old or was not made here.')
    return accounts.get(uid) ? uid : undefined
  })

  return {
    handle: async (request, response, url) =>
      (await accountsWire(request, response, url)) || (await documentsWire.handle(request, response, url)),
    accounts: {
      async setPassword(email, password) {
        const known = accounts.findByEmail(email)
        const account = known ?? accounts.create()
        try {
          accounts.giveEmail(account, email)
          accounts.givePassword(account, password)
        } catch (error) {
          if (!known) accounts.delete(account.localId)
          throw error
        }
        file.changed()
        return known ? 'changed' : 'created'
      },
      exists: (email) => accounts.findByEmail(email) !== undefined,
    },
    documents: {
      put: (path, fields) => documents.put(path, toFields(fields)),
      change: (path, fields) => documents.put(path, { ...documents.get(path)?.fields, ...toFields(fields) }),
      list: (path) => [...documents.all()].filter((document) => document.path.startsWith(path)),
    },
    async close() {
      documentsWire.close()
      file.close()
    },
  }
}
