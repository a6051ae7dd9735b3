/*
 * Turns a league's configuration into the lists of markets that the odds tabs show. Groups are
 * walked in the order of the configuration, and within a group the types may be sorted again, by
 * sport. The titles made here end with the period in parentheses, which withoutParentheses relies
 * on to take them off again.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { BASEBALL, FOOTBALL, HOCKEY, TENNIS } from '@/rules'
import type { LeagueConfig, MarketTypeConfig, SingleMarketConfig } from '@/services/routing/types'

const FUTURES = 'futures'
const MERGED = 'merged'

const MONEY_LINE_FIRST: readonly Maybe<number>[] = [FOOTBALL, HOCKEY, TENNIS, BASEBALL]
const ORDER = ['winner', 'money', 'total']

const toRank = ({ name }: MarketTypeConfig): number => {
  // Winner gives 0, money 1, total 2, and anything else, a missing name too, 3. The sort is
  // stable, so types of equal rank keep their configured order.
  const place = ORDER.indexOf(name?.toLowerCase() ?? '')
  return place < 0 ? ORDER.length : place
}

function toTitle(type: string | undefined, group: string): string {
  // Type "Money" of group "Game" becomes "Moneyline (FULL GAME)"; "Spread" of "1H" becomes "Spread
  // (1H)".
  const market = type?.toLowerCase() === 'money' ? 'Moneyline' : type
  return `${market ?? ''} (${group.toLowerCase() === 'game' ? 'FULL GAME' : group})`
}

/** The markets of a game, period after period, each named with its period. */
export function listGameMarkets(league: LeagueConfig | undefined, spid: Maybe<number>): SingleMarketConfig[] {
  return Object.entries(league?.marketGroups ?? {}).flatMap(([groupKey, { name: group, marketTypes }]) => {
    if (groupKey === FUTURES) return []
    const types = Object.entries(marketTypes).flatMap(([key, type]) => (key === MERGED ? [] : [type]))
    // Sorting in place leaves the store's configuration alone, since flatMap has just made this
    // array.
    if (MONEY_LINE_FIRST.includes(spid)) types.sort((a, b) => toRank(a) - toRank(b))
    return types.map((type) => ({ ...(type as SingleMarketConfig), name: toTitle(type.name, group) }))
  })
}

export const listGameProps = (league: LeagueConfig | undefined) =>
  Object.values(league?.marketPages?.gameProps?.marketTypes ?? {}) as SingleMarketConfig[]

/** The market's own screen needs no word for the whole game, and names other periods without their parentheses. */
export const withoutParentheses = (name = ''): string => name.replace('(FULL GAME)', '').replace(/\(([^)]*)\)/g, '$1')
