import { deleteUser, getCurrentUser, providerIds } from '@/platform/auth'
import { deleteDocuments, type DocumentRef, type Query } from '@/platform/cloudStore'
import { inTime } from '@/platform/inTime'
import { cloudCollections, getUserDocRef } from '@/services/cloudCollections'
import { forgetAppleProfile } from './appleProfile'

const { CUSTOM_BETS_COLLECTION, EVENTS, FAVORITE_EVENTS_COLLECTION, USER_SETTINGS_COLLECTION } = cloudCollections

async function listDocuments(query: Query): Promise<DocumentRef[]> {
  // What this device happens to hold could be less than there is.
  const { docs } = await query.get({ from: 'server' })
  return docs.map(({ ref }) => ref)
}

const listFavorites = (uid: string) => listDocuments(getUserDocRef(FAVORITE_EVENTS_COLLECTION, uid).collection(EVENTS))
const listBets = (uid: string) => listDocuments(getUserDocRef(CUSTOM_BETS_COLLECTION).where('userId', '==', uid))

export const deleteFavorites = async (uid: string): Promise<void> => deleteDocuments(await listFavorites(uid))

export const deleteBetCard = async (uid: string): Promise<void> => deleteDocuments(await listBets(uid))

export const deleteSettings = async (uid: string): Promise<void> =>
  deleteDocuments([getUserDocRef(USER_SETTINGS_COLLECTION, uid)])

/**
 * Deletes the user's documents, then the account; the account stays when a document does. `uid` is that of the user who
 * asked for it: when somebody else has signed in since, nothing is deleted and the error's `code` is
 * "auth/user-mismatch".
 */
export async function deleteAccount(uid: string): Promise<void> {
  const current = await getCurrentUser()
  if (current?.uid !== uid) {
    throw Object.assign(new Error('Another user is signed in'), { code: 'auth/user-mismatch' })
  }
  // Nothing goes before all of it is known, and the settings last: an account that stays should miss as little as it can.
  const lists = await inTime(Promise.all([listFavorites(uid), listBets(uid)]), 30_000)
  await deleteDocuments(lists.flat())
  await deleteSettings(uid)
  // The library has a limit of its own. A shorter one would tell of a failure while the account goes.
  await deleteUser(uid)
  const appleUser = current.providerData.find(({ providerId }) => providerId === providerIds.apple)
  // The account is gone, whatever the phone's storage says.
  if (appleUser) await forgetAppleProfile(appleUser.uid).catch(() => {})
}
