/*
 * Makes the cards of a market list, one for each entity that has at least one option with a best
 * line. Each market finds its entry in `linesByEntry` by `mtid`, and `toCard` runs over the
 * entities of that entry, calling `toOption` for the options it has put in order. The sportsbook
 * index and the pictures for entities are prepared once per call and shared by all cards.
 */
import { groupByPath } from '../../core/collections'
import { BETTING_OPTION_ICONS_BY_TYPE, BETTING_OPTIONS_BY_ID } from '../../core/constants/bettingOptions'
import { getThumbnailUrl } from '../../core/dates'
import { getMarketFormat } from '../../core/markets'
import { getLineText } from '../../core/odds'
import { validateArguments } from '../../core/validation'
import { list, number, record, recordArguments, text } from '../../core/schema'
import type { LineRecord, Maybe } from '../../wire'
import type { LinesByEntry, MarketBettingOption, MarketEntity, MarketEntry, MarketParticipant } from '../lineUpdates'
import { isGroupEntity, type DetailMarket } from './market'
import { getOptionName, getOptionShortName } from './optionNames'
import { orderOptions } from './optionOrder'

export interface BettingOptionImage {
  type: Maybe<string>
  image: Maybe<string>
  name: string
  isHome: Maybe<boolean>
  fallbackImage: Maybe<string>
}

export interface MarketCardOption {
  sportsbookName: string | null
  sportsbookImage: string | null
  sportsbookAffiliate: string | null
  bettingOptionName: string
  bettingOptionShortName: string
  isFavoriteOption: boolean
  /** The best line; `label` is null when there is none. */
  bettingOptionLine: LineRecord & { label: string | null }
  bettingOptionImage: BettingOptionImage
}

export interface MarketCardModel {
  marketTitle: string
  marketImage: BettingOptionImage
  booksCounter: number
  hasAnalyzeOption: boolean
  shouldIncludeOptionId: boolean
  /**
   * Comes from the same option as `favoriteOptionid`, and is undefined when that option has no
   * best line.
   */
  favoriteLineid: Maybe<number>
  favoriteOptionid: Maybe<number>
  bettingOptions: MarketCardOption[]
}

/** Pictures by option id, and those for "home", "away", "headshot" and "fallback". */
type BettingImages = Readonly<Record<string, Maybe<string>>>

export interface CardSportsbook {
  paid?: Maybe<number>
  name?: Maybe<string>
  image?: Maybe<string>
  affiliate?: Maybe<string>
}

export interface MarketCardListArguments {
  spid: number
  markets: readonly DetailMarket[]
  oddsFormat: string
  sportsbooks: readonly CardSportsbook[]
  linesByEntry: LinesByEntry
  bettingImagesByID: BettingImages
}

/**
 * A team whose home flag is missing gets the away picture. Types other than 'Team' and 'Player'
 * have no general picture.
 */
function getGeneralImage(type: Maybe<string>, isHome: Maybe<boolean>, images: BettingImages): Maybe<string> {
  if (type === 'Team') return isHome ? images.home : images.away
  return type === 'Player' ? images.headshot : null
}

/**
 * The icon is looked up by option id first and by type second. The picture is the participant's
 * own, else the one stored under its id, else the general one; `||` makes an empty address fall
 * through as well. Only `fallbackImage` carries the last resort, so `image` itself may be empty.
 */
function getBettingOptionImage(
  participant: Maybe<MarketParticipant>,
  type: Maybe<string>,
  images: BettingImages,
  name: string,
): BettingOptionImage {
  const { id, ih, image } = participant ?? {}
  return {
    type: BETTING_OPTIONS_BY_ID[id ?? NaN]?.iconType ?? BETTING_OPTION_ICONS_BY_TYPE[type ?? ''],
    image: image || images[id ?? ''] || getGeneralImage(type, ih, images),
    name,
    isHome: ih,
    fallbackImage: images.fallback,
  }
}

/**
 * For these entity types the title starts with the entity's name; for others, such as players, it
 * is the market name alone.
 */
const TYPES_NAMED_IN_TITLE: readonly Maybe<string>[] = ['Team', 'Division', 'Conference']

export const getMarketCardList = validateArguments(
  recordArguments({
    spid: number().required(),
    markets: list([record()]).required(),
    oddsFormat: text().required(),
    sportsbooks: list([record()]).required(),
    linesByEntry: record().required(),
    bettingImagesByID: record().required(),
  }),
)(({
  spid,
  markets,
  oddsFormat,
  sportsbooks,
  linesByEntry,
  bettingImagesByID: images,
}: MarketCardListArguments): MarketCardModel[] => {
  // Each value is read as a single book, not as a list, in `toOption`.
  const booksByPaid = groupByPath(sportsbooks, ['paid'], true)
  // Used for the card's own picture only; the options below get `images` with the headshot as it
  // was given.
  const entityImages = { ...images, headshot: getThumbnailUrl(images.headshot) }

  const toOption = (
    { option, bestLine, isFavorite }: MarketBettingOption,
    type: string,
    marketFormat: Maybe<string>,
  ): MarketCardOption => {
    const name = getOptionName(type, option, spid)
    // The index has text keys, hence `String`. An option without a best line has no book, and its
    // three sportsbook fields become null.
    const book = bestLine ? booksByPaid[String(bestLine.paid)] : undefined
    // Spreading an absent `bestLine` adds nothing, so `bettingOptionLine` is then just `{ label:
    // null }`.
    return {
      sportsbookName: book?.name ?? null,
      sportsbookImage: book?.image ?? null,
      sportsbookAffiliate: book?.affiliate ?? null,
      bettingOptionName: name,
      bettingOptionShortName: getOptionShortName(type, option, spid, { withPartnerInitials: true, withInitial: true }),
      isFavoriteOption: Boolean(isFavorite),
      bettingOptionLine: {
        label: bestLine ? getLineText({ line: bestLine, oddsFormat, marketFormat }).label : null,
        ...bestLine,
      },
      bettingOptionImage: getBettingOptionImage(option, type, images, name),
    }
  }

  // Returns a list of one card or none, so that `flatMap` drops entities without a price.
  const toCard = (
    market: DetailMarket,
    { entityType: givenEntityType, participantType: givenParticipantType }: MarketEntry,
    { entity, booksCounter, bettingOptions }: MarketEntity,
  ): MarketCardModel[] => {
    const entityType = givenEntityType ?? ''
    const participantType = givenParticipantType ?? ''
    const given = Object.values(bettingOptions ?? {})
    // One priced option is enough to keep the card, and its unpriced options are then shown too,
    // with a null label.
    if (!given.some(({ bestLine }) => bestLine)) return []

    const options = orderOptions(given, entityType, participantType, spid)
    // Searched after ordering, so that without a favourite the fallback is the option displayed
    // first.
    const favorite = options.find(({ isFavorite }) => isFavorite) ?? options[0]
    const entityName = getOptionName(entityType, entity, spid)
    // An empty `name` gives way to `nam`, and a market with neither gets an empty name.
    const marketName = (market.name || market.nam) ?? ''
    const marketFormat = getMarketFormat(market)
    return [
      {
        marketTitle:
          entityName && TYPES_NAMED_IN_TITLE.includes(entityType) ? `${entityName} ${marketName}` : marketName,
        marketImage: getBettingOptionImage(entity, entityType, entityImages, entityName),
        booksCounter: booksCounter ?? 0,
        hasAnalyzeOption: entityType === 'Player' && participantType === 'Totals',
        shouldIncludeOptionId:
          participantType === 'Player' || (participantType === 'Team' && isGroupEntity(entityType)),
        favoriteLineid: favorite?.bestLine?.lineid,
        favoriteOptionid: favorite?.option?.id,
        bettingOptions: options.map((option) => toOption(option, participantType, marketFormat)),
      },
    ]
  }

  // `Object.values` visits whole-number keys in ascending order, so entity 3 comes before entity
  // 20 however the object was written. A market without an entry adds no cards.
  return markets.flatMap((market) => {
    const entry = linesByEntry[market.mtid ?? '']
    return Object.values(entry?.entities ?? {}).flatMap((entity) => toCard(market, entry, entity))
  })
})
