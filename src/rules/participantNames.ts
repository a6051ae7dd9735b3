/*
 * Builds the texts that name a participant: full names, short forms, doubles partners and
 * pitchers. The sport id picks the branch, and a tennis doubles pair is tested before single
 * tennis because its names sit in the members rather than in the record itself. The branches meet
 * in a few private helpers that read the name fields of the source and join first and last name.
 * Missing fields are tolerated throughout and end as empty text, a blank or, for the nickname,
 * undefined.
 */
import type { Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import { PITCHER_LATERALITY, UNDECIDED } from './markets'
import { getNamedMembers, isFighting, isSoccer, isTennis, isTennisDoubles, type IdInput } from './sports'

type Participant = Maybe<ParticipantRecord>

/**
 * The blank stays when a part is missing: a last name alone gives ' Baker', and two missing parts
 * give ' ', which is truthy. A caller with a fallback must therefore trim before testing.
 */
const joinNames = (first?: Maybe<string>, last?: Maybe<string>): string => `${first || ''} ${last || ''}`

export const getIndividualParticipantName = (participant?: Participant): string =>
  joinNames(participant?.source?.fn, participant?.source?.lnam)

export const getParticipantNickname = (spid?: IdInput, participant?: Participant): Maybe<string> =>
  isSoccer(spid) ? participant?.source?.abbr : participant?.source?.nn

function getTennisShortName(participant: Participant, withFullLastName: boolean): string {
  const first = participant?.source?.fn || ''
  const last = participant?.source?.lnam || ''
  if (!first && !last) return participant?.source?.nam || ''
  // The first name shrinks to an initial only beside a last name; alone it stays whole.
  return joinNames(first && last ? `${first[0]}.` : first, withFullLastName ? last : last.slice(0, 3))
}

function getFighterShortName(participant: Participant): string {
  const { nam, name } = participant?.source ?? {}
  // Only the first two words count, so 'Ann Lee Baker' becomes 'A. Lee'.
  const [first, second] = (nam || name || '').split(' ')
  if (!first) return second ?? ''
  return second ? `${first[0]}. ${second}` : `${first} `
}

export function buildPlayerShortname(first?: Maybe<string>, last?: Maybe<string>): string {
  const name = first ?? ''
  // A name with a dot is taken as initials already; 'Ann Lee' becomes 'A.L.'.
  const initials = name.includes('.')
    ? name
    : name
        .split(' ')
        .map((word) => word && `${word[0]}.`)
        .join('')
  return joinNames(initials, last)
}

export interface DoublesPartnerName {
  teamRanking: ParticipantRecord['tr']
  name: string
  shortname: string
}

export function getParticipantName(
  spid?: IdInput,
  participant?: Participant,
  useShortName?: Maybe<boolean>,
): string | DoublesPartnerName[] {
  if (isTennisDoubles(spid, participant)) {
    return getNamedMembers(participant).map((member) => ({
      teamRanking: member.tr,
      name: getIndividualParticipantName(member),
      shortname: getTennisShortName(member, true),
    }))
  }
  const source = participant?.source
  const teamName = useShortName ? source?.shortname || source?.abbr || source?.sn : source?.name || source?.nam
  const ownName = getIndividualParticipantName(participant)
  // The trim is needed because the joined name is never empty, so `||` alone would not reach
  // `nam`.
  return isTennis(spid) ? (ownName.trim() ? ownName : source?.nam || ownName) : teamName || ownName
}

/**
 * `withFullLastName` matters for single tennis only; doubles partners are cut to three letters
 * either way.
 */
export function getParticipantShortName(spid?: IdInput, participant?: Participant, withFullLastName = true): string {
  if (isTennisDoubles(spid, participant)) {
    return getNamedMembers(participant)
      .map((member) => getTennisShortName(member, false))
      .join(' / ')
  }
  if (isTennis(spid)) return getTennisShortName(participant, withFullLastName)
  if (isFighting(spid)) return getFighterShortName(participant)
  const { abbr, fn, lnam, nam } = participant?.source ?? {}
  return abbr || (fn ? buildPlayerShortname(fn, lnam) : nam) || ''
}

export function getPitcherName(pitcher?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string> }>): string {
  if (!pitcher) return ''
  // One undecided field is enough to replace the whole name.
  if (pitcher.fn === UNDECIDED || pitcher.lnam === UNDECIDED) return UNDECIDED
  return joinNames(pitcher.fn && `${pitcher.fn[0]}.`, pitcher.lnam)
}

export interface PitcherWithLaterality {
  name: string
  laterality?: string
}

export const buildPitcherWithLaterality = (participant?: Participant): PitcherWithLaterality => ({
  name: getPitcherName(participant?.startingPitcher),
  laterality: PITCHER_LATERALITY[participant?.sppil ?? ''],
})
