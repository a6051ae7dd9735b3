/*
 * Builds the odds grid that compares sportsbooks over the options of one market. The options are
 * first narrowed to one choice where the market has several, then put in order, and that single
 * ordered list drives the headings, the best lines and each sportsbook's cells, so position n
 * means the same option in all three. Lines come nested inside the options, while the names, links
 * and images of sportsbooks are joined on from the separate sportsbooks list.
 */
import { makeLineCell, type GridLineCell } from '../../core/marketGrid/gridRows'
import { getMarketFormat } from '../../core/markets'
import { getLineText } from '../../core/odds'
import { validateArguments } from '../../core/validation'
import { list, number, record, recordArguments, text } from '../../core/schema'
import type { LineRecord, Maybe } from '../../wire'
import type { MarketBettingOption, MarketParticipant } from '../lineUpdates'
import { hasSeveralOptions, type DetailMarket } from './market'
import { getOptionName, getOptionShortName } from './optionNames'
import { orderOptions } from './optionOrder'

interface GridSportsbook {
  paid?: Maybe<number>
  sbid?: Maybe<number>
  nam?: Maybe<string>
  affiliate?: Maybe<string>
  image?: Maybe<{ sizes?: Maybe<{ original?: Maybe<string> }> }>
}

interface BookTexts {
  sportsbookName: Maybe<string>
  sportsbookLink: Maybe<string>
  sportsbookImage: Maybe<string>
}

/** Where a sportsbook has no price there is no line to open. */
type EmptyCell = { label: string; raw?: undefined; lastUpdate?: undefined }
const EMPTY_CELL: EmptyCell = { label: '-' }

export interface MarketDetailOddsGrid {
  formattedBettingOptions: { id: Maybe<number>; name: string; shortName: string }[]
  bestLines: (BookTexts & {
    label: string
    option: Maybe<MarketParticipant>
    isFavorite: Maybe<boolean>
    raw: Maybe<LineRecord>
    lastUpdate: number
  })[]
  /** One row for each sportsbook that prices an option, its lines in the order of the options. */
  currentLines: (BookTexts & { paid: Maybe<number>; lines: (GridLineCell | EmptyCell)[] })[]
}

export interface MarketDetailOddsGridArguments {
  spid: number
  market: DetailMarket
  /** The option to show of a market with several. */
  optionId?: number
  entityType: string
  participantType: string
  oddsFormat: string
  bettingOptions: readonly MarketBettingOption[]
  sportsbooks?: readonly GridSportsbook[]
}

/**
 * Takes a missing sportsbook too, in which case the three texts are undefined and the row or best
 * line is still built.
 */
const describeBook = (book: Maybe<GridSportsbook>): BookTexts => ({
  sportsbookName: book?.nam,
  sportsbookLink: book?.affiliate,
  sportsbookImage: book?.image?.sizes?.original,
})

/**
 * A market with a single choice passes through whole. Otherwise an explicit option id wins, and
 * without one the options marked as favorite are kept. The loose null check lets an id of 0 count
 * as a real choice.
 */
function pickOptions({ market, bettingOptions, optionId }: MarketDetailOddsGridArguments) {
  if (!hasSeveralOptions(market, bettingOptions)) return bettingOptions
  return bettingOptions.filter(({ option, isFavorite }) => (optionId == null ? isFavorite : option?.id === optionId))
}

export const getMarketDetailOddsGrid = validateArguments(
  recordArguments({
    spid: number().required(),
    market: record().required(),
    optionId: number(),
    entityType: text().required(),
    participantType: text().required(),
    oddsFormat: text().required(),
    bettingOptions: list().required(),
    sportsbooks: list().default([]),
  }),
)((args: MarketDetailOddsGridArguments): MarketDetailOddsGrid => {
  const { spid, market, entityType, participantType, oddsFormat, sportsbooks = [] } = args
  // Must run before anything is mapped, since the three parts of the result are matched by index
  // alone.
  const options = orderOptions(pickOptions(args), entityType, participantType, spid)
  const formats = { oddsFormat, marketFormat: getMarketFormat(market) }

  const toBookRow = (book: GridSportsbook) => {
    // Lines are keyed by account first and sportsbook second: paid 3 and sbid 7 read
    // currentLines[3][7]. Options without that entry give undefined and keep their place, so later
    // cells don't shift.
    const lines = options.map(({ currentLines }) => currentLines?.[book.paid ?? '']?.[book.sbid ?? ''])
    // An empty array makes flatMap drop the sportsbook, while the single-element array below adds
    // one row. With two options and one price, the row stays and shows "-" in the other cell.
    if (!lines.some(Boolean)) return []
    const cells = lines.map((line) => (line ? makeLineCell(line, formats) : EMPTY_CELL))
    return [{ ...describeBook(book), paid: book.paid, lines: cells }]
  }

  return {
    formattedBettingOptions: options.map(({ option }) => ({
      id: option?.id,
      name: getOptionName(participantType, option, spid),
      shortName: getOptionShortName(participantType, option, spid, { withInitial: true }),
    })),
    bestLines: options.map(({ option, isFavorite, bestLine }) => ({
      ...describeBook(bestLine && sportsbooks.find(({ paid }) => paid === bestLine.paid)),
      label: getLineText({ line: bestLine, ...formats }).label,
      option,
      isFavorite,
      raw: bestLine,
      lastUpdate: Date.now(),
    })),
    currentLines: sportsbooks.flatMap(toBookRow),
  }
})
