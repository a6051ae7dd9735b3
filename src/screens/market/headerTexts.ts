/*
 * Builds the texts at the head of a market screen and picks the betting option on show.
 * `getFormattedHeader` hands the event, the detail summary and the settings to the data formatter,
 * then joins its answer with the date, matchup and league texts made here. Its `dropdownOptions`
 * are the kind of list that `selectOption` searches.
 */
import { getMarketDetailHeaderData, getOrderedParticipants } from 'corvane-data-formatter'
import type { EventRecord, ParticipantRecord } from 'corvane-data-formatter/wire'
import { buildShortEventMatchup, isTennisDoubles } from '@/rules'
import { getMarketDate } from '@/rules/marketDate'
import type { LeagueConfig } from '@/services/routing/types'
import type { SingleMarketType } from '@/state/marketType'
import type { Season } from '@/state/slices/seasonsReducer'
import type { MarketDetailSummary } from './marketData'

type HeaderInput = {
  event: EventRecord | null
  detailSummary: MarketDetailSummary | null
  market: SingleMarketType
  /** The option whose best price is shown. */
  optionId: number | undefined
  isProps: boolean
  league: LeagueConfig | undefined
  seasons: Record<string, Season>
  timezone: string
  oddsFormat: string
}

function getMatchup({ spid, participants }: EventRecord): string {
  // Without the sport the away side always comes first, which the text relies on.
  const sides = getOrderedParticipants({ participants }) as ParticipantRecord[]
  // One doubles side is enough to switch short names on for the whole matchup.
  const useShortNames = sides.some((side) => isTennisDoubles(spid, side))
  return buildShortEventMatchup({ spid, separator: 'vs', participants: sides, useShortNames })
}

/** Nothing until the market is there. */
export function getFormattedHeader(input: HeaderInput) {
  const { event, detailSummary, market, optionId, isProps, league, seasons, timezone, oddsFormat } = input
  if (!event || !detailSummary) return undefined
  const texts = getMarketDetailHeaderData({
    ...detailSummary,
    ...{ event, market, optionId, timezone, oddsFormat },
    spid: event.spid ?? 0,
    seasonsWithEventGroup: seasons,
  })
  // A missing name of the market or the league becomes an empty string, so these two fields are
  // never undefined.
  return {
    eventDate: getMarketDate({ event, seasons, timezone, isOfSeason: isProps }),
    eventName: isProps ? texts.propsEventDescription : getMatchup(event),
    marketName: (market.name ?? '').trim(),
    lineLabel: texts.favoriteLineLabel,
    leagueName: league?.shortName ?? '',
    bettingOptionName: texts.bettingOptionShortName,
    dropdownOptions: texts.dropdownOptionsData,
  }
}

/**
 * Taken from the function's own result without its undefined, so a text added there reaches this
 * type by itself.
 */
export type MarketHeaderTexts = NonNullable<ReturnType<typeof getFormattedHeader>>
export type MarketOption = MarketHeaderTexts['dropdownOptions'][number]

/**
 * The fields rank in this order. With options 1 to 4, nothing chosen, `bettingOptionId` 44 and
 * `pid` 3, no key is 44, so option 3 wins. The `key &&` test keeps a key of 0 from matching an id.
 * `chosen` is returned without being looked up in the options, and an empty list gives undefined.
 */
type Choice = { chosen?: MarketOption; bettingOptionId?: number; pid?: number }

/** The option that the selector and the pages show. */
export const selectOption = (options: readonly MarketOption[], { chosen, bettingOptionId, pid }: Choice) =>
  chosen ??
  options.find(({ key }) => key && key === bettingOptionId) ??
  options.find(({ key }) => key && key === pid) ??
  options.find(({ isFavorite }) => isFavorite) ??
  options.at(0)
