/*
 * Asks for confirmation before an account is deleted and reports the success afterwards. The
 * owner's name and picture come from the store, the progress from useDeletion. Both faces of the
 * screen share one Animated.View, and isDeleted picks the one to draw, so a single fade hides the
 * change between them. CONFIRM opens an alert first; the deletion itself waits for a new sign-in.
 */
import type { NavigationProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { shallowEqual, useSelector } from 'react-redux'
import type { RouteParams } from '@/state/routes'
import type { RootState } from '@/state/store'
import { Icon } from '@/ui/components'
import { RemoteImage } from '@/ui/kit/RemoteImage'
import {
  CANCEL_DELETE_BUTTON,
  CONFIRM_DELETE_BUTTON,
  DELETE_ACCOUNT_CONTAINER,
  GO_BACK_TO_HOME_BUTTON,
  USER_ICON,
  USER_IMAGE,
  USER_NAME,
} from '@/ui/testIds'
import { Text } from '@/ui/text'
import { AccountButton } from '../AccountButton'
import { Screen } from '../Screen'
import { styles, toBody } from './deleteScreenStyles'
import { useDeletion } from './useDeletion'

/**
 * popToTop belongs to stack navigators and isn't part of the general NavigationProp, so it is
 * added here.
 */
type DeleteProps = { navigation: NavigationProp<RouteParams> & { popToTop: () => void } }

/**
 * Returns a new object on each call, so useSelector can't compare results by reference without a
 * needless render after each store change. The name falls back from username to displayName to
 * email, and passes over empty strings as well as missing values.
 */
const toOwner = ({ settings: { username, user } }: RootState) => ({
  uid: user.uid,
  isGuest: user.isAnonymous,
  name: username || user.displayName || user.email || '',
  photo: user.photoURL,
})
type Owner = ReturnType<typeof toOwner>

/** Once the account is gone a guest is held, while its owner still fades. */
const staysShown = (shown: Owner, next: Owner) => next.isGuest || shallowEqual(shown, next)

/**
 * An empty or missing photo gives the icon. The badge is placed against the enclosing View, so it
 * sits on the lower right corner in both cases.
 */
function UserPicture({ photo }: Pick<Owner, 'photo'>) {
  return (
    <View>
      {photo ? (
        <RemoteImage uri={photo} fit="cover" testID={USER_IMAGE} style={styles.photo} />
      ) : (
        <Icon name="icon-login" size={128} color="inchWorm" testID={USER_ICON} />
      )}
      <View style={styles.badge}>
        <Icon name="icon-close" size={14} color="white" />
      </View>
    </View>
  )
}

export function Delete({ navigation }: DeleteProps) {
  // While staysShown returns true, useSelector hands back the former owner. If a guest replaces a
  // signed-in user, the name, photo and uid thus stay as they were; if another signed-in account
  // does, the values differ and the screen takes them over. A guest who is there at the first
  // render is shown, as there is no former value to keep.
  const { uid, name, photo } = useSelector(toOwner, staysShown)
  const { isLoading, isDeleted, error, fade, onConfirm } = useDeletion(navigation, uid)
  // toBody runs as a worklet on the UI thread, so the opacity follows the fade without a React
  // render for each frame.
  const bodyStyle = useAnimatedStyle(() => toBody(fade.get()))

  // The error line is drawn even when there is no message: its minimum height keeps the centred
  // content from moving when a short one appears. CANCEL is disabled while loading, since going
  // back wouldn't stop a deletion under way.
  return (
    <Screen label="DELETE ACCOUNT" navigation={navigation}>
      <ScrollView contentContainerStyle={styles.page}>
        <Animated.View testID={DELETE_ACCOUNT_CONTAINER} style={[styles.container, bodyStyle]}>
          {isDeleted ? (
            <>
              <Icon name="icon-login" size={128} color="black" testID={USER_ICON} />
              <View>
                <Text size={18} align="center">
                  Your account was
                </Text>
                <Text bold size={18} align="center">
                  deleted successfully.
                </Text>
              </View>
              <AccountButton
                testID={GO_BACK_TO_HOME_BUTTON}
                label="GO BACK TO HOMEPAGE"
                onPress={() => navigation.popToTop()}
              />
            </>
          ) : (
            <>
              <UserPicture photo={photo} />
              <Text bold size={18} align="center" testID={USER_NAME}>
                {name}
              </Text>
              <View>
                <Text size={18} align="center">
                  Are you sure you want to
                </Text>
                <Text bold size={18} align="center">
                  permanently delete
                </Text>
                <Text size={18} align="center">
                  your account?
                </Text>
              </View>
              <View style={styles.buttons}>
                <AccountButton
                  warning
                  loading={isLoading}
                  testID={CONFIRM_DELETE_BUTTON}
                  label="CONFIRM"
                  onPress={onConfirm}
                />
                <AccountButton
                  disabled={isLoading}
                  testID={CANCEL_DELETE_BUTTON}
                  label="CANCEL"
                  onPress={() => navigation.goBack()}
                />
              </View>
              <Text size={14} color="alizarinCrimson" align="center" role="alert" style={styles.error}>
                {error}
              </Text>
            </>
          )}
        </Animated.View>
      </ScrollView>
    </Screen>
  )
}
