/*
 * Renders the delete screen for a signed-in owner, then turns the store to a guest and expects the
 * owner's picture to remain.
 */
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SET_USER } from '@/state/actionTypes/settingsActionTypes'
import { createAppStore } from '@/state/store'
import { Delete } from './Delete'

test('whose account has gone stays in sight while it fades, though a guest is held by then', () => {
  const store = createAppStore()
  const hold = (payload: object) => act(() => void store.dispatch({ type: SET_USER, payload }))
  hold({ uid: 'ann', isAnonymous: false, photoURL: 'https://x/ann.png' })
  render(
    <Provider store={store}>
      <Delete navigation={{} as never} />
    </Provider>,
  )
  screen.getByTestId('userImage')
  // The guest arrives in two steps, without a uid and then with one, and the picture has to
  // outlast both.
  hold({ isAnonymous: true })
  hold({ uid: 'guest', isAnonymous: true })
  screen.getByTestId('userImage')
})
