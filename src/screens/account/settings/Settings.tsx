import { useEffect, useState } from 'react'
import { Pressable, ScrollView, View } from 'react-native'
import { addresses } from '@/platform/config'
import { BET_CARD, DELETE_SCREEN, DMCA_SCREEN, PRIVACY_POLICY_SCREEN, TERMS_SCREEN } from '@/rules'
import { onPressRateApp, type AppRatedRecord } from '@/services/appAlerts'
import { openLink } from '@/services/externalLinks'
import { loadByKey } from '@/services/storage'
import { storageKeys } from '@/services/storageKeys'
import type { Navigate } from '@/state/routes'
import { Icon, UserScreenView } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { ACCESS_SETTINGS_BETCARD, ACCESS_SETTINGS_ORGANIZE_YOUR_BOOKS } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { Sheet } from '../Sheet'
import { Collapsible } from './Collapsible'
import { DefaultRisk } from './DefaultRisk'
import { Footer } from './Footer'
import { ButtonRow, MiniButtonRow } from './rows'
import { rowStyles } from './rowStyles'
import { settingsConnect } from './settingsConnect'
import { styles } from './settingsStyles'
import { UserProfile, type OpenRoute } from './UserProfile'
import { useSettings, type SettingsProps } from './useSettings'

/** Rated until the phone's memory tells otherwise: nobody is asked on a guess. */
function useIsRated(): boolean {
  const [isRated, setRated] = useState(true)
  useEffect(() => {
    loadByKey(storageKeys.APP_RATED).then(
      (record) => setRated(Boolean((record as Partial<AppRatedRecord>).isAppRated)),
      () => {},
    )
  }, [])
  return isRated
}

function SettingsScreen(props: SettingsProps) {
  const { navigation, userName, userPhoto, isAnonymous, hasEverLoggedIn, pendingBets } = props
  const settings = useSettings(props)
  const { selected, onPressCollapsible } = settings
  const isRated = useIsRated()
  const open = navigation.navigate as Navigate
  const onNavigate: OpenRoute =
    (route, ...params) =>
    () =>
      open(route, ...params)

  return (
    <UserScreenView title="MY ACCOUNT" navigation={navigation}>
      <Sheet>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.page}
        >
          <Pressable accessible={false} focusable={false} style={styles.content} onPress={settings.onReset}>
            <UserProfile
              userName={userName}
              userPhoto={userPhoto}
              isAnonymous={isAnonymous}
              hasEverLoggedIn={hasEverLoggedIn}
              onSetUsername={settings.onSetUsername}
              onNavigate={onNavigate}
            />
            <Touchable testID={ACCESS_SETTINGS_BETCARD} style={styles.betCard} onPress={onNavigate(BET_CARD)}>
              <Icon name="betcard" size={18} color="white" />
              <Text bold size={16} color="white" style={rowStyles.label}>
                Bet Card
              </Text>
              <View style={styles.badge}>
                <Text bold size={12} color="azureRadiance">
                  {pendingBets}
                </Text>
              </View>
            </Touchable>
            <Touchable
              testID={ACCESS_SETTINGS_ORGANIZE_YOUR_BOOKS}
              style={[rowStyles.row, rowStyles.divided]}
              onPress={onNavigate('booksOrganizer')}
            >
              <Icon name="manage-sportbooks" size={16} color="black" />
              <Text size={14} style={rowStyles.label}>
                ORGANIZE YOUR BOOKS
              </Text>
            </Touchable>
            <Collapsible
              icon="location"
              title="Location"
              value={settings.region}
              items={settings.regions}
              isOpen={selected === 'location'}
              onPress={onPressCollapsible('location')}
            />
            <Collapsible
              icon="icon-clock"
              title="Time Zone"
              value={settings.timezone}
              items={settings.timeZones}
              isOpen={selected === 'timeZone'}
              onPress={onPressCollapsible('timeZone')}
            />
            <Collapsible
              icon="format"
              title="Odds Format"
              value={settings.oddsFormatType}
              items={settings.oddsFormats}
              isOpen={selected === 'oddsformat'}
              onPress={onPressCollapsible('oddsformat')}
            />
            <DefaultRisk
              isFocus={settings.focusInput}
              setIsFocus={settings.setFocusInput}
              defaultRisk={settings.defaultRisk}
              onSetDefaultRisk={settings.onSetDefaultRisk}
            />

            <View style={styles.gap} />
            {!isRated && <ButtonRow icon="icon-star-empty" label="Rate Us" onPress={() => void onPressRateApp()} />}
            <ButtonRow icon="contactus" label="Contact Us" onPress={() => void openLink(addresses.twitter)} />
            {!isAnonymous && <ButtonRow icon="logout" label="Log Out" onPress={settings.onLogOut} />}

            <View style={styles.line} />
            {!isAnonymous && <MiniButtonRow label="Delete Account" onPress={onNavigate(DELETE_SCREEN)} />}
            <MiniButtonRow label="Terms of Use" onPress={onNavigate(TERMS_SCREEN)} />
            <MiniButtonRow label="Privacy Policy" onPress={onNavigate(PRIVACY_POLICY_SCREEN)} />
            <MiniButtonRow label="DMCA" onPress={onNavigate(DMCA_SCREEN)} />
          </Pressable>
          <Footer />
        </ScrollView>
      </Sheet>
    </UserScreenView>
  )
}

/** Another user's choices aren't this one's: the screen may lie under the one that signs out. */
const SettingsOfUser = (props: SettingsProps) => <SettingsScreen key={props.userId} {...props} />

export const Settings = settingsConnect(SettingsOfUser)
