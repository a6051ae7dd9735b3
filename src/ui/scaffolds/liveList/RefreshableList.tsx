import type { FlashListProps } from '@shopify/flash-list'
import { RefreshControl, StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import type { TabScreenProps } from '../types'
import { AnimatedFlashList } from './AnimatedFlashList'

export type ListPageProps<Item> = Omit<FlashListProps<Item>, 'onScroll' | 'contentContainerStyle'> &
  Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'>

type RefreshableListProps<Item> = ListPageProps<Item> & {
  /** How far down the sign of the refresh appears, below whatever lies over the list. */
  refreshOffset: number
}

/** A list that is a whole page of tabs. It bounces and refreshes only where `onRefresh` is given. */
export function RefreshableList<Item>({ onRefresh, refreshing, refreshOffset, ...others }: RefreshableListProps<Item>) {
  return (
    <AnimatedFlashList
      {...(others as FlashListProps<Item>)}
      scrollEventThrottle={1}
      showsVerticalScrollIndicator={false}
      bounces={Boolean(onRefresh)}
      refreshControl={
        onRefresh ? (
          <RefreshControl
            refreshing={Boolean(refreshing)}
            onRefresh={onRefresh}
            progressViewOffset={refreshOffset}
            tintColor={palette.white}
            style={styles.refresh}
          />
        ) : undefined
      }
    />
  )
}

const styles = StyleSheet.create({
  refresh: { backgroundColor: palette.black },
})
