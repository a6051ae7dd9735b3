import type { Maybe } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { keepEqualParts } from '@/rules'
import { useEffectWithoutMount, useLoad } from '@/state/hooks'
import { useRefreshAfterGap } from '../eventScreenContexts'
import { getRecentResults, NO_RESULTS, type LimitDates, type RecentResultsState } from './loaders'
import type { MatchupArgs } from './matchupRequestArgs'

const FIRST_PAGE = 10
const NEXT_PAGE = 5

type Wanted = {
  /** How many games of each side. */
  count: number
  /** Those before these times, where the others are held. */
  limitDates?: LimitDates
}

/**
 * The last games of either side, and further ones behind them. One load brings both, so that a page never joins rows
 * that have given way. After a long gap all come anew, and as many as before: nothing below them moves.
 */
export function useRecentResults(args: MatchupArgs, timezone: string) {
  const [wanted, setWanted] = useState<Wanted>({ count: FIRST_PAGE })
  const {
    data: held,
    loading,
    refresh,
  } = useLoad('getRecentResults', { ...NO_RESULTS, wanted }, async (cancelToken) => {
    const { count, limitDates } = wanted
    const page = limitDates ? { limitDates, size: NEXT_PAGE } : { limitDates: [args.dt, args.dt] as const, size: count }
    const next = await getRecentResults(args, page, timezone, cancelToken)
    return (last) => ({ ...(limitDates ? joinPage(last, next) : keepEqualParts(last, next)), wanted })
  })
  useEffectWithoutMount(() => void refresh(), [wanted])
  useRefreshAfterGap(() => setWanted({ count: wanted.count }))

  const getLastDate = (partid: Maybe<number>) => held.data[String(partid)]?.at(-1)?.dt
  const getMoreResults = () => {
    const isCurrent = held.wanted === wanted
    setWanted({
      count: wanted.count + NEXT_PAGE,
      limitDates: isCurrent ? [getLastDate(args.topPartId), getLastDate(args.bottomPartId)] : undefined,
    })
  }
  const { data, haveMoreResults } = held
  return { data, haveMoreResults, loading, isLoadingMore: wanted.count > held.wanted.count, getMoreResults }
}

const joinPage = (held: RecentResultsState, { data, haveMoreResults }: RecentResultsState): RecentResultsState => ({
  data: Object.fromEntries(Object.entries(data).map(([id, rows]) => [id, [...(held.data[id] ?? []), ...rows]])),
  haveMoreResults,
})
