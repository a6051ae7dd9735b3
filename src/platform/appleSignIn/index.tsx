import * as Apple from 'expo-apple-authentication'
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto'
import { appleErrorCodes, type AppleButtonProps, type AppleSignIn } from './types'

export * from './types'

const ownCodes: Record<string, string> = {
  ERR_REQUEST_CANCELED: appleErrorCodes.cancelled,
  ERR_REQUEST_FAILED: appleErrorCodes.failed,
  ERR_REQUEST_UNKNOWN: appleErrorCodes.failed,
  ERR_INVALID_RESPONSE: appleErrorCodes.invalidResponse,
  ERR_REQUEST_NOT_HANDLED: appleErrorCodes.notHandled,
}

export const appleSignIn: AppleSignIn = {
  async signIn() {
    // The provider signs the nonce's digest into the token; the auth platform is given the nonce itself and compares.
    const nonce = randomUUID()
    try {
      const answer = await Apple.signInAsync({
        requestedScopes: [Apple.AppleAuthenticationScope.EMAIL, Apple.AppleAuthenticationScope.FULL_NAME],
        nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
      })
      return { ...answer, nonce }
    } catch (error) {
      const { code, message } = error as { code?: string; message?: string }
      throw Object.assign(new Error(message), { code: ownCodes[code ?? ''] ?? code })
    }
  },
}

/** The provider's own button, white with an outline; phones other than the provider's draw nothing. */
export function AppleButton({ type, ...others }: AppleButtonProps) {
  const { SIGN_IN, SIGN_UP } = Apple.AppleAuthenticationButtonType
  return (
    <Apple.AppleAuthenticationButton
      {...others}
      buttonType={type === 'signIn' ? SIGN_IN : SIGN_UP}
      buttonStyle={Apple.AppleAuthenticationButtonStyle.WHITE_OUTLINE}
    />
  )
}
