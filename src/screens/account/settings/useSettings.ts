import type { NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { AMERICAN, DECIMAL } from '@/rules'
import { Analytics } from '@/services/analytics'
import type { UserSettingsDoc } from '@/services/cloudCollections'
import { sendQueryFailure } from '@/services/queryFailure'
import { logout } from '@/state/account/signIn'
import type { RouteParams } from '@/state/routes'
import type { SettingsStoreProps } from './settingsConnect'

export type SettingsProps = SettingsStoreProps & { navigation: NavigationProp<RouteParams> }

type Picker = 'location' | 'timeZone' | 'oddsformat'

type Change = Pick<UserSettingsDoc, 'timezone' | 'oddsFormatType' | 'defaultRisk' | 'username'>

const TIME_ZONES = ['US/eastern', 'US/central', 'US/mountain', 'US/pacific']
const ODDS_FORMATS = [AMERICAN, DECIMAL] as const

/** The choice stays in sight for a moment before its list closes. */
const CLOSE_DELAY = 250

/** "US/pacific" reads "Pacific Time". */
export function getTimeZone(zone: string): string {
  const place = zone.replace('US/', '')
  return `${place.charAt(0).toUpperCase()}${place.slice(1).toLowerCase()} Time`
}

/**
 * What the screen shows and saves. A choice made here shows at once and stays, whatever becomes of its save; the rest
 * follows the store, which may still be loading it. Each save writes the changed field alone: the others may not have
 * loaded yet, or may be on their way from an earlier choice.
 */
export function useSettings(props: SettingsProps) {
  const { userId, navigation, regions, setSettings, setRegion, onSetGlobalLoading } = props
  const [selected, setSelected] = useState<Picker>()
  const [focusInput, setFocusInput] = useState(false)
  const [choices, setChoices] = useState<Change & { region?: string }>({})
  const { region, timezone, oddsFormatType, defaultRisk } = { ...props, ...choices }

  const closeSoon = () => void setTimeout(() => setSelected(undefined), CLOSE_DELAY)

  const save = (change: Change) => {
    if (!userId) return
    setChoices((earlier) => ({ ...earlier, ...change }))
    setSettings(userId, change).catch((error: unknown) =>
      sendQueryFailure({ fields: Object.keys(change) }, error, 'useSettings', 'setSettings'),
    )
    closeSoon()
  }

  const onSetRegion = (name: string) => {
    setChoices((earlier) => ({ ...earlier, region: name }))
    void setRegion(name)
    closeSoon()
  }

  const onLogOut = async () => {
    // A phone leaves the amount's field open at the tap, and once signed out its user can't save.
    setFocusInput(false)
    onSetGlobalLoading(true)
    try {
      await logout()
      Analytics.onSignOut()
      navigation.navigate('logOut', { showSignIn: false })
    } catch (error) {
      sendQueryFailure({}, error, 'onLogOut', 'signOut')
    }
    onSetGlobalLoading(false)
  }

  return {
    region,
    timezone: getTimeZone(timezone),
    oddsFormatType,
    defaultRisk,
    regions: regions.map(({ name }) => ({ label: name, onPress: () => onSetRegion(name) })),
    timeZones: TIME_ZONES.map((zone) => ({ label: getTimeZone(zone), onPress: () => save({ timezone: zone }) })),
    oddsFormats: ODDS_FORMATS.map((format) => ({ label: format, onPress: () => save({ oddsFormatType: format }) })),
    selected,
    onPressCollapsible: (key: Picker) => () => setSelected(selected === key ? undefined : key),
    focusInput,
    setFocusInput,
    onReset: () => {
      // The page takes the tap, so the phone leaves the keyboard, and with it the name's editor, open.
      Keyboard.dismiss()
      setSelected(undefined)
      setFocusInput(false)
    },
    onSetUsername: (username: string) => save({ username }),
    // The entry also ends without a change, perhaps before the stored amount is known.
    onSetDefaultRisk: (amount: string) => {
      if (amount !== defaultRisk) save({ defaultRisk: amount })
    },
    onLogOut,
  }
}
