import { hashOf } from '../../random'
import type { Player } from '../../season/players'
import { teamsOf } from '../rows'
import { Tally } from './tally'
import type { CreateBoxScore } from './types'

const GOALS: Record<string, number> = { F: 6, M: 3, D: 1, G: 0 }
/** Eleven begin, and three come on: one in each line but the goal. */
const STARTERS: Record<string, number> = { F: 2, M: 4, D: 4, G: 1 }
/** By then, about half an hour before the end, all three are on. */
const LAST_CHANGE = 0.35

export const soccerBoxScore: CreateBoxScore = (view, side) => {
  // The next of his line takes the place of whoever is out.
  const lines = Map.groupBy(view.rosterOf(teamsOf(view)[side]), ({ position }) => position.sn)
  const starters = [...lines].flatMap(([sn, line]) => line.slice(0, STARTERS[sn]))
  const players = [...lines].flatMap(([sn, line]) => line.slice(0, STARTERS[sn] + (sn === 'G' ? 0 : 1)))
  const playersAt = (left: number): Player[] => (left <= LAST_CHANGE ? players : starters)
  const tally = new Tally()
  const weightOf = ({ pid, position }: Player): number =>
    GOALS[position.sn] * (0.5 + (hashOf([pid, 'goals']) % 100) / 100)
  view.course.scores.forEach((score, index) => {
    if (score.side !== side || !view.moment.scores.includes(score)) return
    const random = view.random('goal', view.game.eid, index)
    const candidates = playersAt(1 - (score.period - 1 + score.at) / 2)
    const sum = candidates.reduce((total, player) => total + weightOf(player), 0)
    const draw = (): Player => {
      let place = random.next() * sum
      return candidates.find((player) => (place -= weightOf(player)) < 0) ?? candidates[0]
    }
    const scorer = draw()
    const helper = draw()
    tally.add(scorer, 'goals_scored')
    if (helper !== scorer && random.chance(0.75)) tally.add(helper, 'assists')
  })
  return {
    players: playersAt(view.moment.left).map((player) => {
      const { goals_scored = 0, assists = 0 } = tally.of(player)
      const values = { jersey: player.number, position: player.position.sn, goals_scored, assists, own_goals: 0 }
      return { player, idty: '0', values }
    }),
    team: {},
  }
}
