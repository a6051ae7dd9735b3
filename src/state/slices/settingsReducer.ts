/*
 * Holds the user, the user's settings and the flags of what is under way. Settings start from the
 * defaults, and are then overlaid by the loaded document and by each saved choice. SET_USER puts
 * the defaults back, so it has to come before the settings of that user arrive, or it would undo
 * them. Failures store the error and leave the settings as they were.
 */
import { AMERICAN, FALLBACK_CATID, FALLBACK_REGION, FALLBACK_TIMEZONE, SORT_BY_TIME } from '@/rules'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import * as types from '../actionTypes/settingsActionTypes'
import { createReducer } from './createReducer'
import type { Sportsbook } from './sportsbooksReducer'

/** The user as the app keeps it: anonymous until somebody signs in. */
export interface AuthUser {
  uid: string
  email?: string | null
  isAnonymous: boolean
  displayName?: string | null
  photoURL?: string | null
  providerData?: { providerId: string; uid: string; displayName?: string | null; photoURL?: string | null }[]
  uidProvider?: string | null
  hasEverLoggedIn?: boolean
}

/** What only the user can bring in; the other settings have defaults. */
type PersonalSettings = Pick<UserSettingsDoc, 'sportsbooksOrder' | 'isGeneratedUsername'>

/**
 * Required makes every setting but the personal ones mandatory, so a new field of UserSettingsDoc
 * does not compile until the initial state has a value for it.
 */
interface SettingsState extends PersonalSettings, Required<Omit<UserSettingsDoc, keyof PersonalSettings>> {
  orderedSportsbooks: Record<string, unknown>
  loadingSettings: boolean
  user: Partial<AuthUser>
  /** The overlay over the whole app. */
  loading: boolean
  changingUser: boolean
  error?: unknown
}

const defaults = {
  defaultRisk: '0',
  preferredBooks: [],
  username: 'Player',
  sortBy: SORT_BY_TIME,
  catid: FALLBACK_CATID,
  orderedSportsbooks: {},
  loadingSettings: false,
  region: FALLBACK_REGION,
  oddsFormatType: AMERICAN,
  timezone: FALLBACK_TIMEZONE,
  statesMessageDisplayed: false,
} satisfies Partial<SettingsState>

/** Has no default, and would be written to the next user's document as that user's own. */
const PERSONAL = { sportsbooksOrder: undefined, isGeneratedUsername: undefined }

const initial: SettingsState = { ...defaults, user: {}, loading: false, changingUser: false }

/**
 * A key that is absent from the payload keeps its value; one that is present as undefined
 * overwrites it.
 */
const merge = (state: SettingsState, payload: Partial<SettingsState>) => ({ ...state, ...payload })
const fail = (state: SettingsState, error: unknown) => ({ ...state, error })

export interface SavedChoice extends UserSettingsDoc {
  /** False where the books keep their order. */
  sortedSportsbooks?: Sportsbook[] | false
}

declare module './createReducer' {
  interface Payloads {
    [types.SET_USER]: Partial<AuthUser>
    [types.SET_GLOBAL_LOADING]: boolean
    [types.GET_SETTINGS]: undefined
    [types.GET_SETTINGS_SUCCESS]: UserSettingsDoc
    [types.GET_SETTINGS_FAILURE]: unknown
    [types.SET_SETTINGS_SUCCESS]: SavedChoice
    [types.SET_USER_SETTINGS_SUCCESS]: SavedChoice
    [types.SET_REGION_SUCCESS]: Pick<UserSettingsDoc, 'region' | 'catid'>
    [types.SET_REGION_FAILURE]: unknown
    [types.SET_ORDERED_SPORTSBOOKS_SUCCESS]: SavedChoice
    [types.CHANGE_USER]: undefined
    [types.CHANGE_USER_SUCCESS]: undefined
    [types.CHANGE_USER_FAILURE]: unknown
  }
}

export default createReducer<SettingsState>(initial, {
  // The order of the spreads decides the result. The defaults overwrite the former choices, and
  // PERSONAL, spread only when the uid differs, clears what the defaults do not cover. Region and
  // statesMessageDisplayed come later in order to survive the defaults, while catid falls back to
  // FALLBACK_CATID. The user is replaced, not merged. The fields loading, changingUser and error
  // are in none of these and stay as they are.
  [types.SET_USER]: (state, user) => ({
    ...state,
    ...defaults,
    ...(user?.uid !== state.user.uid && PERSONAL),
    region: state.region || FALLBACK_REGION,
    statesMessageDisplayed: state.statesMessageDisplayed,
    user,
  }),
  [types.SET_GLOBAL_LOADING]: (state, loading) => ({ ...state, loading }),
  [types.GET_SETTINGS]: (state) => ({ ...state, loadingSettings: true }),
  // The flag comes after the payload, so that no key in the document can leave it true.
  [types.GET_SETTINGS_SUCCESS]: (state, payload) => ({ ...state, ...payload, loadingSettings: false }),
  [types.GET_SETTINGS_FAILURE]: (state, error) => ({ ...state, error, loadingSettings: false }),
  [types.SET_SETTINGS_SUCCESS]: merge,
  [types.SET_USER_SETTINGS_SUCCESS]: merge,
  [types.SET_REGION_SUCCESS]: merge,
  [types.SET_REGION_FAILURE]: fail,
  [types.SET_ORDERED_SPORTSBOOKS_SUCCESS]: merge,
  [types.CHANGE_USER]: (state) => ({ ...state, changingUser: true }),
  [types.CHANGE_USER_SUCCESS]: (state) => ({ ...state, changingUser: false }),
  [types.CHANGE_USER_FAILURE]: (state, error) => ({ ...state, error, changingUser: false }),
})
