/*
 * Lists the prices of one option, one row per sportsbook. The lines arrive already sorted from the
 * caller's getPrices, and each is matched to a book of the user before it is shown. Pressing a
 * price hands its line back to the screen, while pressing a logo opens the book's site.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { isIOS } from '@/platform/build'
import { getOddGridFormat } from '@/rules'
import { openSportsbookAffiliate } from '@/services/externalLinks'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import type { RootState } from '@/state/store'
import { LineBox } from '@/ui/controls/LineBox'
import { Touchable } from '@/ui/controls/Touchable'
import { SportsbookImage } from '@/ui/kit/SportsbookImage'
import { fs } from '@/ui/responsiveSize'
import { SPORTSBOOK_IMAGE } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { TableHead, TableRow, styles as table } from './cells'
import type { FuturesOption } from './futuresMarket'

/**
 * What the price and history pages have in common; FuturesScreen builds it once for both.
 */
export type TableProps = {
  option: FuturesOption | undefined
  marketFormat?: string
  onPressLine: (line: LineRecord) => void
}

type PricesProps = TableProps & { lines: readonly LineRecord[]; sportsbooks: readonly Sportsbook[] }

/** What every sportsbook of the user offers, the best first. */
export function Prices({ option, marketFormat, onPressLine, lines, sportsbooks }: PricesProps) {
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  // Keeps the order of the lines and drops those without a known book, or whose book has neither
  // image nor name. Lines of paid 1, 2 and 3 with books 1 and 3 give two rows. The bold price is
  // the first one left after this, not the first line received.
  const rows = lines.flatMap((line) => {
    const book = sportsbooks.find(({ paid }) => paid === line.paid)
    return book?.image || book?.nam ? [{ line, book }] : []
  })
  return (
    <>
      <TableHead title="Sportsbooks" name={option?.shortName} style={styles.head} />
      {rows.map(({ line, book }, place) => (
        <TableRow
          key={line.lineid}
          style={table.ruled}
          first={<Book {...book} />}
          second={
            <LineBox
              bold={place === 0}
              lineBoxStyle={table.price}
              text={getOddGridFormat({ line, oddsFormat, marketFormat })}
              onPress={() => onPressLine(line)}
            />
          }
        />
      ))}
    </>
  )
}

/** A sportsbook's site opens from an iPhone only. */
function Book({ image, nam, affiliate }: Sportsbook) {
  // Without an image the name stands as plain text, which does not open the site.
  if (!image) return <Text size={14}>{nam}</Text>
  return (
    <Touchable
      testID={SPORTSBOOK_IMAGE}
      accessibilityLabel={nam}
      disabled={!isIOS}
      onPress={() => void openSportsbookAffiliate(affiliate)}
    >
      <SportsbookImage uri={image} style={styles.logo} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  head: { marginBottom: fs(20) },
  logo: { width: fs(65), height: fs(25) },
})
