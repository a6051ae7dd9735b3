/*
 * Wraps the Google sign-in kit and gives callers its results in the app's own form. `configure`
 * has to run before `signIn`: it notes in `missing` what the build lacks, and `signIn` then fails
 * before it reaches the kit's own sign-in.
 */
import Constants from 'expo-constants'
import { isIOS } from '@/platform/build'
import { toIosClientId } from './iosClientId'
import { googleErrorCodes, type GoogleSignIn } from './types'

export * from './types'

// A phone build without this kit must start all the same, so it loads when it is asked for.
const kit = () => import('@react-native-google-signin/google-signin')

async function withOwnCodes<T>(step: () => Promise<T>): Promise<T> {
  try {
    // Without `await` here a rejected step would leave the function past the `catch`, with the
    // kit's codes untranslated.
    return await step()
  } catch (error) {
    const { statusCodes } = await kit()
    const ownCodes = {
      [statusCodes.SIGN_IN_CANCELLED]: googleErrorCodes.cancelled,
      [statusCodes.IN_PROGRESS]: googleErrorCodes.inProgress,
      [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: googleErrorCodes.playServicesNotAvailable,
    }
    const { code, message } = error as { code?: string; message?: string }
    // A code that has no counterpart passes through unchanged; the new error keeps just the
    // message and the code.
    throw Object.assign(new Error(message), { code: ownCodes[code ?? ''] ?? code })
  }
}

/** Which settings the build lacks. Without them the kit fails at each start, and its sign-in may end the app. */
let missing = ''

export const googleSignIn: GoogleSignIn = {
  async configure({ webClientId }) {
    const iosClientId = toIosClientId(Constants.expoConfig?.extra?.googleIosUrlScheme as string | undefined)
    // The iOS scheme counts on iOS alone. With both absent there, the text joins the two names
    // with "and"; with nothing absent it is empty, which lets `signIn` go on.
    missing = [!webClientId && 'the web client id of CONFIG', isIOS && !iosClientId && 'GOOGLE_IOS_URL_SCHEME']
      .filter(Boolean)
      .join(' and ')
    if (missing) return console.log(`Nobody can sign in with Google: the build lacks ${missing}`)
    const { GoogleSignin } = await kit()
    GoogleSignin.configure({ webClientId, iosClientId })
  },

  hasPlayServices: () =>
    withOwnCodes(async () => {
      const { GoogleSignin } = await kit()
      await GoogleSignin.hasPlayServices()
    }),

  signIn: () =>
    withOwnCodes(async () => {
      if (missing) throw new Error(`The build lacks ${missing}`)
      const { GoogleSignin, statusCodes } = await kit()
      const answer = await GoogleSignin.signIn()
      // The kit tells of a cancelled sign-in by an answer, not an error. Thrown with the kit's
      // code, it is translated by `withOwnCodes` into `googleErrorCodes.cancelled`, like a
      // cancellation that the kit throws.
      if (answer.type === 'cancelled') {
        throw Object.assign(new Error('Cancelled'), { code: statusCodes.SIGN_IN_CANCELLED })
      }
      if (!answer.data.idToken) throw new Error('The sign-in gave no identity token')
      return { idToken: answer.data.idToken, email: answer.data.user.email }
    }),

  async signOut() {
    const { GoogleSignin } = await kit()
    await GoogleSignin.signOut()
  },
}
