import { inSlices } from '@/platform/inSlices'
import type { Sample } from '../sample'
import { AWAY, HOME } from '../season/course'
import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, NFL, SOCCER } from '../season/leagues'
import type { Game } from '../season/schedule'
import type { Team } from '../season/teams'
import type { Ledger } from './ledger'
import { teamFigures, type TeamFigures } from './teamStats'

/** A share of two counts. */
interface Share {
  part: string | readonly string[]
  whole: string | readonly string[]
  times?: number
}

/** A count of the game's own panels, several of them together, or a share. */
type Source = string | readonly string[] | Share

const isShare = (source: Source): source is Share => typeof source === 'object' && 'part' in source
const percentOf = (part: string, whole: string | readonly string[]): Share => ({ part, whole, times: 100 })

const INNINGS = { whole: 'pitching outs', times: 3 }
const PLAYS = ['passing attempts', 'passing sacks', 'rushing attempts']

/** What a season's figure is counted from in each game. Football's stand twice: for the team and for its opponents. */
const SOURCES: Record<number, Record<string, Source>> = {
  [AMERICAN_FOOTBALL]: {
    'other total_yards': '0 total_yards',
    'other yards_per_play': { part: '0 total_yards', whole: PLAYS },
    'other turnovers': '0 turnovers',
    'passing yards': 'receiving yards',
    'passing net_yards': ['receiving yards', '-passing sack_yards'],
    'passing completions': 'passing completions',
    'passing attempts': 'passing attempts',
    'passing cmp_pct': percentOf('passing completions', 'passing attempts'),
    'passing avg_yards': { part: 'receiving yards', whole: 'passing attempts' },
    'passing sacks': 'passing sacks',
    'passing sack_yards': 'passing sack_yards',
    'passing interceptions': 'passing interceptions',
    'receiving yards': 'receiving yards',
    'rushing yards': 'rushing yards',
    'rushing attempts': 'rushing attempts',
    'rushing avg_yards': { part: 'rushing yards', whole: 'rushing attempts' },
    'first_downs total': 'first-downs total',
    'first_downs pass': 'first-downs pass',
    'first_downs rush': 'first-downs rush',
    'first_downs penalty': 'first-downs penalty',
    ...Object.fromEntries(
      ['thirddown', 'fourthdown', 'redzone'].flatMap((downs): [string, Source][] => {
        const [successes, attempts] = ['successes', 'attempts'].map((stat) => `efficiency-${downs} ${stat}`)
        return [
          [`efficiency.${downs} successes`, successes],
          [`efficiency.${downs} attempts`, attempts],
          [`efficiency.${downs} pct`, percentOf(successes, attempts)],
        ]
      }),
    ),
    'penalties penalties': 'penalties penalties',
    'penalties yards': 'penalties yards',
    'interceptions interceptions': 'passing interceptions',
    'fumbles lost_fumbles': '0 lost_fumbles',
    'kickoffs kickoffs': 'kickoffs kickoffs',
    'kick_returns returns': 'kick-returns returns',
    'kick_returns yards': 'kickoffs return_yards',
    'kick_returns avg_yards': { part: 'kickoffs return_yards', whole: 'kick-returns returns' },
    'punts attempts': 'punts attempts',
    'punt_returns returns': 'punt-returns returns',
    'punt_returns yards': 'punt-return yds',
    'punt_returns avg_yards': { part: 'punt-return yds', whole: 'punt-returns returns' },
  },
  [BASKETBALL]: {
    ...Object.fromEntries(
      `field_goals_made field_goals_att three_points_made three_points_att free_throws_made free_throws_att rebounds
      offensive_rebounds defensive_rebounds assists turnovers steals blocks personal_fouls`
        .split(/\s+/)
        .map((stat) => [`own_record.total ${stat}`, `0 ${stat}`]),
    ),
    'own_record.total off_rebounds': '0 offensive_rebounds',
    'own_record.total def_rebounds': '0 defensive_rebounds',
    'own_record.total field_goals_pct': { part: '0 field_goals_made', whole: '0 field_goals_att' },
    'own_record.total three_points_pct': { part: '0 three_points_made', whole: '0 three_points_att' },
    'own_record.total free_throws_pct': { part: '0 free_throws_made', whole: '0 free_throws_att' },
    'own_record.other possesions': '0 possessions',
    'own_record.other off_rating': percentOf('0 points', '0 possessions'),
    'own_record.other def_rating': percentOf('against 0 points', 'against 0 possessions'),
  },
  [HOCKEY]: {
    ...Object.fromEntries(
      `shots missed_shots assists penalties penalty_minutes hits giveaways takeaways blocked_shots powerplays faceoffs
      faceoffs_won faceoffs_lost`
        .split(/\s+/)
        .map((stat) => [`own_record.statistics.total ${stat}`, `0 ${stat}`]),
    ),
    'own_record.statistics.total faceoff_win_pct': percentOf('0 faceoffs_won', '0 faceoffs'),
    'own_record.goaltending.total shots_against': '0 shots_against',
    'own_record.goaltending.total total_shots_against': '0 shots_against',
    'own_record.goaltending.total saves': '0 saves',
  },
  [BASEBALL]: {
    'statistics.hitting.overall avg': { part: 'hitting h', whole: 'hitting ab' },
    'statistics.hitting.overall xbh': ['hitting d', 'hitting t', 'hitting hr'],
    'statistics.pitching.overall era': { part: 'pitching earned', ...INNINGS, times: 27 },
    'statistics.pitching.overall whip': { part: ['pitching h', 'pitching bb'], ...INNINGS },
    'statistics.pitching.overall.pitches count': 'pitching pitch_count',
    'statistics.fielding.overall fpct': { part: ['fielding po', 'fielding a'], whole: 'fielding tc' },
    'statistics.fielding.overall.assists total': 'fielding overall a',
    'statistics.fielding.overall.errors total': 'fielding error',
    'statistics.fielding.overall.steal pct': percentOf('fielding overall-steal stolen', [
      'fielding overall-steal stolen',
      'fielding overall-steal caught',
    ]),
  },
  [SOCCER]: {
    ball_possession_perc: '0 ball_possession',
    corner_kicks: '0 corner_kicks',
    free_kicks: '0 free_kicks',
    offsides: '0 offsides',
    shots_on_goal: '0 shots_on_target',
    shots_off_goal: '0 shots_off_target',
  },
}

/** "statistics.hitting.overall.onbase" is a game's "hitting overall-onbase", or "hitting" where players are counted. */
function findBaseballSource(identity: string, stat: string, held: TeamFigures): string | undefined {
  const [, part, ...group] = identity.split('.')
  return [`${part} ${group.join('-')} ${stat}`, `${part} ${stat}`].find((key) => key in held)
}

type GameFigures = readonly [away: TeamFigures, home: TeamFigures]

const games = new WeakMap<Sample, Map<number, GameFigures>>()

function figuresOf(sample: Sample, game: Game): GameFigures {
  let held = games.get(sample)
  if (!held) games.set(sample, (held = new Map()))
  let figures = held.get(game.eid)
  if (!figures) held.set(game.eid, (figures = teamFigures(sample.view(game, Infinity))))
  return figures
}

const playedBy = (ledger: Ledger, teams: readonly Team[]): Game[] =>
  ledger
    .finished()
    .map(({ game }) => game)
    .filter(({ home, away }) => teams.includes(home) || teams.includes(away))

/** Only the professional football teams are ranked, and that takes all of them. */
export const isRanked = ({ lid }: Team): boolean => lid === NFL

/** Counts the games of a season so far. It takes a moment when it is done for the first time, so nobody is held up. */
export const countGames = (sample: Sample, ledger: Ledger, teams: readonly Team[]): Promise<void> =>
  inSlices(
    teams.some(isRanked) ? ledger.finished().map(({ game }) => game) : playedBy(ledger, teams),
    (game) => void figuresOf(sample, game),
  )

/** What a team, or its opponents, did in all games of the season together. */
function sumUp(sample: Sample, ledger: Ledger, team: Team, isOfOpponents: boolean): TeamFigures {
  return ledger.remember(`figures ${team.partid} ${isOfOpponents}`, () => {
    const sums: TeamFigures = {}
    for (const game of playedBy(ledger, [team])) {
      const figures = figuresOf(sample, game)
      const side = (game.home === team) === isOfOpponents ? AWAY : HOME
      for (const key in figures[side]) sums[key] = (sums[key] ?? 0) + figures[side][key]
    }
    return sums
  })
}

export interface SeasonFigure {
  sum: number
  average: number
}

/** A figure of the season that follows from what the games' own panels show; nothing for the others. */
export function countedFigure(
  sample: Sample,
  ledger: Ledger,
  team: Team,
  identity: string,
  stat: string,
): SeasonFigure | undefined {
  const isOfOpponents = identity.startsWith('opponents.')
  const sums = sumUp(sample, ledger, team, isOfOpponents)
  const key = `${identity.replace(/^(record|opponents)\./, '')} ${stat}`.trim()
  const source =
    SOURCES[team.spid]?.[key] ?? (team.spid === BASEBALL ? findBaseballSource(identity, stat, sums) : undefined)
  if (!source) return undefined
  const count = (keys: string | readonly string[]): number =>
    [keys].flat().reduce((sum, name) => {
      if (name.startsWith('-')) return sum - (sums[name.slice(1)] ?? 0)
      if (name.startsWith('against '))
        return sum + (sumUp(sample, ledger, team, !isOfOpponents)[name.slice('against '.length)] ?? 0)
      return sum + (sums[name] ?? 0)
    }, 0)
  if (isShare(source)) {
    const whole = count(source.whole)
    const share = whole ? ((source.times ?? 1) * count(source.part)) / whole : 0
    return { sum: share, average: share }
  }
  const sum = count(source)
  return { sum, average: sum / Math.max(1, playedBy(ledger, [team]).length) }
}
