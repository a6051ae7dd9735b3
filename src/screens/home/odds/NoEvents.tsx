import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { startOfDayInZone } from '@/platform/zonedDates'
import { getNextDateWithEvents } from '@/state/actions'
import type { NextDateWithEvents } from '@/state/actions/eventsActions'
import { useLoad } from '@/state/hooks'
import { FUTURES_TAB } from '@/state/homeTabs'
import type { SeasonWeek } from '@/ui/calendar'
import { Touchable } from '@/ui/controls/Touchable'
import { NoEventsImage } from '@/ui/kit/NoEventsImage'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { HomeTabContext } from '../HomeTabContext'
import { EmptyList } from '../leagueTabKit/EmptyList'
import { findWeek } from '../leagueTabKit/period'
import type { ListTabArgs } from './types'

type WayOutProps = {
  args: ListTabArgs
  lid: number
  spid?: number
  hasFutures: boolean
  setDate: (date: number) => void
  setSeason: (week: SeasonWeek) => void
}

/** Stands where the games would: they load, or there are none. */
export function NoEvents({ loading, ...others }: WayOutProps & { loading: boolean }) {
  return (
    <EmptyList loading={loading}>
      <WayOut key={`${others.lid} ${others.args.to}`} {...others} />
    </EmptyList>
  )
}

function toMessage(isSingleSport: boolean, hasNext: boolean): string {
  if (hasNext) return 'Go to the Next Date or check out the League Futures'
  if (isSingleSport) return 'Check out the League Futures or try another league'
  return 'Go check out the League Futures of your favorite teams'
}

/** What to look at instead. */
function WayOut({ args, lid, spid, hasFutures, setDate, setSeason }: WayOutProps) {
  const { onOpenTab } = useContext(HomeTabContext)
  const { season, seasons, isLeagueBySeason, isSingleSport, date, to, timezone } = args
  // From the end of what is shown: its own games don't count, though the list may leave them out.
  const { data: next } = useLoad<NextDateWithEvents | undefined>('getNextDateWithEvents', undefined, async (token) =>
    isSingleSport ? getNextDateWithEvents({ lid, date: to ?? date }, token) : undefined,
  )

  const { dt, seid, eventGroup } = next ?? {}
  const hasNext = Boolean(dt)
  const week = { seid: Number(seid), egid: Number(eventGroup?.egid) }
  const isElsewhere = !isLeagueBySeason || week.seid !== season.seid || week.egid !== season.egid
  const hasButton = next !== undefined && (hasFutures || (hasNext && isElsewhere))

  const onPress = () => {
    if (!dt) onOpenTab(FUTURES_TAB)
    else if (isLeagueBySeason) setSeason({ ...week, weekName: findWeek(seasons, week)?.egnam ?? '' })
    else setDate(startOfDayInZone(dt, timezone))
  }

  return (
    <View style={styles.empty}>
      <NoEventsImage spid={spid} />
      <Text size={24} align="center">
        {toMessage(isSingleSport, hasNext)}
      </Text>
      {hasButton && (
        <Touchable style={styles.button} onPress={onPress}>
          <Text size={14} bold color="inchWorm">
            {hasNext ? 'GO TO NEXT DATE' : 'GO TO FUTURES SCREEN'}
          </Text>
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Short phones have the panel's raised button right below.
  empty: { alignItems: 'center', gap: fs(16), paddingHorizontal: fs(16) },
  button: {
    width: '90%',
    height: fs(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(20),
    backgroundColor: palette.black,
  },
})
