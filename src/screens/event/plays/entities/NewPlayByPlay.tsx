/*
 * Draws the play list of one event. On each render the plays are filtered and grouped into
 * periods, the open state is looked up by the periods' keys, and both are flattened into one list
 * in which a period's head and its plays are siblings. The scoring switch feeds back into the
 * first of these steps.
 */
import { useState } from 'react'
import type { EventGridRow } from '@/rules'
import { LEAGUES_WITH_SCORING_SWITCH } from '@/rules'
import { EmptyStatePlayByPlay } from '../EmptyStatePlayByPlay'
import { useOpenSections } from '../openSections'
import { PlayList, type PlayPage } from '../PlayList'
import { usePlaysEvent } from '../playsEvent'
import { ScoringSwitch } from '../ScoringSwitch'
import type { NewPlays } from '../usePlayByPlay'
import { groupByPeriod, listEntityPlays, type EntityPlayRow, type PeriodRow } from './listEntityPlays'
import { Period } from './Period'
import { PlayItem } from './PlayItem'

type NewPlayByPlayProps = NewPlays & { event: EventGridRow; page: PlayPage }

/** The plays of basketball and hockey by period. */
export function NewPlayByPlay({ loading, playByPlay, event: formattedEvent, page }: NewPlayByPlayProps) {
  const event = usePlaysEvent(formattedEvent)
  const [onlyScoring, setOnlyScoring] = useState(false)
  const periods = groupByPeriod(playByPlay, event, onlyScoring)
  const { open, toggle } = useOpenSections(periods.map(({ key }, index) => ({ key, startsOpen: index === 0 })))

  // With the switch on, no periods may only mean that nobody has scored yet. The switch must stay
  // then, or there would be no way back to all plays.
  const hasPlays = onlyScoring || periods.length > 0
  const hasSwitch = hasPlays && LEAGUES_WITH_SCORING_SWITCH.some((lid) => lid === event.lid)
  const renderRow = ({ item }: { item: PeriodRow | EntityPlayRow }) =>
    item.kind === 'period' ? (
      <Period period={item} onToggle={toggle} />
    ) : (
      <PlayItem play={item.play} event={event} isLast={item.isLast} />
    )
  return (
    <PlayList
      page={page}
      rows={listEntityPlays(periods, playByPlay, event.lid, open)}
      renderRow={renderRow}
      loading={loading}
      header={hasSwitch ? <ScoringSwitch onlyScoring={onlyScoring} onChange={setOnlyScoring} /> : undefined}
      empty={hasPlays ? undefined : <EmptyStatePlayByPlay spid={event.spid} />}
    />
  )
}
