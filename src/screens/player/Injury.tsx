/*
 * Shows the news about a player's injury as one page of his screen. It is in one of three states:
 * loading, a list of news, or a notice that there is none.
 */
import { StyleSheet, View } from 'react-native'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { NewsItems, NoNews } from '@/ui/event/injuryDetail/NewsItems'
import { useDetails } from '@/ui/event/injuryDetail/useDetails'
import { StaticPage, type StaticPageProps } from '@/ui/scaffolds'
import { usePlayerDetail } from './playerDetailContext'

/** What was written about the player's injury. */
export function Injury(page: StaticPageProps) {
  // `event` serves only the notice, which takes the sport from it; the news depends on player and
  // season.
  const { pid, seid, event } = usePlayerDetail()
  const { data, loaded } = useDetails({ pid, seid })
  // `loaded` is asked before the length, since an empty list could also mean that the answer is
  // still to come.
  return (
    <StaticPage {...page}>
      {!loaded ? (
        <LoadingContent style={styles.empty} />
      ) : data.length ? (
        <View style={styles.news}>
          <NewsItems items={data} />
        </View>
      ) : (
        <NoNews spid={event?.spid} style={styles.empty} />
      )}
    </StaticPage>
  )
}

const styles = StyleSheet.create({
  empty: { marginTop: '40%' },
  news: { width: '100%' },
})
