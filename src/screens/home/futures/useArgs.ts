import { useReducer } from 'react'
import { useSelector } from 'react-redux'
import { useEffectWithoutMount } from '@/state/hooks'
import type { RootState } from '@/state/store'
import type { LeagueListItem, LeagueMetadata, MarketType } from '../types'

type HeldArgs = {
  /** The menu entry that the arguments were made for. */
  id: number | string
  /** The region that they were made for. */
  region: string
  league: LeagueListItem | undefined
  marketTypes: readonly MarketType[]
  /** Absent where the leagues have no futures. */
  marketType: MarketType | undefined
  /** Counts the changes: each starts a load. */
  lastArgsUpdate: number
}

type ArgsSource = { metadata: LeagueMetadata; region: string }

type ArgsAction =
  | { type: 'SET_METADATA' }
  | { type: 'SET_REGION' }
  | { type: 'SET_LEAGUE'; league: LeagueListItem }
  | { type: 'SET_MARKET_TYPE'; marketType: MarketType }

function toInitialArgs({ metadata, region }: ArgsSource): HeldArgs {
  const { id, leagues, marketGroups } = metadata
  const configured = Object.values(marketGroups.futures?.marketTypes ?? {})
  const marketTypes = configured.map(({ nam, ...type }) => ({ ...type, name: nam }))
  return { id, region, league: leagues[0], marketTypes, marketType: marketTypes[0], lastArgsUpdate: 1 }
}

function reduceArgs(args: HeldArgs, action: ArgsAction, source: ArgsSource): HeldArgs {
  const lastArgsUpdate = args.lastArgsUpdate + 1
  switch (action.type) {
    case 'SET_METADATA':
      return { ...toInitialArgs(source), lastArgsUpdate }
    case 'SET_REGION':
      return { ...args, region: source.region, lastArgsUpdate }
    case 'SET_LEAGUE':
      return { ...args, league: action.league, lastArgsUpdate }
    case 'SET_MARKET_TYPE':
      return { ...args, marketType: action.marketType, lastArgsUpdate }
  }
}

type ArgsInput = {
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list before the user's choice loads. */
  onCleanFutures: () => void
}

/** Which league's futures the tab shows, and in which market. */
export function useArgs({ metadata, scrollToTop, onCleanFutures }: ArgsInput) {
  const region = useSelector(({ settings }: RootState) => settings.region)
  const source: ArgsSource = { metadata, region }
  const [args, dispatch] = useReducer(
    (held: HeldArgs, action: ArgsAction) => reduceArgs(held, action, source),
    source,
    toInitialArgs,
  )
  // While drawing, so that no frame shows one league in another's market.
  if (args.id !== metadata.id) dispatch({ type: 'SET_METADATA' })
  else if (args.region !== region) dispatch({ type: 'SET_REGION' })

  useEffectWithoutMount(() => void scrollToTop(), [args.lastArgsUpdate])

  const choose = (action: ArgsAction) => {
    onCleanFutures()
    dispatch(action)
  }
  return {
    args,
    setLeague: (league: LeagueListItem) => choose({ type: 'SET_LEAGUE', league }),
    setMarketType: (marketType: MarketType) => choose({ type: 'SET_MARKET_TYPE', marketType }),
  }
}
