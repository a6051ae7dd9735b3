/*
 * Draws a player's round picture beside up to three lines: name, jersey with position, and a time.
 * Each line is left out when its value is empty, and the picture can be hidden as a whole. The row
 * keeps its minimum height in either case.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { removeUnusedDecimals } from '@/rules'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { improveImageDimensions } from './imageUrl'
import { RemoteImage } from './RemoteImage'

type PlayerHeadshotProps = {
  hideHeadshot?: boolean
  image?: string | null
  /** Diameter in design points. */
  imageSize?: number
  name?: string | null
  nameStyle?: StyleProp<ViewStyle>
  /**
   * Shown only together with a position: "12.0" and "QB" read "12 QB", while a jersey alone draws
   * nothing.
   */
  jersey?: string | number | null
  position?: string | null
  relativeTime?: string | null
}

export const PlayerHeadshot = memo(function PlayerHeadshot({
  hideHeadshot = false,
  image,
  imageSize = 45,
  name,
  nameStyle,
  jersey,
  position,
  relativeTime,
}: PlayerHeadshotProps) {
  // An empty address stays empty, so the crop option isn't added to nothing. The option is joined
  // with "&", which relies on improveImageDimensions returning an address that already has a
  // query.
  const address = improveImageDimensions(image)
  const size = fs(imageSize)
  return (
    <View style={styles.row}>
      {!hideHeadshot && (
        <View style={styles.frame}>
          <RemoteImage uri={address && `${address}&smartcrop=true`} style={{ width: size, height: size }} />
        </View>
      )}
      <View style={styles.texts}>
        {name ? (
          <View style={[styles.name, nameStyle]}>
            <Text size={14}>{name}</Text>
          </View>
        ) : null}
        {/* The service writes jerseys as decimals, "12.0". */}
        {position ? <Text color="gray">{`${removeUnusedDecimals(String(jersey ?? ''))} ${position}`}</Text> : null}
        {relativeTime ? <Text>{relativeTime}</Text> : null}
      </View>
    </View>
  )
})

/**
 * The frame's radius of 50 makes a full circle for diameters up to 100; a larger imageSize would
 * need a larger radius.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', minHeight: fs(45) },
  frame: { marginRight: fs(5), borderRadius: fs(50), overflow: 'hidden', backgroundColor: palette.gallery },
  texts: { flexShrink: 1 },
  name: { width: '100%' },
})
