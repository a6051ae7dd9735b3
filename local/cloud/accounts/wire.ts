// The requests that the Firebase library's account client makes.
import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody, sendJson } from '../../http'
import { AccountError, isEmail, type Account, type Accounts, type Provider } from './accounts'
import { TOKEN_SECONDS, type Claims, type Tokens } from './tokens'

const ACCOUNTS_PATH = '/identitytoolkit.googleapis.com/v1/accounts:'
const TOKEN_PATH = '/securetoken.googleapis.com/v1/token'

/** After this long the real service wants the user to sign in again before an account is deleted. */
const FRESH_SIGN_IN_SECONDS = 300

interface Body {
  email?: string
  password?: string
  idToken?: string
  identifier?: string
  postBody?: string
  displayName?: string
  photoUrl?: string
  deleteProvider?: string[]
}

interface ProviderClaims {
  sub: string
  email?: string
  name?: string
  picture?: string
}

interface AccountsWire {
  accounts: Accounts
  tokens: Tokens
  changed: () => void
}

/** Tokens here are a record of claims as JSON, or as a token's middle part; nobody signs them on this machine. */
function readProviderClaims(token: string): ProviderClaims {
  try {
    const text = token.startsWith('{') ? token : Buffer.from(token.split('.')[1], 'base64url').toString()
    const claims = JSON.parse(text) as ProviderClaims
    if (claims.sub) return claims
  } catch {
    // Refused below, with everything else that names no user.
  }
  throw new AccountError('INVALID_IDP_RESPONSE : The token names no user')
}

export function createAccountsWire({ accounts, tokens, changed }: AccountsWire) {
  const session = (account: Account, provider: string, signedInAt = Math.floor(Date.now() / 1000)) => ({
    localId: account.localId,
    email: account.email,
    displayName: account.displayName,
    photoUrl: account.photoUrl,
    idToken: tokens.issue({
      user_id: account.localId,
      email: account.email,
      auth_time: signedInAt,
      firebase: { sign_in_provider: provider },
    }),
    refreshToken: `${account.refreshToken}:${signedInAt}:${provider}`,
    expiresIn: String(TOKEN_SECONDS),
  })

  const signedIn = (account: Account, provider: string) => {
    account.lastLoginAt = Date.now()
    changed()
    return session(account, provider)
  }

  const ownerOf = (idToken: string | undefined): { account: Account; claims: Claims } => {
    const claims = tokens.read(idToken)
    if (!claims) throw new AccountError('INVALID_ID_TOKEN')
    const account = accounts.get(claims.user_id)
    if (!account) throw new AccountError('USER_NOT_FOUND')
    return { account, claims }
  }

  const toProviderInfo = ({ rawId, ...provider }: Provider) => ({ ...provider, rawId, federatedId: rawId })

  const operations: Record<string, (body: Body) => object> = {
    signUp({ email, password, idToken }) {
      if (!email && !password) return signedIn(accounts.create(), 'anonymous')
      if (accounts.findByEmail(email ?? '')) throw new AccountError('EMAIL_EXISTS')
      const account = idToken ? ownerOf(idToken).account : accounts.create()
      try {
        accounts.giveEmail(account, email ?? '')
        accounts.givePassword(account, password ?? '')
      } catch (error) {
        if (!idToken) accounts.delete(account.localId)
        throw error
      }
      return signedIn(account, 'password')
    },

    signInWithPassword: ({ email = '', password = '' }) => ({
      ...signedIn(accounts.signInWithPassword(email, password), 'password'),
      registered: true,
    }),

    signInWithIdp({ postBody, idToken }) {
      const form = new URLSearchParams(postBody)
      const providerId = form.get('providerId') ?? ''
      const claims = readProviderClaims(form.get('id_token') ?? form.get('access_token') ?? '')
      const isSame = (provider: Provider) => provider.providerId === providerId && provider.rawId === claims.sub
      const known = accounts.all().find((account) => account.providers.some(isSame))
      const namesake = claims.email ? accounts.findByEmail(claims.email) : undefined
      if (!known && namesake && !idToken) {
        const verifiedProvider = accounts.signInMethods(claims.email ?? '')
        return { needConfirmation: true, email: claims.email, providerId, verifiedProvider }
      }
      const account = known ?? (idToken ? ownerOf(idToken).account : accounts.create())
      if (!known) {
        const { sub, email, name, picture } = claims
        account.providers.push({ providerId, rawId: sub, email, displayName: name, photoUrl: picture })
        if (email && !account.email) accounts.giveEmail(account, email)
        account.displayName ??= name
        account.photoUrl ??= picture
      }
      return { ...signedIn(account, providerId), providerId, rawId: claims.sub, isNewUser: !known }
    },

    createAuthUri({ identifier = '' }) {
      if (!isEmail(identifier)) throw new AccountError('INVALID_IDENTIFIER')
      const signinMethods = accounts.signInMethods(identifier)
      return { registered: signinMethods.length > 0, signinMethods, allProviders: signinMethods }
    },

    lookup({ idToken }) {
      const { account } = ownerOf(idToken)
      const { localId, email, displayName, photoUrl, password } = account
      const providerUserInfo = account.providers.map(toProviderInfo)
      if (password && email) providerUserInfo.push(toProviderInfo({ providerId: 'password', rawId: email, email }))
      return {
        users: [
          {
            localId,
            email,
            displayName,
            photoUrl,
            providerUserInfo,
            // The client only asks whether there is one.
            passwordHash: password && 'kept',
            createdAt: String(account.createdAt),
            lastLoginAt: String(account.lastLoginAt),
          },
        ],
      }
    },

    update({ idToken, email, password, displayName, photoUrl, deleteProvider = [] }) {
      const { account, claims } = ownerOf(idToken)
      if (email) accounts.giveEmail(account, email)
      if (password) accounts.givePassword(account, password)
      if (displayName !== undefined) account.displayName = displayName
      if (photoUrl !== undefined) account.photoUrl = photoUrl
      account.providers = account.providers.filter(({ providerId }) => !deleteProvider.includes(providerId))
      if (deleteProvider.includes('password')) delete account.password
      changed()
      return {
        ...session(account, claims.firebase.sign_in_provider, claims.auth_time),
        providerUserInfo: account.providers.map(toProviderInfo),
      }
    },

    delete({ idToken }) {
      const { account, claims } = ownerOf(idToken)
      if (claims.auth_time + FRESH_SIGN_IN_SECONDS < Date.now() / 1000) {
        throw new AccountError('CREDENTIAL_TOO_OLD_LOGIN_AGAIN')
      }
      accounts.delete(account.localId)
      changed()
      return {}
    },
  }

  function refresh(form: URLSearchParams): object {
    const [token, signedInAt, provider] = (form.get('refresh_token') ?? '').split(':')
    const account = accounts.findByRefreshToken(token)
    if (!account) throw new AccountError('TOKEN_EXPIRED')
    const { idToken, refreshToken, expiresIn, localId } = session(account, provider, Number(signedInAt))
    return {
      id_token: idToken,
      access_token: idToken,
      refresh_token: refreshToken,
      expires_in: expiresIn,
      user_id: localId,
      token_type: 'Bearer',
    }
  }

  return async function handle(request: IncomingMessage, response: ServerResponse, url: URL): Promise<boolean> {
    const operation = url.pathname.startsWith(ACCOUNTS_PATH) && operations[url.pathname.slice(ACCOUNTS_PATH.length)]
    if (!operation && url.pathname !== TOKEN_PATH) return false
    const text = await readBody(request)
    try {
      return sendJson(
        response,
        operation ? operation(JSON.parse(text || '{}') as Body) : refresh(new URLSearchParams(text)),
      )
    } catch (error) {
      if (!(error instanceof AccountError)) throw error
      return sendJson(response, { error: { code: 400, message: error.message } }, 400)
    }
  }
}
