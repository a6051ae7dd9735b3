import type { World } from '../world'
import { conferenceOf, type Conference, type Division } from './conferences'
import {
  AMERICAN_CITIES,
  AMERICAN_NICKNAMES,
  CITIES_BY_LEAGUE,
  personName,
  type PersonName,
  SOCCER_NICKNAMES,
  townName,
  type City,
} from './names'
import { findLeague, isCollege, NCAAB, NCAAF, NFL, SOCCER, TENNIS, WNBA, WTA, type League } from './leagues'

/** A team, or in tennis and fighting a person: `partid` is its id as a participant of events. */
export interface Team {
  partid: number
  lid: number
  spid: number
  /** Position in its league. */
  place: number
  nam: string
  nn: string
  abbr: string
  /** About 0, from -2 to 2: decides prices and results alike. */
  strength: number
  /** About 1: how much the games of a team bring. */
  pace: number
  person?: PersonName
  /** A tennis pair has a second one. */
  partner?: PersonName
  conference?: Conference
  division?: Division
}

const TEAM_COUNTS: Record<number, number> = {
  [NFL]: 32,
  [NCAAF]: 150,
  [NCAAB]: 320,
  [WNBA]: 12,
  3: 30,
  5: 30,
  7: 32,
  4: 28,
  3229: 8,
}
const PEOPLE = 96
/** From this place on, tennis players come in pairs. */
const FIRST_PAIR = 72

const FLAGSHIP_SUFFIXES = ['', ' State', ' Tech', ' A&M']

function collegeCity(league: League, place: number): City {
  // Both college leagues have the same schools, as far as they reach.
  const town = townName(place)
  const suffix = FLAGSHIP_SUFFIXES[place % 7 < 3 ? place % 7 : 0]
  const letters = `${town.slice(0, 2)}${town.slice(-2, -1)}${suffix.trim().slice(0, 1)}`
  return [town + suffix, letters.toUpperCase()]
}

// The cups are played by the clubs of the leagues.
const CUPS: Record<number, number> = { 35: 8, 231: 2 }
const citiesOf = (lid: number): readonly City[] => CITIES_BY_LEAGUE[CUPS[lid] ?? lid] ?? AMERICAN_CITIES

function cityOf(league: League, place: number): City {
  if (isCollege(league.lid)) return collegeCity(league, place)
  return citiesOf(league.lid)[place]
}

/** No two teams of a league share their letters: plays name the teams by them. */
function tellApart(teams: readonly Team[]): void {
  const taken = new Set<string>()
  for (const team of teams) {
    if (!team.abbr) continue
    const letters = [...team.nam.toUpperCase().replace(/[^A-Z]/g, '')].reverse()
    const start = team.abbr.slice(0, 2)
    if (taken.has(team.abbr)) {
      const free = letters.find((letter) => !taken.has(start + letter)) ?? String(team.place % 10)
      team.abbr = taken.has(start + free) ? start + String(team.place % 100) : start + free
    }
    taken.add(team.abbr)
  }
}

export class Teams {
  private readonly byLeague = new Map<number, Team[]>()

  constructor(private readonly world: World) {}

  /** The league's teams; the id tells the league, so any team is found without a search. */
  of(league: League): Team[] {
    let teams = this.byLeague.get(league.lid)
    if (!teams) {
      const count = league.isIndividual ? PEOPLE : (TEAM_COUNTS[league.lid] ?? citiesOf(league.lid).length)
      teams = Array.from({ length: count }, (_, place) => this.create(league, place))
      tellApart(teams)
      this.byLeague.set(league.lid, teams)
    }
    return teams
  }

  find(partid: number): Team | undefined {
    const league = findLeague(Math.floor(partid / 1000))
    return league && this.of(league)[(partid % 1000) - 1]
  }

  private create(league: League, place: number): Team {
    const partid = league.lid * 1000 + place + 1
    const random = this.world.random('team', partid)
    const strength = random.normal(0, 0.8)
    const pace = league.isIndividual ? 1 : random.normal(1, 0.05)
    const shared = { partid, lid: league.lid, spid: league.spid, place, strength, pace }
    if (league.isIndividual) {
      const person = personName(partid, league.lid === WTA)
      const nam = `${person.fn} ${person.lnam}`
      if (league.spid !== TENNIS || place < FIRST_PAIR) return { ...shared, nam, nn: '', abbr: '', person }
      const partner = personName(partid + 500, league.lid === WTA)
      return { ...shared, nam: `${nam} / ${partner.fn} ${partner.lnam}`, nn: '', abbr: '', person, partner }
    }
    const [nam, abbr] = cityOf(league, place)
    const nicknames = league.spid === SOCCER ? SOCCER_NICKNAMES : AMERICAN_NICKNAMES
    const nn = nicknames[(place * 5 + (isCollege(league.lid) ? 3 : league.index * 11)) % nicknames.length]
    // The first schools of a college league are its strongest, so the rankings look like those of the best conferences.
    const lead = isCollege(league.lid) ? 1.2 - (place / 150) * 1.2 : 0
    return { ...shared, strength: strength + lead, nam, nn, abbr, ...conferenceOf(league.lid, league.spid, place) }
  }
}
