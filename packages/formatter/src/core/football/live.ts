import type { Maybe } from '../../wire'
import type { Keyed } from '../collections'
import { isClockAtZero } from '../gameState/clock'
import { getOrdinal } from '../numbers'
import { isCollegeFootball } from '../sports'
import { filterStatRows, getStatValuesByKey, isParticipantSide, type StatRows, type StatValue } from '../statRows'

export const RED_ZONE_YARDS_LIMIT = 20
export const REGULATION_QUARTERS = 4

// Drive results as the play-by-play rows carry them, spelling variants included.
export const DOWNS_RESULT = 'DOWNS'
export const FIELD_GOAL_RESULT = 'FIELD_GOAL'
export const MISSED_FIELDGOAL_RESULT = 'MISSED FIELDGOAL'
export const BLOCKED_FIELDGOAL_RESULT = 'BLOCKED FIELDGOAL'
export const MISSED_EXTRAPOINT_RESULT = 'MISSED EXTRAPOINT'
export const MISSED_FIELD_GOAL_RESULT = 'MISSED-FIELD_GOAL'
export const MISSED_FG_RESULT = 'MISSED FG'

type TextByScoreType = Readonly<Record<string, string | undefined>>

/** By score change type in lower case. */
export const SCORE_TYPE_ICONS: TextByScoreType = {
  safety: 'icon-s',
  redzone: 'icon-rz',
  fieldgoal: 'icon-fg',
  touchdown: 'icon-td',
  conversion: 'icon-pc',
  extrapoint: 'icon-td',
  'missed-fieldgoal': 'icon-miss-fg',
  'missed-extrapoint': 'icon-miss-xp',
  'failed-conversion': 'icon-fail-2pc',
}

export const SCORE_TYPE_DISPLAY_NAMES: TextByScoreType = {
  safety: 'Safety',
  fieldgoal: 'Field Goal',
  touchdown: 'Touchdown',
  conversion: 'Conversion',
  extrapoint: 'PAT Good',
  'missed-fieldgoal': 'Missed Field Goal',
  'missed-extrapoint': 'Missed Extra Point',
  'failed-conversion': 'Failed Conversion',
}

/** Statistic values by statistic name, as `getStatValuesByKey` makes them. */
export type StatMap = Keyed<StatValue>

export const isEndOfHalfOrGame = (quarter: unknown, minutes: unknown, seconds: unknown): boolean =>
  isClockAtZero(minutes, seconds) && (quarter === '2' || quarter === '4')

const isStoppedForHalf = ({ quarter, minutes, seconds }: StatMap): boolean =>
  isEndOfHalfOrGame(quarter, minutes, seconds)

const isOnPossessionSide = isParticipantSide('team_side')

/** Callers that ask for several participants pass the map of the rows, so that it is made once. */
export const hasFootballPossession = (
  ih: Maybe<boolean>,
  statistics: StatRows,
  state: StatMap = getStatValuesByKey(statistics),
): boolean => !isStoppedForHalf(state) && isOnPossessionSide(ih, statistics)

export interface FootballPlayRows {
  /** All rows of the event. */
  statisticsByGroups?: StatRows
  /** The rows of one participant. */
  participantStats?: StatRows
}

/** While a score is shown (`hideRedZone`) only the score's own icon counts. */
export function getFootballPlayIcon(
  { statisticsByGroups, participantStats }: FootballPlayRows,
  hasPossession: boolean,
  hideRedZone: boolean,
  state: StatMap = getStatValuesByKey(statisticsByGroups),
): string {
  const scoreType = getStatValuesByKey(participantStats).score_change_type ?? ''
  const scoreIcon = SCORE_TYPE_ICONS[scoreType.toLowerCase()]
  if (hideRedZone) return scoreIcon ?? ''
  if (isStoppedForHalf(state)) return ''

  const yardsFromGoal = state.gamestate_yards_from_goal
  const isInRedZone = hasPossession && !!yardsFromGoal && Number(yardsFromGoal) <= RED_ZONE_YARDS_LIMIT
  return scoreIcon ?? (isInRedZone ? 'icon-rz' : '')
}

/** "3rd & 7" or "1st & GOAL"; "" when no down is being played. */
export function getDownAndDistance(state?: Maybe<StatMap>): string {
  const down = Number(state?.down ?? 0)
  const distance = Number(state?.yfd ?? 0)
  const yardsFromGoal = Number(state?.gamestate_yards_from_goal ?? 0)
  if (!down || !distance || !yardsFromGoal) return ''
  return `${getOrdinal(down)} & ${distance === yardsFromGoal ? 'GOAL' : distance}`
}

/** College football numbers its overtimes on, the other leagues only say that it is one. */
export function getFootballQuarterLabel(quarter: string | number, lid?: Maybe<number>): string {
  if (Number(quarter) <= REGULATION_QUARTERS) return getOrdinal(quarter)
  return isCollegeFootball(lid) ? String(quarter) : 'OT'
}

const getTimeoutRows = filterStatRows('used_timeouts')

export function getUsedTimeouts(statistics: StatRows): Record<number, StatValue> {
  const timeouts: Record<number, StatValue> = {}
  for (const { partid, val } of getTimeoutRows(statistics) || []) {
    if (partid != null) timeouts[partid] = val
  }
  return timeouts
}
