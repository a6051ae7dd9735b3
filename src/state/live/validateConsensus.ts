/*
 * Turns loose betting percentages into complete text rows for each event. Rows are grouped by
 * event id, each group is matched with its event to learn who is home and who is away, and a pair
 * of sides is picked, with over and under as the fallback. A missing share is then worked out from
 * the others up to 100. Nothing is kept between calls, and the given rows are copied rather than
 * changed.
 */
import type { ConsensusRecord, EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { DRAW_PARTID, OVER_PARTID, removeTrailingZeros, UNDER_PARTID } from '@/rules'

type Percentage = number | string | null | undefined
type Row = Omit<ConsensusRecord, 'perc'> & { perc?: Percentage }
type Rows = readonly Row[]

const isAbsent = (value: unknown): value is null | undefined => value === null || value === undefined

export function toFixedConsensus(percentage: Percentage): string {
  if (typeof percentage === 'string') return percentage
  const value = Number(percentage)
  // 45.5 gives '45.50', while 12.999 passes through '13.00' and ends as '13'.
  return Number.isInteger(value) ? String(value) : removeTrailingZeros(value.toFixed(2))
}

const rowOf = (rows: Rows, partid: Maybe<number>): Row | undefined =>
  isAbsent(partid) ? undefined : rows.find((row) => row.partid === partid)

/** The two sides' rows: home and away when both are there, else over and under. */
export function getHomeAwayConsensus(rows: Rows, homePartid: Maybe<number>, awayPartid: Maybe<number>) {
  const home = rowOf(rows, homePartid)
  const away = rowOf(rows, awayPartid)
  if (home && away) return { home, away, isTotals: false }
  const over = rowOf(rows, OVER_PARTID)
  const under = rowOf(rows, UNDER_PARTID)
  if (over && under) return { home: over, away: under, isTotals: true }
  // Empty rows carry no percentage, which makes validateEvent drop the event.
  return { home: {} as Row, away: {} as Row, isTotals: false }
}

function getSides(event: Maybe<EventRecord>): { home: Maybe<number>; away: Maybe<number> } {
  const participants = event?.participants ?? []
  const home = participants.find((participant) => participant.ih)
  const away = participants.find((participant) => !participant.ih && participant.partid !== DRAW_PARTID)
  return { home: home?.partid, away: (away ?? participants[1])?.partid }
}

function validateEvent(eid: number, rows: Rows, event: Maybe<EventRecord>, isDrawEvent: boolean): Row[] {
  const sides = getSides(event)
  const { home, away, isTotals } = getHomeAwayConsensus(rows, sides.home, sides.away)
  const draw = rowOf(rows, DRAW_PARTID)
  const [h, a, d] = [home.perc, away.perc, draw?.perc]
  if (isAbsent(h) && isAbsent(a)) return []
  // Two zeros still count when the draw holds something: 0, 0 and 40 are kept.
  if (h === 0 && a === 0 && (isAbsent(d) || d === 0)) return []

  // A missing draw counts as 0 here: with 60 for home and nothing for away, away gets 40 and the
  // draw is left with 0.
  const others = Number(d ?? 0)
  const homeText = toFixedConsensus(isAbsent(h) ? 100 - Number(a) - others : h)
  const awayText = toFixedConsensus(isAbsent(a) ? 100 - Number(h) - others : a)
  const valid: Row[] = [
    { ...home, eid, partid: isTotals ? OVER_PARTID : sides.home, perc: homeText },
    { ...away, eid, partid: isTotals ? UNDER_PARTID : sides.away, perc: awayText },
  ]
  if (isDrawEvent) {
    // Reckoned from the rounded texts so that the rows add up: 33.333 twice reads '33.33' twice
    // and leaves 33.34, where the raw numbers would leave 33.33.
    const drawText = toFixedConsensus(isAbsent(d) ? 100 - Number(homeText) - Number(awayText) : d)
    valid.push({ ...draw, partid: DRAW_PARTID, eid, perc: drawText })
  }
  return valid
}

/** One row for each side of an event, every percentage there and written as text. Events without any are left out. */
export function validateConsensus(
  rows: Maybe<Rows>,
  events: Maybe<readonly EventRecord[]>,
  isDrawMarket?: boolean,
): Row[] {
  const rowsByEid = new Map<number, Row[]>()
  for (const row of rows ?? []) {
    if (!row) continue
    // An id sent as text and the same id sent as a number have to land in one group.
    const eid = Number(row.eid)
    const group = rowsByEid.get(eid)
    if (group) group.push(row)
    else rowsByEid.set(eid, [row])
  }
  if (!rowsByEid.size) return []
  const eventByEid = new Map<number, EventRecord>()
  // The first record of an event id wins.
  for (const event of events ?? []) if (!eventByEid.has(event.eid)) eventByEid.set(event.eid, event)

  return [...rowsByEid.keys()]
    .sort((a, b) => a - b)
    .flatMap((eid) => {
      const event = eventByEid.get(eid)
      return validateEvent(eid, rowsByEid.get(eid)!, event, Boolean(isDrawMarket || event?.isDrawEvent))
    })
}
