/*
 * Runs the Google sign-in through the web provider; the other operations resolve without doing
 * anything.
 */
import { signInAtProvider } from '@/platform/auth/webProviders'
import { googleErrorCodes, type GoogleSignIn } from './types'

export * from './types'

export const googleSignIn: GoogleSignIn = {
  async configure() {},
  async hasPlayServices() {},
  async signIn() {
    const answer = await signInAtProvider('google.com')
    if (!answer) throw Object.assign(new Error('Cancelled'), { code: googleErrorCodes.cancelled })
    // The address falls back to "", so callers get a string.
    return { idToken: answer.token, email: answer.email ?? '' }
  },
  async signOut() {},
}
