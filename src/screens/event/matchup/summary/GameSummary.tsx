/*
 * Shows a past game in a modal that slides over the tab, and loads the game anew for each opening.
 * The outer component keeps the last selected game and notes which opening has finished sliding
 * in. The inner one is keyed by the opening, so it starts with no summary and no failure each
 * time. A loaded summary fills the header, the scoreboard and the statistics, while a failed load
 * closes the modal as soon as the slide is over.
 */
import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { MLB } from '@/rules'
import { useInTurn, useLatestLoad, useMarkets, useShownSelector } from '@/state/hooks'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { EventHeader } from '@/ui/event/EventHeader'
import { Scoreboard } from '@/ui/event/scoreboard/Scoreboard'
import {
  useEventWithPlayerStatistics,
  type PlayerStatisticsRecord,
} from '@/ui/event/statistics/players/participantEvent'
import { PlayerStatistics } from '@/ui/event/statistics/players/PlayerStatistics'
import { TeamStatistics } from '@/ui/event/statistics/TeamStatistics'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { ScrollPage } from '@/ui/scaffolds/scrollPage/ScrollPage'
import { usePageScroll } from '@/ui/scaffolds/usePageScroll'
import type { GameSummaryRecord } from '../resultRows'
import { loadSummary, type LoadedSummary } from './loadSummary'

type GameSummaryProps = {
  /**
   * Undefined hides the modal.
   */
  selectedEvent: GameSummaryRecord | undefined
  /** Another one each time that a game is opened. */
  opening: number
  onClose: () => void
  usePreviousSeason: boolean
}

/** A past game over the tab. */
export function GameSummary({ selectedEvent, opening, onClose, usePreviousSeason }: GameSummaryProps) {
  // The game stays in sight while its screen slides away.
  const [game, setGame] = useState(selectedEvent)
  // Setting state during the render makes React start over with the new game before it draws the
  // children. The comparison ends the repetition, and an undefined selection leaves the last game
  // in place.
  if (selectedEvent && selectedEvent !== game) setGame(selectedEvent)
  // The number of the opening and not a plain flag, so nothing has to be reset. When opening 2
  // begins, 1 is still stored, the comparison fails and isUp is false until onShow stores 2.
  const [shownOpening, setShownOpening] = useState<number>()
  return (
    <Modal
      visible={selectedEvent !== undefined}
      animationType="slide"
      onShow={() => setShownOpening(opening)}
      onRequestClose={onClose}
    >
      <SafeAreaView style={styles.frame}>
        {game && (
          <Summary
            key={opening}
            game={game}
            isUp={shownOpening === opening}
            onClose={onClose}
            usePreviousSeason={usePreviousSeason}
          />
        )}
      </SafeAreaView>
    </Modal>
  )
}

type SummaryProps = Pick<GameSummaryProps, 'onClose' | 'usePreviousSeason'> & {
  game: GameSummaryRecord
  /** The screen has slid in. */
  isUp: boolean
}

/**
 * Gives the summary once it is loaded, or hasFailed once the load was rejected. Until one of the
 * two happens the caller sees neither and shows its loading state.
 */
function useSummary(game: GameSummaryRecord) {
  const timezone = useShownSelector(({ settings }) => settings.timezone)
  const oddsFormat = useShownSelector(({ settings }) => settings.oddsFormatType)
  const sportsbooks = useShownSelector((state) => state.sportsbooks.sportsbooks)
  const { marketType, marketTypes } = useMarkets({ lid: game.lid ?? 0 })
  const marketIds = marketTypes.map(({ mtid }) => String(mtid))

  const loads = useLatestLoad()
  const [summary, setSummary] = useState<LoadedSummary>()
  const [hasFailed, setFailed] = useState(false)
  // As an effect event it reads the settings of the moment it runs without making the effect
  // depend on them. A later change of timezone, odds format or sportsbooks therefore doesn't load
  // an open game again.
  const load = useEffectEvent(() => {
    const settings = { timezone, oddsFormat, sportsbooks, marketIds, marketFormat: marketType.format }
    loads
      .run((cancelToken) => loadSummary(game, settings, cancelToken))
      .then((loaded) => loaded && startTransition(() => setSummary(loaded)))
      .catch((error: unknown) => {
        console.log('🚀 ~ getEventSummary ~ error:', error)
        // Only notes the failure. Closing is left to Summary, which also knows whether the slide
        // is over.
        setFailed(true)
      })
  })
  // Once per mount is enough, because the key on Summary mounts it again for each opening.
  useEffect(() => load(), [])
  return { summary, hasFailed }
}

function Summary({ game, isUp, onClose, usePreviousSeason }: SummaryProps) {
  const { summary, hasFailed } = useSummary(game)
  // Calls the latest onClose. As it is no dependency, a parent that passes a new function at each
  // render doesn't set off the closing again.
  const close = useEffectEvent(onClose)
  // An iPhone doesn't take a screen away that is still sliding in.
  useEffect(() => {
    // Either condition may come last: a failure during the slide waits for isUp, and one after it
    // closes at once.
    if (hasFailed && isUp) close()
  }, [hasFailed, isUp])
  const { ref, scroll, position } = usePageScroll('summary')
  return (
    <View style={styles.page}>
      {/* Before the game is there it holds the way back. */}
      <EventHeader modalMode event={summary?.event} scrollPosition={position} onClose={onClose} />
      {summary ? (
        <ScrollPage ref={ref} onScroll={scroll} contentContainerStyle={styles.content}>
          <Scoreboard event={summary.event} styleGradient={styles.scoreboard} />
          <Statistics game={game} summary={summary} usePreviousSeason={usePreviousSeason} />
        </ScrollPage>
      ) : (
        <LoadingContent style={styles.loading} />
      )}
    </View>
  )
}

type StatisticsProps = Pick<SummaryProps, 'game' | 'usePreviousSeason'> & { summary: LoadedSummary }

/** Each part is long enough for a task of its own. */
function Statistics({ game, summary, usePreviousSeason }: StatisticsProps) {
  const { event, atsStatistics, teamStatistics, playerStatistics } = summary
  // Counts the turns drawn so far. With 1 the slice below is empty, with 2 it holds the first part
  // and with 3 both.
  const drawn = useInTurn(3)
  const teams = teamStatistics && (
    <TeamStatistics
      key="teams"
      event={event}
      atsStatistics={{ game: atsStatistics }}
      teamStatistics={teamStatistics}
      usePreviousSeason={usePreviousSeason}
    />
  )
  const players = playerStatistics && <LocalPlayerStatistics key="players" event={game} stats={playerStatistics} />
  // Baseball puts the players first, and so they are also drawn first. A part without statistics
  // stays in the array as undefined: it uses up its turn but shows nothing.
  const parts = game.lid === MLB ? [players, teams] : [teams, players]
  return <View style={styles.statistics}>{parts.slice(0, drawn - 1)}</View>
}

/**
 * A component of its own because the hook needs statistics and can't be called conditionally. It
 * is mounted only when they are there.
 */
function LocalPlayerStatistics({ event, stats }: { event: GameSummaryRecord; stats: PlayerStatisticsRecord }) {
  const participantEvent = useEventWithPlayerStatistics(event, stats)
  return <PlayerStatistics participantEvent={participantEvent} />
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.black },
  page: { flex: 1, backgroundColor: palette.white },
  loading: { marginTop: fs(300) },
  content: { paddingTop: fs(200), paddingBottom: fs(200) },
  scoreboard: {
    paddingVertical: fs(24),
    borderBottomLeftRadius: fs(8),
    borderBottomRightRadius: fs(8),
  },
  statistics: { marginTop: fs(20), paddingHorizontal: fs(6) },
})
