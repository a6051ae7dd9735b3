/*
 * Draws a card with a title band above a row that holds the book's logo, the stake, the payout
 * and, given a link, a "Go Bet" box. The whole card is the one pressable; that box is a plain
 * view, so a press on it counts for the card. The link thus decides both whether the card reacts
 * and whether the box appears.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { openWebLink } from '@/services/externalLinks'

import { SportsbookImage } from '../kit/SportsbookImage'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

/**
 * Amounts arrive as finished text; nothing here computes or formats them, so `wager` and `toWin`
 * must already agree.
 */
type WagerNowProps = {
  title?: string
  wager?: string
  toWin?: string
  /** The sportsbook's address. */
  link?: string | null
  sportsbookImage?: string | null
  style?: StyleProp<ViewStyle>
}

/** A stake and its payout at one sportsbook. */
export function WagerNow({
  title = 'WAGER NOW',
  wager = '$0',
  toWin = '$0.00',
  link,
  sportsbookImage,
  style,
}: WagerNowProps) {
  // With a null, missing or empty link the card is disabled and opens nothing. The pressed style
  // stands last, so its opacity also wins over one from `style`.
  return (
    <Pressable
      role="link"
      disabled={!link}
      onPress={() => link && void openWebLink(link)}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      <View style={styles.heading}>
        <Text bold size={16}>
          {title}
        </Text>
      </View>
      <View style={styles.info}>
        <View style={styles.book}>
          <SportsbookImage uri={sportsbookImage} white style={styles.logo} />
        </View>
        <InfoComponent caption="WAGER">{wager}</InfoComponent>
        <InfoComponent caption="TO WIN">{toWin}</InfoComponent>
        {link ? (
          <View style={styles.button}>
            <Text bolder size={16} color="white">
              Go Bet
            </Text>
          </View>
        ) : null}
      </View>
    </Pressable>
  )
}

function InfoComponent({ caption, children }: { caption: string; children: string }) {
  return (
    <View>
      <Text bold size={10} color="white" align="center">
        {caption}
      </Text>
      <Text bolder size={16} color="white" align="center">
        {children}
      </Text>
    </View>
  )
}

/**
 * Hidden overflow clips the heading's colour to the card's rounded corners; `book` takes the spare
 * width, which moves the amounts and the button to the right.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: fs(12), backgroundColor: palette.black },
  pressed: { opacity: 0.2 },
  heading: { alignItems: 'center', paddingVertical: fs(6), backgroundColor: palette.inchWorm },
  info: { flexDirection: 'row', alignItems: 'center', gap: fs(12), padding: fs(12) },
  book: { flex: 1 },
  logo: { width: fs(120), height: fs(27), maxWidth: '100%' },
  button: {
    width: fs(72),
    height: fs(36),
    borderRadius: fs(6),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.deepSkyBlue,
  },
})
