import type { LineRecord } from 'corvane-data-formatter/wire'
import { useDispatch, useSelector } from 'react-redux'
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

/** The store doesn't tell events and entities apart: "Over" is one participant for all players. */
export function findHistory({ lineHistory, openers }: RootState['lineHistory'], choice: HistoryChoice) {
  const { eid, market, option, paid, asksForEntity } = choice
  const { partid, entrid } = option ?? {}
  const find = (held: LinesByMarketAndBook) =>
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
  const held = useSelector(({ lineHistory }: RootState) => lineHistory)
  const dispatch = useDispatch<AppDispatch>()
  const { eid, market, option, paid, asksForEntity } = choice
  const { loading } = useLoad('getLineHistory', undefined, async (token) => {
    if (!option || !paid) return
    const entity = asksForEntity && option.entrid ? { entrids: [option.entrid] } : {}
    await dispatch(getLineHistory({ eid, mtid: Number(market.mtid), paid, partid: [option.partid], ...entity }, token))
  })
  const history = findHistory(held, choice)
  return { ...history, loading: loading && !history.lines.length }
}
