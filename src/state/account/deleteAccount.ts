import { deleteUser, getCurrentUser } from '@/platform/auth'
import { deleteDocuments, type Query } from '@/platform/cloudStore'
import { cloudCollections, getUserDocRef } from '@/services/cloudCollections'

const { CUSTOM_BETS_COLLECTION, EVENTS, FAVORITE_EVENTS_COLLECTION, USER_SETTINGS_COLLECTION } = cloudCollections

async function deleteAll(query: Query): Promise<void> {
  // What this device happens to hold could be less than there is.
  const { docs } = await query.get({ from: 'server' })
  await deleteDocuments(docs.map(({ ref }) => ref))
}

export const deleteFavorites = async (uid: string): Promise<void> =>
  deleteAll(getUserDocRef(FAVORITE_EVENTS_COLLECTION, uid).collection(EVENTS))

export const deleteBetCard = async (uid: string): Promise<void> =>
  deleteAll(getUserDocRef(CUSTOM_BETS_COLLECTION).where('userId', '==', uid))

export const deleteSettings = async (uid: string): Promise<void> =>
  getUserDocRef(USER_SETTINGS_COLLECTION, uid).delete()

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
  await Promise.all([deleteFavorites(uid), deleteBetCard(uid), deleteSettings(uid)])
  await deleteUser(uid)
}
