import type { Maybe } from 'corvane-data-formatter/wire'
import { HOCKEY } from '@/rules'
import { WIN } from './wlpConstants'

type Score = Maybe<string | number>

interface SideResult {
  teamscore?: Score
  /** Of both sides together. */
  matchscore?: Score
  /** The side's result on the money line, as a letter. */
  wlp?: Maybe<string>
}

type ScoreBySport = Readonly<Record<string, ((result: SideResult) => Score) | undefined>> & {
  readonly default: (result: SideResult) => Score
}

/** The scores leave out the goal that the winner of a shootout is credited with. */
const isLevel = ({ teamscore, matchscore }: SideResult): boolean =>
  Number(matchscore ?? NaN) - Number(teamscore ?? NaN) === Number(teamscore)

/** A side's score when the game was over. */
export const GET_FULL_TEAMSCORE_BY_SPID: ScoreBySport = {
  [HOCKEY]: (result) => Number(result.teamscore ?? NaN) + (isLevel(result) && result.wlp === WIN ? 1 : 0),
  default: ({ teamscore }) => teamscore,
}

export const GET_FULL_MATCHSCORE_BY_SPID: ScoreBySport = {
  [HOCKEY]: (result) => Number(result.matchscore ?? NaN) + (isLevel(result) ? 1 : 0),
  default: ({ matchscore }) => matchscore,
}
