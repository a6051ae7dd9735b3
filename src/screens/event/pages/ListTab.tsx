import type { FlashListProps } from '@shopify/flash-list'
import { useMemo } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { AnimatedFlashList, type TabScreenProps } from '@/ui/scaffolds'
import { toContentStyle } from './tabContainerStyles'

type ListTabProps<Item> = Omit<FlashListProps<Item>, 'onScroll' | 'contentContainerStyle'> &
  Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'>

const REFRESH_OFFSET = 160

/** A page that is one long list. It bounces and refreshes only where `onRefresh` is given. */
export function ListTab<Item>({ contentContainerStyle, onRefresh, refreshing, ...others }: ListTabProps<Item>) {
  const content = useMemo(() => {
    // The list lays its own rows out, each as wide as the page.
    const { alignItems, ...style } = toContentStyle(contentContainerStyle)
    return style
  }, [contentContainerStyle])
  return (
    <AnimatedFlashList
      {...(others as FlashListProps<Item>)}
      style={styles.page}
      scrollEventThrottle={1}
      showsVerticalScrollIndicator={false}
      bounces={Boolean(onRefresh)}
      contentContainerStyle={content}
      refreshControl={
        onRefresh ? (
          <RefreshControl
            refreshing={Boolean(refreshing)}
            onRefresh={onRefresh}
            progressViewOffset={REFRESH_OFFSET}
            tintColor={palette.white}
            style={styles.refresh}
          />
        ) : undefined
      }
    />
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.white },
  refresh: { backgroundColor: palette.black },
})
