import type { EventRecord } from 'corvane-data-formatter/wire'
import get from 'lodash/get'
import groupBy from 'lodash/groupBy'
import keyBy from 'lodash/keyBy'
import memoize from 'lodash/memoize'
import partition from 'lodash/partition'
import sortBy from 'lodash/sortBy'
import toPath from 'lodash/toPath'
import { useState } from 'react'
import { shallowEqual } from 'react-redux'
import { CUSTOM_LEAGUE_GROUPS, USE_WRITEINGAME_SORTING, type LeagueGrouping } from '@/platform/featureFlags'
import { getEventStatusPriority, getMinRotationToSort, isCollegeBasketball } from '@/rules'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'

export type EventsById = Readonly<Record<string, EventRecord>>
export type Favorites = Readonly<Record<string, boolean>>

/** Events under one title; the league's ordinary ones stand under "default". */
export type EventSection = { title: string; data: readonly number[] }

export const DEFAULT_SECTION = 'default'

type ToSections = (lid: number, events: EventsById, favorites: Favorites) => EventSection[]

function orderEvents(events: EventsById, favorites: Favorites, isEarlierFirst: boolean): EventRecord[] {
  const early = isEarlierFirst ? ['writeingame'] : []
  const order = [getEventStatusPriority, ...early, 'dt', getMinRotationToSort, 'eid']
  return partition(sortBy(Object.values(events), order), ({ eid }) => favorites[eid]).flat()
}

const toIds = (events: readonly EventRecord[]) => events.map(({ eid }) => eid)

/** A league's events in one section: running games first, and favourites before all others. */
export const getOneSection: ToSections = (_, events, favorites) => [
  { title: DEFAULT_SECTION, data: toIds(orderEvents(events, favorites, false)) },
]

/** A rule for each of the tournaments' teams, some 100, is tried on each game at each new order. */
const readRules = memoize(({ groups }: LeagueGrouping) =>
  groups.flatMap(({ name, rules }) =>
    Object.entries(rules).map(([path, value]) => ({ name, path: toPath(path), value })),
  ),
)

function findTitle(event: EventRecord, grouping: LeagueGrouping): string {
  const { startDate, endDate, defaultName } = grouping
  const ordinary = defaultName ?? DEFAULT_SECTION
  const start = event.dt ?? 0
  if (start < startDate || (endDate && start > endDate)) return ordinary
  const addressed = { ...event, participants: keyBy(event.participants, 'partid') }
  return readRules(grouping).find(({ path, value }) => get(addressed, path) === value)?.name ?? ordinary
}

/** The same order, with sections of their own for a college league's tournaments. */
export const getSections: ToSections = (lid, events, favorites) => {
  const all = orderEvents(events, favorites, USE_WRITEINGAME_SORTING && isCollegeBasketball(lid))
  const grouping = CUSTOM_LEAGUE_GROUPS[lid]
  if (!grouping || !all.length) return [{ title: DEFAULT_SECTION, data: toIds(all) }]

  const byTitle = groupBy(all, (event) => findTitle(event, grouping))
  // Titles of no group, that is the ordinary events, come first.
  const titles = sortBy(Object.keys(byTitle), (title) => grouping.groups.findIndex(({ name }) => name === title))
  return titles.map((title) => ({ title, data: toIds(byTitle[title]) }))
}

/** Whether both hold the same games in the same places. Most games are the very same record: one price changed. */
function hasSameOrder(held: EventsById, events: EventsById): boolean {
  const eids = Object.keys(events)
  const isSame = (eid: string) =>
    held[eid] === events[eid] || (held[eid]?.es === events[eid].es && held[eid].dt === events[eid].dt)
  return eids.length === Object.keys(held).length && eids.every((eid) => eid in held && isSame(eid))
}

type Organized = { events: EventsById; favorites: Favorites; sections: EventSection[] }

/**
 * Orders leagues for as long as a list lives. Prices change many times a second and leave the order alone: only other
 * events, statuses, starts or favourites give new sections.
 */
export function createOrganizer(toSections: ToSections): ToSections {
  const held = new Map<number, Organized>()
  return (lid, events, favorites) => {
    const last = held.get(lid)
    const hasSameFavorites = last?.favorites === favorites
    if (last && hasSameFavorites && last.events === events) return last.sections
    const isSame = last && hasSameFavorites && hasSameOrder(last.events, events)
    const sections = isSame ? last.sections : toSections(lid, events, favorites)
    held.set(lid, { events, favorites, sections })
    return sections
  }
}

const NO_EVENTS: EventsById = {}

/** The sections of each league, which stay the same objects while only prices and scores change. */
export function useEventSections(
  lids: readonly number[],
  readEvents: (state: RootState, lid: number) => EventsById | undefined,
  toSections = getSections,
): EventSection[][] {
  const [organize] = useState(() => createOrganizer(toSections))
  return useShownSelector(
    (state: RootState) => lids.map((lid) => organize(lid, readEvents(state, lid) ?? NO_EVENTS, state.favorites.events)),
    shallowEqual,
  )
}
