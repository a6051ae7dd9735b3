/** Values fixed by the auth platform: provider entries of a user and sign-in methods of an address carry them. */
export const providerIds = {
  apple: 'apple.com',
  google: 'google.com',
  facebook: 'facebook.com',
  password: 'password',
} as const

interface ProviderEntry {
  providerId: string
  uid: string
  email: string | null
  displayName: string | null
  photoURL: string | null
}

/** A plain copy: it may go into the store. */
export interface PlatformUser {
  uid: string
  email: string | null
  displayName: string | null
  photoURL: string | null
  isAnonymous: boolean
  providerData: ProviderEntry[]
}

export interface SignInResult {
  user: PlatformUser
}

export type AuthCredential =
  | { provider: 'google.com'; idToken: string }
  | { provider: 'apple.com'; idToken: string; nonce?: string }
  | ({ provider: 'facebook.com' } & FacebookProof)

/** An identity token stands where the user doesn't let the provider track: it opens nothing but the sign-in. */
export type FacebookProof = { accessToken: string } | { idToken: string; nonce: string }
