import { AWAY, HOME, SHOOTOUT } from '../season/course'
import { HOCKEY, NCAAB } from '../season/leagues'
import { basketballPlaysOf } from './basketballPlays'
import { clockAt } from './clock'
import { hockeyPlaysOf } from './hockeyPlays'
import { rowMaker, teamsOf, type GameView, type Row } from './rows'
import type { TimedPlay } from './timedPlay'

/** The plays of basketball or hockey up to the moment. */
export function entityPlaysOf(view: GameView): TimedPlay[] {
  const { game, moment } = view
  if (!moment.period) return []
  const plays = game.league.spid === HOCKEY ? hockeyPlaysOf(view) : basketballPlaysOf(view)
  return plays.filter(({ period, at }) => period < moment.period || (period === moment.period && at <= moment.at))
}

type Values = [stat: string, val: string | number][]

function hockeyValues({ game }: GameView, { period, at, score }: TimedPlay, goals: readonly number[]): Values {
  const start = game.kickoff + ((Math.min(period, 5) - 1 + at) / 3) * game.league.minutes * 60_000
  return [
    ['period', period],
    ['score', period === SHOOTOUT ? 'N/A' : `${goals[HOME]}-${goals[AWAY]}`],
    ['wall_clock', new Date(start).toISOString()],
    ['is_scoring_play', String(Boolean(score))],
  ]
}

const basketballValues = ({ game }: GameView, { period, player }: TimedPlay): Values => [
  [game.league.lid === NCAAB ? 'half' : 'quarter', period],
  ...((player
    ? [
        ['player_full_name', `${player.fn} ${player.lnam}`],
        ['player_jersey_number', player.number],
      ]
    : []) as Values),
]

/** The play-by-play of basketball and hockey. */
export function entityPlayRows(view: GameView): Row[] {
  const { game } = view
  const row = rowMaker(view, 'event-play')
  const isHockey = game.league.spid === HOCKEY
  const goals = [0, 0]
  return entityPlaysOf(view).flatMap((play, index) => {
    const { period, at, side, type, text, score, more = [] } = play
    if (score) goals[score.side]++
    const [minutes, seconds] = clockAt(game.league, period, period === SHOOTOUT ? 1 : at)
    const team = side === undefined ? undefined : teamsOf(view)[side]
    const values: Values = [
      ['clock', `${minutes}:${seconds}`],
      ['number', index + 1],
      ['event_type', type],
      ['description', text],
      ...((team
        ? [
            ['attribution_name', team.nn],
            ['attribution_market', team.nam],
          ]
        : []) as Values),
      ...(isHockey ? hockeyValues(view, play, goals) : basketballValues(view, play)),
      ...more,
    ]
    const idty = String(game.eid * 1000 + index)
    return values.map(([stat, val]) => row(stat, val, undefined, idty))
  })
}
