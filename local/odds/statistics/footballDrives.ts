import { AWAY, HOME, type Score, type Side } from '../season/course'
import type { Player } from '../season/players'
import { playDowns, type Down, type DriveEnd } from './footballDowns'
import { teamsOf, type GameView } from './rows'

export interface Play extends Down {
  /** Place in the quarter. */
  at: number
  isScore: boolean
}

export interface Drive {
  number: number
  period: number
  from: number
  to: number
  side: Side
  end: DriveEnd
  plays: Play[]
}

const TYPICAL_LENGTH = 0.2
/** About 32 seconds. */
const PLAY_LENGTH = 0.035
const SHORTEST_LENGTH = 0.03

const isScore = (end?: DriveEnd): boolean => end === 'TOUCHDOWN' || end === 'FIELD GOAL'
const otherSide = (side: Side): Side => (side === HOME ? AWAY : HOME)

/** All drives of the game: those that score end where the game's course says, the others fill the time between. */
export function drivesOf(view: GameView): Drive[] {
  const { game, course } = view
  const drives: Drive[] = []
  const first: Side = game.eid % 2 ? HOME : AWAY
  let side = first
  const add = (period: number, from: number, to: number, end: DriveEnd, downs: Down[], extra?: Score): void => {
    const drive = { number: drives.length + 1, period, from, to, side, end }
    const last = drives[drives.length - 1]
    const isKickedOff = isScore(last?.end) || (last?.period !== period && period % 2 === 1)
    drives.push({ ...drive, plays: placeDowns(drive, downs, isKickedOff, extra) })
    side = otherSide(side)
  }
  /** Drives without a score. Whoever scores next must have the ball then. */
  const fill = (period: number, from: number, to: number, next?: Side): number => {
    let count = Math.round((to - from) / TYPICAL_LENGTH)
    if (next === undefined && to - from > SHORTEST_LENGTH) count = Math.max(1, count)
    const isNext = next === undefined || (count % 2 ? otherSide(side) : side) === next
    if (!isNext) count += count > 1 ? -1 : 1
    const fruitless = Array.from({ length: count }, (_, index) => {
      const random = view.random('drive', game.eid, drives.length + index)
      const isLast = next === undefined && index === count - 1 && period % 2 === 0
      const end: DriveEnd = isLast
        ? 'END OF HALF'
        : random.pick(['PUNT', 'PUNT', 'PUNT', 'INTERCEPTION', 'DOWNS'] as const)
      return { end, downs: playDowns(random, end) }
    })
    // Many plays take long.
    const length = (to - from) / fruitless.reduce((sum, { downs }) => sum + downs.length + 1, 0)
    let place = from
    fruitless.forEach(({ end, downs }, index) => {
      const until = index === count - 1 ? to : place + length * (downs.length + 1)
      add(period, place, until, end, downs)
      place = until
    })
    return count
  }
  for (const period of course.periods) {
    const scores = course.scores.filter((score) => score.period === period)
    // Whoever kicked off receives in the second half.
    if (period === 3) side = otherSide(first)
    let place = 0
    for (const score of scores) {
      if (score.kind !== 'touchdown' && score.kind !== 'fieldgoal') continue
      const end: DriveEnd = score.kind === 'touchdown' ? 'TOUCHDOWN' : 'FIELD GOAL'
      const downs = playDowns(view.random('scoring drive', game.eid, period, Math.round(score.at * 1000)), end)
      const free = score.at - place
      const length = PLAY_LENGTH * (downs.length + 1)
      // After its own score a side gets the ball back only when the other one has had it.
      const isCrowded = side !== score.side && free < length + SHORTEST_LENGTH
      const start = isCrowded ? place + free * 0.4 : Math.max(place, score.at - length)
      const hasOthers = fill(period, place, start, score.side) > 0
      const extra = scores.find(
        ({ at, side: by, points }) => by === score.side && points < 3 && at > score.at && at < score.at + 0.003,
      )
      add(period, hasOthers ? start : place, score.at, end, downs, extra)
      // The extra point comes before the kick-off.
      place = extra?.at ?? score.at
    }
    // The first score of an overtime ends the game.
    if (period <= 4) fill(period, place, 1)
  }
  return drives
}

function placeDowns(
  { from, to, end }: Omit<Drive, 'plays'>,
  downs: readonly Down[],
  isKickedOff: boolean,
  extra?: Score,
): Play[] {
  const step = (to - from) / (downs.length + 1)
  const plays = downs.map((down, index): Play => {
    const isLast = index === downs.length - 1
    return { ...down, at: isLast ? to : from + step * (index + 1), isScore: isLast && isScore(end) }
  })
  const none = { down: 0, toFirst: 0, yards: 0 }
  if (isKickedOff) plays.unshift({ ...none, type: 'kick', at: from, spot: 35, isScore: false })
  if (end === 'TOUCHDOWN') {
    const type = extra?.points === 2 ? 'conversion' : 'extrapoint'
    plays.push({ ...none, type, at: to + 0.002, spot: 85, isScore: Boolean(extra) })
  }
  return plays
}

export const hasBegun = ({ moment }: GameView, period: number, at: number): boolean =>
  moment.status === 'complete' || period < moment.period || (period === moment.period && at <= moment.at)

/** Whose play it is: the kick that opens a drive is the other side's. */
export const sideOf = (drive: Drive, play: Play): Side => (play.type === 'kick' ? otherSide(drive.side) : drive.side)

/** Who made a play, and who caught it. */
export function actorsOf(view: GameView, drive: Drive, play: Play): { by: Player; to?: Player } {
  const random = view.random('who', view.game.eid, drive.number, Math.round(play.at * 1000))
  const roster = view.rosterOf(teamsOf(view)[sideOf(drive, play)])
  const all = (...positions: string[]): Player[] => roster.filter(({ position }) => positions.includes(position.sn))
  const [passer] = all('QB')
  switch (play.type) {
    case 'kick':
    case 'fieldgoal':
    case 'extrapoint':
      return { by: all('K')[0] }
    case 'punt':
      return { by: all('P')[0] }
    case 'rush':
      return { by: random.pick([...all('RB'), all('RB')[0], passer]) }
    case 'pass':
      return { by: passer, to: random.pick([...all('WR'), ...all('TE')].slice(0, 6)) }
    default:
      return { by: passer }
  }
}
