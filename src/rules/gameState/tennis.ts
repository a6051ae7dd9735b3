/*
 * Reads the tennis values out of an event's statistic rows: the set being played, the points of
 * the current game, the tie-breaks and the side that serves. Results for the sides are keyed by
 * participant id as text, and `ih` decides whether a participant gets the home or the away value.
 * The current set goes in two steps, first into the statistic and from there into the label.
 */
import type { Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { getOrdinal } from '../numberTexts'
import { findStatistics, findStatisticValue, isStatistic, type StatisticRows } from '../statRows'
import type { EventStateRecord, EventStatistic, StateInput } from './types'

/** The receiver's break points by the lead in points: 40-15 and 40-0. */
export const BREAK_POINT_COUNT_BY_LEAD: Readonly<Record<number, number>> = { 25: 2, 40: 3 }

const SCORE_BEFORE_GAME = 40
const SCORE_OF_ADVANTAGE = 50
const LEAD_OF_ONE_BREAK_POINT = 10

interface TennisSidesInput {
  statisticsByGroups?: Maybe<StatisticRows>
  participants?: Maybe<readonly ParticipantRecord[]>
}

export const buildTennisStatistic = (rows: Maybe<StatisticRows>): EventStatistic => ({
  period: findStatisticValue('match_period')(rows) || 1,
})

export function buildTennisEventState({ statistic }: StateInput): EventStateRecord {
  const period = statistic?.period
  // A period that is no number, or is zero, gives an empty label rather than an ordinal.
  return { period: Number(period) ? `${getOrdinal(period)} Set` : '' }
}

/**
 * The receiver at 40 against 15 leads by 25 and reads "2BP"; against 30 the lead is 10 and reads
 * "BP". The server with the same points just reads "40".
 */
function getGameScore(own: Maybe<string>, other: Maybe<string>, isServing: boolean): string {
  const points = Number(own)
  if (points === SCORE_OF_ADVANTAGE) return 'A'
  const lead = points - Number(other)
  // The negated comparison also catches NaN: when the other side's points are missing the lead is
  // NaN, and the plain points are returned.
  if (points < SCORE_BEFORE_GAME || isServing || !(lead >= LEAD_OF_ONE_BREAK_POINT)) return own ?? ''
  return lead === LEAD_OF_ONE_BREAK_POINT ? 'BP' : `${BREAK_POINT_COUNT_BY_LEAD[lead] ?? ''}BP`
}

/** Participant id to the points of the current game, or the mark that tells more: "A", "BP", "2BP", "3BP". */
export function buildTennisGameScores({ statisticsByGroups, participants }: TennisSidesInput): Record<string, string> {
  // An empty result becomes undefined and ends as "" in the table. The text "0" is truthy, so a
  // score of zero stays.
  const home = findStatisticValue('game_home_score')(statisticsByGroups) || undefined
  const away = findStatisticValue('game_away_score')(statisticsByGroups) || undefined
  const server = findStatisticValue('game_serving')(statisticsByGroups)
  const homeText = getGameScore(home, away, server === 'home')
  const awayText = getGameScore(away, home, server === 'away')
  return Object.fromEntries((participants ?? []).map(({ partid, ih }) => [String(partid), ih ? homeText : awayText]))
}

const findHomeTieBreaks = findStatistics('set_home_tiebreak_score')
const findAwayTieBreaks = findStatistics('set_away_tiebreak_score')

/** Participant id to the side's tie-break rows, one for each set (`idty`). */
export const getTieBreakers = ({
  statisticsByGroups,
  participants,
}: TennisSidesInput): Record<string, StatisticRow[]> =>
  Object.fromEntries(
    (participants ?? []).map(({ partid, ih }) => [
      String(partid),
      (ih ? findHomeTieBreaks : findAwayTieBreaks)(statisticsByGroups) || [],
    ]),
  )

/**
 * Serves as the possession test for tennis and as the default one for sports without their own.
 */
export const hasTennisPosession = isStatistic('game_serving')
export const isTennisWinnerByStatistic = isStatistic('match_winner')
