/*
 * Draws the footer: logo, rights notice and social links, then the licence notice and, except on
 * iOS, a band with a link to a self-test. The user's region and time zone come from the settings
 * in the store. Heights are fixed constants, so other code can take `FOOTER_HEIGHT` without
 * measuring. Holding the logo long enough sends the live update log as a report.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSelector, useStore } from 'react-redux'

import { isIOS } from '@/platform/build'
import { addresses } from '@/platform/config'
import { formatInZone } from '@/platform/zonedDates'
import { openLink } from '@/services/externalLinks'
import type { RootState } from '@/state/store'

import { Touchable } from '../controls/Touchable'
import { Icon, type IconProps } from '../icons/Icon'
import { Logo } from '../images/logos'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { FACEBOOK_LINK, FOOTER_TX_LOGO, GET_HELP_LINK, INSTAGRAM_LINK, TWITTER_LINK } from '../testIds'
import { Text } from '../text'
import { getLicenceNotice } from './licenceNotice'
import { sendLiveUpdateLog } from './sendLiveUpdateLog'

/** So long that nobody sends a report by accident. */
const REPORT_PRESS = 20_000

/**
 * This height and the next are used both in the styles and in `FOOTER_HEIGHT`, so a change here
 * keeps the two in step. If `fs` left sizes as they are, the footer would be 150 + 64 = 214 high
 * on iOS and 278 elsewhere, where the help band is added.
 */
const BRAND_HEIGHT = fs(150)
const BAND_HEIGHT = fs(64)

/** Twenty questions by which users can test themselves. */
export const SELF_TEST = 'https://www.gamblersanonymous.org/ga/content/20-questions'

/**
 * The icons stand in this order, and the names serve as React keys, so they must stay distinct.
 */
export const SOCIAL_PAGES: { name: IconProps['name']; testID: string; page: string }[] = [
  { name: 'icon-twitter', testID: TWITTER_LINK, page: addresses.twitter },
  { name: 'icon-facebook', testID: FACEBOOK_LINK, page: addresses.facebook },
  { name: 'icon-instagram', testID: INSTAGRAM_LINK, page: addresses.instagram },
]

/** Of the bands, without the lines between them. */
export const FOOTER_HEIGHT = BRAND_HEIGHT + BAND_HEIGHT + (isIOS ? 0 : BAND_HEIGHT)

/**
 * The year is taken in the given time zone: early on January 1 in UTC, a user in New York still
 * sees the old year.
 */
export const getRightsNotice = (timezone: string) =>
  `© Tavrix ${formatInZone(Date.now(), 'YYYY', timezone)}. All rights reserved.`

/** Closes the scrolling pages. */
export function Footer({ style }: { style?: StyleProp<ViewStyle> }) {
  // Selects the single field, so the footer isn't drawn again when other settings change.
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  return (
    <View style={[styles.footer, style]}>
      <Brand />
      <View style={styles.separator} />
      <View style={styles.band}>
        <Text size={10} align="center" color="white">
          {getLicenceNotice(catid)}
        </Text>
      </View>
      {!isIOS && <Help />}
    </View>
  )
}

function Brand() {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // Read on a press: the log changes with every message of the sockets.
  const { getState } = useStore<RootState>()
  // The logo passes only a long-press handler, with a delay of 20,000 ms, so it has to be held for
  // 20 seconds. The log is read at that moment and thus includes the latest entries.
  return (
    <View style={styles.brand}>
      <Touchable
        testID={FOOTER_TX_LOGO}
        delayLongPress={REPORT_PRESS}
        onLongPress={() => sendLiveUpdateLog(getState().logger.liveUpdateLog)}
      >
        <Logo width={fs(132)} height={fs(40)} />
      </Touchable>
      <Text size={10} color="white">
        {getRightsNotice(timezone)}
      </Text>
      <View style={styles.social}>
        <Text size={12} color="white">
          Follow us on
        </Text>
        {SOCIAL_PAGES.map(({ name, testID, page }) => (
          <Touchable key={name} testID={testID} hitSlop={fs(6)} onPress={() => void openLink(page)}>
            <Icon name={name} size={20} color="white" />
          </Touchable>
        ))}
      </View>
    </View>
  )
}

function Help() {
  // The question stands in braces as a string because JSX would drop its trailing space at the
  // line break, and the link would stick to it. Only the nested text has a press handler, so the
  // question itself isn't a link.
  return (
    <>
      <View style={styles.separator} />
      <View style={styles.band}>
        <Text size={12} color="white">
          {'Have a gambling problem? '}
          <Text size={12} color="pistachio" role="link" testID={GET_HELP_LINK} onPress={() => void openLink(SELF_TEST)}>
            Get Help
          </Text>
        </Text>
      </View>
    </>
  )
}

/**
 * The heights are exact, so longer notices don't make a band grow. Each separator adds 1 that
 * `FOOTER_HEIGHT` leaves out: one on iOS, two elsewhere.
 */
const styles = StyleSheet.create({
  footer: { backgroundColor: palette.black },
  brand: { height: BRAND_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: fs(10) },
  social: { flexDirection: 'row', alignItems: 'center', gap: fs(12) },
  separator: { width: '95%', height: 1, alignSelf: 'center', backgroundColor: palette.mineShaft },
  band: { height: BAND_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingHorizontal: fs(16) },
})
