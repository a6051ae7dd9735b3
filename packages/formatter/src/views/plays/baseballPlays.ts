/*
 * Builds the play-by-play of a baseball game from flat statistic rows. Rows with the same `idty`
 * become one play, and the plays are optionally cut down to the scoring ones and sorted by their
 * number. A running score is then carried through them, so the sorting has to come first. The
 * result is grouped by inning and half, both read from the `idty` again, or returned as a flat
 * list.
 */
import sortBy from 'lodash/sortBy'
import { collectByKey, groupByKeys, groupByPath } from '../../core/collections'
import { getParticipantShortLabel } from '../../core/participantNames'
import { getOrderedParticipants, type OrderedParticipant } from '../../core/participants'
import { getKeyedStatValue } from '../../core/statRows'
import type { EventRecord, Maybe, StatisticRow } from '../../wire'
import { BASEBALL_OUTCOME_LABELS } from './baseballOutcomes'
import type { PlaysArguments, PlayScore } from './playTypes'

/** Also holds each statistic row of the play under the statistic's name. */
export interface BaseballPlayEntry {
  /**
   * Empty for an outcome that has no label.
   */
  title: string
  description: string
  imageurl: Maybe<string>
  isScoringPlay: boolean
  outs: string
  strikes: string
  balls: string
  onFirstBase: boolean
  onSecondBase: boolean
  onThirdBase: boolean
  /** Inning, half and number, separated by commas. */
  idty: string
  /**
   * Away team first, the order in which the scores are listed too.
   */
  shortNamesParticipants: string[]
  scores: PlayScore[]
  [stat: string]: unknown
}

export interface BaseballPlaysView {
  /** By inning, then half; a flat list when no groups are asked for. */
  drives: Record<string, Record<string, BaseballPlayEntry[]>> | BaseballPlayEntry[]
  totalPlays?: number
  spid?: EventRecord['spid']
}

const TOP_HALF = '0'
const WALK = 'walk'
const BALLS_OF_A_WALK = 4
/**
 * Home score first, as in the service's score texts.
 */
const FIRST_SCORE = '0-0'

/**
 * An `idty` of "3,0,12" is play 12, in half "0" of inning 3.
 */
const getIdentityPart = (position: number) => (play: BaseballPlayEntry) => play.idty.split(',')[position]
const getInning = getIdentityPart(0)
const getHalf = getIdentityPart(1)
const getNumber = getIdentityPart(2)

function buildPlay(
  idty: string,
  rows: readonly StatisticRow[],
  participants: readonly (OrderedParticipant | undefined)[],
  shortNames: string[],
): BaseballPlayEntry {
  const rowsByStat = collectByKey(rows, 'stat')
  const read = getKeyedStatValue(rowsByStat)
  // The fourth ball makes the play a walk, whatever its `outcome_id` says.
  const isWalk = Number(read('balls')) === BALLS_OF_A_WALK
  const [away, home] = participants
  // The away team bats in the top half, so the play shows that team's picture.
  const batting = idty.split(',')[1] === TOP_HALF ? away : home
  // The raw rows are spread first so that the named fields replace rows of the same name: `outs`
  // ends up as a text, not a row. The row under `score` has no such replacement, and the running
  // score reads it later. A base counts as taken when its runner's first name isn't empty.
  return {
    ...rowsByStat,
    title: BASEBALL_OUTCOME_LABELS[isWalk ? WALK : read('outcome_id')] ?? '',
    description: read('description'),
    imageurl: batting?.source?.imageurl,
    isScoringPlay: read('is_scoring_play') === 'true',
    outs: read('outs'),
    strikes: read('strikes'),
    balls: read('balls'),
    onFirstBase: read('first_base_first_name') !== '',
    onSecondBase: read('second_base_first_name') !== '',
    onThirdBase: read('third_base_first_name') !== '',
    idty,
    shortNamesParticipants: shortNames,
    scores: [],
  }
}

/** A play without a score keeps that of the play before it. */
function addRunningScores(plays: readonly BaseballPlayEntry[]): BaseballPlayEntry[] {
  let running = FIRST_SCORE
  return plays.map((play) => {
    const score = (play.score as StatisticRow | undefined)?.val
    // Anything without a dash is no score and leaves the last one standing.
    if (score?.includes('-')) running = score
    // The text has the home score first and the names have the away team first, so the two are
    // crossed here: "3-2" gives the away team 2 and the home team 3.
    const [homeScore, awayScore] = running.split('-')
    const [awayName, homeName] = play.shortNamesParticipants
    return {
      ...play,
      scores: [
        { title: awayName, score: awayScore },
        { title: homeName, score: homeScore },
      ],
    }
  })
}

export function buildBaseballPlaysView({
  event,
  rawStatistics,
  onlyScoring,
  withoutGrouping,
}: PlaysArguments): BaseballPlaysView {
  const { spid } = event
  const participants = getOrderedParticipants(event)
  const shortNames = [0, 1].map((side) => getParticipantShortLabel(participants[side], spid))
  // A row without an `idty` can't be assigned to a play.
  const playRows = rawStatistics?.filter(({ idty }) => idty)
  const rowsByPlay = Object.entries(groupByPath(playRows, ['idty']))
  const plays = rowsByPlay.map(([idty, rows]) => buildPlay(idty, rows, participants, shortNames))
  const shown = onlyScoring ? plays.filter(({ isScoringPlay }) => isScoringPlay) : plays
  // Converted to a number because as text "10" would sort before "9". The inning plays no part in
  // the order, so the running score relies on numbers that rise through the whole game.
  const scored = addRunningScores(sortBy(shown, (play) => Number(getNumber(play))))
  if (withoutGrouping) return { drives: scored }
  // `totalPlays` counts the plays before the scoring filter.
  return { drives: groupByKeys(scored, [getInning, getHalf]), totalPlays: plays.length, spid }
}
