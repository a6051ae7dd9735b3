import type { LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { openWebLink } from './externalLinks'

interface LinkedSportsbook {
  /** Where the sportsbook is joined from here. */
  affiliate?: Maybe<string>
  prefix?: Maybe<string>
  suffix?: Maybe<string>
}

export interface BetLinkArgs {
  lines: readonly LineRecord[]
  isParlay: boolean
  sportsbook: LinkedSportsbook
  parlayStake: number | string
  /** One for each line. */
  straightStakes: readonly string[]
}

type LinkBuilder = (bet: BetLinkArgs) => string

export const getAffiliateURL: LinkBuilder = ({ sportsbook }) => sportsbook.affiliate ?? ''

/** Every price leads to its sportsbook's own page: no sportsbook takes a filled bet slip yet. */
export const getDeepLinkingByPaidSbid = (_line: LineRecord): LinkBuilder => getAffiliateURL

interface PressedPrice {
  line: LineRecord
  book: LinkedSportsbook
  defaultRisk: string
}

/** Opens the sportsbook of a price. Never rejects. */
export function openBetLink({ line, book, defaultRisk }: PressedPrice): Promise<boolean> {
  const buildLink = getDeepLinkingByPaidSbid(line)
  return openWebLink(
    buildLink({ lines: [line], parlayStake: 0, isParlay: false, sportsbook: book, straightStakes: [defaultRisk] }),
  )
}
