import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { useSelector } from 'react-redux'
import type { RootState } from '@/state/store'
import { getMarketIds } from './requestAtsStatistics'

/** By what the statistics of a game are told apart: the league's game markets, and the week where it plays by week. */
export function useEventIdentities(event: Maybe<EventRecord>) {
  const gameMarkets = useSelector(({ types }: RootState) => types.data[event?.lid ?? '']?.marketGroups?.game)
  const eventGroupIdty = useSelector(({ seasons }: RootState) => {
    const season = seasons.seasonsByLeague[event?.lid ?? '']?.[event?.seid ?? '']
    return season?.eventGroups?.[event?.eventGroup?.egid ?? '']?.idty || null
  })
  return { marketTypes: getMarketIds(gameMarkets), eventGroupIdty }
}
