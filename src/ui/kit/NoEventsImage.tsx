/*
 * Picks a placeholder picture by sport and draws it whole across the full width. A missing sport,
 * or one without a picture, gets the general one.
 */
import { memo } from 'react'
import { Image, StyleSheet, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'

import { AM_FOOTBALL, BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, TENNIS, type SportId } from '@/rules'

import {
  NoEventsFighting,
  NoEventsMLB,
  NoEventsNBA,
  NoEventsNFL,
  NoEventsNHL,
  NoEventsSoccer,
  NoEventsTennis,
  NoEventsToday,
} from '../images/events'
import { fs, wp } from '../responsiveSize'

/**
 * The type lets a sport have no picture, and the lookup covers that in two steps: a null id reads
 * DEFAULT, and an id whose entry is undefined falls back to DEFAULT afterwards.
 */
const IMAGES: Readonly<Record<SportId | 'DEFAULT', ImageSourcePropType | undefined>> = {
  [FOOTBALL]: NoEventsSoccer,
  [BASEBALL]: NoEventsMLB,
  [AM_FOOTBALL]: NoEventsNFL,
  [BASKETBALL]: NoEventsNBA,
  [HOCKEY]: NoEventsNHL,
  [TENNIS]: NoEventsTennis,
  [FIGHTING]: NoEventsFighting,
  DEFAULT: NoEventsToday,
}

type NoEventsImageProps = { spid?: SportId | null; style?: StyleProp<ImageStyle> }

/** A day without events, in the colours of its sport. */
export const NoEventsImage = memo(function NoEventsImage({ spid, style }: NoEventsImageProps) {
  return (
    <Image
      source={IMAGES[spid ?? 'DEFAULT'] ?? IMAGES.DEFAULT}
      resizeMode="contain"
      accessibilityLabel="No events"
      style={[styles.image, style]}
    />
  )
})

/**
 * Worked out once, when the module loads. The height starts from nine sixteenths of wp(100), and
 * contain fits the picture inside without cropping.
 */
const styles = StyleSheet.create({ image: { width: '100%', height: fs((wp(100) * 9) / 16) } })
