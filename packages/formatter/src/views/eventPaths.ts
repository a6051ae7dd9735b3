/*
 * Builds the paths of event pages in two schemes. One takes a ready slug and translates the tab
 * through a table; the other makes its segment from the participants' names and appends the tab as
 * given. Both end in a slash.
 */
import { appendIfMissing } from '../core/participantNames'
import { getOrderedParticipants } from '../core/participants'
import { validateArguments } from '../core/validation'
import { record, recordArguments, text } from '../core/schema'
import type { EventRecord, Maybe, ParticipantRecord } from '../wire'

/** The betcast is the event's first page and has no segment of its own. */
const EVENT_TAB_PATHS: Readonly<Record<string, string | undefined>> = {
  injuries: 'injuries',
  plays: 'plays',
  'line-history': 'movement',
  depth: 'depth',
  prediction: 'prediction',
  matchup: 'matchup',
  odds: 'odds',
  weather: 'weather',
  betcast: '',
  props: 'props',
  'player-props': 'player-props',
}
const DEFAULT_TAB_PATH = 'matchup'

/** The path of one tab of an event's page. */
export const buildTXEventPath = validateArguments(
  recordArguments({ league: text().required(), eventSlug: text().required(), tab: text().required() }),
)(({ league, eventSlug, tab }: { league: string; eventSlug: string; tab: string }): string => {
  // The check for own keys keeps a tab such as "constructor" from finding an inherited property.
  // The empty segment of the betcast is a valid entry, so a fallback with `||` would wrongly lead
  // it to the matchup.
  const segment = Object.hasOwn(EVENT_TAB_PATHS, tab) ? EVENT_TAB_PATHS[tab] : DEFAULT_TAB_PATH
  return `/${league}/event/${eventSlug}/${segment ? `${segment}/` : ''}`
})

const UNKNOWN = 'Unknown'

/**
 * A source with a `pid` is named by first and last name, one with a `tmid` or `partgid` by `sn` or
 * else `nam`, plus `nn` where that is missing. A source with none of these ids is unknown, even if
 * it has a name.
 */
function getPathParticipantName(participant: Maybe<ParticipantRecord>): string {
  const { pid, tmid, partgid, fn, lnam, sn, nam, nn } = participant?.source ?? {}
  if (pid) return `${fn ?? ''} ${lnam ?? ''}`.trim() || UNKNOWN
  const name = tmid || partgid ? sn || nam : ''
  return name ? appendIfMissing(name, nn ?? '') : UNKNOWN
}

/**
 * No participants give an empty title and so an empty segment; a single one is set against
 * "Unknown".
 */
function getMatchupTitle(event: Partial<EventRecord>): string {
  const participants = getOrderedParticipants(event)
  if (participants.length === 0) return ''
  return `${getPathParticipantName(participants[0])} vs ${getPathParticipantName(participants[1])}`
}

/** The path of an event's matchup page, which is named by the participants. */
export const buildMWKOddsEventPath = validateArguments(
  recordArguments({ event: record().required(), tab: text().emptyAsAbsent(), league: text().required() }),
)(({ event, tab, league }: { event: Partial<EventRecord>; tab?: string; league: string }): string => {
  // "South Bay Owls vs Hawks City" becomes "south-bay-owls-vs-hawks-city". Characters other than
  // spaces are not replaced.
  const segment = getMatchupTitle(event).toLowerCase().replaceAll(' ', '-')
  return `/${league}/matchups/${segment}/${tab ? `${tab}/` : ''}`
})
