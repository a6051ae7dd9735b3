/*
 * Shows a fixed-height banner whose button opens a guide on the web site. A feature flag decides
 * between the banner and a plain spacer, and the component holds no state of its own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { addresses } from '@/platform/config'
import { SHOW_GET_A_BOOK_BANNER } from '@/platform/featureFlags'
import { openLink } from '@/services/externalLinks'

import { Touchable } from '../controls/Touchable'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

/**
 * The address is built from the production site. A link that fails to open is passed over
 * silently, since the catch keeps the rejection from going unhandled.
 */
const openGuide = () => void openLink(`${addresses.site.prod}/blog/top-online-sportsbooks/`).catch(() => {})

/** Leads to the web site's guide to sportsbooks, or is a gap where that isn't shown. */
export function GetABookBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  // The spacer ignores the caller's style, so margins or a height given for the banner don't apply
  // to it.
  if (!SHOW_GET_A_BOOK_BANNER) return <View style={styles.gap} />
  return (
    <View style={[styles.banner, style]}>
      <Text bold size={14} spacing={1} color="mineShaft" align="center">
        {"FIND A SPORTSBOOK THAT'S RIGHT FOR YOU"}
      </Text>
      <Touchable style={styles.button} onPress={openGuide}>
        <Text bold spacing={1} color="deepSkyBlue">
          ADD A SPORTSBOOK
        </Text>
      </Touchable>
    </View>
  )
}

/**
 * The button's radius of 16 is half its height of 32, which gives it round ends; change the two
 * together.
 */
const styles = StyleSheet.create({
  gap: { height: fs(30) },
  banner: { height: fs(120), alignItems: 'center', justifyContent: 'center', backgroundColor: palette.gallery },
  button: {
    width: fs(180),
    height: fs(32),
    marginTop: fs(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(16),
    borderWidth: fs(1),
    borderColor: palette.deepSkyBlue,
    backgroundColor: palette.white,
  },
})
