/*
 * Turns formatted plays into the flat rows of a list in two steps. `groupByPeriod` picks and
 * orders the plays; `listEntityPlays` writes a title row for each period and, if it is open, its
 * plays. They are apart because the open state is kept by the groups' keys and must be known
 * before the second step.
 */
import { isLive } from '@/rules'
import type { FormattedPlays } from '@/state/plays/getFormattedPlays'
import type { PlayEntity } from '@/state/plays/playEntity'
import type { PlaysEvent } from '../playsEvent'
import { filterPlays } from './filterPlays'
import { getPeriodTitle } from './periodTitle'

export interface PeriodRow {
  kind: 'period'
  key: string
  title: string
  isFirst: boolean
  isOpen: boolean
}

export interface EntityPlayRow {
  kind: 'play'
  key: string
  play: PlayEntity
  isLast: boolean
}

interface PeriodPlays {
  key: string
  period: number
  ids: string[]
}

/** The plays by period. While the game is on, what came last stands first. */
export function groupByPeriod(
  plays: FormattedPlays,
  { lid, status }: Pick<PlaysEvent, 'lid' | 'status'>,
  onlyScores: boolean,
): PeriodPlays[] {
  // A Map keeps the order of insertion: periods stand as their first shown play comes, not sorted
  // by number.
  const groups = new Map<number, PeriodPlays>()
  for (const id of filterPlays(plays, lid, onlyScores)) {
    const period = Number(plays.entities[id].period)
    const group = groups.get(period)
    if (group) group.ids.push(id)
    else groups.set(period, { key: `period ${period}`, period, ids: [id] })
  }
  const periods = [...groups.values()]
  if (!isLive(status)) return periods
  // Both levels turn: 1: [1], 3: [2, 3] becomes 3: [3, 2], 1: [1]. The arrays were built above, so
  // reversing in place leaves `plays` as it was.
  for (const { ids } of periods) ids.reverse()
  return periods.reverse()
}

/** One item for each row of the page; a closed period has no other than its title. */
export function listEntityPlays(
  periods: readonly PeriodPlays[],
  { entities }: FormattedPlays,
  lid: PlaysEvent['lid'],
  open: Readonly<Record<string, boolean>>,
): (PeriodRow | EntityPlayRow)[] {
  const rows: (PeriodRow | EntityPlayRow)[] = []
  periods.forEach(({ key, period, ids }, index) => {
    const isOpen = open[key]
    rows.push({ kind: 'period', key, title: getPeriodTitle(lid, period), isFirst: index === 0, isOpen })
    if (!isOpen) return
    ids.forEach((id, place) => {
      rows.push({ kind: 'play', key: `play ${id}`, play: entities[id], isLast: place === ids.length - 1 })
    })
  })
  return rows
}
