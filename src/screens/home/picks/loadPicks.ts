import type { EventRecord } from 'corvane-data-formatter/wire'
import { hasFailed, isQuiet, noteQuiet, type CancelToken } from '@/platform/http'
import { startOfDayInZone } from '@/platform/zonedDates'
import { MONEY_MTID_FOR_WLP } from '@/rules'
import { awaitPicks, getPicksByEvent, getPicksEvents, getPicksLeagueEvents } from '@/state/actions'
import { getFFDate } from '@/state/fastForwardDay'
import { getRankIdty, toHomeFirst } from '@/state/picksQuery'
import type { AppDispatch } from '@/state/store'
import type { LeagueListItem } from '../types'
import type { PicksArgs } from './useArgs'

type Leagues = readonly LeagueListItem[]
type EventsByLeague = Readonly<Record<string, Readonly<Record<string, EventRecord>>>>

const toPeriod = ({ season, timezone, date, isLeagueBySeason }: PicksArgs) => ({
  season,
  timezone,
  startDate: date,
  isLeagueBySeason,
})

const toLeagueToAsk = ({ lid, spid = 0 }: LeagueListItem, { marketTypeByLeague }: PicksArgs) => ({
  lid,
  spid,
  mtid: [marketTypeByLeague[lid]?.mtid ?? 0].flat(),
  identities: [MONEY_MTID_FOR_WLP],
})

/** Asks for the picks of all leagues with events. Gives back those whose picks didn't come. */
async function loadLeaguePicks(
  { marketGroupByLeague, date, timezone }: PicksArgs,
  leagues: Leagues,
  eventsByLeague: EventsByLeague,
  dispatch: AppDispatch,
  token: CancelToken,
): Promise<Leagues> {
  const answers = await Promise.all(
    leagues.map(async ({ lid }) => {
      const events = Object.values(eventsByLeague[lid] ?? {})
      if (!events.length) return true
      const [first] = events
      const query = {
        lid,
        mtid: Object.values(marketGroupByLeague[lid]?.marketTypes ?? {}).flatMap(({ mtid }) => mtid),
        seid: first.seid ?? undefined,
        rankIdty: getRankIdty(first, date, timezone),
        events: events.map((event) => ({
          eid: event.eid,
          partids: toHomeFirst(event).flatMap(({ partid }) => partid ?? []),
        })),
      }
      // Without a state to look into it asks also for picks that are held.
      const picks = await getPicksByEvent(query, token)(dispatch, () => undefined)
      return lid in picks
    }),
  )
  return leagues.filter((_, index) => !answers[index])
}

type PicksLoad = {
  args: PicksArgs
  leagues: Leagues
  /** Whether the list may move to the first day with events. */
  fastForward: boolean
}

/** Fills the picks slice. `date` is the day to show, `failed` the leagues that didn't load. */
export async function loadPicks({ args, leagues, fastForward }: PicksLoad, dispatch: AppDispatch, token: CancelToken) {
  const { date, timezone, isSingleSport } = args
  const asked = leagues.map((league) => toLeagueToAsk(league, args))
  const eventsByLeague = await dispatch(
    getPicksEvents({ ...toPeriod(args), leagues: asked, fastForward, isSingleSport }, token),
  )
  if (hasFailed(token)) return { date, failed: leagues }

  if (fastForward) {
    const events = Object.values(eventsByLeague).flatMap((byId) => Object.values(byId))
    const found = getFFDate(
      date,
      events.map(({ dt }) => startOfDayInZone(dt ?? date, timezone)),
    )
    // The list moves there and loads that day, picks and all.
    if (found !== date) return { date: found, failed: [] }
  }
  return { date, failed: await loadLeaguePicks(args, leagues, eventsByLeague, dispatch, token) }
}

/** Loads one league again, after its socket missed too much. */
export async function reloadLeague(
  args: PicksArgs,
  league: LeagueListItem,
  dispatch: AppDispatch,
  token: CancelToken,
): Promise<void> {
  const events = await dispatch(getPicksLeagueEvents({ ...toPeriod(args), ...toLeagueToAsk(league, args) }, token))
  if (hasFailed(token)) return
  // The wait ends with the picks, and not with their failure: the league would say that it has no games.
  if (!isQuiet(token)) dispatch(awaitPicks(league.lid))
  noteQuiet(token)
  await loadLeaguePicks(args, [league], events, dispatch, token)
}
