/*
 * Feeds a real store with the settings of a signed-in user on the home screen and checks that the
 * hook offers the modal only once a generated name has arrived.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { HOME_SCREEN } from '@/rules'
import { GET_SETTINGS_SUCCESS, SET_USER } from '@/state/actionTypes/settingsActionTypes'
import { setCurrentScreen, setUserSettings } from '@/state/actions'
import { createAppStore } from '@/state/store'
import { useModals } from './useModals'

jest.mock('@/state/actions', () => ({
  ...jest.requireActual<object>('@/state/actions'),
  setUserSettings: jest.fn(() => () => Promise.resolve()),
}))

test('a made-up name is offered once there is one', () => {
  const store = createAppStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  store.dispatch(setCurrentScreen(HOME_SCREEN))
  store.dispatch({ type: SET_USER, payload: { uid: 'ann', isAnonymous: false } })
  const { result } = renderHook(() => useModals(), { wrapper })
  const bring = (username: string) =>
    act(() => store.dispatch({ type: GET_SETTINGS_SUCCESS, payload: { username, isGeneratedUsername: true } }))
  // The flag alone is not enough: with an empty name there is nothing to offer, and the offer must
  // not be stored as made.
  bring('')
  expect(result.current.showUsernameModal).toBe(false)
  expect(setUserSettings).not.toHaveBeenCalled()
  bring('Heron19225')
  expect(result.current.showUsernameModal).toBe(true)
})
