/*
 * One outbox over the key-value store, shared by the cloud store's writes and the deletion of an
 * account.
 */
import { keyValueStore } from '@/platform/keyValueStore'
import { createOutbox, type Outbox } from './outbox'

export const keptWrites: Outbox = createOutbox(keyValueStore)
