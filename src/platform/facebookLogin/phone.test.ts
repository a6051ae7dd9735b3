/*
 * Logs in twice against a mocked kit, first with tracking denied, then with it authorized, to show
 * that the choice made in `logIn` also steers `getProof` and, after the denial, `getEmail`. The
 * order matters: the second log-in has to clear the nonce that the first one set.
 */
import { createHash } from 'node:crypto'
import { requestTrackingPermission } from '@/platform/tracking'
import type * as Kit from './index'

/**
 * Jest lifts `jest.mock` above this line and lets its factories use outside variables whose names
 * begin with `mock`. The kit's factory runs only when `logIn` imports the kit, by which time this
 * function exists.
 */
const mockLogIn = jest.fn(async (..._settings: unknown[]) => ({ isCancelled: false }))
jest.mock('@/platform/tracking', () => ({ requestTrackingPermission: jest.fn() }))
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  // A fixed nonce lets the test compute the expected digest itself.
  randomUUID: () => 'a-nonce',
  digestStringAsync: async (name: string, text: string) =>
    jest.requireActual('node:crypto').createHash(name).update(text).digest('hex'),
}))
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  LoginManager: { logInWithPermissions: mockLogIn },
  AccessToken: { getCurrentAccessToken: async () => ({ accessToken: 'access' }) },
  AuthenticationToken: { getAuthenticationTokenIOS: async () => ({ authenticationToken: 'identity' }) },
  Profile: { getCurrentProfile: async () => ({ email: 'ann@x.org' }) },
}))

// The phones' own file; jest would take the browser's.
const { facebookLogin } = jest.requireActual<typeof Kit>('./index.ts')

test('a user who declined tracking signs in by an identity token, which holds the digest of the nonce', async () => {
  jest.mocked(requestTrackingPermission).mockResolvedValue('denied')
  await facebookLogin.logIn(['email'])
  const digest = createHash('sha256').update('a-nonce').digest('hex')
  // The kit receives the digest, while the proof below carries the nonce in plain form.
  expect(mockLogIn).toHaveBeenLastCalledWith(['email'], 'limited', digest)
  expect(await facebookLogin.getProof()).toEqual({ idToken: 'identity', nonce: 'a-nonce' })
  expect(await facebookLogin.getEmail()).toBe('ann@x.org')

  jest.mocked(requestTrackingPermission).mockResolvedValue('authorized')
  await facebookLogin.logIn(['email'])
  expect(mockLogIn).toHaveBeenLastCalledWith(['email'])
  expect(await facebookLogin.getProof()).toEqual({ accessToken: 'access' })
})
