import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { FINGER_STAYS } from '@/platform/fingerStays'
import { getErrorMessage, type SignInAction } from '@/state/account/authErrors'

interface Attempts {
  /** Whether the store is taking over another user. */
  changingUser: boolean
  setGlobalLoading: (isLoading: boolean) => void
  onSignedIn: () => void
  onError: (message: string) => void
}

/**
 * Runs what a sign-in screen asks for, one thing at a time. A sign-in completes once, and not before the store has taken
 * over the new user. `onSignedIn` may delete the account, so no later change of user may run it again.
 */
export function useSignInAttempts({ changingUser, setGlobalLoading, onSignedIn, onError }: Attempts) {
  const isRunning = useRef(false)
  const [signIn, setSignIn] = useState<object>()
  const completed = useRef<object>(undefined)

  const end = () => {
    if (!isRunning.current) return
    isRunning.current = false
    setGlobalLoading(false)
  }
  const complete = useEffectEvent(() => {
    if (completed.current === signIn) return
    completed.current = signIn
    end()
    onSignedIn()
  })
  useEffect(() => {
    if (!changingUser) complete()
  }, [signIn, changingUser])
  // Nobody else takes the busy layer away should the screen go first, as it does in a crash.
  const leave = useEffectEvent(end)
  useEffect(() => () => leave(), [])

  /** `onAnswered` is for what signs nobody in yet. */
  return async (action: SignInAction, ask: () => Promise<unknown>, onAnswered?: () => void) => {
    if (isRunning.current) return
    isRunning.current = true
    setGlobalLoading(true)
    try {
      await ask()
      // The screen has gone, and another one may be asking.
      if (!isRunning.current) return
      if (!onAnswered) return setSignIn({})
      onAnswered()
      setGlobalLoading(false)
      // The busy layer was drawn after the first tap of two, and may be gone before the second.
      setTimeout(() => (isRunning.current = false), FINGER_STAYS)
    } catch (failure) {
      onError(getErrorMessage(failure, action))
      end()
    }
  }
}
