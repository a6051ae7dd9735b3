import type { ComponentProps, ReactNode } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import Animated from 'react-native-reanimated'

import { useBottomHeaderStyle, useTopHeaderStyle } from './layerStyles'
import { Panel } from './Panel'

type HeaderProps = Omit<ComponentProps<typeof Panel>, 'onLayout'> & {
  topHeader?: ReactNode
  bottomHeader?: ReactNode
  onLayoutTop: (event: LayoutChangeEvent) => void
  onLayoutPanel: (event: LayoutChangeEvent) => void
  onLayoutBottom: (event: LayoutChangeEvent) => void
}

/** The three layers over the pages. */
export function Header(props: HeaderProps) {
  const { topHeader, bottomHeader, onLayoutTop, onLayoutPanel, onLayoutBottom, ...panel } = props
  const { position, headerArgs } = panel
  return (
    <>
      <Animated.View style={useTopHeaderStyle(position, headerArgs)} onLayout={onLayoutTop}>
        {topHeader}
      </Animated.View>
      <Animated.View style={useBottomHeaderStyle(position, headerArgs)} onLayout={onLayoutBottom}>
        {bottomHeader}
      </Animated.View>
      <Panel {...panel} onLayout={onLayoutPanel} />
    </>
  )
}
