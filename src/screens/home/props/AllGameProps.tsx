import type { EventRecord } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { formatInZone } from '@/platform/zonedDates'
import { DAY_NAME_FORMAT, DISPLAY_HOUR } from '@/rules'
import { favoriteEvent } from '@/state/actions'
import type { RootState } from '@/state/store'
import { GamePropsCard } from '@/ui/designSystem/GamePropsCard'
import { fs } from '@/ui/responsiveSize'
import { formatParticipants } from './formatParticipants'

/** A game with the number of its props. */
export function AllGameProps({ event, onPress }: { event: EventRecord; onPress: () => void }) {
  const { eid, dt, spid, eventGroup, participants, marketCounter } = event
  const dispatch = useDispatch()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const userId = useSelector(({ settings }: RootState) => settings.user.uid)
  const isFavorite = useSelector(({ favorites }: RootState) => Boolean(favorites.events[eid]))
  const start = dt ?? 0
  return (
    <View style={styles.row}>
      <GamePropsCard
        date={formatInZone(start, DAY_NAME_FORMAT, timezone)}
        time={formatInZone(start, DISPLAY_HOUR, timezone)}
        participants={formatParticipants(eventGroup, spid, participants)}
        marketCounter={Number(marketCounter ?? 0)}
        isFavorite={isFavorite}
        onFavorite={() => dispatch(favoriteEvent({ userId, eid, date: start, isFavorite: !isFavorite }))}
        onPressCard={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: fs(16), paddingTop: fs(12) } })
