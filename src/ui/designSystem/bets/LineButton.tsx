/*
 * Draws a price as a small white button, with the sportsbook's logo in front when a book is given.
 * The book decides the colour of the price too: azure beside a logo, black alone.
 */
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { SportsbookImage } from '../../kit/SportsbookImage'
import { palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { ODDS_VALUE } from '../../testIds'
import { softShadow } from '../softShadow'
import { Line, type LineProps } from './Line'

/**
 * The button reads `image` alone; `sbid` serves SyncAvailable, which shares this type.
 */
export type Book = { sbid?: number | null; image?: string | null }

/**
 * `onPress` gets no line, so a caller binds the one it needs. Without a handler the button is
 * disabled but still shows its price.
 */
type LineButtonProps = Pick<LineProps, 'line' | 'label' | 'marketFormat'> & { book?: Book | null; onPress?: () => void }

export function LineButton({ line, book, label, onPress, marketFormat }: LineButtonProps) {
  return (
    <Touchable style={styles.button} disabled={!onPress} onPress={() => onPress?.()} testID={ODDS_VALUE}>
      {book && (
        <View style={styles.book}>
          <SportsbookImage uri={book.image} style={styles.logo} />
        </View>
      )}
      <View style={styles.value}>
        <Line line={line} label={label} marketFormat={marketFormat} color={book ? 'azureRadiance' : 'black'} />
      </View>
    </Touchable>
  )
}

/**
 * The minimum width of `value` keeps short prices level with longer ones.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    height: fs(32),
    borderRadius: fs(4),
    backgroundColor: palette.white,
    ...softShadow,
  },
  book: {
    alignItems: 'center',
    justifyContent: 'center',
    width: fs(33),
    borderRightWidth: fs(1),
    borderRightColor: palette.mercury,
  },
  logo: { width: fs(20), height: fs(20) },
  value: { minWidth: fs(75), alignItems: 'center', justifyContent: 'center', paddingHorizontal: fs(6) },
})
