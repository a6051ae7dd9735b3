/*
 * Draws the notice that takes the place of a forecast, laid over a picture. The text comes from
 * getWeatherNotice, fed with the event's time, the current moment and the time zone in the
 * settings.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import type { RootState } from '@/state/store'
import { NoWeatherData } from '@/ui/images'
import { PictureBox } from '@/ui/kit/PictureBox'
import { fs, wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { getWeatherNotice } from './weatherNotice'

export function NoWeather({ dt }: { dt: Maybe<number> }) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // React calls Date.now once, on mount, so later renders keep judging the notice against the same
  // moment.
  const [now] = useState(Date.now)
  return (
    <PictureBox source={NoWeatherData} resizeMode="contain" style={styles.picture}>
      <Text bold size={10} align="center" style={styles.notice}>
        {/* A day stays with its month. */}
        {getWeatherNotice(dt, now, timezone).replace(/ (?=\d+$)/, '\u00A0')}
      </Text>
    </PictureBox>
  )
}

const styles = StyleSheet.create({
  picture: { width: wp(100), height: wp(100), alignItems: 'center', justifyContent: 'center' },
  notice: { marginTop: wp(30), marginLeft: wp(35), paddingHorizontal: fs(10) },
})
