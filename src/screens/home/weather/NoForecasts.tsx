import { ImageBackground, StyleSheet } from 'react-native'
import { NoWeatherForecast } from '@/ui/images'
import { wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

const SIDE = wp(100)

export const NoForecasts = () => (
  <ImageBackground source={NoWeatherForecast} resizeMode="contain" style={styles.picture}>
    <Text bold size={14} align="center" style={styles.text}>
      Weather reports are available once the season starts & updated daily
    </Text>
  </ImageBackground>
)

const styles = StyleSheet.create({
  picture: { width: SIDE, height: SIDE },
  // Within the picture's bubble.
  text: { width: 0.6 * SIDE, marginTop: 0.05 * SIDE, marginLeft: 0.33 * SIDE },
})
