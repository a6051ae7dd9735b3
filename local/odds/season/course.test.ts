import { CALM, gameOptions } from '../markets/options'
import { Sample } from '../sample'
import { World } from '../world'
import { dayOf } from './calendar'
import { AWAY, HOME, pointsOf } from './course'
import { findLeague, MLB, type League } from './leagues'

test('baseball: the best team loses one game of three, and favourites win as often as their prices say', () => {
  const now = Date.UTC(2026, 10, 20, 18)
  const sample = new Sample(new World(2026, false, () => now))
  const league = findLeague(MLB) as League
  const [market] = sample.marketsOf(league).filter(({ kind }) => kind === 'money')
  const games = Array.from({ length: 1000 }, (_, back) => sample.schedule.on(league, dayOf(now) - 1 - back)).flat()
  const results = games.map((game) => {
    const { points } = sample.courses.outcomeOf(game)
    const chances = gameOptions(market, game).map(({ quote }) => quote(CALM, 0).probability)
    const winner = pointsOf(points, HOME) > pointsOf(points, AWAY) ? HOME : AWAY
    return { game, winner, chances }
  })
  const shares = sample.teams.of(league).map((team) => {
    const own = results.filter(({ game: { away, home } }) => away === team || home === team)
    return own.filter(({ game, winner }) => [game.away, game.home][winner] === team).length / own.length
  })
  expect(Math.max(...shares)).toBeLessThan(0.7)
  expect(Math.min(...shares)).toBeGreaterThan(0.3)

  const wins = results.filter(({ winner, chances }) => chances[winner] > 0.5).length
  const expected = results.reduce((sum, { chances }) => sum + Math.max(...chances), 0)
  expect(Math.abs(wins - expected) / games.length).toBeLessThan(0.02)
})
