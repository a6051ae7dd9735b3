/*
 * Keeps the provider's last answer in `current`, from which proof and email are read; a log-in
 * without an answer counts as cancelled and clears it.
 */
import { signInAtProvider, type ProviderAnswer } from '@/platform/auth/webProviders'
import type { FacebookLogin } from './types'

export * from './types'

let current: ProviderAnswer | undefined

export const facebookLogin: FacebookLogin = {
  async logIn() {
    current = await signInAtProvider('facebook.com')
    return { isCancelled: !current }
  },
  getProof: async () => (current ? { accessToken: current.token } : null),
  getEmail: async () => current?.email ?? undefined,
}
