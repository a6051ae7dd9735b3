/*
 * Reduces an event's score rows to one number per participant and derives the leader and winner
 * from them. `getFinalScores` lets hockey and tennis use their own count and sums the periods for
 * other sports. Soccer penalties are read apart from the score and matter to `getWinningPartid`
 * only on a tie. The winner is the same id as the leader, but stays null until the event is final.
 */
import type { EventRecord, Maybe, ScoreRecord } from '../../wire'
import { SHOOTOUT_PERIOD, SOCCER_PENALTIES_PERIOD } from '../constants/periods'
import { FOOTBALL, HOCKEY, TENNIS } from '../constants/sportIds'
import { isFinalStatus, isLiveOrDelayedStatus } from '../eventStatus'
import { getCountedScores, getWinningPartid, isCountedPeriod, type ScoresByPartid } from './scoreHelpers'

export interface FinalScores {
  /** Points, goals or runs; in tennis the sets won. */
  scores: ScoresByPartid
  /** The leader, the Draw id on a tie, null without scores. */
  winning: number | null
  /** `winning` once the event is final. */
  winner: number | null
  /** Soccer's penalty shoot-out, when there was one. */
  penalties: ScoresByPartid | null
}

export type ScoredEvent = Pick<EventRecord, 'spid' | 'es' | 'participants' | 'scores'>

/**
 * Values may be texts, so they are converted before adding; a missing row or value counts as 0.
 */
const readPoints = (score: Maybe<ScoreRecord>): number => Number(score?.val ?? 0)

const getPartids = ({ participants }: ScoredEvent): number[] => {
  const partids: number[] = []
  for (const { partid } of participants ?? []) if (partid != null) partids.push(partid)
  return partids
}

/**
 * Each listed participant starts at 0 and so has a score even without rows. Rows of other ids, or
 * of periods that don't count, are skipped.
 */
function sumScores(event: ScoredEvent): ScoresByPartid {
  const sums: ScoresByPartid = {}
  for (const partid of getPartids(event)) sums[partid] = 0
  for (const score of event.scores ?? []) {
    const { partid, pn } = score
    if (partid != null && partid in sums && isCountedPeriod(pn, event.spid)) sums[partid] += readPoints(score)
  }
  return sums
}

/** However many goals a shoot-out saw, it gives its winner one. */
function getHockeyScores({ scores, es }: ScoredEvent): ScoresByPartid {
  const sums: ScoresByPartid = {}
  const shootout: ScoreRecord[] = []
  for (const score of scores ?? []) {
    if (score.partid == null) continue
    // This runs before the shoot-out check so that a side with only shoot-out rows has a number to
    // which the extra goal can be added.
    sums[score.partid] ??= 0
    if (Number(score.pn) === SHOOTOUT_PERIOD) shootout.push(score)
    else sums[score.partid] += readPoints(score)
  }
  // Until the game is final the shoot-out is left out: 3-3 stays a tie, then 2-1 in the shoot-out
  // makes it 4-3.
  if (shootout.length > 0 && isFinalStatus(es)) {
    const [first, second] = shootout
    const winner = readPoints(first) > readPoints(second) ? first : second
    // With a single row of 0 goals there is no second row to pick, so no goal is given.
    if (winner?.partid != null) sums[winner.partid] += 1
  }
  return sums
}

function getSetsWon(event: ScoredEvent): ScoresByPartid {
  const [first, second] = getPartids(event)
  if (second === undefined) return {}
  // The rows come sorted by period, which lets both lists be compared set by set through their
  // positions.
  const counted = getCountedScores(event.scores, event.spid)
  const firstGames = counted.filter(({ partid }) => partid === first).map(readPoints)
  const secondGames = counted.filter(({ partid }) => partid === second).map(readPoints)
  if (firstGames.length === 0) return {}
  // The set in play belongs to nobody yet.
  if (isLiveOrDelayedStatus(event.es)) firstGames.pop()

  const sets: ScoresByPartid = { [first]: 0, [second]: 0 }
  // Only the first player's list drives the loop, so removing the set in play from that list is
  // enough. Live at 6-7, 6-3, 1-2, the third set is dropped and each player has one set.
  firstGames.forEach((games, position) => {
    const lead = games - (secondGames[position] ?? 0)
    if (lead !== 0) sets[lead > 0 ? first : second] += 1
  })
  return sets
}

const FINAL_SCORE_BY_SPID: Readonly<Record<number, ((event: ScoredEvent) => ScoresByPartid) | undefined>> = {
  [HOCKEY]: getHockeyScores,
  [TENNIS]: getSetsWon,
}

function getPenalties(event: ScoredEvent): ScoresByPartid | null {
  if (event.spid !== FOOTBALL) return null
  const rows = event.scores?.filter(({ pn }) => Number(pn) === SOCCER_PENALTIES_PERIOD) ?? []
  // Null, unlike an empty record, tells `getWinningPartid` that a tie is a draw.
  if (rows.length === 0) return null
  const penalties: ScoresByPartid = {}
  for (const partid of getPartids(event)) penalties[partid] = readPoints(rows.find((row) => row.partid === partid))
  return penalties
}

/** The final score, or the current one while the event is played; an absent event gives an empty record. */
export function getFinalScores(event: ScoredEvent): FinalScores
export function getFinalScores(event: Maybe<ScoredEvent>): Partial<FinalScores>
export function getFinalScores(event: Maybe<ScoredEvent>): Partial<FinalScores> {
  if (!event) return {}
  const scores = (FINAL_SCORE_BY_SPID[event.spid ?? -1] ?? sumScores)(event)
  const penalties = getPenalties(event)
  // With 1-1 and penalties 4-3 the first side leads, while `scores` stays 1-1.
  const winning = getWinningPartid(scores, penalties)
  return { scores, winning, winner: isFinalStatus(event.es) ? winning : null, penalties }
}
