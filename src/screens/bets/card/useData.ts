import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/state/store'
import { getBalance, getSections } from './cardSections'

/** The rows of the card, and what stands above them. */
export function useData() {
  const card = useSelector(({ betCard }: RootState) => betCard.groupedCustomBetItems)
  const pendingBets = useSelector(({ betCard }: RootState) => betCard.customPendingBets)
  return useMemo(() => {
    const data = getSections(card)
    return { ...getBalance(card, pendingBets), data, hasData: data.length > 0, isLoading: !card.pending }
  }, [card, pendingBets])
}
