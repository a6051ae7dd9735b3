/*
 * Holds the fixed tables for American football: the names of the statistics to look up, and the
 * texts and pictures that stand for the feed's codes. The score names and the pictures share their
 * score-type keys, so a new score type needs an entry in both to show its text and its picture.
 * The live-state code turns a missing entry in either into an empty text.
 */
import type { SidePicture } from './sidePictures'

/**
 * Inclusive, as the icon builder compares with <=: 20 yards from the goal counts, 21 doesn't.
 */
export const RED_ZONE_YARDS_LIMIT = 20

/**
 * The keys are strings at run time, so a down of '3' from the feed finds "3rd".
 */
export const DEFAULT_CHANCES: Readonly<Record<string, string>> = { 1: '1st', 2: '2nd', 3: '3rd', 4: '4th' }

/**
 * Each property is the name that the state code reads, and its value describes the row to find:
 * yfg comes from the statistic "gamestate_yards_from_goal".
 */
export const AMERICAN_FOOTBALL_STATISTICS = {
  quarter: { stat: 'quarter' },
  minutes: { stat: 'minutes' },
  seconds: { stat: 'seconds' },
  down: { stat: 'down' },
  yfd: { stat: 'yfd' },
  alias: { stat: 'alias', grp: 'event-state-location' },
  yardline: { stat: 'yardline' },
  yfg: { stat: 'gamestate_yards_from_goal' },
}

export const SCORE_TYPE_DISPLAY_NAMES: Readonly<Record<string, string>> = {
  safety: 'Safety',
  touchdown: 'Touchdown',
  extrapoint: 'PAT Good',
  fieldgoal: 'Field Goal',
  conversion: 'Conversion',
  'missed-fieldgoal': 'Missed Field Goal',
  'failed-conversion': 'Failed Conversion',
  'missed-extrapoint': 'Missed Extra Point',
}

/**
 * Keys must be lower case, because the icon builder lowers the score type before the lookup. The
 * redzone entry is picked by possession and distance.
 */
export const CUSTOM_ICONS: Readonly<Record<string, SidePicture>> = {
  safety: 'S',
  redzone: 'RZ',
  fieldgoal: 'FG',
  touchdown: 'TD',
  extrapoint: 'XP',
  conversion: 'TwoPC',
  'missed-fieldgoal': 'MissFG',
  'missed-extrapoint': 'MissXP',
  'failed-conversion': 'Fail2PC',
}

/**
 * Several codes share a name, so a name can't be turned back into its code: LB, OLB and RUSH all
 * give "Linebacker".
 */
export const AMERICAN_FOOTBALL_POSITIONS: Readonly<Record<string, string>> = {
  QB: 'Quarterback',
  CB: 'Cornerback',
  RB: 'Running Back',
  WR: 'Wide Receiver',
  TE: 'Tight End',
  C: 'Center',
  DE: 'Defensive End',
  DT: 'Defensive Tackle',
  UT: 'Defensive Tackle',
  DL: 'Defensive Line',
  LB: 'Linebacker',
  WLB: 'Linebacker',
  SLB: 'Linebacker',
  RUSH: 'Linebacker',
  S: 'Safety',
  DB: 'Defensive Back',
  P: 'Punter',
  PH: 'Punter',
  K: 'Kicker',
  'K/KO': 'Kicker',
  HB: 'Halfback',
  OLB: 'Linebacker',
  NT: 'Defensive Tackle',
}

/** The college feed's short statistic names to the ones that the tables use. */
export const AMERICAN_FOOTBALL_STAT_ALIASES: Readonly<Record<string, string>> = {
  cmp: 'completions',
  att: 'attempts',
  yds: 'yards',
  int_yds: 'yards',
  td: 'touchdowns',
  int: 'interceptions',
  avg: 'avg_yards',
  rec: 'receptions',
  tar: 'targets',
  fum: 'fumbles',
  lost: 'lost_fumbles',
  force_fum: 'forced_fumbles',
  tackle: 'tackles',
  ast: 'assists',
  sack: 'sacks',
  tlost: 'tloss',
  pd: 'passes_defended',
  in20: 'inside_20',
  lg: 'longest',
  punts: 'attempts',
}
