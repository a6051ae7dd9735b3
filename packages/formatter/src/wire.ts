// Records as the odds service sends them. Short field names are the wire's own; absent and null both occur.
// A cryptic name without a comment: the field is only passed on.

export type Maybe<T> = T | null | undefined

/** Fields that mean the same in each record that has them. */
interface SharedFields {
  /** The event: a game, or a competition of futures. */
  eid?: Maybe<number>
  /** The league. */
  lid?: Maybe<number>
  /** The sport. */
  spid?: Maybe<number>
  /** The participant: a side or entrant of the event, or a betting option such as Over, whose id is fixed. */
  partid?: Maybe<number>
  /** The team. */
  tmid?: Maybe<number>
  /** The player. */
  pid?: Maybe<number>
  /** The market type, such as a game's spread. */
  mtid?: Maybe<number>
  /** The sportsbook's account, by which lines are matched. */
  paid?: Maybe<number>
  /** The sportsbook, as users' settings and bets name it. */
  sbid?: Maybe<number>
  /** The line. */
  lineid?: Maybe<number>
  /** Grows with each change, so the higher one is newer. */
  sequence?: Maybe<number>
}

interface SocialNetwork {
  account?: Maybe<string>
  network?: Maybe<string>
}

/** A statistic row: `val` is always text, numbers included. */
export interface StatisticRow extends Pick<SharedFields, 'eid' | 'partid' | 'pid' | 'sequence'> {
  /** What the row belongs to: an event, a side of it, a team or a player. */
  entrid?: Maybe<number | string>
  /** The kind of what `entrid` names, such as "EVENTPARTICIPANT". */
  ent?: Maybe<string>
  /** The group of statistics. */
  grp?: Maybe<string>
  /** The statistic. */
  stat?: Maybe<string>
  val?: Maybe<string>
  /** What the row is about within its group: a period, a market type, a play, a category. "0" is the whole. */
  idty?: Maybe<string>
  /** The group by whose live channel the row came. */
  stgnam?: Maybe<string>
  /** The player's first name. */
  pfn?: Maybe<string>
  /** The player's last name. */
  pln?: Maybe<string>
  [field: string]: unknown
}

/** Team, Player, ParticipantGroup, Division or Conference: told apart by the id field that is there. */
export interface ParticipantSource extends Pick<SharedFields, 'lid' | 'tmid' | 'pid'> {
  /** Marked as invalid: the lists of a day leave the team's games out. */
  iv?: Maybe<boolean>
  tmblid?: Maybe<number>
  imageurl?: Maybe<string>
  /** Name. */
  nam?: Maybe<string>
  /** Nickname. */
  nn?: Maybe<string>
  /** Short name. */
  sn?: Maybe<string>
  abbr?: Maybe<string>
  cit?: Maybe<string>
  senam?: Maybe<string>
  statisticsByGroups?: Maybe<StatisticRow[]>
  socialNetworks?: Maybe<SocialNetwork[]>
  /** First name. */
  fn?: Maybe<string>
  /** Last name. */
  lnam?: Maybe<string>
  /** Address of the headshot. */
  hsurl?: Maybe<string>
  /** The group of participants, such as a pair in doubles. */
  partgid?: Maybe<number>
  participants?: Maybe<ParticipantRecord[]>
  /** The division or conference. */
  id?: Maybe<number>
  name?: Maybe<string>
  shortname?: Maybe<string>
  favoriteshortname?: Maybe<string>
  favoritename?: Maybe<string>
  [field: string]: unknown
}

export interface ParticipantRecord extends Pick<SharedFields, 'eid' | 'partid'> {
  partbeid?: Maybe<number>
  /** Ranking. */
  tr?: Maybe<number | string>
  /** Rotation number. */
  rot?: Maybe<number>
  /** Whether this is the home side. */
  ih?: Maybe<boolean>
  psid?: Maybe<number>
  /** The starting pitcher's throwing hand: "left" or "right". */
  sppil?: Maybe<string>
  startingPitcher?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string>; [field: string]: unknown }>
  source?: Maybe<ParticipantSource>
  statisticsByGroups?: Maybe<StatisticRow[]>
  eventrosters?: Maybe<Record<string, unknown>[]>
  [field: string]: unknown
}

export interface ScoreRecord extends Pick<SharedFields, 'eid' | 'partid' | 'sequence'> {
  /** Number of the period. */
  pn?: Maybe<number>
  /** What the participant has scored in that period. */
  val?: Maybe<string | number>
  [field: string]: unknown
}

export interface EventMarketType extends Pick<SharedFields, 'mtid' | 'spid'> {
  /** Name. */
  nam?: Maybe<string>
  /** Description. */
  des?: Maybe<string>
  settings?: Maybe<{ layout?: Maybe<string>; format?: Maybe<string> }>
  [field: string]: unknown
}

export interface EventGroupRecord {
  /** The event group: a week or round of the season. */
  egid?: Maybe<number>
  /** Name, such as "REG Week 5". */
  nam?: Maybe<string>
  parentid?: Maybe<number>
  /** Part of the season, such as "REG". */
  parentname?: Maybe<string>
  [field: string]: unknown
}

export interface EventRecord extends Pick<SharedFields, 'eid' | 'lid' | 'spid' | 'sequence'> {
  eid: number
  /** Status, such as "in-progress". */
  es?: Maybe<string>
  /** Start time in milliseconds since the epoch. */
  dt?: Maybe<number>
  /** The season. */
  seid?: Maybe<number>
  /** Description, by which a competition is named. */
  des?: Maybe<string>
  /** Television channels, with a comma after each. */
  tvs?: Maybe<string>
  /** Whether this is a competition, whose participants are the entrants of a futures market, and no game. */
  ic?: Maybe<boolean>
  hl?: Maybe<boolean>
  /** The venue's state. */
  sta?: Maybe<string>
  /** The venue's city. */
  cit?: Maybe<string>
  /** The venue's country. */
  cou?: Maybe<string>
  zcode?: Maybe<string>
  /** Name of the venue. */
  ven?: Maybe<string>
  att?: Maybe<number>
  /** Kind of stadium, such as "dome". */
  st?: Maybe<string>
  /** Direction of the field, such as "NE". */
  fo?: Maybe<number | string>
  lat?: Maybe<number>
  lon?: Maybe<number>
  /** Coverage. "extended_boxscore" is less than all. */
  cov?: Maybe<string>
  /** Whether this is an extra game. */
  writeingame?: Maybe<boolean>
  /** Title of the series, in college football. */
  tl?: Maybe<string>
  /** Slug of the event's page. */
  slg?: Maybe<string>
  eventMarketsCount?: Maybe<number>
  eventGroup?: Maybe<EventGroupRecord>
  marketTypes?: Maybe<EventMarketType[]>
  participants?: Maybe<ParticipantRecord[]>
  scores?: Maybe<ScoreRecord[]>
  statisticsByGroups?: Maybe<StatisticRow[]>
  /** Betting results. */
  eventStatisticsByGroup?: Maybe<StatisticRow[]>
  /** Stamped by the app when a live update touches the event. */
  lastUpdateTime?: Maybe<number>
  [field: string]: unknown
}

type LineFields = 'lineid' | 'eid' | 'mtid' | 'partid' | 'paid' | 'sbid' | 'tmid' | 'sequence'

/** One sportsbook's price for one participant of one market type. */
export interface LineRecord extends Pick<SharedFields, LineFields> {
  boid?: Maybe<number>
  /** Decimal price. */
  pri?: Maybe<number>
  /** American price. */
  ap?: Maybe<number>
  /** Spread, or total points. */
  adj?: Maybe<number>
  /** Numerator of the fractional price. */
  fpn?: Maybe<number>
  /** Denominator of the fractional price. */
  fpd?: Maybe<number>
  dp?: Maybe<number>
  bs?: Maybe<string>
  team?: Maybe<unknown>
  player?: Maybe<unknown>
  /** A live line that is off the board. */
  iof?: Maybe<boolean>
  /** Of the live lines, only those flagged are current. */
  icu?: Maybe<boolean>
  /** What the line belongs to: an event, a player, a team or a group of a league. */
  entrid?: Maybe<number>
  mtgrp?: Maybe<string>
  isbestline?: Maybe<boolean>
  /** Time of the line. */
  tim?: Maybe<number>
  entityReference?: Maybe<unknown>
  [field: string]: unknown
}

/** Betting percentages of a participant for a market type. */
export interface ConsensusRecord extends Pick<SharedFields, Exclude<LineFields, 'tmid'>> {
  boid?: Maybe<number>
  wag?: Maybe<number>
  /** Percentage. */
  perc?: Maybe<number>
  vol?: Maybe<number>
  tvol?: Maybe<number>
  tim?: Maybe<number>
  [field: string]: unknown
}
