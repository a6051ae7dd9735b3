import type { LeagueConfig, MarketTypeConfig, RoutingConfig } from '@/services/routing/types'
import { SOCCER } from '../season/leagues'

export type MarketKind = 'spread' | 'money' | 'threeWay' | 'total' | 'prop' | 'future'

export interface Market {
  lid: number
  spid: number
  mtid: number
  name: string
  format: string
  kind: MarketKind
  /** The full game is 1, halves 2 and 3, quarters 4 to 7. */
  mtgid: number
  /** Whose options it lists: "event", "player", "leagueTeam" ... */
  marketGroup: string
  bettingOptionType: string
  /** One event for the whole league instead of a market of each game. */
  isCompetition: boolean
}

const KINDS: Record<string, MarketKind> = { HANDICAP: 'spread', FRACTION: 'spread', TOTALS: 'total', DRAW: 'threeWay' }

function kindOf(spid: number, { format }: MarketTypeConfig): MarketKind {
  return KINDS[format] ?? (spid === SOCCER ? 'threeWay' : 'money')
}

/** Which markets exist, read from the very document by which the app asks for them. */
export class Catalogue {
  private readonly byLeague = new Map<number, Market[]>()
  private readonly byKey = new Map<string, Market>()

  constructor(routing: RoutingConfig) {
    for (const config of Object.values(routing)) {
      if (typeof config.lid === 'number') this.readLeague(config, config.lid)
    }
  }

  of(lid: number): readonly Market[] {
    return this.byLeague.get(lid) ?? []
  }

  find(lid: number, mtid: number): Market | undefined {
    return this.byKey.get(`${lid}-${mtid}`)
  }

  private readLeague(config: LeagueConfig, lid: number): void {
    const spid = config.spid ?? 0
    const shared = { lid, spid, marketGroup: 'event', bettingOptionType: 'DEFAULT', isCompetition: false }
    for (const { mtgid = 0, marketTypes } of Object.values(config.marketGroups ?? {})) {
      for (const type of Object.values(marketTypes)) {
        const { format } = type
        const mtid = Number(type.mtid)
        const name = type.name ?? type.nam ?? ''
        if (mtgid) this.add({ ...shared, mtid, format, name, mtgid, kind: kindOf(spid, type) })
        else
          this.add({
            ...shared,
            mtid,
            format,
            name,
            mtgid: 0,
            kind: 'future',
            marketGroup: 'leagueTeam',
            isCompetition: true,
          })
      }
    }
    for (const { marketTypes } of Object.values(config.marketPages ?? {})) {
      for (const type of Object.values(marketTypes)) {
        const isCompetition = type.eventType === 'competition'
        this.add({
          ...shared,
          mtid: Number(type.mtid),
          format: type.format,
          name: type.name ?? '',
          mtgid: 0,
          kind: isCompetition ? 'future' : 'prop',
          marketGroup: type.marketGroup ?? 'event',
          bettingOptionType: type.bettingOptionType ?? 'DEFAULT',
          isCompetition,
        })
      }
    }
  }

  private add(market: Market): void {
    const key = `${market.lid}-${market.mtid}`
    // The winner's market stands in the futures group and on a page: the first place describes it.
    if (this.byKey.has(key)) return
    this.byKey.set(key, market)
    const list = this.byLeague.get(market.lid)
    if (list) list.push(market)
    else this.byLeague.set(market.lid, [market])
  }
}
