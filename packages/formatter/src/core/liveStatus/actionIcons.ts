/*
 * Decides for each participant of a live event whether to mark it and which icon to draw. The rows
 * are scanned once for score changes, then gathered with the sport and the statistics into one
 * record that the tests of all participants read. A score change anywhere in the event switches
 * the possession tests off for both sides, so the mark goes to the side that scored. An event that
 * is not live gets blank records.
 */
import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from '../../wire'
import { AM_FOOTBALL, BASEBALL, HOCKEY, TENNIS } from '../constants/sportIds'
import { isLiveStatus } from '../eventStatus'
import { getFootballPlayIcon, hasFootballPossession, isEndOfHalfOrGame, type StatMap } from '../football/live'
import { isBattingParticipant } from '../gameState/baseball'
import { isFootball } from '../sports'
import { getStatValuesByKey, isParticipantSide } from '../statRows'

export interface ParticipantActionIcon {
  hasPossession: boolean
  /** "" for none. */
  iconName: string
}

/**
 * Fallback for a side in possession when getPlayIcon has returned "".
 */
const POSSESSION_ICON_BY_SPID: Readonly<Record<number, string | undefined>> = {
  [AM_FOOTBALL]: 'icon-football-ball',
  [TENNIS]: 'icon-tennis',
  [BASEBALL]: 'icon-baseball',
  [HOCKEY]: 'icon-hockey',
}

/**
 * Values are lowered before the comparison, so entries here must be in lower case. Missed attempts
 * mark their participant just as goals do.
 */
const SCORE_CHANGE_TYPES = [
  'failed-conversion',
  'missed-extrapoint',
  'missed-fieldgoal',
  'conversion',
  'extrapoint',
  'touchdown',
  'fieldgoal',
  'powerplay',
  'safety',
]

/** What the tests of one participant share; made once for the event. */
interface LiveEvent {
  spid: Maybe<number>
  rows: readonly StatisticRow[]
  stats: StatMap
  participants: readonly ParticipantRecord[]
  isScoreShown: boolean
}

const isServingSide = isParticipantSide('game_serving')

type PossessionTest = (event: LiveEvent, participant: ParticipantRecord, ownRows: readonly StatisticRow[]) => boolean

/**
 * Looks at the participant's own rows, so a strength row without a `partid` marks nobody.
 */
const isOnPowerPlay: PossessionTest = (_event, _participant, ownRows) =>
  ownRows.find(({ stat }) => stat === 'strength')?.val === 'powerplay'

/**
 * A sport without an entry has no possession, and its participants can be marked by a score change
 * alone.
 */
const POSSESSION_TEST_BY_SPID: Readonly<Record<number, PossessionTest | undefined>> = {
  [TENNIS]: ({ rows }, { ih }) => isServingSide(ih, rows),
  [BASEBALL]: ({ rows, participants }, { ih, partid }) => isBattingParticipant(ih, rows, participants, partid),
  [AM_FOOTBALL]: ({ rows, stats }, { ih }) => hasFootballPossession(ih, rows, stats),
  [HOCKEY]: isOnPowerPlay,
}

function getPlayIcon(event: LiveEvent, ownRows: readonly StatisticRow[], hasPossession: boolean): string {
  // Hockey ignores `hasPossession` here: the strength row alone decides, so the power play icon
  // stays while a score change is shown.
  if (event.spid === HOCKEY) return getStatValuesByKey(ownRows).strength === 'powerplay' ? 'icon-pp' : ''
  if (!isFootball(event.spid)) return ''
  const rows = { statisticsByGroups: event.rows, participantStats: ownRows }
  return getFootballPlayIcon(rows, hasPossession, event.isScoreShown, event.stats)
}

function getParticipantIcon(
  event: LiveEvent,
  participant: ParticipantRecord,
  scoreType: string,
): ParticipantActionIcon {
  const { spid, rows, stats, isScoreShown } = event
  const ownRows = rows.filter(({ partid }) => partid === participant.partid)
  const possessionTest = POSSESSION_TEST_BY_SPID[spid ?? -1]
  // With a touchdown row for participant 1, `isScoreShown` is true and the test is skipped for
  // both sides; participant 1 is then marked through `hasScored`, and participant 2, whose score
  // type is "", is not.
  const isInPossession = !isScoreShown && !!possessionTest?.(event, participant, ownRows)
  const hasScored = !isInPossession && SCORE_CHANGE_TYPES.includes(scoreType.toLowerCase())
  // Takes the mark away at the end of a half or game, also from a side that has just scored.
  const isStopped = isFootball(spid) && isEndOfHalfOrGame(stats.quarter, stats.minutes, stats.seconds)
  return {
    hasPossession: (isInPossession || hasScored) && !isStopped,
    iconName:
      getPlayIcon(event, ownRows, isInPossession) || (isInPossession && POSSESSION_ICON_BY_SPID[spid ?? -1]) || '',
  }
}

/** Who has the ball, serves, bats or plays with more men, with the icon to draw beside the participant. */
export function getActionIcon(event: Maybe<Partial<EventRecord>>): Record<number, ParticipantActionIcon> {
  const icons: Record<number, ParticipantActionIcon> = {}
  const participants = event?.participants ?? []
  if (!isLiveStatus(event?.es)) {
    // Blank records rather than an empty object, so that a lookup by `partid` finds one here too.
    for (const { partid } of participants) if (partid != null) icons[partid] = { hasPossession: false, iconName: '' }
    return icons
  }

  const rows = event?.statisticsByGroups ?? []
  // A later row of the same participant replaces the earlier one, and an empty value clears it.
  const scoreTypes = new Map<Maybe<number>, string>()
  for (const { stat, partid, val } of rows) if (stat === 'score_change_type') scoreTypes.set(partid, val ?? '')

  // Rows with an empty value do not count as a score change, so possession stays visible.
  const isScoreShown = [...scoreTypes.values()].some(Boolean)
  const liveEvent = { spid: event?.spid, rows, stats: getStatValuesByKey(rows), participants, isScoreShown }
  for (const participant of participants) {
    if (participant.partid == null) continue
    icons[participant.partid] = getParticipantIcon(liveEvent, participant, scoreTypes.get(participant.partid) ?? '')
  }
  return icons
}
