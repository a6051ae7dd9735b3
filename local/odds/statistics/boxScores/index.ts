import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, SOCCER, TENNIS } from '../../season/leagues'
import type { Side } from '../../season/course'
import type { GameView } from '../rows'
import { baseballBoxScore } from './baseball'
import { basketballBoxScore } from './basketball'
import { footballBoxScore } from './football'
import { hockeyBoxScore } from './hockey'
import { soccerBoxScore } from './soccer'
import { tennisBoxScore } from './tennis'
import type { BoxScore, CreateBoxScore } from './types'

export type { BoxScore } from './types'

const BY_SPORT: Record<number, CreateBoxScore | undefined> = {
  [AMERICAN_FOOTBALL]: footballBoxScore,
  [BASKETBALL]: basketballBoxScore,
  [BASEBALL]: baseballBoxScore,
  [HOCKEY]: hockeyBoxScore,
  [SOCCER]: soccerBoxScore,
  [TENNIS]: tennisBoxScore,
}

/** What a side's players have done so far. Team and player statistics are both read from it. */
export const boxScoreOf = (view: GameView, side: Side): BoxScore =>
  (view.moment.period && BY_SPORT[view.game.league.spid]?.(view, side)) || { players: [], team: {} }
