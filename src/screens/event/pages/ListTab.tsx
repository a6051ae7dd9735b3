import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { RefreshableList, type ListPageProps } from '@/ui/scaffolds'
import { toContentStyle } from './tabContainerStyles'

const REFRESH_OFFSET = 160

/** A page that is one long list. */
export function ListTab<Item>({ contentContainerStyle, ...others }: ListPageProps<Item>) {
  const content = useMemo(() => {
    // The list lays its own rows out, each as wide as the page.
    const { alignItems, ...style } = toContentStyle(contentContainerStyle)
    return style
  }, [contentContainerStyle])
  return (
    <RefreshableList {...others} style={styles.page} contentContainerStyle={content} refreshOffset={REFRESH_OFFSET} />
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.white },
})
