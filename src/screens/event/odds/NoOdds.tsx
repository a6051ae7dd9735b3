import { StyleSheet } from 'react-native'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { EmptyContent } from '@/ui/designSystem/EmptyContent'

/** Stands in for the rows of a tab that still loads, or has none. */
export const NoOdds = ({ loading, title }: { loading: boolean; title: string }) =>
  loading ? (
    <LoadingContent style={styles.content} />
  ) : (
    <EmptyContent title={title} subtitle="AVAILABLE FOR THIS GAME" containerStyle={styles.content} />
  )

const styles = StyleSheet.create({ content: { marginTop: '40%' } })
