import { useStore } from 'react-redux'
import type { LineDetails } from '@/services/eventData/lines'
import { sendQueryFailure } from '@/services/queryFailure'
import { onAddCustomBet } from '@/state/actions'
import { getTrackedLineItem } from '@/state/account/betItemBuilder'
import { useNavigate } from '@/state/hooks'
import type { MarketType } from '@/state/marketType'
import type { RootState } from '@/state/store'

export type TrackedLine = { lineData: LineDetails; market: MarketType; isProps: boolean; bettingOptionName: string }

/** Each call stores one new bet, and leads to the bet card once it is safe. */
export function useOnAddToBetCard() {
  const navigation = useNavigate()
  const store = useStore<RootState>()
  return async ({ lineData, ...tracked }: TrackedLine, amounts: { risk: string; win: string }): Promise<void> => {
    const { settings, sportsbooks } = store.getState()
    const { sortedSportsbooks } = sportsbooks
    const userId = settings.user.uid ?? ''
    const item = getTrackedLineItem({ ...tracked, ...amounts, line: lineData, userId, sportsbooks: sortedSportsbooks })
    try {
      await onAddCustomBet(item)
    } catch (error) {
      sendQueryFailure({}, error, 'onAddCustomBet', 'onAddCustomBet')
      return
    }
    // Without a connection this takes a while, and the user may have gone elsewhere.
    if (navigation.isFocused()) navigation.navigate('betCard')
  }
}
