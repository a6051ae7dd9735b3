/*
 * Names the event of a bet in two texts, the bare matchup and the same sides with their scores. An
 * event with ic set uses its description for both; otherwise the sides are picked from the
 * participants, ordered by sport and abbreviated.
 */
import { DRAW_PARTID } from '../../core/constants/bettingOptions'
import { SPORTS_WITH_WORLD_SORTING } from '../../core/constants/sportIds'
import { isFinalStatus } from '../../core/eventStatus'
import { getParticipantAbbreviation } from '../../core/participantNames'
import { getFinalScores } from '../../core/scores/finalScores'
import { isFighting, isTennis } from '../../core/sports'
import type { EventRecord, ParticipantRecord } from '../../wire'

export interface BetEventTexts {
  eventMatchup: string
  /** With the score once the event is over. */
  eventDescription: string
}

function findSides({ participants }: Partial<EventRecord>): { home: ParticipantRecord; away: ParticipantRecord } {
  const all = participants ?? []
  // Betting options can stand among the participants and must not pass for a team. If no away team
  // is left, the second participant of the full list steps in.
  const teams = all.filter(({ eid, isBettingOption }) => eid && !isBettingOption)
  return {
    home: teams.find(({ ih }) => ih) ?? {},
    away: teams.find(({ ih, partid }) => !ih && partid !== DRAW_PARTID) ?? all[1] ?? {},
  }
}

export function getBetEventTexts(event: Partial<EventRecord>): BetEventTexts {
  const { ic, spid } = event
  if (ic) return { eventMatchup: event.des ?? '', eventDescription: event.des ?? '' }

  const { home, away } = findSides(event)
  const sides = SPORTS_WITH_WORLD_SORTING.includes(spid ?? NaN) ? [home, away] : [away, home]
  const [first, second] = sides.map((side) => getParticipantAbbreviation(spid, side, false))
  if (!first.trim() && !second.trim()) return { eventMatchup: '', eventDescription: '' }

  const { scores } = isFinalStatus(event.es) ? getFinalScores(event) : {}
  // Without a final score both stay empty, which leaves "NCH  -  SBO" with its double spaces.
  const [firstScore, secondScore] = sides.map(({ partid }) => scores?.[partid ?? NaN] ?? '')
  return {
    eventMatchup: `${first} ${isTennis(spid) || isFighting(spid) ? 'vs' : 'at'} ${second}`,
    eventDescription: `${first} ${firstScore} - ${secondScore} ${second}`,
  }
}
