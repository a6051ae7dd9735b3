import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { LeagueConfig, SingleMarketConfig } from '@/services/routing/types'
import type { RootState } from '../store'

type Pages = Pick<LeagueConfig, 'marketPages'>

/** A league's player props, then its game props; of a market that is on both pages, the latter's record. */
function listPropMarkets(league?: Pages): SingleMarketConfig[] {
  const { playerProps, gameProps } = league?.marketPages ?? {}
  return Object.values({ ...playerProps?.marketTypes, ...gameProps?.marketTypes }) as SingleMarketConfig[]
}

export function usePropMarkets(lid: number | null | undefined): SingleMarketConfig[] {
  const league = useSelector(({ types }: RootState) => types.data[lid ?? ''])
  return useMemo(() => listPropMarkets(league), [league])
}
