/*
 * Loads the deals for a modal that shows one sportsbook's offers. The hook asks while the offers
 * are shown, and cleans up its request or timer whenever the book or the visibility changes.
 * Failures reach it as an empty record, so it ends its loading state without an error path.
 */
import compact from 'lodash/compact'
import { useEffect, useState } from 'react'
import { createCancelSource, type CancelToken } from '@/platform/http'
import type { Sportsbook } from '../slices/sportsbooksReducer'
import { askProduct } from '@/services/requests/askProduct'
import { orNeutral } from './orNeutral'

export interface Deal {
  title: string
  sportbook: string
  dealUrl: string
  claimUrl: string
  tags: { tag: string; color: string; background: string }[]
  img: { src: string; alt: string }
}

export interface DealsResult {
  /** Page with all deals of the sportsbook. */
  allDealsUrl?: string | null
  deals?: Deal[] | null
}

export const dealsQuery = `{
  deals(sportsbooks: <sportsbooks>, limit: <limit>) {
    allDealsUrl
    deals { title sportbook dealUrl claimUrl tags { tag color background } img { src alt } }
  }
}`

const LIMIT = 10

/** The latest deals of the named sportsbooks; an empty record when there are none. */
export const getDeals = (sportsbooks: string[], cancelToken?: CancelToken): Promise<DealsResult> =>
  orNeutral<DealsResult>({}, [sportsbooks, 'getDeals', 'getDealsQuery'], async () => {
    const variables = { sportsbooks, limit: LIMIT }
    const answer = await askProduct<DealsResult>('deals', dealsQuery, variables, { cancelToken })
    // The service may send null entries in both lists; after this, callers can map over deals and
    // tags without checks.
    const deals = compact(answer?.deals).map((deal) => ({ ...deal, tags: compact(deal.tags) }))
    return { ...answer, deals }
  })

/** Sportsbooks that the product service knows by another name. */
const SERVICE_NAMES = new Map([['Caesars', 'CaesarsSportsbook']])

/** The modal slides out before its deals go. */
const CLOSING = 250

/** The deals of the sportsbook whose offers are shown. */
export function useLoader({ sportbook, showOffers }: { sportbook: Partial<Sportsbook>; showOffers: boolean }) {
  const [loading, setLoading] = useState(true)
  const [result, setResult] = useState<DealsResult>({})
  const [shown, setShown] = useState({ sportbook, showOffers })
  // Setting state during render makes React render again before it paints, so a reopened modal
  // never flashes the old deals as loaded. The book is compared by identity: a new object for the
  // same book asks again.
  if (shown.sportbook !== sportbook || shown.showOffers !== showOffers) {
    setShown({ sportbook, showOffers })
    if (showOffers) setLoading(true)
  }

  useEffect(() => {
    const hold = (next: DealsResult) => {
      setResult(next)
      setLoading(false)
    }
    if (!showOffers) {
      // Reopening within 250 ms clears this timer, so the old deals stay until the new answer
      // replaces them.
      const timer = setTimeout(() => hold({}), CLOSING)
      return () => clearTimeout(timer)
    }
    // Cancelling alone isn't enough: the promise can still resolve, with an empty record, and
    // would wipe the deals of the book that came next.
    let isCurrent = true
    const source = createCancelSource()
    // "Caesars" is asked for as "CaesarsSportsbook", other names as they are. A book without a
    // name sends an empty list.
    const name = SERVICE_NAMES.get(sportbook.nam ?? '') ?? sportbook.nam
    void getDeals(name ? [name] : [], source.token).then((deals) => {
      if (isCurrent) hold(deals)
    })
    return () => {
      isCurrent = false
      source.cancel()
    }
  }, [showOffers, sportbook])

  return { deals: result.deals ?? [], loading, allDealsUrl: result.allDealsUrl ?? undefined }
}
