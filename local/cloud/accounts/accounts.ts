import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'

export interface Provider {
  providerId: string
  /** The provider's own id of the user. */
  rawId: string
  email?: string
  displayName?: string
  photoUrl?: string
}

export interface Account {
  localId: string
  email?: string
  displayName?: string
  photoUrl?: string
  password?: { salt: string; hash: string }
  providers: Provider[]
  createdAt: number
  lastLoginAt: number
  refreshToken: string
}

/** A refusal under the name by which the wire knows it. */
export class AccountError extends Error {}

const randomId = (bytes: number) => randomBytes(bytes).toString('base64url')
const hashOf = (password: string, salt: string) => scryptSync(password, salt, 32).toString('base64url')
export const isEmail = (text: string): boolean => /^[^@\s]+@[^@\s]+$/.test(text.trim())
const normalise = (email: string) => email.trim().toLowerCase()

export function createAccounts(stored: Account[] = []) {
  const byId = new Map(stored.map((account) => [account.localId, account]))

  const findByEmail = (email: string) => {
    const wanted = normalise(email)
    return [...byId.values()].find((account) => account.email === wanted)
  }

  const create = (fields: Partial<Account> = {}): Account => {
    const account: Account = {
      localId: randomId(21),
      providers: [],
      createdAt: Date.now(),
      lastLoginAt: Date.now(),
      refreshToken: randomId(32),
      ...fields,
    }
    byId.set(account.localId, account)
    return account
  }

  const givePassword = (account: Account, password: string) => {
    if (password.length < 6) throw new AccountError('WEAK_PASSWORD : Password should be at least 6 characters')
    const salt = randomId(12)
    account.password = { salt, hash: hashOf(password, salt) }
  }

  const giveEmail = (account: Account, email: string) => {
    if (!isEmail(email)) throw new AccountError('INVALID_EMAIL')
    const owner = findByEmail(email)
    if (owner && owner !== account) throw new AccountError('EMAIL_EXISTS')
    account.email = normalise(email)
  }

  return {
    all: () => [...byId.values()],
    get: (localId: string) => byId.get(localId),
    findByEmail,
    findByRefreshToken: (token: string) => [...byId.values()].find((account) => account.refreshToken === token),
    create,
    givePassword,
    giveEmail,
    delete: (localId: string) => byId.delete(localId),

    signInWithPassword(email: string, password: string): Account {
      const account = findByEmail(email)
      if (!account) throw new AccountError('EMAIL_NOT_FOUND')
      const { salt = '', hash = '' } = account.password ?? {}
      const given = Buffer.from(hashOf(password, salt))
      if (given.length !== hash.length || !timingSafeEqual(given, Buffer.from(hash))) {
        throw new AccountError('INVALID_PASSWORD')
      }
      return account
    },

    /** Provider ids, as the wire lists them for an address. */
    signInMethods(email: string): string[] {
      const account = findByEmail(email)
      if (!account) return []
      return [...account.providers.map(({ providerId }) => providerId), ...(account.password ? ['password'] : [])]
    },
  }
}

export type Accounts = ReturnType<typeof createAccounts>
