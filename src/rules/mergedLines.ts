import type { ConsensusRecord, EventRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { multipleGet } from './collections'
import { isSpreadMarketFormat, OVER_PARTID, TOTALS_MT_FORMAT, UNDER_PARTID } from './markets'

/** The kinds of lines of a list's events, as the odds service names them. */
export const LINE_KINDS = ['consensus', 'bestLines', 'liveLines', 'currentLines'] as const

type LineKind = (typeof LINE_KINDS)[number]

export type LineSet = { [Kind in LineKind]: Kind extends 'consensus' ? ConsensusRecord[] : LineRecord[] }

type SideEvent = Pick<EventRecord, 'eid' | 'participants'>

interface MergedLineOptions {
  marketFormat?: Maybe<string>
  /** The market types that the merged market joins: the default one and the total. */
  mtid?: Maybe<readonly number[]>
  events?: Maybe<readonly SideEvent[]>
}

/** Each side's line is the first of its participant; more of them come from other sportsbooks. */
function indexLines(lines: readonly LineRecord[], mtids: readonly unknown[]): Map<number, Map<unknown, LineRecord>> {
  const byEvent = new Map<number, Map<unknown, LineRecord>>()
  for (const line of lines) {
    if (!line || !mtids.includes(line.mtid)) continue
    const eid = Number(line.eid)
    let sides = byEvent.get(eid)
    if (!sides) byEvent.set(eid, (sides = new Map()))
    if (!sides.has(line.partid)) sides.set(line.partid, line)
  }
  return byEvent
}

function buildTotalLine(sides: Map<unknown, LineRecord>, partid: Maybe<number>): LineRecord {
  const over = sides.get(OVER_PARTID)
  const under = sides.get(UNDER_PARTID)
  const isUnder = !over || Number(under?.pri ?? NaN) < Number(over.pri ?? NaN)
  const line = isUnder ? under : over
  return line ? { ...line, partid, realpartid: isUnder ? UNDER_PARTID : OVER_PARTID, format: TOTALS_MT_FORMAT } : {}
}

/**
 * The lines of a merged market: the favourite keeps its spread or money line, the other side carries the total, Over or
 * Under, whichever is priced shorter.
 */
export function buildMergedLine(
  lines: Maybe<readonly LineRecord[]>,
  marketFormat: Maybe<string>,
  mtids: Maybe<readonly number[]>,
  events: Maybe<readonly SideEvent[]>,
): LineRecord[] {
  if (!Array.isArray(lines) || !Array.isArray(events)) return []
  const eventById = new Map((events as readonly SideEvent[]).map((event) => [Number(event?.eid), event]))
  const field = isSpreadMarketFormat(marketFormat) ? 'adj' : 'pri'
  const merged: LineRecord[] = []

  const byEvent = indexLines(lines, Array.isArray(mtids) ? mtids : [])
  for (const [eid, sides] of [...byEvent].sort(([a], [b]) => a - b)) {
    const participants = eventById.get(eid)?.participants
    if (!participants) continue
    const home = participants.find((side) => side?.ih === true)?.partid
    const away = participants.find((side) => side?.ih !== true)?.partid
    const valueOf = (partid: unknown) => Number(sides.get(partid)?.[field] ?? NaN)
    const [favorite, carrier] = valueOf(home) < valueOf(away) ? [home, away] : [away, home]
    merged.push(buildTotalLine(sides, carrier), sides.get(favorite) ?? {})
  }
  return merged
}

/** Reads the line lists of a response at the given paths and merges the market's lines. */
export function getMergedLines(
  response: unknown,
  paths: readonly string[],
  defaults: readonly unknown[],
  { marketFormat, mtid, events }: MergedLineOptions = {},
): LineSet {
  const lists = multipleGet<LineSet>(response, paths, defaults)
  const merged = { ...lists }
  for (const kind of LINE_KINDS) {
    if (kind !== 'consensus') merged[kind] = buildMergedLine(lists[kind], marketFormat, mtid, events)
  }
  return merged
}
