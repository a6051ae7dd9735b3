/*
 * Loads and draws the past results for one query, page by page. The first page is asked for with
 * the player's next event, and each further one with the last game held; addPage merges it into
 * the loaded data. Points, summary and chart are derived again from the whole list on each render,
 * so a new page changes the counts as well as the bars.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { MarketResultsQuery } from '@/services/eventData/details'
import { useLatestLoad, useLoad } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { Touchable } from '@/ui/controls/Touchable'
import { EmptyContent } from '@/ui/designSystem/EmptyContent'
import { fs } from '@/ui/responsiveSize'
import { OverUnderAnalysisChart } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import {
  formatAnalysisData,
  getAnalysisSummary,
  getChartSettings,
  type AnalysedPlayer,
  type AnalysisSummary,
} from './chartData'
import { addPage, loadResults, NO_RESULTS } from './results'

type ChartResultsProps = { query: MarketResultsQuery; player: AnalysedPlayer }

/** The results of one choice of season and opponent. */
export function ChartResults({ query, player }: ChartResultsProps) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const {
    data: results,
    loading,
    change,
  } = useLoad('getMarketResultsByEvent', NO_RESULTS, (cancelToken) =>
    loadResults({ ...query, eid: player.nextEvent?.eid }, cancelToken),
  )
  const pages = useLatestLoad()
  const [loadingMore, setLoadingMore] = useState(false)
  // Presses during a load are ignored. After a page ending with game 2, the next request carries
  // eid 2. An absent page leaves the held results as they are, and a failure is logged and changes
  // nothing. The last step comes after the catch, so it runs in both cases and the button works
  // again.
  const loadMore = () => {
    if (loadingMore) return
    setLoadingMore(true)
    void pages
      .run((cancelToken) => loadResults({ ...query, eid: results.data.at(-1)?.eid }, cancelToken))
      .then((page) => page && change((held) => addPage(held, page)))
      .catch((error: unknown) => console.log('🚀 ~ getMarketResultsByEvent ~ error:', error))
      .then(() => setLoadingMore(false))
  }

  // This comes before the check for an empty list, or a load still running would be announced as
  // missing data.
  if (loading) return <LoadingContent style={styles.loading} />
  if (!results.data.length) return <EmptyContent title="ANALYSIS DATA" subtitle="NOT AVAILABLE" />
  const points = formatAnalysisData({ timezone, analysisData: results.data, playerDetails: player })
  // Undefined when the list doesn't begin with a next game that has a line; the chart is then
  // drawn without a summary.
  const summary = getAnalysisSummary(points)
  return (
    <View style={styles.results}>
      {summary && <Summary {...summary} />}
      <OverUnderAnalysisChart settings={getChartSettings(points)} />
      {loadingMore && <LoadingContent style={styles.loadingMore} />}
      {results.haveMoreResults && (
        <Touchable onPress={loadMore} style={styles.more}>
          <Text bold size={14} align="center" color="azureRadiance" textTransform="uppercase">
            Load More
          </Text>
        </Touchable>
      )}
    </View>
  )
}

/**
 * The text is trimmed because the summary's texts carry spaces at their ends; the gap around the
 * count comes from its margin.
 */
const Summary = ({ text, result, baseLine }: AnalysisSummary) => (
  <View style={styles.summary}>
    <Text bold>{text.trim()}</Text>
    <Text bold color="redOrange" style={styles.count}>
      {result}
    </Text>
    <Text bold>{`at a line of ${baseLine}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  loading: { marginTop: fs(10) },
  results: { paddingBottom: fs(12) },
  loadingMore: { width: fs(50), height: fs(50) },
  more: { padding: fs(12) },
  summary: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginVertical: fs(10) },
  count: { marginHorizontal: fs(5) },
})
