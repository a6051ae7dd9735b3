import type { FacebookLogin } from './types'

export * from './types'

// A phone build without this kit must start all the same, so it loads when it is asked for.
const kit = () => import('react-native-fbsdk-next')

export const facebookLogin: FacebookLogin = {
  async logIn(permissions) {
    const { LoginManager, Settings } = await kit()
    Settings.initializeSDK()
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions)
    return { isCancelled: Boolean(isCancelled) }
  },

  async getAccessToken() {
    const { AccessToken } = await kit()
    const token = await AccessToken.getCurrentAccessToken()
    return token?.accessToken ?? null
  },

  async getEmail() {
    const { GraphRequest, GraphRequestManager } = await kit()
    return new Promise((resolve, reject) => {
      const request = new GraphRequest('/me?fields=email', {}, (error, answer) => {
        if (error) reject(error)
        else resolve(answer?.email as string | undefined)
      })
      new GraphRequestManager().addRequest(request).start()
    })
  },
}
