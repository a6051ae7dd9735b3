/*
 * Opens Firestore with a cache in memory, which ends with the app.
 */
import type { FirebaseApp } from 'firebase/app'
import { initializeFirestore, memoryLocalCache, type Firestore } from 'firebase/firestore'

export function startStore(app: FirebaseApp): Firestore {
  return initializeFirestore(app, { localCache: memoryLocalCache() })
}
