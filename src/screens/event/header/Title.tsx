import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { getParticipants, getSubTitle, type EventGridRow } from '@/rules'
import type { RootState } from '@/state/store'
import { BackButton } from '@/ui/controls/BackButton'
import { FavoriteStar } from '@/ui/event/FavoriteStar'
import { StatusPill } from '@/ui/event/StatusPill'
import { TitleBlock } from '@/ui/event/TitleBlock'
import { fs } from '@/ui/responsiveSize'
import { useStickyPosition } from '@/ui/scaffolds'
import { TITLE_HEIGHT } from './headerSizes'

/** The bar at the top: where the game stands, between the way back and the favourite's star. */
export function Title({ formattedEvent: row }: { formattedEvent: EventGridRow }) {
  const { eid, dt, lid, status } = row
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const leagueData = useSelector(({ types }: RootState) => types.data[lid ?? ''])
  const model = { ...row, participants: getParticipants(row), subTitle: getSubTitle({ ...row, timezone, leagueData }) }
  return (
    <View style={styles.bar}>
      <BackButton />
      <StatusPill status={status} displayState={row.displayState} />
      <TitleBlock model={model} eventSerie={row.eventSerie} scroll={useStickyPosition()} />
      <FavoriteStar eid={eid} date={dt ?? 0} size={24} emptyColor="inchWorm" style={styles.star} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: TITLE_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  star: { width: fs(45), height: '100%', alignItems: 'center', justifyContent: 'center' },
})
