import { randomUUID } from 'expo-crypto'

/** An id that nobody else makes, also without a connection: a UUID, version 4. */
export const createRandomId = (): string => randomUUID()
