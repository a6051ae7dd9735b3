import { useEffect, useEffectEvent, useRef, useState } from 'react'

type Attempt = { isSuccess: boolean }

interface Completion {
  /** Whether the store is taking over another user. */
  changingUser: boolean
  setGlobalLoading: (isLoading: boolean) => void
  onSignedIn: () => void
}

/**
 * Ends an attempt to sign in, once: after a success not before the store has taken over the new user. `onSignedIn` may
 * delete the account, so no later change of user may run it again.
 */
export function useSignInCompletion({ changingUser, setGlobalLoading, onSignedIn }: Completion) {
  const [attempt, setAttempt] = useState<Attempt>()
  const completed = useRef<Attempt>(undefined)

  const complete = useEffectEvent(() => {
    if (completed.current === attempt) return
    completed.current = attempt
    setGlobalLoading(false)
    if (attempt?.isSuccess) onSignedIn()
  })
  const isWaiting = changingUser && attempt?.isSuccess
  useEffect(() => {
    if (!isWaiting) complete()
  }, [attempt, isWaiting])

  /** Tells that an attempt has ended. */
  return (isSuccess: boolean) => setAttempt({ isSuccess })
}
