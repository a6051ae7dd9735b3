/*
 * Turns a team's raw player records into display rows, collected under group names. The league id
 * picks a pair of rules, one that orders the records and one that names the group of a position;
 * the football leagues share a pair and other ids get the default. Records are sorted first, then
 * mapped to rows, so the grouping receives rows that are already in order.
 */
import sortBy from 'lodash/sortBy'
import { groupByKeys } from '../core/collections'
import { NCAAF, NFL } from '../core/constants/leagueIds'
import { getAgeInYears } from '../core/dates'
import { getDepthChartUnit, sortDepthChartPlayers, type FootballUnit } from '../core/football/depthChart'
import { getInchesToFeet } from '../core/numbers'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments } from '../core/schema'
import type { Maybe } from '../wire'
import { isHighestInjuryPriority } from './injuryStatus'
import { getHeadshotThumbnail, getPlayerListName } from './playerDisplay'

export interface RosterPlayerRecord {
  pid?: Maybe<number>
  ppid?: Maybe<number>
  pnum?: Maybe<number | string>
  ppsn?: Maybe<string>
  ppnam?: Maybe<string>
  marketCounter?: Maybe<number>
  injuries?: Maybe<{ prio?: Maybe<number> }>
  player?: Maybe<{
    fn?: Maybe<string>
    lnam?: Maybe<string>
    /** Birth date in milliseconds since the epoch. */
    bd?: Maybe<number | string>
    /** Inches. */
    hei?: Maybe<number>
    /** Pounds. */
    wei?: Maybe<number>
    hsurl?: Maybe<string>
  }>
}

export interface RosterRow {
  rawRoster: RosterPlayerRecord
  playerName: string | undefined
  playerID: Maybe<number>
  marketCounter: Maybe<number>
  positionID: Maybe<number>
  playerNumber: Maybe<number | string>
  positionName: Maybe<string>
  positionShortName: Maybe<string>
  isInjuryPriority: boolean
  /**
   * The dash stands for an unknown age, so a caller has to rule it out before calculating.
   */
  playerAge: number | '-'
  playerWeight: string
  playerHeight: string
  playerHeadshot: string | null
}

export type RosterGroup = FootballUnit | 'OTHER' | 'PLAYERS'

interface RosterRules {
  sort: (entries: readonly RosterPlayerRecord[]) => RosterPlayerRecord[]
  getGroup: (positionShortName: Maybe<string>) => RosterGroup
}

const FOOTBALL_RULES: RosterRules = { sort: sortDepthChartPlayers, getGroup: getDepthChartUnit }

const DEFAULT_RULES: RosterRules = {
  // A missing or empty last name falls back to the first name. Strings compare by character code,
  // so the key "mary" lands after "Smith", and a record without a player has no key and goes last.
  sort: (entries) => sortBy(entries, ({ player }) => player?.lnam || player?.fn),
  getGroup: () => 'PLAYERS',
}

/**
 * An id without an entry reads as undefined at run time although the type doesn't say so, which is
 * why the lookup needs its fallback.
 */
const ROSTER_RULES_BY_LEAGUE: Readonly<Record<number, RosterRules>> = {
  [NFL]: FOOTBALL_RULES,
  [NCAAF]: FOOTBALL_RULES,
}

/**
 * A birth date counts only as a positive number: the text "1990-01-01" and 0 both give "-". A
 * weight or height of 0 is treated as missing as well, so no row shows "0 lbs".
 */
function toRosterRow(entry: RosterPlayerRecord): RosterRow {
  const { pid, ppid, pnum, ppsn, ppnam, marketCounter, injuries, player } = entry
  const { fn, lnam, bd, hei, wei, hsurl } = player ?? {}
  return {
    rawRoster: entry,
    playerName: getPlayerListName(fn, lnam),
    playerID: pid,
    marketCounter,
    positionID: ppid,
    playerNumber: pnum,
    positionName: ppnam,
    positionShortName: ppsn,
    isInjuryPriority: isHighestInjuryPriority(injuries),
    playerAge: typeof bd === 'number' && bd > 0 ? getAgeInYears(bd) : '-',
    playerWeight: wei ? `${wei} lbs` : '-',
    playerHeight: hei ? getInchesToFeet(hei) : '-',
    playerHeadshot: getHeadshotThumbnail(hsurl),
  }
}

/** A team's players: by unit in American football, in one group elsewhere. */
export const getRosterTable = validateArguments(
  recordArguments({ lid: number({ strict: true }).required(), rosters: list([record()]) }),
)(({
  lid,
  rosters = [],
}: {
  lid: number
  rosters?: readonly RosterPlayerRecord[]
}): Partial<Record<RosterGroup, RosterRow[]>> => {
  const { sort, getGroup } = ROSTER_RULES_BY_LEAGUE[lid] ?? DEFAULT_RULES
  // The sort rules are typed for raw records and therefore run before the mapping. The group is
  // then read from the row's positionShortName, which holds the record's ppsn.
  return groupByKeys(sort(rosters).map(toRosterRow), [({ positionShortName }) => getGroup(positionShortName)])
})
