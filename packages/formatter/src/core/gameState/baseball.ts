/*
 * Derives the live baseball situation from a map of stat values and supplies the inning and
 * pitcher texts around it. Who bats follows from the half of the inning: the away side in the top,
 * the home side otherwise. getBaseballGameState and isBattingParticipant each apply that rule to
 * their own input, so a change to one must be made in the other. The remaining helpers work
 * without any shared state.
 */
import type { EventRecord, Maybe, ParticipantRecord } from '../../wire'
import type { StatMap } from '../football/live'
import { getInitial } from '../initials'
import { isBaseball } from '../sports'
import { getStatRowValue, getStatValuesByKey, type StatRows, type StatValue } from '../statRows'

export interface BaseballSide {
  name: string
  teamName: string
}

export interface BaseballGameState {
  balls: StatValue
  outs: StatValue
  strikes: StatValue
  outsText: string
  inning: string
  /** "T" top or "B" bottom. */
  inningHalf: StatValue
  /**
   * The base flags depend only on a first name being present for the runner on that base.
   */
  onFirstBase: boolean
  onSecondBase: boolean
  onThirdBase: boolean
  batting: BaseballSide
  pitching: BaseballSide
  battingTeam: Maybe<number>
  /**
   * Holds the same text as pitching.name, so it names the fielding side's pitcher; battingH
   * repeats batting.name.
   */
  battingP: string
  battingH: string
}

type Participants = Maybe<readonly ParticipantRecord[]>

/**
 * Both names are needed; with only one the result is empty, unlike formatPitcherName, which shows
 * what it has.
 */
const getInitialName = (firstName: StatValue, lastName: StatValue): string =>
  firstName && lastName ? `${getInitial(firstName)} ${lastName}` : ''

/**
 * The count is a text, so "0" is truthy and gives "outs". "1", an absent count and a negative one
 * all give "out".
 */
const getOutsText = (outs: StatValue): string => (outs && Number(outs) !== 1 && Number(outs) >= 0 ? 'outs' : 'out')

export function getBaseballGameState(stats: StatMap, participants?: Participants): BaseballGameState {
  const [first, second] = participants ?? []
  // Accepts the pair in either order by testing the second entry's home flag. If neither entry is
  // flagged, the first is taken as home.
  const [away, home] = second?.ih ? [first, second] : [second, first]
  // Any value other than "T", an absent half included, puts the home side at bat. For [home 2,
  // away 1] and "T", battingTeam becomes 1.
  const [battingSide, fieldingSide] = stats.inning_half === 'T' ? [away, home] : [home, away]
  const hitter = getInitialName(stats.hitter_first_name, stats.hitter_last_name)
  const pitcher = getInitialName(stats.pitcher_first_name, stats.pitcher_last_name)
  return {
    balls: stats.balls,
    outs: stats.outs,
    strikes: stats.strikes,
    outsText: getOutsText(stats.outs),
    inning: stats.inning ?? '',
    inningHalf: stats.inning_half,
    onFirstBase: !!stats.first_base_first_name,
    onSecondBase: !!stats.second_base_first_name,
    onThirdBase: !!stats.third_base_first_name,
    batting: { name: hitter, teamName: battingSide?.source?.abbr ?? '' },
    pitching: { name: pitcher, teamName: fieldingSide?.source?.abbr ?? '' },
    battingTeam: battingSide?.partid,
    battingP: pitcher,
    battingH: hitter,
  }
}

const getInningHalf = getStatRowValue('inning_half')

/** Takes the home flag first like the possession tests of the other sports, but doesn't need it. */
export function isBattingParticipant(
  _ih: Maybe<boolean>,
  statistics: StatRows,
  participants: Participants,
  partid: Maybe<number>,
): boolean {
  const isAwayBatting = getInningHalf(statistics) === 'T'
  // Negating ih makes a missing flag count as away. In the top half this finds the side without
  // the flag, otherwise the one with it.
  const batting = participants?.find(({ ih }) => !ih === isAwayBatting)
  // The presence test matters: without it an unknown batting side and an undefined partid would
  // compare as equal.
  return !!batting && batting.partid === partid
}

/** The inning being played, else that of the last column. */
export function getCurrentInning(
  event: Maybe<Pick<EventRecord, 'spid' | 'statisticsByGroups'>>,
  periods: readonly { period: number }[] = [],
): number | null {
  if (!event || periods.length === 0) return null
  // A missing or unreadable inning gives NaN and other sports give 0; both are falsy, so the last
  // column's period is used. With inning "1" and two columns the answer is 1, not 2.
  const inning = isBaseball(event.spid) ? Number(getStatValuesByKey(event.statisticsByGroups).inning) : 0
  return inning || periods[periods.length - 1].period
}

/** A scoreboard has room for nine innings: the first eight and the last. */
export const trimInningColumns = <Column>({ periods }: { periods: readonly Column[] }): readonly Column[] =>
  periods.length > 9 ? [...periods.slice(0, 8), periods[periods.length - 1]] : periods

export type Pitcher = Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string> }>

const UNDECIDED = 'Undecided'

export function formatPitcherName(pitcher: Pitcher): string {
  if (!pitcher) return ''
  const { fn, lnam } = pitcher
  // One field holding the marker is enough, and it must be checked first, or the word would be cut
  // to an initial.
  if (fn === UNDECIDED || lnam === UNDECIDED) return UNDECIDED
  return `${getInitial(fn)} ${lnam ?? ''}`
}

export const PITCHER_LATERALITY: Readonly<Record<string, string | undefined>> = { left: 'L', right: 'R' }

export interface StartingPitcherInfo {
  name: string
  laterality: string
}

export const getStartingPitcherInfo = (
  participant?: Maybe<Pick<ParticipantRecord, 'startingPitcher' | 'sppil'>>,
): StartingPitcherInfo => ({
  name: formatPitcherName(participant?.startingPitcher),
  laterality: PITCHER_LATERALITY[participant?.sppil ?? ''] ?? '',
})
