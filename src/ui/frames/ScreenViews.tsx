/*
 * Provides the screen frames that put a header above a body. Two come from toScrollView and differ
 * in their header, one comes from toUserScreenView, and the leaderboard's is written out here
 * around an animated FlatList. Where Header is used, a press on the logo runs the function from
 * useNavigateToRoot.
 */
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View, type ScrollViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

import { useNavigateToRoot } from '@/state/hooks'

import { Footer } from '../account/Footer'
import { EventHeader, type EventHeaderProps } from '../event/EventHeader'
import { palette } from '../palette'
import { Header } from './Header'
import { toScrollView, type TopProps } from './toScrollView'
import { toUserScreenView } from './toUserScreenView'
import type { ScreenNavigation } from './types'

export { toUserScreenView }

/**
 * Header takes no onLayout, so the wrapping view reports the height from which toScrollView works
 * out the page's top margin.
 */
function HeaderWithBack({ navigation, onLayout }: { navigation: ScreenNavigation } & TopProps) {
  const navigateToRoot = useNavigateToRoot(navigation)
  return (
    <View onLayout={onLayout}>
      <Header addBack navigation={navigation} onPressTX={navigateToRoot} />
    </View>
  )
}

export const AppScrollView = toScrollView(HeaderWithBack)

/**
 * The frame supplies onLayout itself, so callers are not asked for it.
 */
export const EventScreenView = toScrollView<Omit<EventHeaderProps, 'onLayout'>>(EventHeader)

export const UserScreenView = toUserScreenView()

type LeaderBoardScreenViewProps = {
  /** Each item is its own key. */
  data: string[]
  renderItem: (info: { item: string; index: number }) => ReactNode
  onScroll?: ScrollViewProps['onScroll']
  scrollRef?: Ref<never>
  hideFooter?: boolean
  navigation: ScreenNavigation
  children?: ReactNode
}

/**
 * Two equal strings in `data` would give two rows the same React key, so the items must be unique.
 */
const toOwnKey = (item: string) => item

export function LeaderBoardScreenView(props: LeaderBoardScreenViewProps & Record<string, unknown>) {
  // What remains in `others` goes to the Footer alone; a further FlatList property from the caller
  // never reaches the list.
  const { data, renderItem, onScroll, scrollRef, children, hideFooter = false, navigation, ...others } = props
  const navigateToRoot = useNavigateToRoot(navigation)
  return (
    <View style={styles.screen}>
      <Header addBack screenID="Leaderboard" navigation={navigation} onPressTX={navigateToRoot} />
      <Animated.FlatList
        ref={scrollRef}
        data={data}
        renderItem={({ item, index }) => <>{renderItem({ item, index })}</>}
        keyExtractor={toOwnKey}
        onScroll={onScroll}
        bounces={false}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
        ListFooterComponent={hideFooter ? undefined : <Footer {...others} />}
        ListFooterComponentStyle={styles.footer}
      />
      {children}
    </View>
  )
}

/**
 * When the rows are too few to fill the list, `content` grows to its height and `footer` takes up
 * the rest, with the Footer at its lower end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  list: { flex: 1, backgroundColor: palette.white },
  content: { flexGrow: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
})
