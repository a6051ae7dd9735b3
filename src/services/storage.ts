import { appConfig } from '@/platform/config'
import { keyValueStore } from '@/platform/keyValueStore'
import { tryCatch } from './promises'

const prefix = appConfig.ENV ?? 'qa'

/** The key under which a value lies in the phone's store: builds for several environments share one store. */
export const _buildKey = (key: string): string => `${prefix}-${key}`

export const saveByKey = tryCatch(async (key: string, value: unknown) => {
  await keyValueStore.setItem(_buildKey(key), JSON.stringify(value))
  return true
}, false)

/** The stored value; `false` when there is none. */
export const loadByKey = tryCatch(async (key: string): Promise<unknown> => {
  const text = await keyValueStore.getItem(_buildKey(key))
  return text ? JSON.parse(text) : false
}, false)

export const removeByKey = tryCatch(async (key: string) => {
  await keyValueStore.removeItem(_buildKey(key))
  return true
}, false)

/** Empties the whole store, other prefixes and other libraries' sessions included. */
export const clear = tryCatch(async () => {
  await keyValueStore.clear()
  return true
}, false)
