import { AWAY, HOME, serverAfter, type Side } from '../season/course'
import type { GameView } from './rows'

/** One point: who served, who won it. */
export interface Point {
  server: Side
  winner: Side
  isBreakPoint: boolean
}

interface TennisGame {
  winner: Side
  /** Nobody's in a tie-break, where the serve goes to and fro. */
  server: Side | undefined
  points: Point[]
}

const GAMES_BEFORE_TIEBREAK = 12

const otherOf = (side: Side): Side => (side === HOME ? AWAY : HOME)

/** Points of the set's tie-break that its loser won. */
export const lostInTiebreak = ({ game, random }: GameView, set: number): number =>
  random('tiebreak', game.eid, set).int(2, 5)

/** Every finished game of the match, point by point. */
export function tennisGamesOf(view: GameView): TennisGame[] {
  const { game, moment } = view
  const gamesInSet = new Map<number, number>()
  return moment.scores.map(({ period, side: winner }, index) => {
    const place = gamesInSet.get(period) ?? 0
    gamesInSet.set(period, place + 1)
    const random = view.random('tennis game', game.eid, index)
    const isTiebreak = place === GAMES_BEFORE_TIEBREAK
    const needed = isTiebreak ? 7 : 4
    const lost = isTiebreak ? lostInTiebreak(view, period) : random.pick([0, 1, 1, 2, 2, 3])
    const loser = otherOf(winner)
    // From deuce it takes two points in a row.
    const last = !isTiebreak && lost === 3 ? 2 : 1
    const won = lost === 3 && !isTiebreak ? 3 : needed - 1
    const winners = [
      ...random.shuffled<Side>([...Array<Side>(won).fill(winner), ...Array<Side>(lost).fill(loser)]),
      ...Array<Side>(last).fill(winner),
    ]
    const first = serverAfter(index)
    const score = [0, 0]
    const points = winners.map((side, number): Point => {
      const server = isTiebreak && Math.floor((number + 1) / 2) % 2 ? otherOf(first) : first
      const received = score[otherOf(server)]
      const isBreakPoint = !isTiebreak && received >= 3 && received > score[server]
      score[side]++
      return { server, winner: side, isBreakPoint }
    })
    return { winner, server: isTiebreak ? undefined : first, points }
  })
}
