import { lazily } from '@/platform/firebase/lazily'
import type { AuthCredential, PlatformUser, SignInResult } from './types'

export * from './types'

// The first screen needs no user, so the library loads behind it.
const client = lazily(() => import('./client'))

/** The user who is signed in, also from an earlier run of the app; null when nobody is. */
export async function getCurrentUser(): Promise<PlatformUser | null> {
  return (await client()).getCurrentUser()
}

/** Tells the present user soon, then every change, with null after a sign-out. Gives the function that stops it. */
export function onAuthStateChanged(tell: (user: PlatformUser | null) => void): () => void {
  let stopped = false
  let stop = () => {}
  client()
    .then((auth) => {
      if (!stopped) stop = auth.onAuthStateChanged(tell)
    })
    .catch((error: unknown) => console.warn('The account service did not start', error))
  return () => {
    stopped = true
    stop()
  }
}

/*
 * The operations below reject with an error whose `code` begins with "auth/", such as "auth/user-disabled",
 * "auth/wrong-password" or "auth/account-exists-with-different-credential".
 */

/** Gives the present user when there is one by then. */
export async function signInAnonymously(): Promise<SignInResult> {
  return (await client()).signInAnonymously()
}

export async function signInWithCredential(credential: AuthCredential): Promise<SignInResult> {
  return (await client()).signInWithCredential(credential)
}

export async function signInWithEmailAndPassword(email: string, password: string): Promise<SignInResult> {
  return (await client()).signInWithEmailAndPassword(email, password)
}

/** The provider ids with which the address can sign in; always empty in projects that hide which addresses exist. */
export async function fetchSignInMethodsForEmail(email: string): Promise<string[]> {
  return (await client()).fetchSignInMethodsForEmail(email)
}

export async function signOut(): Promise<void> {
  return (await client()).signOut()
}

/** Deletes the account that is signed in; rejects with "auth/user-mismatch", deleting nothing, when it is not `uid`'s. */
export async function deleteUser(uid: string): Promise<void> {
  return (await client()).deleteUser(uid)
}
