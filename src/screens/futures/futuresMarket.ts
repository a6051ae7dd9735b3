import type { EventRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { getParticipantName, getParticipantShortName } from '@/rules'
import type { GenericFutureOddsRouteParams } from '@/state/routes'
import type { MarketType } from '@/state/marketType'
import type { LinesByEvent } from '@/state/slices/subTabScreenReducer'

/** One of those who can win, or one side of a question. */
export type FuturesOption = {
  id: string
  name: string
  /** Above its prices. */
  shortName: string
  partid: number
  /** Whose question it is, where a market asks one of each team or player. */
  entrid?: number
}

/** What the two futures screens differ in. */
export type FuturesMarket = {
  title: string
  subtitle: string
  eid: number
  lid: EventRecord['lid']
  market: MarketType
  isProps: boolean
  /** Chooses what stands before a price. */
  marketFormat?: string
  /** The options to choose from, and the one to begin with. */
  options: FuturesOption[]
  firstId: string | undefined
  /** Only the entity's own history is asked for. */
  asksForEntity: boolean
  /** Every sportsbook's price, the best first. */
  getPrices: (option: FuturesOption) => LineRecord[]
}

function getEntrantName(spid: Maybe<number>, participant: Parameters<typeof getParticipantName>[1]): string {
  const name = getParticipantName(spid, participant)
  return typeof name === 'string' ? name : name.map((partner) => partner.name).join(' / ')
}

/** Those who take part in a futures event. */
export const getEntrants = (event: EventRecord | undefined, spid: Maybe<number>): FuturesOption[] =>
  (event?.participants ?? []).flatMap((participant) => {
    const { partid } = participant
    if (!partid) return []
    const shortName = getParticipantShortName(spid, participant)
    return [{ id: String(partid), name: getEntrantName(spid, participant), shortName, partid }]
  })

/** The options of a league's market, whose ids name the entity and the option. */
export const getOptions = (options: GenericFutureOddsRouteParams['currentOptions']): FuturesOption[] =>
  options.map(({ id, name }) => {
    const [entrid, partid] = id.split('-').map(Number)
    return { id, name, shortName: '', partid, entrid }
  })

/** The field by which the entries of a market group's lines name their entity. */
export const EVENT_KEY_BY_MARKET_GROUP: Readonly<Record<string, string>> = {
  conferenceDivision: 'id',
  leagueConference: 'lid',
  conferencePlayer: 'id',
  leagueDivision: 'lid',
  conferenceTeam: 'id',
  leaguePlayer: 'eid',
  divisionTeam: 'id',
  leagueTeam: 'eid',
  playerTeam: 'pid',
  default: 'eid',
  player: 'pid',
  event: 'eid',
  team: 'tmid',
}

type OptionLines = { id: string; marketGroup: Maybe<string>; currentLines: LinesByEvent[string][string] | undefined }

/** Every sportsbook's current price of one option. */
export function getPropsOddsFormat({ id, marketGroup, currentLines = [] }: OptionLines): LineRecord[] {
  const key = EVENT_KEY_BY_MARKET_GROUP[marketGroup ?? ''] ?? EVENT_KEY_BY_MARKET_GROUP.default
  const [entity, partid] = id.split('-')
  const lines = currentLines.find((entry) => String(entry[key]) === entity)?.lines as Maybe<LineRecord[]>
  return (lines ?? []).filter((line) => line.partid === Number(partid))
}
