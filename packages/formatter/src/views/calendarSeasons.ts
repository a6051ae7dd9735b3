/*
 * Builds the list of a league's seasons, each with its weeks named, numbered and described by
 * their dates. Each season's event groups pass through toWeeks, which takes names and order from
 * the league's table where it knows the group. Both weeks and seasons are indexed by id on the
 * way, so an id appears once in the result.
 */
import sortBy from 'lodash/sortBy'
import { indexByKey } from '../core/collections'
import { FALLBACK_TIMEZONE } from '../core/constants/dateFormats'
import { groupsByLeague } from '../core/constants/seasonWeeks'
import { formatDateInZone } from '../core/dates'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments } from '../core/schema'
import type { Maybe } from '../wire'

export interface SeasonWeekRecord {
  egid: number
  seid?: Maybe<number>
  nam?: Maybe<string>
  sdt?: Maybe<number | string>
  edt?: Maybe<number | string>
}

export interface SeasonRecord {
  seid: number
  senam?: Maybe<string>
  eventGroups?: Maybe<readonly SeasonWeekRecord[]>
}

export interface CalendarWeek extends Pick<SeasonWeekRecord, 'egid' | 'seid'> {
  ord: number
  startDate: SeasonWeekRecord['sdt']
  endDate: SeasonWeekRecord['edt']
  name: Maybe<string>
  /** "Sep 07 - Sep 12" */
  description: string
}

export interface CalendarSeason {
  seid: number
  /** The year in which it starts. */
  name: string
  weeks: CalendarWeek[]
}

const WEEK_DATE_FORMAT = 'MMM DD'

/**
 * A group without a start has no description, even if its end is known.
 */
function describeWeek({ sdt, edt }: SeasonWeekRecord): string {
  if (!sdt) return ''
  return [sdt, edt].map((date) => formatDateInZone(date, FALLBACK_TIMEZONE, WEEK_DATE_FORMAT)).join(' - ')
}

function toWeeks(eventGroups: readonly SeasonWeekRecord[], lid: number): CalendarWeek[] {
  // Sorting by start comes first because the position in this order serves as `ord` for groups
  // that the league's table doesn't know.
  const weeks = sortBy(eventGroups, 'sdt').map((group, position) => {
    const { egid, seid, nam, sdt, edt } = group
    const { name, ord } = groupsByLeague[lid]?.[nam ?? ''] ?? { name: nam, ord: position }
    return { egid, seid, ord, startDate: sdt, endDate: edt, name, description: describeWeek(group) }
  })
  // Entries with the same egid collapse into one. The sort is stable, so weeks with equal `ord`
  // keep the order of the index.
  return sortBy(Object.values(indexByKey(weeks, 'egid')), 'ord')
}

/** The seasons of a league with their weeks, oldest first. */
export const getCalendarSeasons = validateArguments(
  recordArguments({
    lid: number().required(),
    seasonTeams: list([record({}, { notEmpty: true })]).required(),
  }),
)(({ lid, seasonTeams }: { lid: number; seasonTeams: readonly SeasonRecord[] }): CalendarSeason[] => {
  // Seasons without event groups are dropped. "2023-2024" is shortened to "2023", and a missing
  // name becomes empty.
  const seasons = seasonTeams.flatMap(({ seid, senam, eventGroups }) =>
    eventGroups?.length ? { seid, name: (senam ?? '').split('-')[0], weeks: toWeeks(eventGroups, lid) } : [],
  )
  // Records walk whole-number keys in rising order.
  return Object.values(indexByKey(seasons, 'seid'))
})
