import {
  AM_FOOTBALL,
  BASEBALL,
  BASKETBALL,
  FIGHTING,
  FOOTBALL,
  HOCKEY,
  SPORTS_WITH_WORLD_SORTING,
  TENNIS,
} from 'corvane-data-formatter/constants'
import type { Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'

/** `FOOTBALL` is soccer; American football is `AM_FOOTBALL`. */
export { AM_FOOTBALL, BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, SPORTS_WITH_WORLD_SORTING, TENNIS }
export { CRICKET, GOLF, RUGBY, SPORTS_WITHOUT_ROTATION } from 'corvane-data-formatter/constants'

export type SportId = number

/** An id as records and routes hold it; a text never equals one of ours. */
export type IdInput = Maybe<number | string>

/** Another number than the formatter's of this name. */
export const HORSE_RACING = 12

export const SPORTS_WITH_WEATHER_REPORT: readonly SportId[] = [TENNIS, BASEBALL, FOOTBALL, AM_FOOTBALL]
export const SPORTS_WITH_PLAYER_STATS: readonly SportId[] = [AM_FOOTBALL, BASEBALL, FOOTBALL, HOCKEY, BASKETBALL]

export const isSport =
  (sport: SportId) =>
  (spid?: IdInput): boolean =>
    spid === sport

export const isSoccer = isSport(FOOTBALL)
export const isBaseball = isSport(BASEBALL)
/** American football. */
export const isFootball = isSport(AM_FOOTBALL)
export const isBasketball = isSport(BASKETBALL)
export const isHockey = isSport(HOCKEY)
export const isTennis = isSport(TENNIS)
export const isFighting = isSport(FIGHTING)

export const hasWorldSorting = (spid?: IdInput): boolean => SPORTS_WITH_WORLD_SORTING.includes(spid as SportId)

/** The members of a doubles pair that are known by first and last name. */
export const getNamedMembers = (participant?: Maybe<ParticipantRecord>): ParticipantRecord[] => {
  const members = participant?.source?.participants
  return Array.isArray(members) ? members.filter((member) => member?.source?.fn && member.source.lnam) : []
}

export const isTennisDoubles = (spid?: IdInput, participant?: Maybe<ParticipantRecord>): boolean =>
  isTennis(spid) && getNamedMembers(participant).length === 2
