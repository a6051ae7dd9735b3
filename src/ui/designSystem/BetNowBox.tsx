/*
 * Shows a sportsbook's logo with a price under it and a blue strip that invites to bet, all as one
 * button. Props that the box doesn't use itself are gathered and handed to the press handler, so a
 * caller can attach its own data to the box and needs no closure for it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { SportsbookImage } from '../kit/SportsbookImage'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { softShadow } from './softShadow'

type BetNowBoxProps = {
  image?: string | null
  value?: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Gets whatever else the box was given. */
  onPress?: (carried: Record<string, unknown>) => void
  /**
   * With marketId={7} among the props, a press calls onPress({ marketId: 7 }). The image, value,
   * children and style are taken out first and don't reach the handler.
   */
  [carried: string]: unknown
}

/** A price at one sportsbook, and the way to it. */
export function BetNowBox({ image, value, children, style, onPress, ...carried }: BetNowBoxProps) {
  return (
    <View style={[styles.tile, style]}>
      <Touchable style={styles.button} onPress={() => onPress?.(carried)}>
        <View style={styles.top}>
          <SportsbookImage uri={image} fit="cover" style={styles.logo} />
          <View style={styles.value}>
            {children}
            <Text>{value}</Text>
          </View>
        </View>
        <View style={styles.strip}>
          <Text bolder color="white">
            BET NOW
          </Text>
        </View>
      </Touchable>
    </View>
  )
}

/**
 * Shadow and clipping sit on separate views: the button hides its overflow so that the strip
 * follows the round corners, and on iOS a view that clips would cut off its own shadow.
 */
const styles = StyleSheet.create({
  tile: { alignSelf: 'flex-start', borderRadius: fs(8), backgroundColor: palette.white, ...softShadow },
  button: { width: fs(80), overflow: 'hidden', borderRadius: fs(8) },
  top: { alignItems: 'center', gap: fs(4), paddingVertical: fs(6) },
  logo: { width: fs(62), height: fs(24) },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(3) },
  strip: { height: fs(22), alignItems: 'center', justifyContent: 'center', backgroundColor: palette.royalBlue },
})
