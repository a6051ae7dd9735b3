/*
 * Builds tables in which each market lists its options, and each option carries its best line and
 * the current line of every account that prices it. Games and futures share one market builder,
 * which indexes the lines up front and is then called per market. They differ in where the options
 * come from, which name they show and how the result is keyed: games use market group ids, futures
 * use group names.
 */
import { groupByPath } from '../../core/collections'
import { makeLineCell, type GridLineCell } from '../../core/marketGrid/gridRows'
import { getParticipantLogo } from '../../core/participantNames'
import type { EventWithParticipants } from '../../core/participants'
import type { EventRecord, LineRecord, Maybe } from '../../wire'
import { getTableOptions, type TableMarketGroup, type TableMarketType, type TableSportsbook } from './oddsTable'

export interface OddsGridOption {
  name: string
  id: string
  logo: Maybe<string>
  bestLine: GridLineCell & { sportsbookName: string }
  /** By sportsbook account. */
  lines: Record<string, GridLineCell>
}

export interface OddsGridMarket {
  id: Maybe<number>
  /**
   * Stays undefined for a table without an event; the markets are built all the same.
   */
  eid: Maybe<number>
  header: { title: Maybe<string> }
  options: OddsGridOption[]
}

export interface OptionsTableArguments {
  event?: Maybe<Partial<EventRecord>>
  lines: { bestLines?: Maybe<readonly LineRecord[]>; currentLines?: Maybe<readonly LineRecord[]> }
  oddsFormat: string
  sportsbooks: readonly TableSportsbook[]
  marketGroups: readonly TableMarketGroup[]
  /** Also holds a logo under "home" and one under "away". */
  fallbackLogosByPartid: Readonly<Record<string, Maybe<string>>>
}

interface OptionInput {
  name: string
  partid: Maybe<number>
  logo: Maybe<string>
  isHome?: Maybe<boolean>
}

/** Gives the maker of a market, which finds the market's lines for the options it is given. */
function makeMarketBuilder({ event, lines, oddsFormat, sportsbooks, fallbackLogosByPartid }: OptionsTableArguments) {
  // Indexing happens once per table, outside the returned function, so adding markets doesn't mean
  // scanning the lines again. One line is kept per market, participant and account.
  const bestLines = groupByPath(lines.bestLines, ['mtid', 'partid', 'paid'], true)
  const currentLines = groupByPath(lines.currentLines, ['mtid', 'partid', 'paid'], true)

  return (marketType: TableMarketType, title: Maybe<string>, options: readonly OptionInput[]): OddsGridMarket => {
    const { mtid } = marketType
    const formats = { oddsFormat, marketFormat: marketType.format as Maybe<string> }
    const toOption = ({ name, partid, logo, isHome }: OptionInput): OddsGridOption => {
      // Takes the first account's line. JavaScript lists integer keys in ascending order, so if an
      // option had best lines from accounts 9 and 4, the one from 4 would be used. Without any,
      // the empty record yields the label "-".
      const [best = {}] = Object.values(bestLines[String(mtid)]?.[String(partid)] ?? {})
      const current = Object.entries(currentLines[String(mtid)]?.[String(partid)] ?? {})
      // The null check matters because an empty best line has no paid, and undefined would
      // otherwise equal the undefined paid of a sportsbook that lacks one.
      const book = best.paid == null ? undefined : sportsbooks.find(({ paid }) => paid === best.paid)
      // The id joins participant and market, as in "2-401", so the same team has a different id in
      // each of its markets.
      return {
        name,
        id: `${partid}-${mtid}`,
        logo: getParticipantLogo({ spid: event?.spid, partid, isHome, originalLogo: logo, fallbackLogosByPartid }),
        bestLine: { ...makeLineCell(best, formats), sportsbookName: book?.nam ?? '' },
        lines: Object.fromEntries(current.map(([paid, line]) => [paid, makeLineCell(line, formats)])),
      }
    }
    return { id: mtid, eid: event?.eid, header: { title }, options: options.map(toOption) }
  }
}

/** The markets of a game with every sportsbook's line for each option, by market group id. */
export function getOddsTableFormatV2(
  args: OptionsTableArguments & { event: Partial<EventRecord> },
): Record<number, OddsGridMarket[]> {
  const buildMarket = makeMarketBuilder(args)
  // Options are worked out per market, as a totals market has Over and Under where others have the
  // sides.
  const toMarket = (marketType: TableMarketType): OddsGridMarket => {
    const options = getTableOptions(args.event as EventWithParticipants, marketType).map((option) => ({
      ...option,
      name: option.shortName,
    }))
    return buildMarket(marketType, marketType.name, options)
  }
  return Object.fromEntries(args.marketGroups.map(({ mtgid, marketTypes }) => [mtgid, marketTypes.map(toMarket)]))
}

/** The same for futures, by the group's name in lower case. */
export function getFuturesTableFormatV2(args: OptionsTableArguments): Record<string, OddsGridMarket[]> {
  const buildMarket = makeMarketBuilder(args)
  // One list serves all futures markets, in the event's own order. The name falls back from sn to
  // nam, also when sn is an empty string.
  const options = (args.event?.participants ?? []).map(({ partid, source }) => ({
    name: (source?.sn || source?.nam) ?? '',
    partid,
    logo: source?.imageurl,
  }))
  // Names that differ only in case share a key, and the later group then replaces the earlier one.
  return Object.fromEntries(
    args.marketGroups.map(({ name, marketTypes }) => [
      (name ?? '').toLowerCase(),
      marketTypes.map((marketType) => buildMarket(marketType, marketType.nam || marketType.name, options)),
    ]),
  )
}
