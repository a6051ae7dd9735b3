/*
 * Draws a link that returns a tab to its opening period, a week or a day depending on the league.
 * It holds no state; it compares the current period with the initial one and calls the matching
 * setter.
 */
import { StyleSheet } from 'react-native'
import type { SeasonWeek } from '@/ui/calendar'
import { Touchable } from '@/ui/controls/Touchable'
import { fs } from '@/ui/responsiveSize'
import { GO_TO_THIS_WEEK, GO_TO_TODAY } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { isOnFirstPeriod } from './listArgs'

type GoThisWeekOrTodayProps = {
  date: number | null
  /** The day that the tab opened on. */
  initialDate: number | null
  season: Partial<SeasonWeek>
  initialSeason: Partial<SeasonWeek>
  setDate: (date: number) => void
  setSeason: (week: SeasonWeek) => void
  /** What the calendar shows; empty while it waits. */
  label: string
  isLeagueBySeason: boolean
}

/** The way back to the day or week that the tab opened on. */
export function GoThisWeekOrToday({
  date,
  initialDate,
  season,
  initialSeason,
  setDate,
  setSeason,
  label,
  isLeagueBySeason,
}: GoThisWeekOrTodayProps) {
  // Already being on the opening period disables the link but leaves it visible.
  const isThere = isOnFirstPeriod({ date, initialDate, season, initialSeason, isLeagueBySeason })
  // Without an initial date a press does nothing in a league that goes by day.
  const goBack = () => {
    if (isLeagueBySeason) setSeason(initialSeason as SeasonWeek)
    else if (initialDate !== null) setDate(initialDate)
  }
  // With an empty label the text goes but the touchable stays, so its fixed height keeps the
  // layout from jumping.
  return (
    <Touchable
      testID={isLeagueBySeason ? GO_TO_THIS_WEEK : GO_TO_TODAY}
      disabled={!label || isThere}
      style={styles.link}
      onPress={goBack}
    >
      {label ? (
        <Text bold size={14} color="azureRadiance" numberOfLines={1}>
          {isLeagueBySeason ? 'This Week' : 'Today'}
        </Text>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({ link: { height: fs(30), justifyContent: 'center' } })
