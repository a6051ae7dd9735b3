import type { Sample } from '../sample'
import { dayOf } from '../season/calendar'
import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, findLeague, HOCKEY, isCollege } from '../season/leagues'
import type { Season } from '../season/seasons'
import type { Team } from '../season/teams'
import { powerRankingRows } from './rankings'

export interface RecordArguments {
  statisticGroup?: readonly string[] | null
  identities?: readonly string[] | null
}

export interface TeamRow {
  ent: 'TEAMBYLEAGUE'
  entrid: number
  partid: number
  grp: string
  stat: string
  val: string
  idty: string
}

const GAMES_PER_DAY: Record<number, number> = {
  [AMERICAN_FOOTBALL]: 1 / 7,
  [BASEBALL]: 0.9,
  [BASKETBALL]: 0.45,
  [HOCKEY]: 0.45,
}
/** How often the better team wins differs from sport to sport. */
const WEIGHT_OF_STRENGTH: Record<number, number> = { [AMERICAN_FOOTBALL]: 0.7, [BASEBALL]: 0.2, [HOCKEY]: 0.3 }

const PHASES = ['PRE', 'REG', 'PST'] as const
type Phase = (typeof PHASES)[number]

interface MarketRecord {
  win: number
  lose: number
  push: number
  units: number
  actionpoints: number
}

/** Days of a phase of the season that are over. */
function daysPlayed(season: Season, phase: Phase, today: number): number {
  const groups = season.groups.filter((group) => group.phase === phase)
  if (!groups.length) return 0
  const last = Math.min(today, groups[groups.length - 1].lastDay + 1)
  return Math.max(0, last - groups[0].firstDay)
}

/** A team's record in a market: with the money line its strength shows, against the spread chance has more to say. */
function recordOf(sample: Sample, team: Team, season: Season, phase: Phase, idty: string, place: string): MarketRecord {
  const days = daysPlayed(season, phase, dayOf(sample.world.startedAt))
  const share = place ? 0.5 : 1
  const games = Math.round(days * (GAMES_PER_DAY[team.spid] ?? 0.3) * share)
  const market = sample.catalogue.find(team.lid, Number(idty))
  const isMoney = !market || market.kind === 'money' || market.kind === 'threeWay'
  const random = sample.world.random('record', team.partid, season.seid, phase, idty, place)
  const chance = isMoney
    ? 1 / (1 + Math.exp(-team.strength * (WEIGHT_OF_STRENGTH[team.spid] ?? 0.45)))
    : random.between(0.4, 0.6)
  const push = isMoney ? 0 : Math.round(games * random.between(0, 0.05))
  const win = Math.min(
    games - push,
    Math.max(0, Math.round(random.normal((games - push) * chance, Math.sqrt(games) * 0.3))),
  )
  const lose = games - push - win
  const units = Math.round((win - lose * 1.1 + random.normal(0, 1)) * 100) / 100
  return { win, lose, push, units, actionpoints: Math.round((win - lose) * random.between(0.4, 1.6) * 100) / 100 }
}

const ranksBySeason = new WeakMap<Season, Map<string, Map<number, { rank: number; shared: number }>>>()

function rankOf(sample: Sample, team: Team, season: Season, idty: string) {
  let byIdentity = ranksBySeason.get(season)
  if (!byIdentity) ranksBySeason.set(season, (byIdentity = new Map()))
  // Schools are ranked within their division.
  const division = isCollege(team.lid) ? team.division?.id : undefined
  const key = `${team.lid}-${idty}-${division}`
  let ranks = byIdentity.get(key)
  if (!ranks) {
    const league = findLeague(team.lid)
    const mates = league ? sample.teams.of(league) : []
    const shares = mates
      .filter((mate) => division === undefined || mate.division?.id === division)
      .map((mate) => {
        const { win, lose } = recordOf(sample, mate, season, 'REG', idty, '')
        return { partid: mate.partid, share: win / Math.max(1, win + lose) }
      })
      .sort((a, b) => b.share - a.share)
    ranks = new Map()
    for (let first = 0, next = 0; first < shares.length; first = next) {
      while (next < shares.length && shares[next].share === shares[first].share) next++
      for (const { partid } of shares.slice(first, next)) ranks.set(partid, { rank: first + 1, shared: next - first })
    }
    byIdentity.set(key, ranks)
  }
  return ranks.get(team.partid) ?? { rank: 0, shared: 1 }
}

const rowsBySeason = new WeakMap<Season, Map<string, TeamRow[]>>()

function recordRows(sample: Sample, team: Team, season: Season, idty: string): TeamRow[] {
  let held = rowsBySeason.get(season)
  if (!held) rowsBySeason.set(season, (held = new Map()))
  const key = `${team.partid}-${idty}`
  const rows = held.get(key) ?? createRecordRows(sample, team, season, idty)
  held.set(key, rows)
  return rows
}

function createRecordRows(sample: Sample, team: Team, season: Season, idty: string): TeamRow[] {
  const rows: TeamRow[] = []
  const add = (grp: string, stat: string, val: number): void => {
    rows.push({ ent: 'TEAMBYLEAGUE', entrid: team.partid, partid: team.partid, grp, stat, val: String(val), idty })
  }
  const isTotal = sample.catalogue.find(team.lid, Number(idty))?.kind === 'total'
  for (const phase of PHASES) {
    for (const place of ['', '-home', '-away']) {
      const record = recordOf(sample, team, season, phase, idty, place)
      if (record.win + record.lose + record.push === 0) continue
      const suffix = phase.toLowerCase() + place
      if (isTotal) {
        add(`wlp-result-over-${suffix}`, 'count', record.win)
        add(`wlp-result-under-${suffix}`, 'count', record.lose)
        add(`wlp-result-push-${suffix}`, 'count', record.push)
        if (place) continue
        add(`wlp-result-over-${suffix}`, 'actionpoints', record.actionpoints)
        add(`wlp-result-under-${suffix}`, 'actionpoints', -record.actionpoints)
        continue
      }
      for (const stat of ['win', 'lose', 'push', 'units'] as const) add(`wlp-result-${suffix}`, stat, record[stat])
      if (place) continue
      add(`wlp-result-${suffix}`, 'actionpoints', record.actionpoints)
      if (phase !== 'REG') continue
      const { rank, shared } = rankOf(sample, team, season, idty)
      add('wlp-result-reg', 'rank', rank)
      add('wlp-result-reg', 'rankmultiplicity', shared)
    }
  }
  return rows
}

/** A team's records and rankings, as lists, standings and the matchup tab ask for them. */
export function atsRows(
  sample: Sample,
  team: Team,
  seid: number | null | undefined,
  { statisticGroup, identities }: RecordArguments,
): TeamRow[] {
  const league = findLeague(team.lid)
  if (!league || league.isIndividual) return []
  const seasons = sample.seasons.of(league)
  const season = seasons.find((each) => each.seid === seid) ?? seasons[0]
  const groups = statisticGroup ?? []
  if (groups.some((group) => group.startsWith('txPowerRankings'))) {
    return powerRankingRows(sample, team, identities?.[0] ?? '0')
  }
  const rows = identityRows(sample, team, season, identities?.length ? identities : ['0'])
  // Event cards read whatever stands in this group, so it holds the plain records alone.
  return groups.includes('atsRecord') ? rows.filter(({ grp, stat }) => isPlainRecord(grp, stat)) : rows
}

const isPlainRecord = (grp: string, stat: string): boolean =>
  /^wlp-result-(pre|reg|pst)$/.test(grp) && ['win', 'lose', 'push'].includes(stat)

function identityRows(sample: Sample, team: Team, season: Season, identities: readonly string[]): TeamRow[] {
  return identities.flatMap((identity) => {
    // "401_i-a" is the same market within the team's division, which only the rank is read from.
    const [idty, division] = identity.split('_')
    const rows = recordRows(sample, team, season, idty)
    return division ? rows.filter(({ stat }) => stat === 'rank').map((row) => ({ ...row, idty: identity })) : rows
  })
}
