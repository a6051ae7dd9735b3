import { createContext } from 'react'

/** The book whose deals are shown: its name and the address of its logo. */
export type OffersSportsbook = { nam?: string; uri?: string }

type Offers = {
  sportbook: OffersSportsbook
  showOffers: boolean
  /** Without a book the panel shows deals of all. */
  onOpenOffers: (sportbook?: OffersSportsbook) => void
  onCloseOffers: () => void
}

const doNothing = () => {}

export const OffersContext = createContext<Offers>({
  sportbook: {},
  showOffers: false,
  onOpenOffers: doNothing,
  onCloseOffers: doNothing,
})
