/*
 * Prepares raw statistic rows for the football views. One pass takes the team aliases out of the
 * rows and collects the play rows, renaming college statistics on the way. The returned lookup
 * uses the aliases gathered in that pass, so it works wherever the team rows stand in the input.
 */
import { collectByKey } from '../../core/collections'
import { isCollegeFootball } from '../../core/sports'
import { getKeyedStatValue } from '../../core/statRows'
import type { EventRecord, ParticipantRecord, StatisticRow } from '../../wire'

export interface FootballPlaysArguments {
  event: EventRecord
  rawStatistics: readonly StatisticRow[]
}

/** Reads a statistic of one drive or play; "" when it is missing or told twice. */
export type StatReader = (name: string) => string

export const makeStatReader = (rows: readonly StatisticRow[]): StatReader =>
  getKeyedStatValue(collectByKey(rows, 'stat'))

const TEAMS_GROUP = 'event-participant'
const ALIAS_STAT = 'alias'

/** College rows call some statistics by other names; `statNames` holds the professional ones. */
export function splitFootballRows(
  { event, rawStatistics }: FootballPlaysArguments,
  statNames: Readonly<Record<string, string | undefined>>,
) {
  const partidByAlias = new Map<string, StatisticRow['partid']>()
  const playRows: StatisticRow[] = []
  const isCollege = isCollegeFootball(event.lid)
  for (const row of rawStatistics) {
    const { grp, stat, val, partid, idty } = row
    if (grp === TEAMS_GROUP) {
      if (stat === ALIAS_STAT && val) partidByAlias.set(val, partid)
      continue
    }
    // A row without an identity can't be assigned to a drive or a play.
    if (!idty) continue
    const name = isCollege && statNames[stat ?? '']
    // A renamed row is a copy, so the caller's statistics stay as they were.
    playRows.push(name ? { ...row, stat: name } : row)
  }

  const participants = Object.values(event.participants ?? [])
  const findTeam = (alias: string): ParticipantRecord | undefined => {
    const teamId = partidByAlias.get(alias)
    // Without this check, an unknown alias would match a participant that has no `partid`.
    return teamId == null ? undefined : participants.find(({ partid }) => partid === teamId)
  }
  return { playRows, participants, findTeam, isCollege }
}
