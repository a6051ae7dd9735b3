/*
 * Shows the date control in its variants, by day, by week, loading and without a label, on made-up
 * seasons and enabled days. The seasons are put into the store during the first render, and the
 * date and week live in local state, so a choice comes back through the label of each control that
 * shares it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { daysInRange, formatInZone } from '@/platform/zonedDates'
import { GET_SEASONS, GET_SEASONS_SUCCESS } from '@/state/actionTypes/seasonsActionTypes'
import type { EventGroup, Season } from '@/state/slices/seasonsReducer'

import { Specimens } from '../gallery/Specimen'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { Calendar } from './Calendar'
import type { SeasonWeek } from './types'

export const title = 'Calendar'

const LEAGUE = 16
/**
 * Its seasons are requested here without a matching success, so its panel shows the loading sign.
 */
const LOADING_LEAGUE = 5
const DAY = 86_400_000

/**
 * Nine years, ascending, that end with the present one: 2016 to 2024 in 2024.
 */
const YEARS = Array.from({ length: 9 }, (_, place) => new Date().getFullYear() - 8 + place)

/** Every day but each fifth, after the time that a request takes. */
async function getEnabledDays(monthStart: number) {
  await new Promise((resolve) => setTimeout(resolve, 300))
  const date = new Date(monthStart)
  // Day 0 of the next month is the last day of this one, in December too.
  const end = new Date(date.getFullYear(), date.getMonth() + 1, 0)
  // Places 4, 9, 14 and so on drop out, which are the 5th, 10th, 15th and on to the 30th.
  return daysInRange(monthStart, end).filter((_, place) => place % 5 !== 4)
}

/**
 * Place 0 has a name of its own and no number. Place 4 of 2024 starts on October 3 at 12:00 UTC,
 * ends on October 9 and has the id 202404.
 */
function toWeek(year: number, place: number): EventGroup {
  const startDate = Date.UTC(year, 8, 5, 12) + place * 7 * DAY
  const egid = year * 100 + place
  const names = { egnam: place ? `Week ${place}` : 'HoF', idty: place ? String(place) : '' }
  return { ...names, egid, ord: place, startDate, endDate: startDate + 6 * DAY, hasLines: true }
}

const SEASONS: Record<string, Season> = Object.fromEntries(
  YEARS.map((year, ord) => {
    const weeks = Array.from({ length: 19 }, (_, place) => toWeek(year, place))
    const eventGroups = Object.fromEntries(weeks.map((week) => [week.egid, week]))
    const senam = String(year)
    return [year, { seid: year, lid: LEAGUE, isCurrent: ord === 8, senam, fullSenam: senam, ord, eventGroups }]
  }),
)

function Calendars() {
  const dispatch = useDispatch()
  // The initializer runs while the component first renders, before the calendars below read the
  // store; an effect would come after their first drawing.
  useState(() => {
    dispatch({ type: GET_SEASONS_SUCCESS, payload: { [LEAGUE]: SEASONS } })
    dispatch({ type: GET_SEASONS, payload: [LOADING_LEAGUE] })
  })
  const [date, setDate] = useState(() => Date.now())
  // The id follows the formula of toWeek, year times 100 plus place, and must match it for the
  // week to be found among the seasons.
  const [season, setSeason] = useState<SeasonWeek>({
    seid: YEARS[7],
    egid: YEARS[7] * 100 + 4,
    weekName: 'Week 4',
  })
  const byDay = { date, setDate, years: YEARS, getEnabledDays, label: formatInZone(date, 'MMM D, YYYY', 'US/Eastern') }
  const byWeek = { season, setSeason, label: season.weekName, predominantLID: LEAGUE, isLeagueBySeason: true }
  return (
    <>
      <Specimens title="By day">
        <View style={styles.row}>
          <Calendar {...byDay} />
          <Calendar displayNewStyle {...byDay} />
        </View>
      </Specimens>
      <Specimens title="By week">
        <View style={styles.row}>
          <Calendar {...byWeek} />
          <Calendar {...byWeek} hideFutureWeeks label="Begun weeks" />
        </View>
      </Specimens>
      <Specimens title="Seasons that load, no label">
        <View style={styles.row}>
          <Calendar isLeagueBySeason label="Loading" predominantLID={LOADING_LEAGUE} />
          <Calendar {...byDay} label="" />
        </View>
      </Specimens>
      <Text>{new Date(date).toISOString()}</Text>
    </>
  )
}

export const render = () => <Calendars />

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: fs(16) } })
