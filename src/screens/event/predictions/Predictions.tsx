/*
 * Loads the picks and the projection of a game separately, then shows the projected score with
 * either the picks or an information block below it. Predictions takes the event from context and
 * mounts Game only once both its raw and its formatted form are there, so the hooks in Game can
 * count on them. The projection's rows become scores by participant, which fill the header and
 * also decide which of the two blocks appears.
 */
import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { useSelector } from 'react-redux'
import type { EventGridRow } from '@/rules'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/components'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail, useGameLoad } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { GamePredictionsInfo } from '@/ui/event/statistics/GamePredictionsInfo'
import { requestTeamStatistics } from '../statistics/requestTeamStatistics'
import { useEventIdentities } from '../statistics/useEventIdentities'
import { AtsPicks } from './AtsPicks'
import { Header } from './Header'
import { loadPicks } from './loadPicks'
import { getProjectedScores, hasPredictions } from './projectedScores'

/**
 * One array for all renders, so that the starting data keeps its identity.
 */
const NO_ROWS: StatisticRow[] = []

function Game({ event, row }: { event: EventRecord; row: EventGridRow }) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const { marketTypes, eventGroupIdty } = useEventIdentities(event)
  const picks = useGameLoad('onRequestPicks', NO_ROWS, (cancelToken) =>
    loadPicks({ event, marketTypes, timezone }, cancelToken),
  )
  // Only the rows are kept from the answer; getProjectedScores later picks the scores out of them
  // and passes over the rest.
  const projection = useGameLoad('onRequestPredictions', NO_ROWS, async (cancelToken) => {
    const { statisticsByGroups } = await requestTeamStatistics(event, eventGroupIdty, cancelToken)
    return statisticsByGroups
  })
  // The expected score doesn't wait for picks that can't be had yet.
  if (picks.waiting || projection.loading) return <LoadingContent style={tabContainerStyles.loading} />

  // Without score rows this is an empty record: the header shows the sides without numbers, and
  // the information block takes the place of the picks. One score that is 0 or unreadable is
  // enough to hide the picks, too.
  const scores = getProjectedScores(projection.data, event.lid)
  return (
    <>
      <Header top={row.top} bottom={row.bottom} scoresByParticipant={scores} />
      {hasPredictions(scores) ? (
        <AtsPicks picks={picks.data} event={event} />
      ) : (
        <GamePredictionsInfo dt={row.dt} spid={row.spid} />
      )}
    </>
  )
}

/** The score that a game is expected to end with, and what that means for a bet. */
export function Predictions({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  const { rawEvent, formattedEvent } = useEventDetail()
  return (
    <ScrollTab ref={ref} onScroll={onScroll} contentContainerStyle={toContainer(contentContainerStyle)}>
      {rawEvent && formattedEvent && <Game event={rawEvent} row={formattedEvent} />}
    </ScrollTab>
  )
}
