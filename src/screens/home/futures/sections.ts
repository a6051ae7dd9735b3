import type { EventRecord, LineRecord, ParticipantRecord } from 'corvane-data-formatter/wire'
import sortBy from 'lodash/sortBy'
import { getOddGridFormat, getPitcherName } from '@/rules'
import type { FuturesScreenState } from '@/state/slices/futuresScreenReducer'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { hasTeamLogo } from '@/ui/kit/imageUrl'
import type { MarketType } from '../types'

/** Which price the futures odds screen shows first. */
export type FutureChoice = {
  eid: number
  des: EventRecord['des']
  marketName: string
  selectedPartid: number
}

export type FutureParticipantRow = {
  navigationParams: FutureChoice
  name: string
  image?: string
  sportsbook: string
  /** Absent while the book offers no price. */
  line: string | undefined
}

type FutureEventSection = { eid: number; title: string; data: FutureParticipantRow[] }

export type FuturesSource = Pick<FuturesScreenState, 'futureEvents' | 'futureLines'> & {
  marketType: MarketType
  oddsFormat: string
  /** The user's own. */
  sportsbooks: readonly Sportsbook[]
}

/** Nothing for a participant without a price of the user's sportsbooks. */
function toRow(
  event: EventRecord,
  { partid, source }: ParticipantRecord,
  line: LineRecord | undefined,
  { marketType, oddsFormat, sportsbooks }: FuturesSource,
): FutureParticipantRow | undefined {
  const sportsbook = sportsbooks.find(({ paid }) => paid === line?.paid)?.nam
  if (!partid || !line || !sportsbook) return undefined
  const { eid, des } = event
  return {
    navigationParams: { eid, des, marketName: marketType.name ?? '', selectedPartid: partid },
    name: source?.nam || getPitcherName(source),
    image: hasTeamLogo(source?.imageurl) ? source?.imageurl : undefined,
    sportsbook,
    line: getOddGridFormat({ line, oddsFormat, marketFormat: marketType.format }),
  }
}

const toOrder = ({ line }: FutureParticipantRow) => (line === undefined ? Infinity : Number(line))

/**
 * Lowest price first, and last who has none. Fractions and percentages are no plain numbers, and keep the service's
 * order.
 */
const comparePrices = (a: FutureParticipantRow, b: FutureParticipantRow): number => toOrder(a) - toOrder(b) || 0

/** The events of a futures market by name, each with its participants' best prices. */
export function getSections(source: FuturesSource): FutureEventSection[] {
  const { futureEvents, futureLines } = source
  const sections = sortBy(Object.values(futureEvents), 'eid').flatMap((event) => {
    const lines = futureLines.bestLinesByEventParticipant?.[event.eid]
    const data = (event.participants ?? []).flatMap((participant) => {
      return toRow(event, participant, lines?.[participant.partid ?? ''], source) ?? []
    })
    return data.length ? [{ eid: event.eid, title: event.des ?? '', data: data.sort(comparePrices) }] : []
  })
  return sortBy(sections, 'title')
}

/** Headers and participants lie in one list: a market may have 150 of them. */
export type FuturesItem = { key: string } & (
  | { kind: 'event'; title: string; isFirst: boolean }
  | { kind: 'participant'; row: FutureParticipantRow; isLast: boolean }
)

export const toItems = (sections: readonly FutureEventSection[]): FuturesItem[] =>
  sections.flatMap(({ eid, title, data }, place) => [
    { kind: 'event', key: String(eid), title, isFirst: place === 0 },
    ...data.map((row, index): FuturesItem => {
      const key = `${eid} ${row.navigationParams.selectedPartid}`
      return { kind: 'participant', key, row, isLast: index === data.length - 1 }
    }),
  ])
