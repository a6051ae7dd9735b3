import { tennisGamesOf } from '../tennisGames'
import type { Counts } from './tally'
import type { CreateBoxScore } from './types'

const longestRun = <T>(list: readonly T[], isCounted: (item: T) => boolean): number => {
  let longest = 0
  let run = 0
  for (const item of list) {
    run = isCounted(item) ? run + 1 : 0
    longest = Math.max(longest, run)
  }
  return longest
}

/** Read from the points of the games that were won, so that the figures tell the same match as the score. */
export const tennisBoxScore: CreateBoxScore = (view, side) => {
  const games = tennisGamesOf(view)
  const points = games.flatMap((game) => game.points)
  const wonGames = games.filter(({ winner }) => winner === side)
  const breakPoints = points.filter(({ isBreakPoint, server }) => isBreakPoint && server !== side)
  const counts: Counts = {
    aces: 0,
    double_faults: 0,
    first_serve_successful: 0,
    second_serve_successful: 0,
    first_serve_points_won: 0,
    second_serve_points_won: 0,
    service_points_won: 0,
    receiver_points_won: points.filter(({ server, winner }) => server !== side && winner === side).length,
    points_won: points.filter(({ winner }) => winner === side).length,
    max_points_in_a_row: longestRun(points, ({ winner }) => winner === side),
    max_games_in_a_row: longestRun(games, ({ winner }) => winner === side),
    games_won: wonGames.length,
    service_games_won: wonGames.filter(({ server }) => server === side).length,
    tiebreaks_won: wonGames.filter(({ server }) => server === undefined).length,
    total_breakpoints: breakPoints.length,
    breakpoints_won: breakPoints.filter(({ winner }) => winner === side).length,
  }
  points.forEach(({ server, winner }, index) => {
    if (server !== side) return
    const random = view.random('serve', view.game.eid, index)
    const isWon = winner === side
    const serve = random.chance(isWon ? 0.7 : 0.55) ? 'first' : 'second'
    if (isWon) {
      counts.service_points_won++
      counts[`${serve}_serve_points_won`]++
      if (serve === 'first' && random.chance(0.18)) counts.aces++
    } else if (serve === 'second' && random.chance(0.25)) {
      counts.double_faults++
      return
    }
    counts[`${serve}_serve_successful`]++
  })
  return { players: [], team: Object.fromEntries(Object.entries(counts).map(([stat, count]) => [`0 ${stat}`, count])) }
}
