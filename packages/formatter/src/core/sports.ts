/*
 * Tests sport and league ids against the shared constants, so that callers need not compare
 * numbers themselves. A missing id matches no sport or league.
 */
import type { Maybe, ParticipantRecord } from '../wire'
import { NCAAB, NCAAF } from './constants/leagueIds'
import {
  AM_FOOTBALL,
  BASEBALL,
  BASKETBALL,
  FIGHTING,
  FOOTBALL,
  HOCKEY,
  HORSE_RACING,
  TENNIS,
} from './constants/sportIds'

export const isBaseball = (spid?: Maybe<number>): boolean => spid === BASEBALL
/** American football; soccer is `isSoccer`. */
export const isFootball = (spid?: Maybe<number>): boolean => spid === AM_FOOTBALL
/**
 * The constant `FOOTBALL` means soccer; the American game has `AM_FOOTBALL`.
 */
export const isSoccer = (spid?: Maybe<number>): boolean => spid === FOOTBALL
export const isTennis = (spid?: Maybe<number>): boolean => spid === TENNIS
export const isHockey = (spid?: Maybe<number>): boolean => spid === HOCKEY
export const isBasketball = (spid?: Maybe<number>): boolean => spid === BASKETBALL
export const isFighting = (spid?: Maybe<number>): boolean => spid === FIGHTING
export const isHorseRacing = (spid?: Maybe<number>): boolean => spid === HORSE_RACING

/**
 * A doubles team is one participant whose source lists exactly two players; without that list the
 * answer is false.
 */
export const isTennisDoublesParticipant = (spid: Maybe<number>, participant: Maybe<ParticipantRecord>): boolean =>
  isTennis(spid) && participant?.source?.participants?.length === 2

export const isCollegeBasketball = (lid?: Maybe<number>): boolean => lid === NCAAB
export const isCollegeFootball = (lid?: Maybe<number>): boolean => lid === NCAAF
