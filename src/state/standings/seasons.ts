import type { Maybe } from 'corvane-data-formatter/wire'
import { isLeagueWithGroups } from '@/rules'
import type { EventGroup, Season } from '../slices/seasonsReducer'
import { NCAAF_WEEK_1_ID, NFL_WEEK_1_ID } from './atsStatKeys'

type Listed<Item> = readonly Item[] | Readonly<Record<string, Item>>

type AnySeason = Omit<Season, 'eventGroups'> & { eventGroups?: Maybe<Listed<EventGroup>> }

/** The seasons of one league. */
export type Seasons = Maybe<Listed<AnySeason>>

/** A season with its weeks in order. */
type OrderedSeason = Omit<Season, 'eventGroups'> & { eventGroups: EventGroup[] }

const sortByOrd = <Item extends { ord: number }>(items: Maybe<Listed<Item>>): Item[] =>
  Object.values<Item>(items ?? {}).sort((a, b) => a.ord - b.ord)

/** The newest season comes first. */
export const sortSeasonsByOrd = (seasons: Seasons): OrderedSeason[] =>
  sortByOrd(seasons).map((season) => ({ ...season, eventGroups: sortByOrd(season.eventGroups) }))

const FIRST_WEEKS = [NFL_WEEK_1_ID, NCAAF_WEEK_1_ID]

/** In leagues that play by week a season counts as begun once its first week is over. */
const hasBegun = ({ lid, eventGroups }: OrderedSeason, now: number): boolean =>
  eventGroups.some(({ egid, egnam, startDate, endDate }) =>
    isLeagueWithGroups(lid)
      ? endDate && endDate < now && FIRST_WEEKS.includes(egid)
      : egnam && !egnam.includes('PRE') && startDate && startDate <= now,
  )

/** The newest season that has begun, else the first in order; an empty record without seasons. */
export function getCurrentSeason(seasons: Seasons): Partial<OrderedSeason> {
  const ordered = sortSeasonsByOrd(seasons)
  const now = Date.now()
  return ordered.find((season) => hasBegun(season, now)) ?? ordered[0] ?? {}
}

/** The first season with a week that isn't over, else the first in order. */
export function getUpcomingSeason(seasons: Seasons): OrderedSeason | undefined {
  const ordered = sortSeasonsByOrd(seasons)
  const now = Date.now()
  return ordered.find(({ eventGroups }) => eventGroups.some(({ endDate }) => endDate && endDate >= now)) ?? ordered[0]
}

/** The season before the given one; the newest one when the given one isn't known. */
export function getPrevSeid(seid: Maybe<number>, seasons: Seasons): number | undefined {
  const ordered = sortSeasonsByOrd(seasons)
  return ordered[ordered.findIndex((season) => season.seid === seid) + 1]?.seid
}
