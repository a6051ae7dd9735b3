/*
 * Builds a section's title and picks its picture from a market's template, in which tokens such as
 * "$teamName" mark what is to be filled in. The logo function reads the picture tokens to choose
 * an address, while the title function removes those tokens and fills the others one after
 * another, each step working on the text the step before it left. Participants are found by
 * section id, or by position 0 and 1 where the two sides of the event are named. A missing name is
 * filled in as an empty text, and no state is kept between calls.
 */
import { formatterSettings } from '../../settings'
import type { Maybe } from '../../wire'
import type { TimeInput } from '../../zonedDates'
import { getDayAndTime } from '../dates'
import { firstLetters } from '../initials'

export interface HeaderMarket {
  /** The template of the section's title. */
  marketGroupHeader?: Maybe<string>
  name?: Maybe<string>
  marketGroup?: Maybe<string>
}

export interface SectionParticipant {
  name?: Maybe<string>
  shortName?: Maybe<string>
  logo?: Maybe<string>
  abbr?: Maybe<string>
}

type SectionId = Maybe<string | number>
/** By section id, or a list of the event's two participants in display order. */
export type SectionParticipants = Readonly<Record<number, Maybe<SectionParticipant>>>
export type Seasons = Maybe<
  Readonly<Record<string | number, Maybe<{ fullSenam?: Maybe<string>; senam?: Maybe<string> }>>>
>

/**
 * Appended to the configured image host as it stands, so it has to keep its leading slash.
 */
const GENERIC_PLAYER_HEADSHOT = '/headshots-original/generic-player.png?d=100x100&smartcrop=true'

/**
 * The cast only satisfies the type: a text id such as "12" reads the same key as the number 12,
 * and a missing id finds nothing in a record keyed by number.
 */
const findParticipant = (participants: SectionParticipants, id: SectionId): Maybe<SectionParticipant> =>
  participants[id as number]

const readTemplate = (market: Maybe<HeaderMarket>): string => market?.marketGroupHeader ?? ''

export function getMarketHeaderLogo(
  market: Maybe<HeaderMarket>,
  sectionId: SectionId,
  leagueLogo: Maybe<string>,
  participantsById: SectionParticipants = {},
): string {
  const template = readTemplate(market)
  const logo = findParticipant(participantsById, sectionId)?.logo
  // The tests run in order, so a template with several picture tokens gets the league's logo
  // first, then the player's, then the team's.
  if (template.includes('$leagueLogo')) return leagueLogo ?? ''
  // An empty logo counts as missing here too, which is why this is not a "??".
  if (template.includes('$playerHeadshot')) return logo || `${formatterSettings.imageHost}${GENERIC_PLAYER_HEADSHOT}`
  return (template.includes('$teamLogo') && logo) || ''
}

export interface EventPageTitle {
  title: string
  shortTitle: string
}

/** Only sections of a player or a team link to the event page. */
export function getEventPageTitle(
  market: Maybe<HeaderMarket>,
  participant: Maybe<SectionParticipant>,
): EventPageTitle | undefined {
  const title = participant?.name ?? ''
  // A missing participant still yields an object with empty texts; only undefined tells the caller
  // that there is no link.
  if (market?.marketGroup === 'team') return { title, shortTitle: participant?.abbr ?? '' }
  if (market?.marketGroup !== 'player') return undefined
  // Only the first two words are used. A name of one word leaves the second undefined, and it is
  // passed on like that.
  const [firstWord, secondWord] = title.split(' ')
  return { title, shortTitle: `${firstLetters(firstWord, 1)}. ${firstLetters(secondWord, 3)}` }
}

/** A function as replacement keeps a "$&" in a name from being read as a pattern. */
export const fillToken = (text: string, token: string, value: Maybe<string>): string =>
  text.replace(token, () => value ?? '')

export const fillMarketName = (template: string, marketName: Maybe<string>): string =>
  fillToken(template, '$marketName', marketName)

const EVENT_TOKEN = '$shortEventDescription'

export function fillShortEventDescription(
  template: string,
  eventParticipants: SectionParticipants,
  dt: Maybe<TimeInput>,
  timezone?: Maybe<string>,
): string {
  // Leaves early so that no date is formatted for a template that would not show it.
  if (!template.includes(EVENT_TOKEN)) return template
  const [first, second] = [0, 1].map(
    (side) => eventParticipants[side]?.shortName || eventParticipants[side]?.name || '',
  )
  const { day, time } = getDayAndTime(dt, timezone)
  // An empty day drops the dash and the time as well, leaving just "A vs B".
  return fillToken(template, EVENT_TOKEN, `${first} vs ${second}${day && ` - ${day} ${time}`}`)
}

// The pictures stand beside the title; each token goes with the blank that follows it.
const LOGO_TOKENS = ['$playerHeadshot ', '$teamLogo ', '$leagueLogo ', '$conferenceLogo ']

/**
 * Each token matches together with its trailing blank, so the title does not begin with a gap once
 * the picture token is gone.
 */
export const removeLogoTokens = (template: string): string =>
  LOGO_TOKENS.reduce((text, token) => fillToken(text, token, ''), template)

export function fillMarketHeader(
  market: Maybe<HeaderMarket>,
  dt: Maybe<TimeInput>,
  timezone: Maybe<string>,
  sectionId: SectionId,
  seid: Maybe<number>,
  seasonsBySeid: Seasons,
  participantsById: SectionParticipants = {},
  eventParticipants: SectionParticipants = {},
  bestLineEntity: Readonly<{ name?: unknown }> = {},
): string {
  const participantName = findParticipant(participantsById, sectionId)?.name
  // The entity's name has no known type, so anything but a text is treated as empty.
  const entityName = typeof bestLineEntity.name === 'string' ? bestLineEntity.name : ''
  const season = seasonsBySeid?.[seid ?? '']

  // The market's name goes in first, so a token inside that name is still filled by the steps
  // below.
  let title = fillMarketName(readTemplate(market), market?.name)
  title = fillShortEventDescription(title, eventParticipants, dt, timezone)
  title = fillToken(title, '$playerName', participantName || findParticipant(eventParticipants, sectionId)?.name)
  title = removeLogoTokens(title)
  title = fillToken(title, '$teamName', participantName)
  title = fillToken(title, '$division', entityName)
  title = fillToken(title, '$conference', entityName)
  return fillToken(title, '$season', season?.fullSenam ?? season?.senam)
}

export function getPropsHeaderTitle(
  market: Maybe<HeaderMarket>,
  sectionId: SectionId,
  participantsById: SectionParticipants = {},
): string {
  const marketName = market?.name ?? ''
  // Only a team section puts the name in front: "Team A" and "Total Points" give "Team A Total
  // Points".
  return market?.marketGroup === 'team'
    ? `${findParticipant(participantsById, sectionId)?.name ?? ''} ${marketName}`
    : marketName
}
