import { getLineHistory, type LineHistoryTable } from 'corvane-data-formatter'
import { BETTING_OPTIONS_BY_ID } from 'corvane-data-formatter/constants'
import type { EventRecord, LineRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import uniq from 'lodash/uniq'
import {
  DRAW,
  DRAW_PARTID,
  getOrderedParticipants,
  isMoney,
  isSoccer,
  isTotalsMarketFormat,
  OVER_PARTID,
  UNDER_PARTID,
} from '@/rules'
import type { LineDetails } from '@/services/eventData/lines'
import type { MarketType } from '@/state/marketType'

export type HistoryRows = { lines: LineRecord[] }[]

/** What an opener tells of the pressed price. */
export type LineKind = { market: MarketType; isProps: boolean; isFutures: boolean }

function getAskedParticipants(line: LineDetails, { market, isProps, isFutures }: LineKind): number[] {
  const { event, team, partid } = line
  const sides = [...(event.participants ?? []).map((side) => side.partid), team?.tmid]
  const isTotals = isTotalsMarketFormat(market.format) && !isProps
  const asked = isTotals ? [OVER_PARTID, UNDER_PARTID] : isProps || isFutures ? [partid] : sides
  const draw = !isFutures && isSoccer(event.spid) ? [DRAW_PARTID] : []
  return uniq([...asked, ...draw].flatMap((id) => id || []))
}

/** Whose prices belong beside the line's own. */
export const getHistoryQuery = (line: LineDetails, mtid: LineRecord['mtid'], kind: LineKind) => ({
  eid: line.event.eid,
  paid: line.paid ?? undefined,
  mtid: Number(mtid),
  partid: getAskedParticipants(line, kind),
  ...(line.entrid && { entrids: [line.entrid] }),
})

const find = (participants: readonly ParticipantRecord[], partid: Maybe<number>): ParticipantRecord =>
  participants.find((side) => Number(side.partid) === Number(partid)) ?? {}

function getGameColumns({ participants, spid }: EventRecord, { name, format }: MarketType): ParticipantRecord[] {
  const sides = getOrderedParticipants({ participants, spid }).map(({ partid }) => find(participants ?? [], partid))
  if (isTotalsMarketFormat(format)) {
    return [OVER_PARTID, UNDER_PARTID].map((partid, place) => ({ ...sides[place], partid }))
  }
  return isSoccer(spid) && isMoney(name) ? [...sides, DRAW] : sides
}

/** One column for each of those whose prices stand side by side. */
function getColumns(line: LineDetails, event: EventRecord, kind: LineKind): ParticipantRecord[] {
  const { partid, player } = line
  const columns = kind.isFutures ? [find(event.participants ?? [], partid)] : getGameColumns(event, kind.market)
  if (!kind.isProps) return columns
  const option = BETTING_OPTIONS_BY_ID[partid ?? NaN]
  if (option) return [option]
  const own = columns.filter((side) => side.partid === partid)
  return own.length ? own : [{ partid: player?.partid ?? partid, source: player }]
}

export type LineMovementTable = {
  header: { title: string[]; subTitle: string[]; columns: string[] }
  data: string[][]
}

function toTable({ opener, lines, participants }: LineHistoryTable): LineMovementTable {
  const toCells = (row: LineHistoryTable['lines'][number]) => [row.date, ...row.lines.map(({ label }) => label)]
  return {
    header: {
      title: ['Opener', ...participants],
      subTitle: ['Time', ...participants],
      columns: toCells(opener),
    },
    data: lines.map(toCells),
  }
}

type MovementInput = LineKind & {
  lineData: LineDetails
  lineHistory: HistoryRows
  timezone: string
  oddsFormat: string
}

/** The table of a line's movement; nothing for a line without one. */
export function getLineMovement(input: MovementInput): LineMovementTable | undefined {
  const { lineData, lineHistory, timezone, oddsFormat, ...kind } = input
  const { event: game, team, paid } = lineData
  const { name, format, mtid } = kind.market
  // Of lines that lack these no history can be told.
  if (!lineHistory.length || !name || !format || typeof mtid !== 'number' || !paid || !game.spid) return undefined
  // A futures line may be about a team that its event doesn't list.
  const event = { ...game, participants: [...(game.participants ?? []), { ...team, source: team, partid: team?.tmid }] }
  return toTable(
    getLineHistory({
      ...{ paid, timezone, lineHistory, event: { ...event, spid: game.spid } },
      participants: getColumns(lineData, event, kind),
      marketType: { name, format, mtid },
      oddsFormatType: oddsFormat,
      breakpoint: 'SM',
      avoidFirstRowDuplication: true,
    }),
  )
}
