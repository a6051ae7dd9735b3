import type { NavigationState, PartialState } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import type { Dispatch } from '../slices/createReducer'
import { Analytics, getPropertiesFromParams } from '@/services/analytics'
import { setCurrentScreen } from '../actions/screenActions'

/** Longer than the stack takes to slide a screen in. */
const TRANSITION = 400

/** Keeps the name of the shown screen; the store learns of it once the screen has come to rest. */
export function useScreenUpdater({ dispatch }: { dispatch: Dispatch }) {
  const [screen, setScreen] = useState('splash')
  useEffect(() => {
    const timer = setTimeout(() => dispatch(setCurrentScreen(screen)), TRANSITION)
    return () => clearTimeout(timer)
  }, [dispatch, screen])

  const onSetScreen = useCallback((state?: NavigationState | PartialState<NavigationState>) => {
    const route = state?.routes.at(-1)
    if (!route) return
    setScreen(route.name)
    Analytics.setCurrentScreen(route.name, getPropertiesFromParams(route.params))
  }, [])
  return { screen, onSetScreen }
}
