import isUndefined from 'lodash/isUndefined'
import omitBy from 'lodash/omitBy'
import pickBy from 'lodash/pickBy'
import type { OnKept } from '@/platform/cloudStore'
import { cloudCollections, getUserDocRef, type UserSettingsDoc } from '@/services/cloudCollections'

/** Anonymous sign-in may have failed, and then there is no user to keep anything for. */
type UserId = string | undefined

const refOf = (uid: string) => getUserDocRef(cloudCollections.USER_SETTINGS_COLLECTION, uid)

/** A field that holds nothing counts as absent: nobody has chosen it, and its default holds. */
const isChosen = (value: unknown): boolean => value != null && value !== ''

export async function readUserSettings(uid: UserId): Promise<UserSettingsDoc> {
  if (!uid) return {}
  return pickBy((await refOf(uid).get()).data<UserSettingsDoc>(), isChosen)
}

/** Replaces the given fields and keeps the others; creates the document when it is missing. */
export async function writeUserSettings(uid: UserId, fields: UserSettingsDoc, onKept?: OnKept): Promise<void> {
  if (uid) await refOf(uid).replaceFields(omitBy(fields, isUndefined), onKept)
}

/** Replaces one region's order of books and keeps the other regions'. */
export async function writeBooksOrder(
  uid: UserId,
  catid: number,
  order: readonly number[],
  onKept?: OnKept,
): Promise<void> {
  if (uid) await refOf(uid).replaceEntries('sportsbooksOrder', { [catid]: order }, onKept)
}
