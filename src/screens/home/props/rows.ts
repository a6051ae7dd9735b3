import {
  getPlayerPropsFormat,
  getPropsGridFormat,
  type PlayerPropsTeam,
  type PropsGridRow,
} from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import isEqual from 'lodash/isEqual'
import partition from 'lodash/partition'
import sortBy from 'lodash/sortBy'
import { shallowEqual } from 'react-redux'
import { USE_WRITEINGAME_SORTING } from '@/platform/featureFlags'
import { getMinRotationToSort, getOrderedParticipants, isCollegeBasketball } from '@/rules'
import { PLAYER_PROPS_TAB, type SubTabName } from '@/state/homeTabs'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import type { LinesByEvent } from '@/state/slices/subTabScreenReducer'
import type { Seasons } from '../leagueTabKit/period'
import type { MarketType } from '../types'
import { isAllProps, isFutureCompetition, isFuturesTab } from './marketTypes'

export type MarketOption = PropsGridRow['options'][number]

/** What an option's screen offers beside it. */
export type OptionGroup = { title: string; options: { id: string; name: string }[] }

/**
 * One row of the list. Teams and futures hold up to 150 players or options: each has a row of its own, so that only
 * those in sight are drawn. The options of a game's market belong to its one row.
 */
export type PropsItem = { key: string; eid: number } & (
  | { kind: 'league' }
  | { kind: 'game'; event: EventRecord }
  | { kind: 'team'; team: Pick<PlayerPropsTeam, 'name' | 'nickName' | 'imageurl'> }
  | { kind: 'player'; player: PlayerPropsTeam['players'][number] }
  | { kind: 'market'; row: PropsGridRow }
  | { kind: 'option'; option: MarketOption; group: OptionGroup; isLast: boolean }
)

/** Rows that stay together, under the title that some lists are ordered by. */
type Block = { eid: number; title?: string | null; items: PropsItem[] }

export type RowFormat = {
  subTab: SubTabName
  marketType: MarketType
  timezone: string
  oddsFormat: string
  sportsbooks: readonly Pick<Sportsbook, 'paid' | 'nam'>[]
  leagueLogo: string
  seasons: Seasons
}

type EventLines = LinesByEvent[string]

/** The sides in the order in which a game names them; futures have entrants instead. */
const orderSides = (event: EventRecord, subTab: SubTabName): EventRecord => ({
  ...event,
  participants: isFuturesTab(subTab) ? (event.participants ?? []) : getOrderedParticipants(event),
})

function toTeamBlock({ eid, players, ...team }: PlayerPropsTeam): Block {
  const { tmid, name, nickName, imageurl } = team
  return {
    eid,
    title: name,
    items: [
      { kind: 'team', key: `${eid} ${tmid}`, eid, team: { name, nickName, imageurl } },
      ...players.map((player): PropsItem => ({ kind: 'player', key: `${eid} ${tmid} ${player.pid}`, eid, player })),
    ],
  }
}

function toMarketBlock(row: PropsGridRow): Block {
  const { id, header, options, isCompetition } = row
  const eid = Number(row.eid)
  const key = `${eid} ${id}`
  if (!isCompetition) return { eid, title: header.title, items: [{ kind: 'market', key, eid, row }] }
  const group = { title: header.title, options: options.map((option) => ({ id: option.id, name: option.name ?? '' })) }
  return {
    eid,
    title: header.title,
    items: [
      { kind: 'market', key, eid, row: { ...row, options: [] } },
      ...options.map((option, index): PropsItem => {
        const isLast = index === options.length - 1
        return { kind: 'option', key: `${key} ${option.id}`, eid, option, group, isLast }
      }),
    ],
  }
}

function toBlocks(event: EventRecord, lines: EventLines | undefined, format: RowFormat): Block[] {
  const { subTab, marketType, seasons, ...formats } = format
  const { mtid, ...market } = marketType
  const { eid } = event
  if (!isAllProps(marketType)) {
    const rows = getPropsGridFormat({
      ...formats,
      event: orderSides(event, subTab),
      lines: { bestLines: lines?.bestLines ?? [] },
      market: { ...market, mtid: [mtid].flat()[0] },
      seasonsWithEventGroup: seasons,
    })
    return rows.filter(({ options }) => options.length).map(toMarketBlock)
  }
  if (subTab === PLAYER_PROPS_TAB) return getPlayerPropsFormat({ events: [event] }).map(toTeamBlock)
  return [{ eid, items: [{ kind: 'game', key: String(eid), eid, event }] }]
}

/** Options share their group, so it is compared once and not for each of them. */
function keepSame(blocks: Block[], held: readonly Block[]): Block[] {
  const heldItems = new Map(held.flatMap(({ items }) => items.map((item) => [item.key, item])))
  return blocks.map((block) => {
    let group: OptionGroup | undefined
    const items = block.items.map((item) => {
      const before = heldItems.get(item.key)
      if (item.kind !== 'option' || before?.kind !== 'option') return isEqual(item, before) && before ? before : item
      group ??= isEqual(item.group, before.group) ? before.group : item.group
      const isSame = group === before.group && item.isLast === before.isLast && isEqual(item.option, before.option)
      return isSame ? before : { ...item, group }
    })
    return { ...block, items }
  })
}

/**
 * Makes the rows of events for as long as a list lives. Prices change many times a second: an event is formatted anew
 * when it or its lines changed, and of its rows those that say the same stay the same objects.
 */
export function createBlocks() {
  type Held = { event: EventRecord; lines: EventLines | undefined; format: RowFormat; blocks: Block[] }
  let held = new Map<number, Held>()
  return (events: readonly EventRecord[], lines: LinesByEvent, format: RowFormat): Block[] => {
    const next = new Map<number, Held>()
    for (const event of events) {
      const own = lines[event.eid]
      const before = held.get(event.eid)
      const isSame = before?.event === event && before.lines === own && shallowEqual(before.format, format)
      const blocks = () => keepSame(toBlocks(event, own, format), before?.blocks ?? [])
      next.set(event.eid, isSame ? before : { event, lines: own, format, blocks: blocks() })
    }
    held = next
    return [...next.values()].flatMap(({ blocks }) => blocks)
  }
}

/** Favourites first, then by start, rotation number and id. */
export function sortEvents(
  events: Readonly<Record<string, EventRecord>>,
  favorites: Readonly<Record<string, boolean>>,
  lid: number,
): EventRecord[] {
  const early = USE_WRITEINGAME_SORTING && isCollegeBasketball(lid) ? ['writeingame'] : []
  const ordered = sortBy(Object.values(events), [...early, 'dt', getMinRotationToSort, 'eid'])
  return partition(ordered, ({ eid }) => favorites[eid]).flat()
}

type ListChoice = Pick<RowFormat, 'subTab' | 'marketType'> & {
  /** Only this game's rows. */
  eid?: number
}

/** The list's rows: teams and competitions in the order of their names, everything else in that of the events. */
export function toItems(blocks: readonly Block[], { subTab, marketType, eid }: ListChoice): PropsItem[] {
  const hasTeams = isAllProps(marketType) && subTab === PLAYER_PROPS_TAB
  const chosen = eid === undefined ? blocks : blocks.filter((block) => block.eid === eid)
  const ordered = hasTeams || isFutureCompetition(marketType) ? sortBy(chosen, 'title') : chosen
  const items = ordered.flatMap((block) => block.items)
  if (!items.length || isAllProps(marketType)) return items
  return [{ kind: 'league', key: 'league', eid: 0 }, ...items]
}

/** The rows of the games with a side whose name, nickname or abbreviation holds the text. */
export function searchItems(
  items: readonly PropsItem[],
  events: Readonly<Record<string, EventRecord>>,
  text: string,
): PropsItem[] {
  const sought = text.toLowerCase()
  if (!sought) return []
  const found = new Set<number>()
  for (const { eid, participants } of Object.values(events)) {
    const names = (participants ?? []).flatMap(({ source }) => [source?.nam, source?.nn, source?.abbr])
    if (names.some((name) => name?.toLowerCase().includes(sought))) found.add(eid)
  }
  return items.filter(({ eid }) => found.has(eid))
}
