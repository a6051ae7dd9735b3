/*
 * Makes up plausible team statistics from tables of per-game means and of rates. Both value
 * functions try the rates first. What isn't a rate gets its mean from the sport's own table, then
 * from the per-game table, and is 1 if neither knows it. That mean is scaled by luck, and in
 * `typicalValue` also by the number of games, before a random draw spreads it. Every draw comes
 * from the `random` handed in, so the caller decides whether figures can be repeated.
 */
import type { Random } from '../random'
import { BASKETBALL, HOCKEY } from '../season/leagues'

// What a team does in one game, by statistic or, where a statistic means different things, by identity and statistic.
// prettier-ignore
const PER_GAME: Record<string, number> = {
  // American football
  points: 23, '1half_points': 11.6, '2half_points': 11.4, '1qt_points': 4.6, '2qt_points': 7, '3qt_points': 4.9, '4qt_points': 6.5,
  total_yards: 345, play_count: 63, turnovers: 1.4, lost_fumbles: 0.6, completions: 22, attempts: 34, sacks: 2.4, sack_yards: 16,
  'passing.yards': 236, 'passing.net_yards': 221, 'receiving.yards': 238, 'rushing.yards': 118, 'rushing.attempts': 27,
  'first_downs.total': 20, 'first_downs.num': 21, pass: 11, rush: 7, penalty: 2.1, pen: 2.2,
  'efficiency_thirddown.successes': 5.2, 'efficiency_thirddown.attempts': 13, 'efficiency_fourthdown.successes': 0.7,
  'efficiency_fourthdown.attempts': 1.5, 'efficiency_redzone.successes': 1.9, 'efficiency_redzone.attempts': 3.4,
  penalties: 6.2, 'penalties.yards': 51, interceptions: 0.8, kickoffs: 4.9, return_yards: 44, 'kick_returns.returns': 2,
  'kick_returns.yards': 45, 'punt_returns.returns': 2, 'punt_returns.yards': 17, 'punts.attempts': 4.2,
  yds: 390, 'passing.att': 31, 'passing.yds': 236, cmp: 19.5, sk_yds: 14, 'rushing.att': 36, 'rushing.yds': 158, int: 0.8,
  'third_down_efficiency.conv': 5.4, 'third_down_efficiency.att': 13.4, 'fourth_down_efficiency.conv': 0.9,
  'fourth_down_efficiency.att': 1.7, 'redzone_efficiency.conv': 2.8, 'redzone_efficiency.att': 3.8, 'penalty.num': 6.1,
  'penalty.yds': 53, lost: 0.6, kicks: 5.2, returns: 2.1, 'kick_return.yds': 43, 'punt_return.yds': 16, punts: 4.4,
  // Basketball
  field_goals_made: 41, field_goals_att: 88, three_points_made: 12.6, three_points_att: 35, free_throws_made: 17.5,
  free_throws_att: 22.5, possessions: 100, possesions: 100, rebounds: 44, offensive_rebounds: 10.4, off_rebounds: 10.4,
  defensive_rebounds: 33.6, def_rebounds: 33.6, assists: 26, steals: 7.4, blocks: 5, personal_fouls: 19,
  // Baseball
  ab: 34, h: 8.5, d: 1.7, t: 0.2, hr: 1.2, rbi: 4.2, bb: 3.2, hbp: 0.4, ibb: 0.2, ktotal: 8.6, stolen: 0.8, sachit: 0.2,
  sacfly: 0.4, gidp: 0.8, go: 9, fo: 10, hit_risp: 2.1, team_lob: 7, tb: 13.6, xbh: 3.1, total: 4.4, earned: 4, bf: 38,
  pitch_count: 148, count: 148, wp: 0.4, bk: 0.1, blown_save: 0.2, hold: 1.2, team_shutout: 0.1, ip_2: 9, tc: 38, a: 10, po: 27,
  error: 0.6, dp: 0.8, caught: 0.4, pb: 0.1, c_wp: 0.4, pickoff: 0.1, 'assists.total': 10, 'errors.total': 0.6,
  // Hockey
  goals: 3.1, shots: 30, missed_shots: 13, saves: 27, penalty_minutes: 8.4, hits: 22, giveaways: 8.5, takeaways: 6.5,
  blocked_shots: 14.5, powerplays: 3, faceoffs: 58, faceoffs_won: 29, faceoffs_lost: 29, shots_against: 30, goals_against: 3.1,
  total_shots_against: 30, total_goals_against: 3.1,
  // Soccer
  shots_on_target: 4.6, shots_off_target: 5.1, shots_saved: 3.1, fouls: 11.5, yellow_cards: 1.9, red_cards: 0.1, offsides: 2,
  free_kicks: 12, corner_kicks: 5.1, throw_ins: 20, shots_blocked: 3.3, goals_scored: 1.4, shots_off_goal: 5.1, shots_on_goal: 4.6,
  goal_attempts: 13, matches_played: 1, matches_won: 0.4,
  // Tennis
  aces: 7, double_faults: 3, points_won: 68, max_points_in_a_row: 7, first_serve_points_won: 32, second_serve_points_won: 14,
  total_breakpoints: 6, breakpoints_won: 2.6, max_games_in_a_row: 4, games_won: 10, first_serve_successful: 43,
  second_serve_successful: 21, service_points_won: 46, service_games_won: 8, tiebreaks_won: 0.4, receiver_points_won: 22,
}

/** Shares and averages: they don't grow while a game or a season goes on. */
// prettier-ignore
const RATES: Record<string, number> = {
  avg_gain: 5.5, yards_per_play: 5.5, 'rushing.avg_yards': 4.4, 'passing.avg_yards': 7.2, 'punts.avg_yards': 45.6,
  'kick_returns.avg_yards': 22.4, 'punt_returns.avg_yards': 8.6, avg: 0.251, 'punting.avg': 43.5, cmp_pct: 0.645,
  'efficiency_thirddown.pct': 0.4, 'efficiency_fourthdown.pct': 0.47, 'efficiency_redzone.pct': 0.56, field_goals_pct: 0.466,
  three_points_pct: 0.361, free_throws_pct: 0.778, def_rating: 112, off_rating: 113, defensive_rating: 112,
  offensive_rating: 113, gofo: 1.1, whip: 1.29, era: 4.12, pct: 0.74, fpct: 0.985, faceoff_win_pct: 0.5,
  ball_possession_perc: 0.5, goal_attempts_perc: 0.34,
}

/** Where a sport means something else by a name. */
const BY_SPORT: Record<number, Record<string, number>> = {
  [BASKETBALL]: { turnovers: 13.5 },
  [HOCKEY]: { assists: 5.2, penalties: 3.8 },
}

/** "efficiency-thirddown" and "record.efficiency.thirddown" are the same to the tables above. */
function lookUp(table: Record<string, number>, idty: string, stat: string): number | undefined {
  // Hyphens become underscores before the split, so "efficiency-thirddown" stays one part, while
  // "record.efficiency.thirddown" gives three.
  const parts = idty.replace(/-/g, '_').split('.')
  const last = parts[parts.length - 1]
  // Joined with an underscore, the last two parts of "record.efficiency.thirddown" give
  // "efficiency_thirddown", the spelling of the table keys. An identity of one part gives that
  // part again.
  const lastTwo = parts.slice(-2).join('_')
  // The most specific key has to come first: "rushing" with "attempts" finds 27, where the bare
  // "attempts" would give 34. A name in none of the three forms gives undefined, which the callers
  // use to move on to their next source.
  return table[`${lastTwo}.${stat}`] ?? table[`${last}.${stat}`] ?? table[stat]
}

/**
 * Compares with undefined instead of testing for truth, so that a rate of 0 in the table would
 * still count as a rate.
 */
export const isRate = (idty: string, stat: string): boolean => lookUp(RATES, idty, stat) !== undefined

/**
 * The sport's own table is asked by statistic alone, whatever the identity, and must come before
 * the general one: basketball turnovers are 13.5, not the 1.4 of American football.
 */
const meanOf = (spid: number, idty: string, stat: string): number =>
  BY_SPORT[spid]?.[stat] ?? lookUp(PER_GAME, idty, stat) ?? 1

/**
 * A team's figure for so many games, `luck` being the same for figures that belong together: who passes more also
 * completes more.
 */
export function typicalValue(
  random: Random,
  spid: number,
  idty: string,
  stat: string,
  games: number,
  luck: number,
): number {
  // Has to be settled before any scaling, since a share multiplied by games or luck would leave
  // its range.
  const rate = lookUp(RATES, idty, stat)
  // Rounds to three digits: 0.4 with a draw of 1.05 gives 0.42, for one game as for a whole
  // season.
  if (rate !== undefined) return Math.round(rate * random.between(0.93, 1.07) * 1000) / 1000
  // With 23 points a game, 4 games and a luck of 1.1 the mean is 101.2.
  const mean = meanOf(spid, idty, stat) * games * luck
  // Small means are drawn as counts of rare events, so that 0 and uneven results occur; a few
  // percent around 0.1 would round to 0 every time. The cap holds back freak draws: a mean of 1.4
  // allows at most 4.5, and 0.1 at most 1.25. From 3 upwards a narrow spread is enough.
  const value = mean < 3 ? Math.min(random.poisson(mean), mean * 2.5 + 1) : mean * random.between(0.96, 1.04)
  // Rounding comes after the cap, so a capped 4.5 ends as 5. The result is a whole number and not
  // below 0.
  return Math.max(0, Math.round(value))
}

/** The same as an average with its fraction. */
export function typicalAverage(random: Random, spid: number, idty: string, stat: string, luck: number): number {
  // The parentheses matter: luck multiplies only the per-game mean, never a rate. No number of
  // games enters, as this is a figure for one game.
  const value = (lookUp(RATES, idty, stat) ?? meanOf(spid, idty, stat) * luck) * random.between(0.95, 1.05)
  // A batting average is told by its third digit.
  const precision = value < 1 ? 1000 : 100
  // A value of 0.2585 becomes 0.259, and 25.806 becomes 25.81.
  return Math.round(value * precision) / precision
}
