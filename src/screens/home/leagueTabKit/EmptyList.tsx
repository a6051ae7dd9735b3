import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { NoEventsImage } from '@/ui/kit/NoEventsImage'
import { fs, hp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

type EmptyListProps = {
  loading: boolean
  /** Whose picture shows that there are no events. */
  spid?: number
  /** Takes the picture's place. */
  text?: string
  children?: ReactNode
}

/** Stands where the rows would: they load, or there are none. */
export function EmptyList({ loading, spid, text, children }: EmptyListProps) {
  if (loading) return <LoadingContent style={styles.centred} />
  if (children) return children
  if (text === undefined) {
    return (
      <View style={styles.picture}>
        <NoEventsImage spid={spid} />
      </View>
    )
  }
  return (
    <Text size={24} align="center" style={styles.centred}>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  centred: { marginTop: hp(25), marginHorizontal: fs(16) },
  picture: { paddingTop: fs(48), paddingBottom: fs(80) },
})
