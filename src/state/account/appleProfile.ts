import type { AppleAnswer } from '@/platform/appleSignIn/types'
import { loadByKey, removeByKey, saveByKey } from '@/services/storage'

// The provider tells address and name at a user's first sign-in only, so the phone remembers them.
const EMAIL = '@apple:fullName'
const DISPLAY_NAME = '@apple:displayName'
/** The provider's id of the user whom the other two belong to. Older versions of the app did not store it. */
const OWNER = '@apple:user'

async function isRemembered(user: string): Promise<boolean> {
  const owner = await loadByKey(OWNER)
  return !owner || owner === user
}

/** Nothing, too, where the phone's storage can't be read: the user comes in without it. */
async function load(key: string, user: string): Promise<string | undefined> {
  try {
    const text = (await isRemembered(user)) && (await loadByKey(key))
    return typeof text === 'string' ? text : undefined
  } catch {
    return undefined
  }
}

export const loadAppleEmail = (user: string): Promise<string | undefined> => load(EMAIL, user)
export const loadAppleDisplayName = (user: string): Promise<string | undefined> => load(DISPLAY_NAME, user)

/** For a user whose account is deleted. */
export async function forgetAppleProfile(user: string): Promise<void> {
  if (await isRemembered(user)) await Promise.all([EMAIL, DISPLAY_NAME, OWNER].map(removeByKey))
}

export async function rememberAppleProfile({ user, email, fullName }: AppleAnswer): Promise<void> {
  const { givenName, familyName } = fullName ?? {}
  const displayName = givenName && familyName ? `${givenName} ${familyName}` : ''
  if (!email && !displayName) return
  if (!(await isRemembered(user))) {
    await removeByKey(EMAIL)
    await removeByKey(DISPLAY_NAME)
  }
  await saveByKey(OWNER, user)
  if (email) await saveByKey(EMAIL, email)
  if (displayName) await saveByKey(DISPLAY_NAME, displayName)
}
