// Records as the odds service sends them. Short field names are the wire's own; absent and null both occur.

export type Maybe<T> = T | null | undefined

interface SocialNetwork {
  account?: Maybe<string>
  network?: Maybe<string>
}

/** A statistic row: `val` is always text, numbers included. */
export interface StatisticRow {
  eid?: Maybe<number>
  entrid?: Maybe<number | string>
  ent?: Maybe<string>
  grp?: Maybe<string>
  stat?: Maybe<string>
  val?: Maybe<string>
  idty?: Maybe<string>
  partid?: Maybe<number>
  stgnam?: Maybe<string>
  sequence?: Maybe<number>
  pfn?: Maybe<string>
  pln?: Maybe<string>
  pid?: Maybe<number>
  [field: string]: unknown
}

/** Team, Player, ParticipantGroup, Division or Conference: told apart by the id field that is there. */
export interface ParticipantSource {
  iv?: Maybe<boolean>
  tmid?: Maybe<number>
  lid?: Maybe<number>
  tmblid?: Maybe<number>
  imageurl?: Maybe<string>
  nam?: Maybe<string>
  nn?: Maybe<string>
  sn?: Maybe<string>
  abbr?: Maybe<string>
  cit?: Maybe<string>
  senam?: Maybe<string>
  statisticsByGroups?: Maybe<StatisticRow[]>
  socialNetworks?: Maybe<SocialNetwork[]>
  pid?: Maybe<number>
  fn?: Maybe<string>
  lnam?: Maybe<string>
  hsurl?: Maybe<string>
  partgid?: Maybe<number>
  participants?: Maybe<ParticipantRecord[]>
  id?: Maybe<number>
  name?: Maybe<string>
  shortname?: Maybe<string>
  favoriteshortname?: Maybe<string>
  favoritename?: Maybe<string>
  [field: string]: unknown
}

export interface ParticipantRecord {
  eid?: Maybe<number>
  partid?: Maybe<number>
  partbeid?: Maybe<number>
  tr?: Maybe<number | string>
  rot?: Maybe<number>
  ih?: Maybe<boolean>
  psid?: Maybe<number>
  sppil?: Maybe<string>
  startingPitcher?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string>; [field: string]: unknown }>
  source?: Maybe<ParticipantSource>
  statisticsByGroups?: Maybe<StatisticRow[]>
  eventrosters?: Maybe<Record<string, unknown>[]>
  [field: string]: unknown
}

export interface ScoreRecord {
  eid?: Maybe<number>
  partid?: Maybe<number>
  pn?: Maybe<number>
  val?: Maybe<string | number>
  sequence?: Maybe<number>
  [field: string]: unknown
}

export interface EventMarketType {
  mtid?: Maybe<number>
  spid?: Maybe<number>
  nam?: Maybe<string>
  des?: Maybe<string>
  settings?: Maybe<{ layout?: Maybe<string>; format?: Maybe<string> }>
  [field: string]: unknown
}

export interface EventGroupRecord {
  egid?: Maybe<number>
  nam?: Maybe<string>
  parentid?: Maybe<number>
  parentname?: Maybe<string>
  [field: string]: unknown
}

export interface EventRecord {
  eid: number
  es?: Maybe<string>
  /** Start time in milliseconds since the epoch. */
  dt?: Maybe<number>
  lid?: Maybe<number>
  spid?: Maybe<number>
  seid?: Maybe<number>
  des?: Maybe<string>
  tvs?: Maybe<string>
  ic?: Maybe<boolean>
  hl?: Maybe<boolean>
  sta?: Maybe<string>
  cit?: Maybe<string>
  cou?: Maybe<string>
  zcode?: Maybe<string>
  ven?: Maybe<string>
  att?: Maybe<number>
  st?: Maybe<string>
  fo?: Maybe<number | string>
  lat?: Maybe<number>
  lon?: Maybe<number>
  cov?: Maybe<number>
  sequence?: Maybe<number>
  writeingame?: Maybe<boolean>
  tl?: Maybe<string>
  slg?: Maybe<string>
  eventMarketsCount?: Maybe<number>
  eventGroup?: Maybe<EventGroupRecord>
  marketTypes?: Maybe<EventMarketType[]>
  participants?: Maybe<ParticipantRecord[]>
  scores?: Maybe<ScoreRecord[]>
  statisticsByGroups?: Maybe<StatisticRow[]>
  eventStatisticsByGroup?: Maybe<StatisticRow[]>
  /** Stamped by the app when a live update touches the event. */
  lastUpdateTime?: Maybe<number>
  [field: string]: unknown
}

/** One sportsbook's price for one participant of one market type. */
export interface LineRecord {
  lineid?: Maybe<number>
  eid?: Maybe<number>
  mtid?: Maybe<number>
  partid?: Maybe<number>
  /** The sportsbook account by which lines are matched. */
  paid?: Maybe<number>
  sbid?: Maybe<number>
  boid?: Maybe<number>
  /** Decimal price. */
  pri?: Maybe<number>
  /** American price. */
  ap?: Maybe<number>
  /** Spread, or total points. */
  adj?: Maybe<number>
  fpn?: Maybe<number>
  fpd?: Maybe<number>
  dp?: Maybe<number>
  bs?: Maybe<string>
  team?: Maybe<unknown>
  player?: Maybe<unknown>
  /** A live line that is off the board. */
  iof?: Maybe<boolean>
  /** Of the live lines, only those flagged are current. */
  icu?: Maybe<boolean>
  entrid?: Maybe<number>
  mtgrp?: Maybe<string>
  tmid?: Maybe<number>
  isbestline?: Maybe<boolean>
  tim?: Maybe<number>
  sequence?: Maybe<number>
  entityReference?: Maybe<unknown>
  [field: string]: unknown
}

/** Betting percentages of a participant for a market type. */
export interface ConsensusRecord {
  eid?: Maybe<number>
  mtid?: Maybe<number>
  boid?: Maybe<number>
  partid?: Maybe<number>
  sbid?: Maybe<number>
  paid?: Maybe<number>
  lineid?: Maybe<number>
  wag?: Maybe<number>
  perc?: Maybe<number>
  vol?: Maybe<number>
  tvol?: Maybe<number>
  sequence?: Maybe<number>
  tim?: Maybe<number>
  [field: string]: unknown
}
