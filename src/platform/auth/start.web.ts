/*
 * Starts auth in the browser, with the session kept in IndexedDB or, where that is unavailable, in
 * local storage.
 */
import type { FirebaseApp } from 'firebase/app'
import { browserLocalPersistence, indexedDBLocalPersistence, initializeAuth, type Auth } from 'firebase/auth'

export function startAuth(app: FirebaseApp): Auth {
  return initializeAuth(app, { persistence: [indexedDBLocalPersistence, browserLocalPersistence] })
}
