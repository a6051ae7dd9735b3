import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import type { RootState } from '@/state/store'

import { withDropdown } from '../hocs/dropdown'
import { CalendarButton } from './CalendarButton'
import { Collapsible } from './Collapsible'
import type { GetEnabledDays, SeasonWeek } from './types'

export type CalendarProps = {
  /** The screen's date. */
  date?: number
  /** The years that can be chosen, ascending. */
  years?: number[]
  /** The screen's week; empty while none is chosen. */
  season?: Partial<SeasonWeek>
  setDate?: (date: number) => void
  setSeason?: (week: SeasonWeek) => void
  /** The date or week in the screen's words; an empty one disables the button. */
  label?: string
  predominantLID?: number | string
  getEnabledDays?: GetEnabledDays
  /** Weeks of a season in place of months. */
  isLeagueBySeason?: boolean
  /** The icon alone. */
  displayNewStyle?: boolean
  hideFutureWeeks?: boolean
  style?: StyleProp<ViewStyle>
}

const FADE = 500
const NO_YEARS: number[] = []

const CalendarDropdown = withDropdown(Collapsible)(CalendarButton)

// The panel takes the window's whole width, wherever the button stands.
const getPosition = () => ({ x: 0, y: 14 })

const wait = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time))

/** The date control of the list tabs. The screen hears of a choice once the panel has gone. */
export function Calendar({ date, years = NO_YEARS, ...others }: CalendarProps) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const seasonsByLeague = useSelector(({ seasons }: RootState) => seasons.seasonsByLeague)
  const loadingSeasons = useSelector(({ seasons }: RootState) => seasons.loading)
  const dropdownOpacity = useSharedValue(0)
  const [now] = useState(Date.now)

  const run = (target: number) => {
    dropdownOpacity.set(withTiming(target, { duration: FADE }))
    return wait(FADE)
  }

  return (
    <CalendarDropdown
      {...others}
      date={date ?? now}
      years={years}
      timezone={timezone}
      seasonsByLeague={seasonsByLeague}
      loadingSeasons={loadingSeasons}
      dropdownOpacity={dropdownOpacity}
      getPosition={getPosition}
      afterFocus={() => run(1)}
      beforeBlur={() => run(0)}
    />
  )
}
