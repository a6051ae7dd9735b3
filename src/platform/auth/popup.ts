import { deleteApp, initializeApp } from 'firebase/app'
import {
  browserPopupRedirectResolver,
  deleteUser,
  getAdditionalUserInfo,
  initializeAuth,
  inMemoryPersistence,
  OAuthProvider,
  signInWithPopup,
} from 'firebase/auth'
import { firebaseApp } from '@/platform/firebase/app'
import type { ProviderAnswer, WebProvider } from './webProviders'

const CANCELLED = ['auth/popup-closed-by-user', 'auth/cancelled-popup-request', 'auth/user-cancelled']

/**
 * The library's popup signs in at once and creates the account where there is none, while the app first wants to know
 * who it is. So the popup runs beside the app's own session, and an account that it has just created goes again.
 */
export async function signInByPopup(provider: WebProvider): Promise<ProviderAnswer | undefined> {
  const side = initializeApp(firebaseApp().options, 'provider-popup')
  try {
    const auth = initializeAuth(side, { persistence: inMemoryPersistence })
    const popup = new OAuthProvider(provider)
    popup.addScope('email')
    const answer = await signInWithPopup(auth, popup, browserPopupRedirectResolver)
    const credential = OAuthProvider.credentialFromResult(answer)
    const profile = answer.user.providerData.find((entry) => entry.providerId === provider)
    if (getAdditionalUserInfo(answer)?.isNewUser) await deleteUser(answer.user)
    return {
      uid: profile?.uid ?? '',
      email: profile?.email ?? answer.user.email,
      displayName: profile?.displayName ?? null,
      token: credential?.idToken ?? credential?.accessToken ?? '',
      nonce: '',
    }
  } catch (error) {
    if (CANCELLED.includes((error as { code?: string }).code ?? '')) return undefined
    throw error
  } finally {
    await deleteApp(side)
  }
}
