/*
 * Holds the panel under the calendar button and picks its content: a loading sign, the weeks of a
 * season or the months of a year. One shared value, run from 0 to 1 by the owner of the dropdown,
 * drives the panel's height, and the same value is passed on to the content.
 */
import isEmpty from 'lodash/isEmpty'
import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated'

import type { SeasonsState } from '@/state/slices/seasonsReducer'

import { LoadingContent } from '../controls/LoadingContent'
import { material, palette } from '../palette'
import { fs, hp, wp } from '../responsiveSize'
import { MonthCalendar, type MonthCalendarProps } from './month/MonthCalendar'
import { SeasonCalendar, type SeasonCalendarProps } from './season/SeasonCalendar'

type CollapsibleProps = MonthCalendarProps &
  SeasonCalendarProps & { isLeagueBySeason?: boolean; loadingSeasons?: SeasonsState['loading'] }

const OPTIONS_WIDTH = wp(100)
/**
 * Height at a tenth of the way, before the real unfolding starts.
 */
const SLIT = fs(1)

function Body(props: CollapsibleProps) {
  const { isLeagueBySeason, loadingSeasons, predominantLID, season } = props
  // The id may be text or a number. Without one the key is NaN, which finds no entry, so the
  // months don't wait.
  const isLoading = loadingSeasons?.[Number(predominantLID)]
  if (isLoading || (isLeagueBySeason && isEmpty(season)))
    return (
      <View style={styles.loading}>
        <LoadingContent />
      </View>
    )
  return isLeagueBySeason ? <SeasonCalendar {...props} /> : <MonthCalendar {...props} />
}

/** The panel, which unfolds as the dropdown opens. */
export function Collapsible(props: CollapsibleProps) {
  const { dropdownOpacity, isLeagueBySeason } = props
  const height = hp(isLeagueBySeason ? 60 : 70)
  // From 0.1 on the height grows evenly: at 0.55 it is halfway between the slit and the full
  // height.
  const unfold = useAnimatedStyle(() => ({
    height: interpolate(dropdownOpacity.get(), [0, 0.1, 1], [0, SLIT, height]),
  }))
  return (
    <Animated.View style={[styles.panel, unfold]}>
      <Body {...props} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  panel: {
    width: OPTIONS_WIDTH,
    overflow: 'hidden',
    borderRadius: fs(8),
    backgroundColor: palette.white,
    ...material.shadow,
  },
})
