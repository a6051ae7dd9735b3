import { SPORTSBOOK_ID_REMAP } from '../../formerSportsbookIds'
import type { Maybe } from '../../wire'

/** Ids by which bets may name a sportsbook that the user's region doesn't list; 1 to 13 are former ids. */
const IDS_BY_SPORTSBOOK_NAME: Readonly<Record<string, readonly number[]>> = {
  SugarHouse: [3, 3150],
  FanDuel: [4, 3151, 3161, 3167, 3175, 3179, 3183],
  DraftKings: [11, 3152, 3164],
  BetStars: [3153],
  Caesars: [8, 3154, 3165, 3172, 3178, 3182, 3185],
  '888Sport': [12, 3155],
  PointsBet: [5, 3156, 3170, 3176],
  ResortsCasino: [7, 3157],
  Bet365: [2, 3158],
  Unibet: [6, 3159, 3162, 3169],
  MGM: [3160, 3168],
  BetRivers: [9, 3163, 3171, 3177, 3181],
  FoxBet: [3166],
  BetMGM: [1, 3180, 3184],
  SBK: [10],
  MaximBet: [13],
  JustBet: [1275],
  Pinnacle: [238],
  Bookmaker: [93],
}

const FALLBACK_SPORTSBOOKS = new Map(
  Object.entries(IDS_BY_SPORTSBOOK_NAME).flatMap(([name, ids]) => ids.map((id): [number, string] => [id, name])),
)

export interface BetSportsbook {
  sbid: number
  nam?: Maybe<string>
  /** The sportsbook's link. */
  affiliate?: Maybe<string>
}

export interface SportsbookOfBet {
  /** The current id. */
  sbid: number | undefined
  sportsbookURL: string
  sportsbookName: string
}

/** A look-up in the user's sportsbooks by the id that a bet was stored with. */
export function makeSportsbookFinder(sportsbooks: readonly BetSportsbook[]) {
  const booksById = new Map<number | undefined, BetSportsbook>()
  for (const book of sportsbooks) if (!booksById.has(book.sbid)) booksById.set(book.sbid, book)

  return (storedId: number | undefined): SportsbookOfBet => {
    const sbid = SPORTSBOOK_ID_REMAP[storedId ?? NaN] ?? storedId
    const book = booksById.get(sbid)
    const name = book ? book.nam : FALLBACK_SPORTSBOOKS.get(storedId ?? NaN)
    return { sbid, sportsbookURL: book?.affiliate ?? '', sportsbookName: name ?? '' }
  }
}
