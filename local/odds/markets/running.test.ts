import { Sample } from '../sample'
import { dayOf } from '../season/calendar'
import { AWAY, HOME, type Score, type Side } from '../season/course'
import { leagues, type League } from '../season/leagues'
import { World } from '../world'
import type { Market } from './catalogue'
import { CALM, gameOptions } from './options'
import { runningGame, type Running } from './running'

const now = Date.UTC(2026, 10, 20, 18)
const sample = new Sample(new World(7, false, () => now))

/** A game at the beginning of a period. Each side's points stand there as on a scoreboard, a digit for each period. */
function play(name: string, away: string, home: string) {
  const league = leagues.find(({ shortName }) => shortName === name) as League
  const [game] = sample.schedule.on(league, dayOf(now) + 1)
  const read = (side: Side, points: string): Score[] =>
    [...points].map((digit, index) => ({ period: index + 1, side, points: Number(digit), at: 0.5, kind: '' }))
  const view = sample.view(game)
  const scores = [...read(AWAY, away), ...read(HOME, home)]
  const moment = { ...view.moment, status: 'in-progress', period: away.length + 1, scores } as const
  const running = runningGame({ ...view, moment }, now, sample.form) as Running
  const find = (words: RegExp): Market =>
    sample.catalogue.of(league.lid).find((market) => words.test(market.name)) as Market
  return {
    isOpen: (words: RegExp) => running.isOpen(find(words)),
    quotesOf(words: RegExp) {
      const market = find(words)
      const options = gameOptions(market, game)
      return options.map(({ quote }) => quote({ ...CALM, ...running.progressOf(market, options) }, 0))
    },
  }
}

test('after a set each it does not matter who has won more games', () => {
  const [close, clear] = [play('ATP', '66', '47'), play('ATP', '60', '46')]
  expect(clear.quotesOf(/^Money$/)).toEqual(close.quotesOf(/^Money$/))
  // Whoever wins now wins by one set.
  for (const { adj, probability } of clear.quotesOf(/^Spread$/)) expect(probability > 0.9).toBe(Number(adj) > 0)
})

test.each([
  ['NHL', '102', '012', 7],
  ['NFL', '7030', '0703', 23],
  ['MLB', '400000000', '000000004', 9],
])('%s: the score that ends an overtime is no sure win for the over', (name, away, home, least) => {
  expect(play(name, away, home).quotesOf(/^Total$/)[0].adj).toBeGreaterThanOrEqual(least)
})

test('books close what is decided', () => {
  const [early, late] = [play('MLB', '000', '200'), play('MLB', '000000', '200000')]
  const strikeouts = /^Total Strikeouts$/
  expect([early.isOpen(strikeouts), late.isOpen(strikeouts)]).toEqual([true, false])
  expect([late.isOpen(/^Total Hits$/), early.isOpen(/^Race to 2 Runs$/)]).toEqual([true, false])
})
