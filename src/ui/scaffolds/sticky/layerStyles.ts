/*
 * Turns the scroll offset into an animated style for a header layer: the exported hooks pick their
 * layer's output range, and `useLayerMotion` maps the offset onto it.
 */
import { StyleSheet } from 'react-native'
import { Extrapolation, interpolate, useAnimatedStyle, type DerivedValue } from 'react-native-reanimated'

import { palette } from '@/ui/palette'

import type { StickyHeaderArgs } from '../types'

type Motion = Pick<StickyHeaderArgs, 'inputRange' | 'isLayoutReady'> & { outputRange: number[] }

function useLayerMotion(position: DerivedValue<number>, { inputRange, isLayoutReady, outputRange }: Motion) {
  return useAnimatedStyle(() => {
    if (!isLayoutReady) return { opacity: 0, transform: [{ translateY: 0 }] }
    // Between offsets the place is linear: with input [0, 100, 150] and output [0, 0, -50], offset
    // 125 gives -25. Clamping holds -50 however far the page scrolls, and the first value when it
    // is pulled below 0.
    const translateY = interpolate(position.get(), inputRange, outputRange, Extrapolation.CLAMP)
    return { opacity: 1, transform: [{ translateY }] }
  })
}

export function useTopHeaderStyle(position: DerivedValue<number>, { topOutputRange, ...args }: StickyHeaderArgs) {
  return [styles.topHeader, useLayerMotion(position, { ...args, outputRange: topOutputRange })]
}

export function usePanelHeaderStyle(position: DerivedValue<number>, { panelOutputRange, ...args }: StickyHeaderArgs) {
  return [styles.panel, useLayerMotion(position, { ...args, outputRange: panelOutputRange })]
}

export function useBottomHeaderStyle(position: DerivedValue<number>, { bottomOutputRange, ...args }: StickyHeaderArgs) {
  return [styles.bottomHeader, useLayerMotion(position, { ...args, outputRange: bottomOutputRange })]
}

/**
 * All layers start at the top edge, so `translateY` alone places them. The lower `zIndex` lets the
 * bottom header slide under the other two.
 */
const styles = StyleSheet.create({
  topHeader: { position: 'absolute', top: 0, width: '100%', zIndex: 2, backgroundColor: palette.black },
  bottomHeader: { position: 'absolute', top: 0, width: '100%', zIndex: 1, backgroundColor: palette.black },
  panel: { position: 'absolute', top: 0, width: '100%', zIndex: 2 },
})
