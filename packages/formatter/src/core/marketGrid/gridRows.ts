/*
 * Builds the odds table of a market section: a row for each betting option, with its best line,
 * its opening line and a cell for each sportsbook account. The best, opening and current lines are
 * grouped first, then each option picks its own by participant id, rows without any line are
 * dropped and the rest are sorted. Two further functions fetch the cells of a single option, and
 * all cells are worded in one place so that both ways give the same label. A missing line becomes
 * an empty record, so cells are never null.
 */
import type { LineRecord, Maybe } from '../../wire'
import { groupByPath, type Keyed } from '../collections'
import { compareTexts } from '../compareTexts'
import { readLines, type WithLines } from '../entityLines'
import { EVEN_PARTID, NO_PARTID, ODD_PARTID, OVER_PARTID, UNDER_PARTID, YES_PARTID } from '../constants/bettingOptions'
import { getLineText } from '../odds'
import { getParticipantLogo } from '../participantNames'

/**
 * `shortName`, `lastName` and `abbrFullName` reach the row only if `isPropsV2` is set; `isHome`
 * serves the logo lookup and is not passed on.
 */
export interface MarketGridOption {
  name?: Maybe<string>
  partid?: Maybe<number>
  shortName?: Maybe<string>
  lastName?: Maybe<string>
  abbrFullName?: Maybe<string>
  logo?: Maybe<string>
  sortedCriteria?: Maybe<string>
  isHome?: Maybe<boolean>
}

/** Lines by entity key; of the entities under a key only the first counts. */
export type LineGroup = Maybe<Readonly<Record<string, Maybe<readonly (WithLines & { [field: string]: unknown })[]>>>>

/**
 * For a missing line `raw` is an empty record and `lastUpdate` is undefined, so fields of `raw`
 * need a check before use.
 */
export interface GridLineCell {
  label: string
  raw: LineRecord
  lastUpdate: LineRecord['tim']
}

export interface MarketGridRow {
  sortedCriteria: Maybe<string>
  name: Maybe<string>
  id: string
  logo: Maybe<string>
  bestLine: GridLineCell & { sportsbookName: string }
  opener: GridLineCell
  /** By sportsbook account. */
  lines: Keyed<GridLineCell>
  shortName?: Maybe<string>
  lastName?: Maybe<string>
  abbrFullName?: Maybe<string>
}

type EntityKey = Maybe<string | number>

export interface CellFormats {
  oddsFormat?: Maybe<string>
  marketFormat?: Maybe<string>
}

/** Options that a market has whatever its participants, in the order of their rows. */
const FIXED_BETTING_OPTIONS: Readonly<Record<string, readonly MarketGridOption[] | undefined>> = {
  YESNO: [
    { name: 'Yes', partid: YES_PARTID },
    { name: 'No', partid: NO_PARTID },
  ],
  TOTALS: [
    { name: 'Over', partid: OVER_PARTID },
    { name: 'Under', partid: UNDER_PARTID },
  ],
  EVENODD: [
    { name: 'Odd', partid: ODD_PARTID },
    { name: 'Even', partid: EVEN_PARTID },
  ],
}

/**
 * Groups sorted by price even when the section is no competition.
 */
const PRICE_ORDERED_MARKET_GROUPS: readonly Maybe<string>[] = ['eventPlayer']

/**
 * An absent key is looked up as '', and a group without the key leaves readLines to deal with
 * undefined.
 */
const readFirst = (group: LineGroup, key: EntityKey): readonly LineRecord[] => readLines(group?.[key ?? '']?.[0])

export const makeLineCell = (line: LineRecord, { oddsFormat, marketFormat }: CellFormats): GridLineCell => ({
  label: getLineText({ line, oddsFormat, marketFormat }).label,
  raw: line,
  lastUpdate: line.tim,
})

export const getGridLineCell = ({
  eventItemKey,
  lines,
  currentPartid,
  ...formats
}: CellFormats & { eventItemKey: EntityKey; lines: LineGroup; currentPartid: Maybe<number> }): GridLineCell =>
  makeLineCell(readFirst(lines, eventItemKey).find(({ partid }) => partid === currentPartid) ?? {}, formats)

interface OptionNames {
  participantName?: Maybe<string>
  bettingOption?: Maybe<string>
}

/**
 * The names are added to a copy, so the grouped lines stay untouched while `raw` in the cell
 * carries them. Without lines for the option the loop does not run and the result is an empty
 * record.
 */
function makeBookCells(
  linesByPaid: Keyed<LineRecord> | undefined,
  { participantName, bettingOption }: OptionNames,
  formats: CellFormats,
): Keyed<GridLineCell> {
  const cells: Keyed<GridLineCell> = {}
  for (const paid in linesByPaid) {
    cells[paid] = makeLineCell({ ...linesByPaid[paid], participantName, bettingOption }, formats)
  }
  return cells
}

/** The first current line of each sportsbook account for one option. */
export const getBookLineCells = ({
  eventItemKey,
  partid,
  currentLines,
  participantName,
  bettingOption,
  ...formats
}: CellFormats &
  OptionNames & { eventItemKey: EntityKey; partid: Maybe<number>; currentLines: LineGroup }): Keyed<GridLineCell> => {
  // The strict comparison needs the same type on both sides: a `partid` given as text finds no
  // numeric one.
  const lines = readFirst(currentLines, eventItemKey).filter((line) => line.partid === partid)
  // If an account has several lines for the option, the first one stays: with prices 3 and then 9
  // at account 8, the cell shows 3.
  return makeBookCells(groupByPath(lines, ['paid'], true), { participantName, bettingOption }, formats)
}

export interface MarketGridArguments extends CellFormats {
  spid?: Maybe<number>
  bettingOptionType?: Maybe<string>
  lines?: Maybe<{ bestLines?: LineGroup; openingLines?: LineGroup; currentLines?: LineGroup }>
  marketGroup?: Maybe<string>
  eventItemKey: EntityKey
  isCompetition?: Maybe<boolean>
  sportsbooks?: readonly { paid?: Maybe<number>; nam?: Maybe<string>; [field: string]: unknown }[]
  participants?: readonly MarketGridOption[]
  /** "" or a name that ends in a blank: the option's name follows it directly. */
  playerName?: string
  isPropsV2?: Maybe<boolean>
  fallbackLogosByPartid?: Maybe<Readonly<Record<string, Maybe<string>>>>
}

/**
 * "-" is the label of a missing line. Book cells count by their presence, whatever their label, so
 * an option whose only line is a current one without a price keeps its row.
 */
const hasPrices = ({ opener, bestLine, lines }: MarketGridRow): boolean =>
  opener.label !== '-' || bestLine.label !== '-' || Object.keys(lines).length > 0

const compareCriteria = (a: MarketGridRow, b: MarketGridRow): number => compareTexts(a.sortedCriteria, b.sortedCriteria)

/** The favourite, who has the lowest price, leads; options without a price come last. */
const comparePrices = (a: MarketGridRow, b: MarketGridRow): number => {
  // Zero is treated like an absent price and goes to the end too.
  const price = a.bestLine.raw.pri || Infinity
  const otherPrice = b.bestLine.raw.pri || Infinity
  // Equality has to be tested before subtracting: two options without a price would give Infinity
  // - Infinity, which is NaN and no valid order. Prices 3, 5, 3 and none sort as both 3s by
  // criteria, then 5, then the one without.
  return price === otherPrice ? compareCriteria(a, b) : price - otherPrice
}

/** One row for each betting option of a section; options without any line are left out. */
export function getMarketGridRows({
  spid,
  bettingOptionType,
  lines,
  oddsFormat,
  marketGroup,
  marketFormat,
  eventItemKey,
  isCompetition,
  sportsbooks = [],
  participants = [],
  playerName = '',
  isPropsV2,
  fallbackLogosByPartid,
}: MarketGridArguments): MarketGridRow[] {
  const formats = { oddsFormat, marketFormat }
  // A known option type takes precedence over `participants`, which are then ignored.
  const fixedOptions = FIXED_BETTING_OPTIONS[bettingOptionType ?? '']
  // Futures have up to 150 options at 20 books: the lines are grouped once, not once for each option.
  const bestByPartid = groupByPath(readFirst(lines?.bestLines, eventItemKey), ['partid'], true)
  const openingByPartid = groupByPath(readFirst(lines?.openingLines, eventItemKey), ['partid'], true)
  // Grouped on two levels, participant and then account, so each option finds its book cells with
  // one lookup.
  const currentByPartid = groupByPath(readFirst(lines?.currentLines, eventItemKey), ['partid', 'paid'], true)

  const toRow = (option: MarketGridOption): MarketGridRow => {
    const { name, partid, logo, isHome, sortedCriteria, shortName, lastName, abbrFullName } = option
    // Group keys are texts, so the id is converted once for all three lookups.
    const partidKey = String(partid)
    const best = makeLineCell(bestByPartid[partidKey] ?? {}, formats)
    // With the player name "Team " and the option "Cole", the participant name is "Team Cole"
    // while the betting option stays "Cole".
    const names = { participantName: `${playerName}${name ?? ''}`, bettingOption: name }
    return {
      sortedCriteria,
      name,
      id: `${eventItemKey}-${partid}`,
      logo: isPropsV2
        ? getParticipantLogo({ spid, partid, isHome, originalLogo: logo, fallbackLogosByPartid })
        : (logo ?? ''),
      bestLine: {
        ...best,
        sportsbookName: (best.raw.paid != null && sportsbooks.find(({ paid }) => paid === best.raw.paid)?.nam) || '',
      },
      opener: makeLineCell(openingByPartid[partidKey] ?? {}, formats),
      lines: makeBookCells(currentByPartid[partidKey], names, formats),
      ...(isPropsV2 ? { shortName, lastName, abbrFullName } : undefined),
    }
  }

  const rows = (fixedOptions ?? participants).map(toRow).filter(hasPrices)
  // Returned before sorting, so Yes stays ahead of No even in a competition, whatever the prices.
  if (fixedOptions) return rows
  const isByPrice = isCompetition || PRICE_ORDERED_MARKET_GROUPS.includes(marketGroup)
  // Sorting in place is harmless to the caller, since map and filter have already made a new
  // array.
  return rows.sort(isByPrice ? comparePrices : compareCriteria)
}
