/*
 * Leads a deletion through its steps: an alert, a fresh sign-in on the log-in screen, the way back
 * to the delete screen, then the call that deletes. The log-in screen gets deleteUser as its
 * callback, which ties the deletion to that sign-in. Success starts the fade and changes the
 * content halfway; failure sets a message and ends the loading, so the user can try again.
 */
import type { NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { showAlert } from '@/platform/alert'
import { DELETE_SCREEN, LOGIN_SCREEN } from '@/rules'
import { deleteAccount } from '@/state/account/deleteAccount'
import type { RouteParams } from '@/state/routes'

const FADE_DURATION = 500

const NOT_DELETED = 'Your account could not be deleted. Please try again.'
const OTHER_ACCOUNT = 'You signed in with another account, so nothing was deleted.'
const NO_ANSWER = 'Deleting your account takes too long. Please check your connection and try again.'

const messages = new Map([
  ['auth/user-mismatch', OTHER_ACCOUNT],
  ['auth/network-request-failed', NO_ANSWER],
  ['deadline-exceeded', NO_ANSWER],
  ['unavailable', NO_ANSWER],
])

/** Removes what lies above the delete screen. */
function returnToDelete(navigation: NavigationProp<RouteParams>) {
  // With the routes home, delete, log-in and code, place is 1, so two routes are kept and index
  // becomes 1. If the delete screen isn't among them, all stay and the last one gets the focus.
  const state = navigation.getState()
  const { routes } = state
  const place = routes.findIndex(({ name }) => name === DELETE_SCREEN)
  const kept = place === -1 ? routes : routes.slice(0, place + 1)
  navigation.reset({ ...state, index: kept.length - 1, routes: kept })
}

/** Deletes the account of `uid` once its user has signed in again. `fade` runs from 0 to 1 when that is done. */
export function useDeletion(navigation: NavigationProp<RouteParams>, uid: string | undefined) {
  const [isLoading, setLoading] = useState(false)
  const [isDeleted, setDeleted] = useState(false)
  const [error, setError] = useState<string>()
  const fade = useSharedValue(0)

  const showSuccess = () => {
    fade.set(withTiming(1, { duration: FADE_DURATION, easing: Easing.inOut(Easing.ease) }))
    // The views change places while neither is to be seen.
    setTimeout(() => setDeleted(true), FADE_DURATION / 2)
    // Loading ends with the fade, not with the deletion, so the buttons stay blocked while they
    // are still fading out.
    setTimeout(() => setLoading(false), FADE_DURATION)
  }

  const deleteUser = async () => {
    setLoading(true)
    returnToDelete(navigation)
    try {
      // This uid belongs to the render in which CONFIRM was pressed. A sign-in with another
      // account meanwhile doesn't change which uid is passed.
      await deleteAccount(uid ?? '')
      showSuccess()
    } catch (failure) {
      // A thrown null or undefined can't be destructured, hence the empty object. A code that
      // messages doesn't list ends as NOT_DELETED.
      const { code = '' } = (failure ?? {}) as { code?: string }
      setError(messages.get(code) ?? NOT_DELETED)
      setLoading(false)
    }
  }

  const onConfirm = () => {
    setError(undefined)
    showAlert(
      'Authentication required',
      'To confirm this request, it is necessary to log in again to authenticate yourself.',
      [
        { text: 'Cancel', style: 'cancel' },
        {
          text: 'Continue',
          onPress: () => navigation.navigate(LOGIN_SCREEN, { onlySignIn: true, onAuthentication: deleteUser }),
        },
      ],
    )
  }

  return { isLoading, isDeleted, error, fade, onConfirm }
}
