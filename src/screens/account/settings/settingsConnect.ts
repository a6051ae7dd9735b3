import { connect } from 'react-redux'
import { setGlobalLoading, setRegion, setSettings } from '@/state/account/settingsActions'
import type { RootState } from '@/state/store'

const LONGEST_NAME = 30
const DOTS = '...'

type SettingsSlice = RootState['settings']

export function toUserName({ username, user }: Pick<SettingsSlice, 'username' | 'user'>): string {
  const name = username || user.displayName || user.email || 'Player'
  return name.length > LONGEST_NAME ? name.slice(0, LONGEST_NAME - DOTS.length) + DOTS : name
}

const mapState = ({ settings, categories, betCard }: RootState) => {
  const { user } = settings
  return {
    userName: toUserName(settings),
    userPhoto: user.providerData?.[0]?.photoURL || user.photoURL,
    // Nobody is held until the first sign-in has come through.
    isAnonymous: user.isAnonymous ?? true,
    userId: user.uid,
    hasEverLoggedIn: Boolean(user.hasEverLoggedIn),
    regions: categories,
    pendingBets: betCard.customPendingBets,
    region: settings.region,
    timezone: settings.timezone,
    oddsFormatType: settings.oddsFormatType,
    defaultRisk: String(settings.defaultRisk || 0),
  }
}

const actions = { setSettings, setRegion, onSetGlobalLoading: setGlobalLoading }

export type SettingsStoreProps = ReturnType<typeof mapState> & {
  setSettings: (...args: Parameters<typeof setSettings>) => Promise<unknown>
  setRegion: (name: string) => Promise<void>
  onSetGlobalLoading: (isLoading: boolean) => void
}

export const settingsConnect = connect(mapState, actions)
