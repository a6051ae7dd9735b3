import { createContext } from 'react'
import type { BetCardMessage } from '@/state/routes'

interface BetCardScreen {
  /** What the editor told when it closed. */
  message: BetCardMessage | null
  setMessage: (message: BetCardMessage) => void
  /** The id of the bet whose actions show. */
  focusedBet: string | null
  onFocusedBet: (id: string) => () => void
  customOpenMonths: Readonly<Record<string, boolean>>
  onOpenCustomMonths: (month: string) => () => void
  /** Events could not be loaded yet. */
  isRetrying: boolean
}

const doNothing = () => {}

export const BetCardScreenContext = createContext<BetCardScreen>({
  message: null,
  setMessage: doNothing,
  focusedBet: null,
  onFocusedBet: () => doNothing,
  customOpenMonths: {},
  onOpenCustomMonths: () => doNothing,
  isRetrying: false,
})
