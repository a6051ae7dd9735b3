/*
 * Chooses the play-by-play builder by the sport of the event and hands the arguments on unchanged.
 * The shape of the result differs by sport, so callers have to narrow the union themselves.
 */
import { AM_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY } from '../../core/constants/sportIds'
import { buildBaseballPlaysView, type BaseballPlaysView } from './baseballPlays'
import { buildBasketballPlaysView } from './basketballPlays'
import { formatFootballDrives, type FootballDrivesArguments, type FootballDrivesView } from './footballDrives'
import { buildHockeyPlaysView } from './hockeyPlays'
import type { PeriodPlaysView } from './periodPlays'
import type { PlaysArguments } from './playTypes'

export type PlaysView = FootballDrivesView | BaseballPlaysView | PeriodPlaysView

const PLAYS_BUILDERS: Readonly<Record<number, ((args: PlaysArguments) => PlaysView) | undefined>> = {
  [AM_FOOTBALL]: (args) => formatFootballDrives(args as FootballDrivesArguments),
  [BASEBALL]: buildBaseballPlaysView,
  [BASKETBALL]: buildBasketballPlaysView,
  [HOCKEY]: buildHockeyPlaysView,
}

/** The play-by-play of an event; empty for a sport that has none. */
export function formatPlays(args: PlaysArguments): PlaysView {
  const { spid } = args.event
  // A missing `spid` becomes NaN, which is no key of the table, so it takes the same way to the
  // empty view as an unlisted sport.
  return PLAYS_BUILDERS[spid ?? NaN]?.(args) ?? { spid, drives: [] }
}
