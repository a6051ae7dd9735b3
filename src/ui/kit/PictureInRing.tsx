import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { fs } from '../responsiveSize'

type Size = { width: number; height: number }

type PictureInRingProps = {
  /** Outer diameter in design points. */
  size: number
  ringColor: string
  groundColor: string
  /** Stands on the ring's right shoulder. */
  mark?: ReactNode
  /** The ring's own size, shape and colour win over it. */
  style?: StyleProp<ViewStyle>
  renderPicture: (size: Size) => ReactNode
}

/** The band, both sides together. */
const BAND = 5

/** A player's round picture with a coloured band around it. */
export function PictureInRing({ size, ringColor, groundColor, mark, style, renderPicture }: PictureInRingProps) {
  const side = fs(size)
  const inner = fs(size - BAND)
  return (
    <View style={[style, styles.ring, { width: side, height: side, backgroundColor: ringColor }]}>
      {mark && <View style={styles.mark}>{mark}</View>}
      <View style={[styles.circle, { backgroundColor: groundColor }]}>
        {renderPicture({ width: inner, height: inner })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
  mark: { position: 'absolute', top: 0, right: fs(-5), zIndex: 2 },
  circle: { overflow: 'hidden', borderRadius: 999, zIndex: 1 },
})
