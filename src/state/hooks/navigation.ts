/*
 * Opens screens and keeps the pile of opened ones from growing without end. `useNavigate` replaces
 * the library's `navigate` with one that asks `trimRoutes` whether to rebuild the stack or simply
 * to open the screen; `useMarketNavigation` goes through it, while `useNavigateToRoot` resets the
 * stack directly.
 */
import { useNavigation, type NavigationProp, type NavigationState, type PartialState } from '@react-navigation/native'
import { useCallback, useMemo } from 'react'
import { OPENED_SCREENS_LIMIT, USE_INFINITE_MODALS } from '@/platform/featureFlags'
import { HOME_SCREEN } from '@/rules'
import type { MarketRouteParams, Navigate, RouteName, RouteParams } from '../routes'

type Params = Record<string, unknown>
type Navigation = NavigationProp<RouteParams>

type AppNavigation = Omit<Navigation, 'navigate'> & { navigate: Navigate }

type Route = NavigationState['routes'][number]
/**
 * A reset takes a partial state: new routes may come without a key, which the library then gives
 * them.
 */
type Trimmed = PartialState<NavigationState<RouteParams>>

/** The routes left below a new one where opened screens pile up; undefined where there is nothing to trim. */
export function trimRoutes(routes: readonly Route[]): Route[] | undefined {
  const isFull = routes.length >= OPENED_SCREENS_LIMIT
  const top = routes.at(-1)?.params as Params | undefined
  // The length is tested first, so `routes[0]` isn't read from an empty list.
  if (!isFull || routes[0].name !== HOME_SCREEN || !top?.shouldReset) return undefined
  // With a limit of 4, `slice(-2)` keeps the last two: home, a, b, c become home, b, c, and the
  // new screen makes four again.
  return [routes[0], ...routes.slice(2 - OPENED_SCREENS_LIMIT)]
}

/** The screen's navigation, with the app's own `navigate`. */
export function useNavigate(): AppNavigation {
  const navigation = useNavigation<Navigation>()
  return useMemo(
    () => ({
      ...navigation,
      navigate(name, ...[params]) {
        console.log(`Navigating to: ${name}`)
        const open = navigation.navigate as (name: RouteName, params: object) => void
        const kept = USE_INFINITE_MODALS ? trimRoutes(navigation.getState()?.routes ?? []) : undefined
        // `kept.length` is the index of the new route, which comes right after the kept ones and
        // so gets the focus.
        if (kept) navigation.reset({ index: kept.length, routes: [...kept, { name, params }] } as Trimmed)
        else open(name, { ...params, shouldReset: true })
      },
    }),
    [navigation],
  )
}

interface Resettable {
  getState: () => NavigationState | undefined
  reset: (state: { index: number; routes: { name: RouteName; params: object }[] }) => void
}

/** Closes everything above the first screen, which learns of it by a new `lastReset`. */
export function useNavigateToRoot(navigation: Resettable): () => void {
  return useCallback(() => {
    const root = navigation.getState()?.routes[0]
    if (root)
      navigation.reset({ index: 0, routes: [{ name: root.name as RouteName, params: { lastReset: Date.now() } }] })
  }, [navigation])
}

type MarketToOpen = Omit<MarketRouteParams, 'showDropdown'> & { bettingOptions: readonly unknown[] }

const MOST_OPTIONS_SIDE_BY_SIDE = 3

export function useMarketNavigation(): (market: MarketToOpen) => void {
  const { navigate } = useNavigate()
  return useCallback(
    ({ market, bettingOptions, ...params }) => {
      // Props of players get the dropdown however few their options are; other markets get it from
      // four options on.
      const showDropdown =
        Boolean(market.marketGroup?.includes('eventPlayer')) || bettingOptions.length > MOST_OPTIONS_SIDE_BY_SIDE
      navigate('market', { ...params, market, showDropdown })
    },
    [navigate],
  )
}
