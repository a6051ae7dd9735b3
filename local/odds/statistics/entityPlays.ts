import { AWAY, HOME, SHOOTOUT, type Score, type Side } from '../season/course'
import { HOCKEY, NCAAB } from '../season/leagues'
import type { Player } from '../season/players'
import { clockAt } from './clock'
import { rowMaker, teamsOf, type GameView, type Row } from './rows'

interface Play {
  period: number
  at: number
  side: Side
  score?: Score
}

/** Every score of the game, with the plays between that don't score. */
function playsOf(view: GameView): Play[] {
  const { game, course } = view
  const isHockey = game.league.spid === HOCKEY
  const plays: Play[] = course.scores.map((score) => ({ ...score, score }))
  const between = isHockey ? 45 : game.league.lid === NCAAB ? 95 : 60
  for (const period of course.periods) {
    if (period === SHOOTOUT) continue
    const random = view.random('plays', game.eid, period)
    for (let index = 0; index < between; index++) {
      plays.push({ period, at: (index + random.next()) / between, side: random.chance(0.5) ? HOME : AWAY })
    }
  }
  return plays.sort((a, b) => a.period - b.period || a.at - b.at)
}

const SHOTS = ['layup', 'jump shot', 'hook shot', 'dunk']
const AREAS = ['inside the paint', 'midrange', 'corner', 'above the break']

function basketballValues(view: GameView, play: Play, player: Player, index: number): [string, string | number][] {
  const random = view.random('play', view.game.eid, index)
  const name = `${player.fn} ${player.lnam}`
  const points = play.score?.points
  if (points === 1) {
    return [
      ['event_type', 'freethrowmade'],
      ['description', `${name} makes a free throw`],
      ['freethrow_made', 'true'],
      ['freethrow_points', 1],
      ['attempt', '1 of 2'],
    ]
  }
  const shot = points === 3 ? 'three point jump shot' : random.pick(SHOTS)
  const area: [string, string] = ['location_action_area', points === 3 ? 'above the break' : random.pick(AREAS)]
  if (points) {
    return [
      ['event_type', points === 3 ? 'threepointmade' : 'twopointmade'],
      ['description', `${name} makes a ${shot}`],
      ['fieldgoal_made', 'true'],
      ['fieldgoal_points', points],
      area,
    ]
  }
  const other = random.int(0, 5)
  if (other < 3) {
    return [
      ['event_type', 'twopointmiss'],
      ['description', `${name} misses a ${shot}`],
      ['fieldgoal_made', 'false'],
      ['fieldgoal_points', 0],
      area,
    ]
  }
  const [type, action] = [
    ['rebound', 'takes the rebound'],
    ['personalfoul', 'commits a foul'],
    ['turnover', 'loses the ball'],
  ][other - 3]
  return [
    ['event_type', type],
    ['description', `${name} ${action}`],
  ]
}

const HOCKEY_PLAYS = [
  ['shotsaved', 'shoots on goal, saved'],
  ['shotmissed', 'shoots wide'],
  ['hit', 'delivers a hit'],
  ['faceoff', 'wins the faceoff'],
  ['giveaway', 'gives the puck away'],
  ['penalty', 'goes to the penalty box for 2 minutes'],
] as const

function hockeyValues(
  view: GameView,
  play: Play,
  player: Player,
  index: number,
  goals: readonly number[],
): [string, string | number][] {
  const name = `${player.fn} ${player.lnam}`
  const start = view.game.kickoff + ((play.period - 1 + play.at) / 3) * view.game.league.minutes * 60_000
  const shared: [string, string][] = [
    ['score', play.period === SHOOTOUT ? 'N/A' : `${goals[HOME]}-${goals[AWAY]}`],
    ['wall_clock', new Date(start).toISOString()],
    ['is_scoring_play', String(Boolean(play.score))],
  ]
  if (play.score) {
    const isShootout = play.period === SHOOTOUT
    return [['event_type', isShootout ? 'shootoutgoal' : 'goal'], ['description', `${name} scores`], ...shared]
  }
  const [type, action] = HOCKEY_PLAYS[view.random('play', view.game.eid, index).int(0, HOCKEY_PLAYS.length - 1)]
  return [['event_type', type], ['description', `${name} ${action}`], ...shared]
}

/** The play-by-play of basketball and hockey. */
export function entityPlayRows(view: GameView): Row[] {
  const { game, moment } = view
  const row = rowMaker(view, 'event-play')
  const isHockey = game.league.spid === HOCKEY
  const rosters = teamsOf(view).map(view.rosterOf)
  const goals = [0, 0]
  const rows: Row[] = []
  const plays = playsOf(view)
  for (let index = 0; index < plays.length; index++) {
    const play = plays[index]
    const { period, at, side } = play
    if (period > moment.period || (period === moment.period && at > moment.at)) break
    const team = teamsOf(view)[side]
    const player = rosters[side][view.random('player', game.eid, index).int(0, 9)]
    if (play.score) goals[side]++
    const values = isHockey
      ? hockeyValues(view, play, player, index, goals)
      : basketballValues(view, play, player, index)
    const [minutes, seconds] = clockAt(game.league, period, period === SHOOTOUT ? 1 : at)
    const idty = String(game.eid * 1000 + index)
    const all: [string, string | number][] = [
      [isHockey ? 'period' : game.league.lid === NCAAB ? 'half' : 'quarter', period],
      ['clock', `${minutes}:${seconds}`],
      ['number', index + 1],
      ['attribution_name', team.nn],
      ['attribution_market', team.nam],
      ...values,
    ]
    if (!isHockey)
      all.push(['player_full_name', `${player.fn} ${player.lnam}`], ['player_jersey_number', player.number])
    for (const [stat, val] of all) rows.push(row(stat, val, undefined, idty))
  }
  return rows
}
