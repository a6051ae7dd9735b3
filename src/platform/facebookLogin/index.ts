import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto'
import { requestTrackingPermission } from '@/platform/tracking'
import type { FacebookLogin } from './types'

export * from './types'

// A phone build without this kit must start all the same, so it loads when it is asked for.
const kit = () => import('react-native-fbsdk-next')

const toDigest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text)

/** Set after a log-in without tracking: the provider then gives an identity token, and its Graph API is closed. */
let nonce: string | undefined

export const facebookLogin: FacebookLogin = {
  async logIn(permissions) {
    const { LoginManager, Settings } = await kit()
    Settings.initializeSDK()
    nonce = (await requestTrackingPermission()) === 'denied' ? randomUUID() : undefined
    const { isCancelled } = nonce
      ? await LoginManager.logInWithPermissions(permissions, 'limited', await toDigest(nonce))
      : await LoginManager.logInWithPermissions(permissions)
    return { isCancelled: Boolean(isCancelled) }
  },

  async getProof() {
    const { AccessToken, AuthenticationToken } = await kit()
    if (nonce) {
      const token = await AuthenticationToken.getAuthenticationTokenIOS()
      return token && { idToken: token.authenticationToken, nonce }
    }
    const token = await AccessToken.getCurrentAccessToken()
    return token && { accessToken: token.accessToken }
  },

  async getEmail() {
    const { GraphRequest, GraphRequestManager, Profile } = await kit()
    if (nonce) return (await Profile.getCurrentProfile())?.email ?? undefined
    return new Promise((resolve, reject) => {
      const request = new GraphRequest('/me?fields=email', {}, (error, answer) => {
        if (error) reject(error)
        else resolve(answer?.email as string | undefined)
      })
      new GraphRequestManager().addRequest(request).start()
    })
  },
}
