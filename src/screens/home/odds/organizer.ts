import get from 'lodash/get'
import groupBy from 'lodash/groupBy'
import keyBy from 'lodash/keyBy'
import partition from 'lodash/partition'
import sortBy from 'lodash/sortBy'
import { CUSTOM_LEAGUE_GROUPS, USE_WRITEINGAME_SORTING, type LeagueGrouping } from '@/platform/featureFlags'
import { getEventStatusPriority, getMinRotationToSort, isCollegeBasketball, type FormattedEvent } from '@/rules'

export type EventsById = Readonly<Record<string, FormattedEvent>>
export type Favorites = Readonly<Record<string, boolean>>

/** Events under one title; the league's ordinary ones stand under "default". */
export type EventSection = { title: string; data: readonly number[] }

export const DEFAULT_SECTION = 'default'

const toOrder = (lid: number) => [
  getEventStatusPriority,
  ...(USE_WRITEINGAME_SORTING && isCollegeBasketball(lid) ? ['writeingame'] : []),
  'dt',
  getMinRotationToSort,
  'eid',
]

function findTitle(event: FormattedEvent, { startDate, endDate, groups, defaultName }: LeagueGrouping): string {
  const ordinary = defaultName ?? DEFAULT_SECTION
  const start = event.dt ?? 0
  if (start < startDate || (endDate && start > endDate)) return ordinary
  const addressed = { ...event, participants: keyBy(event.participants, 'partid') }
  const group = groups.find(({ rules }) =>
    Object.entries(rules).some(([path, value]) => get(addressed, path) === value),
  )
  return group?.name ?? ordinary
}

/** A league's events in the order of the list: running games first, and favourites before all others. */
export function getSections(lid: number, events: EventsById, favorites: Favorites): EventSection[] {
  const ordered = sortBy(Object.values(events), toOrder(lid))
  const [marked, others] = partition(ordered, ({ eid }) => favorites[eid])
  const grouping = CUSTOM_LEAGUE_GROUPS[lid]
  const toIds = (rows: readonly FormattedEvent[]) => rows.map(({ eid }) => eid)
  const all = [...marked, ...others]
  if (!grouping || !all.length) return [{ title: DEFAULT_SECTION, data: toIds(all) }]

  const byTitle = groupBy(all, (event) => findTitle(event, grouping))
  // Titles of no group, that is the ordinary events, come first.
  const titles = sortBy(Object.keys(byTitle), (title) => grouping.groups.findIndex(({ name }) => name === title))
  return titles.map((title) => ({ title, data: toIds(byTitle[title]) }))
}

/** Whether both hold the same games in the same states. Most games are the very same record: one price changed. */
function hasSameStates(held: EventsById, events: EventsById): boolean {
  const eids = Object.keys(events)
  const isSame = (eid: string) => held[eid] === events[eid] || held[eid]?.es === events[eid].es
  return eids.length === Object.keys(held).length && eids.every((eid) => eid in held && isSame(eid))
}

type Organized = { events: EventsById; favorites: Favorites; sections: EventSection[] }

/**
 * Orders leagues for as long as a list lives. Prices change many times a second and leave the order alone: only other
 * events, statuses or favourites give new sections.
 */
export function createOrganizer() {
  const held = new Map<number, Organized>()
  return (lid: number, events: EventsById, favorites: Favorites): EventSection[] => {
    const last = held.get(lid)
    const hasSameFavorites = last?.favorites === favorites
    if (last && hasSameFavorites && last.events === events) return last.sections
    const isSame = last && hasSameFavorites && hasSameStates(last.events, events)
    const sections = isSame ? last.sections : getSections(lid, events, favorites)
    held.set(lid, { events, favorites, sections })
    return sections
  }
}
