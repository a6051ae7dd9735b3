/*
 * Turns whatever a failed sign-in throws into one short text for the screen. The error's code, or
 * its message when it carries no code, is looked up in a single table that joins the Apple, Google
 * and `auth/` codes. A key that the table lacks gives the unknown text. The text found also
 * decides whether the failure is passed on to `sendQueryFailure`.
 */
import { appleErrorCodes } from '@/platform/appleSignIn/types'
import { googleErrorCodes } from '@/platform/googleSignIn/types'
import { sendQueryFailure } from '@/services/queryFailure'

/** The auth platform's errors carry these as `code`, the app's own as `message`. */
export const AUTH_ERROR_CODES = {
  USER_NOT_FOUND: 'auth/user-not-found',
  INVALID_EMAIL: 'auth/invalid-email',
  USER_EXISTS: 'auth/user-exists',
  USER_DISABLED: 'auth/user-disabled',
  CANCELLED: 'auth/login-cancelled',
  FAILED: 'auth/login-failed',
  WRONG_PASSWORD: 'auth/wrong-password',
  DIFFERENT_CREDENTIAL: 'auth/account-exists-with-different-credential',
} as const

/** The screen actions that sign somebody in. */
export type SignInAction =
  'onEmailSignIn' | 'onGoogleSignIn' | 'onFacebookSignIn' | 'onAppleSignIn' | 'onResendCode' | 'onCodeSignIn'

const CANCELLED = 'Login action cancelled.'
const FAILED = 'Login failed.'
const UNKNOWN = 'Unknown Error.'
/**
 * Matched by text, not by code, so giving a code the text FAILED also gets it reported. A disabled
 * user is reported that way; a wrong password is not.
 */
const REPORTED = [FAILED, UNKNOWN]

const messages = new Map<unknown, string>([
  [appleErrorCodes.cancelled, CANCELLED],
  [googleErrorCodes.cancelled, CANCELLED],
  [AUTH_ERROR_CODES.CANCELLED, CANCELLED],
  [appleErrorCodes.failed, FAILED],
  [appleErrorCodes.invalidResponse, FAILED],
  [appleErrorCodes.notHandled, FAILED],
  [googleErrorCodes.playServicesNotAvailable, FAILED],
  [AUTH_ERROR_CODES.FAILED, FAILED],
  [AUTH_ERROR_CODES.USER_DISABLED, FAILED],
  [AUTH_ERROR_CODES.WRONG_PASSWORD, 'Invalid login code.'],
  [AUTH_ERROR_CODES.DIFFERENT_CREDENTIAL, 'User already exists with another provider.'],
  [googleErrorCodes.inProgress, 'Login already in progress.'],
  [AUTH_ERROR_CODES.INVALID_EMAIL, 'Invalid email.'],
  [AUTH_ERROR_CODES.USER_NOT_FOUND, 'User not found.'],
  [AUTH_ERROR_CODES.USER_EXISTS, 'User already exists.'],
])

/** What to show of a failed sign-in. */
export function getErrorMessage(error: unknown, action: SignInAction): string {
  // A thrown null or undefined leaves both fields undefined, which ends as "Unknown Error." and is
  // reported.
  const { code, message } = (error ?? {}) as { code?: string; message?: string }
  console.info(`Login Error: ${code} ${message} - Action: ${action}`)
  // `||` lets an empty code fall back to the message: `{ message: 'auth/login-cancelled' }` gives
  // "Login action cancelled." and no report.
  const shown = messages.get(code || message) ?? UNKNOWN
  if (REPORTED.includes(shown)) {
    const query = `UserActions - ${code || message}`
    sendQueryFailure({ code, message, action }, error, `getErrorMessage - ${action}`, query)
  }
  return shown
}
