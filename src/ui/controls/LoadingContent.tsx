/*
 * Draws the loading animation centred at a scaled 80 by 80; the caller's style comes last in the
 * array, so whatever it sets wins over these defaults.
 */
import { Image } from 'expo-image'
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native'

import { fs } from '../responsiveSize'
import { LoadingGif } from '../theme'

const toLoading = (style: StyleProp<ImageStyle>) => [styles.loading, style]

/** Stands in for content that still loads. */
export function LoadingContent({ style }: { style?: StyleProp<ImageStyle> }) {
  return <Image source={LoadingGif} accessibilityLabel="Loading" style={toLoading(style)} />
}

const styles = StyleSheet.create({ loading: { width: fs(80), height: fs(80), alignSelf: 'center' } })
