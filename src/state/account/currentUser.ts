/*
 * Finds the signed-in user, or signs in anonymously, and flattens the platform's record into the
 * app's own. When neither works the caller gets an empty record at once, while a single background
 * retry is left to bring a user.
 */
import { getCurrentUser, providerIds, signInAnonymously, type PlatformUser } from '@/platform/auth'
import { askAgain } from '@/platform/retryLater'
import type { AuthUser } from '../slices/settingsReducer'
import { loadAppleDisplayName } from './appleProfile'
import { orNeutral } from './orNeutral'

/**
 * Skips Apple's entry, whose name `_getUserData` has already looked for.
 */
const _getFallbackName = ({ displayName, providerData }: PlatformUser): string | null | undefined =>
  displayName || providerData.find((entry) => entry.providerId !== providerIds.apple && entry.displayName)?.displayName

async function _getUserData(user: PlatformUser): Promise<AuthUser> {
  const { uid, email, isAnonymous, photoURL, providerData } = user
  const provider = providerData[0]
  const isAppleUser = provider?.providerId === providerIds.apple
  // The Apple name is looked up by the provider's uid, not the account's. A missing name falls
  // back to the account's, then another provider's, then the email.
  const name = isAppleUser ? await loadAppleDisplayName(provider.uid) : provider?.displayName
  return {
    uid,
    email,
    isAnonymous,
    photoURL: provider?.photoURL || photoURL,
    uidProvider: provider?.uid ?? null,
    displayName: name || _getFallbackName(user) || email,
  }
}

const findUser = async (): Promise<PlatformUser> => (await getCurrentUser()) ?? (await signInAnonymously()).user

/**
 * Shared by all callers, so that repeated failures of `getUser` start one retry and not several.
 */
let isWaitingForUser = false

/** The auth platform tells of the user whom a later try brings. */
function keepSigningIn(): void {
  if (isWaitingForUser) return
  isWaitingForUser = true
  askAgain(async () => {
    // A rejection skips the next line, so the flag stays set until a user is found.
    await findUser()
    isWaitingForUser = false
  })
}

/** The user who is signed in; signs in anonymously when nobody is. An empty record when that fails. */
export async function getUser(): Promise<Partial<AuthUser>> {
  const report = [{}, 'getUser', 'signInAnonymously'] as const
  const user = await orNeutral<PlatformUser | undefined>(undefined, report, findUser)
  if (!user) keepSigningIn()
  return user ? _getUserData(user) : {}
}
