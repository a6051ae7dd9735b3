/*
 * Builds the texts above a market's detail view: the option dropdown, the label of the chosen
 * option's best line, that option's names and the event description. One validated argument object
 * feeds everything. The chosen option is found once and supplies the label and both names, while
 * the dropdown and the description are built separately from the same arguments. The description
 * is a template whose tokens are filled one after another, each step working on the text left by
 * the one before.
 */
import {
  fillMarketName,
  fillShortEventDescription,
  fillToken,
  removeLogoTokens,
  type Seasons,
} from '../../core/marketGrid/sectionHeader'
import { getMarketFormat } from '../../core/markets'
import { getLineText } from '../../core/odds'
import { getOrderBySpid } from '../../core/participantNames'
import { getParticipants } from '../../core/participants'
import { validateArguments } from '../../core/validation'
import { list, number, record, recordArguments, text } from '../../core/schema'
import type { EventRecord, Maybe } from '../../wire'
import type { MarketBettingOption, MarketParticipant } from '../lineUpdates'
import { hasSeveralOptions, isGroupEntity, type DetailMarket } from './market'
import { getOptionName, getOptionShortName, getPlayerOptionName } from './optionNames'

export interface MarketDetailHeader {
  /** Empty for a market whose options stand side by side. */
  dropdownOptionsData: { value: string; key: Maybe<number>; isFavorite: Maybe<boolean> }[]
  /**
   * Belongs to the option picked by `optionId` when one is given, and to the favourite otherwise.
   */
  favoriteLineLabel: string
  bettingOptionName: string
  bettingOptionShortName: string
  propsEventDescription: string
}

export interface MarketDetailHeaderArguments {
  spid: number
  market: DetailMarket
  event: Partial<EventRecord>
  entity: MarketParticipant
  optionId?: number
  timezone: string
  entityType: string
  participantType: string
  oddsFormat: string
  bettingOptions: readonly MarketBettingOption[]
  seasonsWithEventGroup: NonNullable<Seasons>
}

/**
 * For a 'playerTeam' market the sides are named by their players and keep the order of
 * `event.participants`. Other markets take the order that belongs to the event's own `spid`.
 */
function getEventSides(event: Partial<EventRecord>, market: DetailMarket) {
  return market.marketGroup === 'playerTeam'
    ? (event.participants ?? []).map(({ source }) => ({
        name: getPlayerOptionName(source as Maybe<MarketParticipant>),
      }))
    : getParticipants(event, market, getOrderBySpid(event.spid))
}

function buildPropsEventDescription({
  market,
  event,
  entity,
  timezone,
  seasonsWithEventGroup,
}: MarketDetailHeaderArguments): string {
  // Also stands in for the team name below when the entity has no `nam`.
  const fullName = `${entity.fn ?? ''} ${entity.lnam ?? ''}`
  const season = seasonsWithEventGroup[event.seid ?? '']

  // The market name goes in first, so the later steps run over its text as well.
  let description = fillMarketName(market.marketGroupHeader ?? '', market.name)
  description = fillShortEventDescription(description, getEventSides(event, market), event.dt, timezone)
  description = fillToken(description, '$playerName', fullName)
  description = removeLogoTokens(description)
  // `||` lets an empty `nam` fall back too: an entity with only fn 'Ada' and lnam 'Vale' fills
  // $teamName with "Ada Vale".
  description = fillToken(description, '$teamName', entity.nam || fullName)
  // Division and conference both read `entity.name`, unlike the team, which reads `entity.nam`.
  description = fillToken(description, '$division', entity.name)
  description = fillToken(description, '$conference', entity.name)
  return fillToken(description, '$season', season?.fullSenam || season?.senam)
}

/**
 * Compares by character code, not by locale, so the order is the same on every device and capitals
 * come before small letters: "Zoe" precedes "ada".
 */
const compareCharacters = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0)

/**
 * Empty unless the market is an 'eventPlayer' one or has more than three options. Conferences,
 * divisions and leagues list full option names, other entities short ones. The sort works on the
 * array made by `map`, so the caller's `bettingOptions` keep their order.
 */
function getDropdown({ spid, market, entityType, participantType, bettingOptions }: MarketDetailHeaderArguments) {
  if (!hasSeveralOptions(market, bettingOptions)) return []
  const toName = isGroupEntity(entityType) ? getOptionName : getOptionShortName
  return bettingOptions
    .map(({ option, isFavorite }) => ({ value: toName(participantType, option, spid), key: option?.id, isFavorite }))
    .sort((a, b) => compareCharacters(a.value, b.value))
}

/**
 * Without an id the first favourite wins. If nothing matches, the first option is taken, and an
 * empty list gives `{}`, so callers can destructure the result and find undefined fields. An id of
 * 0 still counts as given.
 */
const findChosenOption = (options: readonly MarketBettingOption[], optionId?: number): MarketBettingOption =>
  options.find(({ option, isFavorite }) => (optionId == null ? isFavorite : option?.id === optionId)) ??
  options[0] ??
  {}

export const getMarketDetailHeaderData = validateArguments(
  recordArguments({
    spid: number().required(),
    market: record().required(),
    event: record().required(),
    entity: record().required(),
    optionId: number(),
    timezone: text().required(),
    entityType: text().required(),
    participantType: text().required(),
    oddsFormat: text().required(),
    bettingOptions: list().required(),
    seasonsWithEventGroup: record().required(),
  }),
)((args: MarketDetailHeaderArguments): MarketDetailHeader => {
  const { spid, market, optionId, participantType, oddsFormat, bettingOptions } = args
  const { option, bestLine } = findChosenOption(bettingOptions, optionId)
  return {
    dropdownOptionsData: getDropdown(args),
    favoriteLineLabel: getLineText({ line: bestLine, oddsFormat, marketFormat: getMarketFormat(market) }).label,
    bettingOptionName: getOptionName(participantType, option, spid),
    bettingOptionShortName: getOptionShortName(participantType, option, spid, { withInitial: true }),
    propsEventDescription: buildPropsEventDescription(args),
  }
})
