import { hashOf } from '../../random'
import type { Player } from '../../season/players'
import { teamsOf } from '../rows'
import { Tally } from './tally'
import type { CreateBoxScore } from './types'

const GOALS: Record<string, number> = { F: 6, M: 3, D: 1, G: 0 }
/** Eleven begin, and three come on: the last of each line. */
const LINE_UP: Record<string, number> = { F: 3, M: 5, D: 5, G: 1 }
/** By then, about half an hour before the end, all three are on. */
const LAST_CHANGE = 0.35

export const soccerBoxScore: CreateBoxScore = (view, side) => {
  const players = view.rosterOf(teamsOf(view)[side]).filter(({ position, rank }) => rank <= LINE_UP[position.sn])
  const tally = new Tally()
  const weightOf = ({ pid, position }: Player): number =>
    GOALS[position.sn] * (0.5 + (hashOf([pid, 'goals']) % 100) / 100)
  const sum = players.reduce((total, player) => total + weightOf(player), 0)
  view.course.scores.forEach((score, index) => {
    if (score.side !== side || !view.moment.scores.includes(score)) return
    const random = view.random('goal', view.game.eid, index)
    const draw = (): Player => {
      let place = random.next() * sum
      return players.find((player) => (place -= weightOf(player)) < 0) ?? players[0]
    }
    const scorer = draw()
    const helper = draw()
    tally.add(scorer, 'goals_scored')
    if (helper !== scorer && random.chance(0.75)) tally.add(helper, 'assists')
  })
  const isOn = (player: Player): boolean =>
    player.rank < LINE_UP[player.position.sn] ||
    player.position.sn === 'G' ||
    tally.has(player) ||
    view.moment.left <= LAST_CHANGE
  return {
    players: players.filter(isOn).map((player) => {
      const { goals_scored = 0, assists = 0 } = tally.of(player)
      const values = { jersey: player.number, position: player.position.sn, goals_scored, assists, own_goals: 0 }
      return { player, idty: '0', values }
    }),
    team: {},
  }
}
