import { leagues, type League } from '../season/leagues'
import type { Player, Players } from '../season/players'
import type { Seasons } from '../season/seasons'
import { DAY, startOfDay } from '../season/calendar'
import type { Team, Teams } from '../season/teams'
import type { Conference, Division } from '../season/conferences'
import type { World } from '../world'
import type { Priced } from './board'
import type { Catalogue, Market } from './catalogue'
import { OVER, shares, UNDER, type Option } from './options'

// Ids of competitions lie below those of games.
const FIRST_ID = 10_000
const IDS_PER_LEAGUE = 4_096
const MOST_ENTRANTS = 40
const YES = 566015
const NO = 566016

export type Entrant =
  | { kind: 'team'; partid: number; team: Team }
  | { kind: 'player'; partid: number; player: Player }
  | { kind: 'division' | 'conference'; partid: number; area: Division | Conference }

export interface Competition extends Priced {
  league: League
  market: Market
  entrants: Entrant[]
  des: string
}

/** One event for each futures market of a league, such as its championship. */
export class Competitions {
  private readonly cache = new Map<number, Competition>()

  constructor(
    private readonly world: World,
    private readonly catalogue: Catalogue,
    private readonly teams: Teams,
    private readonly players: Players,
    private readonly seasons: Seasons,
  ) {}

  of(league: League, mtids?: readonly number[] | null): Competition[] {
    return this.catalogue
      .of(league.lid)
      .filter(({ kind, mtid }) => kind === 'future' && (!mtids?.length || mtids.includes(mtid)))
      .map((market) => this.get(league, market))
  }

  find(eid: number): Competition | undefined {
    const place = Math.floor((eid - FIRST_ID) / IDS_PER_LEAGUE)
    const league = leagues[place]
    const market = league && this.catalogue.find(league.lid, (eid - FIRST_ID) % IDS_PER_LEAGUE)
    return market?.kind === 'future' ? this.get(league, market) : undefined
  }

  private get(league: League, market: Market): Competition {
    const eid = FIRST_ID + league.index * IDS_PER_LEAGUE + market.mtid
    let competition = this.cache.get(eid)
    if (!competition) {
      const season = this.seasons.current(league)
      const end = startOfDay(season.groups[season.groups.length - 1].lastDay)
      const entrants = this.entrantsOf(league, market)
      competition = {
        eid,
        // Futures are asked for from tomorrow on.
        dt: Math.max(end, this.world.startedAt + 30 * DAY),
        openDays: 300,
        league,
        market,
        entrants,
        des: `${season.senam} ${market.name}`,
        optionsOf: () => this.optionsOf(eid, market, entrants),
      }
      this.cache.set(eid, competition)
    }
    return competition
  }

  private entrantsOf(league: League, market: Market): Entrant[] {
    const teams = [...this.teams.of(league)].sort((a, b) => b.strength - a.strength)
    const { marketGroup } = market
    if (/Division$|Conference$/.test(marketGroup)) return areasOf(teams, marketGroup.endsWith('Division'))
    if (/player$/i.test(marketGroup) && !league.isIndividual) {
      const stars = teams.slice(0, 20).flatMap((team) => this.players.of(team).slice(0, 1))
      return stars.map((player) => ({ kind: 'player', partid: player.pid, player }))
    }
    return teams.slice(0, MOST_ENTRANTS).map((team) => ({ kind: 'team', partid: team.partid, team }))
  }

  private optionsOf(eid: number, market: Market, entrants: readonly Entrant[]): Option[] {
    const random = this.world.random('future', eid)
    // Each team or player has a market of its own, such as "to make the playoffs" or the number of wins.
    const isEach = market.marketGroup === 'team' || market.marketGroup === 'player'
    if (isEach) {
      return entrants.flatMap((entrant): Option[] => {
        const entity = {
          team: 'team' in entrant ? entrant.team : undefined,
          player: 'player' in entrant ? entrant.player : undefined,
        }
        const chance = random.between(0.12, 0.85)
        const adj = market.format === 'TOTALS' ? random.int(4, 12) + 0.5 : null
        const [first, second] = market.format === 'TOTALS' ? [OVER, UNDER] : [YES, NO]
        const even = adj === null ? chance : random.between(0.44, 0.56)
        return [
          { ...entity, partid: first, quote: () => ({ adj, probability: even }) },
          { ...entity, partid: second, quote: () => ({ adj, probability: 1 - even }) },
        ]
      })
    }
    return shares(random, entrants.length).map((probability, index) => ({
      partid: entrants[index].partid,
      quote: (mood) => ({ adj: null, probability: probability * (1 + Math.sin(mood.margin + index) * 0.12) }),
    }))
  }
}

function areasOf(teams: readonly Team[], areDivisions: boolean): Entrant[] {
  const areas = new Map<number, Entrant>()
  for (const team of teams) {
    const area = areDivisions ? team.division : team.conference
    if (area && !areas.has(area.id)) {
      areas.set(area.id, { kind: areDivisions ? 'division' : 'conference', partid: 900_000 + area.id, area })
    }
  }
  return [...areas.values()]
}
