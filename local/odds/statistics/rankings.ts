import { seasonWeeks } from '@/rules/seasonWeeks'
import { dayOf, HOUR } from '../season/calendar'
import { findLeague } from '../season/leagues'
import type { Game } from '../season/schedule'
import type { Seasons } from '../season/seasons'
import type { Team, Teams } from '../season/teams'
import type { World } from '../world'
import type { TeamRow } from './rows'

interface RankedSeason {
  world: World
  teams: Teams
  seasons: Seasons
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

/** The power rankings of a league on a day or in a week; strength decides, and luck a little. */
function rankingsOf(sample: RankedSeason, lid: number, period: number): Map<number, number> {
  let held = orders.get(sample)
  if (!held) orders.set(sample, (held = new Map()))
  const key = `${lid}-${period}`
  let ranks = held.get(key)
  if (!ranks) {
    const league = findLeague(lid)
    const scored = (league ? sample.teams.of(league) : []).map(({ partid, strength }) => ({
      partid,
      score: strength + formOf(sample, partid, period),
    }))
    scored.sort((a, b) => b.score - a.score)
    ranks = new Map(scored.map(({ partid }, index) => [partid, index + 1]))
    if (held.size > 200) held.clear()
    held.set(key, ranks)
  }
  return ranks
}

/** A team's place in the power rankings under which a game is listed. */
export function rankBefore(sample: RankedSeason, { league, day }: Game, team: Team): number {
  const week = league.isPlayedByWeeks && sample.seasons.find(league, day)?.group.nam
  const idty = week && seasonWeeks[league.lid]?.[week]?.idty
  const period = idty ? periodOf(idty) : dayOf(sample.world.now()) / DAYS
  return rankingsOf(sample, league.lid, period).get(team.partid) ?? 0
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
