/*
 * Lays the top header, the bottom header and the tab panel over the pages and drives all three by
 * one scroll position. That position is first capped at the last entry of `inputRange`; each
 * layer's style hook then derives its style from it and `headerArgs`. Layout events go back to the
 * owner.
 */
import type { ComponentProps, ReactNode } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import Animated, { useDerivedValue, type SharedValue } from 'react-native-reanimated'

import { useBottomHeaderStyle, useTopHeaderStyle } from './layerStyles'
import { Panel } from './Panel'

type HeaderProps = Omit<ComponentProps<typeof Panel>, 'onLayout' | 'position'> & {
  position: SharedValue<number>
  topHeader?: ReactNode
  bottomHeader?: ReactNode
  onLayoutTop: (event: LayoutChangeEvent) => void
  onLayoutPanel: (event: LayoutChangeEvent) => void
  onLayoutBottom: (event: LayoutChangeEvent) => void
}

/** The three layers over the pages. */
export function Header(props: HeaderProps) {
  const { topHeader, bottomHeader, onLayoutTop, onLayoutPanel, onLayoutBottom, position: scrolled, ...panel } = props
  const { headerArgs } = panel
  // An empty `inputRange` gives 0, so the layers' position can't rise above 0. With a last entry
  // of 200, an offset of 350 counts as 200.
  const end = headerArgs.inputRange.at(-1) ?? 0
  // Beyond the last of their ways the layers rest, however far the page goes on.
  const position = useDerivedValue(() => Math.min(scrolled.get(), end))
  return (
    <>
      <Animated.View style={useTopHeaderStyle(position, headerArgs)} onLayout={onLayoutTop}>
        {topHeader}
      </Animated.View>
      <Animated.View style={useBottomHeaderStyle(position, headerArgs)} onLayout={onLayoutBottom}>
        {bottomHeader}
      </Animated.View>
      <Panel {...panel} position={position} onLayout={onLayoutPanel} />
    </>
  )
}
