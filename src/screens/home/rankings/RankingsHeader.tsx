/*
 * Places the period picker above the column titles of the rankings. The ranked season and today's
 * date limit which years and days can be picked, and the choice goes back through setDate or
 * setSeason.
 */
import { StyleSheet } from 'react-native'
import { RANKINGS_TAB } from '@/state/homeTabs'
import type { SeasonWeek } from '@/ui/calendar'
import type { ListArgs } from '../leagueTabKit/listArgs'
import { ListHeader } from '../leagueTabKit/ListHeader'
import { PeriodPicker } from '../leagueTabKit/PeriodPicker'
import { TableHeader } from '../leagueTabKit/TableHeader'
import { getRankedDays, getYears, type RankedSeason } from './rankedSeason'

type RankingsHeaderProps = {
  args: ListArgs
  ranked: RankedSeason
  today: number
  /** Whether the tab is shown. */
  isFocused: boolean
  predominantLID: number
  setDate: (date: number) => void
  setSeason: (week: SeasonWeek) => void
}

/**
 * The rest object goes to PeriodPicker whole, so a prop added to the type reaches it too unless
 * taken out here. Enabled days are computed at once and wrapped in a promise for the picker.
 */
export function RankingsHeader({ ranked, today, isFocused, ...period }: RankingsHeaderProps) {
  const { args, predominantLID } = period
  return (
    <ListHeader
      ground="seaShell"
      style={styles.choices}
      below={<TableHeader tab={RANKINGS_TAB} isFocused={isFocused} predominantLID={predominantLID} />}
    >
      <PeriodPicker
        {...period}
        isCalendarOnly
        hideFutureWeeks
        years={getYears(ranked, args.timezone)}
        getEnabledDays={(month) => Promise.resolve(getRankedDays(month, ranked, today, args.timezone))}
      />
    </ListHeader>
  )
}

const styles = StyleSheet.create({ choices: { justifyContent: 'flex-end' } })
