import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RemoteImage } from '../kit/RemoteImage'
import { Exclamation, Headshot as GenericHeadshot } from '../pictures'
import { fs } from '../responsiveSize'

type HeadshotProps = {
  image?: string | null
  /** The alert ring and mark. */
  highlight?: boolean
  /** Outer diameter in design points. */
  size?: number
  style?: StyleProp<ViewStyle>
}

const GENERIC_ADDRESS = '/headshots-original/generic-player.png'

const toBorder = (size: number, highlight: boolean): ViewStyle => ({
  width: fs(size),
  height: fs(size),
  borderRadius: fs(size / 2),
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: highlight ? '#FF4539' : '#E7E7E7',
})

const toCircle = (size: number): ViewStyle => ({
  borderRadius: fs((size - 5) / 2),
  overflow: 'hidden',
  backgroundColor: '#EEEEEE',
  zIndex: 1,
})

const toImage = (size: number) => ({ width: fs(size - 5), height: fs(size - 5) })

/** A player's round picture with a ring. */
export function Headshot({ image, highlight = false, size = 50, style }: HeadshotProps) {
  const hasPicture = image && !image.includes(GENERIC_ADDRESS)
  return (
    <View style={[style, toBorder(size, highlight)]}>
      {highlight && (
        <View style={styles.mark}>
          <Exclamation width={fs(16.5)} height={fs(16.5)} />
        </View>
      )}
      <View style={toCircle(size)}>
        {hasPicture ? (
          <RemoteImage uri={image} fit="cover" style={toImage(size)} />
        ) : (
          <GenericHeadshot {...toImage(size)} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ mark: { position: 'absolute', top: 0, right: fs(-5), zIndex: 2 } })
