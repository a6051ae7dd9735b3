/*
 * Chooses the reader that turns raw statistic rows into a sport's live state, and gathers the
 * exports of the folder. The rows become a map by stat name once, and the reader registered for
 * the sport id receives it along with the league and the participants. The helpers in clock aren't
 * exported from here.
 */
import type { Maybe, ParticipantRecord } from '../../wire'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, HOCKEY } from '../constants/sportIds'
import type { StatMap } from '../football/live'
import { getStatValuesByKey, type StatRows } from '../statRows'
import { type BaseballGameState, getBaseballGameState } from './baseball'
import { type BasketballGameState, getBasketballGameState } from './basketball'
import { type FootballGameState, getFootballGameState } from './football'
import { getHockeyGameState, type HockeyGameState } from './hockey'
import { getSoccerGameState, type SoccerGameState } from './soccer'

export * from './baseball'
export * from './basketball'
export * from './football'
export * from './hockey'
export * from './quarterClock'
export * from './soccer'

export type GameState =
  | FootballGameState
  | BaseballGameState
  | HockeyGameState
  | SoccerGameState
  | BasketballGameState
  | Record<string, never>

type Participants = Maybe<readonly ParticipantRecord[]>
type StateReader = (stats: StatMap, lid: Maybe<number>, participants: Participants) => GameState

/**
 * To support another sport, add its reader here and its state to GameState. FOOTBALL leads to the
 * soccer reader; American football is AM_FOOTBALL.
 */
const LIVE_STATE_BY_SPID: Readonly<Record<number, StateReader | undefined>> = {
  [AM_FOOTBALL]: getFootballGameState,
  // Wrapped because getBaseballGameState expects the participants as its second argument, where
  // the other readers are given the league.
  [BASEBALL]: (stats, _lid, participants) => getBaseballGameState(stats, participants),
  [HOCKEY]: getHockeyGameState,
  [FOOTBALL]: getSoccerGameState,
  [BASKETBALL]: getBasketballGameState,
}

/** The game's situation as the sport's own record; empty for a sport without one. */
export function getStatsBySpidOrLid(
  statistics: StatRows,
  spid: Maybe<number>,
  lid?: Maybe<number>,
  participants?: Participants,
): GameState {
  // An absent sport id is looked up as -1, and an id without a reader gives an empty object, so
  // callers never get null.
  const readState = LIVE_STATE_BY_SPID[spid ?? -1]
  return readState ? readState(getStatValuesByKey(statistics), lid, participants) : {}
}
