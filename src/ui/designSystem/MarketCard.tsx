/*
 * Draws a market as a card: its title, one row for each betting option with the best line and the
 * book that has it, and the number of books at the foot. The whole card is one button that hands
 * back its own record. It is memoised with a comparison of its own, which looks at the title, the
 * book count and a text key built from the options, so a feed of new but equal objects costs no
 * redraw.
 */
import type { MarketCardModel } from 'corvane-data-formatter'
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { SportsbookImage } from '../kit/SportsbookImage'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { BettingOptionLogo } from './BettingOptionLogo'
import { toRowKeys } from './rowKeys'
import { softShadow } from './softShadow'

type Card = Partial<MarketCardModel> & { style?: StyleProp<ViewStyle> }

/**
 * Neither onPress nor style takes part in the comparison. A change in them alone doesn't redraw
 * the card, so the handler of the last draw stays in use, along with the record from that draw;
 * the handler shouldn't depend on values that change in between.
 */
type MarketCardProps = Card & {
  /** Gets the card's record. */
  onPress?: (card: Card) => void
}

type Options = MarketCardModel['bettingOptions']

/**
 * Two options might give 'a.png-+110 <=> b.png--105'. Order counts, so swapped options make a
 * different key. Missing options and an empty list both give an empty text and compare as equal.
 * Whatever else should cause a redraw, such as an option's name, would have to be added here.
 */
export const getBettingOptionsKey = (options?: Options): string =>
  (options ?? []).map((option) => `${option.sportsbookImage}-${option.bettingOptionLine?.label}`).join(' <=> ')

/**
 * Cards stand in lists with live prices: only a new price, book or number of books draws one again. The title tells
 * whether it is the same card at all, for lists that hand their rows to other records.
 */
export const arePropsEqual = (held: Card, next: Card): boolean =>
  held.marketTitle === next.marketTitle &&
  held.booksCounter === next.booksCounter &&
  getBettingOptionsKey(held.bettingOptions) === getBettingOptionsKey(next.bettingOptions)

/** One market with the best line of each betting option. */
export const MarketCard = memo(function MarketCard({ onPress, ...card }: MarketCardProps) {
  // The defaults serve the drawing alone: a press hands back the record as it was given, where
  // booksCounter or bettingOptions can still be undefined.
  const { marketTitle, marketImage, booksCounter = 0, bettingOptions = [], style } = card
  // Keys are made for the whole list at once and read back by index below, so both must use the
  // same array in the same order.
  const keys = toRowKeys(bettingOptions, ({ bettingOptionName }) => bettingOptionName)
  // In the logos the size follows the spread and therefore wins over one in the image record. The
  // foot shows a number from two books upwards: 3 gives 'VIEW 3 ODDS', while one or none leaves
  // the number out.
  return (
    <Touchable style={[styles.card, style]} onPress={() => onPress?.(card)}>
      <View style={styles.title}>
        {marketImage?.image ? <BettingOptionLogo {...marketImage} size={20} /> : null}
        <Text bold size={14} lineHeight={20} textTransform="uppercase" style={styles.grow}>
          {marketTitle}
        </Text>
      </View>
      <View style={styles.columns}>
        <Text size={10} lineHeight={18} color="scorpion">
          BEST LINE
        </Text>
        <Text size={10} lineHeight={18} color="scorpion" align="right" style={styles.lastColumn}>
          BET NOW
        </Text>
      </View>
      {bettingOptions.map((option, index) => (
        <View key={keys[index]} style={styles.option}>
          <BettingOptionLogo {...option.bettingOptionImage} size={24} />
          <Text
            bold
            size={14}
            lineHeight={16}
            textTransform="uppercase"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.grow}
          >
            {option.bettingOptionShortName}
          </Text>
          <Text bold size={14} lineHeight={16}>
            {option.bettingOptionLine?.label}
          </Text>
          <View style={styles.divider} />
          <View style={styles.book}>
            <SportsbookImage uri={option.sportsbookImage} style={styles.bookLogo} />
          </View>
        </View>
      ))}
      <Text bold size={14} lineHeight={20} color="deepSkyBlue" align="center" style={styles.foot}>
        {`VIEW ${booksCounter > 1 ? booksCounter : ''} ODDS`}
      </Text>
    </Touchable>
  )
}, arePropsEqual)

/**
 * Shared by the option rows and the column heads. The heads add 1 for the border that the rows
 * have. Their last column is 60 wide like the book's cell, and its left margin of 17 equals the
 * row's gap of 8, divider of 1 and gap of 8, so each head ends where its column ends. Change these
 * numbers together.
 */
const INSET = fs(10)

const styles = StyleSheet.create({
  card: {
    width: fs(334),
    maxWidth: '100%',
    alignSelf: 'center',
    padding: fs(12),
    borderRadius: fs(12),
    borderWidth: fs(1),
    borderColor: palette.mercury,
    backgroundColor: palette.white,
    ...softShadow,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: fs(8) },
  grow: { flex: 1 },
  columns: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: INSET + fs(1), marginTop: fs(4) },
  lastColumn: { width: fs(60), marginLeft: fs(17) },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(8),
    height: fs(44),
    marginBottom: fs(8),
    paddingHorizontal: INSET,
    borderRadius: fs(8),
    borderWidth: fs(1),
    borderColor: palette.mercury,
  },
  divider: { width: fs(1), height: '100%', backgroundColor: palette.mercury },
  book: { width: fs(60), alignItems: 'flex-end' },
  bookLogo: { width: fs(60), height: fs(20) },
  foot: { marginTop: fs(4) },
})
