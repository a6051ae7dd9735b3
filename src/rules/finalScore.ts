import type { Maybe, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'
import mapValues from 'lodash/mapValues'
import { DELAYED, IN_PROGRESS, INTERRUPTED, isFinal } from './eventStatus'
import { HOCKEY_SHOOTOUT_PERIOD } from './gameState/hockeyConstants'
import { SOCCER_PERIOD_PENALTIES } from './gameState/soccerConstants'
import { isTennisWinnerByStatistic } from './gameState/tennis'
import { FOOTBALL, HOCKEY, isTennis, TENNIS, type IdInput } from './sports'
import { findStatisticValue } from './statRows'

type Scores = readonly ScoreRecord[]

/**
 * Scores by participant id. A soccer game decided on penalties has texts such as "1(4)", and its goals alone under
 * `score`.
 */
export type FinalScoreMap = Record<string, number | string> & { score?: Record<string, number> }

const toNumber = (value: unknown): number => Number(value) || 0

function sumPeriods(scores: Scores): Record<string, number> {
  const sums: Record<string, number> = {}
  for (const { partid, val } of scores) sums[String(partid)] = (sums[String(partid)] ?? 0) + toNumber(val)
  return sums
}

function splitByPeriod(scores: Scores, period: number): [ofPeriod: ScoreRecord[], others: ScoreRecord[]] {
  return [scores.filter(({ pn }) => pn === period), scores.filter(({ pn }) => pn !== period)]
}

/** A shootout is worth one goal, once it is over. */
function getHockeyScore(scores: Scores, status: Maybe<string>): Record<string, number> {
  const [[first, second], periods] = splitByPeriod(scores, HOCKEY_SHOOTOUT_PERIOD)
  const goals = sumPeriods(periods)
  if (!first || !isFinal(status)) return goals
  const winner = toNumber(first.val) > toNumber(second?.val) ? first : second
  if (winner) goals[String(winner.partid)] = (goals[String(winner.partid)] ?? 0) + 1
  return goals
}

const STATUSES_WITH_OPEN_SET: readonly unknown[] = [IN_PROGRESS, DELAYED, INTERRUPTED]

/** Sets won. Each row holds the games of one set. */
function getTennisScore(scores: Scores, status: Maybe<string>): Record<string, number> {
  const players = [...new Set(scores.map(({ partid }) => toNumber(partid)))].sort((a, b) => a - b).slice(0, 2)
  const sets: Record<string, number> = Object.fromEntries(players.map((player) => [player, 0]))
  // Until its first game is won, a player has no row of the open set: the other player's may be the only one.
  const openSet = STATUSES_WITH_OPEN_SET.includes(status)
    ? Math.max(...scores.map(({ pn }) => toNumber(pn)))
    : undefined
  const [games, opposing] = players.map((player) =>
    scores
      .filter(({ partid, pn }) => toNumber(partid) === player && toNumber(pn) !== openSet)
      .sort((a, b) => toNumber(a.pn) - toNumber(b.pn))
      .map(({ val }) => toNumber(val)),
  )
  games?.forEach((own, i) => {
    const other = opposing?.[i] ?? 0
    const winner = own > other ? players[0] : players[1]
    if (own !== other && winner !== undefined) sets[winner] += 1
  })
  return sets
}

function getSoccerScore(scores: Scores): FinalScoreMap {
  const [penalties, periods] = splitByPeriod(scores, SOCCER_PERIOD_PENALTIES)
  const goals = sumPeriods(periods)
  if (penalties.length === 0) return goals as FinalScoreMap
  const converted = sumPeriods(penalties)
  // A side may have no row of goals, and has none of penalties before its first kick.
  for (const partid of Object.keys(converted)) goals[partid] ??= 0
  const texts = mapValues(goals, (own, partid) => `${own}(${converted[partid] ?? 0})`)
  return { ...texts, score: goals } as FinalScoreMap
}

export function getFinalScore(spid?: IdInput, scores?: Maybe<Scores>, status?: Maybe<string>): FinalScoreMap {
  const rows = Array.isArray(scores) ? (scores as Scores).filter(Boolean) : []
  switch (spid) {
    case HOCKEY:
      return getHockeyScore(rows, status) as FinalScoreMap
    case TENNIS:
      return getTennisScore(rows, status) as FinalScoreMap
    case FOOTBALL:
      return getSoccerScore(rows)
    default:
      return sumPeriods(rows) as FinalScoreMap
  }
}

export interface WinnerFlags {
  topWins: boolean
  bottomWins: boolean
  drawWins: boolean
}

interface ScoredSide {
  score?: Maybe<number | string>
  isHome?: Maybe<boolean>
}

interface WinnerInput {
  spid?: IdInput
  top?: Maybe<ScoredSide>
  bottom?: Maybe<ScoredSide>
  statisticsByGroups?: Maybe<readonly StatisticRow[]>
}

/** Goals count before penalties, each as a number: "1(10)" beats "1(9)". */
function compareScores(a: unknown, b: unknown): number {
  const [[goals, penalties], [otherGoals, otherPenalties]] = [a, b].map((score) =>
    String(score ?? 0)
      .split('(')
      .map((part) => parseFloat(part) || 0),
  )
  return goals - otherGoals || (penalties ?? 0) - (otherPenalties ?? 0)
}

const findMatchWinner = findStatisticValue({ stat: 'match_winner', grp: 'event-state' })

/** Says nothing of the status: an event that hasn't begun reads as a draw. */
export function getWinner({ spid, top, bottom, statisticsByGroups }: WinnerInput): WinnerFlags {
  if (isTennis(spid) && findMatchWinner(statisticsByGroups)) {
    return {
      topWins: isTennisWinnerByStatistic(top?.isHome, statisticsByGroups),
      bottomWins: isTennisWinnerByStatistic(bottom?.isHome, statisticsByGroups),
      drawWins: false,
    }
  }
  const lead = compareScores(top?.score, bottom?.score)
  return { topWins: lead > 0, bottomWins: lead < 0, drawWins: lead === 0 }
}
