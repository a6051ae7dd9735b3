import type { LineRecord } from 'corvane-data-formatter/wire'
import { useDispatch, useStore } from 'react-redux'
import { getLineHistory } from '@/state/actions'
import { useLoad } from '@/state/hooks'
import type { LinesByMarketAndBook } from '@/state/slices/lineHistoryReducer'
import type { AppDispatch, RootState } from '@/state/store'
import type { FuturesMarket, FuturesOption } from './futuresMarket'

export type HistoryChoice = Pick<FuturesMarket, 'eid' | 'market' | 'asksForEntity'> & {
  option: FuturesOption | undefined
  /** The sportsbook's account. */
  paid: number | undefined
}

type HeldHistory = Partial<Pick<RootState['lineHistory'], 'lineHistory' | 'openers'>>

/** Neither the store nor an answer tells events and entities apart: "Over" is one participant for all players. */
export function findHistory({ lineHistory, openers }: HeldHistory, choice: HistoryChoice) {
  const { eid, market, option, paid, asksForEntity } = choice
  const { partid, entrid } = option ?? {}
  const find = (held: LinesByMarketAndBook = {}) =>
    (held[String(market.mtid)]?.[paid ?? '']?.[partid ?? ''] ?? []).filter((line) => Number(line.eid) === eid)
  const isOfEntity = (line: LineRecord) => entrid === undefined || Number(line.entrid) === entrid
  const lines = find(lineHistory)
  return {
    // The participant of a competition is its option already.
    lines: asksForEntity ? lines.filter(isOfEntity) : lines,
    opener: find(openers).find(isOfEntity),
  }
}

/**
 * How a sportsbook's price of an option moved, at first as far as the store knows. Another option or sportsbook needs
 * another `key`.
 */
export function useOptionHistory(choice: HistoryChoice) {
  const store = useStore<RootState>()
  const dispatch = useDispatch<AppDispatch>()
  const { eid, market, option, paid, asksForEntity } = choice
  const { data, loading } = useLoad(
    'getLineHistory',
    findHistory(store.getState().lineHistory, choice),
    async (token) => {
      if (!option || !paid) return findHistory({}, choice)
      const entity = asksForEntity && option.entrid ? { entrids: [option.entrid] } : {}
      const query = { eid, mtid: Number(market.mtid), paid, partid: [option.partid], ...entity }
      return findHistory(await dispatch(getLineHistory(query, token)), choice)
    },
  )
  return { ...data, loading: loading && !data.lines.length }
}
