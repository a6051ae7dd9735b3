import { ScrollView, StyleSheet } from 'react-native'

import { LoadingContent } from '@/ui/controls/LoadingContent'
import { fs } from '@/ui/responsiveSize'

import { NewsItems, NoNews } from './NewsItems'
import { useDetails } from './useDetails'

type NewsProps = { pid: number; seid?: number | null; spid?: number | null }

/** Another player needs another `key`. */
export function News({ pid, seid, spid }: NewsProps) {
  const { data, loaded } = useDetails({ pid, seid })
  if (!loaded) return <LoadingContent />
  if (data.length === 0) return <NoNews spid={spid} />
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      <NewsItems items={data} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ list: { paddingBottom: fs(40) } })
