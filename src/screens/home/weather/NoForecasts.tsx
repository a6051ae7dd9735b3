/*
 * Shows the message for a weather list without forecasts, written into a picture. The text is
 * placed in fractions of the picture's side, so both keep their proportions at any size.
 */
import { StyleSheet } from 'react-native'
import { NoWeatherForecast } from '@/ui/images'
import { PictureBox } from '@/ui/kit/PictureBox'
import { wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

const SIDE = wp(100)

export const NoForecasts = () => (
  <PictureBox source={NoWeatherForecast} resizeMode="contain" style={styles.picture}>
    <Text bold size={14} align="center" style={styles.text}>
      Weather reports are available once the season starts & updated daily
    </Text>
  </PictureBox>
)

/**
 * With a side of 400 the text is 240 wide and starts 132 from the left and 20 from the top, which
 * leaves 28 free on the right.
 */
const styles = StyleSheet.create({
  picture: { width: SIDE, height: SIDE },
  // Within the picture's bubble.
  text: { width: 0.6 * SIDE, marginTop: 0.05 * SIDE, marginLeft: 0.33 * SIDE },
})
