/*
 * Sums up one price in two columns. The left one holds the line, the option's name and a best-line
 * badge; the right one holds the league, date, market and event, aligned to the right. A single
 * flag decides the badge's look, and the component keeps no state.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { TXMiniLogo, TXMiniLogoDisabled } from '../pictures'
import { fs } from '../responsiveSize'
import { Text } from '../text'

type PriceSummaryProps = {
  lineLabel?: string
  bettingOptionName?: string
  /** The best price of its market. */
  isBestLine: boolean
  /**
   * Without a name the white chip is left out and the date stands alone in its row. The other
   * texts have no such check, since an empty one leaves no coloured box behind.
   */
  leagueName?: string
  eventDate?: string
  marketName?: string
  eventName?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Yields the badge's ground, blue for the best line and silver otherwise. The logo and the text
 * colour are chosen from the same flag further down, so a new look has to be changed in all three
 * places.
 */
const toBestLine = (isBestLine: boolean) => [
  styles.badge,
  { backgroundColor: isBestLine ? palette.azureRadiance : palette.silver },
]

/** A price with its option on the left, its game and its market on the right; white, for a black header. */
export function PriceSummary(props: PriceSummaryProps) {
  const { lineLabel, bettingOptionName, isBestLine, leagueName, eventDate, marketName, eventName, style } = props
  // The badge is drawn in both cases with the same words; a price that isn't the best gets the
  // disabled logo and grey text instead of disappearing.
  const Logo = isBestLine ? TXMiniLogo : TXMiniLogoDisabled
  return (
    <View style={[styles.summary, style]}>
      <View style={styles.price}>
        <Text bolder size={20} color="white" numberOfLines={1}>
          {lineLabel}
        </Text>
        <Text color="white" textTransform="uppercase" numberOfLines={2}>
          {bettingOptionName}
        </Text>
        <View style={toBestLine(isBestLine)}>
          <Logo width={16} height={16} />
          <Text bolder size={10} color={isBestLine ? 'white' : 'dustyGray'}>
            BEST LINE
          </Text>
        </View>
      </View>
      <View style={styles.market}>
        <View style={styles.date}>
          {leagueName ? (
            <View style={styles.league}>
              <Text bold size={10} textTransform="uppercase">
                {leagueName}
              </Text>
            </View>
          ) : null}
          <Text color="white" numberOfLines={1} adjustsFontSizeToFit style={styles.shrink}>
            {eventDate}
          </Text>
        </View>
        <Text bold size={16} color="white" align="right" numberOfLines={2}>
          {marketName}
        </Text>
        <Text color="white" align="right" textTransform="uppercase" numberOfLines={2}>
          {eventName}
        </Text>
      </View>
    </View>
  )
}

/**
 * The price column grows with its text up to 45% of the width, and the market column takes what
 * remains, so long names wrap to their second line instead of pushing the other side out. The date
 * may shrink beside the league chip, which gives its font size a width to adjust to.
 */
const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: fs(16) },
  price: { maxWidth: '45%', alignItems: 'flex-start', gap: fs(6) },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(4),
    paddingVertical: fs(3),
    paddingHorizontal: fs(6),
    borderRadius: fs(4),
  },
  market: { flex: 1, alignItems: 'flex-end', gap: fs(6) },
  date: { flexDirection: 'row', alignItems: 'center', gap: fs(6) },
  league: { paddingHorizontal: fs(5), paddingVertical: fs(2), borderRadius: fs(4), backgroundColor: palette.white },
  shrink: { flexShrink: 1 },
})
