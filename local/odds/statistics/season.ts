import type { Sample } from '../sample'
import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, findLeague, HOCKEY, SOCCER, type League } from '../season/leagues'
import type { Team } from '../season/teams'
import { ledgerOf, type Ledger } from './ledger'
import { scoredFigure, scoringOf } from './scoring'
import { countedFigure, countGames, isRanked, type SeasonFigure } from './seasonFigures'
import { isRate, typicalAverage, typicalValue } from './typical'

export interface SeasonRow {
  ent: string
  entrid: number
  tmid: number
  partid: number
  tmblid: number
  grp: string
  idty: string
  stat: string
  val: string
  pid?: number
}

type Names = Record<string, string>

const FOOTBALL: Names = {
  other:
    'points 1half_points 2half_points 1qt_points 2qt_points 3qt_points 4qt_points total_yards yards_per_play turnovers',
  passing: 'yards net_yards completions attempts cmp_pct avg_yards sacks sack_yards interceptions',
  receiving: 'yards',
  rushing: 'yards attempts avg_yards',
  first_downs: 'total pass rush penalty',
  'efficiency.thirddown': 'successes attempts pct',
  'efficiency.fourthdown': 'successes attempts pct',
  'efficiency.redzone': 'successes attempts pct',
  penalties: 'penalties yards',
  interceptions: 'interceptions',
  fumbles: 'lost_fumbles',
  kickoffs: 'kickoffs',
  kick_returns: 'returns yards avg_yards',
  punts: 'attempts',
  punt_returns: 'returns yards avg_yards',
}

const inGroups = (names: Names, ...groups: string[]): Names =>
  Object.fromEntries(
    groups.flatMap((group) => Object.entries(names).map(([identity, stats]) => [`${group}.${identity}`, stats])),
  )

/** Statistics of a season by identity. */
const SEASON_NAMES: Record<number, Names> = {
  [AMERICAN_FOOTBALL]: inGroups(FOOTBALL, 'record', 'opponents'),
  [BASKETBALL]: {
    'own_record.total': `points field_goals_made field_goals_att field_goals_pct three_points_made three_points_att
      three_points_pct free_throws_made free_throws_att free_throws_pct rebounds offensive_rebounds defensive_rebounds
      off_rebounds def_rebounds assists turnovers steals blocks personal_fouls`,
    'own_record.other': 'possesions def_rating off_rating',
  },
  [HOCKEY]: {
    'own_record.statistics.total': `goals shots missed_shots assists penalties penalty_minutes hits giveaways takeaways
      blocked_shots powerplays faceoffs faceoffs_won faceoffs_lost faceoff_win_pct`,
    'own_record.goaltending.total': 'shots_against total_shots_against goals_against total_goals_against saves',
  },
  [BASEBALL]: {
    'statistics.hitting.overall': 'ab rbi avg xbh',
    'statistics.hitting.overall.runs': 'total',
    'statistics.hitting.overall.onbase': 'h hr bb ibb hbp tb',
    'statistics.hitting.overall.outs': 'ktotal sachit sacfly gidp',
    'statistics.hitting.overall.steal': 'stolen',
    'statistics.pitching.overall': 'era ip_2 whip wp bk',
    'statistics.pitching.overall.onbase': 'h hr bb ibb',
    'statistics.pitching.overall.runs': 'total earned',
    'statistics.pitching.overall.outs': 'ktotal gidp go fo',
    'statistics.pitching.overall.games': 'team_shutout hold',
    'statistics.pitching.overall.steal': 'pickoff',
    'statistics.pitching.overall.pitches': 'count',
    'statistics.fielding.overall': 'tc po dp pb c_wp fpct',
    'statistics.fielding.overall.assists': 'total',
    'statistics.fielding.overall.errors': 'total',
    'statistics.fielding.overall.steal': 'stolen caught pct',
  },
}

const SOCCER_NAMES = `ball_possession_perc corner_kicks free_kicks offsides shots_blocked goals_scored shots_off_goal
  shots_on_goal goal_attempts matches_played matches_won goal_attempts_perc goal_difference`.split(/\s+/)

/** Basketball's averages have an identity of their own; elsewhere they stand under the sum's. */
const AVERAGES: Record<string, string> = { 'own_record.total': 'own_record.average' }

/** A team's sum, average and place for one figure. Fewer is better in what the opponents did. */
function figureOf(sample: Sample, ledger: Ledger, league: League, team: Team, identity: string, stat: string) {
  const { spid } = league
  const read = (each: Team): SeasonFigure => {
    const games = Math.max(1, scoringOf(ledger, each.partid).games)
    const scored = scoredFigure(ledger, spid, each.partid, identity, stat)
    if (scored !== undefined) return { sum: scored, average: scored / games }
    const counted = countedFigure(sample, ledger, each, identity, stat)
    if (counted) return counted
    const random = sample.world.random('season', each.partid, identity, stat)
    const average = typicalAverage(random, spid, identity, stat, 1 + each.strength * 0.06)
    return { sum: isRate(identity, stat) ? average : average * games, average }
  }
  const { sum, average } = read(team)
  if (!isRanked(team)) return { average: toShown(average), sum }
  const all = ledger.remember(`averages ${identity} ${stat}`, () =>
    sample.teams.of(league).map((mate) => toShown(read(mate).average)),
  )
  const own = toShown(average)
  const isLower = identity.startsWith('opponents')
  const better = all.filter((value) => (isLower ? value < own : value > own)).length
  return { average: own, sum, rank: better + 1, isTie: all.filter((value) => value === own).length > 1 }
}

/** Shares below one are told by their third digit. */
const toShown = (value: number): number => (value < 1 ? Math.round(value * 1000) / 1000 : Math.round(value * 10) / 10)

/** What the matchup tables compare: figures of the season, their averages, and among these some ranks. */
export async function seasonStatisticRows(sample: Sample, teams: readonly Team[], seid?: number): Promise<SeasonRow[]> {
  const league = teams[0] && findLeague(teams[0].lid)
  if (!league || league.isIndividual) return []
  const seasons = sample.seasons.of(league)
  const ledger = ledgerOf(sample, league, seasons.find((season) => season.seid === seid) ?? seasons[0])
  await countGames(sample, ledger, teams)
  return teams.flatMap((team) => createSeasonRows(sample, ledger, league, team))
}

function createSeasonRows(sample: Sample, ledger: Ledger, league: League, team: Team): SeasonRow[] {
  const { partid } = team
  const rows: SeasonRow[] = []
  const add = (grp: string, idty: string, stat: string, val: number): void => {
    rows.push({
      ent: 'TEAMBYLEAGUE',
      entrid: partid,
      tmid: partid,
      partid,
      tmblid: partid,
      grp,
      idty,
      stat,
      val: String(val),
    })
  }
  if (league.spid === SOCCER) {
    const { games, won, scored, allowed } = scoringOf(ledger, partid)
    const count = (stat: string): number => countedFigure(sample, ledger, team, '', stat)?.sum ?? 0
    const random = sample.world.random('season', partid, 'shots_blocked')
    const blocked = typicalValue(random, team.spid, '0', 'shots_blocked', games, 1)
    const attempts = count('shots_on_goal') + count('shots_off_goal') + blocked
    const counted: Record<string, number> = {
      ...Object.fromEntries(SOCCER_NAMES.map((stat) => [stat, count(stat)])),
      ball_possession_perc: count('ball_possession_perc') / Math.max(1, games),
      shots_blocked: blocked,
      goal_attempts: attempts,
      goal_attempts_perc: (100 * scored) / Math.max(1, attempts),
      matches_played: games,
      matches_won: won,
      goals_scored: scored,
      goal_difference: scored - allowed,
    }
    for (const stat of SOCCER_NAMES) {
      add('team-season-stats', '0', stat, Math.round(counted[stat] ?? 0))
    }
    return rows
  }
  for (const [identity, names] of Object.entries(SEASON_NAMES[team.spid] ?? {})) {
    for (const stat of names.trim().split(/\s+/)) {
      const { average, sum, rank, isTie } = figureOf(sample, ledger, league, team, identity, stat)
      add('team-season', identity, stat, isRate(identity, stat) ? toShown(sum) : Math.round(sum))
      add('team-season', AVERAGES[identity] ?? `${identity}.average`, stat, average)
      if (rank === undefined) continue
      add('team-season', `${identity}.average.rank`, stat, rank)
      add('team-season', `${identity}.average.rank.tie`, stat, isTie ? 1 : 0)
    }
  }
  return rows
}
