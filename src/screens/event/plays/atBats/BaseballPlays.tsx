/*
 * Turns a game's statistic rows into at-bats under half-inning titles. The rows are formatted into
 * at-bats, listAtBats filters and orders them, and PlayList draws the result. The scoring filter
 * is the only state set here.
 */
import { useState } from 'react'
import type { EventGridRow } from '@/rules'
import { EmptyStatePlayByPlay } from '../EmptyStatePlayByPlay'
import { PlayList, type PlayPage } from '../PlayList'
import { usePlaysEvent } from '../playsEvent'
import { ScoringSwitch } from '../ScoringSwitch'
import { SectionTitle } from '../SectionTitle'
import type { OldPlays } from '../usePlayByPlay'
import { BaseballPlayItem } from './BaseballPlayItem'
import { formatBaseBallPlays } from './formatBaseBallPlays'
import { listAtBats, type AtBatRow, type HalfInningRow } from './listAtBats'

type BaseballPlaysProps = Pick<OldPlays, 'loading' | 'plays'> & { event: EventGridRow; page: PlayPage }

/** The at-bats of a game by inning. */
export function BaseballPlays({ loading, plays, event: formattedEvent, page }: BaseballPlaysProps) {
  const event = usePlaysEvent(formattedEvent)
  const [onlyScoring, setOnlyScoring] = useState(false)
  // All at-bats, before the filter. The header and the empty state look at this list and not at
  // the filtered one, so a game in which nobody has scored yet keeps its switch and the user can
  // go back to all plays.
  const atBats = formatBaseBallPlays(plays, event)

  const renderRow = ({ item }: { item: HalfInningRow | AtBatRow }) =>
    item.kind === 'half' ? (
      <SectionTitle title={item.title} size={18} />
    ) : (
      <BaseballPlayItem atBat={item.atBat} spid={event.spid} />
    )
  return (
    <PlayList
      page={page}
      rows={listAtBats(atBats, event.status, onlyScoring)}
      renderRow={renderRow}
      loading={loading}
      header={atBats.length ? <ScoringSwitch onlyScoring={onlyScoring} onChange={setOnlyScoring} /> : undefined}
      empty={atBats.length ? undefined : <EmptyStatePlayByPlay spid={event.spid} />}
    />
  )
}
