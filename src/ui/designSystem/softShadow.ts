import { Platform, type ViewStyle } from 'react-native'

import { opacityColor, palette } from '../palette'
import { fs } from '../responsiveSize'

/** Raises a card or a button a little. */
export const softShadow: ViewStyle | undefined = Platform.select({
  android: { elevation: 4 },
  ios: { shadowOpacity: 0.14, shadowRadius: 5, shadowColor: palette.black, shadowOffset: { width: 0, height: fs(2) } },
  default: { boxShadow: `0px ${fs(2)}px 8px ${opacityColor('black', 0.12)}` },
})
