/*
 * Holds the state of the log-in form and turns its buttons into sign-in attempts. Each of them
 * checks the terms first and then runs through the shared attempt, which reports to setError and
 * onSignedIn. A provider finishes within its attempt, while the email way goes on to the
 * validationCode screen.
 */
import type { NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import { Analytics } from '@/services/analytics'
import type { SignInAction } from '@/state/account/authErrors'
import { appleLogin, facebookLogIn, googleLogin, signGenerationCode } from '@/state/account/signIn'
import type { LogInRouteParams, RouteParams } from '@/state/routes'
import type { SignInStoreProps } from '../signInConnect'
import { useSignInAttempts } from '../useSignInAttempts'

export interface LogInProps extends SignInStoreProps {
  navigation: NavigationProp<RouteParams> & { popToTop: () => void }
  route: { params?: LogInRouteParams }
}

export function useLogIn({ navigation, route, user, changingUser, setGlobalLoading }: LogInProps) {
  const { showSkip, onlySignIn, showSignIn, onAuthentication } = route.params ?? {}
  const [email, setEmail] = useState('')
  const [error, setError] = useState<string>()
  // Either parameter opens the form in sign-in mode. They count for the first render; afterwards
  // switchType alone changes the mode.
  const [isSignIn, setSignIn] = useState(Boolean(onlySignIn || showSignIn))
  const [termsAccepted, setTermsAccepted] = useState(false)

  const attempt = useSignInAttempts({
    changingUser,
    setGlobalLoading,
    onError: setError,
    onSignedIn() {
      if (isSignIn) void Analytics.onSignIn(user)
      else Analytics.onSignUp(user)
      // A caller with a callback decides where to go next, as useDeletion does with its reset.
      // Popping the stack as well would work against it.
      if (onAuthentication) onAuthentication()
      else navigation.popToTop()
    },
  })

  const switchType = () => {
    setError(undefined)
    setSignIn(!isSignIn)
    // An acceptance doesn't outlast a change of mode: whoever leaves sign-up and returns has to
    // tick the box again.
    setTermsAccepted(false)
  }

  const switchTerms = () => {
    setError(undefined)
    setTermsAccepted(!termsAccepted)
  }

  /** Nobody signs up without having accepted the terms. */
  const passTerms = () => {
    // The terms box isn't drawn when signing in, so termsAccepted is false there and isSignIn has
    // to let the user pass.
    if (isSignIn || termsAccepted) return true
    setError('You must agree to the terms of use')
    return false
  }

  const onEmailSignIn = async () => {
    if (!passTerms()) return
    // The callback is handed on, since the next screen has route parameters of its own.
    await attempt(
      'onEmailSignIn',
      () => signGenerationCode(email, isSignIn),
      () => navigation.navigate('validationCode', { email, onAuthentication }),
    )
  }

  // Returns a handler for one provider; the action names the attempt, and logIn learns whether
  // this is a sign-in or a sign-up.
  const toProviderSignIn = (logIn: (isSignIn: boolean) => Promise<unknown>, action: SignInAction) => async () => {
    if (passTerms()) await attempt(action, () => logIn(isSignIn))
  }

  return {
    email,
    error,
    showSkip,
    isSignIn,
    onlySignIn,
    termsAccepted,
    setEmail,
    setError,
    switchType,
    switchTerms,
    onEmailSignIn,
    onAppleSignIn: toProviderSignIn(appleLogin, 'onAppleSignIn'),
    onGoogleSignIn: toProviderSignIn(googleLogin, 'onGoogleSignIn'),
    onFacebookSignIn: toProviderSignIn(facebookLogIn, 'onFacebookSignIn'),
  }
}
