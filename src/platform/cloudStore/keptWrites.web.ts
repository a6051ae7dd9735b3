import type { Outbox } from './outbox'

/** In the browser the vendor's library keeps unsent writes itself. */
export const keptWrites: Outbox = {
  takeLeft: async () => [],
  keep: async () => {},
  forget: async () => {},
}
