/*
 * Sets the period picker of the weather list at the end of its row, with the report below. The
 * date and the season aren't held here: the props go on to the picker whole, and a choice travels
 * back through the two setters.
 */
import { StyleSheet } from 'react-native'
import type { GetEnabledDays, SeasonWeek } from '@/ui/calendar'
import type { ListArgs } from '../leagueTabKit/listArgs'
import { ListHeader } from '../leagueTabKit/ListHeader'
import { PeriodPicker } from '../leagueTabKit/PeriodPicker'
import { Report } from '../leagueTabKit/Report'

type WeatherHeaderProps = {
  args: ListArgs
  predominantLID: number
  setDate: (date: number) => void
  setSeason: (week: SeasonWeek) => void
  getEnabledDays: GetEnabledDays
}

/**
 * `isCalendarOnly` comes after the spread, so nothing in the props can override it.
 */
export const WeatherHeader = (period: WeatherHeaderProps) => (
  <ListHeader ground="seaShell" style={styles.choices} below={<Report timezone={period.args.timezone} />}>
    <PeriodPicker {...period} isCalendarOnly />
  </ListHeader>
)

const styles = StyleSheet.create({ choices: { justifyContent: 'flex-end' } })
