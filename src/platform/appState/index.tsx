import { createContext, useEffect, useState, type ReactNode } from 'react'
import { AppState } from 'react-native'

/** "active", "background" or another state of the platform's; empty outside the provider. */
export const AppStateContext = createContext<string>('')

/** Calls each time that the app comes to the front; the result ends that. */
export function onAppActive(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener())
  return () => subscription.remove()
}

export function AppStateContextProvider({ children }: { children?: ReactNode }) {
  const [state, setState] = useState<string>(() => AppState.currentState ?? '')

  useEffect(() => {
    const subscription = AppState.addEventListener('change', setState)
    return () => subscription.remove()
  }, [])

  return <AppStateContext.Provider value={state}>{children}</AppStateContext.Provider>
}
