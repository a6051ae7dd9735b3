/*
 * Shows a picture chosen by sport which says either that predictions are still to come or that
 * there are none. In the first case the day they begin, seven days before the start in the user's
 * time zone, is written over the picture's field for it.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { addDaysInZone, formatInZone } from '@/platform/zonedDates'
import { BASEBALL, BASKETBALL, HOCKEY } from '@/rules'
import type { RootState } from '@/state/store'
import * as pictures from '@/ui/images/predictions'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

const DAY = 24 * 3_600_000
const DAYS_OF_PREDICTIONS = 7

/** `left` is where the picture's field for the date begins. */
const OTHERS = { coming: pictures.GamePredictions, missing: pictures.GamePredictionsAreNotAvailable, left: fs(36) }
const PICTURES: Readonly<Record<number, typeof OTHERS | undefined>> = {
  [BASKETBALL]: {
    coming: pictures.GamePredictionsNBA,
    missing: pictures.GamePredictionsAreNotAvailableNBA,
    left: fs(176),
  },
  [BASEBALL]: {
    coming: pictures.GamePredictionsMLB,
    missing: pictures.GamePredictionsAreNotAvailableMLB,
    left: fs(176),
  },
  [HOCKEY]: {
    coming: pictures.GamePredictionsNHL,
    missing: pictures.GamePredictionsAreNotAvailableNHL,
    left: fs(176),
  },
}

/** Stands in place of predictions: far ahead of the game it tells from which day on there are some. */
export function GamePredictionsInfo({ dt, spid }: { dt: Maybe<number>; spid: Maybe<number> }) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // Read once on mounting, so later renders judge by the same moment.
  const [now] = useState(Date.now)
  // Without a start the difference is 0, which leads to the picture for missing predictions.
  const start = dt ?? now
  // Part of a day is cut off: 7 days and 23 hours count as 7 and aren't far enough, 8 full days
  // are.
  const isComing = Math.trunc((start - now) / DAY) > DAYS_OF_PREDICTIONS
  // A missing or unlisted sport gets the general pictures, whose date field begins further left.
  const { coming, missing, left } = PICTURES[spid ?? 0] ?? OTHERS
  return (
    <View>
      <Image
        source={isComing ? coming : missing}
        accessibilityLabel={isComing ? 'Predictions available on' : 'Predictions are not available'}
        style={styles.picture}
      />
      {isComing && (
        <Text bold size={17} align="center" style={[styles.date, { left }]}>
          {formatInZone(addDaysInZone(start, -DAYS_OF_PREDICTIONS, timezone), 'M/DD/YYYY', timezone)}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: fs(353), height: fs(335) },
  date: { position: 'absolute', top: fs(133), width: fs(140), lineHeight: fs(54) },
})
