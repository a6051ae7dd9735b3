import { connect } from 'react-redux'
import { setGlobalLoading } from '@/state/account/settingsActions'
import type { RootState } from '@/state/store'

export interface SignInStoreProps {
  user: RootState['settings']['user']
  changingUser: boolean
  setGlobalLoading: (isLoading: boolean) => void
}

/** Gives a sign-in screen the user whom the store holds, and the overlay over the whole app. */
export const signInConnect = connect(
  ({ settings }: RootState) => ({ user: settings.user, changingUser: settings.changingUser }),
  { setGlobalLoading },
)
