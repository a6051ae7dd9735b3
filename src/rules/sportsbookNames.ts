import type { LineRecord, Maybe } from 'corvane-data-formatter/wire'

export interface NamedSportsbook {
  paid?: Maybe<number>
  nam?: Maybe<string>
}

/** The name of the book that a line comes from, "-" when it is none of the given ones. */
export const getSportbookName = (sportsbooks?: Maybe<readonly NamedSportsbook[]>, line?: Maybe<LineRecord>): string => {
  const paid = line?.paid || 0
  return sportsbooks?.find((book) => book.paid === paid)?.nam ?? '-'
}
