import { builtInRouting } from '@/services/routing/builtInRouting'
import { Catalogue, type Market } from '../markets/catalogue'
import { AWAY, HOME, type Score } from '../season/course'
import { findLeague, MLB, NBA, NFL } from '../season/leagues'
import { answerOf } from './propAnswers'
import type { GameView } from './rows'

const catalogue = new Catalogue(builtInRouting)

const SCORES: readonly Omit<Score, 'at'>[] = [
  { period: 1, side: HOME, points: 3, kind: 'fieldgoal' },
  { period: 2, side: AWAY, points: 6, kind: 'touchdown' },
  { period: 2, side: AWAY, points: 1, kind: 'extrapoint' },
  { period: 3, side: HOME, points: 6, kind: 'touchdown' },
  { period: 3, side: HOME, points: 1, kind: 'extrapoint' },
  { period: 4, side: AWAY, points: 3, kind: 'fieldgoal' },
  { period: 5, side: HOME, points: 3, kind: 'fieldgoal' },
]

test.each([
  [NFL, 'Will there be Overtime', true],
  [NFL, 'Team to score first', HOME],
  [NFL, 'Team to score last', HOME],
  [NFL, 'Team to score last in the first half', AWAY],
  [NFL, 'Team to score the first touchdown', AWAY],
  [NFL, 'Team to score the last touchdown', HOME],
  [NFL, 'First Team to 10 Points', HOME],
  [NFL, 'First Team to 15 Points', undefined],
  [NBA, 'Race To 5 Points (2nd Qtr)', AWAY],
  [NBA, 'Race To 5 Points (4th Qtr)', undefined],
  [MLB, 'Which Team Will Score the 2nd Run', AWAY],
  [MLB, 'Will Both Teams Score 7 or More Runs (Y/N)', true],
  [MLB, 'Will Team Score First Also Win the Game (Y/N)', true],
])('a 13-10 after an overtime answers, in league %i, "%s" by %s', (lid, name, answer) => {
  const market = catalogue.of(lid).find((each) => each.name === name) as Market
  const view = { game: { league: findLeague(lid) }, course: { periods: [1, 2, 3, 4, 5], scores: SCORES } } as GameView
  expect(answerOf(market, view, new Map())).toBe(answer)
})
