import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'

export interface Claims {
  user_id: string
  /** Seconds, as are the other two. */
  auth_time: number
  iat: number
  exp: number
  email?: string
  firebase: { sign_in_provider: string }
}

export const TOKEN_SECONDS = 3600

export interface Tokens {
  readonly key: string
  issue(claims: Omit<Claims, 'iat' | 'exp'>): string
  /** Nothing for a token that was changed, made elsewhere or is too old. */
  read(token: string | undefined): Claims | undefined
}

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')

export function createTokens(key = randomBytes(32).toString('base64url')): Tokens {
  const sign = (text: string) => createHmac('sha256', key).update(text).digest()

  return {
    key,
    issue(claims) {
      const iat = Math.floor(Date.now() / 1000)
      const payload = { ...claims, sub: claims.user_id, iat, exp: iat + TOKEN_SECONDS }
      const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`
      return `${text}.${sign(text).toString('base64url')}`
    },
    read(token) {
      const [head, payload, signature] = token?.split('.') ?? []
      if (!signature) return undefined
      const given = Buffer.from(signature, 'base64url')
      const right = sign(`${head}.${payload}`)
      if (given.length !== right.length || !timingSafeEqual(given, right)) return undefined
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims
      return claims.exp * 1000 > Date.now() ? claims : undefined
    },
  }
}
