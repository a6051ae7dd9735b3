// Imported for its effect: the phones' script engine has no random source for identifiers of its own.
import { getRandomValues } from 'expo-crypto'

const scope = globalThis as unknown as { crypto?: { getRandomValues?: unknown } }
scope.crypto ??= {}
scope.crypto.getRandomValues ??= getRandomValues
