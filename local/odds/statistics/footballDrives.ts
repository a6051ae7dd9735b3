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
const SHORTEST_LENGTH = 0.03

const isScore = (end?: DriveEnd): boolean => end === 'TOUCHDOWN' || end === 'FIELD GOAL'
const otherSide = (side: Side): Side => (side === HOME ? AWAY : HOME)

/** All drives of the game: those that score end where the game's course says, the others fill the time between. */
export function drivesOf(view: GameView): Drive[] {
  const { game, course } = view
  const drives: Drive[] = []
  let side: Side = game.eid % 2 ? HOME : AWAY
  const add = (period: number, from: number, to: number, end: DriveEnd, extra?: Score): void => {
    const drive = { number: drives.length + 1, period, from, to, side, end }
    const last = drives[drives.length - 1]
    const isKickedOff = isScore(last?.end) || (last?.period !== period && period % 2 === 1)
    drives.push({ ...drive, plays: createPlays(view, drive, isKickedOff, extra) })
    side = otherSide(side)
  }
  /** Drives without a score. Whoever scores next must have the ball then. */
  const fill = (period: number, from: number, to: number, next?: Side): void => {
    const length = to - from
    let count = Math.round(length / TYPICAL_LENGTH)
    const isNext = next === undefined || (count % 2 ? otherSide(side) : side) === next
    if (!isNext) count += count > 1 ? -1 : 1
    for (let index = 0; index < count; index++) {
      const random = view.random('drive end', game.eid, drives.length)
      const isLast = next === undefined && index === count - 1 && period % 2 === 0
      const end = isLast ? 'END OF HALF' : random.pick(['PUNT', 'PUNT', 'PUNT', 'INTERCEPTION', 'DOWNS'] as const)
      add(period, from + (length * index) / count, from + (length * (index + 1)) / count, end)
    }
  }
  for (const period of course.periods) {
    const scores = course.scores.filter((score) => score.period === period)
    let place = 0
    for (const score of scores) {
      if (score.kind !== 'touchdown' && score.kind !== 'fieldgoal') continue
      const length = score.at - place
      // After its own score a side gets the ball back only when the other one has had it.
      const isCrowded = side !== score.side && length < TYPICAL_LENGTH + SHORTEST_LENGTH
      const start = isCrowded ? place + length * 0.4 : Math.max(place, score.at - TYPICAL_LENGTH)
      fill(period, place, start, score.side)
      const extra = scores.find(
        ({ at, side: by, points }) => by === score.side && points < 3 && at > score.at && at < score.at + 0.003,
      )
      add(period, start, score.at, score.kind === 'touchdown' ? 'TOUCHDOWN' : 'FIELD GOAL', extra)
      // The extra point comes before the kick-off.
      place = extra?.at ?? score.at
    }
    fill(period, place, 1)
  }
  return drives
}

function createPlays(
  view: GameView,
  { number, from, to, end }: Omit<Drive, 'plays'>,
  isKickedOff: boolean,
  extra?: Score,
): Play[] {
  const downs = playDowns(view.random('drive plays', view.game.eid, number), end)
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
