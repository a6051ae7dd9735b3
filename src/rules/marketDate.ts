import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { formatInZone } from '@/platform/zonedDates'

type SeasonName = { senam?: Maybe<string>; fullSenam?: Maybe<string> }

/** "2023-2024" for a season that the service calls "2023-24". */
function getSeasonName({ senam, fullSenam }: SeasonName): string {
  return senam && fullSenam?.includes('-') ? `${senam}-${Number(senam) + 1}` : (senam ?? '')
}

interface MarketDateInput {
  event: Pick<EventRecord, 'dt' | 'seid'>
  seasons: Readonly<Record<string, SeasonName | undefined>>
  timezone: string
  /** Props and futures belong to a season, all others to the start of a game. */
  isOfSeason: boolean
}

/** What the header of a market or of one of its prices tells of the time. */
export function getMarketDate({ event: { dt, seid }, seasons, timezone, isOfSeason }: MarketDateInput): string {
  const format = (pattern: string) => (dt ? formatInZone(dt, pattern, timezone) : '')
  if (!isOfSeason) return format('MMM D, YYYY h:mm A zz')
  return getSeasonName(seasons[seid ?? ''] ?? {}) || format('YYYY')
}
