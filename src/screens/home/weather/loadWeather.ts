/*
 * Loads a league's weather in two steps that depend on each other, as the forecasts are asked for
 * with the records of the games. Nothing is returned: callers read the outcome from the store. One
 * token serves both requests and tells after the first whether to go on.
 */
import { hasFailed, type CancelToken } from '@/platform/http'
import { MONEY_MTID_FOR_WLP } from '@/rules'
import { getWeatherByLeague, getWeatherEvents } from '@/state/actions'
import type { AppDispatch } from '@/state/store'
import type { ListArgs } from '../leagueTabKit/listArgs'
import type { LeagueListItem, MarketType } from '../types'

type WeatherLoad = { args: ListArgs; league: LeagueListItem; mtid: MarketType['mtid'] }

/** Fills the weather slice: the games, and then the forecast of each. */
export async function loadWeather({ args, league, mtid }: WeatherLoad, dispatch: AppDispatch, token: CancelToken) {
  const { lid, spid = 0 } = league
  const { season, timezone, date, isLeagueBySeason } = args
  // `[mtid].flat()` accepts one id or a list of them: 5 and [5] both become [5].
  const eventsByLeague = await dispatch(
    getWeatherEvents(
      {
        lid,
        spid,
        mtid: [mtid].flat(),
        identities: [MONEY_MTID_FOR_WLP],
        season,
        timezone,
        startDate: date,
        isLeagueBySeason,
      },
      token,
    ),
  )
  // Games that didn't come aren't games without a forecast.
  if (hasFailed(token)) return
  // A league without games gives an empty list here, not an error.
  await dispatch(getWeatherByLeague({ lid, timezone, events: Object.values(eventsByLeague[lid] ?? {}) }, token))
}
