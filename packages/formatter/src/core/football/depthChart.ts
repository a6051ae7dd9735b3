/*
 * Assigns football positions to units and orders rosters by them. Two tables, positions by unit
 * and abbreviations by position, are inverted once when the module loads. An abbreviation leads to
 * a position name and that name to a unit, so both tables must spell the names alike. The place of
 * a position in its unit's list is also its rank in the sort.
 */
import sortBy from 'lodash/sortBy'
import type { Maybe } from '../../wire'

export type FootballUnit = 'OFFENSIVE' | 'DEFENSIVE' | 'SPECIAL'

/** The positions of each unit in display order. */
export const POSITIONS_BY_UNIT: Readonly<Record<FootballUnit, readonly string[]>> = {
  OFFENSIVE: [
    'Quarterback',
    'Running Back',
    'Fullback',
    'Wide Receiver',
    'ATH',
    'Tight End',
    'Left Tackle',
    'Left Guard',
    'Center',
    'Right Guard',
    'Right Tackle',
    'Guard',
    'Offensive Guard',
    'Tackle',
    'Offensive Tackle',
    'Offensive Line',
  ],
  DEFENSIVE: [
    'Defensive End',
    'Left End',
    'Right End',
    'Nose Tackle',
    'Defensive Tackle',
    'Defensive Line',
    'Middle Linebacker',
    'Outside Linebacker',
    'Linebacker',
    'Cornerback',
    'Left Cornerback',
    'Right Cornerback',
    'Defensive Back',
    'Free Safety',
    'Strong Safety',
    'Safety',
  ],
  SPECIAL: ['Kicker', 'Kick Returner', 'Punter', 'Punt Returner', 'Holder', 'Long Snapper'],
}

/**
 * An abbreviation may stand under one position only, since the inverted table has room for one.
 */
const ABBREVIATIONS_BY_POSITION = {
  ATH: ['ATH'],
  Quarterback: ['QB'],
  'Running Back': ['RB', 'HB'],
  Fullback: ['FB'],
  'Wide Receiver': ['WR'],
  'Tight End': ['TE'],
  'Left Tackle': ['LT', 'LOT'],
  'Right Tackle': ['RT', 'ROT'],
  'Left Guard': ['LG'],
  'Right Guard': ['RG'],
  Center: ['C'],
  Guard: ['G'],
  Tackle: ['T'],
  'Offensive Guard': ['OG'],
  'Offensive Tackle': ['OT'],
  'Offensive Line': ['OL'],
  'Defensive End': ['DE'],
  'Left End': ['LE', 'LDE'],
  'Right End': ['RE', 'RDE'],
  'Defensive Tackle': ['DT', 'UT', 'RDT', 'LDT'],
  'Nose Tackle': ['NT'],
  'Defensive Line': ['DL'],
  Linebacker: [
    'LB',
    '$LB',
    'MIKE',
    'ILB',
    'SAM',
    'WILL',
    'MLB',
    'WLB',
    'SLB',
    'RUSH',
    'NB',
    'LILB',
    'RILB',
    'ROLB',
    'LOLB',
    'LEO',
  ],
  'Outside Linebacker': ['OLB'],
  Cornerback: ['CB', 'NCB'],
  'Left Cornerback': ['LCB'],
  'Right Cornerback': ['RCB'],
  'Defensive Back': ['DB'],
  'Free Safety': ['FS'],
  'Strong Safety': ['SS'],
  Safety: ['S', 'SAF'],
  Kicker: ['K', 'PK', 'KO', 'K/KO'],
  Punter: ['P'],
  Holder: ['H', 'PH'],
  'Kick Returner': ['KR', 'KOR'],
  'Punt Returner': ['PR'],
  'Long Snapper': ['LS'],
}

/**
 * Turns { Quarterback: ['QB'] } into { QB: 'Quarterback' }. If a name stood in two lists, the
 * later key would silently replace the earlier one.
 */
const invert = <Name extends string>(namesByKey: Readonly<Record<Name, readonly string[]>>) =>
  Object.fromEntries(
    (Object.entries(namesByKey) as [Name, readonly string[]][]).flatMap(([key, names]) =>
      names.map((name) => [name, key] as const),
    ),
  ) as Readonly<Record<string, Name | undefined>>

export const UNIT_BY_POSITION = invert(POSITIONS_BY_UNIT)

export const POSITION_BY_ABBREVIATION: Readonly<Record<string, string | undefined>> = invert(ABBREVIATIONS_BY_POSITION)

export interface RosterEntry {
  /** Position abbreviation. */
  ppsn?: Maybe<string>
  /** Position name. */
  ppnam?: Maybe<string>
  player?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string> }>
}

const getUnit = (position: Maybe<string>): FootballUnit | undefined => UNIT_BY_POSITION[position ?? '']

/**
 * 'MIKE' leads to 'Linebacker' and so to 'DEFENSIVE'. An absent or unknown abbreviation gives
 * 'OTHER'.
 */
export const getDepthChartUnit = (ppsn: Maybe<string>): FootballUnit | 'OTHER' =>
  getUnit(POSITION_BY_ABBREVIATION[ppsn ?? '']) ?? 'OTHER'

/** A position without a unit ranks with the first position of every unit. */
function getPositionRank({ ppsn, ppnam }: RosterEntry): number {
  // The position name counts only when the abbreviation is unknown: 'XX' with the name 'Center'
  // still ranks 8.
  const position = POSITION_BY_ABBREVIATION[ppsn ?? ''] ?? ppnam
  const unit = getUnit(position)
  // Ranks start at 0 in each unit, so Quarterback, Defensive End and Kicker are equal; they order
  // players only within one unit.
  return unit && position ? POSITIONS_BY_UNIT[unit].indexOf(position) : 0
}

/**
 * Returns a new array, empty for an absent roster. Equal ranks go by last name, or first name if
 * that is missing; entries with neither follow the named ones.
 */
export const sortDepthChartPlayers = <Entry extends RosterEntry>(rosterEntries: Maybe<readonly Entry[]>): Entry[] =>
  sortBy(rosterEntries, [getPositionRank, ({ player }) => player?.lnam || player?.fn])
