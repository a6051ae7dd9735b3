/*
 * Builds the rows of a props market, where a row is one entity, such as a player or a team, with
 * its betting options. Best, opening and current lines are each grouped by the same entity key,
 * and every id found in any of the three gives one row. The participants worked out from the event
 * and the grouped lines supply the names, logos and options that those rows share. The compact
 * form repeats this for several markets, always with short names, and joins the results.
 */
import { groupByPath } from '../../core/collections'
import { compareTexts } from '../../core/compareTexts'
import { FALLBACK_TIMEZONE } from '../../core/constants/dateFormats'
import { readLines } from '../../core/entityLines'
import {
  getMarketGridRows,
  type LineGroup,
  type MarketGridArguments,
  type MarketGridRow,
} from '../../core/marketGrid/gridRows'
import {
  fillMarketHeader,
  getEventPageTitle,
  getMarketHeaderLogo,
  getPropsHeaderTitle,
  type EventPageTitle,
  type HeaderMarket,
  type Seasons,
  type SectionParticipants,
} from '../../core/marketGrid/sectionHeader'
import { getMarketFormat, type MarketTypeLike } from '../../core/markets'
import { getOrderBySpid } from '../../core/participantNames'
import { getParticipants, type ParticipantView } from '../../core/participants'
import { validateArguments } from '../../core/validation'
import { list, record, recordArguments, text } from '../../core/schema'
import type { EventRecord, Maybe } from '../../wire'
import { getEntityKey, type EntityLines } from '../lineUpdates'
import { getPlayersByPid, getRowParticipants, type EventSides, type RowParticipant } from './rowParticipants'

export interface PropsMarket extends MarketTypeLike, HeaderMarket {
  isCompetition?: Maybe<boolean>
  bettingOptionType?: Maybe<string>
}

export interface PropsGridRow {
  isCompetition: Maybe<boolean>
  eid: string
  /** The id of the row's entity. */
  id: string
  eventPage: EventPageTitle | undefined
  /**
   * Set only where rows are keyed by pid; it holds the team's place and the player's name.
   */
  sortingCriteria: string | undefined
  header: { logo: string; title: string }
  options: MarketGridRow[]
}

type Entities = readonly EntityLines[]

export interface PropsGridArguments extends Pick<MarketGridArguments, 'sportsbooks' | 'fallbackLogosByPartid'> {
  event: EventRecord
  /**
   * The three lists are grouped separately and needn't contain the same entities.
   */
  lines: { bestLines?: Entities; openingLines?: Entities; currentLines?: Entities }
  market: PropsMarket
  oddsFormat: string
  leagueLogo?: string
  seasonsWithEventGroup?: Seasons
  timezone?: Maybe<string>
  /**
   * Switches to short names and to the shorter way of building titles.
   */
  isPropsV2?: boolean
}

/**
 * For the group "playerTeam" the sides are the event's players, keyed by pid. Otherwise they are
 * its participants, in the order that belongs to the event's spid.
 */
const getEventSides = (event: EventRecord, market: PropsMarket): EventSides =>
  market.marketGroup === 'playerTeam'
    ? getPlayersByPid(event)
    : getParticipants(event, market, getOrderBySpid(event.spid))

/**
 * In these groups the names of the options begin with the name of the row's entity, as in "Zoe Ash
 * Under".
 */
const PREFIXED_MARKET_GROUPS: readonly Maybe<string>[] = ['player', 'team']

/** Players are listed team by team. */
const getPropsRowSortKey = ({ tmid, name }: RowParticipant, firstTeam: Maybe<number>): string =>
  `${tmid === firstTeam ? 'a' : 'b'}-${name ?? ''}`

/**
 * A better price often comes from another book, whose live line then stands behind the one that it beats. An option
 * shows the first of its best lines.
 */
const putNewestFirst = (rows: Entities = []): Entities =>
  rows.map((row) => {
    // Goes through readLines because an entity may carry a single line instead of a list.
    const lines = readLines(row)
    const live = lines.filter(({ lastUpdate }) => lastUpdate)
    // The live lines are taken to stand in order of arrival, so reversing them puts the latest
    // first: a loaded line followed by live ones at 105 and 110 becomes 110, 105, loaded. The
    // reversal works on the filtered copy and leaves the caller's lines as they were. A row
    // without live lines is passed on unchanged.
    return live.length ? { ...row, lines: [...live.reverse(), ...lines.filter(({ lastUpdate }) => !lastUpdate)] } : row
  })

/** The rows of one market: a player, a team, a group or the event itself with its betting options. */
export const getPropsGridFormat = validateArguments(
  recordArguments({
    event: record({ participants: list().required() }).required(),
    lines: record({
      bestLines: list().default([]),
      openingLines: list().default([]),
      currentLines: list().default([]),
    }).required(),
    market: record({}, { notEmpty: true }).required(),
    oddsFormat: text().required(),
    sportsbooks: list().default([]),
    leagueLogo: text().allow('').default(''),
    seasonsWithEventGroup: record().default({}),
  }),
)(({
  event,
  lines,
  market,
  leagueLogo,
  seasonsWithEventGroup,
  timezone,
  isPropsV2 = false,
  ...gridArguments
}: PropsGridArguments): PropsGridRow[] => {
  const { marketGroup } = market
  const entityKey = getEntityKey(marketGroup)
  // Only the best lines are reordered, since an option shows just the first of them. All three
  // groupings must use the same key, or one entity would be split over several rows.
  const bestLines = groupByPath(putNewestFirst(lines.bestLines), [entityKey])
  const openingLines = groupByPath(lines.openingLines, [entityKey])
  const currentLines = groupByPath(lines.currentLines, [entityKey])
  // For an id in several groupings the later spread wins, so names and teams are read from the
  // current lines first, then the opening lines, then the best lines.
  const rowsByKey = { ...bestLines, ...openingLines, ...currentLines }

  const eventSides = getEventSides(event, market)
  const rowParticipants = getRowParticipants(marketGroup, { event, eventSides, rowsByKey, isPropsV2 })
  const participantsById = rowParticipants as SectionParticipants & Readonly<Record<string, RowParticipant>>
  // This side's realpartid decides which players are listed first: theirs get a key such as "a-Eva
  // Fox", the others one such as "b-Ada Vale". An event without sides leaves it undefined, hence
  // the optional access below.
  const [firstSide] = Object.values(eventSides) as Partial<ParticipantView>[]
  // Everything that the rows have in common. Each row adds just its own id and the prefix for its
  // option names.
  const grid = {
    ...gridArguments,
    isPropsV2,
    marketGroup,
    spid: event.spid,
    bettingOptionType: market.bettingOptionType,
    marketFormat: getMarketFormat(market),
    isCompetition: market.isCompetition,
    lines: { bestLines, openingLines, currentLines } as Record<string, LineGroup>,
    participants: Object.values(rowParticipants) as RowParticipant[],
  }

  // Only the long form takes the date, timezone and season into account, and it also gets the
  // first best-line row of the entity.
  const getTitle = (id: string): string =>
    isPropsV2
      ? getPropsHeaderTitle(market, id, participantsById)
      : fillMarketHeader(
          market,
          event.dt,
          timezone,
          id,
          event.seid,
          seasonsWithEventGroup,
          participantsById,
          eventSides as SectionParticipants,
          bestLines[id]?.[0] as { name?: unknown } | undefined,
        )

  const toRow = (id: string): PropsGridRow => {
    // An id that has lines but no known participant still gets a row, only without a name.
    const participant = participantsById[id] ?? {}
    // The check on the name keeps "undefined " from being put before the options of a nameless
    // participant.
    const isPrefixed = participant.name && PREFIXED_MARKET_GROUPS.includes(marketGroup)
    return {
      isCompetition: market.isCompetition,
      eid: String(event.eid),
      id,
      eventPage: getEventPageTitle(market, participant),
      sortingCriteria: entityKey === 'pid' ? getPropsRowSortKey(participant, firstSide?.realpartid) : undefined,
      header: { logo: getMarketHeaderLogo(market, id, leagueLogo, participantsById), title: getTitle(id) },
      options: getMarketGridRows({
        ...grid,
        eventItemKey: id,
        playerName: isPrefixed ? `${participant.name} ` : '',
      }),
    }
  }

  // The set merges ids that occur in several groupings, so an entity has one row, and one with
  // nothing but opening lines isn't lost.
  const ids = new Set([bestLines, openingLines, currentLines].flatMap(Object.keys))
  return [...ids].map(toRow).sort((a, b) => compareTexts(a.sortingCriteria, b.sortingCriteria))
})

/**
 * Object keys are strings, so a numeric mtid of 9 finds the entry "9".
 */
type EntitiesByMtid = Readonly<Record<string, Entities | undefined>>

export interface PropsGridModalArguments extends Omit<PropsGridArguments, 'lines' | 'market' | 'isPropsV2'> {
  lines: { bestLines?: EntitiesByMtid; currentLines?: EntitiesByMtid }
  markets: readonly (PropsMarket & { mtid?: Maybe<number> })[]
}

/** The rows of several markets, with short names. */
export const getPropsGridModalFormat = validateArguments(
  recordArguments({
    event: record({ participants: list().required() }).required(),
    markets: list().required(),
    lines: record({ bestLines: record().default({}), currentLines: record().default({}) }).required(),
    oddsFormat: text().required(),
    fallbackLogosByPartid: record().required(),
    sportsbooks: list().default([]),
    leagueLogo: text().allow('').default(''),
    timezone: text().default(FALLBACK_TIMEZONE),
  }),
)(
  ({
    event,
    markets,
    lines,
    oddsFormat,
    timezone,
    sportsbooks,
    leagueLogo,
    fallbackLogosByPartid,
  }: PropsGridModalArguments): PropsGridRow[] =>
    markets.flatMap((market) => {
      const currentLines = lines.currentLines?.[market.mtid ?? '']
      const bestLines = lines.bestLines?.[market.mtid ?? '']
      // A market is skipped only if both lists are absent. An empty list passes this check and
      // then yields no rows by itself.
      if (!currentLines && !bestLines) return []
      // Rows are sorted within their market only; the markets keep the order in which they were
      // given. No opening lines are handed over.
      return getPropsGridFormat({
        event,
        market,
        oddsFormat,
        timezone,
        sportsbooks,
        leagueLogo,
        fallbackLogosByPartid,
        isPropsV2: true,
        lines: { currentLines: currentLines ?? [], bestLines: bestLines ?? [] },
      })
    }),
)
