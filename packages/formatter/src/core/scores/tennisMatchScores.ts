import type { Maybe, ParticipantRecord } from '../../wire'
import { getStatValuesByKey, type StatRows, type StatValue } from '../statRows'

const ADVANTAGE = 50
const GAME_POINT = 40

/** How many break points the lead is worth; one is not numbered. */
const BREAK_POINT_COUNTS: Readonly<Record<number, string | undefined>> = { 40: '3', 25: '2' }

function getBreakPointMark(own: StatValue, opponents: StatValue): string {
  const lead = Number(own) - Number(opponents)
  return Number(own) >= GAME_POINT && lead >= 10 ? `${BREAK_POINT_COUNTS[lead] ?? ''}BP` : ''
}

/** The points of the game in play, as each player's score shows them. */
export function getTennisMatchScores(
  participants: Maybe<readonly ParticipantRecord[] | Readonly<Record<string, ParticipantRecord>>>,
  statistics: StatRows,
): Record<number, StatValue> {
  const { game_home_score: home, game_away_score: away } = getStatValuesByKey(statistics)
  const scores: Record<number, StatValue> = {}
  for (const { partid, ih } of Object.values<ParticipantRecord>(participants ?? {})) {
    if (partid == null) continue
    const [own, opponents] = ih ? [home, away] : [away, home]
    scores[partid] = Number(own) === ADVANTAGE ? 'A' : getBreakPointMark(own, opponents) || own
  }
  return scores
}
