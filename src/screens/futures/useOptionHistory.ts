import type { LineRecord } from 'corvane-data-formatter/wire'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { getLineHistory } from '@/state/actions'
import { useShownSelector } from '@/state/hooks'
import type { LinesByMarketAndBook } from '@/state/slices/lineHistoryReducer'
import type { AppDispatch, RootState } from '@/state/store'
import type { FuturesMarket, FuturesOption } from './futuresMarket'

type HistoryChoice = Pick<FuturesMarket, 'eid' | 'market' | 'asksForEntity'> & {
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

/** How a sportsbook's price of an option moved. Asked for where the store holds nothing. */
export function useOptionHistory(choice: HistoryChoice) {
  const dispatch = useDispatch<AppDispatch>()
  const held = useShownSelector((state) => state.lineHistory)
  const history = findHistory(held, choice)
  const { eid, market, option, paid, asksForEntity } = choice

  const request = useEffectEvent(() => {
    if (!option || !paid || history.lines.length) return
    const entity = asksForEntity && option.entrid ? { entrids: [option.entrid] } : {}
    void dispatch(getLineHistory({ eid, mtid: Number(market.mtid), paid, partid: [option.partid], ...entity }))
  })
  useEffect(() => request(), [option?.id, paid])

  return { ...history, loading: held.loading }
}
