/*
 * Draws a vertical scroll view that fills its parent, leaves its ref and scroll handler to the
 * caller, and takes its layout on the web from `contentFlow`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { palette } from '@/ui/palette'
import type { TabScrollRef } from '../types'
import { contentFlow } from './contentFlow'

type ScrollPageProps = {
  ref: TabScrollRef['ref']
  onScroll: TabScrollRef['scroll']
  contentContainerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A page that scrolls as a whole. To fill it, content takes a `minHeight`, not `flexGrow`. */
export const ScrollPage = ({ ref, onScroll, contentContainerStyle, children }: ScrollPageProps) => (
  <Animated.ScrollView
    ref={ref}
    onScroll={onScroll}
    bounces={false}
    showsVerticalScrollIndicator={false}
    style={[styles.page, contentFlow]}
    contentContainerStyle={contentContainerStyle}
  >
    {children}
  </Animated.ScrollView>
)

/**
 * `contentFlow` is merged after this style, so on the web its `display: 'block'` wins over the
 * flexible column that a view has by default.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.white } })
