import type { Random } from '../../random'
import { SHOOTOUT } from '../../season/course'
import type { Player } from '../../season/players'
import { entityPlaysOf } from '../entityPlays'
import { teamsOf, twoDigits } from '../rows'
import { sumUp, Tally } from './tally'
import type { CreateBoxScore, PlayerLine } from './types'

const PENALTY_MINUTES = 2
const COUNTED = 'goals assists points shots hits blocked_shots giveaways takeaways missed_shots plus_minus'.split(' ')

const SKATERS = 5

const onIce = (random: Random, roster: readonly Player[], known: readonly Player[] = []): Player[] =>
  [...new Set([...known, ...random.shuffled(roster)])].slice(0, SKATERS)

const clockText = (seconds: number): string => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`

/** Forwards change more often than defenders; the first lines play longest. */
const MINUTES: Record<string, readonly number[]> = { D: [24, 22, 20, 18, 16, 15] }
const FORWARD_MINUTES = [19, 17, 14, 10]

export const hockeyBoxScore: CreateBoxScore = (view, side) => {
  const { game, moment } = view
  const rosters = teamsOf(view).map((team) => view.rosterOf(team).filter(({ position }) => position.sn !== 'G'))
  const tally = new Tally()
  const shots = [0, 0]
  const saves = [0, 0]
  const faceoffs = [0, 0]
  const penalties = [0, 0]
  entityPlaysOf(view).forEach(({ type, player, side: by, strength }, index) => {
    if (!player || by === undefined) return
    const random = view.random('helper', game.eid, index)
    if (type === 'goal' || type === 'shotsaved') {
      shots[by]++
      tally.add(player, 'shots')
      if (type === 'shotsaved') {
        saves[1 - by]++
        return
      }
      for (const stat of ['goals', 'points']) tally.add(player, stat)
      const helpers = new Set(Array.from({ length: random.pick([1, 2, 2, 2]) }, () => random.pick(rosters[by])))
      helpers.delete(player)
      for (const helper of helpers) for (const stat of ['assists', 'points']) tally.add(helper, stat)
      if (strength) {
        tally.add(player, `${strength} goals`)
        for (const helper of helpers) tally.add(helper, `${strength} assists`)
      }
      // Who scores on the power play gets no plus for it.
      if (strength === 'powerplay') return
      for (const mate of onIce(random, rosters[by], [player, ...helpers])) tally.add(mate, 'plus_minus')
      for (const rival of onIce(random, rosters[1 - by])) tally.add(rival, 'plus_minus', -1)
    } else if (type === 'shotmissed') {
      tally.add(player, 'missed_shots')
      if (random.chance(0.5)) tally.add(random.pick(rosters[1 - by]), 'blocked_shots')
    } else if (type === 'faceoff') faceoffs[by]++
    else if (type === 'penalty') penalties[by]++
    else if (!type.startsWith('shootout')) tally.add(player, `${type}s`)
  })
  const overtime = moment.period > 3 ? (moment.period === SHOOTOUT ? 1 : moment.at) * 5 : 0
  const minutes = 60 * (1 - moment.left) + overtime
  const team = teamsOf(view)[side]
  const goalie = view.rosterOf(team).find(({ position }) => position.sn === 'G')
  const skaters = rosters[side]
  const sums = sumUp(skaters.map((player) => tally.of(player)))
  const against = 1 - side
  const conceded = shots[against] - saves[side]
  const usualMinutesOf = ({ position, rank }: Player): number => (MINUTES[position.sn] ?? FORWARD_MINUTES)[rank - 1]
  const usualMinutes = skaters.reduce((sum, player) => sum + usualMinutesOf(player), 0)
  const players = skaters.flatMap((player): PlayerLine[] => {
    // The others play longer for somebody who is out.
    const share = (SKATERS * usualMinutesOf(player)) / usualMinutes
    const counts = tally.of(player)
    const valuesOf = (strength: string) => {
      const { [`${strength} goals`]: goals = 0, [`${strength} assists`]: assists = 0 } = counts
      return { shots: goals, goals, assists }
    }
    return [
      {
        player,
        idty: '0',
        values: {
          position: player.position.sn,
          jersey_number: player.number,
          ...Object.fromEntries(COUNTED.map((stat) => [stat, counts[stat] ?? 0])),
          total: clockText(Math.round(minutes * 60 * share)),
        },
      },
      { player, idty: 'powerplay', values: valuesOf('powerplay') },
      { player, idty: 'shorthanded', values: valuesOf('shorthanded') },
    ]
  })
  if (goalie) {
    players.push({
      player: goalie,
      idty: '0',
      values: {
        position: 'G',
        jersey_number: goalie.number,
        shots_against: shots[against],
        goals_against: conceded,
        saves: saves[side],
        saves_pct: Math.round((saves[side] / Math.max(1, shots[against])) * 1000) / 1000,
        total: clockText(Math.round(minutes * 60)),
      },
    })
  }
  const counted = ['assists', 'hits', 'giveaways', 'takeaways', 'blocked_shots', 'missed_shots']
  return {
    players,
    team: {
      ...Object.fromEntries(counted.map((stat) => [`0 ${stat}`, sums[stat] ?? 0])),
      '0 goals': shots[side] - saves[against],
      '0 shots': shots[side],
      '0 saves': saves[side],
      '0 shots_against': shots[against],
      '0 goals_against': conceded,
      '0 penalties': penalties[side],
      '0 penalty_minutes': penalties[side] * PENALTY_MINUTES,
      '0 powerplays': penalties[against],
      '0 faceoffs': faceoffs[side] + faceoffs[against],
      '0 faceoffs_won': faceoffs[side],
      '0 faceoffs_lost': faceoffs[against],
    },
  }
}
