// Sign-in at a provider from a browser, where the providers' phone kits don't run.
import { showAlert } from '@/platform/alert'
import { usesLocalServices } from '@/platform/config'

export type WebProvider = 'google.com' | 'apple.com' | 'facebook.com'

export interface ProviderAnswer {
  /** The provider's own id of the user. */
  uid: string
  email: string | null
  displayName: string | null
  /** Identity token, or access token where the provider gives only that. */
  token: string
  nonce: string
}

/** The same people at every provider, so that an address which belongs to another provider can be tried as well. */
const LOCAL_PEOPLE = [
  { email: 'alex@tavrix.local', name: 'Alex Reed' },
  { email: 'sam@tavrix.local', name: 'Sam Ortiz' },
]

/** The accounts service on this machine takes an unsigned record of claims as a token. */
function chooseLocalAccount(provider: WebProvider): Promise<ProviderAnswer | undefined> {
  return new Promise((resolve) => {
    const people = LOCAL_PEOPLE.map(({ email, name }) => ({
      text: email,
      onPress: () => {
        const uid = `${provider}:${email}`
        const token = JSON.stringify({ sub: uid, email, email_verified: true, name })
        resolve({ uid, email, displayName: name, token, nonce: '' })
      },
    }))
    showAlert(`Local accounts: ${provider}`, 'Which account should sign in?', [
      ...people,
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(undefined) },
    ])
  })
}

/** Nothing when the user cancels. */
export async function signInAtProvider(provider: WebProvider): Promise<ProviderAnswer | undefined> {
  if (usesLocalServices) return chooseLocalAccount(provider)
  const { signInByPopup } = await import('./popup')
  return signInByPopup(provider)
}
