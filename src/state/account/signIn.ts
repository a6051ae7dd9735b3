import { appleSignIn, appleErrorCodes } from '@/platform/appleSignIn'
import { readTokenEmail } from '@/platform/appleSignIn/readTokenEmail'
import {
  fetchSignInMethodsForEmail,
  getCurrentUser,
  providerIds,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  type SignInResult,
} from '@/platform/auth'
import { facebookLogin } from '@/platform/facebookLogin'
import { googleSignIn } from '@/platform/googleSignIn'
import { sendQueryFailure } from '@/services/queryFailure'
import { createUserByCode, refreshUserCode } from '@/services/queries/product'
import { loadAppleEmail, rememberAppleProfile } from './appleProfile'
import { askProduct } from '@/services/requests/askProduct'
import { AUTH_ERROR_CODES } from './authErrors'

// None of these operations touches the store: the auth platform reports the new user, and `changeUser` takes it over.
// `isSignIn` tells a sign-in to an existing account from a sign-up.

async function _userExistsForProvider(email: string | null | undefined, provider: string): Promise<boolean> {
  if (!email) {
    // Some people have none at their provider. Who confirms a deletion is still signed in.
    const user = await getCurrentUser()
    return Boolean(user?.providerData.some(({ providerId }) => providerId === provider))
  }
  const methods = await fetchSignInMethodsForEmail(email)
  return Array.isArray(methods) && methods.includes(provider)
}

/** Runs before any credential goes out: the platform would create the account of a credential that it doesn't know. */
function _throwIfAccountExistsOrNot(exists: boolean, isSignIn: boolean): void {
  if (!exists && isSignIn) throw new Error(AUTH_ERROR_CODES.USER_NOT_FOUND)
  if (exists && !isSignIn) throw new Error(AUTH_ERROR_CODES.USER_EXISTS)
}

export async function googleLogin(isSignIn: boolean): Promise<SignInResult> {
  const provider = providerIds.google
  await googleSignIn.hasPlayServices()
  const { idToken, email } = await googleSignIn.signIn()
  _throwIfAccountExistsOrNot(await _userExistsForProvider(email, provider), isSignIn)
  return signInWithCredential({ provider, idToken })
}

export async function appleLogin(isSignIn: boolean): Promise<SignInResult> {
  const provider = providerIds.apple
  const answer = await appleSignIn.signIn()
  const { identityToken: idToken, nonce, user } = answer
  if (!idToken) throw new Error(appleErrorCodes.failed)
  // The user is signed in, whatever the phone's storage says.
  await rememberAppleProfile(answer).catch(() => {})
  // The account keeps the first address; the token names the present one.
  const email = (await loadAppleEmail(user)) ?? readTokenEmail(idToken)
  _throwIfAccountExistsOrNot(await _userExistsForProvider(email, provider), isSignIn)
  return signInWithCredential({ provider, idToken, nonce })
}

export async function facebookLogIn(isSignIn: boolean): Promise<SignInResult> {
  const provider = providerIds.facebook
  const { isCancelled } = await facebookLogin.logIn(['public_profile', 'email'])
  if (isCancelled) throw new Error(AUTH_ERROR_CODES.CANCELLED)
  const proof = await facebookLogin.getProof()
  if (!proof) throw new Error(AUTH_ERROR_CODES.FAILED)
  _throwIfAccountExistsOrNot(await _userExistsForProvider(await facebookLogin.getEmail(), provider), isSignIn)
  return signInWithCredential({ provider, ...proof })
}

/** Has the product service send a code, which becomes the password of the address's account. */
export async function signGenerationCode(email: string, isSignIn: boolean): Promise<void> {
  if (!email) throw new Error(AUTH_ERROR_CODES.INVALID_EMAIL)
  const exists = await _userExistsForProvider(email, providerIds.password)
  _throwIfAccountExistsOrNot(exists, isSignIn)
  const [root, template] = exists ? ['refreshUserCode', refreshUserCode] : ['createUserByCode', createUserByCode]
  const answer = await askProduct<{ success?: boolean }>(root, template, { email, newLogin: false })
  if (answer?.success !== true) throw new Error(AUTH_ERROR_CODES.FAILED)
}

export function signInWithCode(email: string, code: string): Promise<SignInResult> {
  return signInWithEmailAndPassword(email, code)
}

export async function logout(): Promise<void> {
  // The kit may fail also for people who never used it, and they want to be signed out all the same.
  await googleSignIn.signOut().catch((error: unknown) => sendQueryFailure({}, error, 'logout', 'googleSignOut'))
  await signOut()
}
