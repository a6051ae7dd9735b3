/*
 * Brings the league configuration and the settings of today's page into the store. getTypes asks
 * requestRouting for the routing document, which falls back on a built-in copy when the published
 * one is slow, unusable or has no known site; it then drops hidden leagues, adds merged markets
 * and stores the result by lid. A published document that arrives late goes through the same
 * formatting, unless it equals the copy. getTodayCMS is independent of this and arranges its own
 * later retry.
 */
import isEqual from 'lodash/isEqual'
import type { Dispatch } from '../slices/createReducer'
import { addresses, appConfig, type Environment } from '@/platform/config'
import { HIDDEN_LEAGUES, USE_LOCAL_ROUTING } from '@/platform/featureFlags'
import { getText } from '@/platform/http'
import { askAgain } from '@/platform/retryLater'
import {
  GET_CMS_LEAGUES,
  GET_CMS_LEAGUES_FAILURE,
  GET_CMS_LEAGUES_SUCCESS,
  GET_TYPES,
  GET_TYPES_FAILURE,
  GET_TYPES_SUCCESS,
} from '../actionTypes/typesActionTypes'
import { askProduct } from '@/services/requests/askProduct'
import { orCopy } from '@/services/orCopy'
import { sendQueryFailure } from '@/services/queryFailure'
import { builtInRouting } from '@/services/routing/builtInRouting'
import type {
  LeagueConfig,
  MarketGroupConfig,
  MarketTypeConfig,
  PageConfig,
  RoutingConfig,
} from '@/services/routing/types'

/** Start-up waits for the leagues; the built-in document does as well. */
const PATIENCE = 2500
/**
 * In milliseconds, like PATIENCE: the request may run for 30 s although the copy is given after
 * 2.5 s, so a slow document can still reach onLate.
 */
const LONGEST_WAIT = 30_000

/**
 * Only the nfl pages are checked, so null, a list or a document without nfl is refused, but damage
 * elsewhere shows up later, in the formatting.
 */
const isRouting = (document: unknown): document is RoutingConfig =>
  Boolean((document as RoutingConfig | null)?.nfl?.marketPages)

/** `onLate` takes the published document when it comes after the built-in one was given. */
export async function requestRouting(onLate: (routing: RoutingConfig) => void = () => {}): Promise<RoutingConfig> {
  if (USE_LOCAL_ROUTING) return builtInRouting
  const onFailed = (error: unknown) => sendQueryFailure({}, error, 'requestRouting', String(appConfig.routing))
  const environment = (appConfig.ENV ?? 'prod').toLowerCase()
  const site = addresses.site[environment as Environment]
  if (!site) {
    onFailed(new Error(`No site is known for the environment "${environment}"`))
    return builtInRouting
  }
  const ask = async () => {
    const document: unknown = JSON.parse(await getText(`${site}/routing`, { timeout: LONGEST_WAIT }))
    // A refused document is swapped for the same builtInRouting object without a report, and
    // storeLate then finds it equal and does nothing.
    return isRouting(document) ? document : builtInRouting
  }
  return orCopy(ask, { copy: builtInRouting, patience: PATIENCE, onLate, onFailed })
}

/**
 * The first type marked as default wins, group by group. With none marked it is the first slug of
 * the first group, and with no groups it is undefined.
 */
function findDefaultKey(groups: MarketGroupConfig[]): string | undefined {
  for (const { marketTypes } of groups) {
    const marked = Object.keys(marketTypes).find((slug) => marketTypes[slug].isDefault)
    if (marked) return marked
  }
  return groups.length ? Object.keys(groups[0].marketTypes)[0] : undefined
}

function addMerged(group: MarketGroupConfig, defaultKey: string): MarketGroupConfig {
  // The computed key picks the default market: with mtid 83 for it and 402 for total, merged gets
  // [83, 402]. A period that lacks either is returned as it was.
  const { [defaultKey]: main, total } = group.marketTypes
  if (!main || !total) return group
  const merged: MarketTypeConfig = {
    key: 'merged',
    name: 'Merged',
    format: main.format,
    mtid: [main.mtid as number, total.mtid as number],
  }
  return { ...group, marketTypes: { ...group.marketTypes, merged } }
}

/** The league with a type "Merged" in every period that has both the league's default market and a total. */
function withMergedMarkets(league: LeagueConfig): LeagueConfig {
  const marketGroups = league.marketGroups as Record<string, MarketGroupConfig>
  const defaultKey = findDefaultKey(Object.values(marketGroups))
  if (!defaultKey) return league
  const groups = Object.entries(marketGroups).map(([slug, group]) => [slug, addMerged(group, defaultKey)])
  // The league and its groups are copied, not changed in place, so builtInRouting stays fit for
  // the comparison in storeLate.
  return { ...league, marketGroups: Object.fromEntries(groups) }
}

type LeagueConfigs = Record<string, LeagueConfig>

function toLeagueConfigs(routing: RoutingConfig): LeagueConfigs {
  const leagues: LeagueConfigs = {}
  for (const league of Object.values(routing)) {
    if (typeof league.lid === 'string' || HIDDEN_LEAGUES.includes(league.lid)) continue
    leagues[league.lid] = withMergedMarkets(league)
  }
  return leagues
}

export const getTypes =
  () =>
  async (dispatch: Dispatch): Promise<LeagueConfigs> => {
    dispatch({ type: GET_TYPES })
    // A throw in the formatting comes before the dispatch, so one unreadable league means that
    // none are stored.
    const store = (routing: RoutingConfig) => {
      const payload = toLeagueConfigs(routing)
      dispatch({ type: GET_TYPES_SUCCESS, payload })
      return payload
    }
    const report = (error: unknown) => sendQueryFailure({}, error, 'getTypes', 'Formatting the types')
    const storeLate = (routing: RoutingConfig) => {
      // Other leagues than the held ones would draw every list anew, so equal ones are left alone.
      if (isEqual(routing, builtInRouting)) return
      try {
        store(routing)
      } catch (error) {
        // The leagues that are held stay, and another try would bring the same document.
        report(error)
      }
    }
    try {
      return store(await requestRouting(storeLate))
    } catch (error) {
      dispatch({ type: GET_TYPES_FAILURE })
      report(error)
      return {}
    }
  }

export const getPageConfig = `{ getPageConfig(name: <name>) { title lids showCalendar marketGroupLeague } }`

export const getTodayCMS =
  () =>
  async (dispatch: Dispatch): Promise<PageConfig> => {
    dispatch({ type: GET_CMS_LEAGUES })
    const variables = { name: 'todays-page' }
    const load = async () => {
      const pages = await askProduct<PageConfig[]>('getPageConfig', getPageConfig, variables)
      const payload = pages?.[0] ?? {}
      dispatch({ type: GET_CMS_LEAGUES_SUCCESS, payload })
      return payload
    }
    try {
      // Without the await, a rejection would bypass the catch below.
      return await load()
    } catch (error) {
      dispatch({ type: GET_CMS_LEAGUES_FAILURE })
      // load dispatches the success itself, so a later try that works updates the store although
      // the caller has long had its {}.
      askAgain(load)
      sendQueryFailure(variables, error, 'getScreenConfig', 'getPageConfig({ name: "todays-page" })')
      return {}
    }
  }
