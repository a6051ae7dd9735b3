import { useEffect, useRef } from 'react'
import { useDispatch, useStore } from 'react-redux'
import type { LineDetails } from '@/services/eventData/lines'
import { sendQueryFailure } from '@/services/queryFailure'
import { onAddCustomBet, showTrackedEvent } from '@/state/actions'
import { getTrackedLineItem } from '@/state/bets/betItemBuilder'
import { useNavigate } from '@/state/hooks'
import type { MarketType } from '@/state/marketType'
import type { AppDispatch, RootState } from '@/state/store'

/** With a connection the cloud has answered by then; without one the bet is safe on this device, and the card shows it. */
const PATIENCE = 700

export type TrackedLine = { lineData: LineDetails; market: MarketType; isProps: boolean; bettingOptionName: string }

/**
 * Stores one new bet, and leads to the bet card once it is safe. Further calls do nothing until that has failed, or the
 * user is back on the screen.
 */
export function useOnAddToBetCard() {
  const navigation = useNavigate()
  const store = useStore<RootState>()
  const dispatch = useDispatch<AppDispatch>()
  const isTaken = useRef(false)
  useEffect(() => navigation.addListener('focus', () => void (isTaken.current = false)), [navigation])

  return async ({ lineData, ...tracked }: TrackedLine, amounts: { risk: string; win: string }): Promise<void> => {
    if (isTaken.current) return
    isTaken.current = true
    const { settings, sportsbooks } = store.getState()
    const { sortedSportsbooks } = sportsbooks
    const userId = settings.user.uid ?? ''
    const item = getTrackedLineItem({ ...tracked, ...amounts, line: lineData, userId, sportsbooks: sortedSportsbooks })
    dispatch(showTrackedEvent(lineData.event))
    const isStored = await new Promise<boolean>((resolve) => {
      const accept = () => resolve(true)
      const report = (error: unknown) => {
        sendQueryFailure({}, error, 'onAddCustomBet', 'onAddCustomBet')
        isTaken.current = false
        resolve(false)
      }
      onAddCustomBet(item, () => setTimeout(accept, PATIENCE)).then(accept, report)
    })
    // The user may have gone elsewhere.
    if (isStored && navigation.isFocused()) navigation.navigate('betCard')
  }
}
