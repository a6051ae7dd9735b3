/*
 * Gives the default Firebase app, created on the first call from the record that `ENV` selects.
 */
import { getApp, getApps, initializeApp, type FirebaseApp } from 'firebase/app'
import { appConfig, firebaseRecords, type Environment } from '@/platform/config'

export function firebaseApp(): FirebaseApp {
  // Later calls must reuse the app, since Firebase refuses to initialize it again with different
  // settings.
  if (getApps().length > 0) return getApp()
  const environment = (appConfig.ENV ?? 'prod').toLowerCase() as Environment
  if (!firebaseRecords[environment]) {
    console.warn(`There is no Firebase project for the environment "${environment}"; the production one is used.`)
  }
  return initializeApp(firebaseRecords[environment] ?? firebaseRecords.prod)
}
