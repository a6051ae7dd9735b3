import AsyncStorage from '@react-native-async-storage/async-storage'
import type { FirebaseApp } from 'firebase/app'
import * as library from 'firebase/auth'

// The library has this function on phones only, and its types are those of the browser.
const { getReactNativePersistence } = library as unknown as {
  getReactNativePersistence: (storage: typeof AsyncStorage) => library.Persistence
}

export function startAuth(app: FirebaseApp): library.Auth {
  return library.initializeAuth(app, { persistence: getReactNativePersistence(AsyncStorage) })
}
