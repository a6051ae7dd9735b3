/*
 * Lays out a market's prices as a table: a head with a title for each betting option, a row of
 * best prices, then a row for each sportsbook. Cells meet their columns by position alone. The
 * option ids are joined into one string for the rows, which use it to tell a changed column from a
 * changed price. Presses travel back through the handlers in the props.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { LinearGradient } from 'expo-linear-gradient'
import { Fragment } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

import { Text } from '../../text'
import { BestLine } from './BestLine'
import { SportsBookRow, type BookLines } from './SportsBookRow'
import { GRADIENT, styles } from './styles'

export { toBestLine } from './BestLine'
export { GRADIENT } from './styles'

type BettingOption = { id?: string | number | null; name?: string | null; shortName?: string | null }

type BestLineRecord = { label?: string | null; sportsbookName?: string | null; sportsbookLink?: string | null }

type MarketOddsGridProps = {
  /** The columns; best lines and the cells of each book stand in the same order. */
  bettingOptions: readonly BettingOption[]
  bestLines: readonly BestLineRecord[]
  /**
   * Null or missing leaves the head and the best prices without book rows. `paid` becomes the
   * row's key, so it must differ between books; a row without one uses its index.
   */
  currentLines?: readonly BookLines[] | null
  style?: StyleProp<ViewStyle>
  onPressLine?: (line: Partial<LineRecord>) => void
  /** Without it, and without the next one, those are no buttons. */
  onPressBook?: (link?: string | null) => void
  onPressBestLine?: (link?: string | null) => void
}

/**
 * Counts the characters kept, without the dots: 'New York Jets' becomes 'New York J...', 13 long.
 */
const LONGEST_TITLE = 10

/**
 * A single column reads 'ODDS' whatever its option is called. An empty or null short name gives
 * way to the name, then to ''.
 */
export function toColumnTitle({ name, shortName }: BettingOption, columnCount: number): string {
  if (columnCount === 1) return 'ODDS'
  const title = shortName || name || ''
  return title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title
}

/**
 * One shared function, so the default `onPressLine` is the same at each draw; a new one each time
 * would make the memoised rows draw again.
 */
const doNothing = () => {}

/** Every sportsbook's price for each betting option of a market. The page that holds the grid scrolls it. */
export function MarketOddsGrid({
  bettingOptions,
  bestLines,
  currentLines,
  style,
  onPressLine = doNothing,
  onPressBook,
  onPressBestLine,
}: MarketOddsGridProps) {
  // Ids 1 and 2 give "1|2". A null or missing id leaves an empty slot, so the ids after it keep
  // their positions.
  const columnIds = bettingOptions.map(({ id }) => id).join('|')
  return (
    <View style={[styles.box, style]}>
      <View style={styles.head}>
        <View style={styles.first}>
          <Text bold>BOOKS</Text>
        </View>
        <View style={styles.columns}>
          {bettingOptions.map((option, index) => (
            <Text
              key={index}
              bold
              align="center"
              textTransform="uppercase"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.column}
            >
              {toColumnTitle(option, bettingOptions.length)}
            </Text>
          ))}
        </View>
      </View>
      <LinearGradient colors={GRADIENT} style={styles.gradient} />
      <View style={styles.best}>
        <View style={styles.first}>
          <Text bold>BET NOW</Text>
        </View>
        <View style={styles.columns}>
          {bestLines.map(({ label, sportsbookName, sportsbookLink }, index) => (
            <BestLine
              key={`BestLine #${index}`}
              label={label}
              sportsbookName={sportsbookName}
              onPress={onPressBestLine && (() => onPressBestLine(sportsbookLink))}
            />
          ))}
        </View>
      </View>
      {currentLines?.map((book, index) => (
        <Fragment key={book.paid ?? index}>
          {index > 0 && <View style={styles.rule} />}
          <SportsBookRow {...book} columnIds={columnIds} onPressBook={onPressBook} onPressLine={onPressLine} />
        </Fragment>
      ))}
    </View>
  )
}
