import { useCallback, useState } from 'react'
import { useSelector } from 'react-redux'
import type { BetCardMessage } from '@/state/routes'
import type { RootState } from '@/state/store'

/** What the user has chosen on the card. */
export function useArgs() {
  const [message, setMessage] = useState<BetCardMessage | null>(null)
  const [focusedBet, setFocusedBet] = useState<string | null>(null)
  const [customOpenMonths, setOpenMonths] = useState<Readonly<Record<string, boolean>>>({})

  const settled = useSelector(({ betCard }: RootState) => betCard.groupedCustomBetItems.settled)
  const latestMonth = Object.keys(settled ?? {}).at(0)
  // Months that the user closed are in the record as well.
  if (latestMonth && Object.keys(customOpenMonths).length === 0) setOpenMonths({ [latestMonth]: true })

  const onResetFocus = useCallback(() => setFocusedBet(null), [])
  const onFocusedBet = useCallback((id: string) => () => setFocusedBet((held) => (held === id ? null : id)), [])
  const onOpenCustomMonths = useCallback(
    (month: string) => () => setOpenMonths((held) => ({ ...held, [month]: !held[month] })),
    [],
  )
  return { message, setMessage, focusedBet, onResetFocus, onFocusedBet, customOpenMonths, onOpenCustomMonths }
}
