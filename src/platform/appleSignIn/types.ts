import type { StyleProp, ViewStyle } from 'react-native'

/** `code` of what `signIn` rejects with. */
export const appleErrorCodes = {
  cancelled: 'apple/cancelled',
  failed: 'apple/failed',
  invalidResponse: 'apple/invalid-response',
  notHandled: 'apple/not-handled',
} as const

export interface AppleAnswer {
  /** The provider's id of the user, the same at every sign-in. */
  user: string
  identityToken: string | null
  nonce: string
  /** Told at the first sign-in only, as is the name. */
  email: string | null
  fullName: { givenName: string | null; familyName: string | null } | null
}

export interface AppleSignIn {
  /** Asks for e-mail and full name. */
  signIn(): Promise<AppleAnswer>
}

export interface AppleButtonProps {
  type: 'signIn' | 'signUp'
  onPress: () => void
  cornerRadius?: number
  /** Must give a size: the button has none of its own. */
  style?: StyleProp<ViewStyle>
  testID?: string
}
