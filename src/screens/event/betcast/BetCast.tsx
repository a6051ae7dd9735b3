/*
 * Sums up one game on a single scrolling page. Body starts the loads for plays, team and player
 * statistics, news and betting results, and shows one loading view until none of them is waiting.
 * The game's status then picks the parts: recent plays while it is live, betting results once it
 * is final, the others in either case. BetCast itself only provides the scrolling frame and waits
 * for the game.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { isFinal, isLive, LIDS_WITH_ALL_TEAM_STATISTICS, type EventGridRow, type LeagueId } from '@/rules'
import { useEffectWithoutMount, useLoad } from '@/state/hooks'
import type { SocialFeed } from '@/state/slices/twitterReducer'
import { LoadingContent, Scoreboard } from '@/ui/components'
import { BettingResults } from '@/ui/event/bettingResults/BettingResults'
import type { ResultsStatistics } from '@/ui/event/bettingResults/resultRows'
import { TeamStatistics } from '@/ui/event/statistics/TeamStatistics'
import { TopPerformers } from '@/ui/event/topPerformers/TopPerformers'
import { fs } from '@/ui/responsiveSize'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail, useGameLoad } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { RecentPlays } from '../plays/RecentPlays'
import { usePlayByPlay } from '../plays/usePlayByPlay'
import { usePlayerStatistics } from '../statistics/usePlayerStatistics'
import { useTeamStatistics } from '../statistics/useTeamStatistics'
import { requestRecentResults, requestTwitterNews } from './loaders'
import { TwitterFeed } from './TwitterFeed'

const NO_NEWS: SocialFeed = {}
/**
 * The start value says "not over", so it can't pass for the results of a finished game.
 */
const NO_RESULTS: { isOver: boolean; statistics: ResultsStatistics } = { isOver: false, statistics: [] }

type BodyProps = { rawEvent: EventRecord; formattedEvent: EventGridRow }

/**
 * A component of its own, so that its hooks start only when both forms of the game are there and
 * needn't deal with a missing one.
 */
function Body({ rawEvent, formattedEvent }: BodyProps) {
  const { offSeason } = useEventDetail()
  const { oldPlayByPlay, newPlayByPlay, waiting: waitingPlays } = usePlayByPlay(rawEvent)
  const { waitingStatistics, ...teams } = useTeamStatistics({ rawEvent, offSeason })
  const { participantEvent, waitingPlayerStats } = usePlayerStatistics({ rawEvent, formattedEvent })
  const news = useGameLoad('onRequestTwitterNews', NO_NEWS, (cancelToken) =>
    requestTwitterNews(rawEvent, formattedEvent, cancelToken),
  )
  const { status, lid } = formattedEvent
  const isOver = isFinal(status)
  // The rows carry the state of the game they were asked in. Rows asked for during play are marked
  // false and stay hidden when the status turns final; the results appear once a load marked true
  // has come in. Without the mark, the old rows would be shown as results for a moment.
  const results = useLoad('onRequestRecentResults', NO_RESULTS, async (cancelToken) => ({
    isOver,
    statistics: await requestRecentResults(rawEvent.eid, cancelToken),
  }))
  // A game has no results before it is over.
  useEffectWithoutMount(() => {
    // A change of the status away from final asks for nothing.
    if (isOver) void results.refresh()
  }, [isOver])

  // None of the five loads waits for another, so the slowest one decides when the page appears.
  // The hooks have to stay above this return, as React needs the same ones in the same order on
  // each render.
  if (waitingPlays || waitingStatistics || waitingPlayerStats || news.waiting || results.waiting) {
    return <LoadingContent style={tabContainerStyles.loading} />
  }
  // A game that is neither live nor final still gets the scoreboard, the performers, the team
  // statistics and the feed.
  return (
    <>
      <Scoreboard event={formattedEvent} />
      {isLive(status) && (
        <RecentPlays oldPlayByPlay={oldPlayByPlay} newPlayByPlay={newPlayByPlay} formattedEvent={formattedEvent} />
      )}
      {isOver && results.data.isOver && (
        <BettingResults event={formattedEvent} resultsStatistics={results.data.statistics} />
      )}
      <TopPerformers participantEvent={participantEvent} />
      <View style={styles.teams}>
        <TeamStatistics
          event={formattedEvent}
          {...teams}
          isPreview={!LIDS_WITH_ALL_TEAM_STATISTICS.includes(lid as LeagueId)}
        />
      </View>
      <TwitterFeed twitterNews={news.data} />
    </>
  )
}

/** The BETCAST tab: a game that is on or over, summed up on one page. */
export function BetCast({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  // The frame is drawn even without a game, so `ref` and `onScroll` are passed on from the first
  // render.
  const { rawEvent, formattedEvent } = useEventDetail()
  return (
    <ScrollTab ref={ref} onScroll={onScroll} contentContainerStyle={toContainer(contentContainerStyle)}>
      {rawEvent && formattedEvent && <Body rawEvent={rawEvent} formattedEvent={formattedEvent} />}
    </ScrollTab>
  )
}

const styles = StyleSheet.create({ teams: { width: '100%', marginTop: fs(20) } })
