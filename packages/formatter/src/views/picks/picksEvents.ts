/*
 * Builds lists of pick cards by joining events with the pick statistics of the same eid. Both
 * exported formatters go through the same pairing, which filters out events with incomplete picks,
 * sorts the rest and hands each event its own picks. The plain list makes a basic card of each
 * pair. The fuller one adds consensus percentages and ranks, which it looks up by the participants
 * already ordered on the card, so that top and bottom mean the same team throughout.
 */
import { OVER_PARTID, UNDER_PARTID } from '../../core/constants/bettingOptions'
import {
  CANCELED,
  COMPLETE,
  IN_PROGRESS,
  orderEvents,
  OT_COMPLETE,
  POSTPONED,
  SCHEDULED,
  SO_COMPLETE,
} from '../../core/eventStatus'
import { mainMarketsByLeague, type MainMarkets } from '../../core/markets'
import type { ConsensusRecord, EventRecord, Maybe } from '../../wire'
import { findMarketRow, findModalLine } from './averageLines'
import {
  findSideRow,
  formatterBasicPicksEvent,
  type PicksEvent,
  type PicksEventArguments,
  type PicksStats,
} from './picksEvent'

/**
 * Favourites come before this order: a favourite in progress precedes a scheduled event that is
 * none.
 */
const PICKS_STATUS_ORDER = [SCHEDULED, IN_PROGRESS, COMPLETE, OT_COMPLETE, SO_COMPLETE, CANCELED, POSTPONED]

/**
 * Here `picksStats` is a list for many events, which is why the single event's field is left out
 * of the base type.
 */
export interface PicksEventsArguments extends Omit<PicksEventArguments, 'picksStats'> {
  events?: Maybe<readonly EventRecord[]>
  picksStats?: Maybe<readonly PicksStats[]>
  favoriteEids?: Maybe<readonly number[]>
}

interface ConsensusTexts {
  spread: string
  moneyline: string
  total: string
}

export interface ConsensusPicksEvent extends PicksEvent {
  consensusLines: { top: ConsensusTexts; bottom: ConsensusTexts }
  rankingTeams: { top: string; bottom: string }
}

/**
 * A missing row, or one with an empty value, fails the check. A dash is a text like any other and
 * passes.
 */
function hasAllLines({ lid }: EventRecord, stats: PicksStats['stats']): boolean {
  const { spread, money, total } = mainMarketsByLeague(lid)
  return [findModalLine(stats, spread), findModalLine(stats, money), findMarketRow(stats, total)].every(
    (row) => row?.val,
  )
}

/** The events in card order, each with its own picks. */
function pairEventsWithPicks(
  { events, picksStats, favoriteEids }: PicksEventsArguments,
  isFiltered: boolean,
): { event: EventRecord; picks: PicksStats }[] {
  // The service may send the eid as a text, and a Map tells '5' from 5, so the key is converted to
  // match the event's number. Of two entries with the same eid, the later one wins.
  const picksByEid = new Map((picksStats ?? []).map((picks) => [Number(picks.eid), picks]))
  // The empty record lets an unfiltered event without picks still get a card.
  const getPicks = ({ eid }: EventRecord): PicksStats => picksByEid.get(eid) ?? {}
  const shown = (events ?? []).filter((event) => !isFiltered || hasAllLines(event, getPicks(event).stats))
  return orderEvents({ events: shown, statusOrder: PICKS_STATUS_ORDER, favoriteEids }).map((event) => ({
    event,
    picks: getPicks(event),
  }))
}

/** The cards of the events that have a pick for every main market. */
export const formatterBasicPicksEvents = (args: PicksEventsArguments): PicksEvent[] =>
  pairEventsWithPicks(args, true).map(({ event, picks }) =>
    formatterBasicPicksEvent({ ...args, event, picksStats: picks }),
  )

/**
 * Null means there is no percentage, which keeps it apart from a real 0.
 */
type Percentages = Readonly<Record<keyof ConsensusTexts, number | null>>

function readPercentage(rows: PicksStats['consensus'], partid: Maybe<number>, mtid: number): number | null {
  const row: ConsensusRecord | undefined = rows?.find((each) => each.partid === partid && each.mtid === mtid)
  // Rounded before the sides are compared, because the bottom side is later taken from the rounded
  // top: 61.6 becomes 62 and leaves 38.
  const percentage = Math.round(Number(row?.perc ?? NaN))
  return Number.isNaN(percentage) ? null : percentage
}

/**
 * The total has its own id because its rows belong to over or under, not to a team.
 */
const readPercentages = (
  rows: PicksStats['consensus'],
  markets: MainMarkets,
  partid: Maybe<number>,
  totalPartid: number,
): Percentages => ({
  spread: readPercentage(rows, partid, markets.spread),
  moneyline: readPercentage(rows, partid, markets.money),
  total: readPercentage(rows, totalPartid, markets.total),
})

/**
 * Tests for null and not for falsiness, so that 0 is shown as "0%".
 */
const formatPercentage = (percentage: number | null, prefix = ''): string =>
  percentage === null ? '-' : `${prefix}${percentage}%`

const toTexts = ({ spread, moneyline, total }: Percentages, totalPrefix: string): ConsensusTexts => ({
  spread: formatPercentage(spread),
  moneyline: formatPercentage(moneyline),
  total: formatPercentage(total, totalPrefix),
})

/** Rounded apart, both sides might add up to 99 or 101. */
const completeToHundred = (bottom: number | null, top: number | null): number | null =>
  bottom === null || top === null ? bottom : 100 - top

/**
 * Over goes with the top side and under with the bottom one. If the top has 62 and the bottom's
 * own row says 40, the bottom shows 38%. If just the under has a row, say 45, it stays "u45%" and
 * the top shows "-". A bottom side without a row stays "-" too, even when the top has a
 * percentage.
 */
function getConsensusLines(
  rows: PicksStats['consensus'],
  lid: Maybe<number>,
  topPartid: Maybe<number>,
  bottomPartid: Maybe<number>,
): ConsensusPicksEvent['consensusLines'] {
  const markets = mainMarketsByLeague(lid)
  const top = readPercentages(rows, markets, topPartid, OVER_PARTID)
  const bottom = readPercentages(rows, markets, bottomPartid, UNDER_PARTID)
  return {
    top: toTexts(top, 'o'),
    bottom: toTexts(
      {
        spread: completeToHundred(bottom.spread, top.spread),
        moneyline: completeToHundred(bottom.moneyline, top.moneyline),
        total: completeToHundred(bottom.total, top.total),
      },
      'u',
    ),
  }
}

/** Like `formatterBasicPicksEvents`, with the bettors' percentages and the teams' ranks. */
export const formatterPicksEvents = ({
  filterPicksEvents = true,
  ...args
}: PicksEventsArguments & { filterPicksEvents?: boolean }): ConsensusPicksEvent[] =>
  pairEventsWithPicks(args, filterPicksEvents).map(({ event, picks }) => {
    // `picksStats` has to come after the spread, as `args` still holds the whole list under that
    // name.
    const card = formatterBasicPicksEvent({ ...args, event, picksStats: picks })
    const [top, bottom] = [0, 1].map((side) => card.event.participants[side]?.partid)
    // `||` also turns an empty rank into the dash, which `??` would let through.
    const getRank = (partid: Maybe<number>) => findSideRow(picks.stats, partid, 'rank')?.val || '-'
    return {
      ...card,
      consensusLines: getConsensusLines(picks.consensus, event.lid, top, bottom),
      rankingTeams: { top: getRank(top), bottom: getRank(bottom) },
    }
  })
