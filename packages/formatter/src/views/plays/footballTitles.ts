/*
 * Puts football codes into words: how a drive ended, what a play was and where it began. Codes
 * come in several spellings, so the lookup tables are keyed by one normalized form, while the play
 * type lists hold the exact spellings they accept. The play title is a chain of checks in which
 * the first match wins, so their order is part of the result.
 */
import { getOrdinal } from '../../core/numbers'
import type { StatReader } from './footballRows'

type Titles = Readonly<Record<string, string | undefined>>

const KICKOFF_PLAY_TYPES = ['KICKOFF', 'KICK']
const FIELD_GOAL_PLAY_TYPES = ['field_goal', 'fieldgoal', 'Field_Goal', 'field goal']
const EXTRA_POINT_PLAY_TYPES = ['extra_point', 'extrapoint', 'Extra_Point', 'extra point']
const PERIOD_END_PLAY_TYPES = ['period_end', 'game_over', 'quarterend', 'gameover']
const YARDAGE_PLAY_TYPES = ['rush', 'pass']

/**
 * Keys must be in the form that `toWords` gives, capitals with blanks: "blocked_fg" is found as
 * "BLOCKED FG".
 */
const PLAY_TITLE_OVERRIDES: Titles = {
  KICK: 'KICKOFF',
  'BLOCKED FIELDGOAL': 'Blocked Field Goal',
  'BLOCKED FG': 'Blocked Field Goal',
  'BLOCKED FIELD GOAL': 'Blocked Field Goal',
  'MISSED FIELDGOAL': 'Missed Field Goal',
  'MISSED EXTRAPOINT': 'Missed Extra Point',
  'MISSED EXTRA POINT': 'Missed Extra Point',
}

const DRIVE_TITLES: Titles = {
  'BLOCKED FIELDGOAL': 'blocked field goal',
  'BLOCKED FG': 'blocked field goal',
  'BLOCKED FIELD GOAL': 'blocked field goal',
  'MISSED EXTRAPOINT': 'missed extra point',
  'MISSED EXTRA POINT': 'missed extra point',
  'MISSED FIELDGOAL': 'missed field goal',
  'MISSED FIELD GOAL': 'missed field goal',
  'MISSED FG': 'missed field goal',
  DOWNS: 'turnover on downs',
  'FIELD GOAL': 'field goal',
  'EXTRA POINT': 'extra point',
}

const CURRENT_DRIVE = 'current drive'
const UNKNOWN_REASON = 'UNKNOWN'

/** "missed_field-goal" and its like in one spelling. */
const toWords = (code: string): string => code.toUpperCase().replace(/[-_]/g, ' ')

/** How a drive ended, in small letters. */
export function getDriveTitle(reason: string, isCurrent: boolean, isCollege: boolean): string {
  // In college games the last drive of a running game is current whatever reason it carries;
  // elsewhere the reason must be "unknown", in any case of letters.
  if (isCurrent && (isCollege || reason.toUpperCase() === UNKNOWN_REASON)) return CURRENT_DRIVE
  // A reason that isn't in the table is just put in small letters, so "Touchdown" gives
  // "touchdown" and "DOWNS" gives "turnover on downs".
  return DRIVE_TITLES[toWords(reason)] ?? reason.toLowerCase()
}

export const isPeriodEnd = (read: StatReader): boolean => PERIOD_END_PLAY_TYPES.includes(read('type'))

/**
 * The sign doesn't matter: "-1" gives "Yard", "0" and "-7" give "Yards".
 */
const pluralizeUnit = (count: string, unit: string): string => (Math.abs(Number(count)) === 1 ? unit : `${unit}s`)

export function getFootballPlayTitle(read: StatReader, isCollege: boolean): string {
  const type = read('type')
  const yards = read('yards')
  const sackYards = read('sack_yards')
  const description = read('alt-description')
  const isScoring = read('scoring_play') === 'true'

  const override = PLAY_TITLE_OVERRIDES[toWords(type)]
  if (override) return override
  // Such a play has no wording of its own, so the description serves as its title.
  if (isPeriodEnd(read)) return description
  if (type === 'safety') return 'Safety'
  if (sackYards) return `${sackYards} ${pluralizeUnit(sackYards, 'Yard')} Sack`
  if (EXTRA_POINT_PLAY_TYPES.includes(type)) return isScoring ? 'Extra Point Good' : 'Extra Point No Good'
  if (type === 'conversion') return isScoring ? '2PT Conversion' : '2PT Conversion Failed'
  if (FIELD_GOAL_PLAY_TYPES.includes(type)) return isScoring ? 'Field Goal' : 'Missed Field Goal'
  // Kicks, conversions and safeties have returned by now, so what still scores is a touchdown.
  // Moved further up, this would also claim a good field goal.
  if (isScoring) return 'Touchdown'
  if (type === 'pass') {
    // College plays tell an incomplete pass in the description; elsewhere it shows by the missing
    // yards. "0" is a non-empty string, so a pass for no gain goes on to "0 Yards pass".
    if (isCollege ? description.includes('incomplete') : !yards) return 'Pass Incomplete'
    // Reached by college passes alone, as the line above has returned for the others without
    // yards.
    if (!yards) return 'Pass'
  }
  return YARDAGE_PLAY_TYPES.includes(type) ? `${yards} ${pluralizeUnit(yards, 'Yard')} ${type}` : type
}

/** Where the play began: "3rd and 4 at NYG 35". */
export function getFootballPlaySubtitle(read: StatReader): string {
  const place = `${read('side')} ${read('yardline')}`
  if (KICKOFF_PLAY_TYPES.includes(read('type').toUpperCase())) return `Kickoff from ${place}`
  const down = read('down')
  // A missing down reads as "", which becomes 0 and leaves the subtitle blank.
  return Number(down) ? `${getOrdinal(down)} and ${read('yfd')} at ${place}` : ''
}
