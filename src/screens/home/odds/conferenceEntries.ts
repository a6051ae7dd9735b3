/*
 * Turns a college league's divisions and conferences into one flat list of selector entries.
 * getConferenceEntries sorts the divisions and hands each to toEntries, which gives the division's
 * own entry and then one for each conference that has a record. In the championship week the
 * combined lower division's own entry is filtered out by name at the end.
 */
import sortBy from 'lodash/sortBy'
import {
  CHAMP_WEEK,
  DIVISION_II_III,
  TOP_CONFERENCES_IDS_BY_DIVID,
  type Conference,
  type Division,
} from '@/state/collegeDivisions'
import type { ConferenceSelectorEntry } from './types'

type Hierarchy = {
  divisions: Readonly<Record<string, Division>>
  conferences: Readonly<Record<string, Conference>>
}

/** A division made of two has a list for an id, and stands last. */
const toPlace = ({ id }: Division) => (typeof id === 'number' ? id : Infinity)

function toEntries(division: Division, conferences: Hierarchy['conferences']): ConferenceSelectorEntry[] {
  const { id, name, shortName } = division
  const names = { divisionID: id, divisionName: name, divisionShortName: shortName }
  // An id that is a list becomes its numbers joined by commas here, so [2, 3] looks up "2,3".
  const topIds = TOP_CONFERENCES_IDS_BY_DIVID[String(id)] ?? []
  // Without this filter a top conference that the division also names would be listed twice.
  const otherIds = (division.conferences ?? []).filter((one) => !topIds.includes(one))
  // An id without a record adds nothing, as flatMap drops the empty array.
  const find = (ids: readonly number[]) => ids.flatMap((one) => conferences[one] ?? [])

  // Top conferences keep the order of topIds; the others go by name.
  const ordered = [...find(topIds), ...sortBy(find(otherIds), 'name')]
  return [
    { ...names, name },
    ...ordered.map((conference) => ({
      ...names,
      name: conference.name,
      isConference: true as const,
      conferenceID: conference.id,
      conferenceName: conference.name,
      conferenceShortName: conference.shortname,
      favoriteShortName: conference.favoriteshortname,
      isTopConference: topIds.includes(conference.id),
    })),
  ]
}

/** Each division followed by its conferences, the best known ones first. */
export function getConferenceEntries({ divisions, conferences }: Hierarchy, weekName?: string) {
  // A missing id sorts last like a list does, and is then dropped; an id of 0 stays.
  const listed = sortBy(Object.values(divisions), toPlace).filter(({ id }) => id !== undefined && id !== null)
  const entries = listed.flatMap((division) => toEntries(division, conferences))
  return weekName === CHAMP_WEEK ? entries.filter(({ name }) => name !== DIVISION_II_III) : entries
}
