/*
 * Draws the top of the deals panel: a colored band with the title and the Sparvo image, and under
 * it a bar with the sportsbook's picture and a link to all its deals. The title comes from
 * getOffersLabel as one or two lines, and their number also decides how the image is aligned. The
 * bar is left out while the deals load.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { openWebLink } from '@/services/externalLinks'
import type { OffersSportsbook } from '@/ui/contexts'
import { Touchable } from '@/ui/controls/Touchable'
import { softShadow } from '@/ui/designSystem/softShadow'
import { Icon } from '@/ui/icons'
import { Sparvo } from '@/ui/images'
import { SportsbookImage } from '@/ui/kit/SportsbookImage'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { OFFER_HEADER_CONTAINER, SPORTSBOOK_IMAGE, SV_IMAGE, VIEW_ALL_DEALS_BUTTON } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { getOffersLabel } from './offersLabel'

/**
 * Goes with LOCATIONS by index, so both need the same length. Chambray stands at 0.25 and at 0.5,
 * which keeps the second quarter of the band in one flat color.
 */
const COLORS = [palette.rhino2, palette.chambray, palette.chambray, palette.rhino] as const
const LOCATIONS = [0, 0.25, 0.5, 1] as const
/**
 * Both points have y 0, so the colors run straight from left to right.
 */
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/**
 * Without allDealsUrl the link is still drawn, but takes no press.
 */
type OffersHeaderProps = { sportbook: OffersSportsbook; loading: boolean; allDealsUrl?: string }

export function OffersHeader({ sportbook, loading, allDealsUrl }: OffersHeaderProps) {
  // "MGM" gives one line, "Latest MGM Deals on"; "Northlight" gives two, "Latest" and "Northlight
  // Deals on". The lines serve as keys below, so they must differ from each other. A book without
  // a name gets the one-line title.
  const lines = getOffersLabel(sportbook.nam)
  return (
    <View testID={OFFER_HEADER_CONTAINER} accessibilityLabel={OFFER_HEADER_CONTAINER} style={styles.header}>
      <LinearGradient colors={COLORS} locations={LOCATIONS} start={LEFT} end={RIGHT} style={styles.band}>
        <View style={[styles.title, lines.length > 1 && styles.twoLines]}>
          <View style={styles.label}>
            {lines.map((line) => (
              <Text key={line} bolder size={24} color="white" numberOfLines={1} adjustsFontSizeToFit>
                {line}
              </Text>
            ))}
          </View>
          <View testID={SV_IMAGE} accessibilityLabel={SV_IMAGE} style={lines.length === 1 && styles.raised}>
            <Sparvo width={fs(70)} height={fs(40)} />
          </View>
        </View>
      </LinearGradient>
      {!loading && (
        <View style={styles.bar}>
          {sportbook.uri ? (
            <SportsbookImage uri={sportbook.uri} testID={SPORTSBOOK_IMAGE} style={styles.book} />
          ) : (
            <View />
          )}
          <Touchable
            testID={VIEW_ALL_DEALS_BUTTON}
            role="link"
            disabled={!allDealsUrl}
            style={styles.all}
            onPress={() => allDealsUrl && void openWebLink(allDealsUrl)}
          >
            <Text bold size={14} color="curiousBlue">
              View all Deals
            </Text>
            <Icon name="icon-arrow-home" size={12} color="curiousBlue" />
          </Touchable>
        </View>
      )}
    </View>
  )
}

/**
 * With two title lines `twoLines` sets the image level with the lower one; with a single line
 * `raised` lifts it a little instead. In the bar, `space-between` needs two children to hold the
 * link on the right, which is why an empty View takes the picture's place when the book has none.
 */
const styles = StyleSheet.create({
  header: { marginBottom: fs(12) },
  band: {
    height: fs(108),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: fs(16),
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  twoLines: { alignItems: 'flex-end' },
  label: { flexShrink: 1, marginRight: fs(10) },
  raised: { marginBottom: fs(7) },
  bar: {
    height: fs(52),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(16),
    backgroundColor: palette.white,
    ...softShadow,
  },
  book: { width: fs(110), height: fs(32) },
  all: { flexDirection: 'row', alignItems: 'center', gap: fs(6), paddingVertical: fs(10) },
})
