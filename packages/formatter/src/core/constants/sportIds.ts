/** Soccer; American football is `AM_FOOTBALL`. */
export const FOOTBALL = 2
export const BASEBALL = 3
export const AM_FOOTBALL = 4
export const BASKETBALL = 5
export const HOCKEY = 6
export const TENNIS = 8
export const FIGHTING = 9
export const GOLF = 10
export const CRICKET = 11
export const RUGBY = 13
export const POLITICS = 25
export const HORSE_RACING = 23

/** Their two participants stay home first, also where the American order is asked for. */
export const SPORTS_WITH_WORLD_SORTING: readonly number[] = [FOOTBALL, TENNIS]

/** Their events are ordered by start time, not by rotation number. */
export const SPORTS_WITHOUT_ROTATION: readonly number[] = [FOOTBALL, TENNIS]
