/*
 * Draws the black bar at the top of a screen: a side button, the pressable logo and, under them,
 * an optional title line. The left slot holds either a back chevron, which calls goBack, or the
 * profile button, which reads the user from the redux settings and leads to 'settings'. The title
 * comes from getHeaderTitle, and an empty string leaves the line out. The empty view on the right
 * is as wide as the left slot, which keeps the logo centred.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'

import { TODAY } from '@/rules'
import type { RootState } from '@/state/store'

import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons'
import { Logo } from '../images/logos'
import { RemoteImage } from '../kit/RemoteImage'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { BACK_BUTTON, LEAGUE_TITLE, PROFILE_BUTTON, TX_BET_STATION_BUTTON } from '../testIds'
import { Text } from '../text'
import { getHeaderTitle } from './headerTitles'
import type { ScreenNavigation } from './types'

type HeaderProps = {
  /** A back chevron in place of the profile button. */
  addBack?: boolean
  navigation: ScreenNavigation
  /** Called when the logo is pressed. */
  onPressTX?: () => void
  /** Chooses the title line. */
  screenID?: string
  /** The league's name in the title. */
  label?: string
  selectedID?: string | number
  style?: StyleProp<ViewStyle>
}

/**
 * The caller's style comes last, so it overrides the bar's own width, padding or background.
 */
export const toHeader = (style: StyleProp<ViewStyle> = {}) => [styles.header, style]

function ProfileButton({ onPress }: { onPress: () => void }) {
  // The first provider's photo wins over the user's own. `||` lets an empty string fall through as
  // well, and with neither photo the login icon is drawn.
  const avatar = useSelector(({ settings }: RootState) => {
    const { user } = settings
    return user?.providerData?.[0]?.photoURL || user?.photoURL
  })
  // A missing user counts as anonymous, so the icon turns inchWorm only when isAnonymous is false.
  const isAnonymous = useSelector(({ settings }: RootState) => settings.user?.isAnonymous ?? true)
  return (
    <Touchable testID={PROFILE_BUTTON} style={styles.side} onPress={onPress}>
      {avatar ? (
        <RemoteImage uri={avatar} fit="cover" style={styles.avatar} />
      ) : (
        <Icon name="icon-login" size={30} color={isAnonymous ? 'white' : 'inchWorm'} />
      )}
    </Touchable>
  )
}

/** The app's top bar. */
export function Header({ addBack, navigation, onPressTX, screenID, label, selectedID, style }: HeaderProps) {
  // 'Odds' with the label 'NFL' gives "NFL ODDS, LINES AND LIVE SCORES". The same two values also
  // decide whether the logo can be pressed: not on 'Odds' while selectedID is TODAY.
  const title = getHeaderTitle(screenID, { label, selectedID })
  return (
    <View style={toHeader(style)}>
      <View style={styles.row}>
        {addBack ? (
          <Touchable testID={BACK_BUTTON} style={styles.side} onPress={() => navigation.goBack()}>
            <Icon name="icon-chevron-left" size={18} color="white" />
          </Touchable>
        ) : (
          <ProfileButton onPress={() => navigation.navigate('settings')} />
        )}
        <Touchable
          testID={TX_BET_STATION_BUTTON}
          disabled={screenID === 'Odds' && selectedID === TODAY}
          onPress={onPressTX}
        >
          <Logo width={fs(148)} height={fs(42)} />
        </Touchable>
        <View style={styles.side} />
      </View>
      {title !== '' && (
        <Text bolder size={16} color="white" align="center" testID={LEAGUE_TITLE} style={styles.title}>
          {title}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { width: '100%', paddingVertical: fs(8), backgroundColor: palette.black },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { width: fs(60), height: fs(40), alignItems: 'center', justifyContent: 'center' },
  avatar: { width: fs(30), height: fs(30), borderRadius: fs(15) },
  title: { paddingTop: fs(4), paddingHorizontal: fs(16) },
})
