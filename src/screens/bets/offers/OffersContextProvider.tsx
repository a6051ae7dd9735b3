/*
 * Keeps which sportsbook's deals are shown and whether the panel is open. Anything below it can
 * open or close the panel through OffersContext, and the one OffersModal drawn after the children
 * follows the same state.
 */
import { useState, type ReactNode } from 'react'
import { OffersContext, type OffersSportsbook } from '@/ui/contexts'
import { OffersModal } from './OffersModal'

/**
 * One shared object, since OffersModal compares books by identity.
 */
const NO_BOOK: OffersSportsbook = {}
const CLOSED = { sportbook: NO_BOOK, showOffers: false }

/** For the whole app: the panel with a sportsbook's latest deals. */
export function OffersContextProvider({ children }: { children?: ReactNode }) {
  const [shown, setShown] = useState(CLOSED)
  const onOpenOffers = (sportbook = NO_BOOK) => setShown({ sportbook, showOffers: true })
  const onCloseOffers = () => setShown(CLOSED)

  return (
    <OffersContext value={{ ...shown, onOpenOffers, onCloseOffers }}>
      {children}
      <OffersModal {...shown} onClose={onCloseOffers} />
    </OffersContext>
  )
}
