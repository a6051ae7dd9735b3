/*
 * Shows the odds comparison of the market held in the context. useGrid joins the market's summary
 * and the selected option with the user's sportsbooks and odds format, and the tab draws the
 * result. Presses lead either to a sportsbook's site or to the screen of the pressed line.
 */
import { getMarketDetailOddsGrid } from 'corvane-data-formatter'
import type { LineRecord } from 'corvane-data-formatter/wire'
import { useSelector } from 'react-redux'
import { StyleSheet } from 'react-native'
import { isIOS } from '@/platform/build'
import { openWebLink } from '@/services/externalLinks'
import { useNavigate } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { EmptyContent } from '@/ui/designSystem/EmptyContent'
import { MarketOddsGrid } from '@/ui/designSystem/marketOddsGrid'
import { fs } from '@/ui/responsiveSize'
import { StaticPage, type StaticPageProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { useMarketDetail } from './marketDetailContext'

/** A sportsbook's site opens from an iPhone only. */
const openBook = isIOS
  ? (link?: string | null) => {
      // A price without a link does nothing when pressed.
      if (link) void openWebLink(link)
    }
  : undefined

/**
 * Builds the grid's data anew on each render, so another selection or odds format shows at once.
 * The selectors stand above the early return because hooks must run in the same order every time.
 */
function useGrid() {
  const { event, market, detailSummary, dropdownSelection } = useMarketDetail()
  // In the user's own order; the market's are in that of the services.
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sortedSportsbooks)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  if (!event || !detailSummary) return undefined
  // The formatter gets each book's image nested under image.sizes.original, while the store holds
  // it directly on the book. A null option key is passed as undefined.
  return getMarketDetailOddsGrid({
    ...detailSummary,
    market,
    oddsFormat,
    spid: event.spid ?? 0,
    optionId: dropdownSelection?.key ?? undefined,
    sportsbooks: sportsbooks.map(({ image, ...book }) => ({ ...book, image: { sizes: { original: image } } })),
  })
}

/** Every sportsbook's price for each option of the market. */
export function OddsTab(page: StaticPageProps) {
  const { event, market, isProps, loading } = useMarketDetail()
  const { navigate } = useNavigate()
  const grid = useGrid()
  // Only the grid calls this, and there is no grid without an event, so the line screen gets that
  // event's lid.
  const openLine = (line: Partial<LineRecord>) =>
    navigate('line', { line: line as LineRecord, market, isProps, lid: event?.lid, isFutures: false })

  // Loading is checked first, so the empty notice appears only once loading has ended without an
  // event or a summary.
  return (
    <StaticPage {...page}>
      {loading ? (
        <LoadingContent style={styles.loading} />
      ) : grid ? (
        <>
          <Text bold size={18} lineHeight={24} spacing={1} align="center">
            ODDS COMPARISON
          </Text>
          <MarketOddsGrid
            bestLines={grid.bestLines}
            currentLines={grid.currentLines}
            bettingOptions={grid.formattedBettingOptions}
            style={styles.grid}
            onPressBook={openBook}
            onPressBestLine={openBook}
            onPressLine={openLine}
          />
        </>
      ) : (
        <EmptyContent title="NO ODDS" subtitle="AVAILABLE" containerStyle={styles.empty} />
      )}
    </StaticPage>
  )
}

const styles = StyleSheet.create({
  loading: { marginTop: fs(40) },
  grid: { width: '100%' },
  empty: { paddingTop: '40%' },
})
