/*
 * Loads the seasons of several leagues, with one request for each league, and reshapes them into
 * maps keyed by `seid`. `getSeasons` first reads the store to find which leagues need asking, then
 * sends their requests side by side and turns each answer into seasons with `toSeasons`. One
 * success action carries the leagues that answered and a failure action names the rest, so a
 * single bad league does not spoil the others.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import { noteQuiet, type CancelToken } from '@/platform/http'
import { dayOffsetHoursInZone } from '@/platform/zonedDates'
import { seasonWeeks } from '@/rules'
import { seasonsQuery } from '@/services/queries/reference'
import { readRows } from '@/services/readEvents'
import { GET_SEASONS, GET_SEASONS_FAILURE, GET_SEASONS_SUCCESS } from '../actionTypes/seasonsActionTypes'
import type { ByLeague } from '../slices/leagueMaps'
import type { EventGroup, Season } from '../slices/seasonsReducer'
import type { RootState } from '../store'
import { askOdds } from '@/services/requests/askOdds'
import { runLoad } from './runLoad'

interface ServiceWeek {
  egid: number
  nam: string
  sdt: number
  edt: number
  hl: boolean
}

interface ServiceSeason {
  seid: number
  lid: number
  senam?: Maybe<string>
  isCurrent: boolean
  eventGroups?: Maybe<Maybe<ServiceWeek>[]>
}

type Seasons = Record<string, Season>

/**
 * The league's own table of weeks wins over the service's text. A week it does not list keeps
 * `nam` as name and identity, and its position as order: the third by start date gets `ord` 2.
 */
const toEventGroup = (lid: number, { egid, nam, sdt, edt, hl }: ServiceWeek, position: number): EventGroup => {
  const week = seasonWeeks[lid]?.[nam]
  return {
    egid,
    hasLines: hl,
    startDate: sdt,
    endDate: edt,
    ord: week?.ord ?? position,
    egnam: week?.name ?? nam,
    idty: week?.idty ?? nam,
  }
}

/**
 * Weeks are sorted by start before their positions are counted. Seasons without weeks go before
 * `ord` is given, so it has no gaps: of three seasons with an empty second one, the others get 0
 * and 1.
 */
function toSeasons(lid: number, rows: Maybe<readonly Maybe<ServiceSeason>[]>): Seasons {
  const seasons: Seasons = {}
  readRows(rows)
    .map((season) => ({ ...season, weeks: readRows(season.eventGroups).sort((a, b) => a.sdt - b.sdt) }))
    .filter(({ weeks }) => weeks.length)
    .forEach(({ seid, senam, isCurrent, weeks, ...season }, ord) => {
      // The short name is the part before the first hyphen: "21-22" gives "21". A name without a
      // hyphen stays whole.
      const fullSenam = senam ?? ''
      seasons[seid] = {
        seid,
        lid: season.lid,
        isCurrent,
        senam: fullSenam.split('-')[0],
        fullSenam,
        ord,
        eventGroups: Object.fromEntries(weeks.map((week, position) => [week.egid, toEventGroup(lid, week, position)])),
      }
    })
  return seasons
}

/**
 * An empty map counts as not held, so a league that answered with no seasons is asked for again.
 */
const isHeld = (seasons?: Seasons): boolean => Boolean(seasons && Object.keys(seasons).length)

interface SeasonsRequest {
  timezone: string
  lids: readonly number[]
  /** Asks also for seasons that are held, and behind these: new weeks open for bets, and others begin. */
  isRenewal?: boolean
}

/** Asks for the seasons of those leagues that hold none; a league that fails is asked for again by the next call. */
export const getSeasons =
  ({ timezone, lids, isRenewal }: SeasonsRequest, cancelToken: CancelToken) =>
  async (dispatch: Dispatch, getState: () => RootState): Promise<ByLeague<Seasons>> => {
    const { seasonsByLeague } = getState().seasons
    const missing = lids.filter((lid) => isRenewal || !isHeld(seasonsByLeague[lid]))
    // Nothing is dispatched here, and the result covers all `lids`. After a load it holds only
    // leagues that were asked and answered.
    if (!missing.length) return Object.fromEntries(lids.map((lid) => [lid, seasonsByLeague[lid]]))

    // Has to come before `runLoad`, which checks just once, at its start, whether the token is
    // quiet.
    if (isRenewal) noteQuiet(cancelToken)
    const load = {
      start: { type: GET_SEASONS, payload: missing },
      failure: { type: GET_SEASONS_FAILURE, payload: missing },
      report: [{ lids: missing, timezone }, 'getSeasons', 'seasonsQuery'],
    } as const
    return runLoad<ByLeague<Seasons>>(dispatch, load, cancelToken, {}, async () => {
      const timezoneOffset = dayOffsetHoursInZone(Date.now(), timezone)
      // `allSettled` waits for every league and keeps the good answers when one request rejects;
      // `Promise.all` would lose them.
      const answers = await Promise.allSettled(
        missing.map(async (lid) => {
          type Answer = { seasonTeams: Maybe<ServiceSeason>[] }
          const { seasonTeams } = await askOdds<Answer>(seasonsQuery, { lid, timezoneOffset }, cancelToken)
          return toSeasons(lid, seasonTeams)
        }),
      )
      const answered: ByLeague<Seasons> = {}
      answers.forEach((answer, index) => {
        if (answer.status !== 'fulfilled') return
        const lid = missing[index]
        // An empty answer does not replace seasons that were held when the load began. If none
        // were held, the empty map is stored, so the league still counts as answered.
        answered[lid] = isHeld(answer.value) ? answer.value : (seasonsByLeague[lid] ?? answer.value)
      })
      dispatch({ type: GET_SEASONS_SUCCESS, payload: answered })

      // The success names only leagues that answered; the others would seem to load for ever.
      const failed = missing.filter((lid) => !answered[lid])
      if (failed.length) dispatch({ type: GET_SEASONS_FAILURE, payload: failed })
      return answered
    })
  }
