import type { FacebookProof } from '../auth/types'

export interface FacebookLogin {
  logIn(permissions: string[]): Promise<{ isCancelled: boolean }>
  /** What the auth platform takes as a proof of the last log-in; null when there is none. */
  getProof(): Promise<FacebookProof | null>
  /** The address of the account that is logged in. */
  getEmail(): Promise<string | undefined>
}
