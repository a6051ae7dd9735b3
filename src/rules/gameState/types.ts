import type { EventRecord, Maybe, ParticipantRecord, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'

type Text = Maybe<string>

/** A side's name at bat or on the mound. */
export interface BaseballActor {
  name: string
  teamName: string
  imageUrl: string
}

/** The live values of an event's sport, read once from its statistic rows. Maps are keyed by participant id. */
export interface EventStatistic {
  spid?: Maybe<number>
  // Clocked sports and tennis sets.
  period?: Maybe<string | number>
  quarter?: Text
  half?: Text
  minutes?: Text
  seconds?: Text
  // American football.
  down?: Text
  /** Yards to a first down. */
  yfd?: Text
  /** Abbreviation of the side in whose half the ball lies. */
  alias?: Text
  yardline?: Text
  /** Yards from goal. */
  yfg?: Text
  timeouts?: Record<string, Text>
  scoreChangeType?: Record<string, Text>
  // Baseball. The bases hold the runner's first name.
  outs?: Text
  balls?: Text
  strikes?: Text
  onFirstBase?: Text
  onSecondBase?: Text
  onThirdBase?: Text
  eventTime?: string
  battingTeam?: Maybe<number> | false
  hits?: Record<string, number>
  errors?: Record<string, number>
  batting?: BaseballActor
  pitching?: BaseballActor
  // Hockey.
  strength?: Record<string, Text>
  // Soccer.
  matchClock?: Text
  matchStatus?: Text
}

/** The parts of a live label. Soccer's label is drawn from its whole statistic. */
export interface EventStateRecord extends Pick<
  EventStatistic,
  'spid' | 'outs' | 'onFirstBase' | 'onSecondBase' | 'onThirdBase' | 'matchClock' | 'matchStatus'
> {
  period?: Maybe<string | number>
  time?: string | number
  yard?: string
  gameState?: string
  eventTime?: string
}

/** "" when the event isn't live, undefined for a sport without a live label. */
export type EventState = EventStateRecord | '' | undefined

export type StatisticBuilder = (
  rows: readonly StatisticRow[],
  participants: Maybe<readonly ParticipantRecord[]>,
  scores: Maybe<readonly ScoreRecord[]>,
  event: Partial<EventRecord>,
) => EventStatistic

export interface StateInput {
  lid?: Maybe<number>
  statistic?: Maybe<EventStatistic>
}

/** Long for the event's own screen, short for a list. */
export interface EndOfPeriodLabels {
  long: string
  short: string
}
