/*
 * Draws the tab that compares the two sides of a game. `Comparison` takes the event from the
 * screen's context and cuts it down to what the sections need; `Body` loads their data, puts the
 * sections in the order its sport or league asks for, and holds which past game is open in the
 * summary. A tap on a game in the recent results or the head-to-head list travels up through
 * `onSelectEvent` to `GameSummary`.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { startTransition, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FOOTBALL, MLB } from '@/rules'
import { useEqualParts } from '@/state/hooks'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { toMatchupEvent, type MatchupEvent } from './matchupEvent'
import type { GameSummaryRecord } from './resultRows'
import { AtsRecords } from './sections/AtsRecords'
import { HeadToHead } from './sections/HeadToHead'
import { RecentResults } from './sections/RecentResults'
import { TeamMatchup } from './sections/TeamMatchup'
import { UpcomingSchedule } from './sections/UpcomingSchedule'
import { GameSummary } from './summary/GameSummary'
import { useMatchupData } from './useMatchupData'

/**
 * The names are the keys of both the layouts and the `sections` record, so a new name does not
 * compile until `Body` has an element for it. The layouts must be extended by hand.
 */
type SectionName = 'AtsRecords' | 'TeamMatchup' | 'RecentResults' | 'HeadToHead' | 'UpcomingSchedule'
type Layout = readonly SectionName[]

const SoccerMatchup: Layout = ['AtsRecords', 'RecentResults', 'TeamMatchup', 'HeadToHead', 'UpcomingSchedule']
const MLBMatchup: Layout = ['AtsRecords', 'HeadToHead', 'RecentResults', 'TeamMatchup', 'UpcomingSchedule']
const DefaultMatchup: Layout = ['AtsRecords', 'TeamMatchup', 'RecentResults', 'HeadToHead', 'UpcomingSchedule']

/**
 * `FOOTBALL` is soccer here. American football has no entry and gets the default order.
 */
const MATCHUP_BY_SPID: Readonly<Record<string, Layout | undefined>> = { [FOOTBALL]: SoccerMatchup }
const MATCHUP_BY_LID: Readonly<Record<string, Layout | undefined>> = { [MLB]: MLBMatchup }

/**
 * `opening` counts the selections, so choosing the same game again still gives a new value: 0 at
 * first, 1 after a tap, 1 after closing, 2 after the next tap on that game.
 */
type Opened = { selectedEvent?: GameSummaryRecord; opening: number }

type BodyProps = { event: MatchupEvent; offSeason: Maybe<number>; usePreviousSeason: boolean }

function Body({ event, offSeason, usePreviousSeason }: BodyProps) {
  const { headToHead, recentResults, atsStatistics, teamMatchup, upcomingSchedule, ...loads } = useMatchupData(
    event,
    offSeason,
  )
  const [{ selectedEvent, opening }, setOpened] = useState<Opened>({ opening: 0 })
  // In slices, so that the finger's own task stays short.
  const onSelectEvent = (game: GameSummaryRecord) =>
    startTransition(() => setOpened((held) => ({ selectedEvent: game, opening: held.opening + 1 })))
  // The count must survive closing. Were it reset, the next opening would repeat an old number.
  const onCloseSummary = () => setOpened((held) => ({ opening: held.opening }))
  // Stands below the hooks because React needs them to run in the same order on each draw.
  if (loads.loadingMatchup) return <LoadingContent style={tabContainerStyles.loading} />

  // Making these elements draws nothing yet; a section is drawn where the layout places it.
  const sections: Record<SectionName, ReactNode> = {
    AtsRecords: (
      <AtsRecords
        event={event}
        atsStatistics={atsStatistics}
        getAtsStatistics={loads.getAtsStatistics}
        usePreviousSeason={usePreviousSeason}
      />
    ),
    TeamMatchup: <TeamMatchup event={event} data={teamMatchup} />,
    RecentResults: <RecentResults event={event} {...recentResults} onSelectEvent={onSelectEvent} />,
    HeadToHead: (
      <HeadToHead event={event} data={headToHead.data} loading={headToHead.loading} onSelectEvent={onSelectEvent} />
    ),
    UpcomingSchedule: (
      <UpcomingSchedule event={event} data={upcomingSchedule.data} loading={upcomingSchedule.loading} />
    ),
  }
  // The sport is looked up before the league. A missing id becomes an empty key, which has no
  // entry, so such an event falls through to the default.
  const layout = MATCHUP_BY_SPID[event.spid ?? ''] ?? MATCHUP_BY_LID[event.lid ?? ''] ?? DefaultMatchup
  return (
    <>
      {layout.map((name) => (
        <View key={name} testID={`matchupSection#${name}`} style={styles.section}>
          {sections[name]}
        </View>
      ))}
      <GameSummary
        selectedEvent={selectedEvent}
        opening={opening}
        onClose={onCloseSummary}
        usePreviousSeason={usePreviousSeason}
      />
    </>
  )
}

function Comparison() {
  const { formattedEvent, offSeason, usePreviousSeason } = useEventDetail()
  // A live game's row is another one with each score, and the sections must not draw for that.
  const event = useEqualParts({ held: formattedEvent && toMatchupEvent(formattedEvent) }).held
  // Without a formatted event nothing is drawn, and `Body` starts its loads only once there is
  // one.
  return event && <Body event={event} offSeason={offSeason} usePreviousSeason={usePreviousSeason} />
}

/** The MATCHUP tab: how the two sides of a game fared before. */
export const Matchup = ({ ref, onScroll, contentContainerStyle }: TabScreenProps) => (
  <ScrollTab ref={ref} onScroll={onScroll} contentContainerStyle={toContainer(contentContainerStyle)}>
    <Comparison />
  </ScrollTab>
)

const styles = StyleSheet.create({ section: { alignSelf: 'stretch' } })
