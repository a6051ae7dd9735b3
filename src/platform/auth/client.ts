import * as library from 'firebase/auth'
import { localBase, usesLocalServices } from '@/platform/config'
import { keptWrites } from '@/platform/cloudStore/keptWrites'
import { firebaseApp } from '@/platform/firebase/app'
import { startAuth } from './start'
import { providerIds, type AuthCredential, type PlatformUser, type SignInResult } from './types'

const auth = startAuth(firebaseApp())
if (usesLocalServices) library.connectAuthEmulator(auth, localBase, { disableWarnings: true })

function toPlainUser(user: library.User): PlatformUser {
  const { uid, email, displayName, photoURL, isAnonymous, providerData } = user
  return {
    uid,
    email,
    displayName,
    photoURL,
    isAnonymous,
    providerData: providerData.map((entry) => ({
      providerId: entry.providerId,
      uid: entry.uid,
      email: entry.email,
      displayName: entry.displayName,
      photoURL: entry.photoURL,
    })),
  }
}

const toResult = ({ user }: library.UserCredential): SignInResult => ({ user: toPlainUser(user) })

/** Waits until the user of the last run is read back: before that the library knows of nobody. */
export async function getCurrentUser(): Promise<PlatformUser | null> {
  await auth.authStateReady()
  return auth.currentUser && toPlainUser(auth.currentUser)
}

export function onAuthStateChanged(tell: (user: PlatformUser | null) => void): () => void {
  return library.onAuthStateChanged(auth, (user) => tell(user && toPlainUser(user)))
}

let lastChange: Promise<unknown> = Promise.resolve()

/** One change of user at a time: the library takes over whoever's answer comes last, not who was asked for last. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const changed = lastChange.then(change)
  lastChange = changed.catch(() => {})
  return changed
}

/** Only while nobody is signed in; otherwise the answer is who is. */
export function signInAnonymously(): Promise<SignInResult> {
  return inTurn(async () => {
    const present = await getCurrentUser()
    return present ? { user: present } : toResult(await library.signInAnonymously(auth))
  })
}

/** The token holds the nonce's digest, which the auth platform compares with the nonce. */
const toTokenCredential = ({ provider, idToken, nonce }: { provider: string; idToken: string; nonce?: string }) =>
  new library.OAuthProvider(provider).credential({ idToken, rawNonce: nonce })

function toLibraryCredential(credential: AuthCredential): library.AuthCredential {
  switch (credential.provider) {
    case providerIds.google:
      return library.GoogleAuthProvider.credential(credential.idToken)
    case providerIds.facebook:
      if ('accessToken' in credential) return library.FacebookAuthProvider.credential(credential.accessToken)
      return toTokenCredential(credential)
    case providerIds.apple:
      return toTokenCredential(credential)
  }
}

export function signInWithCredential(credential: AuthCredential): Promise<SignInResult> {
  return inTurn(async () => toResult(await library.signInWithCredential(auth, toLibraryCredential(credential))))
}

export async function signInWithEmailAndPassword(email: string, password: string): Promise<SignInResult> {
  try {
    return toResult(await inTurn(() => library.signInWithEmailAndPassword(auth, email, password)))
  } catch (error) {
    // Projects that hide which addresses exist have one code for a wrong address and a wrong password.
    const { code } = error as { code?: string }
    if (code !== 'auth/invalid-credential') throw error
    throw Object.assign(new Error('The password is wrong'), { code: 'auth/wrong-password' })
  }
}

export function fetchSignInMethodsForEmail(email: string): Promise<string[]> {
  return library.fetchSignInMethodsForEmail(auth, email)
}

export function signOut(): Promise<void> {
  return inTurn(() => library.signOut(auth))
}

export function deleteUser(uid: string): Promise<void> {
  return inTurn(async () => {
    await auth.authStateReady()
    const user = auth.currentUser
    if (user?.uid !== uid) throw Object.assign(new Error('Another user is signed in'), { code: 'auth/user-mismatch' })
    await library.deleteUser(user)
    await keptWrites.forget(uid)
  })
}
