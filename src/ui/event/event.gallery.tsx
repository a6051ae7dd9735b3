import type { EventRecord } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { EVENT_SCREEN, getEventGridFormat } from '@/rules'
import { Specimens } from '../gallery/Specimen'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { EventHeader } from './EventHeader'
import { Scoreboard } from './scoreboard/Scoreboard'

export const title = 'Event'

const toTeam = (partid: number, ih: boolean, nam: string, abbr: string) => ({
  eid: 1,
  partid,
  ih,
  source: { nam, abbr },
})

const toRow = (event: Partial<EventRecord>, periods: [pn: number, top: number, bottom: number][]) =>
  getEventGridFormat({
    timezone: 'US/Eastern',
    currentScreen: EVENT_SCREEN,
    event: {
      eid: 1,
      dt: Date.UTC(2024, 8, 8, 17),
      participants: [toTeam(11, false, 'Portland Harbor Pilots', 'POR'), toTeam(12, true, 'Charlotte', 'CHA')],
      scores: periods.flatMap(([pn, top, bottom]) => [
        { eid: 1, pn, partid: 11, val: String(top) },
        { eid: 1, pn, partid: 12, val: String(bottom) },
      ]),
      tvs: 'Game TV,',
      ...event,
    } as EventRecord,
  })

const basketball = toRow({ spid: 5, lid: 5, es: 'complete-ot' }, [
  [1, 27, 28],
  [2, 27, 33],
  [3, 25, 23],
  [4, 35, 30],
  [5, 14, 8],
])
const baseball = toRow({ spid: 3, lid: 3, es: 'in-progress' }, [
  [1, 0, 1],
  [2, 3, 0],
])
const soccer = toRow({ spid: 2, lid: 4, es: 'scheduled' }, [])

const PAGES = [{ name: 'ODDS' }, { name: 'LINE HISTORY' }]

function Summary() {
  const position = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => {
    position.set(event.contentOffset.y)
  })
  return (
    <View style={styles.phone}>
      <EventHeader modalMode event={basketball} scrollPosition={position} onClose={() => {}} />
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={1} contentContainerStyle={styles.page}>
        <Scoreboard event={basketball} />
        {Array.from({ length: 30 }, (_, place) => (
          <Text key={place} size={14}>{`Player ${place + 1}`}</Text>
        ))}
      </Animated.ScrollView>
    </View>
  )
}

function Futures() {
  const [index, setIndex] = useState(0)
  return (
    <View style={styles.bar}>
      <EventHeader
        futuresMode
        selectedParticipant={{ des: 'Winner of the cup', marketName: 'Futures' }}
        onClose={() => {}}
        paginator={{
          data: PAGES,
          index,
          onPress: (place) => () => setIndex(place),
          getIsFocused: (place) => place === index,
          keyExtractor: ({ name }) => name,
        }}
      />
    </View>
  )
}

export const render = () => (
  <>
    <Specimens title="The summary of a game">
      <Summary />
    </Specimens>
    <Specimens title="Futures">
      <Futures />
    </Specimens>
    <Specimens title="A game to come">
      <View style={styles.game}>
        <EventHeader event={soccer} onClose={() => {}} />
      </View>
    </Specimens>
    <Specimens title="Live baseball">
      <View style={styles.board}>
        <Scoreboard event={baseball} />
      </View>
    </Specimens>
  </>
)

const styles = StyleSheet.create({
  phone: { width: '100%', height: fs(420), overflow: 'hidden', borderWidth: 1, borderColor: palette.mercury },
  page: { paddingTop: fs(210), alignItems: 'center' },
  board: { width: '100%' },
  bar: { width: '100%', height: fs(120) },
  game: { width: '100%', height: fs(220) },
})
