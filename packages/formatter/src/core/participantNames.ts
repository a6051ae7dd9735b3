/*
 * Turns participant records into the names, labels and logos that are shown for them. The small
 * builders for one player put first and last name together, and the functions for titles,
 * abbreviations, display names and short labels choose among them by sport. Tennis pairs are
 * tested before single tennis players, because a pair keeps its names in nested participants. A
 * missing participant is read as an empty source, so the name functions give back text instead of
 * failing.
 */
import type { Maybe, ParticipantRecord, ParticipantSource } from '../wire'
import { MLB } from './constants/leagueIds'
import { AMERICAN_ORDER, WORLD_ORDER } from './constants/oddsFormats'
import { SPORTS_WITH_WORLD_SORTING } from './constants/sportIds'
import { firstLetters, getInitial, joinInitialAndName } from './initials'
import { isMobile } from './screenSizes'
import { isFighting, isTennis, isTennisDoublesParticipant } from './sports'

type Participant = Maybe<ParticipantRecord>

/**
 * One object shared by all participants without a source, so it must only be read.
 */
const NO_SOURCE: ParticipantSource = {}

const sourceOf = (participant: Participant): ParticipantSource => participant?.source ?? NO_SOURCE
const playersOf = (participant: Participant): ParticipantRecord[] => sourceOf(participant).participants ?? []
/**
 * Both names must be there and not empty; a pair's player who fails this is left out of
 * abbreviations and display names.
 */
const hasFullName = ({ source }: ParticipantRecord) => Boolean(source?.fn && source.lnam)

/**
 * A missing sport becomes NaN, which equals no real id, so it counts as not being a world sport.
 */
const isWorldSport = (spid: Maybe<number>) => SPORTS_WITH_WORLD_SORTING.includes(spid ?? NaN)

export const getOrderBySpid = (spid?: Maybe<number>): string => (isWorldSport(spid) ? WORLD_ORDER : AMERICAN_ORDER)

/**
 * The fallback answers only for a missing side or list. If the list has no participant on that
 * side, the result is undefined.
 */
export function getPartidBySide(
  participants?: Maybe<readonly ParticipantRecord[]>,
  side?: Maybe<string>,
  fallback?: number,
): Maybe<number> {
  if (!side || !participants) return fallback
  // Every text other than "home" asks for the away side.
  const isHome = side === 'home'
  // The strict comparison passes over participants whose `ih` is missing, so an unknown side never
  // counts as away.
  const participant = participants.find(({ ih }) => ih === isHome)
  return participant?.partid || (participant?.realPartid as Maybe<number>)
}

/** "A. Riv" */
export function getPlayerShortName(participant: Participant): string {
  const { fn, lnam, nam } = sourceOf(participant)
  return fn || lnam ? joinInitialAndName(fn, lnam, firstLetters(lnam, 3)) : (nam ?? '')
}

/** "A. Rivers" or "A. Riv" */
export function getPlayerInitialName(participant: Participant, isFullLastName = false): string {
  const { fn, lnam } = sourceOf(participant)
  // Gives an empty text where `getPlayerShortName` would give `nam`; `orOwnName` relies on that to
  // put in the name text itself.
  return fn || lnam ? joinInitialAndName(fn, lnam, isFullLastName ? lnam : firstLetters(lnam, 3)) : ''
}

export function getPlayerFirstLastName(participant: Participant): string {
  const { fn, lnam } = sourceOf(participant)
  // The space is there even when both names are missing, which is why `orOwnName` trims before it
  // tests for emptiness.
  return `${fn ?? ''} ${lnam ?? ''}`
}

/** A tennis side that comes without first and last name has one name text. */
const orOwnName = (name: string, participant: Participant): string =>
  name.trim() ? name : (sourceOf(participant).nam ?? '')

export const getPlayerNames = (participant: Participant) => ({
  teamRanking: participant?.tr,
  name: getPlayerFirstLastName(participant),
  shortname: getPlayerInitialName(participant, true),
})

/** "A.M. Rivers" for Ana Maria; first names that are initials already stay as they are. */
export function getInitialsName(firstNames: Maybe<string>, lastName: Maybe<string>): string {
  const names = firstNames ?? ''
  // One period anywhere keeps the whole text, so "Ana M." is not shortened to "A.M.".
  const initials = names.includes('.') ? names : names.split(' ').map(getInitial).join('')
  return `${initials} ${lastName ?? ''}`
}

/** Fighters come with one name text; its first two words are taken for first and last name. */
export function getFightingName(participant: Participant): string {
  const { nam, name } = sourceOf(participant)
  // Words after the second are dropped: "Kai Storm Junior" gives "K. Storm".
  const [first, second] = (nam || name || '').split(' ')
  return first || second ? joinInitialAndName(first, second) : ''
}

export function getParticipantTitle(participant: Participant, lid?: Maybe<number>, spid?: Maybe<number>): string {
  const { abbr, nam } = sourceOf(participant)
  // Comes before the sport checks, so in this league the abbreviation is the title even if it is
  // missing and the text ends up empty.
  if (lid === MLB) return abbr ?? ''
  if (isTennisDoublesParticipant(spid, participant)) return playersOf(participant).map(getPlayerShortName).join(' / ')
  return isTennis(spid) ? orOwnName(getPlayerFirstLastName(participant), participant) : (nam ?? '')
}

export function getParticipantAbbreviation(
  spid: Maybe<number>,
  participant: Participant,
  isFullLastName = true,
): string {
  if (isTennisDoublesParticipant(spid, participant)) {
    const players = playersOf(participant).filter(hasFullName)
    // The arrow function keeps the index of `map` away from the second parameter. Passed directly,
    // index 1 would count as `isFullLastName` and only the second player would get a full last
    // name.
    return players.map((player) => getPlayerInitialName(player)).join(' / ')
  }
  if (isTennis(spid)) return orOwnName(getPlayerInitialName(participant, isFullLastName), participant)
  if (isFighting(spid)) return getFightingName(participant)
  const { abbr, fn, lnam, nam } = sourceOf(participant)
  // Empty texts are skipped like missing ones, and a person's initials are used only where there
  // is no abbreviation.
  return abbr || (fn ? getInitialsName(fn, lnam) : '') || nam || ''
}

export function getParticipantDisplayName(spid: Maybe<number>, participant: Participant, isShort = false): string {
  if (isTennisDoublesParticipant(spid, participant)) {
    return playersOf(participant).filter(hasFullName).map(getPlayerFirstLastName).join(' / ')
  }
  if (isTennis(spid)) return orOwnName(getPlayerFirstLastName(participant), participant)
  const { abbr, sn, nam } = sourceOf(participant)
  // The parentheses let first and last name step in for either form, short or long, when the
  // chosen text is empty.
  return (isShort ? abbr || sn : nam) || getPlayerFirstLastName(participant)
}

export function getParticipantShortLabel(
  participant: Participant,
  spid?: Maybe<number>,
  screenSize?: Maybe<string>,
  isFullName = false,
): string {
  // No player is filtered out here: one without first and last name still appears under `nam`.
  if (isTennisDoublesParticipant(spid, participant)) return playersOf(participant).map(getPlayerShortName).join('/')
  const { fn, lnam, nam, name, abbr, sn, shortname } = sourceOf(participant)
  // A first name marks a person in any sport, so a fighter who has one is handled here and does
  // not reach the fighting branch.
  if (isTennis(spid) || fn) {
    if (isMobile(screenSize)) return getPlayerShortName(participant)
    return fn || lnam ? joinInitialAndName(fn, lnam) : (nam ?? '')
  }
  if (isFighting(spid)) return getFightingName(participant)
  return (isFullName ? nam || name : abbr || sn || shortname || nam || name) ?? ''
}

/** The service ends a channel list with a comma, but not always. */
export const formatTvChannels = (channels: Maybe<string>): string =>
  (channels ?? '').replaceAll(',', ', ').replace(/, $/, '')

const GENERIC_LOGO = 'generic-team-logo'

export function getParticipantLogo({
  spid,
  partid,
  isHome,
  originalLogo,
  fallbackLogosByPartid,
}: {
  spid?: Maybe<number>
  partid?: Maybe<number>
  isHome?: Maybe<boolean>
  originalLogo?: Maybe<string>
  /** Also holds a logo under "home" and one under "away". */
  fallbackLogosByPartid?: Maybe<Readonly<Record<string, Maybe<string>>>>
}): Maybe<string> {
  // The generic picture is recognised by a part of its address, so folder and file ending do not
  // matter.
  if (originalLogo && !originalLogo.includes(GENERIC_LOGO)) return originalLogo
  // Equal values mean "away": a home side in a world sport (true, true) and an away side elsewhere
  // (false, false). A missing `isHome` counts as not home.
  const side = Boolean(isHome) === isWorldSport(spid) ? 'away' : 'home'
  // A logo stored under the participant's own id wins over the one for its side; an empty text
  // counts as no logo.
  return fallbackLogosByPartid?.[partid ?? ''] || fallbackLogosByPartid?.[side]
}

/**
 * Looks for a run of letters, not a whole word: "River" already counts as present in "Rivers
 * United".
 */
export const appendIfMissing = (text: string, word: string): string => (text.includes(word) ? text : `${text} ${word}`)
