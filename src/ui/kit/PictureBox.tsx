import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageProps, type StyleProp, type ViewStyle } from 'react-native'

type PictureBoxProps = Pick<ImageProps, 'source' | 'resizeMode' | 'onLoadEnd'> & {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A box with a picture behind what it holds. */
export const PictureBox = ({ children, style, ...picture }: PictureBoxProps) => (
  <View accessibilityIgnoresInvertColors style={style}>
    <Image {...picture} style={styles.picture} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  // Without a size the picture keeps its own and reaches over the box.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
})
