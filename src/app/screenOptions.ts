import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ViewStyle } from 'react-native'
import { isWeb } from '@/platform/build'

/**
 * Without `freezeOnBlur`: a covered page draws nothing for what is live anyway, and to thaw a list is to run all of its
 * layout effects again while its user waits.
 */
const phoneOptions: NativeStackNavigationOptions = { headerShown: false, statusBarStyle: 'light' }

/**
 * In the browser the stack takes the layout away from covered screens. Their lists would then measure rows without a
 * height and draw every one of them, so covered screens are hidden in place.
 */
const toWebOptions = ({ navigation }: { navigation: NavigationProp<ParamListBase> }): NativeStackNavigationOptions => ({
  ...phoneOptions,
  presentation: 'containedTransparentModal',
  contentStyle: { visibility: navigation.isFocused() ? 'visible' : 'hidden' } as ViewStyle,
})

export const screenOptions = isWeb ? toWebOptions : phoneOptions
