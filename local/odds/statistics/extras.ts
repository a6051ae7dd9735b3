import { expectedMarginOf } from '../markets/options'
import { AWAY, HOME } from '../season/course'
import { MLB, NCAAB } from '../season/leagues'
import { SERIES } from '../season/schedule'
import { rowMaker, type GameView, type Row } from './rows'

/** The title of a series that the game belongs to; most games have none. */
export function seriesRows(view: GameView): Row[] {
  const { game } = view
  const { lid } = game.league
  if (game.eid % 6 || (lid !== MLB && lid !== NCAAB)) return []
  const title = lid === MLB ? `Game ${(game.day % SERIES) + 1} of ${SERIES}` : `${game.home.nam} Invitational`
  return [rowMaker(view, 'event-serie')('event-serie-game-title', title)]
}

/** What the power rankings make of the next game. */
export function powerLineRows(view: GameView): Row[] {
  const { game, random } = view
  const row = rowMaker(view, 'power-ranking-event')
  const margin = expectedMarginOf(game)
  const edge = Math.round(random('power edge', game.eid).normal(0, 2.5) * 10) / 10
  const line = Math.round(margin * 2) / 2
  return [
    row('modalline', -line || 0, HOME),
    row('modalline', line, AWAY),
    row('edge', edge, HOME),
    row('edge', -edge || 0, AWAY),
  ]
}
