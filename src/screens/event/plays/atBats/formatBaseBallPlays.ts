import { BASEBALL_OUTCOME_LABELS } from 'corvane-data-formatter/playLabels'
import type { StatisticRow } from 'corvane-data-formatter/wire'
import type { PlaysEvent } from '../playsEvent'
import { groupByPlay, type PlayStatistics } from '../playStatistics'

/** One at-bat. */
export interface BaseballPlay {
  idty: string
  inning: number
  isTop: boolean
  /** Of the game. */
  number: number
  /** Empty for an outcome that nobody knows; such an at-bat isn't shown. */
  title: string
  description: string
  outs: string
  balls: string
  strikes: string
  onFirstBase: boolean
  onSecondBase: boolean
  onThirdBase: boolean
  isScoringPlay: boolean
  imageurl: string
  /** The batting team's. */
  shortName: string
  /** The away team's first. */
  shortNamesParticipants: readonly [string, string]
  scores: { awayScore: string; homeScore: string }
}

const BALLS_OF_A_WALK = 4

function toBaseballPlay({ idty, read }: PlayStatistics, { top, bottom }: PlaysEvent): Omit<BaseballPlay, 'scores'> {
  const [inning, half, number] = idty.split(',')
  const isTop = half === '0'
  const batting = isTop ? top : bottom
  const outcome = Number(read('balls')) === BALLS_OF_A_WALK ? 'walk' : read('outcome_id')
  return {
    idty,
    inning: Number(inning),
    isTop,
    number: Number(number),
    title: BASEBALL_OUTCOME_LABELS[outcome] ?? '',
    description: read('description'),
    outs: read('outs'),
    balls: read('balls'),
    strikes: read('strikes'),
    onFirstBase: read('first_base_first_name') !== '',
    onSecondBase: read('second_base_first_name') !== '',
    onThirdBase: read('third_base_first_name') !== '',
    isScoringPlay: read('is_scoring_play') === 'true',
    imageurl: batting.image,
    shortName: batting.shortName,
    shortNamesParticipants: [top.shortName, bottom.shortName],
  }
}

/** The at-bats of a game, the first one first, with the score after each. */
export function formatBaseBallPlays(rows: readonly StatisticRow[], event: PlaysEvent): BaseballPlay[] {
  const atBats = groupByPlay(rows)
    .map((statistics) => ({ ...toBaseballPlay(statistics, event), score: statistics.read('score') }))
    .sort((a, b) => a.number - b.number)
  let running = '0-0'
  return atBats.map(({ score, ...atBat }) => {
    // The service writes the away team's score first here.
    if (score.includes('-')) running = score
    const [awayScore, homeScore] = running.split('-')
    return { ...atBat, scores: { awayScore, homeScore } }
  })
}
