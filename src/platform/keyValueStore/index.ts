import AsyncStorage from '@react-native-async-storage/async-storage'

export interface KeyValueStore {
  /** null when nothing is stored under the key. */
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
  getAllKeys(): Promise<readonly string[]>
  /** Empties the whole store. */
  clear(): Promise<void>
}

export const keyValueStore: KeyValueStore = AsyncStorage
