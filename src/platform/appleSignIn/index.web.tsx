import { Pressable, StyleSheet, Text } from 'react-native'
import { signInAtProvider } from '@/platform/auth/webProviders'
import { appleErrorCodes, type AppleButtonProps, type AppleSignIn } from './types'

export * from './types'

export const appleSignIn: AppleSignIn = {
  async signIn() {
    const answer = await signInAtProvider('apple.com')
    if (!answer) throw Object.assign(new Error('Cancelled'), { code: appleErrorCodes.cancelled })
    const [givenName = null, familyName = null] = answer.displayName?.split(' ') ?? []
    return {
      user: answer.uid,
      identityToken: answer.token,
      nonce: answer.nonce,
      email: answer.email,
      fullName: { givenName, familyName },
    }
  },
}

export function AppleButton({ type, cornerRadius, style, ...others }: AppleButtonProps) {
  return (
    <Pressable role="button" {...others} style={[styles.button, { borderRadius: cornerRadius }, style]}>
      <Text style={styles.label}>{type === 'signIn' ? 'Sign in with Apple' : 'Sign up with Apple'}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, backgroundColor: 'white' },
  label: { fontSize: 17, fontWeight: '600' },
})
