/*
 * Shows one game as a card with its start, teams, favourite mark and number of props, formatting
 * the event's raw fields on the way.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { formatInZone } from '@/platform/zonedDates'
import { DAY_NAME_FORMAT, DISPLAY_HOUR } from '@/rules'
import type { RootState } from '@/state/store'
import { GamePropsCard } from '@/ui/designSystem/GamePropsCard'
import { useFavoriteMark } from '@/ui/event/FavoriteStar'
import { fs } from '@/ui/responsiveSize'
import { formatParticipants } from './formatParticipants'

/** A game with the number of its props. */
export function AllGameProps({ event, onPress }: { event: EventRecord; onPress: () => void }) {
  // The counter passes through Number, so "12" reaches the card as 12 and a missing one as 0.
  const { eid, dt, spid, eventGroup, participants, marketCounter } = event
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // One helper for day and hour, both in the timezone from the settings. Without a start time both
  // are empty strings.
  const formatStart = (pattern: string) => (dt ? formatInZone(dt, pattern, timezone) : '')
  // An event without a start is marked under date 0.
  const { isFavorite, toggle } = useFavoriteMark({ eid, date: dt ?? 0 })
  return (
    <View style={styles.row}>
      <GamePropsCard
        date={formatStart(DAY_NAME_FORMAT)}
        time={formatStart(DISPLAY_HOUR)}
        participants={formatParticipants(eventGroup, spid, participants)}
        marketCounter={Number(marketCounter ?? 0)}
        isFavorite={isFavorite}
        onFavorite={toggle}
        onPressCard={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: fs(16), paddingTop: fs(12) } })
