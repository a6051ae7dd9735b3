/*
 * Turns a betting option into its full or short display name. The two exported functions choose by
 * participant type: teams and players have their own rules, and other types show the option's
 * plain name. Team names depend on the sport as well, because in tennis and fighting a "team" is a
 * person or a pair of partners. Missing name parts fall through to an empty string, so callers get
 * text even for a null option.
 */
import { isFighting, isTennis } from '../../core/sports'
import { firstLetters } from '../../core/initials'
import type { Maybe } from '../../wire'
import type { MarketParticipant, MarketPartner } from '../lineUpdates'

type Option = Maybe<MarketParticipant>

interface ShortNameForm {
  /** Partners of a doubles pair show their initial as well. */
  withPartnerInitials?: boolean
  /** Players show the initial in place of the first name. */
  withInitial?: boolean
}

const SHORT_LAST_NAME_LENGTH = 3

const getCapital = (name: Maybe<string>): string => firstLetters(name, 1).toUpperCase()

/**
 * "Ann" and "Lee" give "A. Lee". Without a first name the initial, its dot and the space all go,
 * leaving "Lee"; the pair names below rely on this by passing an empty first name.
 */
const joinInitial = (firstName: Maybe<string>, lastName: Maybe<string>): string =>
  `${firstName ? `${getCapital(firstName)}. ` : ''}${lastName ?? ''}`

const isPersonSport = (spid: Maybe<number>): boolean => isTennis(spid) || isFighting(spid)

/** Pairs are named from the last partner to the first. */
const joinPartners = (partners: readonly MarketPartner[], toName: (fn: Maybe<string>, lnam: Maybe<string>) => string) =>
  partners
    .map((partner) => partner.source ?? partner)
    .map(({ fn, lnam }) => toName(fn, lnam))
    .reverse()
    .join(' / ')

export function getPlayerOptionName(option: Option, withInitial = false): string {
  const { fn, lnam } = option ?? {}
  // A player without a last name is shown by the first name alone, with no trailing space and no
  // initial.
  if (!fn || !lnam) return fn ?? ''
  return withInitial ? joinInitial(fn, lnam) : `${fn} ${lnam}`
}

function getTeamOptionName(option: Option, spid: Maybe<number>): string {
  const { name, nam, fn, lnam, participants } = option ?? {}
  // The || lets an empty name fall through to nam, and ?? then covers the case where both are
  // missing.
  if (!isPersonSport(spid)) return (name || nam) ?? ''
  if (participants) return joinPartners(participants, joinInitial)
  return fn ? `${fn} ${lnam ?? ''}` : (nam ?? '')
}

function getTeamOptionShortName(option: Option, spid: Maybe<number>, withPartnerInitials = false): string {
  const { abbr, name, nam, fn, lnam, participants } = option ?? {}
  if (!isPersonSport(spid)) return (abbr || name || nam) ?? ''
  if (participants) {
    return joinPartners(participants, (firstName, lastName) =>
      joinInitial(withPartnerInitials ? firstName : '', firstLetters(lastName, SHORT_LAST_NAME_LENGTH)),
    )
  }
  if (fn) return joinInitial(fn, lnam)
  // Without separate name fields the full name is split at its spaces, so "Ann Lee" gives "A.
  // Lee".
  const [firstWord, secondWord] = (nam ?? '').split(' ')
  return joinInitial(firstWord, secondWord)
}

/** `type` is a participant type, or an entity type for the entity of a card. */
export function getOptionName(type: Maybe<string>, option: Option, spid: Maybe<number>): string {
  if (type === 'Team') return getTeamOptionName(option, spid)
  return type === 'Player' ? getPlayerOptionName(option) : (option?.name ?? '')
}

export function getOptionShortName(
  type: Maybe<string>,
  option: Option,
  spid: Maybe<number>,
  { withPartnerInitials, withInitial }: ShortNameForm = {},
): string {
  // Each flag reaches one branch: withPartnerInitials matters for teams only, withInitial for
  // players only. Passing the other one has no effect.
  if (type === 'Team') return getTeamOptionShortName(option, spid, withPartnerInitials)
  return type === 'Player' ? getPlayerOptionName(option, withInitial) : (option?.name ?? '')
}
