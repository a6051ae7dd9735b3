/*
 * Draws the black header that lies over a scrolled page: a title row, a body that shrinks with the
 * scroll offset, and a foot with the caller's children and two curved corners. The layout
 * callbacks report the heights of the title row, the body's content and the foot to the owner,
 * which hands the body's height back as `bodyHeight`. From that and `position`, `useBodyStyle`
 * works out the body's height and opacity, so scrolling alone needs no new render.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'

import { BackButton } from '@/ui/controls/BackButton'
import { BorderLeft, BorderRight } from '@/ui/images'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

import { useBodyStyle } from './collapse'

type CollapsingHeaderProps = {
  position: SharedValue<number>
  addBackButton?: boolean
  title: ReactNode
  /** The body's content. */
  header?: ReactNode
  /** The body fades while it shrinks. */
  fadesBody?: boolean
  /** Stands between the title block and the curved corners. */
  children: ReactNode
  /**
   * Zero until the body's content has been measured; until then the body keeps its natural height.
   * With 90 here, a scroll offset of 60 leaves the body 60 points high, and 180 or more leaves
   * nothing.
   */
  bodyHeight: number
  onLayoutTitle: (event: LayoutChangeEvent) => void
  /**
   * Comes from the inner view, not from the shrinking one around it; otherwise the collapsing
   * height would be fed back as the height at rest.
   */
  onLayoutBody: (event: LayoutChangeEvent) => void
  onLayoutFoot: (event: LayoutChangeEvent) => void
}

/** A black title block over the scrolled page, whose body goes as the page scrolls. */
export function CollapsingHeader(props: CollapsingHeaderProps) {
  const { position, addBackButton, title, header, fadesBody = false, children, bodyHeight } = props
  return (
    <View style={styles.header} pointerEvents="box-none">
      <View style={styles.ground}>
        <View style={styles.block}>
          <View style={styles.titleRow} onLayout={props.onLayoutTitle}>
            {addBackButton && <BackButton style={styles.back} />}
            {title}
          </View>
          <Animated.View style={[styles.body, useBodyStyle(position, bodyHeight, fadesBody)]}>
            <View onLayout={props.onLayoutBody}>{header}</View>
          </Animated.View>
        </View>
      </View>
      <View onLayout={props.onLayoutFoot} pointerEvents="box-none">
        {children}
        <View style={styles.corners} pointerEvents="none">
          <BorderLeft width={fs(20)} height={fs(20)} />
          <BorderRight width={fs(20)} height={fs(20)} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: '100%', zIndex: 2 },
  ground: { backgroundColor: palette.inchWorm },
  block: {
    paddingHorizontal: fs(16),
    borderBottomLeftRadius: fs(20),
    borderBottomRightRadius: fs(20),
    backgroundColor: palette.black,
  },
  titleRow: { width: '100%', paddingLeft: fs(18), justifyContent: 'center' },
  back: { position: 'absolute', left: 0, zIndex: 3, alignItems: 'flex-start' },
  body: { width: '100%', overflow: 'hidden' },
  // Overlaps by a point: browsers leave a hairline between parts of broken sizes.
  corners: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -1, marginHorizontal: -1 },
})
