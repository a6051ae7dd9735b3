import { seasonWeeks } from '@/rules/seasonWeeks'
import { dayOf, HOUR } from '../season/calendar'
import { findLeague, isCollege } from '../season/leagues'
import type { Seasons } from '../season/seasons'
import type { Team, Teams } from '../season/teams'
import type { World } from '../world'
import { balanceOf, type MarketRecord } from './ledger'
import type { TeamRow } from './rows'

interface RankedSeason {
  world: World
  teams: Teams
  seasons: Seasons
  recordOf(team: Team): MarketRecord
}

const orders = new WeakMap<RankedSeason, Map<string, Map<number, number>>>()

/** Identities above this are times: the first moment of a day, in whatever zone the user has. */
const FIRST_TIME = 1e11
const DAYS = 7

/** When a ranking is made, in weeks: the number of the week, or for leagues that are ranked daily that of the day. */
const periodOf = (idty: string): number =>
  Number(idty) > FIRST_TIME ? dayOf(Number(idty) + 12 * HOUR) / DAYS : Number(idty)

const previousOf = (idty: string): number => periodOf(idty) - (Number(idty) > FIRST_TIME ? 1 / DAYS : 1)

/** A team's luck goes from one mood to the next in so many weeks, so that few places change at a time. */
const MOOD = 4

function formOf({ world }: RankedSeason, partid: number, period: number): number {
  const mood = Math.floor(period / MOOD)
  const share = period / MOOD - mood
  const formAt = (each: number) => world.random('form', partid, each).normal(0, 0.3)
  return formAt(mood) * (1 - share) + formAt(mood + 1) * share
}

/** What a team has won counts for more than what is thought of it. */
const WEIGHT_OF_RESULTS = 6

/** The power rankings of a league on a day or in a week; schools of lower divisions come last. */
function rankingsOf(sample: RankedSeason, lid: number, period: number): Map<number, number> {
  let held = orders.get(sample)
  if (!held) orders.set(sample, (held = new Map()))
  const key = `${lid}-${period}`
  let ranks = held.get(key)
  if (!ranks) {
    const league = findLeague(lid)
    const teams = league ? sample.teams.of(league) : []
    const scored = teams.map((team) => {
      const { partid, strength, division } = team
      const results = league?.isIndividual ? 0 : WEIGHT_OF_RESULTS * balanceOf(sample.recordOf(team))
      const isLower = isCollege(lid) && division !== teams[0].division
      return { partid, score: strength + formOf(sample, partid, period) + results - (isLower ? 100 : 0) }
    })
    scored.sort((a, b) => b.score - a.score)
    ranks = new Map(scored.map(({ partid }, index) => [partid, index + 1]))
    if (held.size > 200) held.clear()
    held.set(key, ranks)
  }
  return ranks
}

/** A team's place in the power rankings under which the games of a day are listed. */
export function rankOn(sample: RankedSeason, day: number, { lid, partid }: Team): number {
  const league = findLeague(lid)
  const week = league?.isPlayedByWeeks && sample.seasons.find(league, day)?.group.nam
  const idty = week && seasonWeeks[lid]?.[week]?.idty
  const period = idty ? periodOf(idty) : dayOf(sample.world.now()) / DAYS
  return rankingsOf(sample, lid, period).get(partid) ?? 0
}

export function powerRankingRows(sample: RankedSeason, team: Team, idty: string): TeamRow[] {
  const { partid } = team
  const rank = rankingsOf(sample, team.lid, periodOf(idty)).get(partid) ?? 0
  const before = rankingsOf(sample, team.lid, previousOf(idty)).get(partid) ?? rank
  const random = sample.world.random('edge', partid, idty)
  const row = (stat: string, val: number): TeamRow => ({
    ent: 'TEAMBYLEAGUE',
    entrid: partid,
    partid,
    grp: 'power-ranking-week',
    stat,
    val: String(val),
    idty,
  })
  return [
    row('rank', rank),
    row('changevalue', before - rank),
    row('edge', Math.round(random.normal(0, 2) * 10) / 10),
    row('powerline', Math.round(team.strength * 60) / 10),
  ]
}
