/*
 * Shows the players of one team with the number of markets they are priced in, and opens a
 * player's props on a press. One request brings the teams of the event for all prop markets and
 * sportsbooks. The switch in the list's header changes only chosenId, so the other team's rows
 * come from the answer already held, without a new request.
 */
import { getPlayerPropsFormat, type PlayerPropsTeam } from 'corvane-data-formatter'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CancelToken } from '@/platform/http'
import { askOdds } from '@/services/requests/askOdds'
import { eventQuery } from '@/services/queries'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import { useNavigate, usePropMarkets } from '@/state/hooks'
import { Switch } from '@/ui/controls/Switch'
import { PlayerPropsCard } from '@/ui/designSystem/PlayerPropsCard'
import { fs } from '@/ui/responsiveSize'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail, useGameLoad } from '../eventScreenContexts'
import { ListTab } from '../pages/ListTab'
import { NoOdds } from './NoOdds'
import { postFormat, type PlayerPropsRow } from './playerRows'

/**
 * Asks for the event's odds and formats them by team. mtid and paid narrow the request to the
 * given markets and sportsbooks.
 */
async function loadTeams(variables: { eid: number; mtid: number[]; paid: number[] }, cancelToken: CancelToken) {
  const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(eventQuery, variables, cancelToken)
  // An answer without events is made a failed load. Otherwise it would look like a game on which
  // no props are offered.
  if (!eventsV2?.events) throw new Error(`The answer holds no players of event ${variables.eid}`)
  return getPlayerPropsFormat({ events: readEvents(eventsV2.events) })
}

/**
 * One shared empty list, so that the value before the first answer doesn't change between renders.
 */
const NO_TEAMS: PlayerPropsTeam[] = []

const toKey = ({ key }: PlayerPropsRow) => key

const Gap = () => <View style={styles.gap} />

/** The players of one of the game's teams on whom props are offered. */
export function PlayerProps(page: TabScreenProps) {
  const { navProps, sportsbooks, formattedEvent } = useEventDetail()
  const { eid, lid } = navProps
  // The formatted event may be absent, and each of these fields is then undefined; the code below
  // has to allow for that.
  const { top, bottom, spid, seid, dt, es } = formattedEvent ?? {}
  const markets = usePropMarkets(lid)
  const { data: teams, loading } = useGameLoad('Player Props -> eventsV2', NO_TEAMS, (cancelToken) => {
    const mtid = markets.map((market) => market.mtid)
    return loadTeams({ eid, mtid, paid: sportsbooks.map(({ paid }) => paid) }, cancelToken)
  })
  const [chosenId, setChosenId] = useState(top?.partid)
  // When no team matches, as before the answer comes, postFormat gets undefined and gives an empty
  // list, so the list's empty state shows.
  const rows = postFormat(teams.find(({ tmid }) => tmid === chosenId))

  // Field by field: the sides' records are new at each play, and rows need not draw again for one.
  const event = {
    ...{ eid, lid, spid, seid, dt, es },
    participants: [
      { tmid: top?.tmid || null, participant: String(top?.participant ?? '') },
      { tmid: bottom?.tmid || null, participant: String(bottom?.participant ?? '') },
    ],
  }
  const { navigate } = useNavigate()
  // A row without a pid does nothing when pressed. The event goes along, so that the player's
  // screen gets the game's ids, date and both sides.
  const open = (pid: PlayerPropsRow['pid']) => pid && navigate('player', { initialTab: 'props', pid, seid, event })

  return (
    <ListTab
      {...page}
      data={rows}
      keyExtractor={toKey}
      renderItem={({ item: { key, pid, ...card } }) => (
        <View style={styles.player}>
          <PlayerPropsCard {...card} onPress={() => open(pid)} />
        </View>
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <Switch
          isBig
          style={styles.teams}
          data={[
            { id: top?.partid ?? 0, label: top?.abbreviatedName ?? '' },
            { id: bottom?.partid ?? 1, label: bottom?.abbreviatedName ?? '' },
          ]}
          isSelected={({ id }) => id === chosenId}
          onPress={({ id }) =>
            () =>
              setChosenId(id)
            }
        />
      }
      ListEmptyComponent={<NoOdds loading={loading} title="NO PLAYER PROPS" />}
    />
  )
}

const styles = StyleSheet.create({
  player: { paddingHorizontal: fs(16) },
  gap: { height: fs(12) },
  teams: { width: fs(280), alignSelf: 'center', marginBottom: fs(24) },
})
